namespace Game;

/// <summary>Reads remote values as the types that features need.</summary>
public static partial class AnalyticsManagerExtensions
{
    /// <summary>The price of each revive of a battle, in order.</summary>
    /// <exception cref="FormatException">A piece of the list is no whole number.</exception>
    public static IReadOnlyList<int> LoadReviveGemCosts(this AnalyticsManager analytics) =>
        [.. analytics.GetRemoteConfig(AnalyticsManager.REVIVE_GEM_COSTS).StringValue.Split(',').Select(int.Parse)];
}
