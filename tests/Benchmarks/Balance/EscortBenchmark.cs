using Game;

namespace Benchmarks;

/// <summary>Can a practised player win each escort mission, with how many stars, and does standing still lose it?</summary>
/// <remarks>CORVALT_MISSIONS="1 4" names the missions, and CORVALT_RUNS="6 2" the runs of one who plays and of one who stands.</remarks>
sealed class EscortBenchmark : IBenchmark
{
    const float MostSeconds = 600;

    /// <summary>With which robots players come to each mission: they open one after the other.</summary>
    static readonly int[] levels = [31, 33, 36, 38, 41, 43];

    public string Name => "escort";

    public void Run(Budgets budgets)
    {
        int[] missions = Numbers("CORVALT_MISSIONS") ?? [1, 2, 3, 4, 5, 6], runs = Numbers("CORVALT_RUNS") ?? [6, 2];
        var trials =
            from mission in missions
            from stands in new[] { false, true }
            from seed in Enumerable.Range(1, runs[stands ? 1 : 0])
            select new Trial(mission, stands, seed);
        var done = Workers.Do(this, [.. trials], Play).ToLookup(run => (run.Job.Mission, run.Job.Stands), run => run.Result);

        Console.WriteLine("mission   wins   seconds   cards   peak   cargo left in each run   robot's harm   ends of one who stands");
        foreach (int mission in missions)
        {
            List<Result> played = [.. done[(mission, false)]], stood = [.. done[(mission, true)]];
            Console.WriteLine($"{mission,-7}{played.Count(run => run.IsWon),5}/{played.Count}{played.Average(run => run.Seconds),9:0}"
                + $"{played.Average(run => run.Cards),9:0.0}{played.Average(run => run.Peak),7:0}"
                + $"   {string.Join(' ', played.Select(run => $"{run.CargoLeft:0.00}")),-30}{played.Average(run => run.Harm),7:0.0}"
                + $"   {string.Join(' ', stood.Select(run => $"{run.End} {run.Seconds:0}"))}");
            budgets.AtLeast($"mission {mission}: won", 100.0 * played.Count(run => run.IsWon) / played.Count, 50, "%");
            budgets.AtMost($"mission {mission}: won by standing still", stood.Count(run => run.IsWon), 0, "times");
        }
    }

    static int[]? Numbers(string variable) => Environment.GetEnvironmentVariable(variable)?.Split(' ', ',').Select(int.Parse).ToArray();

    static Result Play(Trial trial)
    {
        using var battle = new EscortBattle(trial.Mission - 1, Luck.Of(trial.Seed), () => Prepare(levels[trial.Mission - 1]));
        var (start, outcome, robot, cargo) = (Clock.Now, BattleTest.Outcome, BattleTest.Robot.Health!, EscortBattle.CargoHealth);
        battle.Pilot.Skill = Skill.Practised;
        battle.Pilot.Steers = !trial.Stands;
        float harm = 0;
        int peak = 0;
        robot.Hit.Add(hit => harm += hit.Amount / robot.Maximum);
        battle.Pilot.PlayUntil(() =>
        {
            if (outcome.ExitType is null && Clock.Scale > 0) peak = Math.Max(peak, BattleTest.Spawns.EntityCounter.Count);
            return outcome.ExitType is not null || robot.IsDead || cargo.IsDead || Clock.Now - start > MostSeconds;
        }, 2 * MostSeconds);
        string end = outcome.ExitType is not null ? "won" : robot.IsDead ? "robot" : cargo.IsDead ? "cargo" : "time";
        return new(end, Clock.Now - start, cargo.Current / cargo.Maximum, LeveledCharacter.XpLevel!.Value - 1, harm, peak);
    }

    static void Prepare(int level)
    {
        var robots = PlayerProfile.GetModelController<RobotsModelController>();
        while (robots.GetGlobalLevel() < level) robots.IncreaseRobotLevel();
        CurrentRun.Controller.SetRobot(LandLevels.RobotFor(EscortBattle.Opener));
    }

    sealed record Trial(int Mission, bool Stands, int Seed);

    /// <param name="End">"won", or what ended it.</param>
    /// <param name="Harm">Damage that the robot took, in whole robots.</param>
    sealed record Result(string End, float Seconds, float CargoLeft, int Cards, float Harm, int Peak)
    {
        public bool IsWon => End == "won";
    }
}
