namespace Game;

/// <summary>The campaign: which lands are open and won, and what winning one brings.</summary>
public sealed partial class LandsManager : Script
{
    /// <summary>The random land never plays the first so many.</summary>
    const int BeginnerLands = 3;

    /// <summary>The index of the land that brings madness to the campaign when it opens.</summary>
    const int MadnessLand = 5;

    public LandsConfig LandsConfig = new();

    /// <summary>A land has opened that the player has not seen on the map yet.</summary>
    public static bool IsNewLandOpen
    {
        get => CustomPlayerPrefs.GetBool(GamePrefs.IS_NEW_LAND_OPEN);
        set => CustomPlayerPrefs.SetBool(GamePrefs.IS_NEW_LAND_OPEN, value);
    }

    public static LandsModelController Model => PlayerProfile.GetModelController<LandsModelController>();
    static LoadedLevelModelController LoadedLevel => CurrentRun.Controller;
    static AnalyticsManager Analytics => ServiceLocator.GetManager<AnalyticsManager>();

    public bool IsMadnessOpen => All.ElementAtOrDefault(MadnessLand) is { } land && IsLandOpen(land);

    /// <summary>The whole map, in its order, whether open or not.</summary>
    public List<Land> All => LandsConfig.Lands;

    public Land? Find(string? locationId) => LandsConfig.Find(locationId);

    /// <inheritdoc cref="LandsConfig.GetLocationIndex"/>
    public int GetLocationIndex(string? locationId) => LandsConfig.GetLocationIndex(locationId);

    public bool IsLandOpen(Land land) => ProgressOf(land) is not null;

    public bool IsLandCompleted(Land land, bool isMadness = false) =>
        ProgressOf(land) is { } progress && (isMadness ? progress.MadnessCompleted : progress.Completed);

    /// <summary>A victory gives its land's robot itself. Here come those of lands that a cheat or an old file marks as won.</summary>
    public void UnlockEarnedRobots()
    {
        foreach (var land in All)
            if (IsLandCompleted(land)) VehicleManager.Robots.UnlockRobot(land.UnlockedRobot);
    }

    /// <summary>0 when the last battle was on no land.</summary>
    public int GetLastLoadedLandIndex() => Math.Max(0, GetLocationIndex(LoadedLevel.GetLevelData().LocationId));

    public Land? GetLastLoadedLandData() => Find(LoadedLevel.GetLevelData().LocationId);

    /// <summary>Where the random land is fought next: on another kind of land than last time, if there is one.</summary>
    /// <returns>None when the map is too short to have any.</returns>
    public string? GetRandomLocationId(string? lastLocationId)
    {
        var last = Find(lastLocationId)?.LandVisual.LandType;
        var all = All.Skip(BeginnerLands).SkipLast(1).ToList();
        var different = all.FindAll(land => land.LandVisual.LandType != last);
        return all.Count == 0 ? null : Rand.Pick(different.Count > 0 ? different : all).LocationId;
    }

    /// <summary>What the player chose on the map: the random land keeps its name and its promise wherever its battle is fought.</summary>
    public Land? GetChosenLand(string? locationId) => LoadedLevel.IsRandomLocation ? All[^1] : Find(locationId);

    /// <summary>What each wave of the battle that is fought there pays, in their order.</summary>
    public IEnumerable<List<LandsRewardData>> GetWaveRewards(string? locationId, bool isMadness) =>
        GetChosenLand(locationId)?.WaveRewards.Select(wave => isMadness ? wave.Rewards.MultiplyMadnessRewards() : wave.Rewards) ?? [];

    /// <summary>Only the first victory on a land, and the first in madness, bring anything: ask before it is booked.</summary>
    public List<LandsRewardData> GetCompleteRewardsOrEmpty(string? locationId, GameExitType exitType, bool isMadness) =>
        GetChosenLand(locationId) switch
        {
            { } land when exitType == GameExitType.Win && !IsWon(land, isMadness) =>
                isMadness ? land.CompleteRewards.MultiplyMadnessRewards() : land.CompleteRewards.ConvertAll(reward => reward.Clone()),
            _ => [],
        };

    /// <summary>Counts the land as won, and opens the next one after the first victory. A later one changes nothing.</summary>
    public void BookVictory(string? locationId, bool isMadness)
    {
        if (GetChosenLand(locationId) is not { } land || IsWon(land, isMadness)) return;
        int index = BookedIndexOf(land);
        if (isMadness) Model.Progress[index].MadnessCompleted = true;
        else Model.Progress[index].Completed = true;
        Model.MarkAsDirty();

        if (isMadness)
        {
            Analytics.TrackMadnessLevelCompleteIndex(index);
            return;
        }

        OpenNextLand(index + 1);
        Analytics.TrackLevelCompleteIndex(index);
        if (ServiceLocator.TryGetManager(out BiomesManager? biomes))
            biomes.AutoUnlockBiomesBasedOnProgress(Model.CompletedCount);
    }

    /// <summary>Does nothing when that land is open already, or beyond the map.</summary>
    public void OpenNextLand(int nextIndex)
    {
        if (nextIndex >= All.Count || nextIndex < Model.LandsCount) return;
        Model.OpenNewLand();
        IsNewLandOpen = true;
    }

    bool IsWon(Land land, bool isMadness)
    {
        var progress = Model.Progress[BookedIndexOf(land)];
        return isMadness ? progress.MadnessCompleted : progress.Completed;
    }

    /// <summary>A victory on a land that is not open yet counts for the farthest that is.</summary>
    int BookedIndexOf(Land land) => Math.Min(GetLocationIndex(land.LocationId), Model.LandsCount - 1);

    LandProgress? ProgressOf(Land land) => Model.Progress.ElementAtOrDefault(GetLocationIndex(land.LocationId));
}
