using System.Runtime;
using Game;

namespace Benchmarks;

/// <summary>
/// The worst frame, stepped and painted at 1280 x 720, while each sample opens and comes to rest.
/// Every area has a fresh process and every sample a fresh game, so no picture has been painted before: not even the screen
/// beneath, since the first popups of a game come together with it.
/// CORVALT_AREAS=Shop,Chest chooses areas.
/// </summary>
sealed class PopupsBenchmark : IBenchmark
{
    const double MostMilliseconds = 50;
    const int WorstShown = 12;

    public string Name => "popups";

    public void Run(Budgets budgets)
    {
        FreshProcess.Serve(area => SampleArea.All.Single(each => each.Name == area).Samples.Select(Open).ToList());
        var areas = Tool.Words("CORVALT_AREAS").Choose(SampleArea.All.Select(area => area.Name));
        var openings = areas.AsParallel().WithDegreeOfParallelism(Workers.Count)
            .SelectMany(area => FreshProcess.Ask<Opening[]>(this, area)).ToList();
        openings.Sort((a, b) => b.Whole.CompareTo(a.Whole));

        int slow = openings.Count(opening => opening.Whole > MostMilliseconds);
        foreach (var opening in openings.Take(Math.Max(WorstShown, slow))) Console.WriteLine($"  {opening}");
        budgets.AtMost($"the worst frame of {openings.Count} openings", openings[0].Whole, MostMilliseconds, "ms");
        budgets.Summary.Add(("Popups", $"{slow} of {openings.Count} open with a frame over {MostMilliseconds} ms; " +
            $"the middle one's worst is {openings[openings.Count / 2].Whole:0}"));
    }

    static Opening Open(Sample sample)
    {
        using var visit = new SampleVisit();
        var (worst, frames) = (new Opening(sample.Name, 0, 0, 0, 0), 0);
        visit.Open(sample, SampleVisit.Wide, SampleVisit.English, stage =>
        {
            var (compiled, start) = (JitInfo.GetCompilationTime(currentThread: true), ThreadClock.Milliseconds);
            EngineTest.Step(1, SampleVisit.LongFrame);
            double stepped = ThreadClock.Milliseconds;
            bool isLoading = !ServiceLocator.TryGetManager(out ApplicationManager? game) || game.IsLoading;
            if (!isLoading && !stage.HasBegun) return;

            double deadline = UiPainter.Deadline(start, stepped);
            UiPainter.Refresh(() => ThreadClock.Milliseconds > deadline);
            if (isLoading) return;

            var frame = new Opening(sample.Name, ++frames, stepped - start, ThreadClock.Milliseconds - stepped,
                (JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds);
            if (frame.Whole > worst.Whole) worst = frame;
        });
        return worst;
    }

    /// <summary>Milliseconds of a sample's worst frame.</summary>
    /// <param name="Compiling">Part of the others, but by the wall clock.</param>
    sealed record Opening(string Sample, int Frame, double Step, double Painting, double Compiling)
    {
        public double Whole => Step + Painting;

        public override string ToString() =>
            $"{Sample,-30}{Whole,4:0} ms in frame {Frame} (step {Step:0}, painting {Painting:0}; compiling {Compiling:0})";
    }
}
