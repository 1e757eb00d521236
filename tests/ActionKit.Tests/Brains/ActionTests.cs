/*
 * Plays the actions of enemy brains in a simulated scene, with the player at the origin as target.
 * Hunter wraps one action in a brain that first looks for the player and then acts, so a test
 * places the enemy, lets time pass and measures where it ended up. The shooter gets a brain of its
 * own, because it must change state again after its burst. Counters on events tell a finished
 * action from one that was broken off.
 */
namespace ActionKit.Tests;

public class ActionTests : EngineTest
{
    readonly Character player;

    public ActionTests() => player = Cast.Spawn(() => Cast.Player());

    /// <summary>
    /// The radius of 50 covers the starting distances used here, so the action begins once the
    /// brain has found the player.
    /// </summary>
    static Character Hunter(BrainAction action, float x, float z) => Cast.Spawn(() => Cast.Enemy().WithBrain(
        new BrainState("Look").When(new TargetInRadiusDecision { Radius = 50, TargetLayers = Cast.Players }, "Act"),
        new BrainState("Act", action)), x, z);

    /// <summary>
    /// Measured from the origin, hence a distance to the player only as long as the player has not
    /// moved.
    /// </summary>
    static float Distance(Character enemy) => enemy.Transform.Position.Flat.Length();

    [Theory]
    [InlineData(0, false)]
    [InlineData(5, false)]
    [InlineData(-3, true)]
    public void Chasers_find_a_way_round_a_broad_wall_and_out_of_a_yard(float x, bool yard)
    {
        // The wall spans x -10 to 10 and z 2.5 to 3.5; the yard adds sides up to z 8.5 and stays
        // open at the back. Ending at z 2.5 or less therefore proves the way round.
        Objects.Build(() => Cast.Wall(0, 3, 20, 1));
        if (yard)
        {
            Objects.Build(() => Cast.Wall(-10, 5.5f, 1, 6));
            Objects.Build(() => Cast.Wall(10, 5.5f, 1, 6));
        }
        var pack = Enumerable.Range(0, 12).Select(i => Hunter(new MoveToTargetAction(), x + i % 3, 8 + i / 3)).ToList();
        Play(yard ? 16 : 10);
        Assert.All(pack, enemy => Assert.InRange(enemy.Transform.Position.Z, -3, 2.5f));
        Assert.All(pack, enemy => Assert.InRange(Distance(enemy), 0, 3.5f));
    }

    [Fact]
    public void Shooters_hold_their_ring_cowards_leave_and_wanderers_stay_near()
    {
        Character near = Hunter(new KeepDistanceAction(), 2, 0), far = Hunter(new KeepDistanceAction { Circles = true }, -20, 0);
        Character coward = Hunter(new FleeAction(), 0, 2), wanderer = Hunter(new WanderAction(), 0, -30);
        Play(6);
        Assert.InRange(Distance(near), 5, 8);
        Assert.InRange(Distance(far), 4.5f, 8.5f);
        Assert.InRange(Distance(coward), 12, 14);
        Assert.InRange(Vector3.Distance(new(0, 0, -30), wanderer.Transform.Position), 0.01f, 5);
    }

    [Fact]
    public void A_shooter_turns_takes_its_weapon_and_stops_after_its_burst()
    {
        int shots = 0;
        Template gun = new(() => Objects.New("Gun").With(new Weapon { BurstMode = true, BurstLength = 3, TimeBetweenUses = 0.5f })
            .Wire(root => root.Require<Weapon>().Shot.Add(_ => shots++)));
        var enemy = Cast.Spawn(() => Cast.Enemy().With(new WeaponHandler()).WithBrain(
            new BrainState("Look").When(new TargetInRadiusDecision { TargetLayers = Cast.Players }, "Shoot"),
            new BrainState("Shoot", new ChangeWeaponAction { Weapon = gun }, new ShootAction())
                .When(new ShotsDoneDecision(), "Rest"),
            new BrainState("Rest")), 6);
        Play(5);

        // Five seconds leave time for more than three shots at 0.5 seconds each, so the count
        // shows that the shooting ended with the burst.
        Assert.Equal(3, shots);
        Assert.Equal(-90, enemy.Model!.Transform.Forward.Yaw, 1f);
    }

    [Theory]
    [InlineData(false, 1 / 30f, 6)]
    [InlineData(true, 1 / 144f, 10)]
    public void A_dash_goes_its_distance_once_and_hurts_only_meanwhile(bool toDirection, float frameTime, float distance)
    {
        var zone = Objects.New("Zone").Add<TouchDamage>();
        DashDamageAction dash = new() { MaxDistance = 10, ToDirection = toDirection, DamageZone = zone };
        int ended = 0;
        dash.DashEnded.Add(() => ended++);
        var enemy = Hunter(dash, 6, 0);
        PlayUntil(() => dash.IsUnderWay);
        Assert.True(zone.Enabled);
        // The player steps aside after the start, and the dash must keep its course: 6 to the
        // player's old place, or with ToDirection the full 10, which ends at 6 - 10 = -4.
        player.Transform.Position = new(0, 0, 9);
        Play(2, frameTime);

        Assert.Equal(6 - distance, enemy.Transform.Position.X, 0.05f);
        Assert.Equal((1, false, CharacterCondition.Normal), (ended, zone.Enabled, enemy.Condition.Current));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_leap_comes_down_also_when_a_freeze_breaks_it_off(bool frozen)
    {
        LeapToTargetAction leap = new();
        int landings = 0;
        leap.Landed.Add(() => landings++);
        var enemy = Hunter(leap, 8, 0);
        PlayUntil(() => enemy.Model!.Transform.Position.Y > 2);
        if (frozen) enemy.Freeze();
        Play(1);

        Assert.Equal(0, enemy.Model!.Transform.Position.Y, 0.001f);
        // Frozen in mid-air, the model must come down without a landing being reported, and the
        // enemy stays frozen and short of the player.
        Assert.Equal(frozen ? (0, CharacterCondition.Frozen) : (1, CharacterCondition.Normal), (landings, enemy.Condition.Current));
        Assert.Equal(frozen, Distance(enemy) > 2);
        Assert.True(enemy.Controller!.KeepsApart);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void What_was_thrown_lands_and_hurts_although_the_thrower_has_died(float frameTime)
    {
        var rock = Objects.Build(() => Objects.New("Rock").Inactive()
            .With(new SphereCollider { Radius = 1, IsTrigger = true }).With(new TouchDamage { TargetLayers = Cast.Players }));
        var pool = Objects.New("Rocks").Add(new SimplePool { Template = rock, Size = 1 });
        // Equal bounds take chance out of the damage: 100 - 7 = 93.
        ThrowObjectAction lob = new() { Pool = pool, MinDamage = 7, MaxDamage = 7 };
        var enemy = Hunter(lob, 8, 0);
        // The thrower dies at the moment of the throw; the rock must still finish its flight and
        // go back to the pool.
        lob.Thrown.Add((_, _) => enemy.Health!.Kill());
        Play(3, frameTime);

        Assert.Equal((93, true), (player.Health!.Current, enemy.IsDead));
        Assert.False(Assert.Single(pool.Objects).Active);
    }
}
