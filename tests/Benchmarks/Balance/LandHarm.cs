/*
 * Sorts the first blows of one land's runs and works out what percentage of the harm each kind
 * dealt. ToString prints both as a table row, and Judge holds the median first blow and the worst
 * dealer to limits.
 */
namespace Benchmarks;

/// <summary>When a land first bites, and who in it does.</summary>
sealed class LandHarm(string land, List<RunLog> runs)
{
    public const string Header = "land         first blow  half of them  harm by";

    /// <summary>Whoever deals less is not listed.</summary>
    const float LeastShare = 5;

    readonly List<float> firstBlows = [.. runs.Select(run => run.FirstBlow).Order()];

    /// <summary>In percent, the worst first.</summary>
    readonly List<(string Kind, float Share)> dealers = [.. runs.SelectMany(run => run.Blows)
        .GroupBy(blow => blow.By, blow => 100 * blow.Harm / runs.Sum(run => run.Harm.Sum()))
        .Select(kind => (kind.Key, kind.Sum())).OrderByDescending(kind => kind.Item2)];

    float FirstBlow => LandReport.Median(firstBlows);

    /// <summary>
    /// With 12 runs the range goes from index 3 to index 8, so it spans the middle six.
    /// </summary>
    public override string ToString() =>
        $"{land,-13}{FirstBlow,8:0} s{$"{firstBlows[runs.Count / 4]:0} to {firstBlows[^(runs.Count / 4 + 1)]:0}",14}  "
        + string.Join(", ", dealers.TakeWhile(kind => kind.Share >= LeastShare).Select(kind => $"{kind.Kind} {kind.Share:0} %"));

    public void Judge(Budgets budgets)
    {
        // Shares fall along the list, so this is the worst dealer besides the boss. With none,
        // Find gives a default whose share of 0 passes.
        var worst = dealers.Find(kind => kind.Kind != runs[0].Boss);
        budgets.AtMost($"{land}: the first blow of more than {100 * RunLog.Scratch:0} % falls after", FirstBlow, 75, "s");
        budgets.AtMost($"{land}: of its harm, {worst.Kind} deals", worst.Share, LandReport.IsCrowded(land) ? 55 : 50, "%");
    }
}
