/*
 * Plays the monthly gift calendar through its lobby button and popup, moving the test's wall clock
 * to make days pass. The tests compare three things: the balances and chest keys, the count of
 * gifts received, and the mark on the lobby button that shows a gift is waiting. Some write
 * straight into the calendar's data to begin at a later day, and mark it dirty where a restart has
 * to find the change. Where the popup is to open by itself, the switch for it is set before the
 * restart or the change of screen that triggers it.
 */
namespace Screens.Tests;

public class CalendarTests : GameTest
{
    static readonly TimeSpan Day = TimeSpan.FromDays(1);

    /// <summary>
    /// Gives the lobby time to settle before a test presses anything.
    /// </summary>
    public CalendarTests() => Play(1.5f);

    static MonthRewardsData Calendar => Controller<MonthRewardsModelController>().GetData();
    static bool IsLit => LobbyMark("lobby.calendar").Object.Active;
    static bool IsOpen => GUIManager.IsPopupOpen(PopupType.RewardMonthPopup);
    static long Gems => Till.Balance(Currency.Gems);

    [Fact]
    public void Every_gift_shown_comes_once_in_a_month_with_missed_days_and_the_last_is_Jackie()
    {
        // A running total of what should be owned. Each day adds its gift once, so a gift that is
        // lost or paid twice shows up on that same day.
        var expected = Holdings();
        for (int day = 0; day < 27; day++)
        {
            // Its coins finish missions, and those would greet him too.
            Manager<MissionManager>().CompletionConfig = null;
            Assert.True(IsLit);
            Do("lobby.calendar");
            var cell = Objects.All<CollectableMonthRewardView>().Single(view => view.Button.Interactable);
            var (type, amount) = Manager<MonthRewardManager>().GetDayReward(day);
            // Coin gifts grow with the day: the first day is worth three times coin unit 1, the
            // second three times unit 4, the third three times unit 7. For coins this replaces the
            // amount from the table.
            if (type == EarnedReward.Coins) amount = 3 * Manager<CoinUnitManager>().GetCoinUnit(3 * day + 1);
            Assert.Equal((day, $"×{CountConverter.ToText(amount)}"), (cell.Index, cell.Text.Text));
            expected[type] += amount;

            // The cell is collected again right after the button has taken the gift, and this
            // second attempt must add nothing.
            Press("price.take");
            cell.Collect();
            Play(0.5f);
            if (day == 3) KillAndTakeWhatIsLeft();
            CloseAll();
            Play(0.3f);
            Assert.Equal(expected, Holdings());
            Assert.False(IsLit);
            // On days 0, 4, 8 and so on three days pass instead of one. The next gift is still the
            // next in order, so missed days cost nothing.
            WallClock.Advance(day % 4 == 0 ? 3 * Day : Day);
            Play(0.3f);
        }

        // The 28th gift is the robot with 10 cards. It leaves the other holdings as they were, and
        // the count goes back to 0 for a new month while the popup stays open.
        Do("lobby.calendar");
        Do("price.take");
        Play(1.5f);
        Press("Claim");
        Play(3);
        var garage = Manager<VehicleManager>();
        Assert.Equal((true, 10), (garage.IsRobotUnlocked(RobotNameType.Jackie), garage.GetRobotCardsAmount(RobotNameType.Jackie)));
        Assert.Equal(expected, Holdings());
        Assert.Equal((true, 0), (IsOpen, Calendar.TotalReceivedRewards));
    }

    [Fact]
    public void It_opens_by_itself_only_while_a_gift_waits_and_follows_the_turn_of_the_day()
    {
        OpensCalendar = true;
        RestartGame();
        Play(1.5f);
        long coins = Till.Balance(Currency.Coins);
        for (int press = 0; press < 3; press++)
        {
            // Through the free bonus that doubles the gifts.
            Hands.Tap(Key.Enter);
            Play(0.8f);
        }
        // The 144 coins are the first gift already doubled, and the three presses of Enter have
        // taken one gift, not more.
        Assert.Equal((1, 144), (Calendar.TotalReceivedRewards, Till.Balance(Currency.Coins) - coins));
        RestartGame();
        Play(1.5f);
        Assert.False(IsOpen);

        Do("lobby.calendar");
        // The day turns while the popup is open, and the claim button has to offer the second gift
        // without being opened anew.
        WallClock.Advance(Day);
        Play(0.1f);
        long gems = Gems;
        Assert.Contains("Claim +30", Objects.All<Label>().ConvertAll(label => label.Text));
        Do("TakeDouble");
        Assert.Equal(gems + 30, Gems);
    }

    [Theory]
    [InlineData(28)]
    [InlineData(30)]
    public void One_that_an_old_profile_left_full_begins_anew(int taken)
    {
        // Both 28 and 30 are at or past the end of the month. Either must lead to a first gift and
        // a count of 1.
        Calendar.TotalReceivedRewards = taken;
        Controller<MonthRewardsModelController>().MarkAsDirty();
        OpensCalendar = true;
        RestartGame();
        Play(1.5f);
        Do("price.take");
        Assert.Equal((1, false), (Calendar.TotalReceivedRewards, IsLit));
    }

    [Fact]
    public void A_new_level_waits_until_it_is_closed_and_a_clock_set_back_gives_nothing()
    {
        OpensCalendar = true;
        Controller<PathToFameModelController>().AddTrophies(5);
        RestartGame();
        Play(1.5f);
        Do("price.take");
        CloseAll();
        Play(4);
        // The last gift now lies two days ahead. After one more day the clock is still behind it,
        // so nothing is due. The handler is called directly because that gets past whatever state
        // the button is in.
        Calendar.LastReceivedRewardTime += 2 * Day;
        Controller<MonthRewardsModelController>().MarkAsDirty();
        WallClock.Advance(Day);
        Do("lobby.calendar");
        Objects.First<RewardMonthPopup>()!.OnGetButtonPressed();
        Assert.Equal((1, false), (Calendar.TotalReceivedRewards, IsLit));
    }

    [Fact]
    public void A_new_player_finds_it_open_and_it_leaves_with_his_first_gift()
    {
        OpensCalendar = true;
        // Without any elements on the path to fame the profile looks like that of a new player.
        Controller<PathToFameModelController>().GetPathToFameElements().Clear();
        Controller<PathToFameModelController>().MarkAsDirty();
        RestartGame();
        Play(1.5f);
        Assert.Equal((true, true), (IsOpen, IsLit));

        Press("price.take");
        Play(1.5f);
        Assert.Equal((false, false), (IsOpen, IsLit));
    }

    [Fact]
    public void One_that_waits_behind_another_popup_is_not_lost_on_the_way_through_another_screen()
    {
        OpensCalendar = true;
        CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD, true);
        // This popup covers the lobby, so the calendar has to wait. Closing it on the equipment
        // screen must not bring the calendar up there; it appears after the return to the lobby.
        GUIManager.ShowPopupOnce(PopupType.ErrorNetworkPopup);
        Play(0.5f);
        Application.CurrentGameState = GameState.Equipment;
        Play(0.5f);
        Do("Ok");
        Assert.False(IsOpen);

        Application.CurrentGameState = GameState.Lobby;
        Play(1);
        Assert.True(IsOpen);
    }

    [Fact]
    public void An_advertisement_doubles_the_gift()
    {
        // With one gift counted as received, the next is the second day's 15 gems, which the
        // advertisement turns into 30. The count still rises by one.
        Calendar.TotalReceivedRewards = 1;
        long gems = Gems;
        Do("lobby.calendar");
        Press("calendar.double");
        PlayUntil(() => Gems > gems);
        Play(1);
        Assert.Equal((gems + 30, 2), (Gems, Calendar.TotalReceivedRewards));
    }

    [Fact]
    public void The_days_to_come_show_doubled_gifts_also_when_todays_is_taken()
    {
        Do("lobby.calendar");
        Do("calendar.bonus");
        Do("Offer");
        Do("TakeDouble");
        var amounts = Objects.All<CollectableMonthRewardView>().OrderBy(view => view.Index).Select(view => view.Text).Where(text => text.IsRunning);
        // The second day gives 15 gems, so ×30 proves that the bonus reaches days that have not
        // come yet.
        Assert.Equal("×30", amounts.First().Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_where_the_days_show_single_gifts_a_note_doubles_them_and_none_for_tomorrow(bool forGood)
    {
        // Removing advertisements for good doubles the days themselves, ×30 on the second. The
        // three-hour version leaves them at ×15 and adds the note for today, which must go once
        // today's gift is taken.
        if (forGood) AdErrand.Ads.SetNoAds();
        else AdErrand.Ads.SetNoAds3H();
        Do("lobby.calendar");
        Assert.Equal((forGood ? "×30" : "×15", !forGood), (AmountOfDay2(), SaysDoubled()));
        Do("TakeDouble");
        Assert.False(SaysDoubled());

        static string AmountOfDay2() => Objects.All<CollectableMonthRewardView>().Single(view => view.Index == 1).Text.Text;
        static bool SaysDoubled() => Objects.All<Label>().Exists(label => label.Text == "All gifts ×2");
    }

    [Fact]
    public void The_bonus_doubles_the_last_day_too_and_ends_with_it()
    {
        Calendar.TotalReceivedRewards = 27;
        // With the robot already owned, the last day pays a legendary chest instead, and the bonus
        // makes it two. Taking it also uses the bonus up.
        Controller<RobotsModelController>().UnlockRobot(RobotNameType.Jackie);
        Do("lobby.calendar");
        Do("calendar.bonus");
        Do("Offer");
        Do("TakeDouble");
        Assert.Equal((2, false), (Holdings()[EarnedReward.LegendaryChest], Controller<DailyBonusModelController>().HasDailyBonusCalendar()));
    }

    /// <summary>
    /// Chests are counted by their keys. The entries cover the reward types that the calendar's
    /// first 27 days add to, since the caller indexes this dictionary by type.
    /// </summary>
    static Dictionary<EarnedReward, long> Holdings() => new()
    {
        [EarnedReward.Coins] = Till.Balance(Currency.Coins),
        [EarnedReward.Gems] = Gems,
        [EarnedReward.WoodenChest] = ChestKeys.Of(ChestType.Wood),
        [EarnedReward.SilverChest] = ChestKeys.Of(ChestType.Silver),
        [EarnedReward.GoldenChest] = ChestKeys.Of(ChestType.Gold),
        [EarnedReward.LegendaryChest] = ChestKeys.Of(ChestType.Legendary),
    };

    // The day and its gift are saved together: either both are kept, or the day waits again.
    void KillAndTakeWhatIsLeft()
    {
        // If the mark is lit after the new start, the gift was lost together with its day and is
        // taken again. If it is dark, both were kept. Either way the caller's total holds.
        KillAndStartAgain();
        Play(1.5f);
        Do("lobby.calendar");
        if (IsLit) Do("price.take");
    }

    void Do(string button)
    {
        Press(button);
        Play(0.5f);
    }

    void CloseAll()
    {
        // Another popup may lie above the calendar, so one Escape is not always enough. Three
        // tries bound the loop, and it stops as soon as the calendar is closed.
        for (int tries = 0; tries < 3 && IsOpen; tries++)
        {
            Hands.Tap(Key.Escape);
            Play(0.3f);
        }
    }
}
