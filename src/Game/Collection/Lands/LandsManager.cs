namespace Game;

/// <summary>The campaign: which lands are open and won, and what winning one brings.</summary>
public sealed partial class LandsManager : Script
{
    /// <summary>The random land never plays the first so many.</summary>
    const int BeginnerLands = 3;

    /// <summary>The index of the land that brings madness to the campaign when it opens.</summary>
    const int MadnessLand = 5;

    public LandsConfig LandsConfig = new();

    public static LandsModelController Model => PlayerProfile.GetModelController<LandsModelController>();
    static LoadedLevelModelController LoadedLevel => CurrentRun.Controller;
    static ProgressManager Progress => ServiceLocator.GetManager<ProgressManager>();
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

    /// <summary>Books a victory. Only the first on a land, and the first in madness, bring anything; the caller grants it.</summary>
    public List<LandsRewardData> GetCompleteRewardsOrEmpty(string? locationId, GameExitType exitType, bool isMadness)
    {
        var land = GetPayingLand(locationId);
        if (land is null || exitType != GameExitType.Win) return [];

        var saved = Model.GetLandsData();
        int index = Math.Min(GetLocationIndex(land.LocationId), saved.Lands.Count - 1);
        ref bool won = ref isMadness ? ref saved.Lands[index].MadnessCompleted : ref saved.Lands[index].Completed;
        if (won) return [];
        won = true;
        Model.MarkAsDirty();

        if (isMadness)
        {
            Analytics.TrackMadnessLevelCompleteIndex(index);
            return land.CompleteRewards.MultiplyMadnessRewards();
        }

        OpenNextLand(saved, index + 1);
        Analytics.TrackLevelCompleteIndex(index);
        if (ServiceLocator.TryGetManager(out BiomsManager? biomes))
            biomes.AutoUnlockBiomesBasedOnProgress(saved.Lands.Count(one => one.Completed));
        return land.CompleteRewards.ConvertAll(reward => reward.Clone());
    }

    /// <summary>Does nothing when that land is open already, or beyond the map.</summary>
    public void OpenNextLand(LandsSaveData savedData, int nextIndex)
    {
        if (nextIndex >= Lands.Count || nextIndex < savedData.Lands.Count) return;
        Model.OpenNewLand();
        Progress.IsHelicopterSupposedToFly = true;
    }

    /// <summary>The random land keeps its promise wherever its battle is fought.</summary>
    LandsData? GetPayingLand(string? locationId) => LoadedLevel.IsRandomLocation ? Lands[^1] : GetLandsData(locationId);

    Land? ProgressOf(LandsData land) => Model.GetLandsData().Lands.ElementAtOrDefault(GetLocationIndex(land.LocationId));
}
