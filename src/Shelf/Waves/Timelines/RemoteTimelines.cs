namespace Game;

/// <summary>The parts of a published timeline, one by one; empty where the published value holds none.</summary>
public static class RemoteTimelines
{
    extension(AnalyticsManager analytics)
    {
        public List<SpawnData> LoadSpawnData(string? levelName) => analytics.GetRemoteTimeline(levelName)?.SpawnDataList ?? [];
        public List<WaveData> LoadWaveData(string? levelName) => analytics.GetRemoteTimeline(levelName)?.WaveDataList ?? [];
        public List<ActionData> LoadActions(string? levelName) => analytics.GetRemoteTimeline(levelName)?.ActionDataList ?? [];
        public List<SpawnLootData> LoadSpawnLoots(string? levelName) => analytics.GetRemoteTimeline(levelName)?.SpawnLootDataList ?? [];

        public List<ISpawnElement> LoadSpawnElementsWithWaves(string? levelName) =>
            analytics.GetRemoteTimeline(levelName) is { } timeline
                ? [.. timeline.SpawnDataList.ToSpawnElements(timeline), .. timeline.WaveDataList.ToSpawnElements()]
                : [];

        public List<ISpawnElement> LoadSpawnElementsWithCargo(string? levelName) =>
            analytics.GetRemoteTimeline(levelName) is { } timeline
                ? [.. timeline.SpawnDataList.ToSpawnElements(timeline), .. timeline.CargoDataList.ToSpawnElements()]
                : [];

        /// <summary>What each wave of the land pays; empty for a place that is no land. No remote value changes it.</summary>
        public List<WaveReward> GetLandsRewards(string? levelName) =>
            ServiceLocator.GetManager<LandsManager>().Find(levelName)?.WaveRewards ?? [];
    }
}
