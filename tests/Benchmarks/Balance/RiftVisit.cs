using Content;
using Game;

namespace Benchmarks;

/// <summary>
/// A battle in the Rift of a profile that has just won the last land. Only its level differs, so it tells whether a level is worth its coins,
/// and whether the bosses keep up with it. At one level every robot comes.
/// </summary>
static class RiftVisit
{
    const int Stars = 2, Talents = 24;

    /// <summary>So many victories more of a hundred at a lower level are no longer luck.</summary>
    const double Luck = 10;

    /// <summary>So many levels higher, a robot must also keep more of its health.</summary>
    const int Climb = 10;

    /// <summary>Seconds for which a boss should stand under fire.</summary>
    const double ShortestBoss = 15, LongestBoss = 60;

    /// <summary>The level of the first who come. There only the bosses are judged.</summary>
    const int FirstVisits = 25;

    /// <summary>There every robot wins at least a quarter.</summary>
    const double LeastVictories = 25;

    /// <summary>The level of who has just won the last land.</summary>
    static readonly int levelOfAll = LandLevels.ByLocation.Values.Last();

    /// <summary>The best robot at each level, and all of them at one.</summary>
    public static readonly IReadOnlyList<(RobotNameType Robot, int Level)> Guests =
    [
        .. new[] { FirstVisits, 28, 31, 34, 37, 40, 50 }.Select(level => (LandLevels.RobotFor(LandLevels.ByLocation.Keys.Last()), level)),
        .. RobotTemplates.All.Select(robot => (robot, levelOfAll)),
    ];

    /// <summary>The lands that the Rift draws.</summary>
    public static readonly IReadOnlyList<string> Places = [.. LandLevels.ByLocation.Keys.Skip(3)];

    public static Attempt Play(string place, RobotNameType robot, int level, int seed)
    {
        using var visitor = new Visitor(seed);
        return visitor.Visit(place, robot, level);
    }

    /// <summary>A victory counts with the least health that it left, and a defeat as none.</summary>
    public static void Judge(Budgets budgets, List<Attempt> visits)
    {
        foreach (var robot in visits.Where(visit => visit.RobotLevel == levelOfAll).GroupBy(visit => visit.Robot))
            budgets.AtLeast($"the Rift is won by {robot.Key}", 100.0 * robot.Count(visit => visit.IsWon) / robot.Count(), LeastVictories, "%");
        var levels = visits.Where(visit => visit.RobotLevel != levelOfAll).GroupBy(visit => visit.RobotLevel).OrderBy(level => level.Key)
            .Select(level => (Level: level.Key, Won: 100.0 * level.Count(visit => visit.IsWon) / level.Count(),
                Health: 100.0 * level.Average(visit => visit.IsWon ? visit.LeastHealth : 0), Visits: level.ToList())).ToList();
        Console.WriteLine();
        foreach (var (level, won, health, of) in levels)
            Console.WriteLine($"Rift at level {level}: won {won:0} % of {of.Count}, health {health:0} %; "
                + string.Join(", ", of.GroupBy(visit => visit.Outing.Place).Select(place =>
                    $"{place.Key} {string.Join(' ', place.Select(visit => visit.IsWon ? $"{100 * visit.LeastHealth:0}" : $"lost {visit.Seconds:0} s"))}")));
        foreach (var (level, _, _, of) in levels) JudgeBosses(budgets, level, of);
        levels.RemoveAll(level => level.Level == FirstVisits);
        foreach (var (i, (level, won, health, _)) in levels.Index().Skip(1))
        {
            budgets.AtLeast($"the Rift is won at level {level}", won, levels.Take(i).Max(lower => lower.Won) - Luck, "%");
            if (levels.FindAll(lower => lower.Level <= level - Climb) is [_, ..] lowest)
                budgets.AtLeast($"its least health at level {level}", health, lowest.Max(lower => lower.Health), "%");
        }
    }

    static void JudgeBosses(Budgets budgets, int level, List<Attempt> visits)
    {
        var bosses = visits.Where(visit => visit.BossSeconds is not null).GroupBy(visit => visit.Outing.Place)
            .Select(place => (Place: place.Key, Seconds: place.Average(visit => visit.BossSeconds!.Value))).ToList();
        if (bosses.Count == 0) return;
        Console.WriteLine($"bosses at level {level}: {string.Join(", ", bosses.Select(boss => $"{boss.Place} {boss.Seconds:0} s"))}");
        budgets.AtLeast("the first to fall lasts", bosses.Min(boss => boss.Seconds), ShortestBoss, "s");
        budgets.AtMost("the last to fall lasts", bosses.Max(boss => boss.Seconds), LongestBoss, "s");
    }

    sealed class Visitor(int seed) : Player(seed)
    {
        public Attempt Visit(string place, RobotNameType robot, int level)
        {
            var (robots, lands) = (Controller<RobotsModelController>(), Controller<LandsModelController>());
            while (robots.GetGlobalLevel() < level) robots.IncreaseRobotLevel();
            foreach (string _ in LandLevels.ByLocation.Keys) lands.OpenNewLand();
            robots.IncreaseAbilityStars(robot, Stars);
            TalentType[] liked = [TalentType.RobotDamage, TalentType.RobotHealth, TalentType.AbilityDamage];
            for (int i = 0; i < Talents; i++) TalentsManager.ChangeLevel(liked[i % liked.Length], 1);
            LandLevels.Wear(RarityType.Epic, isSet: true);
            CurrentRun.Controller.IsRandomLocation = true;
            EnterBattle(place, robot);
            var visit = Fight(Skill.Practised) with { Outing = new(Mode.Rift, place) };
            Console.Error.WriteLine($"{robot} in the Rift at level {level}, {place}: {(visit.IsWon ? $"won with {100 * visit.LeastHealth:0} %" : "lost")} "
                + $"after {visit.Seconds:0} s, boss {visit.BossSeconds:0.0} s");
            return visit;
        }
    }
}
