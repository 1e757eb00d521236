/*
 * Tests bosses made of several elements: one that crumbles into smaller pieces, one whose elements
 * share a common control, and a champion that leaves minions behind. Crumbling and Controlled
 * build a switched-off boss through Boss, and Begin starts a life of it in front of the robot,
 * with saved state if given. Several tests run two lives of the same boss, because its object and
 * its element pool are used again and must carry nothing over. The tests then damage elements and
 * compare their health with the boss's own.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class MultiBossTests : BattleTest
{
    /// <summary>
    /// The field is emptied and the robot holds its fire, so that the health figures change only by
    /// the blows a test deals.
    /// </summary>
    public MultiBossTests()
    {
        ClearField();
        LetRobotFire(false);
    }

    static Vector3 Spot => Robot.Transform.Position.Flat + Vector3.Forward * 5;

    [Fact]
    public void Every_level_of_a_crumbling_boss_holds_an_equal_share_in_each_of_its_lives()
    {
        var boss = Crumbling();
        for (int life = 0; life < 2; life++)
        {
            Begin(boss, health: 600);
            // The 600 is split over three levels, 200 for each: one piece of 200, then two of 100,
            // then four of 50.
            Assert.Equal([200], Healths(boss));
            boss.SpawnedElements[0].Health.Damage(170);
            // The piece has 30 left when 50 hits it. Only those 30 count, so the boss loses 200 in
            // all and stands at 400.
            boss.SpawnedElements[0].Health.Damage(50);
            Assert.Equal(400, boss.Health.Current);
            Assert.Equal([100, 100], Healths(boss));
            boss.SpawnedElements[0].Health.Kill();
            // The new pieces go to the end of the list, so index 0 is now the 100 that has not
            // been split.
            Assert.Equal([100, 50, 50], Healths(boss));
            Assert.Equal([2, 1, 1], boss.SpawnedElements.Select(element => element.Transform.LocalScale.X));

            // Five kills remain: the piece of 100, the two of 50 already there and the two of 50
            // that come out of the 100.
            for (int left = 5; left > 0; left--)
            {
                Assert.False(boss.Health.IsDead);
                boss.SpawnedElements[0].Health.Damage(1000);
            }

            Assert.True(boss.Health.IsDead);
            // The wait outlasts the death, so the second life starts with no elements left from
            // the first.
            Play(BossBody.DeathSeconds + 0.1f);
            Assert.Empty(Objects.All<MultiBossEnemyElement>());
        }
    }

    [Fact]
    public void A_crumbling_boss_comes_back_as_its_saved_pieces_even_when_saved_again_before_its_first_frame()
    {
        var boss = Crumbling();
        Begin(boss, health: 600);
        // 200 breaks the first piece into two of 100, 100 breaks one of these into two of 50, and
        // 20 leaves one of those at 30.
        boss.SpawnedElements[0].Health.Damage(200);
        boss.SpawnedElements[0].Health.Damage(100);
        boss.SpawnedElements[1].Health.Damage(20);
        string saved = boss.Require<IStateRestorer>().GetData();
        boss.Object.Active = false;
        Assert.Empty(Objects.All<MultiBossEnemyElement>());

        Begin(boss, health: 600, saved);
        // The pieces on the field hold 180. The other 100 belongs to the two pieces that the
        // unbroken one has yet to release.
        Assert.Equal(280, boss.Health.Current);
        Assert.Equal([100, 30, 50], Healths(boss));
        // The damaged piece keeps its maximum of 50, so the saved 30 was not taken for its full
        // health.
        Assert.Equal([100, 50, 50], boss.SpawnedElements.Select(element => element.Health.Maximum));
    }

    /// <summary>As earlier versions saved one of them: without its place.</summary>
    const string Placeless = """
        {"CurrentHealth":900,"ElementsData":["{\"Position\":{\"x\":0,\"y\":0,\"z\":0},\"CurrentHealth\":300,\"Number\":0}",
        "{\"CurrentHealth\":300,\"Number\":1}","{\"CurrentHealth\":300,\"Number\":2}"]}
        """;

    /// <summary>
    /// A fresh boss shares 900 as three times 300. A save without elements shares its own 450 as
    /// three times 150, and one with elements keeps the 300 stored for each.
    /// </summary>
    [Theory, InlineData(null, 300), InlineData("""{"CurrentHealth":450,"ElementsData":[]}""", 150), InlineData(Placeless, 300)]
    public void Elements_under_one_control_share_what_the_boss_has_and_end_with_it(string? saved, float share)
    {
        var boss = Controlled();
        for (int life = 0; life < 2; life++)
        {
            Begin(boss, health: 900, saved, new AddMultiBossAdditionalInitializer { Collections = [new(), new()] });
            Assert.Equal([share, share, share], Healths(boss));
            Assert.Equal(Spot, boss.Transform.Position);
            // The first element stands 4 to the side of the boss, even where the save holds a
            // position of zeros for it.
            Assert.Equal(4, boss.SpawnedElements[0].Transform.Position.X - boss.Transform.Position.X, 0.01f);
            // The elements cannot be hurt until SetInvulnerable(false), so the same blow first
            // takes nothing and then exactly one share, however far it exceeds it.
            boss.SpawnedElements[0].Health.Damage(1000);
            Assert.Equal(3 * share, boss.Health.Current);
            boss.SetInvulnerable(false);
            boss.SpawnedElements[0].Health.Damage(1000);
            Assert.Equal(2 * share, boss.Health.Current);
            // Two elements are still alive here and must go when the boss dies.
            boss.Health.Kill();
            Play(BossBody.DeathSeconds + 0.1f);
            Assert.Empty(Objects.All<MultiBossEnemyElement>());
        }
    }

    [Fact]
    public void The_placer_rings_the_robot_or_else_the_place_of_arrival_and_hides_the_second_element()
    {
        var boss = Controlled();
        var placer = boss.Object.Add(new SandSnakeBossElementsPlacer { DistanceFromPlayer = 2 });
        // One collection makes two elements, where two made three above.
        Begin(boss, health: 900, tier: new AddMultiBossAdditionalInitializer { Collections = [new()] });
        placer.PlaceBossElements();
        // The range leaves 1.5 of play either way round the wanted distance of 2.
        Assert.All(boss.SpawnedElements, element => Assert.InRange(Distance(element, Robot), 0.5f, 3.5f));
        placer.PlaceInRandomPointsElements();
        Assert.Equal(SandSnakeBossElementsPlacer.HidePosition, boss.SpawnedElements[1].Transform.Position);

        // With the robot this far off, the elements gather round the boss's own place instead.
        Robot.Transform.Position = new(500, 0, 0);
        placer.PlaceBossElements();
        Assert.All(boss.SpawnedElements, element => Assert.InRange(Distance(element, boss), 0.5f, 3.5f));
    }

    [Theory, InlineData(16, 9), InlineData(9, 16)]
    public void The_placer_lines_two_elements_up_along_the_arena(float width, float depth)
    {
        var boss = Controlled();
        var placer = boss.Object.Add(new SandSnakeBossElementsPlacer { DistanceFromPlayer = 3 });
        Begin(boss, health: 900, tier: new AddMultiBossAdditionalInitializer { Collections = [new()] });
        // The area is set after Begin and before placing. At 16 by 9 the two must stand further
        // apart in x than in z, and at 9 by 16 the other way round.
        Terrain.Instance!.Area = new(Robot.Transform.Position.Flat, new(width, 0, depth));
        placer.PlaceBossElements();
        var apart = boss.SpawnedElements[1].Transform.Position - boss.SpawnedElements[0].Transform.Position;
        Assert.Equal(width > depth, MathF.Abs(apart.X) > MathF.Abs(apart.Z));
    }

    /// <summary>
    /// Blows come at the start of each interval: 4.5 s has them at 0, 1, 2, 3 and 4, and 5 s adds
    /// none at its very end.
    /// </summary>
    [Theory, InlineData(5, 5), InlineData(4.5f, 5), InlineData(0.5f, 1)]
    public void A_timed_attack_strikes_once_for_each_interval_begun(float duration, int blows)
    {
        var attack = Objects.New("Attack").Add(new EveryNSecondsBossElementAttack { Duration = duration, TimeBetweenAttack = 1 });
        // The count runs down from the expected number, so too many blows show as less than zero
        // and too few as more.
        attack.AttackEvent.Add(() => blows--);
        attack.StartAttack();
        PlayUntil(() => attack.IsEnded);
        Assert.Equal(0, blows);
    }

    [Fact]
    public void A_champion_falls_into_counted_minions_of_its_tier_but_not_through_a_wall()
    {
        // The pool starts empty, so the four minions have to be built on demand.
        var pool = Objects.New("Minions").Add(new SimplePool { Builder = new(CommonSpider.Build), Size = 0 });
        var champion = Objects.Build(() => CommonSpider.Build().With(new CrumblingChampion
        {
            ElementPooler = pool,
            SpawnCount = 4, SpawnOffset = 2.5f, MinionData = new() { HealthMultiplier = 2, SpeedMultiplier = 1, Damage = 9 },
        }));
        var spot = champion.Transform.Position = Spot;
        champion.Require<EnemyTypeMarker>().Tier = TierType.Tier2;
        // The wall stands 2 to the right, short of the spawn offset of 2.5, so the minion meant
        // for that side has to appear where the champion fell, at distance 0.
        Objects.New("Wall").OnLayer(GameLayers.Wall).With(new SphereCollider { Radius = 0.3f }).Transform.Position = spot + 2 * Vector3.Right;
        var counter = new EntityCounter(GameLayers.Enemies);
        // The counter subscribes before the kill, since the minions it is to count come from that
        // death.
        counter.Subscribe();
        champion.Require<Health>().Kill();

        var minions = counter.AliveEntities;
        Assert.Equal([0, 2.5f, 2.5f, 2.5f], minions.Select(minion => MathF.Round(Distance(minion, champion.Transform), 1)));
        float usual = Assets.Load<EnemyStatsConfigProvider>(CommonSpider.Kind.Table).Config.GetStats(TierType.Tier2).Stats.Health;
        // Health is a multiple of the usual figure for Tier2, while the damage of 9 replaces the
        // usual one outright.
        Assert.All(minions, minion => Assert.Equal((2 * usual, 9), (minion.Current, Moves.BiteOf(minion.Object).MaxDamage)));
    }

    /// <summary>
    /// Height is left out, so elements above or below the ground do not spoil the comparison.
    /// </summary>
    static float Distance(Component a, Component b) => (a.Transform.Position - b.Transform.Position).Flat.Length();

    static IEnumerable<float> Healths<T>(MultiBoss<T> boss) where T : MultiBossEnemyElement =>
        boss.SpawnedElements.Select(element => element.Health.Current);

    /// <summary>
    /// Each level names how many pieces one breaks into and their scale: 1 at scale 3, then 2 at
    /// scale 2, then 2 at scale 1.
    /// </summary>
    static CrumblingMultiBoss Crumbling() => Boss(
        new CrumblingMultiBoss { BossDivisionLevels = [new(1, 3), new(2, 2), new(2, 1)], SpawnOffset = 2 },
        element => element.With(new CrumblingMultiBossEnemyElement()).With(new CrumblingMultiBossElementStateRestorer()));

    static SingleControlMultiBoss Controlled() => Boss(
        new SingleControlMultiBoss { SpecialInitializers = [new()], InitialSpawnHorizontalOffset = 4 },
        element => element.With(new ControllableMultiBossEnemyElement()));

    /// <summary>
    /// The boss is built switched off and handed back that way. Begin must run before a test uses
    /// its elements.
    /// </summary>
    static T Boss<T>(T boss, Func<SceneObject, SceneObject> element) where T : MultiBoss
    {
        var elements = new Template(() => element(BossBody.Element(Objects.New("Rock"), Colour.White, height: 1, radius: 0.2f)));
        boss.ElementPooler = Objects.New("Elements").Add(new SimplePool { Builder = elements, Size = 0 });
        var end = new BossEnd(0, 0, Blast: (_, _) => [], Keepsake: () => Objects.New("Pebble"));
        Objects.Build(() => BossBody.Root(end, 1, 1).With(boss).AsMultiBoss(ConcreteEnemyType.BigGolem).Inactive());
        return boss;
    }

    /// <summary>
    /// Place, activation and revival come before Initialize, so that the elements appear round the
    /// right spot and a boss that died in an earlier round can live again.
    /// </summary>
    static void Begin(MultiBoss boss, float health, string? saved = null, IAdditionalInitializer? tier = null)
    {
        boss.Transform.Position = Spot;
        boss.Object.Active = true;
        boss.Health.Revive();
        var stats = new BossTierStats { StatsConfig = new() { Stats = new() { Health = health } }, Initializer = tier };
        boss.Require<IBossInitializer>().Initialize(new MultipliedBossTierStatsSource(stats, new(1, 1)));
        if (saved is not null)
        {
            boss.Require<IStateRestorer>().Restore(saved);
            // What was just restored is saved and restored once more before the first step, so a
            // save taken that early must already hold everything.
            boss.Require<IStateRestorer>().Restore(boss.Require<IStateRestorer>().GetData());
        }

        Step();
    }
}
