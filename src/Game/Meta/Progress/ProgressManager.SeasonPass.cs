/*
 * Stores the season pass count, level and bar limits in the preferences. The count and both limits
 * go through SetBar, which skips an equal value and otherwise writes first and then raises the
 * signal, so listeners can read the new number back.
 */
using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;

namespace Game;

// How far a player has come in the season pass, which stands on the shelf.
public sealed partial class ProgressManager
{
    [Dormant] public static Signal<int> SeasonPassCountUpdate { get; } = new();
    [Dormant] public static Signal<int> SeasonPassMinValueUpdate { get; } = new();
    [Dormant] public static Signal<int> SeasonPassMaxValueUpdate { get; } = new();

    [Dormant]
    public int SeasonPassCount { get => GetInt(SEASON_PASS_COUNT); set => SetBar(SEASON_PASS_COUNT, value, SeasonPassCountUpdate); }

    /// <summary>
    /// Written directly with SetInt, so a new level raises no signal and a screen has to read it
    /// itself.
    /// </summary>
    [Dormant]
    public int LevelNumberOfSeasonPass { get => GetInt(LEVEL_NUMBER_OF_SEASON_PASS); set => SetInt(LEVEL_NUMBER_OF_SEASON_PASS, value); }

    [Dormant]
    public int MinNumberOfProgressbarSeasonPass
    {
        get => GetInt(MIN_NUMBER_PROGRESSBAR_SEASONPASS);
        set => SetBar(MIN_NUMBER_PROGRESSBAR_SEASONPASS, value, SeasonPassMinValueUpdate);
    }

    [Dormant]
    public int MaxNumberOfProgressbarSeasonPass
    {
        get => GetInt(MAX_NUMBER_PROGRESSBAR_SEASONPASS);
        set => SetBar(MAX_NUMBER_PROGRESSBAR_SEASONPASS, value, SeasonPassMaxValueUpdate);
    }
}
