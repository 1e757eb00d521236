namespace Game;

/// <summary>Reads remote values as the types that features need.</summary>
public static class AnalyticsManagerExtensions
{
    /// <summary>The price of each revive of a battle, in order.</summary>
    /// <exception cref="FormatException">A piece of the list is no whole number.</exception>
    public static IReadOnlyList<int> LoadReviveGemCosts(this AnalyticsManager analytics) =>
        [.. analytics.GetRemoteConfig(AnalyticsManager.REVIVE_GEM_COSTS).StringValue.Split(',').Select(int.Parse)];

    /// <summary>What each wave of the land pays; empty for a place that is no land. No remote value changes it.</summary>
    public static List<WaveReward> GetLandsRewards(this AnalyticsManager _, string? levelName) =>
        ServiceLocator.GetManager<LandsManager>().GetLandsData(levelName)?.WaveRewards ?? [];
}
