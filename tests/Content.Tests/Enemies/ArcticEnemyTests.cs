/*
 * Stages short fights in which the robot is moved by hand. A test spawns one kind through
 * EnemyDuel, runs until the enemy has begun the attack in question, then puts the robot on the
 * spot that should or should not be hit and compares the count of hits. That order matters,
 * because the spot is worked out from where the enemy stands and faces at that moment. IsOnAMark
 * ties the warning on the ground to the outcome.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>What makes each kind of the arctic and of the dusk forest itself, and that its answer works.</summary>
public class ArcticEnemyTests
{
    static Character Robot => BattleTest.Robot;

    /// <summary>
    /// Directions 0 and 120 degrees from the facing lie on spokes and 30 lies between two. The
    /// second tier has no hit even straight ahead.
    /// </summary>
    [Theory]
    [InlineData(TierType.Tier1, 0, 1)]
    [InlineData(TierType.Tier1, 120, 1)]
    [InlineData(TierType.Tier1, 30, 0)]
    [InlineData(TierType.Tier2, 0, 0)]
    public void A_fiend_shatters_along_its_spokes_and_a_chip_does_not(TierType tier, float degreesOff, int hits)
    {
        using var duel = EnemyDuel.With("icy-fiend", tier);
        Assert.True(duel.RunUntil(() => Distance(duel) < 4, 20));
        // Read before the shot, as the spokes are measured from where the fiend stood and faced.
        var (place, yaw) = (duel.Enemy.Transform.Position, duel.Enemy.Require<OrientationAbility>().Forward.Yaw);
        EnemyDuel.Shoot(1);
        Robot.Transform.Position = place + Vector3.FromYaw(yaw + degreesOff) * 4.5f;
        // Halfway through the fuse the marks must already foretell the result; the hits are
        // counted only after two more seconds.
        duel.Run(Shatter.Fuse / 2);
        Assert.Equal(hits > 0, IsOnAMark());
        duel.Run(2);
        Assert.Equal(hits, duel.Hits);
    }

    /// <summary>
    /// A step or shots must wake it within half a second. Left alone, it has to sleep for five
    /// seconds at least.
    /// </summary>
    [Theory]
    [InlineData("step", 0, 0.5f)]
    [InlineData("shots", 0, 0.5f)]
    [InlineData("nothing", 5, SnowLizard.LongestSleep)]
    public void A_lizard_sleeps_until_it_is_woken(string by, float leastSeconds, float mostSeconds)
    {
        using var duel = EnemyDuel.With("snow-lizard");
        Assert.True(duel.RunUntil(() => duel.State == "Sleep", 20));
        // One unit outside the ring does not wake it. The later step of 1.2 ends 0.2 inside.
        Robot.Transform.Position = duel.Enemy.Transform.Position + Vector3.Forward * (SnowLizard.RingRadius + 1);
        duel.Run(1);
        Assert.Equal(SnowLizard.RingRadius, duel.Enemy.InChildren<GroundMark>()!.Radius);

        float since = Clock.Now;
        if (by == "step") Robot.Transform.Position -= Vector3.Forward * 1.2f;
        // The loop condition also picks the case, so no shot falls unless the lizard is to be
        // woken by shots.
        for (int shot = 0; by == "shots" && shot < SnowLizard.HitsToWake; shot++) EnemyDuel.Shoot(0.01f);
        // The time limit of the run checks the longest sleep, and the next line checks the
        // shortest.
        Assert.True(duel.RunUntil(() => duel.State == "Flare", mostSeconds));
        Assert.True(Clock.Now - since >= leastSeconds);
        Assert.Null(duel.Enemy.InChildren<GroundMark>());
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 2));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_golems_breath_freezes_once_on_its_trail_and_spares_a_bend(bool onTrail)
    {
        using var duel = EnemyDuel.With("ice-golem");
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 20));
        duel.Run(0.3f);
        var model = duel.Enemy.Require<Character>().Model!.Transform;
        // Three quarters of a wavelength from the mouth, a wave is at its farthest from the middle
        // line. A robot set aside by Swing stands on the trail there, while one on the middle line
        // stands in the free bend.
        var apex = new Vector3(onTrail ? IceGolem.Swing : 0, 0, IceGolem.MouthAhead + 0.75f * IceGolem.Wavelength);
        Robot.Transform.Position = model.Position + model.Rotation * apex;
        Assert.Equal(onTrail, IsOnAMark());

        float frozen = 0;
        // Adds up the time spent frozen, so a second freeze would show as too long a total even if
        // it brought no hit.
        duel.Watch = () => frozen += Robot.Condition.Current == CharacterCondition.Frozen ? Clock.Delta : 0;
        duel.Run(3.2f);
        Assert.Equal(onTrail ? 1 : 0, duel.Hits);
        Assert.Equal(onTrail ? IceGolem.FreezeSeconds : 0, frozen, tolerance: 0.15f);
    }

    [Theory]
    [InlineData("imp", false, true)]
    [InlineData("imp", true, false)]
    [InlineData("treant", false, false)]
    [InlineData("treant", true, true)]
    public void The_imp_says_run_and_the_treant_says_stand(string kind, bool runs, bool isHit)
    {
        using var duel = EnemyDuel.With(kind);
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 20));
        // The stick points from the enemy to the robot, so the robot runs straight away from it.
        // That saves it from the imp and gets it hit by the treant.
        if (runs) duel.Hands.State.LeftStick = (Robot.Transform.Position - duel.Enemy.Transform.Position).Flat.Normalized.XZ;
        duel.Run(1.6f);
        Assert.Equal(isHit ? 1 : 0, duel.Hits);
    }

    [Fact]
    public void The_trolls_boulder_leads_the_robot_and_its_lumps_land_on_their_marks()
    {
        using var duel = EnemyDuel.With("troll");
        Assert.True(duel.RunUntil(() => duel.Enemy.Require<ThrowObjectAction>().IsUnderWay, 10));
        // Starting six units to the left leaves open ground for the run to the right.
        Robot.Transform.Position = Terrain.NearestOpen(Robot.Transform.Position, radius: 8) - Vector3.Right * 6;
        duel.Hands.State.LeftStick = Vector2.UnitX;
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, 2));
        // The mark must lie ahead of the running robot, by three to five units, and not where it
        // stood at the throw.
        Assert.InRange(EnemyDuel.Marks[0].Transform.Position.X - Robot.Transform.Position.X, 3, 5);
        duel.Hands.State.LeftStick = Vector2.Zero;
        // Keeps the troll from starting another attack, so that the hit counted below comes from a
        // lump.
        duel.Enemy.Require<Brain>().Stop();

        Assert.True(duel.RunUntil(() => Objects.All<ProjectileOnGroundTarget>().Count == TrollBoulder.Lumps, 2));
        Assert.Equal(0, duel.Hits);
        // The lump that lands farthest from the troll is chosen, which keeps the troll's own body
        // out of the count.
        Robot.Transform.Position = Objects.All<ProjectileOnGroundTarget>()
            .MaxBy(spot => Vector3.Distance(spot.Transform.Position, duel.Enemy.Transform.Position))!.Transform.Position.Flat;
        Assert.True(duel.RunUntil(() => duel.Hits == 1, 2));
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(-4, 0)]
    [InlineData(Troll.ClubReach + 0.3f, 0)]
    public void The_trolls_club_hits_only_its_arc(float ahead, int hits)
    {
        using var duel = EnemyDuel.With("troll");
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Exists(mark => mark.Shape == MarkShape.Arc), 20));
        duel.Run(0.5f);
        // Hits from the approach are taken off, so only the club's blow counts.
        int before = duel.Hits;
        Robot.Transform.Position = duel.Enemy.Transform.Position + duel.Enemy.Require<OrientationAbility>().Forward * ahead;
        duel.Run(1);
        Assert.Equal(hits, duel.Hits - before);
    }

    [Fact]
    public void Shots_enrage_the_troll_for_a_while_and_it_slides_once_or_shorn_three_times()
    {
        using var duel = EnemyDuel.With("troll");
        // The usual speed is read only once the arrival is over, as the later comparisons rest on
        // it.
        duel.Run(BossBody.ArrivalSeconds + 1);
        var (rage, health, walk) = (duel.Enemy.Require<Rage>(), duel.Enemy.Require<Health>(), duel.Enemy.Require<MovementAbility>());
        float speed = walk.MoveSpeed;
        int slides = 0;
        // Has to be in place before the first shot, or the slide of the first rage would be
        // missed.
        foreach (var context in Objects.All<DashContext>()) context.Dash.DashEnded.Add(() => slides++);

        EnemyDuel.Shoot(0.11f);
        Assert.True(duel.RunUntil(() => rage.IsRageActive, 4));
        // In rage the troll takes half the damage, walks faster and shows its bar; all three must
        // be undone afterwards.
        Assert.Equal((0.5f, true, true), (health.DamageMultiplier, walk.MoveSpeed > speed, rage.RageProgressBar!.Object.Active));
        Assert.True(duel.RunUntil(() => !rage.IsRageActive, 10));
        Assert.Equal((1f, 1, false), (health.DamageMultiplier, slides, rage.RageProgressBar.Object.Active));
        Assert.Equal(speed, walk.MoveSpeed, tolerance: 0.001f);

        EnemyDuel.Shoot(0.45f);
        Assert.True(duel.RunUntil(() => duel.State == "Change", 4));
        duel.Run(8);
        // The counter is not reset, so the one slide of the first rage is still in it beside the
        // three that follow the change.
        Assert.Equal(1 + 3, slides);
    }

    static float Distance(EnemyDuel duel) => Vector3.Distance(duel.Enemy.Transform.Position, Robot.Transform.Position);

    static bool IsOnAMark() => EnemyDuel.Marks.Exists(mark => EnemyDuel.Covers(mark, Robot.Transform.Position));
}
