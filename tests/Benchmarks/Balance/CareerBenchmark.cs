namespace Benchmarks;

/// <summary>Is the first hour fair, and does it move on? Plays several <see cref="Career"/>s and prints them land by land.</summary>
sealed class CareerBenchmark : IBenchmark
{
    const int Players = 6;

    public string Name => "career";

    public void Run(Budgets budgets)
    {
        var careers = Workers.Do(this, [.. Enumerable.Range(1, Players)], Career.Play).ConvertAll(done => done.Result);
        var won = careers.SelectMany(career => career.Attempts.GroupBy(attempt => attempt.Land))
            .Where(tries => tries.Last().IsWon).GroupBy(tries => tries.Key).ToList();
        Console.WriteLine($"{"land",-14}{"level",6}{"minutes",9}{"cards",7}   tries of each who won it");
        foreach (var land in won)
        {
            var wins = land.Select(tries => tries.Last()).ToList();
            Console.WriteLine($"{land.Key,-14}{wins.Average(win => win.RobotLevel),6:0}{wins.Average(win => win.Seconds) / 60,9:0.0}"
                + $"{wins.Average(win => win.Cards),7:0}   {string.Join(' ', land.Select(tries => tries.Count()))}");
        }
        foreach (var career in careers)
            Console.WriteLine($"{career.Attempts.Count} battles, {career.Attempts.Count(attempt => attempt.HasEvolution)} with an evolution, "
                + $"{career.Refills} refills of energy, {career.Robots} robots, {career.Wall ?? "no wall"}");

        var landsWon = careers.ConvertAll(career => career.Attempts.Count(attempt => attempt.IsWon));
        var later = won.Skip(1).SelectMany(land => land).ToList();
        budgets.AtLeast("the first land takes", won[0].Average(tries => tries.Count()), 1.8, "tries");
        budgets.AtMost("the first land takes", won[0].Average(tries => tries.Count()), 3, "tries");
        budgets.AtLeast("its quickest victory", won[0].Min(tries => tries.Last().Seconds) / 60, 2, "minutes");
        budgets.AtMost("its slowest victory", won[0].Max(tries => tries.Last().Seconds) / 60, 4, "minutes");
        budgets.AtLeast("one who never moves lasts", Enumerable.Range(1, Players).Min(Player.StandStill), 30, "s");
        budgets.AtLeast("the shortest first battle", careers.Min(career => career.Attempts[0].Seconds), 60, "s");
        budgets.AtLeast("later lands won within three tries", 100.0 * later.Count(tries => tries.Count() <= 3) / later.Count, 85, "%");
        budgets.AtLeast("the fewest lands won", landsWon.Min(), 4, "lands");
        budgets.AtMost("the most lands won", landsWon.Max(), 7, "lands");
        budgets.AtMost("careers that hit a wall", careers.Count(career => career.Wall is not null), 0, $"of {Players}");
    }
}
