using Newtonsoft.Json;

namespace Game;

/// <summary>Reads remote values as the types that features need.</summary>
public static class AnalyticsManagerExtensions
{
    /// <summary>The price of each revive of a battle, in order.</summary>
    /// <exception cref="FormatException">A piece of the list is no whole number.</exception>
    public static IReadOnlyList<int> LoadReviveGemCosts(this AnalyticsManager analytics) =>
        [.. analytics.GetRemoteConfig(AnalyticsManager.REVIVE_GEM_COSTS).StringValue.Split(',').Select(int.Parse)];

    /// <exception cref="KeyNotFoundException">None was published for the location.</exception>
    /// <exception cref="JsonException">It cannot be read.</exception>
    public static TimelineData? GetRemoteTimeline(this AnalyticsManager analytics, string? levelName) =>
        CompactJson.Read<TimelineData>(analytics.GetRemoteConfig($"{levelName}Timeline").StringValue);

    /// <summary>The published timeline while those are switched on; the authored one otherwise, and after any failure.</summary>
    public static TimelineConfig GetRemoteOrConfigTimeline(this AnalyticsManager analytics, string? levelName, TimelineConfig authored)
    {
        try
        {
            if (!analytics.GetRemoteConfig(AnalyticsManager.USE_REMOTE_TIMELINE).BooleanValue) return authored;
            var published = (analytics.GetRemoteTimeline(levelName) ?? new()).InPlaceOf(authored);

            // Each clip carries JSON of its own, which must fail here and not while the battle is built.
            _ = EntryPointExtensions.GetSpawnElementsWithWaves(published);
            _ = published.GetActionData().ToCameraActions().ToList();
            _ = published.GetSpawnLootData().ConvertAll(window => window.ToLootData());
            return published;
        }
        catch (Exception error) when (error is KeyNotFoundException or JsonException or FormatException or ArgumentException)
        {
            Log.Error($"The remote timeline of \"{levelName}\" is ignored: {error.Message}");
            return authored;
        }
    }
}
