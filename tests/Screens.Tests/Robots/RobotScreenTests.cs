/*
 * Plays the robot screen with clicks, keys and d-pad and checks levels, stars, cards, money, focus
 * and the robot on the stage. The constructor brings up the screen that Page then casts to. Page,
 * Shown and Collection look up the current object at each access, so they follow a change of robot
 * or popup. Two choices are kept apart throughout: Shown is the robot that is looked at,
 * GarageManager.EquippedRobot the one that goes into battle. The level is shared by the robots,
 * while stars and cards belong to one robot.
 */
using static Game.RobotNameType;

namespace Screens.Tests;

public class RobotScreenTests : GameTest
{
    public RobotScreenTests()
    {
        Application.CurrentGameState = GameState.SelectVehicle;
        // The cast in Page fails on another screen, so no test may begin before this one is
        // active.
        PlayUntil(() => GUIScreenManager.Instance!.ActiveScreen is RobotScreen);
        Play(0.5f);
    }

    static RobotScreen Page => (RobotScreen)GUIScreenManager.Instance!.ActiveScreen!;
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static RobotsModelController Robots => Controller<RobotsModelController>();
    static RobotNameType Shown => Manager<VehicleManager>().GetSelectedRobot();
    /// <summary>
    /// Valid only while the collection is the top popup; with another one there the cast throws.
    /// </summary>
    static RobotSelectPopup Collection => (RobotSelectPopup)GUIPopupManager.Instance!.TopPopup!;
    /// <summary>
    /// Counts the stars as drawn, not as stored, so it lags behind the profile while a new star is
    /// being shown.
    /// </summary>
    static int LitStars => Page.Abilities.StarsAboveRobot.Count(star => star.Sprite == Page.Abilities.ActiveSprite);

    [Fact]
    public void Coins_buy_a_level_the_robot_salutes_and_the_gain_is_counted_up()
    {
        var health = Page.StatsView.HealthView.Text;
        int upgrades = 0;
        Page.OnUpgraded.Add(() => upgrades++);
        Assert.Equal(("1000", "+600"), (health.Text, Page.StatsView.HealthView.NextText.Text));

        Press("LevelUp");
        Play(0.3f);
        Assert.Equal((0, "Level: 2/10", "220", 1), (Wallet.CoinsAmount, Page.LevelText.Text, Page.UpgradeButton.Price.Text, upgrades));
        // The level is paid for at once, but the number takes its time: it starts at 1000 with the
        // gain beside it, runs upwards, and ends at 1600 with the next gain, +30.
        Assert.Equal(("1000 <color=green>+600</color>", ""), (health.Text, Page.StatsView.HealthView.NextText.Text));
        Assert.Equal("Salute", Manager<GarageManager>().CurrentActiveVehicle!.InChildren<Animator>()!.State);
        Play(2.2f);
        // The text may still carry the gain behind a space, so only the part before it is parsed.
        // At 2.5 seconds the count must be under way, neither at its start nor at its end.
        Assert.InRange(int.Parse(health.Text.Split(' ')[0]), 1001, 1599);
        Play(1);
        Assert.Equal(("1600", "+30"), (health.Text, Page.StatsView.HealthView.NextText.Text));
    }

    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    public void Levels_are_bought_as_fast_as_the_player_presses(Key key)
    {
        Wallet.AddCoins(100_000);
        PointAt(Page.UpgradeButton.Require<Button>().TouchPoint);
        // Five presses 0.2 seconds apart lead from level 1 to 6, so a press must count although
        // the numbers of the last one are still running.
        for (int press = 0; press < 5; press++)
        {
            Hands.Tap(key);
            Play(0.2f);
        }
        Assert.Equal(6, Robots.GetGlobalLevel());
    }

    [Fact]
    public void A_level_adds_what_the_page_has_promised_to_every_robot()
    {
        // A weapon, a talent and stars all add to the numbers, so a forecast that leaves one of
        // them out would show up below.
        Manager<EquipmentManager>().AddItemTo("arc-coil+");
        Manager<EquipmentManager>().EquipItem(EquipmentType.LeftHandWeapon, "arc-coil+", 0);
        TalentsManager.ChangeLevel(TalentType.RobotDamage, 3);
        Robots.IncreaseAbilityStars(Rocky, 3);
        var robots = Manager<VehicleManager>().LooksConfig.Robots.Keys;
        for (int level = 1; level < 40; level++)
        {
            // The dictionary is filled here, before the level rises; a lazy query would be
            // evaluated afterwards and compare the wrong level.
            var promised = robots.ToDictionary(robot => robot, RobotStatsView.NumbersAtNextLevel);
            Robots.IncreaseRobotLevel();
            // The numbers of a robot are compared as one vector, with a small tolerance for
            // rounding.
            Assert.All(robots, robot => Assert.True(Vector3.Distance(promised[robot], RobotStatsView.NumbersOf(robot)) < 0.1f));
        }
    }

    [Fact]
    public void What_is_missing_is_offered_and_nothing_is_spent()
    {
        Wallet.SpendCoins(1150);
        Robots.RemoveRobotsCards(Rocky, 9);
        Press("LevelUp");
        Play(0.5f);
        Press("CoinsPopup/Close");
        Play(0.5f);
        Press("StarUp");
        Play(0.5f);
        Assert.True(GUIManager.IsPopupOpen(PopupType.RobotsPopup));
        Assert.Equal((50, 1, 3), (Wallet.CoinsAmount, Robots.GetGlobalLevel(), Robots.GetRobotCardsAmount(Rocky)));
    }

    [Fact]
    public void The_cards_that_a_star_lacks_are_bought_for_gems_and_then_it_can_be_had()
    {
        // Leaves 2 of the 12 cards that the star costs; the 10 that are missing take all 20 gems.
        Robots.RemoveRobotsCards(Rocky, 10);
        Wallet.SetGems(20);
        Press("StarUp");
        Play(0.5f);
        Press("Single");
        Play(1.5f);
        Press("Claim");
        Play(0.5f);
        Assert.Equal((0, 12), (Wallet.GemsAmount, Robots.GetRobotCardsAmount(Rocky)));
        Press("StarUp");
        Assert.Equal(1, Robots.GetUnlockedAbilityStars(Rocky));

        // A click too many opens nothing.
        Play(0.3f);
        Press("StarUp");
        Assert.False(GUIManager.IsPopupOpen(PopupType.RobotsPopup));

        // The price beside the button is that of the popup.
        Play(3);
        var (cards, price) = (Page.StarText.Text, Page.StarGemsText.Text);
        Press("StarUp");
        Play(0.5f);
        var offer = (RobotsPopup)GUIPopupManager.Instance!.TopPopup!;
        // The first character of the count is cut off, so that the bare number fits into the
        // sentence on the page.
        Assert.Equal(($"Get {offer.FragmentsCount.Text[1..]} cards", offer.GemsButton.Caption.Text), (cards, price));
    }

    [Fact]
    public void Levels_stop_at_the_next_star_and_go_on_when_it_is_bought()
    {
        Wallet.AddCoins(100_000);
        // Nine presses lead from level 1 to 10, where a robot without a bought star stops; the
        // other six must do nothing.
        for (int i = 0; i < 15; i++) Page.OnUpgradeButtonPressed();
        Play(0.1f);
        Assert.Equal((10, true, false), (Robots.GetGlobalLevel(), Page.MaxPanel.Active, Page.UpgradeButton.Object.Active));
        // The texts count stars from one: with none bought the robot has its first, and the next
        // purchase raises it to 2 stars.
        Assert.Equal(("Ready!", "2", "+10 levels", "Raise Rocky to 2 stars"),
            (Page.LevelView.ProgressBarText.Text, Page.LevelView.LevelText.Text, Page.LevelView.Gain.Text, Page.MaxHint.Text));
        Assert.False(LobbyMark("Collection").Object.Active);

        // Makes 14 cards, of which the star takes 12; the remaining 2 appear as 2/150 on the way
        // to the next star.
        Robots.AddRobotsCards(Rocky, 2);
        Press("StarUp");
        // Directly after the press the new limit of 20 is already shown, but the second star is
        // not lit yet; that follows within 1.5 seconds.
        Assert.Equal(("Level: 10/20", "600", 1), (Page.LevelText.Text, Page.UpgradeButton.Price.Text, LitStars));
        Play(1.5f);
        Assert.Equal(("2/150", "3", 2), (Page.LevelView.ProgressBarText.Text, Page.LevelView.LevelText.Text, LitStars));
    }

    [Fact]
    public void At_the_limit_nobody_is_sold_cards_while_another_robot_has_them()
    {
        RobotSamples.StopBeforeSpectre(new(WallClock));
        Manager<GarageManager>().UpdateGarageVehicle(Rocky);
        // The page shows Rocky, yet its star button names Spectre and carries no price in gems,
        // because Spectre has the cards.
        Assert.Equal(("Raise Spectre to 3 stars", "Spectre", false),
            (Page.MaxHint.Text, Page.StarText.Text, Page.StarGemsText.Object.ActiveInScene));

        // This first press only leads to the page of Spectre; the presses in the loop buy the
        // stars.
        Press("StarUp");
        Assert.Equal((Spectre, "New star"), (Shown, Page.StarText.Text));
        // One star is not enough to lift the limit, so the level button returns only after the
        // second, which makes the 3 stars that the hint asked for.
        foreach (int star in new[] { 1, 2 })
        {
            Press("StarUp");
            Play(3);
            Assert.Equal((star, star == 2), (Robots.GetUnlockedAbilityStars(Spectre), Page.UpgradeButton.Object.Active));
        }
    }

    [Fact]
    public void At_the_last_level_before_a_star_the_keys_go_on_to_the_star_and_from_there_to_the_next_level()
    {
        Wallet.AddCoins(100_000);
        while (Robots.GetGlobalLevel() < 9) Robots.IncreaseRobotLevel();
        Play(1);
        Hands.Tap(Key.Enter);
        Play(1);
        // The level button disappears at level 10, so the focus has to move on, or the next Enter
        // would reach nothing. After the star it returns in the same way.
        Assert.Equal((10, "StarUp"), (Robots.GetGlobalLevel(), Focus.Current?.Object.Name));
        Hands.Tap(Key.Enter);
        Play(1);
        Assert.Equal((1, "LevelUp"), (Robots.GetUnlockedAbilityStars(Rocky), Focus.Current?.Object.Name));
    }

    [Fact]
    public void An_old_profiles_level_beyond_the_limit_is_shown_as_it_is_and_no_star_promises_levels_below_it()
    {
        while (Robots.GetGlobalLevel() < 25) Robots.IncreaseRobotLevel();
        // Going to another robot and back makes the page show Rocky anew at level 25.
        Manager<GarageManager>().UpdateGarageVehicle(Dred);
        Manager<GarageManager>().UpdateGarageVehicle(Rocky);
        // Level 25 lies beyond the limit of 10, so no limit is printed behind it. A second star
        // would allow only 20, which is why the hint names 3 stars and the gain promises no
        // levels.
        Assert.Equal(("Level: 25", true, "Raise a robot to 3 stars", "Cards for star"),
            (Page.LevelText.Text, Page.MaxPanel.Active, Page.MaxHint.Text, Page.LevelView.Gain.Text));
    }

    [Fact]
    public void Every_robots_page_sells_levels_up_to_what_any_robots_stars_allow_and_only_select_changes_who_fights()
    {
        Robots.UnlockRobot(Miner);
        // The star of Rocky raises the limit to 20 for the page of Miner too, since the best robot
        // decides how far the shared level may go.
        Robots.IncreaseAbilityStars(Rocky, 1);
        while (Robots.GetGlobalLevel() < 10) Robots.IncreaseRobotLevel();
        Wallet.SetCoins(100_000);
        Manager<GarageManager>().UpdateGarageVehicle(Miner);
        Assert.Equal(("Level: 10/20", false, "Cards for star"), (Page.LevelText.Text, Page.MaxPanel.Active, Page.LevelView.Gain.Text));
        // Ten of the twelve presses lead from 10 to 20; the last two meet the limit.
        for (int press = 0; press < 12; press++) Page.OnUpgradeButtonPressed();
        Assert.Equal((20, Miner, Rocky), (Robots.GetGlobalLevel(), Shown, GarageManager.EquippedRobot));
        Assert.Equal((true, "Raise a robot to 3 stars"), (Page.MaxPanel.Active, Page.MaxHint.Text));

        Press("Page/Select");
        Assert.Equal((Miner, true, false), (GarageManager.EquippedRobot, Page.FightsNext.Active, Page.SelectButton.Active));
    }

    /// <summary>
    /// The limit is ten levels for each star, the first one included: 0 bought stars give 10, 2
    /// give 30 and 4 give 50. In the first row level 25 is beyond the limit, so it is kept but no
    /// further level is offered; in the second, 25 is below 30 and one is; in the last, neither
    /// level nor star is left.
    /// </summary>
    [Theory]
    [InlineData(0, 25, 25, 10, 2)]
    [InlineData(2, 25, 25, 30, 4)]
    [InlineData(4, 50, 50, 50, 5)]
    public void A_robot_fights_at_the_shared_level_and_its_stars_say_how_far_coins_raise_that(int stars, int shared, int level, int cap, int nextAbility)
    {
        Robots.IncreaseAbilityStars(Rocky, stars);
        while (Robots.GetGlobalLevel() < shared) Robots.IncreaseRobotLevel();
        var standing = new RobotStanding(Rocky);
        Assert.Equal((level, cap, nextAbility), (standing.Level, Manager<VehicleManager>().GetLevelCap(), standing.AbilityProgressIndex));
        Assert.Equal((level < cap, stars < 4), (standing.OffersLevel, standing.OffersStar));
    }

    [Fact]
    public void Every_robot_can_be_looked_at_but_only_a_chosen_one_stays_on_the_stage()
    {
        Robots.UnlockRobot(Dred);
        // Starts the count of the health, whose green gain must not appear on the pages that are
        // browsed next.
        Press("LevelUp");
        foreach (var robot in new[] { Miner, Jackie, Spectre, Spider, Alfa, Dred })
        {
            Browse(robot);
            Press("robot.details");
            Play(0.5f);
            // Of these robots only Dred has been unlocked, so only its page may do without the
            // lock panel.
            Assert.Equal((robot, robot != Dred), (Shown, Page.LockPanel.Panel.Active));
            Assert.Equal($"{robot}", Manager<GarageManager>().CurrentActiveVehicle!.InChildren<Animator>()!.Object.Name);
            Assert.DoesNotContain("+", Page.StatsView.HealthView.Text.Text);
        }

        Hands.Tap(Key.Escape);
        Play(0.5f);
        // Dred was looked at last and is even owned, but it was not chosen, so Rocky returns to
        // the stage.
        Assert.Equal((GameState.Lobby, Rocky), (Application.CurrentGameState, Shown));
    }

    [Theory]
    [InlineData("Fight")]
    [InlineData("Island", "LandInformationPopup/Fight")]
    public void A_robot_that_is_only_looked_at_stays_behind_when_a_battle_begins_from_its_page(params string[] way)
    {
        Robots.UnlockRobot(Dred);
        Browse(Dred);
        Press("robot.details");
        Play(0.5f);
        Assert.Equal(Dred, Shown);
        // Both ways begin at the tab of the lands; the data adds one button or two after it.
        foreach (string button in (string[])["tab.lands", .. way])
        {
            Press(button);
            Play(0.7f);
        }
        Assert.Null(AwaitLoading());
        Assert.Equal((GameState.Game, Rocky), (Application.CurrentGameState, GarageManager.EquippedRobot));
    }

    [Fact]
    public void The_robot_chosen_in_the_collection_is_the_one_that_waits_in_the_lobby_after_a_restart()
    {
        Robots.UnlockRobot(Spider);
        Browse(Spider);
        Press("Equip");
        Press("Exit");
        Play(1);
        Assert.Equal((GameState.Lobby, Spider), (Application.CurrentGameState, Shown));
        // After the restart the choice can come only from the saved profile.
        RestartGame();
        Assert.Equal(Spider, Shown);
    }

    [Fact]
    public void A_gamepad_alone_buys_a_level_and_chooses_a_robot()
    {
        Robots.UnlockRobot(Jackie);
        PressWithPad(Page.UpgradeButton.Require<Button>());
        PressWithPad(Page.Object.Find("Collection")!.Require<Button>());
        PressWithPad(CellOf(Jackie));
        PressWithPad(Collection.EquipButton);
        Assert.Equal((2, Jackie), (Robots.GetGlobalLevel(), GarageManager.EquippedRobot));
    }

    [Fact]
    public void The_keys_lead_by_all_robots_to_the_star_of_another_one()
    {
        // Without coins no level can be bought, so the star, whose cards are given below in the
        // exact number, is where the focus must start.
        Wallet.SetCoins(0);
        Robots.UnlockRobot(Jackie);
        Robots.AddRobotsCards(Jackie, new RobotStanding(Jackie).StarPrice);
        PressWithPad(Page.Object.Find("Collection")!.Require<Button>());
        PressWithPad(CellOf(Jackie));
        PressWithPad(Collection.DetailsButton);
        Play(1);
        Assert.Equal((Jackie, "StarUp"), (Shown, Focus.Current?.Object.Name));

        // Gems for cards are spent only by choice, so without them the keys begin on all robots.
        CurrentRun.Controller.SetRobot(Jackie);
        // With no cards, and the level raised to its limit, nothing on the page can be had without
        // gems.
        Robots.GetRobot(Jackie).CardsAmount = 0;
        while (new RobotStanding(Jackie).OffersLevel) Robots.IncreaseRobotLevel();
        // One step away and back makes the page choose its first control again for the changed
        // state.
        Page.RightArrowClicked();
        Page.LeftArrowClicked();
        Assert.Equal((Jackie, "Collection"), (Shown, Page.Require<FocusScope>().First?.Object.Name));
    }

    /// <summary>
    /// The points lie just below and at 600, and the flag for the completed days alone decides: 600
    /// points without it sell nothing.
    /// </summary>
    [Theory]
    [InlineData(599, true)]
    [InlineData(600, true)]
    [InlineData(600, false)]
    public void Alfa_is_sold_once_the_event_is_over_whatever_the_points(int points, bool forSale)
    {
        Controller<SevenDaysModelController>().GetStatusData().IsAllDaysCompleted = forSale;
        Controller<SevenDaysModelController>().SetProgressValue(points);
        Manager<GarageManager>().UpdateGarageVehicle(Alfa);
        Assert.Equal((forSale, !forSale), (Page.LockPanel.BuyButton.Active, Page.LockPanel.Panel.Active));
        Assert.Equal(forSale, RobotLockPanel.WayTo(Alfa).Contains("350"));

        // One gem short of the price of 350: the press must lead to the gems and unlock nothing,
        // and if Alfa is not for sale it must do nothing.
        Wallet.SetGems(349);
        Page.OnAlfaButtonPressed();
        Assert.Equal((false, forSale), (Robots.IsRobotUnlocked(Alfa), GUIManager.IsPopupOpen(PopupType.GemsPopup)));
        // Enough for two purchases, so a second press that charged again would leave 0 instead of
        // 350.
        Wallet.SetGems(700);
        Page.OnAlfaButtonPressed();
        Page.OnAlfaButtonPressed();
        Assert.Equal((forSale, forSale ? 350 : 700), (Robots.IsRobotUnlocked(Alfa), Wallet.GemsAmount));
    }

    [Fact]
    public void A_robot_that_joins_while_its_page_is_open_can_be_raised_there()
    {
        Manager<GarageManager>().UpdateGarageVehicle(Alfa);
        Assert.True(Page.LockPanel.Panel.Active);
        Robots.UnlockRobot(Alfa);
        // No time passes after the unlocking, so the page has to react to the event itself and not
        // at its next opening.
        Assert.False(Page.LockPanel.Panel.Active);
        Press("LevelUp");
    }

    [Fact]
    public void The_panels_take_turns_in_a_tall_window_and_both_stand_in_a_wide_one()
    {
        var (stats, abilities) = (Page.StatsLists.Primary, Page.StatsLists.Secondary);
        Assert.Equal((true, false), (stats.IsOpen, abilities.IsOpen));
        Press("Tabs/robot.abilities");
        Assert.Equal((false, true), (stats.IsOpen, abilities.IsOpen));
        Screen.Resize(1600, 900);
        // The panels follow the new size only after a step.
        Step();
        Assert.Equal((true, true), (stats.IsOpen, abilities.IsOpen));
    }

    [Fact]
    public void The_panel_that_opened_first_owns_the_camera_and_hands_it_on()
    {
        Screen.Resize(1600, 900);
        Play(0.5f);
        var lists = Page.StatsLists;
        (string Tab, SidePanel? Owner)[] story =
        [
            ("numbers", null), ("abilities", null), ("abilities", lists.Secondary), ("numbers", lists.Secondary),
            ("abilities", lists.Primary), ("numbers", null),
        ];
        foreach (var (tab, owner) in story)
        {
            Press($"Tabs/robot.{tab}");
            Assert.Same(owner, lists.CameraOwner);
        }
    }

    [Fact]
    public void An_arrow_shows_the_next_robot_and_moves_its_panel_twice_at_most()
    {
        List<bool> open = [];
        for (int press = 0; press < 3; press++)
        {
            Page.RightArrowClicked();
            open.Add(Page.StatsLists.Secondary.IsOpen);
        }
        Page.LeftArrowClicked();
        // The abilities panel opens at the first arrow, closes at the second and stays closed at
        // the third.
        Assert.Equal([true, false, false], open);
        // Three steps right and one left from index 0.
        Assert.Equal(2, Manager<GarageManager>().ActiveVehicleIndex);
    }

    [Fact]
    public void The_gift_button_opens_the_chain_of_offers()
    {
        Press("Page/Chain");
        Play(0.6f);
        Assert.IsType<SpecialOfferPopup>(GUIPopupManager.Instance!.TopPopup);
    }

    [Fact]
    public void Back_leads_to_the_collection_whose_buttons_follow_the_browsed_cell()
    {
        Press("Page/Collection");
        Play(0.6f);
        Press(CellOf(Miner));
        // The buttons hang below the browsed cell, so their parent tells which one it is.
        var cell = Collection.ButtonsRoot.InParents<RobotGridFillableGroupElement>()!;
        Assert.Equal((Miner, Colour.Black, false), (cell.RobotType, cell.Background.Image!.Colour, Collection.EquipButton.Object.Active));
    }

    [Fact]
    public void Cards_won_for_a_robot_that_is_still_locked_are_seen_on_its_cell_and_its_page()
    {
        Robots.AddRobotsCards(Miner, 7);
        Browse(Miner);
        // A locked robot shows the bare number of its cards, an owned one also the price of its
        // star; cells without a visible count are left out.
        Assert.Equal(["12/12", "×7"], Collection.Robots.Elements.Where(cell => cell.CardsText.Object.ActiveInScene).Select(cell => cell.CardsText.Text));
        Press("robot.details");
        Play(0.5f);
        Assert.Contains(Page.LockPanel.Panel.AllInChildren<Label>(), label => label.Text == "You already have 7 cards");
        Assert.Equal((true, "7/12"), (Page.LevelView.Object.Active, Page.LevelView.ProgressBarText.Text));
        Assert.False(Page.Object.Find("StarUp")!.ActiveInScene);
    }

    [Fact]
    public void All_robots_show_by_one_number_that_four_weak_shots_do_more_than_a_strong_one()
    {
        Robots.UnlockRobot(Alfa);
        Robots.UnlockRobot(Dred);
        Robots.IncreaseAbilityStars(Dred, 4);
        Press("Collection");
        Play(0.6f);
        Assert.True(DamageOf(Dred) > DamageOf(Alfa));

        // Reads the number printed on the cell, so it needs the collection open and a label of
        // digits only.
        static int DamageOf(RobotNameType robot) => int.Parse(CellOf(robot).Object.Find("Strengths")!.InChildren<Label>()!.Text);
    }

    [Fact]
    public void A_locked_skill_names_its_level_for_two_seconds_and_unlocks_with_that_level_only()
    {
        var skill = Page.SkillView;
        skill.SetLocked(true, 7);
        var padlock = skill.Require<SkillLock>();
        Press("Skill");
        // Just within the two seconds for which the message stays.
        Play(1.9f);
        Assert.Equal((true, "Unlocks at level 7"), (padlock.MessageObject.Active, padlock.MessageText.Text));
        // Level 6 is one too low: the message has run out by itself, but the padlock must remain.
        skill.Animate(Tweens.Sequence(), 6);
        Play(0.5f);
        Assert.Equal((false, true), (padlock.MessageObject.Active, padlock.LockIcon.Active));

        skill.Animate(Tweens.Sequence(), 7);
        Play(1);
        // Once the skill is unlocked, a press must not bring the message back.
        skill.OnSkillMessagePressed();
        Assert.Equal((false, false), (padlock.MessageObject.Active, padlock.LockIcon.Active));
    }

    [Fact]
    public void The_bars_of_the_stats_count_up_only_what_a_level_changes()
    {
        var view = new StatisticView { DamageElement = Bar(), HealthElement = Bar(), MovementSpeedElement = Bar() };
        Content.Ui.Box().With(view);
        view.Initialize();
        view.SetRanges((0, 100), (0, 200), (0, 10));
        // The copy differs from the next one only in its health, so the other two bars have
        // nothing to count.
        var stats = Rocky.GetCurrentCommonStats() with { Health = 100 };
        view.SetStats(stats);

        var sequence = Tweens.Sequence();
        view.Animate(sequence, stats with { Health = 150 });
        // The gain is written as soon as the animation is set up, before any time has passed.
        Assert.Equal("100 <color=green>+50</color>", view.HealthElement.Text.Text);
        Assert.Equal(1.4f, sequence.Duration, 0.01f);
        Play(1.5f);
        Assert.Equal(("150", 150), (view.HealthElement.Text.Text, view.HealthElement.Slider.FrontSlider.Value));

        static StatisticElementView Bar() => new()
        {
            Text = Content.Ui.Label().Require<Label>(),
            Slider = new() { BackSlider = new(), FrontSlider = new(), BackgroundFillImage = Content.Ui.Image().Require<Image>() },
        };
    }

    [Fact]
    public void The_theme_plays_on_through_a_change_of_scene_and_gives_way_to_a_battle()
    {
        EnterBattle(BattleTest.FirstLand);
        ReturnToLobby();
        // Held across the next return, so the same sound must still be playing; a new one started
        // in its place would not pass.
        var theme = Manager<GarageManager>().Theme;
        ReturnToLobby();
        Assert.True(theme.IsPlaying);
        EnterBattle(BattleTest.FirstLand);
        Play(3);
        Assert.False(theme.IsPlaying);
    }

    [Fact]
    public void A_drag_turns_the_robot_and_a_result_empties_the_stage()
    {
        var vehicle = Manager<GarageManager>().CurrentActiveVehicle!;
        float before = vehicle.Transform.Euler.Y;
        Page.StatsLists.Primary.SetOpen(false, atOnce: true);
        // The finger stays down so that the angle is measured during the drag, before the robot
        // can turn back.
        Drag("Grip", new(100, 0), release: false);
        Assert.InRange(Maths.DeltaAngle(before, vehicle.Transform.Euler.Y), -90, -30);
        LiftFinger();

        Application.CurrentGameState = GameState.Lobby;
        Play(1);
        // Leaving the page restores the angle, with a tolerance of one degree.
        Assert.Equal(0, Maths.DeltaAngle(before, vehicle.Transform.Euler.Y), tolerance: 1);
        vehicle.InParents<Garage>()!.UpdateGameState(GameState.Lobby, GameState.Result);
        Assert.False(vehicle.Model!.ActiveInScene);
    }

    [Fact]
    public void Random_keys_and_presses_break_nothing()
    {
        // The fixed seed gives the same presses at each run, so a failure can be repeated.
        var chance = new Random(3);
        Key[] keys = [Key.Left, Key.Right, Key.Up, Key.Down, Key.PadLeft, Key.PadUp, Key.Enter, Key.PadSouth, Key.Escape];
        Robots.UnlockRobot(Miner);
        Wallet.AddCoins(9000);
        for (int i = 0; i < 2500; i++)
        {
            // The state is asked for in all three cases, as the pattern ends before the &&. Input
            // is given only on the robot screen and its two popups; otherwise a foreign popup is
            // hidden or the screen is brought back, so the wandering goes on.
            if (GUIPopupManager.Instance!.TopPopup is null or RobotSelectPopup or RobotStatsPopup
                && Application.CurrentGameState == GameState.SelectVehicle)
            {
                // One time in three a click, anywhere across the width but only between 0.1 and
                // 0.85 of the height.
                if (chance.Next(3) == 0) ClickAt(Screen.Size * new Vector2(chance.NextSingle(), 0.1f + 0.75f * chance.NextSingle()));
                else Hands.Tap(keys[chance.Next(keys.Length)]);
            }
            else if (GUIPopupManager.Instance.TopPopup is { } other) other.Hide();
            else Application.CurrentGameState = GameState.SelectVehicle;
            // The upper bound is excluded, so one to three steps pass, and input also arrives in
            // the middle of animations.
            Step(chance.Next(1, 4));
        }
        Assert.InRange(Wallet.CoinsAmount, 0, 9000);
        Assert.True(Robots.IsRobotUnlocked(GarageManager.EquippedRobot));
    }

    void Browse(RobotNameType robot)
    {
        Press("Collection");
        Play(0.6f);
        Press(CellOf(robot));
    }

    /// <summary>
    /// Needs the collection open, and fails unless exactly one cell belongs to the robot.
    /// </summary>
    static Button CellOf(RobotNameType robot) => Collection.Robots.Elements.Single(cell => cell.RobotType == robot).BackgroundButton;

    /// <summary>Wanders with the d-pad until the control has the focus, and presses it.</summary>
    void PressWithPad(Control target)
    {
        var chance = new Random(1);
        Key[] ways = [Key.PadLeft, Key.PadRight, Key.PadUp, Key.PadDown];
        for (int move = 0; move < 1000 && Focus.Current != target; move++) Hands.Tap(ways[chance.Next(ways.Length)]);
        // The loop also ends after 1000 moves without success, so this keeps the press from
        // landing on another control.
        Assert.Equal(target, Focus.Current);
        Hands.Tap(Key.PadSouth);
        Play(0.6f);
    }
}
