using System.Diagnostics;

namespace Benchmarks;

/// <summary>Milliseconds and garbage of a step that was run many times, each time measured alone: a hitch is what a player feels.</summary>
sealed record Timing(double Mean, double P99, double Worst, double BytesPerStep = 0)
{
    public static Timing Of(Action step, int steps, int warmUp)
    {
        for (int i = 0; i < warmUp; i++) step();

        var times = new double[steps];
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < steps; i++)
        {
            long start = Stopwatch.GetTimestamp();
            step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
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
