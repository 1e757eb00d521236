using ActionKit;
using Game;

namespace Content;

/// <summary>Every enemy's template under "enemies/...". Their numbers stand in <c>Data/enemies</c>.</summary>
public static class GameEnemies
{
    public static readonly AssetRef<EnemyCollectionConfig> Collection = "enemies/collection";

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddData<EnemyCollectionConfig>(Collection.Address);

        Add<EnemyStatsConfigProvider>("spider", RegularEnemies.Spider);
        Add<EnemyStatsConfigProvider>("golem", RegularEnemies.Golem);
        Add<EnemyStatsConfigProvider>("fire-mage", RegularEnemies.FireMage);
        Add<EnemyStatsConfigProvider>("champion-spider", RegularEnemies.ChampionSpider);
        Add<BossStatsConfigProvider>("spider-lord", SpiderLord.Build);

        void Add<TProvider>(string name, Func<SceneObject> build) where TProvider : class, IConfigStatsProvider
        {
            catalogue.AddTemplate($"enemies/{name}", build);
            catalogue.AddData<TProvider>($"enemies/kinds/{name}");
        }
    }

    extension(SceneObject body)
    {
        /// <summary>Makes a body with a brain a regular enemy of the game.</summary>
        /// <param name="drops">Each is rolled for by itself.</param>
        public SceneObject AsEnemy(ConcreteEnemyType type, params CharacterDropData[] drops) =>
            body.Enlisted(type).With(new SimpleEnemyInitializer()).With(new CharacterDropPickableOnDeath { PossibleDrop = drops });

        /// <summary>Its health shows on the boss's bar instead of over its head.</summary>
        public SceneObject AsBoss(ConcreteEnemyType type) =>
            body.Enlisted(type).With(new BossType()).With(new SimpleBossInitializer()).With(new CharacterHealthBar());

        /// <summary>Lets the table's ability of the applier's name reach a part.</summary>
        public SceneObject Tuned(AbilityApplier applier)
        {
            body.GetOrAdd<AbilityStatsApplierManager>().Appliers.Add(body.Add(applier));
            return body;
        }

        /// <summary>Adds a sound of its own to its death.</summary>
        public SceneObject Crying(string sound, float pitch = 1)
        {
            body.Require<HealthFeedbacks>().Death!.Effects.Add(Answers.Sound(sound, pitch: pitch));
            return body;
        }

        SceneObject Enlisted(ConcreteEnemyType type) => body.Named($"{type}")
            .With(new EnemyTypeMarker { type = type })
            .With(new EnemyStateRestorer())
            .With(new PooledObject());
    }
}
