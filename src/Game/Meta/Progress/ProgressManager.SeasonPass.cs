using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;

namespace Game;

// What the season pass knows. All of it is dormant, as that page is.
public sealed partial class ProgressManager
{
    public static event Action<int>? SeasonPassCountUpdate, SeasonPassMinValueUpdate, SeasonPassMaxValueUpdate;

    public int SeasonPassCount { get => GetInt(SESON_PASS_COUNT); set => SetBar(SESON_PASS_COUNT, value, SeasonPassCountUpdate); }
    public int LevelNumberOfSeasonPass { get => GetInt(LEVEL_NUMBER_OF_SESON_PASS); set => SetInt(LEVEL_NUMBER_OF_SESON_PASS, value); }

    public int MinNumberOfProgressbarSeasonPass
    {
        get => GetInt(MIN_NUMBER_PROGRESSBAR_SEASONPASS);
        set => SetBar(MIN_NUMBER_PROGRESSBAR_SEASONPASS, value, SeasonPassMinValueUpdate);
    }

    public int MaxNumberOfProgressbarSeasonPass
    {
        get => GetInt(MAX_NUMBER_PROGRESSBAR_SEASONPASS);
        set => SetBar(MAX_NUMBER_PROGRESSBAR_SEASONPASS, value, SeasonPassMaxValueUpdate);
    }
}
