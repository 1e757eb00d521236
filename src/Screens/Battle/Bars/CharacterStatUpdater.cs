namespace Screens;

/// <summary>The developers' overlay of the robot's stats. It follows the cheat panel's switch whenever a source fires.</summary>
public sealed class CharacterStatUpdater : Script
{
    public List<PlayerStatValue> StatValues = [];
    public List<IStatUpdateSource> StatUpdateSources = [];

    bool isShown;

    public void SetStatValueActive(bool newActiveState)
    {
        foreach (var stat in StatValues) stat.SetActiveRoot(newActiveState);
        isShown = newActiveState;
    }

    public void UpdateShowState()
    {
        if (PlayerStatsCheat.NeedShow != isShown) SetStatValueActive(!isShown);
        UpdateStatValues();
    }

    public void UpdateStatValues()
    {
        if (!isShown) return;
        foreach (var stat in StatValues) stat.UpdateValue();
    }

    protected override void OnCreated()
    {
        SetStatValueActive(PlayerStatsCheat.NeedShow);
        foreach (var source in StatUpdateSources)
        {
            source.Subscribe();
            source.OnValueChanged += UpdateShowState;
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var source in StatUpdateSources)
        {
            source.Unsubscribe();
            source.OnValueChanged -= UpdateShowState;
        }
    }
}
