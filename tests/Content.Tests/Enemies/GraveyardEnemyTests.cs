/*
 * Stages a duel between the robot and one named kind of enemy for each behaviour under test. Meet
 * opens the duel and lets time run until the enemy's brain is in the wanted state; a test then
 * moves the robot or holds its stick, runs on, and compares duel.Hits or the objects in the scene.
 * Reach steps from one state to the next and fails if that state does not come. Hits is a running
 * total, so a test that may already have been struck takes a count before the part it judges.
 */
using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>Each of the graveyard's kinds does what makes it special, and its answer works.</summary>
public class GraveyardEnemyTests
{
    static Transform Robot => BattleTest.Robot.Transform;

    [Theory, InlineData(1.3f, 1), InlineData(-1.1f, 0)]
    public void A_skeleton_hits_only_what_is_before_it(float ahead, int hits)
    {
        // The wind-up comes before the blow, so the robot can still be moved. Facing times a
        // negative number puts it behind: -1.1 is nearer than 1.3 and must still be spared.
        using var duel = Meet("skeleton", until: "WindUp");
        Robot.Position = duel.Enemy.Transform.Position + Facing(duel) * ahead;
        duel.Run(1);
        Assert.Equal(hits, duel.Hits);
    }

    [Theory, InlineData(-0.05f, 1), InlineData(0.05f, 0)]
    public void A_blow_ends_at_the_rim_of_its_mark(float beyondRim, int hits)
    {
        using var duel = Meet("skeleton", until: "WindUp");
        // The radius is read from the mark itself, so the drawn rim is tested against the blow and
        // the test survives a change of size.
        float reach = Assert.Single(EnemyDuel.Marks).Radius;
        // Set through Watch, the place is renewed as the duel runs, so neither a turn of the
        // skeleton nor a push can carry the robot over the rim.
        duel.Watch = () => Robot.Position = duel.Enemy.Transform.Position + Facing(duel) * (reach + beyondRim);
        duel.Run(1);
        Assert.Equal(hits, duel.Hits);
    }

    [Fact]
    public void A_pale_ghost_passes_through_the_robot_and_a_solid_one_bites()
    {
        using var duel = Meet("ghost", until: "Solid");
        // Going from solid to pale catches the pale spell at its start, with all of it left for
        // the passage.
        Reach(duel, "Pale");
        var (ghost, stood) = (duel.Enemy.Transform, Robot.Position);
        var course = (stood - ghost.Position).Normalized;
        int before = duel.Hits;
        ghost.Position = stood - 2 * course;
        Reach(duel, "Solid");
        // The ghost starts 2 short of the robot on its course and must end more than 2 beyond it,
        // over 4 in all. The robot may be shifted by 0.2 at most, so it was not pushed aside
        // either.
        Assert.True(Vector3.Dot(ghost.Position - stood, course) > 2);
        Assert.Equal(before, duel.Hits);
        Assert.InRange(Vector3.Distance(stood, Robot.Position), 0, 0.2f);

        ghost.Position = stood - 2 * course;
        Assert.True(duel.RunUntil(() => duel.Hits > before, 2));
    }

    [Fact]
    public void Ghosts_that_rose_at_different_times_are_pale_together()
    {
        using var duel = Meet("ghost", until: "Pale");
        for (int more = 0; more < 4; more++)
        {
            // Four more follow at 1.3 s intervals, the last 5.2 s after the first was met. If each
            // counted from its own rising they would be out of step.
            duel.Run(1.3f);
            duel.Spawn();
        }
        Reach(duel, "Solid");
        Reach(duel, "Pale");
        duel.Run(0.6f);
        Assert.All(EnemyDuel.Targets, ghost => Assert.Equal("Pale", ghost.Require<Brain>().State!.Name));
    }

    [Theory, InlineData(0, 1), InlineData(90, 0)]
    public void A_tear_catches_a_robot_that_flees_and_misses_one_that_crosses(float degreesOffItsWay, int hits)
    {
        using var duel = Meet("eye-mage", until: "Attack");
        Assert.True(duel.RunUntil(() => Shots().Count > 0, 2));
        var tear = Shots()[0];
        // The stick is set once, from the tear's own course: 0 degrees runs straight away from it,
        // 90 runs across.
        duel.Hands.State.LeftStick = Vector3.FromYaw(tear.Direction.Yaw + degreesOffItsWay).XZ;
        duel.RunUntil(() => !tear.Object.Active, 3);
        Assert.Equal(hits, duel.Hits);
    }

    [Theory, InlineData(0, 1), InlineData(2.5f, 1), InlineData(3.55f, 0)]
    public void A_flock_bites_once_and_only_within_its_lane(float aside, int hits)
    {
        using var duel = Meet("bat-flock", until: "Gather");
        // A quarter turn from the flock's facing gives the sideways direction. A shift of 2.5 is
        // still bitten and 3.55 is not, so the edge of the lane lies between them.
        Robot.Position += Vector3.FromYaw(Facing(duel).Yaw + 90) * aside;
        duel.Run(0.5f);
        Assert.Equal(10, EnemyDuel.Targets.Count);
        duel.Run(5);
        Assert.Equal(hits, duel.Hits);
        Assert.Empty(EnemyDuel.Targets);
    }

    [Fact]
    public void The_robot_shoots_bats_down_and_they_drop_experience()
    {
        using var duel = Meet("bat-flock", until: "Gather");
        BattleTest.LetRobotFire(true);
        Robot.Position = duel.Enemy.Transform.Position + Facing(duel) * 7;
        Assert.True(duel.RunUntil(() => Objects.All<ExperiencePickable>().Count > 0, 3));
    }

    [Fact]
    public void The_champion_is_armoured_only_while_its_skulls_whirl_and_then_swings()
    {
        using var duel = Meet("champion-skeleton", until: "Fight1");
        var health = duel.Enemy.Require<Health>();
        health.Damage(40);
        // Of 40 only 10 comes through while the skulls whirl. The same 40 counts in full at the
        // end, once Fight5 is reached.
        Assert.Equal(10, health.LastDamage);
        Assert.True(duel.RunUntil(() => duel.Hits > 0, 4.5f), "The skulls never hit.");

        Reach(duel, "Fight2");
        Robot.Position = duel.Enemy.Transform.Position + Facing(duel) * 3;
        Reach(duel, "Fight5");
        Assert.Equal(22, BattleTest.Robot.Health!.LastDamage);
        health.Damage(40);
        Assert.Equal(40, health.LastDamage);
    }

    [Fact]
    public void The_reapers_scythe_hits_going_and_coming_back()
    {
        using var duel = Meet("reaper", until: "Calm3");
        // The reaper's place is kept from the moment of the throw, as the scythe must end within 1
        // of it, measured on the ground.
        var (reaper, before) = (duel.Enemy.Transform.Position, duel.Hits);
        var scythe = Shots().Single().Transform;
        // Held 5 ahead, the robot stands in the blade's path both ways, which makes two hits.
        duel.Watch = () => Robot.Position = reaper + Facing(duel) * 5;
        Reach(duel, "Calm4");
        Assert.Equal(2, duel.Hits - before);
        Assert.InRange((scythe.Position - reaper).Flat.Length(), 0, 1);
    }

    [Theory, InlineData(true, 1), InlineData(false, 0)]
    public void The_reaper_comes_up_in_the_way_of_a_robot_that_keeps_its_course(bool keepsCourse, int hits)
    {
        using var duel = Meet("reaper", until: "Calm6");
        Robot.Position = Terrain.Instance!.Area!.Value.Centre.Flat - Vector3.Right * 4;
        duel.Hands.State.LeftStick = Vector2.UnitX;
        Reach(duel, "Calm7");
        int before = duel.Hits;
        // Both cases walk alike up to here. Only the stick after these 0.3 s differs, so the
        // result shows that the reaper comes up where the earlier course led.
        duel.Run(0.3f);
        if (!keepsCourse) duel.Hands.State.LeftStick = -Vector2.UnitX;
        Reach(duel, "Calm9");
        Assert.Equal(hits, duel.Hits - before);
    }

    [Fact]
    public void The_moon_turns_the_werewolf_but_not_its_next_life()
    {
        using var duel = Meet("werewolf", until: "Calm0");
        var coat = Coat();
        duel.WearDown(0.45f);
        Reach(duel, "Angry0");
        Assert.NotSame(coat, Coat());
        duel.WearDown(0);
        // The next life may begin only when the old body has gone inactive. Coat looks the chest
        // up at each call, so it reads whoever is the enemy then.
        duel.RunUntil(() => !duel.Enemy.Active, 10);
        duel.Spawn();
        Assert.Same(coat, Coat());

        Mesh? Coat() => duel.Enemy.Find("Chest")!.Require<MeshView>().Mesh;
    }

    [Fact]
    public void The_angry_reaper_opens_graves_that_hurt_only_when_they_burst()
    {
        using var duel = Meet("reaper", until: "Calm0");
        duel.WearDown(0.45f);
        Reach(duel, "Angry2");
        // With the brain stopped no new attack can add hits, while the graves already open run on.
        duel.Enemy.Require<Brain>().Stop();
        var graves = Shots().ConvertAll(grave => grave.Transform.Position);
        Assert.InRange(graves.Count, 5, 10);
        Assert.Distinct(graves);

        int before = duel.Hits;
        // The grave farthest from the reaper keeps the robot away from his body, so that a hit
        // comes from the grave.
        Robot.Position = graves.MaxBy(grave => Vector3.Distance(grave, duel.Enemy.Transform.Position));
        duel.Run(0.9f);
        Assert.Equal(before, duel.Hits);
        Assert.True(duel.RunUntil(() => duel.Hits > before, 2));
    }

    [Theory, InlineData(1.6f, true), InlineData(1.8f, false)]
    public void A_grave_is_marked_only_where_it_could_hit_a_robot_inside_the_fence(float beyondFence, bool isMarked)
    {
        using var duel = Meet("reaper", until: "Calm0");
        var arena = Terrain.Instance!.Area!.Value;
        // Extents.X is half the arena's width, so the grave lies beyondFence outside its right
        // edge. The limit for a mark falls between 1.6 and 1.8.
        var grave = Objects.Create(OpeningGrave.Template, position: arena.Centre.Flat + Vector3.Right * (arena.Extents.X + beyondFence));
        Assert.Equal(isMarked, grave.Require<GroundMark>().Visible);
    }

    [Fact]
    public void A_bosss_numbers_stand_over_its_head()
    {
        using var duel = Meet("reaper", until: "Calm0");
        EnemyDuel.Shoot(0.01f);
        duel.Run(0.05f);
        var head = duel.Enemy.Transform.Position + duel.Enemy.Require<HealthBarMarker>().Offset - 1.1f * Vector3.Up;
        var number = Assert.Single(FloatingTextSpawner.Instance!.AllInChildren<Label>());
        // The head is a place in the world and the number one on the canvas, so the head is
        // converted before the heights are compared.
        Assert.True(number.Transform.Position.Y > Camera.Main!.WorldToCanvas(head, number.UiRect.Canvas!).Y);
    }

    static EnemyDuel Meet(string name, string until)
    {
        var duel = EnemyDuel.With(name);
        duel.RunUntil(() => duel.State == until, 20);
        return duel;
    }

    static void Reach(EnemyDuel duel, string state) => Assert.True(duel.RunUntil(() => duel.State == state, 20), $"No \"{state}\".");

    static Vector3 Facing(EnemyDuel duel) => duel.Enemy.Require<OrientationAbility>().Forward;

    /// <summary>
    /// The layer keeps the robot's own projectiles out. Tears, the scythe and opening graves are
    /// all found this way.
    /// </summary>
    static List<Projectile> Shots() => Objects.All<Projectile>().FindAll(shot => shot.Object.Layer == GameLayers.EnemyShot);
}
