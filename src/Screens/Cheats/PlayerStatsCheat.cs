namespace Screens;

/// <summary>The switch of the battle's <see cref="CharacterStatUpdater"/>.</summary>
public sealed class PlayerStatsCheat : Script
{
    public const string NeedShowKey = "NeedShow";

    public TwoStateActiveElement Toggle = null!;

    public static bool NeedShow
    {
        get => CustomPlayerPrefs.GetBool(NeedShowKey);
        set => CustomPlayerPrefs.SetBool(NeedShowKey, value);
    }

    public void OnToggleValueChanged(bool isOn)
    {
        NeedShow = isOn;
        Toggle.SetActive(isOn);
    }

    protected override void OnCreated() => Toggle.SetActive(NeedShow);
}
