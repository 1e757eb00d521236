/*
 * Lets the rat engineer fight calm, then wounded, and counts his devices by object name among the
 * targets. The second half strips the scene to him and one magnet, to measure its pull alone.
 */
using ActionKit;
using Game;

namespace Content.Tests;

public class RatEngineerTests
{
    [Fact]
    public void It_keeps_to_its_limits_pulls_only_when_angry_and_takes_its_devices_with_it()
    {
        using var duel = new EnemyDuel(GameEnemies.Named("rat-engineer").Single().Kind, TierType.Tier1);
        duel.Spawn();
        int turrets = 0, mines = 0, magnets = 0;
        // Devices come and go, so the highest count of each is kept, not the last.
        duel.Watch = () =>
        {
            turrets = Math.Max(turrets, Devices("Turret").Count);
            mines = Math.Max(mines, Devices("Mine").Count);
            magnets = Math.Max(magnets, Devices("MagnetMine").Count);
        };
        duel.Run(40);
        Assert.InRange(turrets, 2, 3);
        Assert.InRange(mines, 3, 8);
        Assert.Equal(0, magnets);

        var boss = duel.Enemy.Require<Health>();
        boss.Damage(0.6f * boss.Maximum);
        Assert.True(duel.RunUntil(() => magnets > 0, 15));
        duel.Enemy.Require<Brain>().Stop();
        var magnet = Devices("MagnetMine")[0];
        // Other devices could hurt or push the robot and spoil the measurement.
        foreach (var other in EnemyDuel.Targets.Except([boss, magnet])) other.Kill();
        var (robot, middle) = (BattleTest.Robot.Transform, Terrain.Instance!.Area!.Value.Centre.Flat);
        duel.Enemy.Transform.Position = middle + Vector3.Forward * 7;
        magnet.Transform.Position = middle;

        // Out of its reach until it has unfolded.
        robot.Position = middle + Vector3.Right * 12;
        duel.Run(1);
        robot.Position = middle + Vector3.Right * 6;
        duel.Run(1);
        // From 6 away the robot must have been drawn in by 1 to 2.5 within the second.
        Assert.InRange(Vector3.Distance(robot.Position, middle), 3.5f, 5);

        boss.Kill();
        // His death alone must clear the magnet too.
        Assert.Empty(EnemyDuel.Targets);
    }

    static List<Health> Devices(string name) => EnemyDuel.Targets.FindAll(health => health.Object.Name == name);
}
