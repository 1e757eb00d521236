/*
 * Pits the robot against the fiends, devils and furnaces of the inferno, and checks their marks,
 * timing and movement. A test creates an EnemyDuel for a kind and tier, spawns one or many, and
 * runs time until a mark, a state or a projectile shows; then it steers, moves or shoots and looks
 * at the outcome. Marks, Targets and Objects cover the whole scene, not one enemy. A Watch
 * callback stays in force through later runs until another replaces it, so its checks and steering
 * also apply to the waits that follow.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class InfernoEnemyTests
{
    static Vector3 RobotPlace => BattleTest.Robot.Transform.Position;

    [Fact]
    public void A_horde_of_fiends_lights_only_a_few_fuses_at_once_and_their_bursts_leave_no_experience()
    {
        using var duel = new EnemyDuel(FireFiend.Kind, TierType.Tier1);
        for (int i = 0; i < 40; i++) duel.Spawn();
        int mostMarks = 0;
        duel.Watch = () => mostMarks = Math.Max(mostMarks, EnemyDuel.Marks.Count);

        Assert.True(duel.RunUntil(() => EnemyDuel.Targets.Count == 0, mostSeconds: 60));
        // Equality with the peak proves two things: the limit is never passed, and the horde is
        // large enough to reach it.
        Assert.Equal(Fuse.MostAtOnce, mostMarks);
        Assert.InRange(duel.Hits, 3, 20);
        Assert.Empty(Objects.All<ExperiencePickable>());
    }

    [Fact]
    public void Those_of_a_horde_whose_turn_has_not_come_wait_without_swaying()
    {
        // The least distance within a look of 0.25 s that counts as movement; smaller shifts, as
        // from jostling, are ignored.
        const float Stirs = 0.15f;
        using var duel = new EnemyDuel(FireFiend.Kind, TierType.Tier2);
        for (int i = 0; i < 60; i++) duel.Spawn();
        duel.Run(5);

        Dictionary<Transform, (Vector3 Place, Vector3 Step)> seen = [];
        int turns = 0;
        for (int look = 0; look < 16; look++)
        {
            duel.Run(0.25f);
            foreach (var fiend in EnemyDuel.Targets.Select(target => target.Transform))
            {
                // A fiend seen for the first time gets its present place and a zero step, so it
                // cannot count as turning until two real steps are known.
                var (place, before) = seen.GetValueOrDefault(fiend, (fiend.Position, default));
                var step = fiend.Position - place;
                // A turn is two successive steps of more than 0.15 that point against each other:
                // 0.3 to the right and then 0.2 to the left give a dot product of -0.06 and count.
                // Swaying would pile these up over the 16 looks.
                if (step.Length() > Stirs && before.Length() > Stirs && Vector3.Dot(step, before) < 0) turns++;
                seen[fiend] = (fiend.Position, step);
            }
        }
        Assert.InRange(turns, 0, 5);
    }

    [Fact]
    public void A_freeze_puts_a_fiend_out_and_backing_off_escapes_its_next_try()
    {
        using var duel = new EnemyDuel(FireFiend.Kind, TierType.Tier2);
        duel.Spawn();
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, mostSeconds: 20));
        var fiend = duel.Enemy.Require<Character>();
        fiend.Freeze();
        duel.Run(2);
        // Two frozen seconds must leave no mark and a living fiend: the fuse went out and did not
        // burst.
        Assert.Empty(EnemyDuel.Marks);
        Assert.False(duel.IsGone);

        fiend.Unfreeze();
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, mostSeconds: 2));
        duel.Run(0.3f);
        // The stick points straight from the fiend to the robot, and only 0.3 s after the mark, as
        // a player needs time to react. The fiend must then be gone within a second without a hit.
        duel.Hands.State.LeftStick = (RobotPlace - fiend.Transform.Position).Flat.Normalized.XZ;
        Assert.True(duel.RunUntil(() => duel.IsGone, mostSeconds: 1));
        Assert.Equal(0, duel.Hits);
    }

    [Fact]
    public void Pitch_falls_with_its_devil_but_once_it_lies_it_burns_on_after_him()
    {
        using var duel = new EnemyDuel(FatDevil.Kind, TierType.Tier1);
        duel.Spawn();
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, mostSeconds: 30));
        // The devil is felled while his pitch is still in flight, so both its mark and the fire
        // must vanish with him.
        EnemyDuel.Shoot(1);
        duel.Run(0.1f);
        Assert.Empty(EnemyDuel.Marks);
        duel.Run(LobbedFire.FlightSeconds);
        Assert.Empty(Objects.All<LobbedFire>());

        duel.Spawn();
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, mostSeconds: 30));
        // This stops 0.1 s before the pitch lands, when nothing may have hurt yet. The next 0.3 s
        // carry it to 0.2 s after landing, and only then is the devil shot.
        duel.Run(LobbedFire.FlightSeconds - 0.1f);
        Assert.Equal(0, duel.Hits);

        // The mark is hidden then, but still tells others where the danger is.
        duel.Run(0.3f);
        EnemyDuel.Shoot(1);
        Assert.Equal(Colour.Clear, Assert.Single(EnemyDuel.Marks).ShownMaterial.Tint);
        duel.Run(4.7f);
        // The pool has burnt for about 4.9 s by now, so five hits mean roughly one a second, all
        // but the first moments without its devil.
        Assert.True(duel.Hits >= 5);
        Assert.True(duel.RunUntil(() => Objects.All<LobbedFire>().Count == 0, mostSeconds: 4));
    }

    [Theory]
    [InlineData(1, -0.8f)]
    [InlineData(-1, 1)]
    public void All_furnaces_arrive_within_the_fence(float x, float z)
    {
        using var duel = new EnemyDuel(FireGolem.Kind, TierType.Tier2);
        var field = Terrain.Instance!.Area!.Value;
        // x and z run from -1 to 1 across the field. On one of 40 by 30, (1, -0.8) lies 20 and -12
        // from the centre, and NearestOpen then moves it to ground that is free.
        BattleTest.Robot.Transform.Position = Terrain.NearestOpen(field.Centre + new Vector3(x, 0, z) * field.Size / 2);
        duel.Spawn();
        duel.Run(BossBody.ArrivalSeconds);
        Assert.Equal(3, EnemyDuel.Targets.Count);
        Assert.All(EnemyDuel.Targets, furnace => Assert.True(Terrain.Instance.Area.Value.Contains(furnace.Transform.Position)));
    }

    [Fact]
    public void Furnaces_that_meet_in_a_corner_part_and_stay_within_the_fence()
    {
        using var duel = new EnemyDuel(FireGolem.Kind, TierType.Tier2, "inferno-2");
        duel.Spawn();
        duel.Run(1);
        var furnaces = Objects.All<Furnace>();
        Assert.Equal(3, furnaces.Count);
        Assert.True(duel.RunUntil(() => furnaces.TrueForAll(one => one.Require<Brain>().State?.Name == "Walk"), mostSeconds: 30));
        var arena = Terrain.Instance!.Area!.Value;
        // All three are put at the same corner, only 0, 0.2 and 0.4 along, so that they overlap
        // and have to part.
        foreach (var (index, furnace) in furnaces.Index())
            furnace.Transform.Position = Terrain.NearestOpen(arena.Min, Furnace.Radius) + 0.2f * index * Vector3.Forward;

        // Height is set to zero, so only the place on the ground decides whether a furnace is
        // inside.
        duel.Watch = () => Assert.All(furnaces, furnace => Assert.True(arena.Contains(furnace.Transform.Position with { Y = 0 })));
        duel.Run(1.5f);
        Assert.All(furnaces, furnace => Assert.All(furnaces.Where(other => other != furnace),
            other => Assert.True(Vector3.Distance(furnace.Transform.Position, other.Transform.Position) > 3 * Furnace.Radius)));
    }

    [Theory, InlineData(TierType.Tier1), InlineData(TierType.Tier2)]
    public void Furnaces_show_their_faces_as_they_change(TierType tier)
    {
        using var duel = new EnemyDuel(FireGolem.Kind, tier);
        duel.Spawn();
        duel.Run(BossBody.ArrivalSeconds + 1);
        duel.WearDown(0.495f);
        Assert.True(duel.RunUntil(() => duel.State == "Change", mostSeconds: 20));
        duel.Run(BossBody.RoarSeconds / 2);
        // A Z below -0.99 allows about 8 degrees off the negative Z axis, wherever the robot
        // stands.
        Assert.All(EnemyDuel.Targets, furnace => Assert.True(furnace.Require<OrientationAbility>().Forward.Z < -0.99f));
    }

    [Fact]
    public void A_dodged_fork_levels_off_and_comes_back_from_the_edge_of_the_view()
    {
        using var duel = new EnemyDuel(DevilShooter.Kind, TierType.Tier1);
        duel.Spawn();
        Assert.True(duel.RunUntil(() => Objects.First<GroundAlignedProjectile>() is not null, mostSeconds: 30));
        var fork = Objects.First<GroundAlignedProjectile>()!.Require<Projectile>();
        var way = fork.Direction;
        Assert.True(way.Y < 0);
        BattleTest.Robot.Health!.Invulnerable = true;

        // The flat courses are compared so that levelling off does not count as turning. Below
        // 0.99 the fork has swung more than about 8 degrees from its first way.
        Assert.True(duel.RunUntil(() => Vector3.Dot(fork.Direction.Flat.Normalized, way.Flat.Normalized) < 0.99f, mostSeconds: 5));
        Assert.Equal(0, fork.Direction.Y, 0.001f);
        Assert.True(fork.IsRunning);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_furnaces_rings_spare_only_a_robot_that_walks_with_their_gap(bool walks)
    {
        using var duel = new EnemyDuel(FireGolem.Kind, TierType.Tier1);
        duel.Spawn();
        Assert.True(duel.RunUntil(() => EnemyDuel.Marks.Count > 0, mostSeconds: 10));
        var warning = EnemyDuel.Marks[0];
        var sector = warning.Transform;
        // The warning's sector faces away from the gap, so the gap lies opposite its Forward.
        var (centre, gap) = (sector.Position.Flat, (-sector.Forward).Yaw);
        float distance = (RobotPlace - centre).Flat.Length();
        // The sign of the cross product tells on which side of the robot the gap lies. The gap
        // moves 24 degrees that way with each ring: from 10 it goes to 34 and 58, or to -14 and
        // -38.
        float step = MathF.Sign(Vector3.Cross(RobotPlace - centre, -sector.Forward).Y) * 24;

        // Each ring is let pass before the robot makes for the gap of the next.
        float filled = 0;
        for (int ring = 0; ring < 3; ring++)
        {
            var goal = centre + Vector3.FromYaw(gap + ring * step) * distance;
            duel.Watch = () =>
            {
                // Three times the way left, capped at 1, is full tilt until a third of a unit
                // remains and then eases off: 0.2 away gives 0.6. Without that the robot would
                // overshoot its goal.
                duel.Hands.State.LeftStick = walks ? (3 * (goal - RobotPlace).Flat).Limited(1).XZ : Vector2.Zero;
                // The fill is noted only while the warning runs, so the last value kept is the one
                // it ended with, which must be nearly full.
                if (warning.IsRunning) filled = warning.ShownMaterial.Fill;
            };
            // The first ring needs its warning and then its travel, 2 s for a distance of 11.
            // Later ones follow at a steady 1.15 s.
            duel.Run(ring == 0 ? FurnaceWeapons.RingWarning + distance / 5.5f : 1.15f);
        }

        Assert.Equal(walks ? 0 : 3, duel.Hits);
        Assert.InRange(filled, 0.95f, 1);
    }

    [Fact]
    public void Each_of_the_three_furnaces_has_its_colour_and_attack_and_the_last_lands_on_the_robot()
    {
        using var duel = new EnemyDuel(FireGolem.Kind, TierType.Tier2, "inferno-2");
        duel.Spawn();
        var brain = duel.Enemy.Require<Brain>();
        Assert.True(duel.RunUntil(() => Objects.All<LobbedFire>().Count > 0, mostSeconds: 20));
        var furnaces = Objects.All<Furnace>();
        Assert.Equal(3, furnaces.Select(one => one.Require<BossElementComponents>().Renderer.ShownMaterial.Tint).Distinct().Count());
        Assert.All(Furnace.Shooting, attack => Assert.Single(furnaces, furnace => furnace.Has(attack)));

        PutOut(FurnaceAttack.Coals);
        duel.Run(0.6f);
        // The pause before this lets coals already thrown disappear. From here on any new one
        // fails the test at once.
        duel.Watch = () => Assert.Empty(Objects.All<LobbedFire>());
        duel.Run(12);

        PutOut(FurnaceAttack.Rings);
        Assert.True(duel.RunUntil(() => brain.State?.Name == "Slam", mostSeconds: 12));
        Assert.Contains(EnemyDuel.Marks, mark => EnemyDuel.Covers(mark, RobotPlace));
        Assert.True(duel.RunUntil(() => Objects.All<FenceRebound>().Count > 0, mostSeconds: 5));
        var arena = Terrain.Instance!.Area!.Value;
        // This replaces the ban on coals. Bolts that rebound may pass the fence by less than 1
        // along Z.
        duel.Watch = () => Assert.All(Objects.All<FenceRebound>(),
            bolt => Assert.True(MathF.Abs(bolt.Transform.Position.Z - arena.Centre.Z) < arena.Extents.Z + 1));
        duel.Run(4);

        // The list was taken while all three lived, and Single also fails if two of them shared an
        // attack. The damage is far more than a furnace can bear.
        void PutOut(FurnaceAttack attack) => furnaces.Single(one => one.Has(attack)).Require<Health>().Damage(1e6f);
    }

    [Fact]
    public void The_robots_own_gun_finds_the_furnaces_again_after_each_leap()
    {
        using var duel = new EnemyDuel(FireGolem.Kind, TierType.Tier2);
        duel.Spawn();
        Assert.True(duel.WearDown(0.3f));
        Assert.True(duel.RunUntil(() => duel.State == "Landed", mostSeconds: 15));
        // The gun is let loose only after the first leap has landed, so it must find its targets
        // anew from the start.
        BattleTest.LetRobotFire(true);
        var middle = Terrain.Instance!.Area!.Value.Centre;

        // Their blows throw it to the fence, and while it stands there they land where they first came down, beyond its gun's reach.
        duel.Watch = () => duel.Hands.State.LeftStick = (middle - RobotPlace).Flat.Limited(1).XZ;
        Assert.True(duel.RunUntil(() => !BattleTest.Spawns.HasBoss, mostSeconds: 300));
    }
}
