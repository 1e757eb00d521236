/*
 * Follows a boss from his arrival through the change at half health to his death, and checks what
 * each stage does to the robot, the pickups, the camera, the clock and the choice of cards.
 * BringBoss protects the robot, silences its weapon and clears the field before it spawns him, so
 * that the tests decide when he is hurt. It plays no time itself: the seconds after it decide
 * which part of the entrance a check sees. Litter has to run before it, as it spreads crystals
 * around the place where the robot stands then.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class BossEntranceTests : BattleTest
{
    const int Crystals = 120;

    /// <summary>
    /// The height is set to 0 because only the place on the ground matters; an item in the air
    /// would otherwise count as outside. Needs a terrain whose area is set.
    /// </summary>
    static IEnumerable<PickableObjectMover> Outside =>
        Objects.All<PickableObjectMover>().Where(item => !Terrain.Instance!.Area!.Value.Contains(item.Transform.Position with { Y = 0 }));

    /// <summary>
    /// Knows the crown by an animated object with the name "Left".
    /// </summary>
    static bool HasLeftCrown => Objects.All<Animator>().Exists(thing => thing.Object.Name == "Left");

    [Fact]
    public void Behind_the_curtain_nothing_is_picked_and_what_lies_outside_the_fence_comes_in_as_it_rises()
    {
        Litter();
        var supplies = Enumerable.Repeat(PickableItemType.XpMagnet, 4).Concat(Enumerable.Repeat(PickableItemType.Heal, 5)).ToList();
        Objects.First<PickableItemsManager>()!.SpawnDrop(supplies, Robot.Transform.Position + 9 * Vector3.Forward);
        int picked = 0;
        var counter = new PickCounter(() => picked++);
        LevelBus.Add(counter);
        BringBoss();
        Play(2.2f);
        Assert.Equal(0, picked);
        // At least 20 crystals must still lie outside at this point; otherwise the drop to 3 or
        // fewer below would prove nothing.
        Assert.InRange(Outside.Count(), 20, Crystals);

        Play(2.5f);
        Assert.InRange(picked, 1, Crystals);
        Assert.InRange(Outside.Count(), 0, 3);
        // Four magnets and five medkits were laid down, but only one and two may be left once the
        // fence stands.
        Assert.Equal((1, 2), (Objects.All<MagnetPickable>().Count, Objects.All<HealthPickable>().Count));
        LevelBus.Remove(counter);
    }

    [Fact]
    public void Closed_chests_outside_the_fence_are_gone_and_those_inside_stay()
    {
        // Twenty units away lies beyond the fence and two well within it.
        var far = Chest(20 * Vector3.Right);
        var near = Chest(2 * Vector3.Right);
        BringBoss();
        Play(4);
        Assert.Equal((false, true), (far.Active, near.Active));

        static SceneObject Chest(Vector3 way)
        {
            var chest = Objects.First<LootPoolersContainer>()!.GetPooledLoot(LootType.DropChest).Object;
            chest.Transform.Position = Terrain.NearestOpen(Robot.Transform.Position + way);
            // A chest from the pool has to be placed and switched on by hand before it counts as
            // lying on the field.
            chest.Active = true;
            return chest;
        }
    }

    [Fact]
    public void The_robot_looks_at_a_boss_for_as_long_as_he_arrives()
    {
        var orientation = Robot.Ability<OrientationAbility>()!;
        // Turned to the side first, so that the robot cannot be facing the boss by chance.
        orientation.Face(-Vector3.Right);
        BringBoss();
        Play(1);
        var boss = Objects.All<EnemyTypeMarker>().First(enemy => enemy.Type == ConcreteEnemyType.SpiderLord);
        // The product of two directions of length 1 is the cosine of the angle between them: 0.97
        // allows about 14 degrees, and the bit above 1 is for rounding.
        Assert.InRange(Vector3.Dot(orientation.Forward, (boss.Transform.Position - Robot.Transform.Position).Flat.Normalized), 0.97f, 1.01f);

        Play(2);
        Assert.Equal(Vector3.Zero, orientation.AimDirection);
    }

    [Fact]
    public void A_medkit_shines_through_a_crowd_but_not_through_an_arriving_boss()
    {
        Objects.First<PickableItemsManager>()!.SpawnDrop([PickableItemType.Heal], Robot.Transform.Position + 9 * Vector3.Forward);
        var medkit = Objects.First<HealthPickable>()!.Object;
        Play(1);
        Assert.True(Shines());
        BringBoss();
        Play(1);
        Assert.False(Shines());
        Play(3);
        Assert.True(Shines());

        // One part with a halo is enough for the medkit to count as shining.
        bool Shines() => medkit.AllInChildren<MeshView>().Exists(part => part.ShownMaterial.Halo is not null);
    }

    [Fact]
    public void No_card_choice_opens_within_eight_seconds_and_then_it_does_between_two_attacks()
    {
        // The crystals bring the experience that makes a choice of cards due during the fight.
        Litter();
        BringBoss();
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.BossFight);
        float came = Clock.RealNow;
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.PopupPause, mostSeconds: 15);
        // The range goes past 8 because the choice also waits for a lull between two attacks,
        // which the next line checks.
        Assert.InRange(Clock.RealNow - came, 8, 13);
        Assert.True(States.CurrentLivingBoss!.Require<Brain>().State!.IsLull);
    }

    [Fact]
    public void At_half_health_time_nearly_stops_and_the_camera_comes_to_him_for_a_moment()
    {
        BringBoss();
        Play(5);
        var usual = VirtualCamera.Current;
        var boss = States.CurrentLivingBoss!.Require<Health>();
        // Just under the half: a boss with 100 would be left with 49.
        boss.Current = 0.49f * boss.Maximum;
        // The change need not come at once, so it gets up to 15 seconds.
        PlayUntil(() => Clock.Scale < 1, mostSeconds: 15);
        Assert.NotSame(usual, VirtualCamera.Current);
        Play(2);
        Assert.Equal((1, true), (Clock.Scale, VirtualCamera.Current == usual));
        Assert.False(boss.IsDead);
    }

    [Fact]
    public void While_he_arrives_changes_and_dies_the_robot_is_blown_aside_and_its_bar_is_hidden()
    {
        BringBoss();
        var boss = Objects.First<BossType>()!.Require<Health>();
        var bar = Robot.Require<HealthBarMarker>();
        Embrace();
        Play(1);
        AssertAside();
        Play(4);
        Assert.True(bar.IsVisible);

        boss.Current = 0.49f * boss.Maximum;
        PlayUntil(() =>
        {
            // Repeated at each step, because the moment of the change is not known and the robot
            // has to be close to him when it comes.
            Embrace();
            return !bar.IsVisible;
        }, mostSeconds: 15);
        PlayUntil(() => Clock.Scale < 1);
        AssertAside();
        Play(2);
        Assert.True(bar.IsVisible);

        Embrace();
        boss.Kill();
        Play(1);
        AssertAside();

        void Embrace() => Robot.Transform.Position = boss.Transform.Position + Vector3.Right;

        void AssertAside()
        {
            Assert.False(bar.IsVisible);
            // Embrace put the robot one unit from him, so a distance of 4 to 7 shows that it was
            // thrown clear.
            Assert.InRange(Vector3.Distance(Robot.Transform.Position, boss.Transform.Position), 4, 7);
        }
    }

    [Fact]
    public void Nor_does_one_open_over_his_death()
    {
        BringBoss();
        Play(4);
        // A full bar of experience makes a choice of cards due just before he dies, which is what
        // must be held back.
        Robot.Require<LeveledCharacter>().AddXP(Robot.Require<LeveledCharacter>().MaxExperiencePoints);
        Play(1);
        States.CurrentLivingBoss!.Require<Health>().Kill();
        float end = Clock.RealNow + BossBody.DeathSeconds;
        PlayUntil(() =>
        {
            // Stands inside the condition so that it is checked at every step until he has
            // finished dying, and not only at the end.
            Assert.NotEqual(GameplayStatesType.PopupPause, States.CurrentGameplayState);
            return Clock.RealNow > end;
        });
    }

    [Fact]
    public void Who_has_beaten_him_does_not_fall_before_the_victory()
    {
        BringBoss();
        Play(4);
        var robot = Robot.Require<Health>();
        // Takes back the protection from BringBoss; otherwise the robot would survive for the
        // wrong reason.
        robot.Immune = false;
        States.CurrentLivingBoss!.Require<Health>().Kill();

        float end = Clock.Now + BossBody.DeathSeconds;
        PlayUntil(() =>
        {
            // Twice the full health would fell the robot at any step if the win did not protect
            // it.
            robot.Damage(2 * robot.Maximum);
            Assert.False(robot.IsDead);
            return Clock.Now > end;
        });
    }

    [Fact]
    public void What_a_boss_sweeps_from_the_field_leaves_nothing_and_neither_does_he()
    {
        const ConcreteEnemyType Champion = ConcreteEnemyType.ChampionSpider;
        // A champion that falls in a fight leaves a crown and drops, as the last test shows. This
        // one is swept away by BringBoss and must leave neither.
        Spawns.SpawnEnemy(Champion, default);
        Play(0.5f);
        BringBoss();
        Play(4);
        Assert.False(HasLeftCrown);
        States.CurrentLivingBoss!.Require<Health>().Kill();
        Play(1);
        Assert.Empty(Objects.All<PickableItem>());
    }

    [Fact]
    public void What_he_leaves_lies_where_the_headline_over_the_robot_does_not_hide_it()
    {
        BringBoss();
        Play(4);
        var boss = States.CurrentLivingBoss!;
        Robot.Transform.Position = boss.Transform.Position - 4 * Vector3.Forward;
        boss.Require<Health>().Kill();
        PlayUntil(() => HasLeftCrown, mostSeconds: 15);
        Play(2);
        var crown = Objects.All<Animator>().First(thing => thing.Object.Name == "Left").Transform.Position;
        // He dies four units ahead of the robot, so a crown left on his own spot would give about
        // 4 and fail. It must lie level with the robot or up to 6 units behind it.
        Assert.InRange(crown.Z - Robot.Transform.Position.Z, -6, 0);
    }

    [Fact]
    public void A_bosss_helper_breaks_out_of_the_ground_before_it_comes()
    {
        BringBoss();
        Play(4);
        Spawns.SpawnEnemy(ConcreteEnemyType.Golem, default);
        var helper = Objects.All<EnemyTypeMarker>().Single(enemy => enemy.Type == ConcreteEnemyType.Golem).Require<Character>();
        var place = helper.Transform.Position;
        Play(0.4f);
        // After 0.4 seconds the helper is still breaking out and stands on its spot; a second
        // later it must have moved.
        Assert.Equal((false, place), (helper.CanMove, helper.Transform.Position));
        Play(1);
        Assert.True(helper.CanMove);
        Assert.NotEqual(place, helper.Transform.Position);
    }

    [Fact]
    public void A_fallen_champion_bursts_and_then_leaves_its_crown_and_its_drops()
    {
        // No other enemies may come, since their drops would spoil the counts below.
        Spawns.Enabled = false;
        Spawns.SpawnEnemy(ConcreteEnemyType.ChampionSpider, default);
        var champion = Objects.All<EnemyTypeMarker>().Single(enemy => enemy.Type == ConcreteEnemyType.ChampionSpider).Require<Health>();
        champion.Kill();
        Play(0.4f);
        // The body is still there while it bursts, and the drops must wait until it has gone.
        Assert.Equal((true, 0), (champion.Object.Active, Objects.All<PickableItem>().Count));
        Play(0.4f);
        Assert.False(champion.Object.Active);
        Assert.True(HasLeftCrown);
        Assert.NotEmpty(Objects.All<PickableItem>());
    }

    static void Litter()
    {
        var pickups = Objects.First<PickableItemsManager>()!;
        for (int i = 0; i < Crystals; i++)
            pickups.SpawnDrop([PickableItemType.XP], Robot.Transform.Position + Vector3.FromYaw(i * 137.5f) * (0.25f * i));
    }

    static void BringBoss()
    {
        Robot.Health!.Immune = true;
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        // Has to come before the spawning, or it would strike the boss as well.
        Spawns.KillEnemies();
        SpawnBoss();
    }

    sealed class PickCounter(Action count) : IBusListener<PickEvent>
    {
        public void OnBusEvent(PickEvent e) => count();
    }
}
