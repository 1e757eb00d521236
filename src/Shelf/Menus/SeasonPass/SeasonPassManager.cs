namespace Game;

/// <summary>Works out the level of the season pass, and the bounds of its bar, from its counter.</summary>
public sealed class SeasonPassManager : Script
{
    public SeasonPassConfig Config = new();

    public List<FreePassStruct> GetFreePassData() => Config.FreePassData;
    public List<GoldenPassStruct> GetGoldPassData() => Config.GoldenPassData;

    /// <summary>Beyond the last row, all stays as it was.</summary>
    public void CalculateValues()
    {
        var rows = Config.FreePassData;
        if (rows.Count == 0) Log.Warning("Squad data is empty.");

        var progress = ServiceLocator.GetManager<ProgressManager>();
        int next = rows.FindIndex(row => row.CountToUnlock >= progress.SeasonPassCount);
        if (next < 0) return;
        progress.LevelNumberOfSeasonPass = rows[next].NumberOfFreePasses;
        progress.MinNumberOfProgressbarSeasonPass = next > 0 ? rows[next - 1].CountToUnlock : 0;
        progress.MaxNumberOfProgressbarSeasonPass = rows[next].CountToUnlock;
    }

    protected override void OnStarted() => CalculateValues();
}
