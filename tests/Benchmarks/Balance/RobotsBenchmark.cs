using Content;

namespace Benchmarks;

/// <summary>Can every robot finish the game? A practised player tries the last land with each.</summary>
sealed class RobotsBenchmark : IBenchmark
{
    const int Seeds = 6;
    const string ProvingGround = "inferno-2";

    public string Name => "robots";

    public void Run(Budgets budgets)
    {
        var trials = RobotTemplates.All
            .SelectMany(_ => Enumerable.Range(1, Seeds), (robot, seed) => new LandTrial(ProvingGround, Style.Dodges, seed, robot));
        var rows = Workers.Do(this, [.. trials], trial => trial.Play()).GroupBy(done => done.Job.Robot, done => done.Result).ToList();
        foreach (var row in rows)
            Console.WriteLine($"{row.Key,-9}{row.Count(run => run.IsWon)} of {Seeds} won, harm {row.Average(run => run.Harm.Sum()):0.0}, "
                + $"{row.Average(run => run.Seconds):0} s, {row.Average(run => run.Cards.Count):0} cards");
        budgets.AtLeast("the weakest robot wins", rows.Min(row => row.Count(run => run.IsWon)), 2, $"times of {Seeds}");
    }
}
