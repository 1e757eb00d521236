using Game;
using static Game.ServiceLocator;

namespace Benchmarks;

/// <summary>What the garage gives for nothing to a player who is there around the clock, and to one who sets his clock back.</summary>
sealed class GreedBenchmark : IBenchmark
{
    /// <summary>The shortest wait of the garage, that of the advertisements and the free chest.</summary>
    static readonly TimeSpan Pause = TimeSpan.FromMinutes(30);

    const int VisitsADay = 48, VisitsUntilMidnight = 24;

    /// <summary>A quarter above what he gets. Whoever lifts one should know what the lands pay beside it.</summary>
    static readonly Haul MostADay = new(Coins: 22_000, Gems: 900, Energy: 125, Keys: 40, Cards: 1650, Items: 85);

    /// <summary>So many victories in his newest land may a whole day of gifts be worth.</summary>
    const double MostVictories = 3;

    public string Name => "greed";

    public void Run(Budgets budgets)
    {
        JudgeDay(budgets);
        JudgeLateDay(budgets);
    }

    static void JudgeDay(Budgets budgets)
    {
        using var player = new GreedyPlayer();
        Report($"the first visit with {GreedyPlayer.LandsWon} lands won", player.Visit(), player);
        Console.WriteLine($"he was in {string.Join(", ", player.Seen.Order())}");

        var day = SpendDay(player);
        Report("the 24 hours after it", day, player);
        foreach (var (got, most) in day.Amounts.Zip(MostADay.Amounts)) budgets.AtMost("free in a day", got.Amount, most.Amount, got.Name);
        budgets.AtMost("its coins are those of",
            (double)day.Coins / PayOfVictory(GreedyPlayer.LandsWon, EarnedReward.Coins), MostVictories, "victories");
        budgets.Summary.Add(("Free in a day", $"{day}"));

        var cheated = player.TurnClockBackAndForth();
        Report("with the clock set back and right again", cheated, player);
        budgets.AtMost("for turning the clock", cheated.Amounts.Sum(of => of.Amount), 0, "things");

        cheated = player.TurnClockForthAndBack();
        Report("with the clock set ahead, back, and ahead again", cheated, player);
        budgets.AtMost("for turning it again", cheated.Amounts.Sum(of => of.Amount), 0, "things");
    }

    /// <summary>Once there is only the Rift, which pays in gems more than in coins.</summary>
    static void JudgeLateDay(Budgets budgets)
    {
        int lands = LandLevels.ByLocation.Count;
        using var player = new GreedyPlayer(lands);
        Report($"the first visit with all {lands} lands won", player.Visit(), player);
        var day = SpendDay(player);
        Report("the 24 hours after it", day, player);
        var pack = GetManager<BalanceManager>().Config.CoinPacks[^1];
        double coinsPerGem = (double)pack.CoinUnits * GetManager<BalanceManager>().GetCoinUnit() / pack.Price;
        budgets.AtMost("in the Rift a day of gifts is worth", (day.Coins + day.Gems * coinsPerGem)
            / (PayOfVictory(lands, EarnedReward.Coins) + PayOfVictory(lands, EarnedReward.Gems) * coinsPerGem), MostVictories, "victories");
    }

    /// <summary>With the reward doubled, as anyone has it who takes all gifts.</summary>
    static int PayOfVictory(int land, EarnedReward type) => 2 * GetManager<LandsManager>().All[land].PayOf(type);

    // From noon to noon.
    static Haul SpendDay(GreedyPlayer player)
    {
        Haul day = default;
        for (int visit = 1; visit < VisitsADay; visit++)
        {
            if (visit == VisitsUntilMidnight) player.SeeMidnightOnChainPage();
            else player.MoveClock(Pause);
            day += player.Visit(everywhere: visit == VisitsUntilMidnight);
        }
        player.MoveClock(Pause);
        return day + player.RestartWhileItPays();
    }

    static void Report(string when, Haul haul, GreedyPlayer player)
    {
        Console.WriteLine($"{when}: {haul}");
        foreach (var (place, share) in player.Sources.OrderByDescending(source => source.Value.Coins)) Console.WriteLine($"  {place}: {share}");
        player.Sources.Clear();
    }
}
