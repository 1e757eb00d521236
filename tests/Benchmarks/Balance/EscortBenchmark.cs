using Game;

namespace Benchmarks;

/// <summary>Three ways to play a mission: one evades, one only walks beside the cargo, one stays where he began.</summary>
enum Guard { Evades, Walks, Stands }

/// <summary>Is the robot in danger in each escort mission? Who evades should win, who only walks beside the cargo often lose.</summary>
/// <remarks>CORVALT_MISSIONS="1 4" names the missions, and CORVALT_RUNS="4 4 1" the runs of each <see cref="Guard"/>.</remarks>
sealed class EscortBenchmark : IBenchmark
{
    const float MostSeconds = 600;

    /// <summary>So near the cargo comes who only walks beside it.</summary>
    const float Beside = 2.5f;

    /// <summary>With which robots players come to each mission: they open one after the other.</summary>
    static readonly int[] levels = [31, 33, 36, 38, 41, 43];

    public string Name => "escort";

    public void Run(Budgets budgets)
    {
        int[] missions = [.. Tool.Words("CORVALT_MISSIONS").Choose(["1", "2", "3", "4", "5", "6"]).Select(int.Parse)];
        int[] runs = Tool.Numbers("CORVALT_RUNS", 4, 4, 1);
        var trials =
            from mission in missions
            from guard in Enum.GetValues<Guard>()
            from seed in Enumerable.Range(1, runs.ElementAtOrDefault((int)guard))
            select new Trial(mission, guard, seed);
        var done = Workers.Do(this, [.. trials], Play);

        Console.WriteLine("mission  player   wins   seconds  cards   peak   robot's harm, hardest blow   end of each run (cargo left)");
        foreach (var runsOf in done.GroupBy(run => (run.Job.Mission, run.Job.Guard), run => run.Result))
        {
            List<Result> played = [.. runsOf];
            Console.WriteLine($"{runsOf.Key.Mission,-9}{runsOf.Key.Guard,-9}{played.Count(run => run.IsWon)}/{played.Count}"
                + $"{played.Average(run => run.Seconds),9:0}{played.Average(run => run.Cards),8:0.0}{played.Average(run => run.Peak),7:0}"
                + $"{played.Average(run => run.Harm),9:0.00}{100 * played.Max(run => run.HardestBlow),10:0.0} %   "
                + string.Join(", ", played.Select(run => $"{run.End} {run.Seconds:0} ({run.CargoLeft:0.00})")));
        }

        foreach (int mission in missions)
            if (Won(Guard.Evades, mission) is { } won) budgets.AtLeast($"mission {mission}: won by who evades", won, 50, "%");
        if (Won(Guard.Evades) is { } evading) budgets.AtLeast("won by who evades", evading, 100 * 10 / 12.0, "%");
        if (Won(Guard.Walks) is { } walking) budgets.AtMost("won by who only walks beside the cargo", walking, 100 * 8 / 12.0, "%");
        if (Won(Guard.Stands) is { } standing) budgets.AtMost("won by who stays behind", standing, 0, "%");

        double? Won(Guard guard, int? mission = null) => done
            .Where(run => run.Job.Guard == guard && run.Job.Mission == (mission ?? run.Job.Mission))
            .Select(run => run.Result.IsWon ? 100.0 : 0).Cast<double?>().Average();
    }

    static Result Play(Trial trial)
    {
        using var battle = new EscortBattle(trial.Mission - 1, Luck.Of(trial.Seed), () => Prepare(levels[trial.Mission - 1]));
        var (start, outcome, robot, cargo) = (Clock.Now, BattleTest.Outcome, BattleTest.Robot.Health!, EscortBattle.CargoHealth);
        battle.Pilot.Skill = Skill.Practised;
        battle.Pilot.Steers = trial.Guard == Guard.Evades;
        float harm = 0, hardest = 0;
        int peak = 0;
        robot.Hit.Add(hit => (harm, hardest) = (harm + hit.Amount / robot.Maximum, MathF.Max(hardest, hit.Amount / robot.Maximum)));
        EngineTest.PlayUntil(() =>
        {
            if (outcome.ExitType is null && Clock.Scale > 0) peak = Math.Max(peak, BattleTest.Spawns.EntityCounter.Count);
            if (outcome.ExitType is not null || robot.IsDead || cargo.IsDead || Clock.Now - start > MostSeconds) return true;
            battle.Pilot.PrepareFrame();
            if (trial.Guard == Guard.Walks) battle.Hands.State.LeftStick = ToCargo();
            return false;
        }, 2 * MostSeconds);
        string end = outcome.ExitType is not null ? "won" : robot.IsDead ? "robot" : cargo.IsDead ? "cargo" : "time";
        return new(end, Clock.Now - start, cargo.Current / cargo.Maximum, LeveledCharacter.XpLevel!.Value - 1, harm, hardest, peak);
    }

    static Vector2 ToCargo()
    {
        var way = (EscortBattle.Cargo.Transform.Position - BattleTest.Robot.Transform.Position).Flat;
        return Clock.Scale == 0 || way.Length() < Beside ? Vector2.Zero : way.Normalized.XZ;
    }

    static void Prepare(int level)
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        while (robots.GetGlobalLevel() < level) robots.IncreaseRobotLevel();
        CurrentRun.Controller.SetRobot(LandLevels.RobotFor(EscortBattle.Opener));
    }

    sealed record Trial(int Mission, Guard Guard, int Seed);

    /// <param name="End">"won", or what ended it.</param>
    /// <param name="Harm">Damage that the robot took, in whole robots, as its hardest blow.</param>
    sealed record Result(string End, float Seconds, float CargoLeft, int Cards, float Harm, float HardestBlow, int Peak)
    {
        public bool IsWon => End == "won";
    }
}
