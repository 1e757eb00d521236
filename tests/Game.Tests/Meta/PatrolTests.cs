/*
 * Tests the patrol, which earns coins and a card for each ten minutes: while the game is closed,
 * while it runs, and as a quick patrol of two hours.
 */
namespace Game.Tests;

public class PatrolTests : MetaTest
{
    /// <summary>What ten minutes bring on the first land, beside one card.</summary>
    static int Coins => Manager<OffersManager>().GetAutoModeGoldCount();

    static List<AutoModeRewardData> Pending => Controller<AutoModeModelController>().Rewards;

    [Theory]
    [InlineData(9, 0)]
    [InlineData(35, 3)]
    [InlineData(3 * 24 * 60, 48)]
    [InlineData(-90, 0)]
    public void Time_away_brings_a_reward_every_ten_minutes_for_eight_hours(int minutes, int rewards)
    {
        RestartGame(() => MoveClock(TimeSpan.FromMinutes(minutes)));
        // A second start with no time away must not add the same rewards again.
        RestartGame();
        Assert.Equal((rewards * Coins, rewards), Totals(Pending));
        // Rewards pile up in one entry per robot, so 48 rewards do not make 48 entries.
        Assert.Equal(Pending.Count, Pending.DistinctBy(reward => reward.robotNameType).Count());
        Assert.Equal(rewards == 48, Patrol.IsTimerAtMaximum());
    }

    [Fact]
    public void Spare_minutes_count_towards_a_reward_that_comes_while_playing()
    {
        RestartGame(() => MoveClock(TimeSpan.FromMinutes(35)));
        int heard = 0;
        Patrol.OnRewardAdded.Add(() => heard++);
        // 35 minutes gave three rewards and left five over; five more complete the fourth, which
        // is the only one announced.
        MoveClock(TimeSpan.FromMinutes(5));
        Play(130, frameTime: 0.1f);
        Assert.Equal(((4 * Coins, 4), 1), (Totals(Pending), heard));
    }

    [Fact]
    public void A_quick_patrol_brings_two_hours_and_leaves_the_running_one_alone()
    {
        RestartGame(() => MoveClock(TimeSpan.FromMinutes(10)));
        long coins = Wallet.CoinsAmount;
        int cards = AllCards();
        Patrol.CollectRewardsFromList(Patrol.GenerateRewardsFor2Hours());
        // Two hours are twelve rewards, paid straight to the player. The running patrol keeps its
        // one pending reward and its ten minutes.
        Assert.Equal((coins + 12 * Coins, cards + 12), (Wallet.CoinsAmount, AllCards()));
        Assert.Equal(((Coins, 1), TimeSpan.FromMinutes(10)), (Totals(Pending), Patrol.GetMaxElapsedTime()));

        static int AllCards() => Vehicles.Looks.Sum(robot => Vehicles.GetRobotCardsAmount(robot.RobotNameType));
    }

    static (int Coins, int Cards) Totals(List<AutoModeRewardData> rewards) => (
        rewards.Where(reward => reward.rewardType == OfferedReward.Coins).Sum(reward => reward.count),
        rewards.Where(reward => Patrol.IsRobotRewardType(reward.rewardType)).Sum(reward => reward.count));
}
