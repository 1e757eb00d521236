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

    public bool IsMadnessOpen => Lands.ElementAtOrDefault(MadnessLand) is { } land && IsLandOpen(land);

    List<LandsData> Lands => LandsConfig.LandsData;

    public List<LandsData> GetLandsData() => [.. Lands];
    public LandsData? GetLandsData(string? locationId) => LandsConfig.GetLandsData(locationId);

    /// <inheritdoc cref="LandsConfig.GetLocationIndex"/>
    public int GetLocationIndex(string? locationId) => LandsConfig.GetLocationIndex(locationId);

    public bool IsLandOpen(LandsData landsData) => ProgressOf(landsData) is not null;

    public bool IsLandCompleted(LandsData landsData, bool isMadness = false) =>
        ProgressOf(landsData) is { } land && (isMadness ? land.MadnessCompleted : land.Completed);

    /// <summary>A victory gives its land's robot itself. Here come those of lands that a cheat or an old file marks as won.</summary>
    public void UnlockEarnedRobots()
    {
        foreach (var land in Lands)
            if (IsLandCompleted(land)) VehicleManager.Robots.UnlockRobot(land.UnlockedRobot);
    }

    /// <summary>0 when the last battle was on no land.</summary>
    public int GetLastLoadedLandIndex() => Math.Max(0, GetLocationIndex(LoadedLevel.GetLevelData().LocationId));

    public LandsData? GetLastLoadedLandData() => GetLandsData(LoadedLevel.GetLevelData().LocationId);

    /// <summary>Where the random land is fought next: on another kind of land than last time, if there is one.</summary>
    /// <returns>None when the map is too short to have any.</returns>
    public string? GetRandomLocationId(string? lastLocationId)
    {
        var last = GetLandsData(lastLocationId)?.LandVisual.LandType;
        var all = Lands.Skip(BeginnerLands).SkipLast(1).ToList();
        var different = all.FindAll(land => land.LandVisual.LandType != last);
        return all.Count == 0 ? null : Rand.Pick(different.Count > 0 ? different : all).LocationId;
    }

    /// <summary>What each wave of the battle that is fought there pays, in their order.</summary>
    public IEnumerable<List<LandsRewardData>> GetWaveRewards(string? locationId, bool isMadness) =>
        GetPayingLand(locationId)?.WaveRewards.Select(wave => isMadness ? wave.Rewards.MultiplyMadnessRewards() : wave.Rewards) ?? [];

    /// <summary>The random land keeps its promise wherever its battle is fought.</summary>
    public LandsData? GetPayingLand(string? locationId) => LoadedLevel.IsRandomLocation ? Lands[^1] : GetLandsData(locationId);

    /// <summary>What a victory brings. This also books it, so ask once; the caller grants it.</summary>
    public List<LandsRewardData> GetCompleteRewardsOrEmpty(string? locationId, GameExitType exitType, bool isMadness)
    {
        if (exitType != GameExitType.Win) return [];
        var rewards = VictoryRewards(locationId, isMadness);
        BookVictory(locationId, isMadness);
        return rewards;
    }

    /// <summary>Counts the land as won, and opens the next one after the first victory. A later one changes nothing.</summary>
    public void BookVictory(string? locationId, bool isMadness)
    {
        if (GetPayingLand(locationId) is not { } land || IsWon(land, isMadness)) return;
        var saved = Model.GetLandsData();
        int index = BookedIndexOf(land);
        if (isMadness) saved.Lands[index].MadnessCompleted = true;
        else saved.Lands[index].Completed = true;
        Model.MarkAsDirty();

        if (isMadness)
        {
            Analytics.TrackMadnessLevelCompleteIndex(index);
            return;
        }

        OpenNextLand(saved, index + 1);
        Analytics.TrackLevelCompleteIndex(index);
        if (ServiceLocator.TryGetManager(out BiomesManager? biomes))
            biomes.AutoUnlockBiomesBasedOnProgress(saved.Lands.Count(one => one.Completed));
    }

    /// <summary>Does nothing when that land is open already, or beyond the map.</summary>
    public void OpenNextLand(LandsSaveData savedData, int nextIndex)
    {
        if (nextIndex >= Lands.Count || nextIndex < savedData.Lands.Count) return;
        Model.OpenNewLand();
        IsNewLandOpen = true;
    }

    /// <summary>Only the first victory on a land, and the first in madness, bring anything.</summary>
    List<LandsRewardData> VictoryRewards(string? locationId, bool isMadness) => GetPayingLand(locationId) switch
    {
        { } land when !IsWon(land, isMadness) =>
            isMadness ? land.CompleteRewards.MultiplyMadnessRewards() : land.CompleteRewards.ConvertAll(reward => reward.Clone()),
        _ => [],
    };

    bool IsWon(LandsData land, bool isMadness)
    {
        var saved = Model.GetLandsData().Lands[BookedIndexOf(land)];
        return isMadness ? saved.MadnessCompleted : saved.Completed;
    }

    /// <summary>A victory on a land that is not open yet counts for the farthest that is.</summary>
    int BookedIndexOf(LandsData land) => Math.Min(GetLocationIndex(land.LocationId), Model.GetLandsData().Lands.Count - 1);

    Land? ProgressOf(LandsData land) => Model.GetLandsData().Lands.ElementAtOrDefault(GetLocationIndex(land.LocationId));
}
