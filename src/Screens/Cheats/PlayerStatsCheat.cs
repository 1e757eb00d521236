/*
 * Shows one saved flag, NeedShow, on a switch and lets a press change it. OnCreated copies the
 * saved flag to the switch, and a press saves the new flag before the switch shows it.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>The switch of the battle's <see cref="CharacterStatUpdater"/>.</summary>
public sealed class PlayerStatsCheat : Script
{
    const string NeedShowKey = "NeedShow";

    TwoStateActiveElement toggle = null!;

    public static bool NeedShow
    {
        get => CustomPlayerPrefs.GetBool(NeedShowKey);
        set => CustomPlayerPrefs.SetBool(NeedShowKey, value);
    }

    internal static SceneObject Build()
    {
        var cheat = new PlayerStatsCheat();
        // A press inverts the saved flag, not the look of the switch, so the saved flag decides if
        // the two differ.
        var toggle = Ui.Switch().Named("stats.switch").As(out cheat.toggle)
            .Calls<PlayerStatsCheat>(it => it.OnToggleValueChanged(!NeedShow));
        return Section("stats", toggle).With(cheat);
    }

    protected override void OnCreated() => toggle.SetActive(NeedShow);

    void OnToggleValueChanged(bool isOn)
    {
        NeedShow = isOn;
        toggle.SetActive(isOn);
    }
}
