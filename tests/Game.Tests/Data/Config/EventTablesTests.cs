/*
 * Checks how event tables turn their raw entries into rewards, tasks and pass records. Each test
 * builds a small config in code, so the expected numbers follow from the entries beside them.
 * Entries are put out of order, doubled or out of range on purpose, to show which one wins.
 */
using static Game.EarnedReward;

namespace Game.Tests;

public class EventTablesTests : EngineTest
{
    /// <summary>
    /// The amount is 100 + 20 * (7 / divider), the division cut towards zero: 7 / 2 gives 3 and so
    /// 160, 7 / -3 gives -2 and so 60. A divider of 0 leaves the base amount.
    /// </summary>
    [Theory]
    [InlineData(2, 160)]
    [InlineData(-3, 60)]
    [InlineData(0, 100)]
    public void A_milestone_grows_in_whole_steps_with_the_land(int divider, int amount)
    {
        var prize = new DynamicRewardDecorator { BaseAmount = 100, Multiplier = 20, Divider = divider };
        prize.SetDynamicValue(7);
        Assert.Equal(amount, prize.Amount);
    }

    [Theory]
    [InlineData(4, SilverChest)]
    [InlineData(5, LegendaryChest)]
    public void The_bar_rises_by_points_and_its_chest_turns_legendary_at_the_threshold(int land, EarnedReward chest)
    {
        // The 100 stands before the 40, and both chests ask for 40 points; the result is sorted by
        // points and holds one chest. With no base and factors of 1, each amount equals the land.
        var week = new RewardContainer
        {
            CompletionRewards = [Prize(100, Gems), Prize(40, Coins)],
            ChestRewards = [Prize(40, SilverChest), Prize(40, LegendaryChest)],
        };
        // The week is the middle container, so a wrong index would meet an empty one.
        var config = new MissionCompletionConfig { LegendaryThreshold = 5, Containers = [new(), week, new()] };

        Assert.Equal(
            [new(40, 0, Coins, land), new(40, 0, chest, land), new(100, 0, Gems, land)],
            config.GetProgressValues(land, UpdateMissionType.Week));

        static DynamicRewardDecorator Prize(int points, EarnedReward type) =>
            new() { RequiredPoints = points, Type = type, Multiplier = 1, Divider = 1 };
    }

    [Fact]
    public void Days_outside_the_seven_have_no_tasks_and_no_gift()
    {
        var config = new SevenDaysConfig
        {
            Day7Tasks = [new() { TaskId = "last" }],
            Day1Tasks = [new() { TaskId = "first" }],
            DayUnlockRewards = [Gift(3, 10), Gift(0, 20), Gift(3, 30)],
        };

        Assert.Equal(["first", "last"], config.GetAllTasks().Select(task => task.TaskId));
        Assert.Empty(config.GetTasksForDay(0).Concat(config.GetTasksForDay(8)));
        // Day 0 has an entry and is still refused, day 2 has none, and day 3 takes the earlier 10
        // rather than 30.
        Assert.Equal([null, null, 10], new[] { 0, 2, 3 }.Select(day => config.GetDayUnlockReward(day)?.RewardAmount));
        Assert.Null(config.GetProgressValue(-1));

        static SevenDaysDayUnlockReward Gift(int day, int amount) => new(day, SevenDaysRewardType.Coins, amount, default);
    }

    [Fact]
    public void Copies_of_pass_entries_keep_every_track_apart()
    {
        // The rewards differ and one flag alone is set, so a copy that swapped two tracks would
        // not match.
        var level = new IslandPassEntryData(3, new(Coins, 1), new(Gems, 2), new(Coins, 3)) { IsGoldenCollected = true };
        var stage = new EscortPassEntryData(2, Gems, 10, 20) { IsPassCollected = true };

        Assert.Equivalent(level, new IslandPassEntryData(level));
        Assert.Equivalent(stage, new EscortPassEntryData(stage));
    }
}
