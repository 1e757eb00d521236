/*
 * Times a step of 300 enemies built from the game's own templates while they hunt a moving robot.
 * Run prepares services, health bars, ground, cameras and robot, then has Spawn create each enemy
 * of the Horde table. The measured step moves the robot along its circle, damages five enemies and
 * advances the engine.
 */
using ActionKit;
using Content;
using Game;

namespace Benchmarks;

/// <summary>The forest's own enemies, with their health bars, hunt a circling robot; five of them are hit in every step.</summary>
sealed class EnemiesBenchmark : IBenchmark
{
    const int HitsPerStep = 5;

    /// <summary>
    /// Adds up to 300 enemies; the length of the array made from it sets the hit cycle and the
    /// printed count.
    /// </summary>
    static readonly (string Kind, int Count)[] Horde = [("spider", 260), ("fire-mage", 20), ("golem", 16), ("champion-spider", 4)];

    public string Name => "enemies";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest(GameContent.Catalogue());
        ServiceLocator.Register(Objects.New("Updates").Add(new UpdateService()), overwrite: true);
        ServiceLocator.AddManager(Objects.Build(EnemyStaging.HealthBars), overwrite: true);
        ServiceLocator.GetManager<HealthBarManager>().Initialize();
        Field.Ground();
        BattleCamera.Main();
        BattleCamera.Following();
        var robot = Objects.Build(RobotBody.Rocky);
        Health[] enemies = [.. Horde.SelectMany(row => Enumerable.Range(0, row.Count).Select(_ => Spawn(row.Kind)))];

        var timing = Timing.Of(() =>
        {
            // At 30 degrees a second the robot needs 12 seconds for a turn, inside the ring of 10
            // to 25 units where enemies start.
            robot.Transform.Position = Vector3.FromYaw(Clock.Now * 30) * 7;
            // Frame 7 hits enemies 35 to 39, and after 60 frames the cycle starts over. The tiny
            // damage sets off the reaction to a hit while taking little health.
            for (int i = 0; i < HitsPerStep; i++) enemies[(Clock.Frame * HitsPerStep + i) % enemies.Length].Damage(0.1f, flickerSeconds: 0.1f);
            EngineTest.Step();
        }, steps: 1200, warmUp: 3000);

        budgets.AtMost($"{enemies.Length} enemies of the forest, mean step", timing.Mean, 4, "ms");
        budgets.AtMost("garbage a step", timing.BytesPerStep, 16, "bytes");
    }

    static Health Spawn(string name)
    {
        var kind = Assets.Load<EnemyStatsConfigProvider>($"enemies/kinds/{name}");
        var enemy = Objects.Create(Assets.Load(kind.TemplateReference));
        var tier = kind.Config.GetStats(TierType.Tier1);
        enemy.Transform.Position = Vector3.FromYaw(Rand.Range(0f, 360)) * Rand.Range(10f, 25);
        enemy.Require<Health>().Revive();
        // Type, stats and tier come from the kind's own configuration, so a change of game balance
        // also changes this load.
        enemy.Require<IEnemyInitializer>().Initialize(kind.Config.DamageType, tier.Stats, tier, tier.Tier);
        return enemy.Require<Health>();
    }
}
