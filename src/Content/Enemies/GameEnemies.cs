using Game;

namespace Content;

/// <summary>
/// Every kind of enemy, one a line. Each has a file in <c>Kinds</c>, its numbers in <c>Data/enemies/kinds</c>, its texts in
/// <c>Texts/enemies.json</c> and its picture in <see cref="EnemyPortraits"/>; a wave of <c>Data/waves</c> brings it.
/// </summary>
public static class GameEnemies
{
    public static readonly AssetRef<EnemyCollectionConfig> Collection = "enemies/collection";

    public static void Register(Catalogue catalogue)
    {
        List<(ConcreteEnemyType Type, string Table)> kinds = [];
        Add<EnemyStatsConfigProvider>(ConcreteEnemyType.Spider, "spider", CommonSpider.Build);
        Add<EnemyStatsConfigProvider>(ConcreteEnemyType.Golem, "golem", Golem.Build);
        Add<EnemyStatsConfigProvider>(ConcreteEnemyType.FireMage, "fire-mage", FireMage.Build);
        Add<EnemyStatsConfigProvider>(ConcreteEnemyType.ChampionSpider, "champion-spider", ChampionSpider.Build);
        Add<BossStatsConfigProvider>(ConcreteEnemyType.SpiderLord, "spider-lord", SpiderLord.Build);

        catalogue.AddData<EnemyCollectionConfig>(Collection.Address, complete: collection => collection.TypeConfigPairs =
            kinds.ConvertAll(kind => new TypeConfigPair { Type = kind.Type, Config = Assets.Load<IConfigStatsProvider>(kind.Table) }));

        void Add<TTable>(ConcreteEnemyType type, string name, Func<SceneObject> build) where TTable : class, IConfigStatsProvider
        {
            string table = $"enemies/kinds/{name}";
            catalogue.AddTemplate($"enemies/{name}", build);
            catalogue.AddData<TTable>(table);
            kinds.Add((type, table));
        }
    }
}
