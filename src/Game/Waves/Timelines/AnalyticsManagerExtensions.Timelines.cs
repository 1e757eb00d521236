using Newtonsoft.Json;

namespace Game;

// The timelines that a server publishes.
public static partial class AnalyticsManagerExtensions
{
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
            _ = SpawnConverter.GetSpawnElementsWithWaves(published);
            _ = published.GetActionData().ToCameraActions().ToList();
            _ = published.GetSpawnLootData().ConvertAll(window => window.Loot);
            return published;
        }
        catch (Exception error) when (error is KeyNotFoundException or JsonException or FormatException or ArgumentException)
        {
            Log.Error($"The remote timeline of \"{levelName}\" is ignored: {error.Message}");
            return authored;
        }
    }
}
