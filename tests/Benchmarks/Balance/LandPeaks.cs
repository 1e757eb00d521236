namespace Benchmarks;

/// <summary>What a run in one land is remembered for: the evolved weapon, the horde, and the boss's entrance.</summary>
sealed class LandPeaks(string land, List<RunLog> runs)
{
    public const string Header = "land         evolved before the boss  a minute before  first 50 alive  crowd on one side"
        + "  crystals as he comes  outside his fence  menus over him";

    /// <summary>So many make a horde, and half of them keep the robot busy.</summary>
    const int Horde = 50, Busy = 25;
    /// <summary>As lopsided as a crowd that fills the half of the field that the robot flees from.</summary>
    const float OneSide = 2 / MathF.PI;
    /// <summary>The land whose crowd is meant to come from one side.</summary>
    const string March = "city";

    int Evolved(float secondsBefore = 0) => runs.Count(run => run.Evolved < run.BossCame - secondsBefore);
    float FirstHorde => LandReport.Median(runs.Select(run =>
        run.Alive.FindIndex(alive => alive >= Horde) is >= 0 and var second ? second : run.Seconds));
    int MenusOverBoss => runs.Sum(run => run.Menus.Count(menu => menu >= run.BossCame && menu < run.BossCame + RunLog.Entrance));
    int CrystalsLost => runs.Max(run => run.CrystalsLost);

    float OnOneSide
    {
        get
        {
            var busy = runs.SelectMany(run => run.Alive.Zip(run.Lean).Take((int)run.BossCame))
                .Where(second => second.First >= Busy).ToList();
            return busy.Count == 0 ? 0 : 100f * busy.Count(second => second.Second > OneSide) / busy.Count;
        }
    }

    public override string ToString() =>
        $"{land,-13}{$"{Evolved()}/{runs.Count}",23}{$"{Evolved(60)}/{runs.Count}",17}{FirstHorde,14:0} s{OnOneSide,17:0} %"
        + $"{LandReport.Median(runs.Select(run => (float)run.Crystals)),22:0}{CrystalsLost,19}{MenusOverBoss,16}";

    public void Judge(Budgets budgets)
    {
        budgets.AtLeast($"{land}: evolved before the boss", 100.0 * Evolved() / runs.Count, 50, "%");
        budgets.AtLeast($"{land}: evolved a minute before him", 100.0 * Evolved(60) / runs.Count, 33, "%");
        budgets.AtMost($"{land}: {Horde} are first alive after", FirstHorde, 60, "s");
        if (land != March) budgets.AtMost($"{land}: of the busy seconds, the crowd is on one side for", OnOneSide, 50, "%");
        budgets.AtMost($"{land}: card choices within {RunLog.Entrance} s of the boss's arrival", MenusOverBoss, 0, "times");
        budgets.AtMost($"{land}: outside his fence lie", CrystalsLost, 19, "crystals");
    }
}
