namespace Benchmarks;

/// <summary>The whole step of a battle without drawing: a player who circles and shoots, and a crowd that presses towards it.</summary>
sealed class CrowdBenchmark : IBenchmark
{
    const int StepsPerSecond = 60, WarmUpSteps = 5 * StepsPerSecond, MeasuredSteps = 20 * StepsPerSecond;

    /// <summary>Enough for the runtime to have optimised the code, which it has long done in a game that is being played.</summary>
    const int Rehearsals = 2;

    const int WallCount = 40;

    public string Name => "crowd";

    public void Run(Budgets budgets)
    {
        for (int i = 0; i < Rehearsals; i++) Measure(300, WallCount);

        Dictionary<int, Timing> timings = [];
        foreach (int chasers in new[] { 100, 300, 600, 1000 })
        {
            var (timing, kills) = Measure(chasers, walls: 0);
            timings[chasers] = timing;
            Console.WriteLine(
                $"N={chasers} mean_ms={timing.Mean:0.00} p99_ms={timing.P99:0.00} kills={kills} garbage={timing.BytesPerStep * MeasuredSteps:0}");
        }

        budgets.AtMost("300 chasers, a step", timings[300].Mean, 1, "ms");
        budgets.AtMost("1000 chasers, a step", timings[1000].Mean, 4, "ms");
        budgets.AtMost($"1000 chasers among {WallCount} walls, a step", Measure(1000, WallCount).Timing.Mean, 4, "ms");
        budgets.AtMost("a chaser among 1000 against one among 300", timings[1000].Mean / 1000 / (timings[300].Mean / 300), 2, "times");
        budgets.AtMost("garbage a step", timings.Values.Max(timing => timing.BytesPerStep), 1, "bytes");
    }

    static (Timing Timing, int Kills) Measure(int chasers, int walls)
    {
        using var host = EngineHost.Start(new EngineOptions { DataFolder = Path.GetTempPath(), Seed = 1 });
        var siege = Objects.Build(() => Siege.Field(chasers, walls)).Require<Siege>();

        for (int i = 0; i < WarmUpSteps; i++) Step();
        int killsBefore = siege.Kills;
        var timing = Timing.Of(Step, MeasuredSteps, warmUp: 0);
        return (timing, siege.Kills - killsBefore);
    }

    static void Step() => Loop.Step(1f / StepsPerSecond);
}
