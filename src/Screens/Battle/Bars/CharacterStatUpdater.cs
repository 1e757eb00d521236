/*
 * Lists three live player stats on screen while the cheat switch is on. Build pairs each stat with
 * its line; OnCreated sets the first visibility and subscribes to a timer and to the start of
 * gameplay. Either source leads to UpdateShowState, which first matches the lines to the switch
 * and then refreshes the numbers.
 */
namespace Screens;

/// <summary>
/// The robot's damage, speed and time between shots at the left edge, for developers.
/// It follows the cheat panel's switch whenever a source fires.
/// </summary>
public sealed class CharacterStatUpdater : Script
{
    const float RefreshSeconds = 0.5f, Width = 440, LineHeight = 48;

    /// <summary>
    /// The order must match the terms in Build, as captions and stats are paired by position.
    /// </summary>
    internal readonly List<PlayerStatValue> StatValues =
        [new CharacterStatValue.DamageStat(), new CharacterStatValue.SpeedStat(), new FireRateStat()];

    readonly IStatUpdateSource[] sources =
        [new EveryNSecondsStatUpdateSource { Seconds = RefreshSeconds }, new OnEnterGameplayStatUpdateSource()];
    bool isShown;

    public static SceneObject Build()
    {
        string[] terms = ["cheats.stat.damage", "cheats.stat.speed", "cheats.stat.interval"];
        var updater = new CharacterStatUpdater();
        return Ui.Box("Stats").Sized(Width, terms.Length * LineHeight).Anchored(Alignment.Left, x: Theme.Margin)
            .Holding([.. updater.StatValues.Select((stat, place) => Line(terms[place], stat, place))]).With(updater);
    }

    protected override void OnCreated()
    {
        SetStatValueActive(PlayerStatsCheat.NeedShow);
        // Every subscription made here is undone in OnDestroyed, so the sources do not keep
        // calling a destroyed script.
        foreach (var source in sources)
        {
            source.Subscribe();
            source.OnValueChanged.Add(UpdateShowState);
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var source in sources)
        {
            source.Unsubscribe();
            source.OnValueChanged.Remove(UpdateShowState);
        }
    }

    void SetStatValueActive(bool newActiveState)
    {
        foreach (var stat in StatValues) stat.SetActiveRoot(newActiveState);
        // Remembers what the lines show, so that a later change of the switch can be noticed.
        isShown = newActiveState;
    }

    void UpdateShowState()
    {
        // The two differ, so flipping isShown brings it to the switch's value. This precedes the
        // refresh, so lines just shown get their numbers at once.
        if (PlayerStatsCheat.NeedShow != isShown) SetStatValueActive(!isShown);
        UpdateStatValues();
    }

    void UpdateStatValues()
    {
        if (!isShown) return;
        foreach (var stat in StatValues) stat.UpdateValue();
    }

    /// <summary>
    /// Lines run downwards from the top: place 2 lies at y = -96. Each starts inactive until
    /// SetStatValueActive shows it through StatRoot.
    /// </summary>
    static SceneObject Line(string term, PlayerStatValue stat, int place) => Ui.Box()
        .Across(Alignment.Top, LineHeight, y: -place * LineHeight)
        .Holding(
            Ui.Text(term, Theme.BodyText).Aligned(Alignment.Left).Stretched(),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Gold).Aligned(Alignment.Right).Stretched().As(out stat.ValueText))
        .With(stat).Inactive().As(out stat.StatRoot);
}
