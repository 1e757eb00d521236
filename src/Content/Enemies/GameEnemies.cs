using Game;

namespace Content;

/// <summary>Every kind of enemy. Each has a folder under the land that it comes from; a wave of <c>Data/waves</c> brings it.</summary>
public static class GameEnemies
{
    public static readonly AssetRef<EnemyCollectionConfig> Collection = "enemies/collection";

    public static IReadOnlyList<EnemyKind> All { get; } =
    [
        .. ForestEnemies.All,
    ];

    public static void Register(Catalogue catalogue)
    {
        foreach (var kind in All)
        {
            catalogue.AddTemplate(kind.Address, kind.Build);
            catalogue.AddIcon($"portraits/{kind.Name}", kind.Portrait);
            if (kind.IsBoss) catalogue.AddData<BossStatsConfigProvider>(kind.Table);
            else catalogue.AddData<EnemyStatsConfigProvider>(kind.Table);
            kind.Extras?.Invoke(catalogue);
        }

        catalogue.AddData<EnemyCollectionConfig>(Collection.Address, complete: collection => collection.TypeConfigPairs =
            [.. All.Select(kind => new TypeConfigPair { Type = kind.Type, Config = Assets.Load<IConfigStatsProvider>(kind.Table) })]);
    }
}
