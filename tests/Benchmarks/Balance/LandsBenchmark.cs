using Content;
using Game;

namespace Benchmarks;

/// <summary>Can a practised player win every land at the level it is made for, and a land with every robot?</summary>
sealed class LandsBenchmark : IBenchmark
{
    const int Seeds = 6;
    /// <summary>The index of the land on which the robots are compared.</summary>
    const int ProvingGround = 3;

    /// <summary>By land; a good player needs no upgrade for the first.</summary>
    static readonly int[] Levels = [1, 8, 11, 14, 18, 22, 27, 28, 29, 30];

    public string Name => "lands";

    public void Run(Budgets budgets)
    {
        var cases = Levels.Select((_, land) => (Land: land, Robot: RobotNameType.Rocky))
            .Union(RobotTemplates.All.Select(robot => (Land: ProvingGround, Robot: robot)));
        var jobs = cases.SelectMany(_ => Enumerable.Range(1, Seeds), (one, seed) => (one.Land, one.Robot, Seed: seed)).ToList();
        var rows = Workers.Do(this, jobs, job => Play(job.Land, job.Robot, job.Seed))
            .GroupBy(done => (done.Result.Land, done.Job.Robot), done => done.Result).ToList();
        foreach (var row in rows)
            Console.WriteLine($"{row.Key.Land,-14}{row.Key.Robot,-9}level {row.First().RobotLevel,2}: "
                + $"{row.Count(attempt => attempt.IsWon)} of {Seeds} won, {row.Count(attempt => attempt.HasEvolution)} with an evolution, "
                + $"{row.Average(attempt => attempt.Seconds):0} s, {row.Average(attempt => attempt.Cards):0} cards");
        budgets.AtLeast("the hardest of them is won", rows.Min(row => row.Count(attempt => attempt.IsWon)), 2, $"times of {Seeds}");
    }

    static Attempt Play(int land, RobotNameType robot, int seed)
    {
        using var player = new Veteran(seed);
        return player.Try(land, robot);
    }

    sealed class Veteran(int seed) : Player(seed)
    {
        public Attempt Try(int land, RobotNameType robot)
        {
            for (int level = 1; level < Levels[land]; level++) Controller<RobotsModelController>().IncreaseRobotLevel();
            for (int opened = 0; opened < land; opened++) Controller<LandsModelController>().OpenNewLand();
            EnterBattle(Manager<LandsManager>().GetLandsData()[land].LocationId, robot);
            return Fight(Skill.Practised);
        }
    }
}
