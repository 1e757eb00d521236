/*
 * Pits desert enemies against the robot in simulated time and checks the trait of each kind. A
 * test opens an EnemyDuel, steers the robot by stick or by position, lets time pass with Run or
 * RunUntil, and judges by the hits taken, the marks on the ground and the objects in the scene.
 * Watch holds a callback that measures or steers while time passes. The duel acts on the shared
 * state of BattleTest, Objects and Terrain, so each test holds it in a using declaration.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>What makes each enemy of the desert special.</summary>
public class DesertEnemyTests
{
    static Vector3 RobotPlace => BattleTest.Robot.Transform.Position;

    [Theory]
    [InlineData(TierType.Tier1, true)]
    [InlineData(TierType.Tier1, false)]
    [InlineData(TierType.Tier2, true)]
    [InlineData(TierType.Tier2, false)]
    public void A_cactus_catches_who_flees_and_misses_who_crosses_its_line(TierType tier, bool flees)
    {
        using var duel = EnemyDuel.With("cactus", tier);
        // The cactus stands 9 units away along negative X. A stick along X therefore leads the
        // robot straight down the line of the dash, while a stick along Y moves it along Z, off
        // that line.
        duel.Enemy.Transform.Position = RobotPlace + new Vector3(-9, 0, 0);
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 5));
        duel.Run(0.2f);
        duel.Hands.State.LeftStick = flees ? Vector2.UnitX : Vector2.UnitY;
        duel.Run(2.4f);
        Assert.Equal(flees, duel.Hits > 0);
    }

    [Fact]
    public void Of_a_horde_of_cactuses_no_more_than_four_take_aim_at_once()
    {
        using var duel = EnemyDuel.With("cactus");
        for (int i = 0; i < 60; i++) BattleTest.Spawns.SpawnEnemy(ConcreteEnemyType.Cactus, default);
        int most = 0;
        // Keeps the highest count seen at any moment, so the 4 at the end means that the limit was
        // reached as well as kept.
        duel.Watch = () => most = Math.Max(most, Objects.All<FixedDashArrow>().Count);
        duel.Run(10);
        Assert.Equal(4, most);
    }

    [Fact]
    public void A_big_cactus_fires_three_four_and_three_also_after_a_death_in_mid_burst()
    {
        using var duel = EnemyDuel.With("big-cactus");
        // A burst is 3, 4, 3, so the fourth fan already opens the next burst. The death falls
        // after that fan, and the new life must start again with 3, 4, 3 instead of going on with
        // 4.
        Assert.Equal([3, 4, 3, 3], Fans(4));
        duel.WearDown(0);
        duel.Run(1);
        duel.Spawn();
        Assert.Equal([3, 4, 3], Fans(3));

        int[] Fans(int count)
        {
            List<int> frames = [];
            duel.Run(0.1f);
            var gun = (ProjectileWeapon)duel.Enemy.Require<WeaponHandler>().CurrentWeapon!;
            gun.ProjectileSpawned.Add(_ => frames.Add(Clock.Frame));
            // Projectiles spawned in the same frame form one fan, so the number of distinct frames
            // is the number of fans. If 25 seconds are not enough, fewer come back and the
            // comparison fails.
            duel.RunUntil(() => frames.Distinct().Count() == count, 25);
            return [.. frames.CountBy(frame => frame).Select(fan => fan.Value)];
        }
    }

    [Fact]
    public void A_sand_golem_waits_for_its_fist_which_hurts_both_ways_and_stays_in_its_lane()
    {
        using var duel = EnemyDuel.With("sand-golem");
        Assert.True(duel.RunUntil(() => Fists().Count > 0, 20));
        duel.Run(0.1f);
        var (fist, stand) = (Fists()[0].Transform, duel.Enemy.Transform.Position);
        Assert.True(duel.RunUntil(() =>
        {
            if (Fists().Count == 0) return true;
            // Needs at least one mark in the scene even while the fist is near the golem, because
            // Contains fails on an empty list.
            Assert.Contains(EnemyDuel.Marks, mark => EnemyDuel.Covers(mark, fist.Position) || Near(fist));
            return false;
        }, 4));
        // The robot stands still in the lane, so the fist hits it once on the way out and once on
        // the way back.
        Assert.Equal(2, duel.Hits);
        Assert.Equal(stand, duel.Enemy.Transform.Position);
        Assert.True(Near(fist));
        Assert.True(duel.RunUntil(() => Fists().Count > 0, 8), "It never threw again.");

        bool Near(Transform thing) => (thing.Position - stand).Flat.Length() < 1.5f;
        static List<ReverseDirectionProjectile> Fists() => Objects.All<ReverseDirectionProjectile>();
    }

    [Fact]
    public void A_champion_cactus_dies_into_five_that_roll()
    {
        using var duel = EnemyDuel.With("champion-cactus");
        duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 20);
        EnemyDuel.Shoot(1);
        duel.Run(0.5f);
        var buds = EnemyDuel.Targets;
        Assert.Equal(Enumerable.Repeat(ConcreteEnemyType.Cactus, 5), buds.Select(bud => bud.Require<EnemyTypeMarker>().Type));
        Assert.True(BattleTest.Spawns.HasEnemies);
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 5));
    }

    [Fact]
    public void The_snake_spits_three_volleys_and_bites_once_and_then_five_and_twice()
    {
        using var duel = EnemyDuel.With("sand-snake");
        Assert.Equal((3, 1), Round("Calm1"));
        duel.WearDown(0.45f);
        Assert.Equal((5, 2), Round("Angry0"));

        // Counts the blows that hit a robot which stands in the middle, by their damage.
        (int Volleys, int Bites) Round(string first)
        {
            var (brain, robot) = (duel.Enemy.Require<Brain>(), BattleTest.Robot);
            var home = RobotPlace;
            Assert.True(duel.RunUntil(() => brain.State?.Name == first, 30));
            List<float> blows = [];
            robot.Health!.Hit.Add(hit => blows.Add(hit.Amount));
            // Pins the robot to its first place, whatever knocks it about, except in states that
            // hold a StopAction, where it is left wherever it has got to.
            duel.Watch = () => robot.Transform.Position = brain.State!.Actions.Exists(action => action is StopAction) ? RobotPlace : home;
            // The state must be left first, or the wait for its return would end at once and the
            // round would be empty.
            duel.RunUntil(() => brain.State?.Name != first, 2);
            duel.RunUntil(() => brain.State?.Name == first, 30);
            duel.Watch = null;
            float fangs = blows.Max();
            // The heaviest blow is taken for a bite and half of it for a volley: blows of 20, 10,
            // 10 and 10 give (3, 1). Other amounts count as neither.
            return (blows.Count(blow => Maths.Approx(blow, fangs / 2)), blows.Count(blow => blow == fangs));
        }
    }

    [Fact]
    public void The_snake_spits_ahead_of_a_robot_that_keeps_its_course()
    {
        using var duel = EnemyDuel.With("sand-snake");
        Assert.True(duel.RunUntil(() => duel.State == "Calm4", 20));
        duel.Run(0.2f);

        // The heads stand at the two ends of the lane, whichever way that lies.
        var arena = Terrain.Instance!.Area!.Value;
        var room = arena.Centre - RobotPlace;
        // Runs across the longer side of the arena, towards its centre, where there is room. With
        // Z the longer side and the robot at X -3 from the centre, room.X is 3 and the stick is
        // (1, 0).
        duel.Hands.State.LeftStick = arena.Size.Z > arena.Size.X ? new(MathF.Sign(room.X), 0) : new(0, MathF.Sign(room.Z));
        duel.Run(1.8f);
        Assert.Equal(1, duel.Hits);
    }

    [Fact]
    public void The_snakes_last_head_fights_on_alone_and_piles_up_no_shots()
    {
        using var duel = EnemyDuel.With("sand-snake");
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 20));
        var heads = duel.Enemy.Require<SingleControlMultiBoss>().SpawnedElements;
        heads[0].Health.Damage(heads[0].Health.Maximum, BattleTest.Robot.Object);
        // Single also demands that the dead head has left the list of spawned elements by the
        // first look.
        duel.Watch = () => Assert.InRange(Assert.Single(heads).Transform.Position.Y, -1, 1);
        duel.Run(20);
        Assert.InRange(duel.Hits, 6, 30);

        // Each change of weapon makes a new pool of globs, and the old one must go.
        duel.Run(40);
        duel.RunUntil(() => Objects.All<Projectile>().Count > 0, 20);
        Assert.InRange(Objects.All<Projectile>(inactiveToo: true).Count(shot => shot.Object.Name.Contains("Glob")), 1, 10);
    }
}
