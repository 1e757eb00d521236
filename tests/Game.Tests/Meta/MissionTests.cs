/*
 * Tests the missions of a day and of a week: which are drawn, what advances them and how finished
 * ones pay. A test usually reads or plants saves, causes events or moves the clock, lets
 * RefreshMissions turn the period, and reads the result. Give and Replace plant a chosen mission,
 * because a draw need not contain it.
 */
using static Game.UpdateMissionType;

namespace Game.Tests;

public class MissionTests : MetaTest
{
    static MissionContainer Pool => Missions.Config.MissionContainers[0];

    [Fact]
    public void A_period_draws_five_different_missions_that_can_be_done_and_always_the_same()
    {
        var drawn = Missions.GetMissionSaves(Day);
        var types = drawn.ConvertAll(saved => Missions.GetMissionData(saved.MissionId).MissionType);
        Assert.Equal((5, MissionType.AdViewCount), (types.Distinct().Count(), types[^1]));
        Assert.DoesNotContain(MissionType.CompleteMadness, types);

        // Clearing forces a new draw on the same day. Whole saves are compared, so the rewards
        // must recur as well as the ids.
        Missions.ClearMissionProgress();
        Missions.RefreshMissions(Day);
        Assert.Equal(drawn, Missions.GetMissionSaves(Day));
    }

    /// <summary>At the level of the first star, which a new robot lacks the cards for; where one costs days; and at the highest of all.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Where_no_level_can_be_bought_no_mission_asks_for_one(bool isAtTop)
    {
        if (isAtTop)
        {
            // With the stars bought, only the end of the level table is left as a limit. The
            // mission must already be missing with five levels still to buy.
            Robots.IncreaseAbilityStars(RobotNameType.Rocky, Vehicles.GetStarCount());
            while (Vehicles.CountLevelsToBuy() > 5) Robots.IncreaseRobotLevel();
            Assert.DoesNotContain(MissionType.UpgradeRobot, TypesOfAMonth());
        }
        while (Vehicles.CountLevelsToBuy() > 0) Robots.IncreaseRobotLevel();
        // Shows which limit stopped the loop: the end of the table, or the lack of stars somewhere
        // below it.
        Assert.Equal(isAtTop, Robots.GetGlobalLevel() == Vehicles.GetMaxLevelFromAbilitiesConfig());
        Assert.DoesNotContain(MissionType.UpgradeRobot, TypesOfAMonth());

        if (isAtTop) return;
        Vehicles.AddCards(RobotNameType.Rocky, 1000);
        Assert.Contains(MissionType.UpgradeRobot, TypesOfAMonth());

        // Thirty draws, as a single one could miss the type by luck. The spread runs the lazy
        // query at once, and the days add up over the calls.
        List<MissionType> TypesOfAMonth() => [.. Enumerable.Range(0, 30).SelectMany(_ =>
        {
            WallClock.Advance(TimeSpan.FromDays(1));
            Missions.RefreshMissions(Day);
            return Missions.GetMissionSaves(Day).Select(saved => Missions.GetMissionData(saved.MissionId).MissionType);
        })];
    }

    [Theory]
    [InlineData(MissionType.AdViewCount, 1)]
    [InlineData(MissionType.UpgradeRobot, 2)]
    [InlineData(MissionType.CollectGolds, 70)]
    [InlineData(MissionType.ClimbTheRanks, 3)]
    [InlineData(MissionType.LevelUp, 4)]
    [InlineData(MissionType.CompleteMadness, 1)]
    [InlineData(MissionType.CompleteLands, 2)]
    [InlineData(MissionType.DoPatrol, 1)]
    [InlineData(MissionType.OpenChests, 6)]
    public void Each_type_counts_its_own_event_once(MissionType type, int progress)
    {
        string id = Give(type, UpdateMissionType.Week);
        RestartGame();
        Missions.RefreshMissions(Day);

        // All these events are fired whatever the type, so a row also fails if a foreign event
        // counts. Spending 20 coins must not lower the 70 collected.
        Controller<AdModelController>().ViewAd(AdType.Interstitial);
        Robots.IncreaseRobotLevel();
        Robots.IncreaseRobotLevel();
        Wallet.AddCoins(70);
        Wallet.SpendCoins(20);
        // The first loss of 9 leaves no debt, while the later loss counts: 5 - 2 = 3 for
        // ClimbTheRanks.
        foreach (int trophies in new[] { -9, 5, -2 }) Road.AddTrophies(trophies);
        Vehicles.AddCards(RobotNameType.Dred, 4);
        Robots.RemoveRobotsCards(RobotNameType.Dred, 1);
        Controller<AutoModeModelController>().InvokeQuickPatrol();
        Controller<PlayerProgressionModelController>().OnOpenChest(ChestType.Wood, 6);
        foreach (bool madness in new[] { false, true, false })
        {
            Controller<LoadedLevelModelController>().GetLevelData().MadnessMode = madness;
            ProgressManager.FinishBattle(isWin: true, xpLevel: 1);
        }
        Assert.Equal(progress, Missions.GetMissionSave(id).Progress);
    }

    [Fact]
    public void Coins_to_collect_keep_the_unit_of_their_period_when_a_land_opens_or_the_day_turns()
    {
        string id = Give(MissionType.CollectGolds, UpdateMissionType.Week);
        // Read before the fight and the turn of the day. A target recomputed later in a larger
        // unit would let the million coins run past this figure.
        int target = Missions.GetMissionData(id).Target;
        Fight(0);
        MoveClock(TimeSpan.FromDays(1));
        Missions.RefreshMissions(Day);
        Wallet.AddCoins(1_000_000);
        Assert.Equal(target, Missions.GetMissionSave(id).Progress);
    }

    [Fact]
    public void What_is_done_after_a_turn_of_the_day_counts_for_the_new_missions_although_nobody_looked_at_them()
    {
        MoveClock(TimeSpan.FromDays(1));
        EnterBattle(BattleTest.FirstLand);
        Assert.All(Missions.GetMissionSaves(Day), saved => Assert.Equal(Day.GetStartTime(), saved.StartTime));
    }

    [Fact]
    public void Only_claimed_missions_reach_prizes_and_a_new_day_leaves_those_of_the_week_taken()
    {
        var period = UpdateMissionType.Week;
        var ids = Missions.GetMissionSaves(period).ConvertAll(saved => saved.MissionId);
        Missions.IncreaseMissionProgress(ids[..3], int.MaxValue);
        // ids[4] is unfinished, so claiming it does nothing, and ids[2] stays finished but
        // unclaimed. Two claims of 20 points make 40, which reaches prizes 0 and 1; prize 0 is
        // then marked as taken.
        foreach (string id in new[] { ids[0], ids[1], ids[4] }) Missions.CompleteMission(id);
        Missions.SetProgressRewardCollected(0, period);
        RestartGame(() => MoveClock(TimeSpan.FromDays(1)));

        Assert.Equal((40, 1), (Missions.GetProgressValue(period), Missions.GetUnclaimedMissions()));
        Assert.Equal(1, Assert.Single(Missions.GetUnclaimedProgressRewards(period)).Index);
    }

    [Fact]
    public void A_mission_pays_once_whether_it_is_claimed_or_expires_finished()
    {
        Pool.PossibleRewards[0].Type = EarnedReward.Gems;
        var ids = Missions.GetMissionSaves(Day).ConvertAll(saved => saved.MissionId);
        Missions.IncreaseMissionProgress(ids[..2], int.MaxValue);
        Missions.CompleteMission(ids[0]);
        Missions.CompleteMission(ids[0]);
        Assert.Equal(20, Wallet.GemsAmount);

        // The second finished mission was never claimed, so it is paid when its day ends: 20 + 20
        // = 40.
        MoveClock(TimeSpan.FromDays(1));
        Missions.RefreshMissions(Day);
        Assert.Equal((40, 0), (Wallet.GemsAmount, Missions.GetUnclaimedMissions()));
    }

    [Fact]
    public void Hours_without_advertisements_finish_the_missions_that_ask_for_them_at_once_and_for_good()
    {
        Controller<AdModelController>().SetNoAds3H();
        Assert.Equal(2, Missions.GetUnclaimedMissions());
        // Four hours outlast the three without advertisements, so these are back, yet both
        // finished missions must stay finished.
        MoveClock(TimeSpan.FromHours(4));
        Missions.RefreshMissions(Day);
        Assert.Equal((true, 2), (AdErrand.Ads.HasAds(), Missions.GetUnclaimedMissions()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void What_only_the_missing_advertisements_have_won_comes_without_a_page(int played)
    {
        // Each mission reaches one of them, of coins or gems.
        var prizes = Missions.GetProgressValues(Day).ConvertAll(prize => prize.GetPrize()!);
        Controller<AdModelController>().SetNoAds3H();
        Missions.RefreshMissions(Day);
        // The advertisement mission is last in the draw, so taking up to three from the front
        // leaves it to be finished by SetNoAds3H alone.
        Missions.IncreaseMissionProgress(Missions.GetMissionSaves(Day).Take(played).Select(saved => saved.MissionId), int.MaxValue);
        long before = Wallet.CoinsAmount + Wallet.GemsAmount;
        MoveClock(TimeSpan.FromDays(1));
        Missions.RefreshMissions(Day);
        // With played = 1, two missions are finished and prizes 0 and 1 are paid on expiry, but
        // only prize 0 waits to be shown; the other needed the missing advertisements.
        Assert.Equal(prizes.Take(played + 1).Sum(prize => prize.Amount), Wallet.CoinsAmount + Wallet.GemsAmount - before);
        Assert.Equal(Prizes.Merge(prizes.Take(played)), UnseenPrizes.Take());
    }

    [Fact]
    public void A_saved_mission_that_the_tables_have_lost_does_not_stop_the_start()
    {
        // The slot of the unknown id must be filled anew, so that five known missions remain.
        Replace(Missions.GetMissionSaves(Day)[0], "gone");
        RestartGame();
        Assert.Equal(5, Missions.GetMissionSaves(Day).Count(saved => saved.MissionId != "gone"));
    }

    /// <summary>Makes sure that the period holds the mission of that type.</summary>
    static string Give(MissionType type, UpdateMissionType period)
    {
        string id = Missions.Config.MissionContainers[(int)period].Missions.Single(mission => mission.MissionType == type).MissionId;
        // Slot 0 is overwritten, so a second call for the same period can push out the mission
        // that the first one planted.
        if (!Missions.GetMissionSaves(period).Exists(saved => saved.MissionId == id)) Replace(Missions.GetMissionSaves(period)[0], id);
        Missions.RefreshMissions(period);
        return id;
    }

    /// <summary>
    /// Writes the period's whole list back with one id changed; the reward, progress and start time
    /// of the old save are kept.
    /// </summary>
    static void Replace(MissionSaveData old, string id) => Controller<MissionsModelController>().SetMissionsProgress(
        Missions.GetMissionSaves(old.UpdateType).ConvertAll(saved => saved == old ? old with { MissionId = id } : saved));
}
