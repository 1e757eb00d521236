using System.Diagnostics;

namespace Benchmarks;

/// <summary>Milliseconds and garbage of a step that was run many times, each time measured alone: a hitch is what a player feels.</summary>
sealed record Timing(double Mean, double P99, double Worst, double BytesPerStep = 0)
{
    /// <param name="clock">Gives milliseconds; unset, those of the wall clock.</param>
    public static Timing Of(Action step, int steps, int warmUp, Func<double>? clock = null)
    {
        clock ??= () => Stopwatch.GetElapsedTime(0).TotalMilliseconds;
        for (int i = 0; i < warmUp; i++) step();

        var times = new double[steps];
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < steps; i++)
        {
            double start = clock();
            step();
            times[i] = clock() - start;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;

        return Of(times) with { BytesPerStep = (double)bytes / steps };
    }

    public static Timing Of(IEnumerable<double> milliseconds)
    {
        double[] times = [.. milliseconds.Order()];
        return new(times.Average(), times[times.Length * 99 / 100], times[^1]);
    }
}
