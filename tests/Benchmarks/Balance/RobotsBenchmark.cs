using Content;
using Game;

namespace Benchmarks;

/// <summary>Can every robot finish the game, does a rarer one take less damage, and has each a land where none of its rarity is better?</summary>
/// <remarks>
/// A practised player tries each land with each, all with the same stars. Rocky is the only one in the first lands, so he need not be the
/// best anywhere else. CORVALT_LANDS="city inferno-2" and CORVALT_ROBOTS="Dred Alfa" name some, CORVALT_RUNS the runs.
/// </remarks>
sealed class RobotsBenchmark : IBenchmark
{
    const int LateLands = 4;

    static readonly string lastLand = LandLevels.ByLocation.Keys.Last();

    public string Name => "robots";

    static RobotsModelController Robots => PlayerProfile.GetModelController<RobotsModelController>();

    public void Run(Budgets budgets)
    {
        string[] lands = Tool.Words("CORVALT_LANDS").Choose(LandLevels.ByLocation.Keys);
        int runs = Tool.Numbers("CORVALT_RUNS", 6)[0];
        RobotNameType[] robots =
            [.. Tool.Words("CORVALT_ROBOTS").Choose(RobotTemplates.All.Select(robot => $"{robot}")).Select(Enum.Parse<RobotNameType>)];
        var trials =
            from land in lands
            from robot in robots
            from seed in Enumerable.Range(1, runs)
            select new LandTrial(land, Style.Dodges, seed, robot);
        var results = Workers.Do(this, [.. trials], Play);
        var done = results.ToLookup(run => (run.Job.Land, run.Job.Robot), run => run.Result.Log);
        var rarities = results.DistinctBy(run => run.Job.Robot).GroupBy(run => run.Result.Rarity, run => run.Job.Robot)
            .OrderBy(robots => robots.Key).ToList();

        Console.WriteLine($"\ndamage taken, in robots{string.Concat(robots.Select(robot => $"{robot,9}"))}");
        foreach (string land in lands)
            Console.WriteLine($"{land,-24}{string.Concat(robots.Select(robot => $"{Harm(land, robot),9:0.00}"))}");

        foreach (var (common, rare) in rarities.Zip(rarities.Skip(1)))
            budgets.AtLeast($"the best {common.Key} robot takes of the worst {rare.Key} one's damage", common.Min(Share) / rare.Max(Share), 1, "times");
        foreach (var rivals in rarities)
            foreach (var robot in rivals.Except([RobotNameType.Rocky]))
                budgets.AtLeast($"{robot} is the best of its rarity in", lands.Count(land => rivals.MinBy(it => Harm(land, it)) == robot), 1, "lands");
        if (lands.Contains(lastLand))
            budgets.AtLeast("the weakest robot wins the last land", robots.Min(robot => done[(lastLand, robot)].Count(run => run.IsWon)),
                runs / 3, $"times of {runs}");
        var late = LandLevels.ByLocation.Keys.TakeLast(LateLands).Intersect(lands).ToList();
        if (late.Count > 0)
            budgets.AtLeast("the weakest robot wins in the late lands",
                robots.Min(robot => late.Average(land => done[(land, robot)].Average(run => run.IsWon ? 100.0 : 0))), 20, "%");

        double Harm(string land, RobotNameType robot) => done[(land, robot)].Average(run => run.Harm.Sum());

        // A share of what all robots take there, so that each land counts the same.
        double Share(RobotNameType robot) => lands.Average(land => Harm(land, robot) / robots.Average(other => Harm(land, other)));
    }

    static Result Play(LandTrial trial)
    {
        RarityType rarity = default;
        var log = (trial with
        {
            Prepare = () =>
            {
                rarity = ServiceLocator.GetManager<VehicleManager>().GetRarity(trial.Robot);
                Robots.IncreaseAbilityStars(trial.Robot, Robots.GetUnlockedAbilityStars(RobotNameType.Rocky) - Robots.GetUnlockedAbilityStars(trial.Robot));
            },
        }).Play();
        return new(log, rarity);
    }

    sealed record Result(RunLog Log, RarityType Rarity);
}
