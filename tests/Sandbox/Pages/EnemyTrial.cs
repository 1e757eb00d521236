using Game;

namespace Sandbox;

/// <summary>The game's own enemies with the numbers of their tables. When all are dead, they come again.</summary>
public sealed class EnemyTrial : Script
{
    /// <summary>Seconds before they come again, and of a boss's entrance.</summary>
    const float Pause = 4, Entrance = 2.4f;

    public string[] Kinds = [];

    /// <summary>The share of their health with which they come.</summary>
    public float Share = 1;

    float untilNext;

    public static Page Of(string name, float share, params string[] kinds) => new(name, arena =>
    {
        ServiceLocator.Register(arena.Require<UpdateService>(), overwrite: true);
        arena.Object.Add(new EnemyTrial { Kinds = kinds, Share = share });
    });

    protected override void OnFrame(float dt)
    {
        var arena = Require<Arena>();
        if (arena.Enemies.Count > 0 || (untilNext -= dt) > 0) return;

        untilNext = Pause;
        foreach (var (i, name) in Kinds.Index())
        {
            var kind = Assets.Load<IConfigStatsProvider>($"enemies/kinds/{name}");
            var place = arena.Robot.Transform.Position + new Vector3((i - (Kinds.Length - 1) / 2f) * 3, 0, 7);
            var enemy = arena.Spawn(Assets.Load(kind.TemplateReference), place);
            SetUp(enemy, kind);
            enemy.Health!.Current *= Share;
        }
    }

    static void SetUp(Character enemy, IConfigStatsProvider kind)
    {
        if (kind is EnemyStatsConfigProvider { Config: { TierStatsList: [var tier, ..] } config })
            enemy.Require<IEnemyInitializer>().Initialize(config.DamageType, tier.Stats, tier, tier.Tier);
        if (kind is not BossStatsConfigProvider boss) return;

        enemy.Require<IBossInitializer>().Initialize(new MultipliedBossTierStatsSource(boss.Config.TierStatsList[0], new(1, 1)));
        Tweens.After(Entrance, enemy.Health!.MakeVulnerable);
    }
}
