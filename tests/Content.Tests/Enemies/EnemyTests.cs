/*
 * Runs enemies from their pools against a robot on bare ground, without the spawner or the
 * timeline of a battle. The constructor sets up the services, the ground and the robot, whose
 * damage is gathered in hits; Spawn then takes an enemy from the pool of its kind and starts it as
 * its tables say. Tests clear hits when earlier blows must not count.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class EnemyTests : EngineTest
{
    readonly Health robot;
    readonly List<float> hits = [];
    readonly Dictionary<string, SimplePool> pools = [];

    public EnemyTests() : base(GameContent.Catalogue())
    {
        ServiceLocator.Register(Objects.New("Updates").Add(new UpdateService()), overwrite: true);
        Field.Ground();
        robot = Objects.Build(RobotBody.Rocky).Require<Health>();
        robot.Hit.Add(hit => hits.Add(hit.Amount));
    }

    /// <summary>
    /// Counts marks that are shown, active and meant as a warning; other marks on the ground do not
    /// matter here.
    /// </summary>
    static bool GroundIsMarked => Objects.All<GroundMark>()
        .Any(mark => mark.Visible && mark.Object.ActiveInScene && mark.Warns);

    [Theory]
    [InlineData("spider", 4, 0), InlineData("fire-mage", 6, 0), InlineData("golem", 5.5f, 0.7f), InlineData("champion-spider", 18, 0.7f)]
    public void Each_life_hurts_by_the_table_and_heavy_blows_are_marked_first(string kind, float damage, float warning)
    {
        // The pool holds one enemy, so the second life runs on the object of the first and shows
        // whether anything was left over from it.
        for (int life = 0; life < 2; life++)
        {
            hits.Clear();
            var enemy = Spawn(kind);
            Assert.False(GroundIsMarked);
            float marked = 0;
            PlayUntil(() =>
            {
                if (GroundIsMarked) marked += FrameTime;
                return hits.Count > 0;
            });
            Assert.Equal(damage, hits[0]);
            Assert.True(marked >= warning);
            enemy.Kill();
            Play(2);
        }
    }

    [Fact]
    public void The_boss_waits_out_its_entrance_and_has_new_attacks_from_half_health()
    {
        var boss = Spawn("spider-lord", damageFactor: 2);
        Play(5);
        Assert.Empty(hits);

        boss.MakeVulnerable();
        Play(20);
        // The damage factor is 2, so these are twice the values of the table: the first hit of 10
        // in the test of the dying boss is 20 here. Half health adds 24 and 36.
        Assert.Equal([20, 40], hits.Distinct().Order());

        boss.Current = boss.Maximum / 2;
        Play(90);
        Assert.Equal([20, 24, 36, 40], hits.Distinct().Order());
    }

    [Fact]
    public void A_dying_boss_is_harmless_and_comes_back_calm_and_whole()
    {
        var boss = Spawn("spider-lord");
        boss.MakeVulnerable();
        boss.Current = 1;
        PlayUntil(() => GroundIsMarked);
        boss.Kill();
        robot.Transform.Position = boss.Transform.Position;
        Play(2.9f);
        // The body stays active 2.9 seconds after the death, and half a second later the pool must
        // be able to hand out the same object again.
        Assert.True(boss.Object.Active);
        Assert.False(GroundIsMarked);
        Assert.Empty(hits);

        Play(0.5f);
        Assert.Same(boss, Spawn("spider-lord"));
        Play(3);
        Assert.Equal(1, boss.Object.Find("Body")!.Transform.LocalScale.X, 0.05f);
        Assert.Equal(1, boss.Object.Find("Shell")!.Transform.LocalScale.X, 0.05f);
        boss.MakeVulnerable();
        PlayUntil(() => hits.Count > 0);
        Assert.Equal(10, hits[0]);
    }

    [Fact]
    public void Who_leaves_the_mark_of_a_pounce_is_not_hurt()
    {
        var boss = Spawn("spider-lord");
        boss.MakeVulnerable();
        var leap = boss.Require<LeapToTargetAction>();
        PlayUntil(() => leap.IsUnderWay);
        // Drops the blows taken before the leap, so that what follows can come from the pounce or
        // later.
        hits.Clear();
        robot.Transform.Position += new Vector3(3.2f, 0, 0);
        Play(2);
        Assert.Empty(hits);
    }

    /// <summary>
    /// The order matters: the enemy is placed, woken and revived before it gets its stats, and a
    /// boss and a common enemy are initialized through different interfaces. The first tier of the
    /// table is used.
    /// </summary>
    Health Spawn(string name, float damageFactor = 1)
    {
        var kind = Assets.Load<IConfigStatsProvider>($"enemies/kinds/{name}");
        if (!pools.TryGetValue(name, out var pool))
            pools[name] = pool = Objects.New("Pool").Add(new SimplePool { Builder = Assets.Load(kind.TemplateReference), Size = 1 });
        var enemy = pool.Take()!;
        enemy.Transform.Position = robot.Transform.Position.Flat + Vector3.Forward * 8;
        enemy.Active = true;
        enemy.Require<Health>().Revive();
        if (kind is BossStatsConfigProvider { Config.TierStatsList: [var bossTier, ..] })
            enemy.Require<IBossInitializer>().Initialize(new MultipliedBossTierStatsSource(bossTier, new(1, damageFactor)));
        if (kind is EnemyStatsConfigProvider { Config: { TierStatsList: [var tier, ..] } config })
            enemy.Require<IEnemyInitializer>().Initialize(config.DamageType, tier.Stats, tier, tier.Tier);
        return enemy.Require<Health>();
    }
}
