using System.Diagnostics;
using ActionKit;
using Game;

namespace Benchmarks;

/// <summary>The real battle without a window: one step of a crowded field, and a whole land from its first second to its end.</summary>
sealed class BattleBenchmark : IBenchmark
{
    const int Enemies = 300, Shots = 200, WarmUpSteps = 900, MeasuredSteps = 1200, Rounds = 3;

    /// <summary>Shots start on a ring round the robot and fly in, through the crowd that presses on it.</summary>
    const float ShotRing = 14;

    static readonly ConcreteEnemyType[] Kinds =
        [.. Enumerable.Repeat(ConcreteEnemyType.Spider, 8), ConcreteEnemyType.Golem, ConcreteEnemyType.FireMage];

    public string Name => "battle";

    public void Run(Budgets budgets)
    {
        var crowded = Enumerable.Range(0, Rounds).Select(_ => Crowded()).MinBy(timing => timing.Mean)!;
        budgets.AtMost($"{Enemies} enemies and {Shots} projectiles, a step", crowded.Mean, 4, "ms");
        budgets.AtMost("garbage a step", crowded.BytesPerStep, 1, "bytes");
        budgets.AtLeast("the first land played to the win", Pace(steers: true), 30, "times real time");
        budgets.AtLeast("the first land played to the loss", Pace(steers: false), 30, "times real time");
    }

    static Timing Crowded()
    {
        using var game = new BattleTest();
        var (robot, spawns) = (BattleTest.Robot, BattleTest.Spawns);
        game.Pilot.PlayUntil(() => spawns.HasEnemies);
        robot.Health!.Immune = true;
        spawns.Enabled = false;
        while (spawns.EntityCounter.Count < Enemies) spawns.SpawnEnemy(Kinds[spawns.EntityCounter.Count % Kinds.Length], TierType.Tier1);
        foreach (var enemy in spawns.EntityCounter.AliveEntities) enemy.SetFull(1e6f);

        var weapon = (ProjectileWeapon)robot.Ability<WeaponHandler>()!.CurrentWeapon!;
        var shots = weapon.Pool.Objects;
        return Timing.Of(Step, MeasuredSteps, WarmUpSteps);

        void Step()
        {
            int flying = 0;
            for (int i = 0; i < shots.Count; i++) flying += shots[i].Active ? 1 : 0;
            for (; flying < Shots; flying++)
            {
                var turn = Quaternion.FromYaw(Rand.Range(0f, 360));
                var way = turn * Vector3.Forward;
                var start = robot.Transform.Position + Vector3.Up - way * ShotRing;
                weapon.SpawnProjectile(start, 0, 1)!.Require<Projectile>().SetDirection(way, turn);
            }
            EngineTest.Step();
        }
    }

    /// <summary>0 when the battle ends the other way.</summary>
    static double Pace(bool steers)
    {
        using var game = new BattleTest();
        game.Pilot.Steers = steers;
        if (steers) BattleTest.Robot.Health!.Immune = true;
        var (watch, start, outcome) = (Stopwatch.StartNew(), Clock.RealNow, BattleTest.Outcome);
        game.Pilot.PlayUntil(() => outcome.Outcome is not null);
        return outcome.Outcome == GameExitType.Win == steers ? (Clock.RealNow - start) / watch.Elapsed.TotalSeconds : 0;
    }
}
