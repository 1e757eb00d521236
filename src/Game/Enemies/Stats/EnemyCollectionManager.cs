/*
 * Looks up authored enemy data by kind, by unit type or by the robot's level. InitializeAsync must
 * run first, because it indexes two of the config's lists into dictionaries that are empty until
 * then. The level lookups and TypeConfigPairs read Config directly and need no index.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Gives the whole game what is authored for a kind of enemy.</summary>
public sealed class EnemyCollectionManager : Script, IAsyncInitializable
{
    public EnemyCollectionConfig Config = new();

    Dictionary<ConcreteEnemyType, IConfigStatsProvider> providers = [];
    Dictionary<EnemyUnitType, EnemyStats> unitStats = [];

    public IReadOnlyList<TypeConfigPair> TypeConfigPairs => Config.TypeConfigPairs;

    public Task InitializeAsync()
    {
        // A kind listed twice makes ToDictionary throw. Pairs added to Config later are not found
        // until this runs again.
        providers = Config.TypeConfigPairs.ToDictionary(pair => pair.Type, pair => pair.Config);
        unitStats = Config.RandomLocationUnitStats.ToDictionary(unit => unit.UnitType, unit => unit.Stats);
        return Task.CompletedTask;
    }

    public bool TryGetConfigProvider(ConcreteEnemyType type, [NotNullWhen(true)] out IConfigStatsProvider? provider) =>
        providers.TryGetValue(type, out provider);

    public IConfigStatsProvider GetConfigProvider(ConcreteEnemyType type) =>
        providers.GetValueOrDefault(type) ?? throw Missing(nameof(Config.TypeConfigPairs), type);

    public EnemyStats GetRandomLocationEnemyStats(EnemyUnitType unitType) =>
        unitStats.GetValueOrDefault(unitType) ?? throw Missing(nameof(Config.RandomLocationUnitStats), unitType);

    /// <summary>
    /// The list pattern rejects an empty list before a row is picked. With three rows, index 5 gets
    /// the third.
    /// </summary>
    public EnemyMultipliers GetEnemyMultipliers(int robotLevelIndex) => Config.RandomLocationEnemyMultipliers is [_, ..] rows
        ? rows.AtBounds(robotLevelIndex)
        : throw Missing(nameof(Config.RandomLocationEnemyMultipliers), "the first level");

    /// <summary>
    /// Takes the matching row with the highest level, so rows may stand in any order. With rows for
    /// 3 and 6, level 5 uses the row for 3, and level 2 falls back to Tier1.
    /// </summary>
    public TierType GetBossTierOverride(int robotLevelIndex) => Config.RandomLocationBossTierOverrides
        .Where(row => row.RobotLevelIndex <= robotLevelIndex)
        .MaxBy(row => row.RobotLevelIndex)?.TierType ?? TierType.Tier1;

    static ContentException Missing(string field, object key) =>
        new($"{nameof(EnemyCollectionConfig)}, {field}: expected an entry for {key}.");
}
