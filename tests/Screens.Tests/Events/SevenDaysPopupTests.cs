/*
 * Plays the seven-day event through lobby buttons and a movable clock, and checks what reaches the
 * wallet, the robots and the chest keys. The constructor gives the tests a common start: a
 * collected road step, two won lands and the daily gifts popup on top of the lobby. From there a
 * test either presses in that popup or calls Open, which clears the lobby and enters the main
 * popup. Many tests also call a button's handler directly, to show that the rule lies behind the
 * button and not only in its look. The static properties look their objects up at each use, so
 * they can still be used after a restart within a test.
 */
using static Game.RobotNameType;
using static Game.SevenDaysTaskType;

namespace Screens.Tests;

public class SevenDaysPopupTests : MetaTest
{
    public SevenDaysPopupTests()
    {
        Road.CollectPathToFameElement(0);
        foreach (var land in Lands.All.Take(2)) Win(land);
        // The first test reads the top popup without waiting any further, so this time has to be
        // enough for the gifts to appear.
        Play(1.5f);
    }

    static SevenDaysMainPopup Popup => Objects.First<SevenDaysMainPopup>()!;
    static SevenDaysModelController Model => Controller<SevenDaysModelController>();
    static LobbyScreen Lobby => Objects.First<LobbyScreen>()!;
    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;
    /// <summary>
    /// Days count from 1 but the table from 0, so index 0 is the gift of day 1. The tests add it to
    /// a coin balance and so rely on it being paid in coins.
    /// </summary>
    static int FirstGift => Week.Config.DayUnlockRewards[0].RewardAmount;
    static int FirstMilestone => Week.Config.ProgressValues[0].RewardAmount;

    [Fact]
    public void The_gift_greets_the_player_and_is_given_once()
    {
        long coins = Wallet.CoinsAmount;
        var gifts = Assert.IsType<SevenDaysDailyPopup>(Top);
        Press("Gift1");
        // The same gift again, and then that of day 2, which is still locked. Both go past the
        // buttons, and the balance may rise by one gift only.
        gifts.OnRewardViewCollected(gifts.RewardViews[0]);
        gifts.OnRewardViewCollected(gifts.RewardViews[1]);
        Step(15);
        // The game is killed shortly after the press, so the gift must be stored by then and not
        // only shown.
        KillAndStartAgain();
        Play(1.5f);
        Assert.Equal(coins + FirstGift, Wallet.CoinsAmount);
        Assert.False(GUIManager.IsPopupOpen(PopupType.SevenDaysDailyPopup));
    }

    [Fact]
    public void A_gift_that_waits_is_shown_at_every_return_to_the_lobby_and_only_once_at_each()
    {
        // The first pass uses the lobby of the constructor, the other two arrive from a battle.
        foreach (bool isBack in new[] { false, true, true })
        {
            if (isBack) ReturnFromBattle();
            Assert.IsType<SevenDaysDailyPopup>(Top);
            Hands.Tap(Key.Escape);
            Play(3);
            Assert.Null(Top);
        }
        Week.TryCollectDayUnlockReward(1);
        ReturnFromBattle();
        Assert.Null(Top);

        static void ReturnFromBattle()
        {
            EnterBattle("forest");
            ReturnToLobby();
            // Long enough for the popup to come, so that the last check for null means it stays
            // away and is not merely late.
            Play(3);
        }
    }

    [Fact]
    public void The_seventh_gift_presents_Alfa_and_the_other_gifts_wait()
    {
        for (int day = 2; day <= 7; day++) Week.UnlockDay(day);
        Press("Gift7");
        Play(1);
        Assert.Equal(GameState.Chest, Application.CurrentGameState);
        Press("Claim");
        Play(3);
        Assert.True(Robots.IsRobotUnlocked(Alfa));
        // The visit to the chest screen must leave the gifts popup usable, with the earlier gifts
        // still to be taken.
        Press("Gift3");
        Assert.Equal(1, ChestKeys.Of(ChestType.Bronze));
    }

    [Fact]
    public void A_task_lights_the_badges_pays_once_and_its_points_open_a_milestone_at_once()
    {
        // The land that is won by now.
        Week.CollectTaskReward("day1_EnterGame");
        // Replaces whatever points the collected task brought. The spending task below adds 20,
        // which makes 100 and opens the first milestone.
        Model.SetProgressValue(80);
        // Adding and spending the same sum leaves the balance as it was but fulfils the spending
        // task.
        Wallet.AddCoins(1000);
        Wallet.SpendCoins(1000);
        long coins = Wallet.CoinsAmount;
        Open();
        var tab = Popup.NavigationPanel.DayButtons[0];
        Assert.Equal(("!", "!"), (LobbyMark("lobby.sevenDays").Text.Text, tab.Indicator.Text.Text));

        int task = Week.GetTaskData("day1_SpendCoins").RewardAmount;
        Press("Task/Claim");
        // Asks for a reward once more without the button. The sums below hold only if this pays
        // nothing.
        Popup.InChildren<UISevenDaysTaskElement>()!.CollectReward();
        Assert.Equal((coins + task, 100), (Wallet.CoinsAmount, Model.GetProgressValue()));
        CloseReceipt();
        Play(2);
        // The tab goes blank because its day has no more to give, while the lobby still calls for
        // the open milestone.
        Assert.Equal(("!", "", "100"), (LobbyMark("lobby.sevenDays").Text.Text, tab.Indicator.Text.Text, Popup.Points.Text.Text));

        Press(Popup.Track.Stops[0].Claim.Button);
        Play(0.5f);
        Assert.Equal("", LobbyMark("lobby.sevenDays").Text.Text);
        // Milestone 0 has just been taken and milestone 1 is out of reach at 100 points. Raising
        // the event goes past the buttons, and neither may pay.
        Popup.Track.Pressed.Raise(0);
        Popup.Track.Pressed.Raise(1);
        CloseReceipt();
        KillAndStartAgain();
        Assert.Equal((coins + task + FirstMilestone, false), (Wallet.CoinsAmount, Week.IsProgressRewardCollected(1)));
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    public void One_key_goes_through_the_days_collects_all_that_waits_and_does_not_end_the_week(Key key)
    {
        for (int day = 2; day <= 4; day++) Week.UnlockDay(day);
        Week.IncreaseTaskProgress(SevenDaysTaskType.UpgradeRobot, 2);
        int[] waiting = [.. Enumerable.Range(1, 4).Where(UISevenDaysNavigationPanel.HasUncollectedTaskRewardForDay)];
        Assert.Equal([1, 2, 3], waiting);

        // Leaves 60 points to the 600 at which the final prize can be taken. What waits on days 1
        // to 3 brings just these 60.
        Model.SetProgressValue(540);
        Open();
        // More presses than there is to collect, so the key is still being pressed when only the
        // final prize is left. That one must not be taken.
        for (int press = 0; press < 25; press++)
        {
            Hands.Tap(key);
            Play(1);
        }
        Assert.Equal((600, false, ""), (Model.GetProgressValue(), Week.IsAllDaysCompleted, LobbyMark("lobby.sevenDays").Text.Text));
        Assert.All(Enumerable.Range(0, 5), milestone => Assert.True(Week.IsProgressRewardCollected(milestone)));

        for (int day = 5; day <= 7; day++) Week.UnlockDay(day);
        foreach (var task in Week.Config.GetAllTasks())
        {
            Week.IncreaseTaskProgress(task.TaskType, task.RequiredCount);
            Week.CollectTaskReward(task.TaskId);
        }
        Play(0.5f);
        // At 600 points with tasks still open the mark was blank. Once the tasks are collected as
        // well, it has to come back.
        Assert.Equal("!", LobbyMark("lobby.sevenDays").Text.Text);
    }

    /// <summary>
    /// The rows give the day viewed, the number of midnights, and the day viewed afterwards. Day 2
    /// is the newest at first, so its viewer moves on to 3 or 6, while the viewer of day 1 stays
    /// there.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 3)]
    [InlineData(2, 1, 3, true)]
    [InlineData(1, 1, 1)]
    [InlineData(2, 4, 6)]
    public void Midnight_takes_along_only_whoever_views_the_newest_day(int viewed, int days, int viewedThen, bool isSeenElsewhere = false)
    {
        Week.UnlockDay(2);
        Open();
        Assert.Equal((2, "35:59:59"), (Popup.CurrentActiveDay, Popup.TimeLeft.Label.Text));
        Press($"Day{viewed}");
        // Day 5 is still locked, so this press must not change the page.
        Press("Day5");
        // The next day is 36 hours away. 48 hours therefore pass one midnight, and 120 hours pass
        // four, at 36, 60, 84 and 108.
        WallClock.Advance(TimeSpan.FromDays(days + 1));
        // Here the day is unlocked before the open popup gets its next step, and the popup must
        // follow all the same.
        if (isSeenElsewhere) Week.UnlockNextDayByTimer();
        Step(2);
        Assert.Equal((2 + days, viewedThen), (Week.LastUnlockedDay, Popup.CurrentActiveDay));
    }

    [Fact]
    public void The_final_prize_brings_Alfa_and_all_that_waited_and_never_comes_again()
    {
        Model.SetProgressValue(599);
        Week.IncreaseTaskProgress(KillEnemies, 100);
        Open();
        // At 599 points, one short of the prize, even a direct call must give nothing.
        Popup.OnCollectRobotButtonPressed();
        Assert.Equal((false, false), (Popup.RobotCard.CollectButton.Object.Active, Robots.IsRobotUnlocked(Alfa)));

        // Two milestones hold coins.
        long coins = Wallet.CoinsAmount + FirstMilestone + Week.Config.ProgressValues[3].RewardAmount
            + Week.GetTaskData("day1_KillEnemies").RewardAmount + FirstGift;
        Model.SetProgressValue(600);
        Assert.False(Popup.Track.Stops[^1].Claim.Button.Interactable);
        Press("TakeFinal");
        Popup.OnCollectRobotButtonPressed();
        PlayUntil(() => Objects.All<PrizeTile>().Exists(tile => tile.Prize is Prize.Robot));
        CloseReceipt();
        Assert.Equal((null, false), (Top, Lobby.SevenDaysButton.Active));

        Win(Lands.All[2]);
        RestartGame();
        Play(1.5f);
        Assert.False(Lobby.SevenDaysButton.Active);
        Assert.Equal((true, 1, coins), (Robots.IsRobotUnlocked(Alfa), ChestKeys.Of(ChestType.Legendary), Wallet.CoinsAmount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void As_the_week_runs_out_its_pages_give_way_to_what_was_earned(bool areGifts)
    {
        for (int day = 2; day <= 7; day++) Week.UnlockDay(day);
        // Without this the daily gifts are still open when the time runs out, so both popups are
        // tried.
        if (!areGifts) Open();
        WallClock.Advance(TimeSpan.FromDays(7));
        Play(3);
        Assert.IsType<GiftPopup>(Top);
        Assert.Single(Objects.All<GUIPopup>());
        Assert.True(Robots.IsRobotUnlocked(Alfa));
    }

    [Fact]
    public void Every_task_of_the_table_is_finished_by_its_deed_and_can_be_collected()
    {
        for (int launch = 0; launch < 7; launch++) RestartGame();

        // Worn before their day opens.
        var equipment = Manager<EquipmentManager>();
        foreach (var slot in EquipmentConfig.Slots.Take(2))
        {
            string id = equipment.GetRandomItemId(slot, RarityType.Common)!;
            equipment.AddItemTo(id);
            equipment.EquipItem(slot, id, 0);
        }
        Wallet.AddCoins(100_000);
        Wallet.AddGems(100_000);
        Wallet.SpendCoins(12_000);
        Wallet.SpendGems(100);
        Controller<PlayerProgressionModelController>().OnOpenChest(ChestType.Silver, 18);
        foreach (var land in Lands.All.Take(5)) Win(land);
        foreach (var enemy in new[] { ConcreteEnemyType.Spider, ConcreteEnemyType.BigGolem })
            Controller<BestiaryEnemyKillsModelController>().AddEnemyKills(new(TierType.Tier1, enemy), 9000);
        Robots.IncreaseRobotLevel();
        Robots.IncreaseAbilityStars(Rocky, 1);

        Open();
        for (int day = 1; day <= 7; day++)
        {
            Week.UnlockDay(day);
            Press($"Day{day}");
            Assert.All(Week.GetTasksForDay(day), task => Assert.True(task.IsCompleted, task.TaskId));
            for (int task = 0; task < 5; task++)
            {
                Press("Task/Claim");
                CloseReceipt();
            }
        }
        // Seven days of five claims at 20 points each.
        Assert.Equal(700, Model.GetProgressValue());
    }

    static void Win(Land land) => Lands.BookVictory(land.LocationId, isMadness: false);

    /// <summary>
    /// Waits for popups that come by themselves and closes them, since they would lie over the
    /// lobby button. The limit of nine ends the loop if one of them refuses to close.
    /// </summary>
    void Open()
    {
        Play(1.5f);
        for (int popup = 0; popup < 9 && Top is not null; popup++)
        {
            Hands.Tap(Key.Escape);
            Play(0.5f);
        }
        Press("lobby.sevenDays");
        Play(0.6f);
    }

    /// <summary>
    /// Not each reward opens a receipt, so it is pressed only if it is there. The pauses let it
    /// come and go.
    /// </summary>
    void CloseReceipt()
    {
        Play(0.4f);
        if (GUIManager.IsPopupOpen(PopupType.GiftPopup)) Press("GiftPopup/Claim");
        Play(0.4f);
    }
}
