/*
 * Builds the overlay of stats as one line for each term, with a CharacterStatUpdater on the box
 * around them. The updater holds the stats and the two sources that say when to read them: a timer
 * and the return to gameplay. Line gives each stat its label and its root object, which starts
 * inactive until SetActiveRoot shows it.
 */
namespace Screens;

/// <summary>The robot's damage, speed and time between shots at the left edge, hidden until the cheat panel switches them on.</summary>
static class StatOverlay
{
    const float RefreshSeconds = 0.5f, Width = 440, LineHeight = 48;

    public static SceneObject Build()
    {
        var updater = new CharacterStatUpdater
        {
            StatValues = [new CharacterStatValue.DamageStat(), new CharacterStatValue.SpeedStat(), new FireRateStat()],
            StatUpdateSources = [new EveryNSecondsStatUpdateSource { Seconds = RefreshSeconds }, new OnEnterGameplayStatUpdateSource()],
        };
        // Terms and StatValues are matched by index, so a new stat needs its entry at the same
        // place in both.
        string[] terms = ["cheats.stat.damage", "cheats.stat.speed", "cheats.stat.interval"];
        return Ui.Box("Stats").Sized(Width, terms.Length * LineHeight).Anchored(Alignment.Left, x: Theme.Margin)
            .Holding([.. terms.Select((term, place) => Line(term, updater.StatValues[place], place))]).With(updater);
    }

    /// <summary>
    /// Place 0, 1 and 2 put the line at y 0, -48 and -96, within a box 3 * 48 = 144 high.
    /// </summary>
    static SceneObject Line(string term, PlayerStatValue stat, int place) => Ui.Box()
        .Across(Alignment.Top, LineHeight, y: -place * LineHeight)
        .Holding(
            Ui.Text(term, Theme.BodyText).Aligned(Alignment.Left).Stretched(),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Gold).Aligned(Alignment.Right).Stretched().As(out stat.ValueText))
        .With(stat).Inactive().As(out stat.StatRoot);
}
