namespace Benchmarks;

/// <summary>Shares a benchmark's jobs among processes, since one process has room for only one engine.</summary>
static class Workers
{
    /// <summary>CORVALT_WORKERS says otherwise.</summary>
    public static readonly int Count = Tool.Numbers("CORVALT_WORKERS", 3)[0];

    /// <summary>A worker runs the benchmark up to this call and ends in it, so it must be the first, and get the same jobs.</summary>
    public static List<(TJob Job, TResult Result)> Do<TJob, TResult>(IBenchmark benchmark, List<TJob> jobs, Func<TJob, TResult> work)
    {
        FreshProcess.Serve(share => jobs.Where((_, i) => i % Count == int.Parse(share)).Select(work).ToList());
        var shares = Enumerable.Range(0, Count)
            .Select(share => Task.Run(() => FreshProcess.Ask<TResult[]>(benchmark, $"{share}"))).ToList();
        return [.. jobs.Select((job, i) => (job, shares[i % Count].Result[i / Count]))];
    }
}
