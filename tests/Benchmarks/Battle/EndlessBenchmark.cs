using Corvalt;

namespace Benchmarks;

/// <summary>Twenty minutes of walking one way on the endless map: what a chunk's border costs, and whether steps grow with the way.</summary>
sealed class EndlessBenchmark : IBenchmark
{
    const int Minutes = 20, StepsInMinute = 60 * 60;
    /// <summary>One frame in so many is drawn, and with it the ground that has come into view.</summary>
    const int FramesBetweenPictures = 12;
    /// <summary>At either end. The first of all fills pools and compiles, and is left out.</summary>
    const int ComparedMinutes = 4;
    const double Megabyte = 1 << 20;

    public string Name => "endless";

    public void Run(Budgets budgets)
    {
        FreshProcess.Serve(_ => Walk());
        var walk = FreshProcess.Ask<Report>(this, Name);
        double early = walk.Steps.Skip(1).Take(ComparedMinutes).Average(), late = walk.Steps.TakeLast(ComparedMinutes).Average();
        Console.WriteLine($"{walk.Way:0} units, {walk.Chunks} chunks, {walk.Memory:0} MB of managed memory");
        Console.WriteLine($"the usual step in each minute: {string.Join(' ', walk.Steps.Select(step => $"{step:0.000}"))} ms");
        budgets.AtMost("the worst step, at a border or not", walk.WorstStep, 50, "ms");
        budgets.AtMost("the worst frame with its picture", walk.WorstFrame, 50, "ms");
        budgets.AtMost("a late step beside an early one", late / early, 1.2, "times");
        budgets.Summary.Add(("Endless map", $"{walk.WorstFrame:0} ms for the worst frame of {Minutes} minutes one way (at most 50)"));
    }

    static Report Walk()
    {
        using var display = new Display(SampleVisit.Wide, Quality.Automatic);
        using var game = new BattleTest(enter: false);
        var trek = new Trek(game.Hands);
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
        float start = BattleTest.Robot.Transform.Position.X;
        int chunks = ChunksLaid();
        List<double> steps = [];
        double worstStep = 0, worstFrame = 0;
        for (int minute = 0; minute < Minutes; minute++)
        {
            var costs = Enumerable.Range(0, StepsInMinute).Select(i => Walk(trek, i % FramesBetweenPictures == 0 ? display : null)).ToList();
            steps.Add(costs.Select(cost => cost.Step).Order().ElementAt(StepsInMinute / 2));
            if (minute == 0) continue;
            worstStep = Math.Max(worstStep, costs.Max(cost => cost.Step));
            worstFrame = Math.Max(worstFrame, costs.Max(cost => cost.Step + cost.World + cost.Ui));
        }
        float way = BattleTest.Robot.Transform.Position.X - start;
        return new(way, ChunksLaid() - chunks, GC.GetTotalMemory(forceFullCollection: true) / Megabyte, worstStep, worstFrame, steps);
    }

    static int ChunksLaid() => Objects.All<Game.LocationChunk>(inactiveToo: true).Count;

    static FrameCost Walk(Trek trek, Display? display)
    {
        trek.Steer();
        return FrameCost.Measure(EngineTest.FrameTime, display);
    }

    /// <param name="Steps">The milliseconds of the middle one in each minute.</param>
    sealed record Report(float Way, int Chunks, double Memory, double WorstStep, double WorstFrame, List<double> Steps);
}
