/*
 * Taps a robot's skill once at real enemies and checks that the hits add up to more than nothing.
 * Enter brings the battle to a quiet start: it waits for the first enemies, halts the spawning,
 * clears the field and silences the gun. Each test then sets up its own targets and leaves the
 * count to DealtByTap.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>Each robot's skill, tapped once among real enemies, who walk and crowd, or at a boss, who towers. The guns are silent.</summary>
public sealed class SkillHitTests() : BattleTest(enter: false)
{
    const int Crowd = 20;
    const float BossDistance = 5, CameraSeconds = 1, SkillSeconds = 7;

    /// <summary>Early in the first land, and late in the last.</summary>
    public static MatrixTheoryData<RobotNameType, int> Robots => new(RobotTemplates.All, [5, 27]);

    [Theory]
    [MemberData(nameof(Robots))]
    public void A_tap_hurts_a_crowd(RobotNameType robot, int level)
    {
        Enter(robot, level);
        var kind = Spawns.AllSpawnElements.EnemyTypes().First();
        for (int i = 0; i < Crowd; i++) Spawns.SpawnEnemy(kind, default);
        // A fan of 80 degrees, 4 to 7 away, in place of the one point where they were all spawned.
        foreach (var enemy in Spawns.EntityCounter.AliveEntities)
            enemy.Transform.Position = Robot.Transform.Position + Vector3.FromYaw(Rand.Range(-40f, 40)) * Rand.Range(4f, 7);
        Play(CameraSeconds);
        Assert.True(DealtByTap() > 0);
    }

    [Theory]
    [MemberData(nameof(Robots))]
    public void A_tap_hurts_a_boss_behind_the_robot(RobotNameType robot, int level)
    {
        Enter(robot, level);
        SpawnBoss();
        PlayUntil(() => EnemyDuel.Targets.Exists(target => target.CanTakeDamage), mostSeconds: 20);
        var boss = EnemyDuel.Targets[0].Transform.Position;
        // Stepping from the boss along the robot's own forward leaves the boss at its back.
        Robot.Transform.Position = Terrain.NearestOpen(boss + Robot.Model!.Transform.Forward * BossDistance);
        Play(CameraSeconds);
        Assert.True(DealtByTap() > 0);
    }

    void Enter(RobotNameType robot, int level)
    {
        for (int i = 1; i < level; i++) Controller<RobotsModelController>().IncreaseRobotLevel();
        EnterBattle(level < 10 ? FirstLand : "inferno-2", robot);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Spawns.ForcePause();
        Spawns.KillEnemies();
        LetRobotFire(false);
        // Neither the robot's death nor a new level may disturb the count.
        Robot.Health!.Immune = true;
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Play(2);
    }

    float DealtByTap()
    {
        float dealt = 0;
        // Only enemies present now are listened to, so any that join later add nothing.
        foreach (var enemy in EnemyDuel.Targets) enemy.Hit.Add(hit => dealt += hit.Amount);
        Hands.Tap(Key.Q);
        Play(SkillSeconds);
        TestContext.Current.TestOutputHelper?.WriteLine($"Dealt {dealt:0}.");
        return dealt;
    }
}
