/*
 * Tests what must outlast a session: battle totals, the daily key, daily offers, stored dates and
 * the timers of offers. Most tests change state, then restart the game, kill it or move the clock,
 * and read the state back. A plain restart and a kill differ in the chance to save, so the tests
 * of keys and marks use the kill.
 */
using System.Globalization;

namespace Game.Tests;

public class ProgressTests : GameTest
{
    /// <summary>
    /// Looked up at each use, so after a restart it yields the manager of the new run and not the
    /// old one.
    /// </summary>
    static DailyOffersManager Daily => Manager<DailyOffersManager>();

    [Fact]
    public void Finished_battles_are_counted_reported_and_kept_and_only_wins_are_announced()
    {
        List<bool> victories = [];
        var level = Controller<LoadedLevelModelController>();
        level.SetLevelData(new() { LocationId = "forest", MadnessMode = true, RobotTypeIndex = 2, RobotLevel = 9 });
        level.OnVictory.Add(victories.Add);

        ProgressManager.FinishBattle(isWin: false, xpLevel: 3);
        Assert.Empty(victories);
        ProgressManager.FinishBattle(isWin: true, xpLevel: 12);
        Assert.Equal([true], victories);

        var reports = ((AnalyticsJournal)Manager<AnalyticsManager>().Services)[AnalyticsService.Game];
        // The second battle's report already holds both totals, so the loss before it must have
        // been counted as a battle but not as a win.
        Assert.Equal("GameLevelCompleted GameLevel=forest DifficultyMode=insanityMode IsCompleted=Win UsedRobot=Jackie RobotLevel=9 "
            + "WinCount=1 BattleCount=2 XpLevel=12", $"{reports.Last(report => report.Name == "GameLevelCompleted")}");

        RestartGame();
        var totals = Controller<PlayerProgressionModelController>().GetProgressionData();
        Assert.Equal((2, 1), (totals.BattleCount, totals.WinCount));
    }

    [Fact]
    public void Each_start_is_one_session_and_the_first_is_remembered()
    {
        var first = Clock.Utc;
        Step(2);
        // Going back to the lobby must not count as a session; only the restart makes the second.
        ReturnToLobby();
        RestartGame(whileClosed: () => WallClock.Advance(TimeSpan.FromDays(1)));
        Step(2);

        Assert.Equal(2, CustomPlayerPrefs.GetInt(GamePrefs.TOTAL_SESSIONS_COUNT));
        Assert.Equal(first, Controller<PlayerProgressionModelController>().GetProgressionData().FirstExactTime);
    }

    [Fact]
    public void Unlimited_no_ads_gives_one_silver_key_a_day()
    {
        Controller<AdModelController>().SetNoAds();
        // Each pair holds the hours passed while closed and the keys owned afterwards. A second
        // start on the same day adds none, a day later adds one, and setting the clock back two
        // days adds none.
        foreach (var (hours, keys) in ((int, int)[])[(0, 1), (0, 1), (24, 2), (-48, 2)])
        {
            RestartGame(whileClosed: () => WallClock.AdjustTime(Clock.Utc.AddHours(hours)));
            Assert.Equal(keys, ChestKeys.Of(ChestType.Silver));
        }

        // Three days pass in one go, yet only one key comes: 3 and not 5.
        WallClock.Advance(TimeSpan.FromDays(3));
        Play(2);
        Assert.Equal(3, ChestKeys.Of(ChestType.Silver));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void A_kill_neither_loses_nor_doubles_the_key_of_the_day(int framesLater)
    {
        Controller<AdModelController>().SetNoAds();
        RestartGame();
        WallClock.Advance(TimeSpan.FromDays(1));
        OffersManager.GiveKeyOfTheDay();
        Step(framesLater);

        // One key came with the restart and one with the new day. Killed at once or 30 frames
        // later, the next start must arrive at the same two.
        KillAndStartAgain();

        Assert.Equal(2, ChestKeys.Of(ChestType.Silver));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_mark_is_not_saved_while_its_reward_is_still_on_its_way(bool arrives)
    {
        // Stands for a reward still on its way. If the purchase mark were saved before it arrives,
        // a kill would leave the offer spent and the player without the key, so both must survive
        // or neither.
        var reward = new PendingGrant(Daily, () => ChestKeys.Add(ChestType.Gold));
        Daily.MarkOfferAsPurchased(0, isEquipment: true);
        Play(1);
        if (arrives) reward.Give();
        Play(1);

        KillAndStartAgain();

        Assert.Equal((arrives, arrives), (Daily.IsOfferPurchased(0, true), ChestKeys.Of(ChestType.Gold) == 1));
    }

    [Fact]
    public void A_robot_offer_expires_once_at_midnight_and_a_discount_ends()
    {
        List<RobotNameType> expired = [];
        var ads = Controller<AdModelController>();
        Controller<RobotOffersModelController>().GetRobotOffer(RobotNameType.Dred);
        for (int closes = 0; closes < 3; closes++) ads.IncrementNoAdsPopupCloseCount();
        Play(2);
        Assert.True(ads.IsDiscountActive());

        OffersManager.OnRobotTimerExpired.Add(expired.Add);
        WallClock.Advance(TimeSpan.FromDays(1));
        Play(3);
        // Both uses of expired.Add make equal delegates, so the handler added above can be found
        // and removed.
        OffersManager.OnRobotTimerExpired.Remove(expired.Add);

        Assert.Single(expired, RobotNameType.Dred);
        Assert.Equal(0, ads.GetAdData().NoAdsPopupCloseCount);
    }

    [Fact]
    public void Daily_offers_survive_a_restart_in_another_culture()
    {
        var date = new DateTime(2026, 3, 4, 9, 30, 0);
        DailyOffersManager.SaveDailyOffers(new() { robotOffers = [new() { robotType = RobotNameType.Miner, cardsCount = 5 }] });
        DailyOffersManager.SetLastOfferDate(date);
        Daily.MarkOfferAsPurchased(2, isEquipment: false);
        Restart(options => options with { SystemCulture = new CultureInfo("ru-RU") });

        // A new instance has to read the purchases back from storage; the same index is kept apart
        // for robots and equipment.
        var offers = new DailyOffersManager();
        Assert.Equal(RobotNameType.Miner, Assert.Single(DailyOffersManager.LoadDailyOffers().robotOffers).robotType);
        Assert.Equal(date, DailyOffersManager.GetLastOfferDate());
        Assert.Equal((true, false), (offers.IsOfferPurchased(2, false), offers.IsOfferPurchased(2, true)));

        Preferences.SetString("LastOfferDate", "04.03.2026 9:30:00");
        Assert.Equal(date, DailyOffersManager.GetLastOfferDate());
    }

    [Theory]
    [InlineData("ru-RU", "09.03.2026 11:00:00")]
    [InlineData("de-DE", "09.03.2026 11:00:00")]
    [InlineData("en-GB", "09/03/2026 11:00:00")]
    [InlineData("en-US", "3/9/2026 11:00:00 AM")]
    [InlineData("ru-RU", "2026-03-09T11:00:00.0000000 Utc")]
    public void A_date_that_an_old_version_wrote_is_read_as_its_region_writes_it(string region, string text)
    {
        Restart(options => options with { SystemCulture = new CultureInfo(region) });
        Preferences.SetString("OldDate", text);
        // Every row means 9 March: the day comes first except in en-US, and the last row is the
        // region-free form, which must be read under a foreign culture too.
        Assert.Contains(new DateTime(2026, 3, 9, 11, 0, 0), StoredDates.InPreferences().Select(date => date.Utc));
    }

    [Theory]
    [InlineData("never", "{ torn")]
    [InlineData("9999-12-31T23:59:59", """{"equipmentOffers":[{"priceInCoins":-500}]}""")]
    public void Damaged_preferences_fall_back(string offerDate, string offers)
    {
        Preferences.SetString(GamePrefs.TALENTS_BOOSTER_CURRENT_TALENTS, "3,x,,99, 5");
        Preferences.SetString("LastOfferDate", offerDate);
        Preferences.SetString("DailyOffersData", offers);

        // Only 3 and 5 survive; the letter, the gap and the unknown 99 are skipped without losing
        // the rest.
        Assert.Equal([TalentType.RobotHeal, TalentType.RobotCritDamage], TalentOffers.TalentsBoosterCurrentTalents);
        Assert.Equal(DateTime.MinValue, DailyOffersManager.GetLastOfferDate());
        Assert.Empty(DailyOffersManager.LoadDailyOffers().equipmentOffers);
    }

    [Theory]
    [InlineData(true, false, 2, true)]
    [InlineData(true, false, 1, false)]
    [InlineData(true, true, 2, false)]
    [InlineData(false, false, 2, false)]
    public void The_seven_days_popup_is_due_while_an_unlocked_day_holds_its_reward(bool active, bool completed, int lastDay, bool due)
    {
        var days = Controller<SevenDaysModelController>();
        var (week, status) = (Manager<SevenDaysManager>(), days.GetStatusData());
        // Days are unlocked counting from 1 but collected counting from 0. With lastDay = 2,
        // collecting reward 0 leaves one waiting; with lastDay = 1 nothing is left.
        week.SetDayUnlocked(lastDay);
        (status.IsActive, status.IsAllDaysCompleted) = (active, completed);
        days.SetUnlockRewardCollected(0);
        Assert.Equal(due, week.ShouldShowSevenDaysDailyPopup);
    }

    [Fact]
    public void A_piggy_bank_is_full_from_its_share_of_the_offer_until_it_expires()
    {
        var (wallet, banks) = (Controller<CurrenciesModelController>(), Controller<PiggyBankModelController>());
        // Stops one coin short of full, with three saved per coin. For an offer of 100, 33 coins
        // make 99 and one more makes 102; for gems, at two each, 49 make 98 and one more makes
        // 100.
        wallet.AddCoins((Manager<BalanceManager>().PiggyOfferOfGolds - 1) / 3);
        wallet.AddGems((Manager<BalanceManager>().PiggyOfferOfGems - 1) / 2);
        Assert.False(banks.IsCoinsPiggyFull() || banks.IsGemsPiggyFull());

        wallet.AddCoins(1);
        wallet.AddGems(1);
        Assert.True(banks.IsCoinsPiggyFull() && banks.IsGemsPiggyFull());

        WallClock.Advance(TimeSpan.FromDays(1));
        Assert.False(banks.IsCoinsPiggyFull() || banks.IsGemsPiggyFull());
    }
}
