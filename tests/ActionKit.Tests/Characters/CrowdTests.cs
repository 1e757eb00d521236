/*
 * Simulates crowds that press on a player and checks that bodies keep apart, stay out of walls and
 * still get where they should. The constructor spawns the player at the origin. Add and Surround
 * put slow enemies into the chasers list, and Chase steers the enemies on that list towards the
 * player, frame by frame. They must be added before Chase runs, and a character that follows its
 * own direction is either kept off the list or moved with Play.
 */
namespace ActionKit.Tests;

public class CrowdTests : EngineTest
{
    /// <summary>
    /// Two bodies that touch are 2 * 0.45 = 0.9 apart, the measure behind the limits below.
    /// </summary>
    const float Radius = 0.45f;

    readonly Character player;
    readonly List<Character> chasers = [];

    public CrowdTests() => player = Cast.Spawn(() => Cast.Player(health: 1000));

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_crowd_that_presses_on_the_player_keeps_apart_and_does_not_move_it(int rate)
    {
        Surround(300);

        Chase(12, rate);

        // Overlap with the nearest neighbour: at a distance of 0.85 it is 0.05, and a gap makes it
        // negative.
        var depths = chasers.Select(a => 2 * Radius - chasers.Where(b => b != a).Min(b => Distance(a, b))).ToList();
        Assert.True(depths.Average() < 0.02f && depths.Max() < 0.1f, $"Overlaps: mean {depths.Average()}, deepest {depths.Max()}.");
        Assert.InRange(chasers.Min(chaser => Distance(chaser, player)), 0.75f, 0.95f);
        Assert.Equal(Vector3.Zero, player.Transform.Position);
    }

    [Fact]
    public void A_surrounded_robot_walks_out_at_full_speed_where_the_stick_points()
    {
        // The inactive player still marks the origin as the goal, so the crowd closes in on the
        // robot that stands there.
        player.Object.Active = false;
        Objects.Build(Cast.Ground);
        var robot = Cast.Spawn(() => Cast.Robot());
        var input = Objects.New("Input").Add<InputManager>();
        Surround(150);
        Chase(7);

        input.SetMovement(Vector2.UnitY);
        Chase(2);

        Assert.Equal(0, robot.Transform.Position.X, 0.001f);
        Assert.InRange(robot.Transform.Position.Z, 9.5f, 10);
    }

    [Fact]
    public void A_chaser_that_is_kept_off_still_touches()
    {
        Add(0, 4).Object.Add(new TouchDamage { MinDamage = 5, MaxDamage = 5, InvincibilityDuration = 1, TargetLayers = Cast.Players });

        Chase(5);

        // From 4 away at speed 2.5 it touches after about 1.2 seconds. One second of invincibility
        // after a hit leaves room for four hits in 5 seconds: 1000 - 4 * 5 = 980.
        Assert.Equal(980, player.Health!.Current);
    }

    [Fact]
    public void Neither_small_ones_nor_the_player_shove_a_boss_and_it_wades_through_them()
    {
        var boss = Cast.Spawn(() => Cast.Enemy(radius: 1.5f), z: 3);
        Surround(100);
        Chase(6);
        // Puts the player inside the boss, whose radius of 1.5 reaches from z 3 down to 1.5.
        player.Transform.Position = new(0, 0, 2);
        Chase(1);
        Assert.Equal(new(0, 0, 3), boss.Transform.Position);
        Assert.All(chasers, chaser => Assert.True(Distance(chaser, boss) > 1.7f));

        boss.Ability<MovementAbility>()!.Direction = Vector3.Forward;
        Chase(1);
        Assert.True(boss.Transform.Position.Z > 7.5f);
    }

    [Fact]
    public void The_frozen_stand_firm_and_the_dead_are_walked_over()
    {
        Character frozen = Add(0, 3), behindFrozen = Add(0, 5), dead = Add(0, -3), behindDead = Add(0, -5);
        frozen.Freeze();
        // Keeps the corpse in the scene, so that it is really walked over and not just absent.
        dead.Health!.DeactivateOnDeath = false;
        dead.Health.Kill();

        Chase(2);

        Assert.Equal((new Vector3(0, 0, 3), new Vector3(0, 0, -3)), (frozen.Transform.Position, dead.Transform.Position));
        // It stops in contact with the frozen one: 3 + 0.9 = 3.9.
        Assert.Equal(3.9f, behindFrozen.Transform.Position.Z, 0.01f);
        Assert.True(Distance(behindDead, player) < 1);
    }

    [Fact]
    public void A_heap_spawned_on_one_spot_spreads_out()
    {
        // Bodies on the same point have no direction between them along which to part.
        for (int i = 0; i < 20; i++) Add(9, 9);

        Play(2);

        Assert.All(chasers, a => Assert.True(chasers.Where(b => b != a).Min(b => Distance(a, b)) > 0.85f));
    }

    [Fact]
    public void No_pressure_gets_anybody_into_a_thin_corner()
    {
        Objects.Build(() => Cast.Wall(2, 22, 0.1f, 40));
        Objects.Build(() => Cast.Wall(22, 2, 40, 0.1f));
        for (int i = 0; i < 200; i++) Add(4 + i % 15, 4 + i / 15);

        Chase(8, rate: 30);

        // The wall's face at 2.05 plus the radius of 0.45 gives 2.5, less a tolerance of 0.02.
        Assert.All(chasers, chaser => Assert.True(chaser.Transform.Position is { X: > 2.48f, Z: > 2.48f }, $"{chaser.Transform.Position}"));
    }

    [Fact]
    public void One_slides_along_a_wall_and_no_blow_carries_it_through()
    {
        Objects.Build(() => Cast.Wall(10, 0, 0.1f, 80));
        var slider = Add(9, 0);
        slider.Ability<MovementAbility>()!.Direction = new(0.5f, 0, 1);
        Play(2);
        Assert.True(slider.Controller!.CurrentMovement.Z > 2);

        // A strong blow in coarse frames against a wall 0.1 thick must still end at its near face:
        // 10 - 0.05 - 0.45 = 9.5.
        slider.Controller.Impact(Vector3.Right, 80);
        Play(1, 1f / 30);
        Assert.Equal(9.5f, slider.Transform.Position.X, 0.02f);
    }

    [Fact]
    public void One_that_comes_out_of_its_pool_beyond_a_wall_is_not_dragged_back()
    {
        Objects.Build(() => Cast.Wall(10, 0, 1, 80));
        var pooled = Add(8, 0).Object;
        Step(3);
        pooled.Active = false;
        Objects.New("Spawner").Add(new EarlySpawner { Pooled = pooled });

        Step(2);

        // The wall spans x 9.5 to 10.5. Exactly 14 shows that the change of place from 8 was not
        // taken for a walk that the wall stops.
        Assert.Equal(14, pooled.Transform.Position.X);
    }

    static float Distance(Character a, Character b) => Vector3.Distance(a.Transform.Position, b.Transform.Position);

    Character Add(float x, float z)
    {
        chasers.Add(Cast.Spawn(() => Cast.Enemy(), x, z));
        chasers[^1].Ability<MovementAbility>()!.WalkSpeed = 2.5f;
        return chasers[^1];
    }

    void Surround(int count)
    {
        for (int i = 0; i < count; i++)
        {
            var place = Vector3.FromYaw(Rand.Range(0f, 360f)) * Rand.Range(6f, 16f);
            Add(place.X, place.Z);
        }
    }

    /// <summary>
    /// Sets the directions anew before each frame, since they go stale as the chasers move; 7
    /// seconds at the default rate are 420 frames.
    /// </summary>
    void Chase(float seconds, int rate = 60)
    {
        for (int i = 0; i < seconds * rate; i++)
        {
            foreach (var chaser in chasers)
                chaser.Ability<MovementAbility>()!.Direction = (player.Transform.Position - chaser.Transform.Position).Normalized;
            Step(seconds: 1f / rate);
        }
    }

    sealed class EarlySpawner : Script
    {
        public required SceneObject Pooled;

        protected override int Order => FrameOrder.UpdateService;

        protected override void OnFrame(float dt)
        {
            Pooled.At(14, 0).Active = true;
            Enabled = false;
        }
    }
}
