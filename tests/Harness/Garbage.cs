namespace Harness;

public static class Garbage
{
    const int Tries = 3;

    /// <summary>
    /// The bytes that the work allocates every time. It is repeated if it allocated any: the runtime now and then charges
    /// a thread for something of its own, and that does not come again.
    /// </summary>
    public static long Of(Action work)
    {
        long least = long.MaxValue;
        for (int i = 0; i < Tries && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
