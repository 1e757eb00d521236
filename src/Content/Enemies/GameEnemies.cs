using Game;

namespace Content;

/// <summary>Every kind of enemy. Each has a folder under the land that it comes from; a wave of <c>Data/waves</c> brings it.</summary>
public static class GameEnemies
{
    public static readonly AssetRef<EnemyCollectionConfig> Collection = "enemies/collection";

    public static IReadOnlyList<EnemyKind> All { get; } =
    [
        LootChest.Kind,
        .. Hazards.All,
        .. ForestEnemies.All,
        .. CityEnemies.All,
        .. DesertEnemies.All,
        .. GraveyardEnemies.All,
        .. ArcticEnemies.All,
        .. InfernoEnemies.All,
    ];

    public static void Register(Catalogue catalogue)
    {
        foreach (var kind in All)
        {
            catalogue.AddTemplate(kind.Address, kind.Build);
            kind.AddPortraits(catalogue);
            if (kind.IsBoss) catalogue.AddData<BossStatsConfigProvider>(kind.Table, complete: kind.Complete);
            else catalogue.AddData<EnemyStatsConfigProvider>(kind.Table, complete: kind.Complete);
            kind.Extras?.Invoke(catalogue);
        }

        catalogue.AddData<EnemyCollectionConfig>(Collection.Address, complete: Complete);
    }

    /// <summary>The tiers that these words name: lands, kinds ("spider") or single tiers ("spider-2"). All for no words.</summary>
    public static IEnumerable<(EnemyKind Kind, TierType Tier)> Named(params string[] words) =>
        from kind in All
        from tier in kind.Tiers
        let names = new[] { kind.Land, kind.Name, $"{kind.Name}-{tier - TierType.Tier1 + 1}" }
        where words.Length == 0 || words.Intersect(names, StringComparer.OrdinalIgnoreCase).Any()
        select (kind, tier);

    static void Complete(EnemyCollectionConfig collection)
    {
        foreach (var kind in All)
        {
            var config = Assets.Load<IConfigStatsProvider>(kind.Table);
            collection.TypeConfigPairs.Add(new() { Type = kind.Type, Config = config });
            if (config is not EnemyStatsConfigProvider { Config.TierStatsList: [var first, ..] }) continue;
            if (collection.RandomLocationUnitStats.Find(unit => unit.UnitType == config.UnitType) is not { } shared) continue;
            foreach (var ability in first.BaseStats.Abilities) Share(ability, shared.Stats.Abilities);
        }
    }

    /// <summary>On the random land the kinds of a unit type have one list of abilities: it gets what it lacks.</summary>
    static void Share(AbilityData ability, List<AbilityData> shared)
    {
        var known = shared.Find(other => other.Name == ability.Name);
        if (known is null) shared.Add(ability.CloneWithMultipliers(new(1, 1)));
        else if (known is DashVariantsData dashes && ability is DashVariantsData more)
            dashes.DashVariants = [.. dashes.DashVariants.UnionBy(more.DashVariants, dash => dash.Id)];
    }
}
