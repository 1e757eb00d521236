using System.Diagnostics;

namespace Benchmarks;

/// <summary>Milliseconds and garbage of a step that was run many times, each time measured alone: a hitch is what a player feels.</summary>
sealed record Timing(double Mean, double P95, double P99, double BytesPerStep)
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

        Array.Sort(times);
        return new Timing(times.Average(), times[steps * 95 / 100], times[steps * 99 / 100], (double)bytes / steps);
    }
}
