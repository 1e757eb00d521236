/*
 * Run starts one fresh process for each window size and holds the report that comes back against
 * the budgets. In that process the same Run gets no further than Serve, which calls Sit, writes
 * its report as JSON and exits. Sit plays a whole sitting and sums up the fight in numbers, and
 * the places and worst frames in lines of text.
 */
using Corvalt;

namespace Benchmarks;

/// <summary>The frames of a <see cref="Sitting"/> in an upright and in a wide window, and what happened in the worst.</summary>
sealed class FramesBenchmark : IBenchmark
{
    const int WorstShown = 3;

    public string Name => "frames";

    public void Run(Budgets budgets)
    {
        // Has to come before anything else: a child that got past it would start children of its
        // own.
        FreshProcess.Serve(Sit);
        foreach (string size in (string[])["540x960", "1280x720"])
        {
            var report = FreshProcess.Ask<Report>(this, size);
            report.Details.ForEach(Console.WriteLine);
            budgets.AtLeast($"the fight at {size}", 1000 / report.Mean, 30, "frames a second");
            budgets.AtMost("its steps and UI, 99th percentile", report.OwnP99, 6, "ms");
            budgets.AtMost("the worst of them", report.OwnWorst, 33, "ms");
            budgets.Summary.Add(($"Fight {size}",
                $"{report.Mean:0} ms a frame ({1000 / report.Mean:0} a second), 99 in 100 under {report.P99:0}, " +
                $"worst {report.Worst:0}; {report.Quality.ToString().ToLowerInvariant()} quality"));
        }
    }

    static Report Sit(string size)
    {
        int[] sides = [.. size.Split('x').Select(int.Parse)];
        using var sitting = new Sitting((sides[0], sides[1]));
        sitting.Play();

        var places = sitting.Frames.Where(frame => frame.IsDrawn).GroupBy(frame => frame.Place);
        var worst = sitting.Frames.OrderByDescending(frame => frame.Cost.Whole).Take(WorstShown);
        var fight = sitting.Frames.FindAll(frame => frame.Place == Sitting.Fighting);
        // The frame with the most own work need not be among the slowest by the clock. Union adds
        // it only if it is not there yet, so three or four frames are listed.
        worst = worst.Union([fight.MaxBy(frame => frame.Cost.Own)!]);
        // Whole times count only frames that were drawn, since a bare step would flatter the mean.
        // The own work below counts the undrawn steps as well.
        var whole = Timing.Of(fight.Where(frame => frame.IsDrawn).Select(frame => frame.Cost.Whole));
        var own = Timing.Of(fight.Select(frame => frame.Cost.Own));
        return new(sitting.Quality, whole.Mean, whole.P99, whole.Worst, own.P99, own.Worst,
        [
            .. places.Select(place => Describe(size, place)),
            .. worst.Select(frame => $"  among the worst: {frame.Place} at {frame.Second:0.0} s, {frame.Cost}"),
        ]);
    }

    static string Describe(string size, IGrouping<string, Sitting.Frame> place)
    {
        var timing = Timing.Of(place.Select(frame => frame.Cost.Whole));
        return $"  {size} {place.Key,-22} mean {timing.Mean,3:0} ms, 99th percentile {timing.P99,3:0}, worst {timing.Worst,3:0}, " +
            $"world at {place.Average(frame => frame.Scale):0.00} of its size";
    }

    /// <summary>Milliseconds of the fight's frames: whole, and the game's own work in them.</summary>
    sealed record Report(Quality Quality, double Mean, double P99, double Worst, double OwnP99, double OwnWorst, List<string> Details);
}
