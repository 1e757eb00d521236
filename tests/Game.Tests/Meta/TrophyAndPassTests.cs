/*
 * Covers the trophy road, the island pass and the escort pass: which step a trophy count reaches,
 * what waits to be collected, and what is kept after a restart. The tests write progress through
 * the controllers or old preference keys, restart where saving matters, and compare the
 * remaining-reward counts that the managers announce.
 */
namespace Game.Tests;

public class TrophyAndPassTests : MetaTest
{
    /// <summary>
    /// The steps lie at 10, 100 and 300, and a step counts as soon as its number is met: 99
    /// trophies give level 1, 100 give level 2. Before the first step the range starts at 0, and at
    /// the end both bounds are 300.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 0, 10, TrophyRoadState.BeforeFirstStep)]
    [InlineData(99, 1, 10, 100, TrophyRoadState.OnTheWay)]
    [InlineData(100, 2, 100, 300, TrophyRoadState.OnTheWay)]
    [InlineData(300, 3, 300, 300, TrophyRoadState.Finished)]
    public void The_level_is_the_number_of_steps_reached(int trophies, int level, int min, int max, TrophyRoadState state) => Assert.Equal(
        new(level, min, max, state), TrophyStanding.Of(trophies, [new(10, default, 1), new(100, default, 1), new(300, default, 1)]));

    [Fact]
    public void An_earlier_version_s_road_and_calendar_are_taken_over_once()
    {
        CustomPlayerPrefs.SetInt("path_to_frame_count", 31);
        CustomPlayerPrefs.SetInt("reward_recieved0", 1);
        CustomPlayerPrefs.SetInt("reward_recieved2", 1);
        CustomPlayerPrefs.SetInt("total_gifts_received", 5);
        RestartGame();
        // Collected after the takeover. If the second restart read the old keys again, this step
        // could be lost.
        Road.CollectPathToFameElement(1);
        RestartGame();

        List<int> heard = [];
        Trophies.OnRemainingRewardAmountChanged.Add(heard.Add);
        Trophies.UpdateReceivedRewardCount();
        Trophies.CollectReward();
        // With 31 trophies four steps are reached. Steps 0 and 2 come from the old keys and 1 was
        // collected here, so one waits, and none after collecting.
        Assert.Equal([1, 0], heard);
        Assert.Equal((5, 25, 45),
            (TrophyManager.LevelNumberOfPathToFame, TrophyManager.MinNumberOfProgressbarPathToFame, TrophyManager.MaxNumberOfProgressbarPathToFame));
        // Five gifts were received and days are counted from 0, so day 5 is next.
        Assert.True(Controller<MonthRewardsModelController>().CanCollectDayReward(5));
    }

    [Fact]
    public void Steps_collected_on_a_longer_way_stay_collected_and_the_new_ones_wait()
    {
        const int Collected = 12;
        // Enough trophies for two steps beyond the collected ones: 0 to 13 are reached, 0 to 11
        // are collected, so 12 and 13 wait.
        Road.SetTrophies(Trophies.GetSquadData()[Collected + 1].TrophyCount);
        for (int step = 0; step < Collected; step++) Road.CollectPathToFameElement(step);
        (TrophyManager.LevelNumberOfPathToFame, TrophyManager.MaxNumberOfProgressbarPathToFame) = (Collected + 1, Road.TrophyCount + 100);
        RestartGame();
        Assert.Equal([Collected, Collected + 1], Trophies.GetWaitingSteps());
        // The level number is one above the steps reached: 14 are reached, which gives 15 in place
        // of the 13 stored before the restart.
        Assert.Equal(Collected + 3, TrophyManager.LevelNumberOfPathToFame);
    }

    [Fact]
    public void The_island_pass_counts_what_waits_on_the_tracks_that_the_player_has()
    {
        Road.AddTrophies(15);
        var entry = IslandPass.GetPassEntries()[1];
        entry.IsFreeCollected = true;
        IslandPass.UpdatePassProgress(entry);
        entry.IsEpicCollected = true;
        IslandPass.UpdatePassProgress(entry);
        // No reward belongs to this level. It is stored, which makes the progress count 2, but
        // must not add to what waits.
        IslandPass.UpdatePassProgress(new(level: 999, default, default, default));
        RestartGame();

        List<int> heard = [];
        IslandPass.OnRemainingRewardAmountChanged.Add(heard.Add);
        IslandPass.UpdateReceivedRewardCount();
        IslandPass.SetEpicPassBought(true);
        IslandPass.UpdateReceivedRewardCount();
        IslandPass.SetGoldenPassBought(true);
        IslandPass.UpdateReceivedRewardCount();
        // The numbers fit three levels reached. The free track has one collected and two waiting;
        // the epic track adds two more, and the untouched golden track three.
        Assert.Equal([2, 4, 7], heard);
        Assert.Equal(2, Controller<IslandPassModelController>().GetPassProgress().Count);
    }

    [Fact]
    public void The_escort_pass_keeps_only_what_is_handed_back()
    {
        var entries = Manager<EscortPassManager>().GetPassEntries();
        // Two entries are marked but only one is handed back. A fresh list must show stage 2
        // alone, so marking an entry does not by itself change the saved progress.
        entries[1].IsPassCollected = entries[2].IsPassCollected = true;
        Manager<EscortPassManager>().UpdatePassProgress(entries[2]);
        var taken = Assert.Single(Manager<EscortPassManager>().GetPassEntries(), entry => entry.IsPassCollected);
        Assert.Equal((2, false), (taken.Stage, taken.IsFreeCollected));
    }
}
