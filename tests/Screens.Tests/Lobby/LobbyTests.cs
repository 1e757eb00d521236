/*
 * Plays the lobby as its player meets it: tabs, focus, marks, rewards of new levels, and the call
 * on the upgrade button that names the next worthwhile step. A test sets up progress through the
 * controllers, plays some time so that the screen takes it in, and then reads labels and marks or
 * presses buttons. Follow is the path shared by the tests of the call: it checks the words, goes
 * where they lead, confirms there and comes back. Amounts of coins and cards are chosen so that
 * one reason for a call remains, since a ready star, talent or gift would otherwise speak up
 * first.
 */
namespace Screens.Tests;

public class LobbyTests : GameTest
{
    /// <summary>
    /// Lets the lobby finish its entry, so that the tests begin on a screen at rest.
    /// </summary>
    public LobbyTests() => Play(1.5f);

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static PathToFameModelController Road => Controller<PathToFameModelController>();
    static PopupType? Top => GUIPopupManager.Instance!.TopPopup?.Type;

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.PadEast)]
    public void The_tabs_live_on_after_their_popup_and_after_a_press_on_the_chosen_one(Key back)
    {
        // Presses the tab that is already chosen; the bar must still answer the next press.
        Press("tab.lobby");
        Press("tab.lands");
        Play(0.5f);
        Assert.Equal(PopupType.LandsPopup, Top);

        Hands.Tap(back);
        Play(0.5f);
        var bar = Objects.First<BottomBar>()!;
        Assert.Equal((null, true, true), (Top, bar.CanNavigate, bar.Home!.Require<TabLook>().IsChosen));
    }

    [Theory]
    [InlineData(Key.Down, Key.Enter)]
    [InlineData(Key.PadDown, Key.PadSouth)]
    public void Without_a_mouse_the_focus_begins_on_the_battle_button(Key arrow, Key confirm)
    {
        // The arrow merely brings up the focus without moving past the battle button, so the
        // confirmation right after it opens the lands.
        Hands.Tap(arrow);
        Hands.Tap(confirm);
        Play(0.5f);
        Assert.Equal(PopupType.LandsPopup, Top);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    public void A_step_up_from_the_battle_leads_to_what_stands_next_above_and_the_broad_ring_goes_along(int width, int height)
    {
        Screen.Resize(width, height);
        Play(0.5f);
        // The first press puts the ring on the battle button, and the second one moves it.
        Hands.Tap(Key.Up);
        Assert.Equal("Play", Ringed());
        float battle = Objects.Named("Play")!.UiRect.WorldArea.Max.Y;
        Hands.Tap(Key.Up);
        var above = Objects.Named(Ringed()!)!.UiRect.WorldArea;
        Assert.True(above.Min.Y > battle);
        // Looks for a button that was passed over: one that lies wholly in the gap between the top
        // of the battle button and the foot of the ringed one. Y grows upwards here.
        Assert.DoesNotContain(Objects.All<Button>(), button => button.IsReachable && button.Object.Name.StartsWith("lobby.", StringComparison.Ordinal)
            && button.UiRect.WorldArea.Min.Y > battle && button.UiRect.WorldArea.Max.Y < above.Min.Y);
        // Moving the mouse takes the ring away, since the pointer now shows the place.
        PointAt(new(9, 9));
        Assert.Null(Ringed());

        // The ring hangs below the button that it surrounds, so the button is found among its
        // parents. Without a ring the result is null.
        static string? Ringed()
        {
            Play(0.1f);
            return Objects.Named("FocusRing")?.InParents<Button>()!.Object.Name;
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    public void A_robot_that_the_next_pilot_level_brings_is_announced_in_whole_and_in_the_players_language(int width, int height)
    {
        Screen.Resize(width, height);
        // Counts the steps before the first that gives a robot, which makes the robot the next
        // thing to come.
        RiseTo(Manager<TrophyManager>().GetSquadData().TakeWhile(step => Prizes.Of(step.RewardType, 1) is not Prize.Robot).Count());
        ReturnToLobby();
        Play(1);
        var caption = Objects.First<ProfileButton>()!.InChildren<UITrophyElementIncrease>()!.AmountCount!;
        foreach (string language in new[] { "Russian", "English" })
        {
            Texts.SetLanguage(language);
            Application.OnLanguageChanged();
            // The caption needs its new text and its new layout before it can be measured.
            Step(2);
            Assert.Equal(Texts.Translate(PrizeTile.NewRobotTerm), caption.Text);
            var panel = Objects.First<ProfileButton>()!.UiRect.WorldArea;
            // Two opposite corners of the text inside the panel mean that the whole text is
            // inside. The size is checked as well, because text shrunk to fit would pass this
            // alone.
            Assert.True(panel.Contains(caption.UiRect.ToWorld(caption.TextArea.Min)) && panel.Contains(caption.UiRect.ToWorld(caption.TextArea.Max)));
            Assert.True(caption.ShownSize >= 24, $"{caption.ShownSize}");
        }
    }

    [Fact]
    public void Only_what_holds_something_now_is_coloured()
    {
        // The piggy bank holds nothing at the start and serves as the pattern for an uncoloured
        // face. Same compares the sprite objects themselves, so both buttons must draw from one
        // sprite.
        var (calendar, piggy) = (Face("lobby.calendar"), Face("lobby.piggy"));
        Assert.NotSame(piggy.Sprite, calendar.Sprite);

        Assert.True(Controller<MonthRewardsModelController>().TryCollectDayReward(0, maxDaysCount: 28));
        Play(0.5f);
        Assert.Same(piggy.Sprite, calendar.Sprite);

        static Image Face(string button) => Objects.All<Button>().Find(one => one.Object.Name == button)!.Object.Find("Face")!.Require<Image>();
    }

    [Fact]
    public void The_keys_go_on_from_a_taken_gift_to_the_next_button_where_one_waits_and_its_caption_names_the_wait()
    {
        var calendar = Objects.All<Button>().Find(one => one.Object.Name == "lobby.calendar")!;
        Hands.Tap(Key.Down);
        // The arrow before has switched on the control by keys; the focus is then handed straight
        // to the calendar, so its place among the buttons does not matter.
        Focus.PassTo(calendar);
        Hands.Tap(Key.Enter);
        Play(0.5f);
        Assert.Equal(PopupType.RewardMonthPopup, Top);
        // The gift is taken through the controller while its popup is open, so the focus has to
        // find its new place when the popup closes.
        Assert.True(Controller<MonthRewardsModelController>().TryCollectDayReward(0, maxDaysCount: 28));
        Hands.Tap(Key.Escape);
        Play(1);

        Assert.Equal("Gift in 23 h", calendar.InChildren<Label>()!.Text);
        Assert.True(Focus.Current is { Gives: true } next && next != calendar, $"The ring is on {Focus.Current?.Object}.");
    }

    [Fact]
    public void Level_rewards_wait_when_put_off_and_are_given_once()
    {
        long coins = Wallet.CoinsAmount;
        Road.AddTrophies(30);
        Play(0.5f);
        Assert.Equal("4", Objects.First<ProfileIncreasePopup>()!.LevelText!.Text);
        var profile = Objects.First<ProfileButton>()!;
        Assert.Equal(("4", "5/20"), (profile.LevelNumberOfPathToFame.Text, profile.ProgressText.Text));

        // A click in the corner, outside the popup, puts the rewards off: it closes and nothing is
        // paid.
        ClickAt(new(2, Screen.Height - 2));
        Play(0.5f);
        Assert.Equal((null, coins), (Top, Wallet.CoinsAmount));

        ReturnToLobby();
        Play(1);
        // Pressed twice in a row, and the sum must still show one payment of 300 coins and 10
        // gems.
        Press("Claim");
        Press("Claim");
        Play(0.5f);
        Assert.Equal((null, coins + 300, 10), (Top, Wallet.CoinsAmount, Wallet.GemsAmount));
    }

    [Fact]
    public void A_level_that_brings_only_money_needs_no_press_and_blocks_none()
    {
        long coins = Wallet.CoinsAmount;
        Road.AddTrophies(20);
        Play(0.5f);
        Assert.True(Objects.First<ProfileIncreasePopup>()!.IsNote);
        Assert.Equal("3", Objects.Named("Note")!.Find("PilotLevel")!.InChildren<Label>()!.Text);

        // Neither amount covers what it is for.
        float foot = Objects.Named("Note")!.UiRect.WorldArea.Min.Y;
        // Checked while frames go by, since the amounts move and could cover the note midway. The
        // foot of the note is measured once beforehand.
        BeforeFrame += () => Assert.All(Objects.All<Label>().Where(label => label.Object.Name == "Gain"),
            amount => Assert.True(amount.UiRect.WorldArea.Max.Y < foot));
        // The tab is pressed while the note is still up. The page must change, and the money must
        // arrive without a claim.
        Press("tab.robots");
        Play(4);
        Assert.Equal((GameState.SelectVehicle, null, coins + 300, 10), (Application.CurrentGameState, Top, Wallet.CoinsAmount, Wallet.GemsAmount));
    }

    [Fact]
    public void A_treasure_offer_that_came_too_early_comes_again_after_a_later_land()
    {
        var stage = new SampleStage(WallClock);
        foreach (int lands in new[] { 2, 3 })
        {
            stage.WinLands(lands);
            // Permission is given after both wins. With two lands it leads to no popup, and that
            // must not use up the offer for the third.
            Manager<OffersManager>().CanShowTreasurePopup = true;
            Play(0.5f);
            Assert.Equal(lands == 3 ? PopupType.TreasureGemsOfferPopup : null, Top);
        }
    }

    [Fact]
    public void A_new_level_waits_for_the_map_to_close()
    {
        Press("Play");
        Play(0.5f);
        Road.AddTrophies(20);
        Play(0.5f);
        Assert.Equal(PopupType.LandsPopup, Top);

        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Equal(PopupType.ProfileIncreasePopup, Top);
    }

    [Fact]
    public void The_robots_tab_exclaims_while_the_next_level_can_be_paid_and_what_may_wait_shows_a_dot()
    {
        var robots = Objects.First<BottomBarBadges>()!.RobotNewIndicator!;
        // Without cards no star can be bought, so the mark depends on the price of the level
        // alone.
        Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0;
        Controller<RobotsModelController>().MarkAsDirty();
        Play(0.5f);
        // No dot means that the exclamation shows. The calendar below is the opposite case: its
        // dot is active and its pill is not.
        Assert.Equal((true, null), (robots.Object.Active, robots.Dot));
        Wallet.SetCoins(0);
        Play(0.5f);
        Assert.False(robots.Object.Active);

        var gift = LobbyMark("lobby.calendar");
        Assert.Equal((true, true, false), (gift.Object.Active, gift.Dot!.Active, gift.Pill!.Active));
    }

    [Fact]
    public void Under_the_robot_stands_what_the_coins_buy_or_how_many_are_missing()
    {
        Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0;
        Controller<RobotsModelController>().MarkAsDirty();
        foreach (int coins in new[] { 0, 5000 })
        {
            Wallet.SetCoins(coins);
            Play(0.5f);
            // With no coins the label tells what is missing; with 5000 the level can be paid and
            // this text must be gone.
            Assert.Equal(coins == 0, IsSaving());
        }
        Press("Upgrade");
        Play(0.5f);
        Assert.Equal(GameState.SelectVehicle, Application.CurrentGameState);
    }

    [Fact]
    public void Levels_that_another_robots_stars_allow_are_called_and_bought_on_the_fighters_own_page()
    {
        var robots = Controller<RobotsModelController>();
        robots.UnlockRobot(RobotNameType.Miner);
        // The star goes to Rocky, while Miner fights. Levels are common to the robots, so this
        // star raises the limit for both, and the call must appear for Miner although his own
        // stars would not allow it.
        robots.IncreaseAbilityStars(RobotNameType.Rocky, 1);
        foreach (var robot in new[] { RobotNameType.Rocky, RobotNameType.Miner }) robots.GetRobot(robot).CardsAmount = 0;
        while (robots.GetGlobalLevel() < 10) robots.IncreaseRobotLevel();
        CurrentRun.Controller.SetRobot(RobotNameType.Miner);
        Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Miner);
        var mark = Objects.First<BottomBarBadges>()!.RobotNewIndicator!;
        foreach (int coins in new[] { 0, 600 })
        {
            Wallet.SetCoins(coins);
            Play(0.5f);
            Assert.Equal((coins == 0, coins > 0), (IsSaving(), mark.Object.Active));
        }

        Press("Upgrade");
        Play(1);
        // Following the call must not switch to the robot whose star allows the level.
        Assert.Equal(RobotNameType.Miner, Manager<VehicleManager>().GetSelectedRobot());
        Press("LevelUp");
        Assert.Equal(11, robots.GetGlobalLevel());
    }

    [Fact]
    public void The_levels_that_are_ready_go_beyond_the_stars_of_the_robot_that_fights()
    {
        var robots = Controller<RobotsModelController>();
        robots.UnlockRobot(RobotNameType.Miner);
        robots.IncreaseAbilityStars(RobotNameType.Rocky, 1);
        while (robots.GetGlobalLevel() < 9) robots.IncreaseRobotLevel();
        CurrentRun.Controller.SetRobot(RobotNameType.Miner);
        Wallet.SetCoins(100_000);
        Play(0.5f);
        // From level 9 the 11 ready levels reach up to 20, with 100,000 coins at hand to pay for
        // them.
        Assert.Contains(Objects.First<UpgradeCall>()!.AllInChildren<Label>(), label => label.Text == "11 levels ready");
    }

    [Fact]
    public void A_newcomer_at_his_limit_is_led_to_a_better_robots_stars_to_the_next_level_and_to_that_robot()
    {
        RobotSamples.StopBeforeSpectre(new(WallClock));
        Wallet.SetCoins(2500);
        Play(0.5f);
        // Each step leaves the state in which the next call is due, so the order of these lines
        // cannot be changed.
        Follow("New star", presses: 2);
        Follow("A level is ready", presses: 1);

        // Who keeps his robot must still hear of what is free. The pass comes before the album.
        Follow("A reward is waiting", presses: 2);
        Assert.Equal(0, Manager<IslandPassManager>().WaitingRewards);
        ReturnToLobby();
        Play(1);
        // Gifts speak before the advice to change the robot, so they are silenced to let it
        // through.
        LobbySamples.IgnoreGifts();
        Follow("Spectre is stronger", presses: 1);
        Assert.Equal((RobotNameType.Spectre, 21), (GarageManager.EquippedRobot, Controller<RobotsModelController>().GetGlobalLevel()));

        Wallet.SetGems(300);
        LobbySamples.IgnoreGifts();
        // With the gems for a chest in hand, the call consists of two labels, the name of the
        // chest and its price.
        Assert.Equal(["Legendary chest", "300"], Objects.First<UpgradeCall>()!.AllInChildren<Label>().Select(label => label.Text));
    }

    [Fact]
    public void What_a_level_adds_is_counted_for_all_shots_at_once()
    {
        var robots = Controller<RobotsModelController>();
        robots.UnlockRobot(RobotNameType.Dred);
        robots.IncreaseAbilityStars(RobotNameType.Dred, 4);
        Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Dred);
        // Exactly the price of one level, so that the gain shown is that of a single level.
        Wallet.SetCoins(new RobotStanding(RobotNameType.Dred).LevelPrice);
        Play(0.5f);
        string gain = Objects.First<UpgradeCall>()!.AllInChildren<Label>()[1].Text;
        float before = Damage();
        robots.IncreaseRobotLevel();
        // The difference of the whole damage is rounded once. A gain rounded for a single shot and
        // then multiplied could miss this number.
        Assert.Equal($"+{Damage() - before:0}", gain);

        static float Damage() => RobotStatsContext.GetStat(StatType.Damage).GetStatViewData(RobotNameType.Dred).Total;
    }

    [Fact]
    public void A_star_is_called_and_bought_also_where_the_next_level_is_too_dear()
    {
        // A star is paid with cards, which the robot has at the start, so it is offered without a
        // single coin.
        Wallet.SetCoins(0);
        Play(0.5f);
        Follow("New star", presses: 1);
        Assert.Equal(1, Controller<RobotsModelController>().GetUnlockedAbilityStars(RobotNameType.Rocky));
    }

    [Fact]
    public void Talents_and_before_all_gear_and_chests_that_cost_nothing_are_called_and_taken_by_the_main_buttons()
    {
        RiseTo(FeatureTutorialType.Talents.GetRequiredLevel());
        Controller<RobotsModelController>().GetRobot(RobotNameType.Rocky).CardsAmount = 0;
        Controller<RobotsModelController>().MarkAsDirty();
        // Covers the first talent exactly, and with the cards at 0 no star comes before it.
        Wallet.SetCoins(Manager<TalentsManager>().GetTalentCost(0));
        Play(0.5f);
        Follow("A talent is ready", presses: 2);
        Assert.Equal(1, Manager<TalentsManager>().GetPlayerLevel());

        Wallet.SetCoins(5000);
        // Key and gear are there at the same time, which proves that gear is called first and the
        // chest after it.
        ChestKeys.Set(ChestType.Bronze, 1);
        var gear = Manager<EquipmentManager>();
        foreach (string item in new[] { "siege-mortar", "bastion-hull", "siege-mortar+" }) gear.AddItemTo(item);
        Play(0.5f);
        Follow("Equip better gear", presses: 4);
        // The better mortar has replaced the plain one, and the hull fills its own slot, so two of
        // the three items are worn.
        Assert.Equal(["siege-mortar+", "bastion-hull"], gear.GetEquipment().EquipedItems.Select(item => item.Id));
        Follow("Open a chest", presses: 1);
        Assert.False(ChestKeys.HasAny);
    }

    [Fact]
    public void The_call_does_not_change_when_the_garage_has_just_come()
    {
        Wallet.SetCoins(0);
        Press("tab.robots");
        PlayUntil(() => Objects.First<RobotScreen>() is not null);
        Hands.Tap(Key.Escape);
        PlayUntil(() => Objects.First<UpgradeCall>() is not null);
        Step();
        // Taken one frame after the garage has come and compared with the state a second later:
        // the call may not begin as something else and then turn.
        bool isCalled = Objects.First<UpgradeCall>()!.Ready.Active;
        Play(1);
        Assert.Equal((true, true), (isCalled, Objects.First<UpgradeCall>()!.Ready.Active));
    }

    /// <summary>
    /// Goes by the words of the label, so these tests depend on the language and on this wording.
    /// </summary>
    static bool IsSaving() => Objects.First<UpgradeCall>()!.AllInChildren<Label>().Exists(static label => label.Text.Contains("Coins for level"));

    /// <summary>The main button of each page does what the call has promised.</summary>
    void Follow(string words, int presses)
    {
        // Enter is tapped without choosing a button first, so the page must put its focus on the
        // main button by itself. The number of presses covers pages on the way, and Escape at the
        // end brings back the lobby for the next call.
        Assert.Contains(Objects.First<UpgradeCall>()!.AllInChildren<Label>(), label => label.Text == words);
        Press("Upgrade");
        Play(1);
        for (; presses > 0; presses--)
        {
            Hands.Tap(Key.Enter);
            Play(2);
        }
        Hands.Tap(Key.Escape);
        Play(1);
    }

    [Fact]
    public void What_levels_add_is_reckoned_anew_when_talents_rise()
    {
        Wallet.SetCoins(5000);
        Play(0.5f);
        string before = Gain();
        // Changes the damage without touching level or coins, so a gain kept from before would
        // show up as unchanged.
        TalentsManager.ChangeLevel(TalentType.RobotDamage, 5);
        Play(0.5f);
        Assert.NotEqual(before, Gain());

        static string Gain() => Objects.First<UpgradeCall>()!.AllInChildren<Label>().Find(label => label.Text.StartsWith('+'))!.Text;
    }

    /// <summary>
    /// Robots join at the third and sixth land: none won leaves 3 to go, two won makes the next win
    /// decisive, and three won begins another 3. After nine there is no robot left to promise.
    /// </summary>
    [Theory]
    [InlineData(0, "Joins you after 3 more lands")]
    [InlineData(2, "Joins you if you win!")]
    [InlineData(3, "Joins you after 3 more lands")]
    [InlineData(9, null)]
    public void Over_the_battle_button_waits_the_next_robot_of_the_map(int won, string? way)
    {
        new SampleStage(WallClock).WinLands(won);
        Play(0.5f);
        // Searches inactive objects too, because the promise is switched off when no robot is
        // left.
        var promise = Objects.All<RobotPromise>(inactiveToo: true)[0];
        Assert.Equal(way, promise.Object.Active ? promise.Way.Text : null);
    }

    [Fact]
    public void The_first_visit_puts_out_the_shops_mark_for_good()
    {
        var mark = Objects.Build(() => Content.Ui.Indicator()).Require<NewItemsIndicator>();
        var bar = Objects.Build(() => Objects.New("Bar").With(new BottomBarBadges { ShopAlarm = mark }));
        Play(0.5f);
        Assert.Equal("!", mark.Text.Text);

        OffersManager.ShopAlarm = false;
        Play(0.5f);
        Assert.Empty(mark.Text.Text);

        // Switching the bar off and on again imitates a return to it, which must not bring the
        // mark back.
        bar.Active = false;
        bar.Active = true;
        Step();
        Assert.Empty(mark.Text.Text);
    }

    [Fact]
    public void A_navigation_button_stands_out_for_three_seconds_which_a_second_press_does_not_extend()
    {
        var buttons = Array.ConvertAll(["A", "B"], name =>
            Objects.New(name).Add(new NavigationButton { AnimatedContentTransform = Objects.New("Content").Transform }));
        var bar = Objects.New("Bar").Add(new NavigationBarRoot { Buttons = buttons });

        // B is pressed at 2 seconds and again at 4. At 5.1 seconds, 3.1 after its first press, it
        // must be down, although the second press is just 1.1 seconds old.
        PressAndWait(0, seconds: 2, raised: [true, false]);
        PressAndWait(1, seconds: 2, raised: [false, true]);
        PressAndWait(1, seconds: 1.1f, raised: [false, false]);

        void PressAndWait(int index, float seconds, bool[] raised)
        {
            bar.OnBottomButtonClicked(index);
            Play(seconds);
            // A raised button has its content at height 0; a lowered one has it elsewhere.
            Assert.Equal(raised, buttons.Select(button => button.AnimatedContentTransform.LocalPosition.Y == 0));
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    public void A_full_shelf_of_rewards_leaves_its_button_in_the_window(int width, int height)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage("Russian");
        // The trophies of the last step bring the rewards of the whole road at once, the fullest
        // shelf there is.
        Road.AddTrophies(Manager<TrophyManager>().GetSquadData()[^1].TrophyCount);
        Play(1);
        using var picture = Picture();
        picture.Keep($"level-{width}x{height}");
        var popup = Objects.First<ProfileIncreasePopup>()!;
        Assert.True(popup.BackButton!.IsReachable);
    }

    [Fact]
    public void The_whole_road_at_once_loses_no_chest_and_no_robots_cards()
    {
        Road.AddTrophies(Manager<TrophyManager>().GetSquadData()[^1].TrophyCount);
        Play(0.5f);
        var amounts = Objects.First<ProfileIncreasePopup>()!.AllInChildren<UITrophyElementIncrease>().ConvertAll(tile => tile.AmountCount!.Text);
        Press("Claim");

        var robots = Controller<RobotsModelController>();
        Assert.True(robots.IsRobotUnlocked(RobotNameType.Spectre) && robots.IsRobotUnlocked(RobotNameType.Spider));
        // Claiming may lead on to a chest that is being shown. Its cards are not in the robots'
        // stock yet, so they are added for the sum to match the road.
        int presented = Application.CurrentGameState == GameState.Chest ? Manager<ChestStage>().Presented!.Cards : 0;
        var road = Manager<TrophyManager>().GetSquadData().ToLookup(step => step.RewardType, step => step.RewardCount);
        Assert.Equal(road[TypeRewardTrophy.unlockingSpectre].Sum() + road[TypeRewardTrophy.unlockingSpider].Sum(),
            robots.GetRobotCardsAmount(RobotNameType.Spectre) + robots.GetRobotCardsAmount(RobotNameType.Spider) + presented);
        int keys = ChestKeys.Of(ChestType.Gold);
        Assert.Equal(road[TypeRewardTrophy.GoldChest].Sum(), keys);
        // Keys of the same kind are gathered in one tile that carries their sum, instead of a tile
        // for each step.
        Assert.Single(amounts, $"×{keys}");
        Assert.True(Objects.First<ProfileButton>()!.TrophyImage.Active);
    }

    [Theory]
    [InlineData(2, 0, 0)]
    [InlineData(3, 1113, 0)]
    [InlineData(4, 2701, 30)]
    public void An_early_player_is_compensated_once(int lands, int coins, int gems)
    {
        // One land is open from the start, so the loop begins at 1: for 4 lands it opens three
        // more.
        for (int opened = 1; opened < lands; opened++) Controller<LandsModelController>().OpenNewLand();
        PlayerProgress.Totals.FirstExactTime = new(2025, 12, 5);
        Wallet.SetCoins(0);

        // The second visit must find the same sums. The popup belongs to the first visit and to
        // the case with gems; 1113 coins alone arrive without it.
        foreach (bool isFirst in new[] { true, false })
        {
            ReturnToLobby();
            Play(1.5f);
            Assert.Equal((coins, gems), (Wallet.CoinsAmount, Wallet.GemsAmount));
            Assert.Equal(isFirst && gems > 0, Top == PopupType.GiftPopup);
        }
    }

    [Theory]
    [InlineData("press")]
    [InlineData("switch")]
    [InlineData("quit")]
    public void The_popup_of_a_bundle_gives_nothing_and_calls_back_once_however_it_ends(string ending)
    {
        var popup = (GiftPopup)Finish(GUIManager.ShowPopup(PopupType.GiftPopup))!;
        int calls = 0;
        // The reward of 0 coins must not get a tile, so a single one is expected below.
        popup.InitializeBiome([new(BiomeRewardType.Gems, 12, "icons/gem"), new(BiomeRewardType.Coins, 0)], () => calls++);
        Play(0.5f);
        Assert.Equal("×12", Assert.Single(popup.AllInChildren<AutoModeRewardUIElement>()).Tile.Amount.Text);

        // For quit neither line applies, and the restart itself ends the popup. The other two
        // endings go through the restart as well, which must not call back again.
        if (ending == "press") Press("Claim");
        if (ending == "switch") ReturnToLobby();
        RestartGame();

        // The gems stay at 0 although the popup showed 12: it only displays them, and paying is
        // left to the caller.
        Assert.Equal((1, 0), (calls, Wallet.GemsAmount));
    }
}
