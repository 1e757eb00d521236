/*
 * Checks how a robot's body behaves: where its upper part turns, when it heals, which gains are
 * shown as heals, and how stats written by name arrive. The tests run on a bare stage and advance
 * it by steps or seconds, because turning and healing happen over frames. The health and stats
 * tests trace small numbers through a handful of calls.
 */
using ActionKit;

namespace Game.Tests;

public class BodyTests : EffectsTest
{
    [Fact]
    public void An_upper_body_faces_its_target_and_else_rests()
    {
        var enemy = Cast.Spawn(() => Cast.Enemy(), x: 4, z: 4);
        var top = Objects.New("Top").With(new WeaponAutoAim { TargetLayers = Cast.Enemies });
        top.Add(new TopPartRobotRotationObserver { AutoAimRoot = top });
        Play(0.5f);
        // The enemy stands 4 to the side and 4 ahead, which is a yaw of 45 degrees.
        Assert.Equal(45, top.Transform.Forward.Yaw, 0.1f);
        enemy.Health!.Kill();
        Step();
        // One step after the target's death the upper body is back at its rest yaw of 0.
        Assert.Equal(0, top.Transform.Forward.Yaw, 0.1f);
    }

    [Fact]
    public void The_robot_heals_by_itself_from_its_spawn_on_but_not_right_after_a_hit()
    {
        Objects.New("Heal").Add(new CharacterAutoHealApplier { HealAmount = 2 });
        var level = Objects.New("Level").Add(new LevelManager { PlayerTemplates = [new(() => Cast.Player())] });
        Finish(Tasks.FromRoutine(level, level.Initialise()));
        var health = LevelManager.Player!.Health!;

        health.Damage(50);
        float hurt = health.Current;
        Play(0.4f);
        Assert.Equal(hurt, health.Current);
        Play(1.8f);
        Assert.InRange(health.Current - hurt, 6, 8);
    }

    [Fact]
    public void Only_a_rise_of_health_from_above_nothing_is_shown_as_a_heal()
    {
        // The object has to stay active when it dies, or the listener could miss the revival that
        // this test is about.
        var health = new Health { Initial = 100, Maximum = 100, DeactivateOnDeath = false };
        List<float> shown = [];
        var feedback = Screens.BattleSetup.Place(new FeedbackPlayer(new InvokeFeedback(_ => shown.Add(health.LastDamage))));
        Objects.New("Patient").With(health).With(new CharacterHealEventListener { HealFeedback = feedback });
        Step();

        health.Damage(40, null, 0, 0, Vector3.Zero);
        health.Heal(15);
        health.Kill();
        // Health goes from 100 to 60, then 75, then 0 and up again. The last rise starts from
        // nothing, so the 15 remains the one heal shown.
        health.Revive();
        Assert.Equal([15], shown);
    }

    [Fact]
    public void Stats_are_written_by_name()
    {
        var robot = Gunner();
        var stats = robot.Object.Add(new CharacterStatsContainer { Character = robot, Abilities = [.. robot.Abilities] });
        robot.Health!.Current = 50;
        foreach (var name in Enum.GetValues<StatsName>()) stats.SetValue(name, 200);
        Assert.Equal((100, 200, 200), (robot.Health.Current, robot.Require<MovementAbility>().MoveSpeed, Held(robot).TimeBetweenUses));
        Assert.Equal((200, 0), (stats.GetValue(StatsName.Health), stats.GetValue(StatsName.Damage)));
    }
}
