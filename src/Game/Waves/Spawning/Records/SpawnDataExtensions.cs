/*
 * Converts whole lists through SpawnConverter in the order of the records, and collects the enemy
 * types that need pools. The conversions build their lists at once, so a bad record throws during
 * the call; EnemyTypes runs only when enumerated, and passes over elements without a strategy.
 */
namespace Game;

/// <summary>Whole lists of records and elements.</summary>
public static class SpawnDataExtensions
{
    public static List<ISpawnElement> ToSpawnElements(this IEnumerable<SpawnData> clips, ITimelineSourceWithRate source) =>
        [.. clips.Select(clip => SpawnConverter.GetSpawnElement(clip, source))];

    public static List<ISpawnElement> ToSpawnElements(this IEnumerable<WaveData> waves) =>
        [.. waves.Select(SpawnConverter.GetSpawnElement)];

    public static List<ISpawnElement> ToSpawnElements(this IEnumerable<CargoData> points) =>
        [.. points.Select(SpawnConverter.GetSpawnElement)];

    /// <summary>Every kind that needs a pool, the helpers of bosses among them.</summary>
    public static IEnumerable<ConcreteEnemyType> EnemyTypes(this IEnumerable<ISpawnElement> elements) => elements
        .SelectMany(element => new[] { element.Strategy, (element as BossSpawnElement)?.Additional?.Strategy })
        .OfType<ISpawnStrategy>()
        .Select(strategy => strategy.EnemyType)
        .Distinct();
}
