/*
 * Spawns a line of enemies by the names of their kinds, sets them up from their tables and repeats
 * this once the arena is empty. The Of methods turn names, a tier and a share of health into a
 * page, which registers the update service before it adds this script.
 */
using Game;

namespace Sandbox;

/// <summary>The game's own enemies with the numbers of their tables. When all are dead, they come again.</summary>
public sealed class EnemyTrial : Script
{
    /// <summary>Seconds before they come again.</summary>
    const float Pause = 4;

    public string[] Kinds = [];
    public TierType Tier = TierType.Tier1;

    /// <summary>The share of their health with which they come.</summary>
    public float Share = 1;

    /// <summary>
    /// Starts at zero, so the first wave comes on the first frame.
    /// </summary>
    float untilNext;

    public static Page Of(string name, float share, params string[] kinds) => Of(name, share, TierType.Tier1, kinds);

    public static Page Of(EnemyKind kind, TierType tier) => Of(kind.NameOf(tier), share: 1, tier, [kind.Name]);

    static Page Of(string name, float share, TierType tier, string[] kinds) => new(name, arena =>
    {
        ServiceLocator.Register(arena.Require<UpdateService>(), overwrite: true);
        arena.Object.Add(new EnemyTrial { Kinds = kinds, Share = share, Tier = tier });
    });

    protected override void OnFrame(float dt)
    {
        var arena = Require<Arena>();
        // The countdown stands right of the "or", so it runs only while no enemy is left: the
        // pause counts from the last death.
        if (arena.Enemies.Count > 0 || (untilNext -= dt) > 0) return;

        untilNext = Pause;
        foreach (var (i, name) in Kinds.Index())
        {
            var kind = Assets.Load<IConfigStatsProvider>($"enemies/kinds/{name}");
            // Centres the line on the robot, three apart: four kinds stand at -4.5, -1.5, 1.5 and
            // 4.5.
            var place = arena.Robot.Transform.Position + new Vector3((i - (Kinds.Length - 1) / 2f) * 3, 0, 7);
            var enemy = arena.Spawn(Assets.Load(kind.TemplateReference), place);
            SetUp(enemy, kind);
            // Follows SetUp, so that the share is taken of the health it leaves: 0.14 keeps 14
            // percent.
            enemy.Health?.Current *= Share;
        }
    }

    void SetUp(Character enemy, IConfigStatsProvider kind)
    {
        // The second condition always holds and only names the tier; the type test alone decides.
        if (kind is EnemyStatsConfigProvider { Config: var config } && config.GetStats(Tier) is var tier)
            enemy.Require<IEnemyInitializer>().Initialize(config.DamageType, tier.Stats, tier, tier.Tier);
        if (kind is not BossStatsConfigProvider boss) return;

        enemy.Require<IBossInitializer>().Initialize(new BossTierStatsSource(boss.Config.GetBossTierStats(Tier)));
        Tweens.After(BossBody.ArrivalSeconds, enemy.Health!.MakeVulnerable);
    }
}
