/*
 * Plays the robots' gift chains, six steps for each robot, from the lobby, the garage and the
 * greeting popup, along with the treasure offer that can follow them. Tests set up progress
 * directly with Unlock, Take and WinLands, then act through buttons and keys and compare
 * RobotChains and the wallet with what the page shows. Others move WallClock past midnight to
 * check which robots the lobby and the page's row pick for the day. Progress, stored lists and
 * clock are shared by the whole game, so the set-up has to come before the page is opened unless a
 * test wants a change beneath it.
 */
using static Game.RobotNameType;

namespace Screens.Tests;

public sealed class ChainTests : GameTest
{
    public ChainTests() => Play(1.5f);

    /// <summary>
    /// Looked up on each use, so it follows a page that was closed and opened again; it may be used
    /// only while the page is open.
    /// </summary>
    static SpecialOfferPopup Page => Objects.First<SpecialOfferPopup>()!;
    static long[] Shown => [.. Page.Steps.Select(step => long.Parse(step.AmountOfRewardUiElement.Text[1..]))];
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static PopupType? Top => GUIPopupManager.Instance!.TopPopup?.Type;
    static int Cards => Manager<VehicleManager>().GetRobotCardsAmount(Rocky);
    static string Daily => CustomPlayerPrefs.GetString(DailyChainRobots.DailyKey);

    [Fact]
    public void A_whole_chain_gives_what_it_shows_once_and_then_leaves_the_lobby()
    {
        var before = (Wallet.CoinsAmount, Wallet.GemsAmount, Cards);
        PressAndWait("lobby.offer");
        long[] shown = Shown;
        // The second step is still locked, so pressing it must leave the count at 0.
        Page.Steps[1].OnButtonPressed();
        Assert.Equal(0, RobotChains.TakenCount(Rocky));

        for (int index = 0; index < 6; index++)
        {
            var step = Page.Steps[0];
            Press(step.TakeButton);
            // The same step is pressed again after it was taken; a double count would show in
            // TakenCount below.
            step.OnButtonPressed();
            Play(2.5f);
            // Steps 1, 4 and 5 still have the blocker up after 2.5 seconds, while the coins and
            // gems of steps 0, 2 and 3 have let go of the page by then.
            Assert.Equal(index is 1 or 4 or 5, Page.Blocker.Active);
            if (Top != PopupType.SpecialOfferPopup) GoBack();
            Assert.Equal((index + 1, PopupType.SpecialOfferPopup), (RobotChains.TakenCount(Rocky), Top));
        }

        // Coins come from steps 0 and 3, gems from 2 and cards from 1 and 5. Step 4 pays into none
        // of these three totals, so it is left out.
        Assert.Equal((before.CoinsAmount + shown[0] + shown[3], before.GemsAmount + shown[2], before.Cards + shown[1] + shown[5]),
            (Wallet.CoinsAmount, Wallet.GemsAmount, Cards));
        GoBack();
        Assert.False(Objects.First<LobbyScreen>()!.ChainButton.Active);
    }

    [Fact]
    public void The_next_step_can_be_taken_while_gems_arrive()
    {
        // Two steps are taken beforehand, so Take collects the gems of the third, and the click
        // one second later must already collect the fourth: 2 + 1 + 1 = 4.
        Take(Rocky, 2);
        PressAndWait("lobby.offer");
        Press("Take");
        Play(1);
        Hands.Tap(Key.MouseLeft);
        Assert.Equal(4, RobotChains.TakenCount(Rocky));
    }

    [Fact]
    public void Enter_alone_takes_the_gifts_of_one_robot_after_the_other()
    {
        Unlock(Dred);
        PressAndWait("lobby.offer");
        for (int press = 0; press < 25; press++)
        {
            Hands.Tap(Key.Enter);
            Play(1.5f);
            // Dred's chain may not be touched before Rocky's is complete. The 25 presses exceed
            // the 12 gifts, which leaves room for presses that take none.
            Assert.True(RobotChains.TakenCount(Rocky) == 6 || RobotChains.TakenCount(Dred) == 0);
        }
        Assert.Equal(6, RobotChains.TakenCount(Dred));
    }

    [Fact]
    public void Enter_also_reaches_the_gifts_of_robots_that_were_not_in_the_row()
    {
        Unlock(Jackie, Spectre, Dred, Spider);
        Take(Rocky, 5);
        PressAndWait("lobby.offer");
        // Finishes the other robots in the row behind the open page's back. With Rocky one gift
        // from the end, Enter must then move on to robots that the row did not show.
        foreach (var robot in Page.RobotNavigationController.GetDisplayedRobots().Except([Rocky])) Take(robot, 6);
        for (int press = 0; press < 25; press++)
        {
            Hands.Tap(Key.Enter);
            Play(1.5f);
        }
        Assert.Empty(RobotChains.GetActiveRobots());
    }

    [Theory, InlineData(false, 0), InlineData(true, 20), InlineData(true, 120)]
    public void A_step_is_never_taken_without_its_cards(bool isKilled, int frames)
    {
        Take(Rocky, 1);
        int before = Cards;
        PressAndWait("lobby.offer");
        Press("Take");
        Step(frames);
        if (isKilled) KillAndStartAgain();
        else RestartGame();

        // The second step is worth 3 cards, so a count of 2 must go with 3 more cards and a count
        // of 1 with none.
        Assert.Equal(RobotChains.TakenCount(Rocky) == 2 ? before + 3 : before, Cards);
        // A kill after 20 frames may come before the step is stored, so both outcomes pass there;
        // in the other cases the step must have been kept.
        if (frames != 20) Assert.Equal(2, RobotChains.TakenCount(Rocky));
    }

    /// <summary>
    /// Each string lists the steps in the order of the page's hierarchy, two to a row, with the
    /// arrow each one shows. In the first case the second row reads 3 2: step 2 points left to 3,
    /// and 3 points down to 4. Taken steps drop out and the winding starts again from the first one
    /// left, so after two the rows are 2 3 and 5 4.
    /// </summary>
    [Theory]
    [InlineData(0, "0> 1v 3v 2< 4> 5"), InlineData(1, "1> 2v 4v 3< 5"), InlineData(2, "2> 3v 5 4<")]
    [InlineData(3, "3> 4v 5"), InlineData(5, "5")]
    public void The_steps_wind_like_a_snake(int taken, string cells)
    {
        Take(Rocky, taken);
        PressAndWait("lobby.offer");
        Assert.Equal(cells, string.Join(' ', Page.ContentParent.AllInChildren<UISpecialOfferElement>().Select(step =>
            $"{step.Index}{Mark(step.ArrowRight, ">")}{Mark(step.ArrowDown, "v")}{Mark(step.ArrowLeft, "<")}")));

        static string Mark(Image arrow, string sign) => arrow.Object.Active ? sign : "";
    }

    [Fact]
    public void Cards_and_arrows_reach_every_robot_and_a_locked_step_explains_itself()
    {
        Unlock(Jackie, Spectre, Dred, Spider);
        Take(Dred, 4);
        PressAndWait("lobby.offer");
        // The selected robot stands in the middle, between its two side cards.
        Assert.Equal([Spectre, Rocky, Dred], Page.RobotNavigationController.GetDisplayedRobots());
        PressAndWait("Spectre");
        PressAndWait("Next");
        Assert.Equal((Dred, 2), (Page.CurrentRobot, Page.Steps.Count));
        PressAndWait("Rocky");
        PressAndWait("Step3/Plate/chain.details");
        Assert.Equal(Page.Steps[3].AmountOfRewardUiElement.Text, Objects.First<UIElementDescriptionPopup>()!.RewardCountText.Text);
        GoBack();
        // With all of Rocky's stars given, the details of a card step must say that no more cards
        // are needed.
        VehicleManager.Robots.IncreaseAbilityStars(Rocky, Manager<VehicleManager>().GetStarCount());
        PressAndWait("Step1/Plate/chain.details");
        Assert.Contains(Objects.All<Label>(), label => label.Text == "This robot needs no more cards for now.");
    }

    [Fact]
    public void The_row_always_shows_the_robot_whose_gifts_lie_below()
    {
        Unlock(Jackie, Spectre, Dred, Spider);
        PressAndWait("lobby.offer");
        for (int i = 0; i < 4; i++)
        {
            PressAndWait("Next");
            Assert.Contains(Page.CurrentRobot, Page.RobotNavigationController.GetDisplayedRobots());
        }
        Assert.Equal(Spider, Page.CurrentRobot);
    }

    /// <summary>
    /// The middle digit is the selected robot's index and the outer two are its side cards. With
    /// robot 0 selected, rotation 0 puts 1 and 2 beside it, and rotation 3 puts 4 and 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "102"), InlineData(0, 3, "401"), InlineData(2, 1, "024"), InlineData(2, 2, "123"), InlineData(4, 0, "140")]
    public void The_side_cards_of_five_robots_follow_the_rotation(int selected, int rotation, string cards) =>
        Assert.Equal(cards, string.Concat(RobotNavigationController.GetDisplayIndices(5, selected, rotation)));

    [Theory, InlineData(true), InlineData(false)]
    public void Chains_begin_again_only_when_midnight_finds_their_page_open(bool isOpen)
    {
        Unlock(Jackie, Dred);
        Take(Rocky, 2);
        if (isOpen) PressAndWait("lobby.offer");
        WallClock.Advance(TimeSpan.FromDays(1));
        Play(2.5f);

        Assert.Equal(isOpen ? 0 : 2, RobotChains.TakenCount(Rocky));
        if (!isOpen) return;
        Assert.Equal((Rocky, 6), (Page.CurrentRobot, Page.Steps.Count));
        WallClock.Advance(TimeSpan.FromDays(1));
        Play(2.5f);
        // The first midnight resets Rocky's begun chain and stays with Rocky; the second finds no
        // step taken and moves the page on to Jackie.
        Assert.Equal(Jackie, Page.CurrentRobot);
    }

    [Fact]
    public void The_cards_beside_a_robot_change_once_a_day()
    {
        Unlock(Jackie, Spectre, Dred, Spider);
        List<RobotNameType> today = SideCards(), tomorrow;
        Assert.Equal(today, SideCards());
        WallClock.Advance(TimeSpan.FromDays(1));
        // The new day's cards are kept within the assertion, so that the next line can check that
        // they hold as well.
        Assert.NotEqual(today, tomorrow = SideCards());
        Assert.Equal(tomorrow, SideCards());

        List<RobotNameType> SideCards()
        {
            // Rocky is opened every time, so a difference can come only from the side cards.
            SpecialOfferPopup.Open(Rocky);
            Play(0.6f);
            var shown = Page.RobotNavigationController.GetDisplayedRobots();
            GoBack();
            return shown;
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_lobby_keeps_its_robot_for_the_day_and_moves_on_by_one_at_midnight(bool isPlaying)
    {
        Unlock(Jackie, Dred);
        var today = ChainOfferRobots.GetRobotForActiveChainOnLobby();
        // The first call draws the day's list and stores it under DailyKey; the next call must
        // answer from it without moving on.
        Assert.Equal((Rocky, "Rocky,Jackie,Dred"), (today, Daily));
        Assert.Equal(today, ChainOfferRobots.GetRobotForActiveChainOnLobby());

        if (isPlaying) WallClock.Advance(TimeSpan.FromDays(1));
        else RestartGame(whileClosed: () => WallClock.Advance(TimeSpan.FromDays(1)));
        Play(2.5f);
        var daily = DailyChainRobots.LoadStoredDailyRobots();
        // The expected robot is the one after today's in the list as it is stored now, wrapping at
        // three: index 2 leads to 0.
        Assert.Equal(daily[(daily.IndexOf(today) + 1) % 3], ChainOfferRobots.GetRobotForActiveChainOnLobby());
    }

    [Fact]
    public void A_finished_chain_gives_its_place_to_robots_never_shown_and_a_requested_one_takes_the_last()
    {
        Unlock(Jackie, Spectre, Dred, Spider, Alfa);
        Take(Spider, 6);
        // None, the unknown name Toaster and the finished Spider must all be dropped, leaving
        // Rocky. Jackie and Dred have already been shown in the lobby, so Spectre and Alfa fill
        // the two free places.
        CustomPlayerPrefs.SetString(DailyChainRobots.DailyKey, "Rocky,None,Toaster,Spider");
        CustomPlayerPrefs.SetString(DailyChainRobots.ShownInLobbyKey, "Rocky,Jackie,Dred");
        ChainOfferRobots.GetRobotForActiveChainOnLobby();
        Assert.Equal("Rocky,Spectre,Alfa", Daily);

        OpenFromGarage(Dred);
        Play(0.6f);
        // Dred was not in the list, so the request puts it in the last place, where Alfa was.
        Assert.Equal((Dred, "Rocky,Spectre,Dred"), (Page.CurrentRobot, Daily));
    }

    [Fact]
    public void The_greeting_comes_by_itself_once_a_launch_and_after_the_chain_the_next_return_brings_the_treasure()
    {
        WinLands(3);
        Unlock(Jackie);
        // The beginner pack would open its own popup after three lands until it is taken, so the
        // packs are bought first.
        foreach (var pack in Manager<OffersManager>().GetShopOffers()) Controller<ShopModelController>().PurchaseOffer(pack.Id);
        Controller<AdModelController>().SetLastShownIslandIndex(2);
        Controller<SevenDaysModelController>().SetUnlockRewardCollected(0);
        ForgetVisit();
        ReturnToLobby();
        Play(2);
        var presented = Objects.First<ChainOfferPopup>()!.ButtonElement.RobotName;
        Assert.Equal(Rocky, presented);
        string[] promised = [.. Objects.First<ChainOfferPopup>()!.AllInChildren<Label>().Select(label => label.Text)];

        PressAndWait("Open");
        Assert.Equal(presented, Page.CurrentRobot);
        // The greeting adds up the coins of steps 0 and 3, so it must name the sum and not a
        // single step's amount.
        Assert.Contains($"×{Shown[0] + Shown[3]}", promised);
        Assert.Null(Objects.First<ChainOfferPopup>());
        GoBack();
        // Closing the chain does not bring the treasure at once here; it waits for the next return
        // to the lobby.
        Assert.NotEqual(PopupType.TreasureGemsOfferPopup, Top);
        ReturnToLobby();
        Play(2);
        Assert.Equal(PopupType.TreasureGemsOfferPopup, Top);
        GoBack();

        // The greeting has been shown in this launch, so ShowOnce does nothing until
        // SetGameRestarted makes it count as a new one.
        ChainOfferPopup.ShowOnce();
        Assert.Null(Objects.First<ChainOfferPopup>());
        ChainOfferPopup.SetGameRestarted();
        ChainOfferPopup.ShowOnce();
        Play(0.6f);
        Assert.NotNull(Objects.First<ChainOfferPopup>());
        GoBack();

        // With no chain left it goes by itself.
        Take(Rocky, 6);
        Take(Jackie, 6);
        GUIManager.ShowPopupOnce(PopupType.ChainOfferPopup);
        Play(0.6f);
        Assert.Null(Objects.First<ChainOfferPopup>());
    }

    [Fact]
    public void A_chain_that_is_left_on_the_robots_page_brings_no_treasure_to_the_garage()
    {
        WinLands(3);
        Play(1.5f);
        PressAndWait("tab.robots");
        PressAndWait("Chain");
        GoBack();
        PressAndWait("tab.lobby");
        Play(2);
        // A chain opened from the robots' page brings no treasure, not even back in the lobby. The
        // same chain opened and closed from the lobby does.
        Assert.Null(Top);

        PressAndWait("lobby.offer");
        GoBack();
        Play(1);
        Assert.Equal(PopupType.TreasureGemsOfferPopup, Top);
    }

    [Fact]
    public void The_treasure_pays_each_won_land_once_after_it_is_taken()
    {
        WinLands(4);
        GUIManager.ShowPopupOnce(PopupType.TreasureGemsOfferPopup);
        Play(0.6f);
        long before = Wallet.GemsAmount;
        int share = Manager<OffersManager>().GetTreasureGemsData()[1].GemsCount;
        var rows = Objects.First<TreasureGemsOfferPopup>()!.AllInChildren<TreasureUIElement>();
        Assert.Equal(TreasureUIElement.WaitingTerm, rows[1].CollectCaption.Term);
        // The first press only turns the caption from waiting to take and pays nothing; the next
        // one collects.
        PressAndWait("Land2/Collect");
        Assert.Equal((before, PriceButton.TakeTerm), (Wallet.GemsAmount, rows[1].CollectCaption.Term));

        // The land is collected by a press and at once again by a direct call, and rows[4] belongs
        // to a fifth land that was not won. Just one share may arrive, and the collected row moves
        // to the end.
        Press("Land2/Collect");
        rows[1].OnCollectButtonClicked();
        rows[4].OnCollectButtonClicked();
        Assert.Equal(($"×{share}", rows.Count - 1), (rows[1].CountText.Text, rows[1].Object.ChildIndex));
        Step(20);
        // The kill shows that the payment is already stored 20 frames after the press. Lands count
        // from 1 here, so rows[1] is location 2.
        KillAndStartAgain();
        Assert.Equal(before + share, Wallet.GemsAmount);
        Assert.True(Controller<TreasureGemsModelController>().IsLocationCollected(2));
    }

    [Fact]
    public void The_treasure_counts_what_can_be_taken_and_nothing_once_that_is()
    {
        WinLands(2);
        Controller<TreasureGemsModelController>().SetOfferPurchased(true);
        GUIManager.ShowPopupOnce(PopupType.TreasureGemsOfferPopup);
        Play(0.6f);
        var hoard = Objects.First<TreasureGemsOfferPopup>()!.Object.Find("Hoard")!;
        Assert.Contains("9", Numbers());
        PressAndWait("TakeAll");
        Assert.Empty(Numbers());

        // Runs anew at each call, so the second check reads the labels as they are after TakeAll.
        // Labels that are not whole numbers are left out.
        IEnumerable<string> Numbers() => hoard.AllInChildren<Label>().Select(label => label.Text).Where(text => int.TryParse(text, out _));
    }

    [Theory, InlineData(0), InlineData(6)]
    public void The_robot_screen_opens_the_chain_of_its_robot_even_a_finished_one(int taken)
    {
        Unlock(Jackie);
        Take(Rocky, taken);
        // Rocky is kept out of the day's list, so the page can show it only because the robot's
        // own screen asked for it.
        CustomPlayerPrefs.SetString(DailyChainRobots.DailyKey, "Jackie");
        PressAndWait("tab.robots");
        Play(0.6f);
        PressAndWait("Chain");
        Assert.Equal((Rocky, 6 - taken), (Page.CurrentRobot, Page.Steps.Count));
    }

    /// <summary>
    /// Alfa is never unlocked here and Rocky's chain is finished, so there is nothing to fall back
    /// on and the page stays empty.
    /// </summary>
    [Fact]
    public void A_locked_robot_offers_no_steps_when_no_other_chain_is_left()
    {
        Take(Rocky, 6);
        OpenFromGarage(Alfa);
        Play(0.6f);
        Assert.Empty(Page.Steps);
    }

    static void OpenFromGarage(RobotNameType robot) => GUIManager.ShowPopupOnce<SpecialOfferPopup>(
        PopupType.SpecialOfferPopup, popup => popup.InitializeOffer(robot, forceRequestedRobot: true));

    /// <summary>
    /// Sets the total of taken steps, not an addition to it, and pays no rewards, so balances stay
    /// as they were.
    /// </summary>
    static void Take(RobotNameType robot, int steps)
    {
        RobotChains.Records.GetRobotOffer(robot).ReceivedRewardsCount = steps;
        RobotChains.Records.MarkAsDirty();
    }

    static void Unlock(params RobotNameType[] robots)
    {
        foreach (var robot in robots) Controller<RobotsModelController>().UnlockRobot(robot);
    }

    void WinLands(int count) => new SampleStage(WallClock).WinLands(count);

    void PressAndWait(string name)
    {
        Press(name);
        Play(0.6f);
    }

    void GoBack()
    {
        Hands.Tap(Key.Escape);
        Play(0.6f);
    }
}
