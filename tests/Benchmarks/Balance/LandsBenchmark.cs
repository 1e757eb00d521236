using System.Text.Json;

namespace Benchmarks;

/// <summary>
/// Is each land a fight worth playing: its length, its cards, its crowd and its boss, when it first hurts, and does skill decide it?
/// </summary>
/// <remarks>
/// CORVALT_LANDS="forest city" names the lands, CORVALT_RUNS="6 4 2" the runs of each <see cref="Style"/>,
/// and CORVALT_LOGS a file for every run's <see cref="RunLog"/>.
/// </remarks>
sealed class LandsBenchmark : IBenchmark
{
    public string Name => "lands";

    public void Run(Budgets budgets)
    {
        string[] lands = Tool.Words("CORVALT_LANDS").Choose(LandLevels.ByLocation.Keys);
        int[] runs = Tool.Numbers("CORVALT_RUNS", 12, 4, 2);
        var trials =
            from land in lands
            from style in Enum.GetValues<Style>()
            from seed in Enumerable.Range(1, runs.ElementAtOrDefault((int)style))
            select new LandTrial(land, style, seed);
        var done = Workers.Do(this, [.. trials], trial => trial.Play());
        if (Tool.Words("CORVALT_LOGS") is [var file])
            File.WriteAllText(file, JsonSerializer.Serialize(done.Select(run => new { Trial = run.Job, Log = run.Result })));

        var byLand = done.GroupBy(run => run.Job.Land)
            .ToDictionary(land => land.Key, land => land.ToLookup(run => run.Job.Style, run => run.Result));
        List<LandReport> reports = [.. byLand.Select(land => new LandReport(land.Key, land.Value))];
        var dodged = byLand.Where(land => land.Value.Contains(Style.Dodges)).ToList();
        List<LandHarm> harms = [.. dodged.Select(land => new LandHarm(land.Key, [.. land.Value[Style.Dodges]]))];
        List<LandPeaks> peaks = [.. dodged.Select(land => new LandPeaks(land.Key, [.. land.Value[Style.Dodges]]))];
        reports.ForEach(report => report.Judge(budgets));
        harms.ForEach(harm => harm.Judge(budgets));
        peaks.ForEach(peak => peak.Judge(budgets));
        Console.WriteLine($"\n{LandReport.Header}");
        reports.ForEach(Console.WriteLine);
        Console.WriteLine($"\n{LandHarm.Header}");
        harms.ForEach(Console.WriteLine);
        Console.WriteLine($"\n{LandPeaks.Header}");
        peaks.ForEach(Console.WriteLine);
    }
}
