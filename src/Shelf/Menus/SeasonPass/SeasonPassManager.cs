using static Game.CustomPlayerPrefs;

namespace Game;

/// <summary>Works out the level of the season pass, and the bounds of its bar, from its counter. The preferences keep all four.</summary>
public sealed class SeasonPassManager : Script
{
    const string CountKey = "sesonpass_count", LevelKey = "level_number_of_seson_pass",
        MinKey = "min_number_progressbar_seson_pass", MaxKey = "max_number_progressbar_seson_pass";

    public SeasonPassConfig Config = new();

    /// <summary>The counter or a bound of the bar has changed.</summary>
    public static Signal Changed { get; } = new();

    public static int Count { get => GetInt(CountKey); set => Set(CountKey, value); }
    public static int Level { get => GetInt(LevelKey); private set => SetInt(LevelKey, value); }

    public static int Min { get => GetInt(MinKey); private set => Set(MinKey, value); }
    public static int Max { get => GetInt(MaxKey); private set => Set(MaxKey, value); }

    public List<FreePassStruct> GetFreePassData() => Config.FreePassData;
    public List<GoldenPassStruct> GetGoldPassData() => Config.GoldenPassData;

    /// <summary>Beyond the last row, all stays as it was.</summary>
    public void CalculateValues()
    {
        var rows = Config.FreePassData;
        if (rows.Count == 0) Log.Warning("Squad data is empty.");

        int next = rows.FindIndex(row => row.CountToUnlock >= Count);
        if (next < 0) return;
        Level = rows[next].NumberOfFreePasses;
        Min = next > 0 ? rows[next - 1].CountToUnlock : 0;
        Max = rows[next].CountToUnlock;
    }

    protected override void OnStarted() => CalculateValues();

    static void Set(string key, int value)
    {
        if (GetInt(key) == value) return;
        SetInt(key, value);
        Changed.Raise();
    }
}
