namespace Benchmarks;

/// <summary>Is the way to the last land fair, and does it move on? Plays <see cref="Career"/>s and prints them land by land.</summary>
/// <remarks>
/// CORVALT_RUNS="3 2" says how many of each <see cref="Appetite"/>. CORVALT_STANDINGS names a folder that keeps how they came to
/// each land; with it, CORVALT_LANDS="city inferno" plays only these from there.
/// </remarks>
sealed class CareerBenchmark : IBenchmark
{
    const int Newcomers = 6;

    /// <summary>The share of its health that a robot always had in a victory with ease.</summary>
    const float Ease = 0.6f;

    /// <summary>Luck makes a land easy for one in three; a land that is easy for more is too easy.</summary>
    const float MostWithEase = 34;

    public string Name => "career";

    public void Run(Budgets budgets)
    {
        int[] runs = Words("CORVALT_RUNS")?.Select(int.Parse).ToArray() ?? [4, 3];
        string?[] lands = (string?[]?)Words("CORVALT_LANDS") ?? [null];
        var jobs =
            from land in lands
            from seed in Enumerable.Range(1, runs.Max())
            from appetite in Enum.GetValues<Appetite>()
            where seed <= runs.ElementAtOrDefault((int)appetite)
            select (Appetite: appetite, Seed: seed, Land: land);
        var careers = Workers.Do(this, [.. jobs], job => Career.Play(job.Appetite, job.Seed, job.Land)).ConvertAll(done => done.Result);
        foreach (var kind in careers.GroupBy(career => career.Appetite)) Report(kind.Key, [.. kind]);

        JudgeLands(budgets, careers);
        if (lands is not [null]) return;
        JudgeFirstLand(budgets, careers.FindAll(career => career.Appetite == Appetite.Modest));
        JudgeProgress(budgets, careers);
    }

    static string[]? Words(string variable) => Environment.GetEnvironmentVariable(variable)?.Split(' ', ',');

    static List<List<Attempt>> LandsOf(Career career) =>
        [.. career.Attempts.GroupBy(attempt => attempt.Land).Select(tries => tries.ToList())];

    static void Report(Appetite appetite, List<Career> careers)
    {
        Console.WriteLine($"\n{appetite,-13}{"level",6}{"minutes",9}{"cards",7}{"health",8}   tries of each (! with ease)");
        foreach (var land in careers.SelectMany(LandsOf).GroupBy(tries => tries[0].Land))
        {
            var last = land.Select(tries => tries[^1]).ToList();
            Console.WriteLine($"{land.Key,-13}{last.Average(win => win.RobotLevel),6:0}{last.Average(win => win.Seconds) / 60,9:0.0}"
                + $"{last.Average(win => win.Cards),7:0}{100 * last.Average(win => win.LeastHealth),6:0} %"
                + $"   {string.Join(' ', land.Select(tries => $"{tries.Count}{(IsEasy(tries) ? "!" : "")}"))}"
                + $"   {string.Join(' ', last.Select(win => win.Robot).Distinct())}");
        }
        foreach (var career in careers)
            Console.WriteLine($"{career.Attempts.Count} battles in {career.Sessions.Count} sessions, "
                + $"{career.Attempts.Sum(attempt => attempt.Seconds) / 3600:0.0} hours of fighting; robot level at the end of each: "
                + $"{string.Join(' ', career.Sessions.Select(session => session.RobotLevel))}; {career.Wall ?? "all lands won"}");
    }

    static bool IsEasy(List<Attempt> tries) => tries is [{ IsWon: true, LeastHealth: > Ease }];

    static void JudgeLands(Budgets budgets, List<Career> careers)
    {
        var lands = careers.SelectMany(LandsOf).ToList();
        budgets.AtMost("the most tries that a land takes", lands.Max(tries => tries.Count), 5, "tries");
        foreach (var land in lands.GroupBy(tries => tries[0].Land, IsEasy))
            budgets.AtMost($"{land.Key} falls at the first try with ease to", land.Average(isEasy => isEasy ? 100 : 0), MostWithEase, "%");
        budgets.AtMost("careers that hit a wall", careers.Count(career => career.Wall is not null), 0, $"of {careers.Count}");
    }

    static void JudgeFirstLand(Budgets budgets, List<Career> careers)
    {
        var first = careers.ConvertAll(career => LandsOf(career)[0]);
        budgets.Between("the first land takes", first.Average(tries => tries.Count), 1.8, 3, "tries");
        budgets.AtLeast("its quickest victory", first.Min(tries => tries[^1].Seconds) / 60, 2, "minutes");
        budgets.AtMost("its slowest victory", first.Max(tries => tries[^1].Seconds) / 60, 4, "minutes");
        budgets.AtLeast("one who never moves lasts", Enumerable.Range(1, Newcomers).Min(Player.StandStill), 30, "s");
        budgets.AtLeast("the shortest first battle", first.Min(tries => tries[0].Seconds), 60, "s");
    }

    static void JudgeProgress(Budgets budgets, List<Career> careers)
    {
        var landsInAnHour = careers.FindAll(career => career.Appetite == Appetite.Modest)
            .ConvertAll(career => career.Attempts.Count(attempt => attempt is { IsWon: true, Session: 0 }));
        budgets.AtLeast("the fewest lands won in an hour", landsInAnHour.Min(), 4, "lands");
        budgets.AtMost("the most lands won in an hour", landsInAnHour.Max(), 7, "lands");
        var sessions = careers.SelectMany(career => career.Sessions).ToList();
        budgets.AtLeast("the poorest session brings", sessions.Min(session => session.Gains), 1, "new things");
        budgets.AtMost("the longest drought", sessions.Max(session => session.Drought), 2, "battles without a new thing");
        if (careers.Exists(career => career.Appetite == Appetite.Greedy))
            budgets.AtMost("the greedy player is ahead after an hour",
                LevelAfterAnHour(Appetite.Greedy) - LevelAfterAnHour(Appetite.Modest), 5, "robot levels");

        double LevelAfterAnHour(Appetite appetite) =>
            careers.Where(career => career.Appetite == appetite).Average(career => career.Sessions[0].RobotLevel);
    }
}
