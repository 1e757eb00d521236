/*
 * Boils the runs of one land, looked up by style, down to a table row and a set of budget checks.
 * Nearly all figures are medians or shares over the runs that dodge; the other two styles serve
 * only for wins and harm to compare with. The land's position in LandLevels.ByLocation decides
 * which limits apply.
 */
namespace Benchmarks;

/// <summary>The figures of one land: medians over the runs of the pilot who dodges, and the other two pilots beside them.</summary>
sealed class LandReport(string land, ILookup<Style, RunLog> runs)
{
    public const string Header = "land         level seconds 3rd card  card gap  cards  peak  one hit  commonest kind      boss"
        + "  dodges (harm)  circles (harm)  stands";

    /// <summary>The first cards, which come quickly.</summary>
    const int QuickCards = 3;
    /// <summary>The index of the first land with the full crowd, and of the first with the full length.</summary>
    const int FirstCrowded = 5, FirstLong = 6;

    readonly int index = IndexOf(land);
    readonly List<RunLog> played = [.. runs[Style.Dodges]];

    float Seconds => Median(run => run.Seconds);
    /// <summary>
    /// A run with fewer than three cards counts as 0 seconds, which pulls the median down rather
    /// than up.
    /// </summary>
    float ThirdCard => Median(run => run.Cards.ElementAtOrDefault(QuickCards - 1));
    /// <summary>
    /// Cards at 10, 20, 35, 50 and 70 s have gaps of 10, 15, 15 and 20; the first two are skipped,
    /// so counting starts with the wait from the third card to the fourth.
    /// </summary>
    float CardGap => Median(played.SelectMany(run => run.Cards.Zip(run.Cards.Skip(1), (a, b) => b - a).Skip(QuickCards - 1)));
    float Peak => Median(run => run.Alive.Max());
    float OneHit => 100f * played.Sum(run => run.OneHitKills) / played.Sum(run => run.Kills.Values.Sum());
    float Boss => Median(run => run.Seconds - run.BossCame);

    public override string ToString()
    {
        var kills = played.SelectMany(run => run.Kills).GroupBy(kind => kind.Key, kind => kind.Value).ToList();
        // Without a single kill this is null, and the kind and its percentage print as blanks.
        var commonest = kills.MaxBy(kind => kind.Sum());
        return $"{land,-13}{LandLevels.ByLocation[land],5}{Seconds,8:0}{ThirdCard,9:0}{CardGap,10:0.0}{Median(run => run.Cards.Count),7:0}"
            + $"{Peak,6:0}{OneHit,7:0} %  {commonest?.Key,-12}{100f * commonest?.Sum() / kills.Sum(kind => kind.Sum()),3:0} %"
            + $"{Boss,7:0}{Score(Style.Dodges),15}{Score(Style.Circles),16}{Wins(Style.Stands),8}";
    }

    public void Judge(Budgets budgets)
    {
        // Stands before the early return, so that it is judged even when no run dodges; the checks
        // below need at least one such run.
        if (runs[Style.Stands].Any()) budgets.AtMost($"{land}: one who stands wins", runs[Style.Stands].Count(run => run.IsWon), 0, "times");
        if (played.Count == 0) return;
        if (index == 0) Between("it lasts", Seconds / 60, 2.5, 3.7, "minutes");
        if (index >= FirstLong) budgets.AtLeast($"{land}: it lasts", Seconds / 60, 6, "minutes");
        budgets.AtMost($"{land}: its longest run", played.Max(run => run.Seconds), LandTrial.MostSeconds, "s");
        budgets.AtMost($"{land}: the third card comes after", ThirdCard, 40, "s");
        Between("between later cards", CardGap, 13, 25, "s");
        Between("most alive", Peak, IsCrowded(land) ? 250 : 80, IsCrowded(land) ? 340 : 330, "enemies");
        if (IsCrowded(land)) budgets.AtLeast($"{land}: killed by one hit", OneHit, 38, "%");
        Between("the boss lasts", Boss, 30, IsCrowded(land) ? 65 : 60, "s");
        budgets.AtLeast($"{land}: one who dodges wins", 100.0 * played.Count(run => run.IsWon) / played.Count, 50, "%");
        // The first land is exempt, and a land without circling runs has nothing to compare.
        if (index > 0 && runs[Style.Circles].Any())
            budgets.AtLeast($"{land}: one who circles is hurt", Harm(Style.Circles) / Harm(Style.Dodges), 1.5, "times as much");

        void Between(string what, double value, double least, double most, string unit) =>
            budgets.Between($"{land}: {what}", value, least, most, unit);
    }

    /// <summary>So are the last five, which take all that a robot has by then.</summary>
    public static bool IsCrowded(string land) => IndexOf(land) >= FirstCrowded;

    /// <summary>
    /// The two indexes meet in the middle of an odd count and straddle it in an even one: of four
    /// values, those at 2 and 1 are averaged. An empty list gives 0.
    /// </summary>
    public static float Median(IEnumerable<float> values) =>
        values.Order().ToList() is [_, ..] sorted ? (sorted[sorted.Count / 2] + sorted[(sorted.Count - 1) / 2]) / 2 : 0;

    static int IndexOf(string land) => LandLevels.ByLocation.Keys.ToList().IndexOf(land);

    float Median(Func<RunLog, float> figure) => Median(played.Select(figure));

    /// <summary>Damage taken in a run, in whole robots.</summary>
    float Harm(Style style) => runs[style].Select(run => run.Harm.Sum()).DefaultIfEmpty().Average();

    string Wins(Style style) => $"{runs[style].Count(run => run.IsWon)}/{runs[style].Count()}";

    string Score(Style style) => $"{Wins(style)} ({Harm(style):0.0})";
}
