/*
 * Checks the map of lands and the page of a single land: what a battle costs, which land is open,
 * what is shown and how the map moves with the window. Win books victories from the first land on,
 * so after Win(n) the next land to fight is the cell with index n. OpenMap then shows the map,
 * which must come after the victories since it is built from them. Tests either press named
 * buttons or call the handlers of a cell directly, which also reaches cells that are locked or out
 * of view. Go joins these steps for the tests about energy.
 */
namespace Screens.Tests;

public class LandsMapTests : GameTest
{
    static EnergyModelController Energy => Controller<EnergyModelController>();

    /// <summary>
    /// The rows give the button, the lands won, the energy before and the energy left. A newcomer
    /// who has 5 pays them, and one who has none starts all the same. Fighting a won land again
    /// takes 7 down to 2.
    /// </summary>
    [Theory]
    [InlineData("forest/Fight", 0, 5, 0)]
    [InlineData("forest/Again", 1, 7, 2)]
    [InlineData("forest/Island", 0, 0, 0)]
    [InlineData("forest/Island", 1, 5, 0)]
    public void A_battle_costs_five_energy_but_a_newcomer_tries_it_for_free(string way, int won, int energy, int left)
    {
        Win(won);
        Go(way, energy);
        Assert.Null(AwaitLoading());
        Assert.Equal((GameState.Game, "forest", left), (Application.CurrentGameState, CurrentRun.Record.LocationId, Energy.EnergyCount));
    }

    [Theory]
    [InlineData(0, "FIGHT")]
    [InlineData(1, "5")]
    public void The_page_of_a_land_says_what_its_battle_costs(int won, string last)
    {
        Win(won);
        OpenMap();
        Press("forest/Island");
        Play(0.5f);
        // The last label on the button is its price once a land has been won, and a plain word
        // before that.
        Assert.Equal(last, Objects.First<LandInformationPopup>()!.ActiveButton.AllInChildren<Label>()[^1].Text);
    }

    /// <summary>
    /// The desert is open after one victory, so only the energy, one short of the five needed, can
    /// hold the battle back.
    /// </summary>
    [Theory]
    [InlineData("desert/Fight")]
    [InlineData("desert/Island")]
    public void With_too_little_energy_nothing_starts(string way)
    {
        Win(1);
        Go(way, energy: 4);
        Assert.Equal((GameState.Lobby, 4), (Application.CurrentGameState, Energy.EnergyCount));
    }

    /// <summary>
    /// Five trophies bring a level with 10 gems, none bring nothing, and the same three presses
    /// must do in both cases.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 10)]
    public void Three_clicks_lead_from_a_result_to_the_next_land_and_a_level_that_brings_gems_adds_none(int trophies, int gems)
    {
        Win(1);
        Controller<MatchResultModelController>().SetResultData(
            new() { LocationID = "forest", GameExitType = GameExitType.Win, Loot = [new(EarnedReward.Trophy, trophies)] });
        long before = Controller<CurrenciesModelController>().GemsAmount;
        Application.CurrentGameState = GameState.Result;
        foreach (string button in new[] { "Continue", "Play", "desert/Fight" })
        {
            Play(2);
            Press(button);
        }
        Assert.Null(AwaitLoading());
        Assert.Equal((GameState.Game, "desert"), (Application.CurrentGameState, CurrentRun.Record.LocationId));
        Assert.Equal(before + gems, Controller<CurrenciesModelController>().GemsAmount);
    }

    [Fact]
    public void A_new_level_waits_while_the_map_is_open()
    {
        var map = OpenMap();
        Controller<PathToFameModelController>().AddTrophies(5);
        Play(1);
        Assert.Same(map, GUIPopupManager.Instance!.TopPopup);
        // Shows that the level was in fact reached, so the popup was held back and not simply
        // without a cause.
        Assert.NotEmpty(Manager<TrophyManager>().GetWaitingSteps());
    }

    [Fact]
    public void A_locked_land_takes_nothing_and_a_second_press_pays_nothing_more()
    {
        var map = OpenMap();
        int before = Energy.EnergyCount;
        // Nothing is won yet, so cell 1 is locked. The direct call goes past its button and must
        // still cost nothing.
        map.Cells[1].OnFightButtonClicked();
        Assert.Equal(before, Energy.EnergyCount);
        map.Cells[0].OnFightButtonClicked();
        // Comes before the loading has been awaited, when a second payment could still slip in.
        map.Cells[0].OnFightButtonClicked();
        Assert.Null(AwaitLoading());
        Assert.Equal(before - 5, Energy.EnergyCount);
    }

    [Fact]
    public void A_land_that_is_looked_at_tells_the_run_whether_it_is_the_random_one()
    {
        var lands = Manager<LandsManager>().All;
        // The random land is the last in the list. The real one comes second, to show that the
        // mark is taken back and not only set.
        foreach (var (land, isRandom) in new[] { (lands[^1], true), (lands[0], false) })
        {
            GUIManager.ShowPopupOnce<LandInformationPopup>(PopupType.LandInformationPopup,
                popup => popup.InitializeScreen(land, locked: false, madness: false));
            Play(1);
            Assert.Equal(isRandom, CurrentRun.Controller.IsRandomLocation);
            Objects.First<LandInformationPopup>()!.Hide(delay: 0);
            Play(1);
        }
    }

    [Fact]
    public void The_random_land_is_fought_on_a_real_one_by_an_unlocked_robot()
    {
        Win(10);
        // A robot that has not been unlocked here. The run has to start with Rocky instead.
        CurrentRun.Record.RobotTypeIndex = (int)RobotNameType.Alfa;
        OpenMap().Cells[^1].OnFightButtonClicked();
        // The real land is drawn only after the press, so the record is awaited before it is read.
        PlayUntil(() => CurrentRun.Record.LocationId is { Length: > 0 });
        // The draw leaves out the first three lands as well as the random entry itself.
        Assert.InRange(Manager<LandsManager>().GetLocationIndex(CurrentRun.Record.LocationId), 3, 9);
        Assert.Equal((true, RobotNameType.Rocky), (CurrentRun.Controller.IsRandomLocation, GarageManager.EquippedRobot));
        // The loading screen keeps the name of the random land, although the record already holds
        // a real one.
        Assert.Equal("land.random.name", Application.LoadScreen.LandName.Term);
    }

    [Fact]
    public void After_a_victory_the_helicopter_flies_once_to_the_next_land_which_the_keys_start()
    {
        Win(3);
        var map = OpenMap();
        // The helicopter must not start at its goal, or the check after three seconds would say
        // nothing about a flight.
        Assert.False(IsOver(map.Cells[3]));
        Play(3);
        Assert.True(IsOver(map.Cells[3]));
        // The map has used up the mark, so the flight is not repeated at the next opening.
        Assert.False(LandsManager.IsNewLandOpen);
        Assert.True(Controller<RobotsModelController>().IsRobotUnlocked(RobotNameType.Miner));

        // No direction is pressed before, so the focus must already be where these presses start
        // the new land.
        Hands.Tap(Key.PadSouth);
        Hands.Tap(Key.PadSouth);
        Assert.Null(AwaitLoading());
        Assert.Equal("arctic", CurrentRun.Record.LocationId);

        bool IsOver(LandUIElement cell) => Vector3.Distance(map.Helicopter.UiRect.WorldCentre, cell.HelicopterPivot.WorldCentre) < 1;
    }

    [Fact]
    public void A_new_land_is_announced_only_when_one_has_opened()
    {
        Win(1);
        Assert.True(LandsManager.IsNewLandOpen);
        // Cleared by hand, since only the victory in madness that follows is in question. It opens
        // no land and must not set the mark again.
        LandsManager.IsNewLandOpen = false;
        Manager<LandsManager>().BookVictory("forest", isMadness: true);
        Assert.False(LandsManager.IsNewLandOpen);
    }

    [Fact]
    public void A_land_shows_the_cards_that_it_brings_but_not_in_madness()
    {
        Win(1);
        var map = OpenMap();
        Step(3);
        using var picture = Picture();
        picture.Keep("map-cards");
        string[][] shown = [.. map.Cells.Select(PicturesOn)];
        Assert.Empty(shown[0]);
        Assert.Contains(PictureOf(CardAbilityType.SniperDrone), shown[1]);
        // Other lands also name cards of the first, which they only hand over.
        var lands = Manager<LandsManager>().All;
        // Except drops the cards of the first land and also repeated ones, so each remaining card
        // must be shown on one cell only. Both sides are sorted, because the cell it is on does
        // not matter here.
        Assert.Equal(lands.SelectMany(CardsOf).Except(CardsOf(lands[0])).Select(PictureOf).Order(), shown.SelectMany(cards => cards).Order());

        map.OnMadnessSwitchPressed();
        Assert.False(map.Cells[1].Cards.Object.Active);

        static string[] PicturesOn(LandUIElement cell) => [.. cell.AllInChildren<ImageElement>().Select(card => card.Image.Sprite!.Address)];

        static IEnumerable<CardAbilityType> CardsOf(Land land) => land.UnlockedAbilitiesData.Select(card => card.AbilityType);

        static string PictureOf(CardAbilityType card) =>
            Assets.Load<CardAbilityConfig>(GameTables.Cards).Find(card)!.MetaData.ImageReference.Address;
    }

    [Fact]
    public void Madness_is_won_separately_and_pays_half_as_much_again()
    {
        Win(6);
        var map = OpenMap();
        map.OnMadnessSwitchPressed();
        // The forest is already won in the normal mode, yet it is to be fought anew in madness.
        Assert.True(map.Cells[0].ActiveButton.Object.Active);
        Press("forest/Island");
        Play(0.5f);
        var land = Objects.First<LandInformationPopup>()!;
        // 380 coins and half of that again.
        Assert.Equal("570", land.CompleteRewards.GetRewardViewOrNull(EarnedReward.Coins)!.Text.Text);
        Press("LandInformationPopup/Fight");
        Assert.True(CurrentRun.Record.MadnessMode);
    }

    [Fact]
    public void A_chest_shows_its_key_and_fills_again_after_four_hours()
    {
        Win(3);
        var chest = OpenMap().Cells[3].UnlockHolder.LandChest;
        Press("arctic/Chest");
        PlayUntil(() => Objects.First<AutoModeRewardUIElement>() is not null);
        // One minute short of the four hours. Frames played since the press may have used up part
        // of a second, so the text may read 1:00 or 0:59.
        WallClock.Advance(TimeSpan.FromMinutes(239));
        Step();
        Assert.False(chest.CollectButton.Interactable);
        Assert.Matches("^00:0(1:00|0:59)$", chest.RemainingTimeText.Text);
        WallClock.Advance(TimeSpan.FromMinutes(1));
        Step();
        Assert.True(chest.CollectButton.Interactable);
    }

    /// <summary>
    /// The rows pair narrow, tall and wide windows with two languages and with different numbers of
    /// won lands.
    /// </summary>
    [Theory]
    [InlineData(540, 960, "English", 0)]
    [InlineData(540, 1200, "Russian", 2)]
    [InlineData(1600, 900, "Russian", 8)]
    public void The_next_land_is_in_view_and_every_land_can_be_read_and_left(int width, int height, string language, int won)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        Win(won);
        var map = OpenMap();
        Play(2);
        Photograph("map");
        Assert.True(map.Cells[won].FightButton.IsReachable);
        for (int index = 0; index < map.Cells.Count; index++)
        {
            Press($"{map.Cells[index].Object.Name}/Island");
            Play(0.7f);
            if (index == won) Photograph("land");
            var land = Objects.First<LandInformationPopup>()!;
            // Lands up to the next one can be fought, and those from the next one on still show
            // their first rewards. Only the next land shows both: with won at 2, index 1 has just
            // the button, 2 has both and 3 just the rewards.
            Assert.Equal((index <= won, index >= won), (land.ActiveButton.Active, land.CompleteRewards.Object.Active));
            // The last cell is the random land, which has no waves of its own to show.
            Assert.Equal(index < map.Cells.Count - 1, land.Waves.Object.Active);
            Assert.NotEmpty(land.EnemiesContainer.Children);
            Assert.Distinct(land.EnemiesContainer.AllInChildren<ImageElement>().Select(portrait => portrait.Image.Sprite));
            Press("LandInformationPopup/Close");
            Play(0.3f);
        }
        Hands.Tap(Key.Escape);
        Play(0.3f);
        Assert.True(map.IsDestroyed);

        void Photograph(string name)
        {
            using var picture = Picture();
            picture.Keep($"{name}-{width}x{height}");
        }
    }

    [Fact]
    public void However_much_a_land_in_madness_has_to_tell_it_can_be_left_in_a_tall_window()
    {
        Screen.Resize(540, 960);
        Win(9);
        var map = OpenMap();
        map.OnMadnessSwitchPressed();
        foreach (var cell in map.Cells)
        {
            // Called directly, because most cells lie outside a window this narrow.
            cell.OnLandButtonPressed();
            Play(0.7f);
            Hands.Tap(Key.Escape);
            Play(0.3f);
            // Escape must close the page of the land and leave the map below it open.
            Assert.Same(map, GUIPopupManager.Instance!.TopPopup);
        }
    }

    [Fact]
    public void The_map_turns_with_the_window_and_its_flag_leads_back_to_the_next_land()
    {
        Win(5);
        var map = OpenMap();
        // Goes back to the first size, so that turning is tried in both directions.
        foreach (var (width, height) in new[] { (1280, 720), (540, 960), (1280, 720) })
        {
            Screen.Resize(width, height);
            Play(3);
            Assert.True(map.Cells[5].FightButton.IsReachable);
            // The route runs to the right in a wide window and upwards in a tall one, so the unit
            // vector between neighbouring cells has 1 on that axis.
            var onward = Vector3.Normalize(map.Cells[6].UiRect.WorldCentre - map.Cells[5].UiRect.WorldCentre);
            Assert.Equal(1, width > height ? onward.X : onward.Y, tolerance: 0.01f);

            // Moves the next land out of view. Without this the button would have nothing to do,
            // and the last check would pass anyway.
            map.Route.SnapTo(map.Cells[0]);
            Play(0.1f);
            Assert.False(map.Cells[5].FightButton.IsReachable);
            Press("ToNextLand");
            Play(1.5f);
            Assert.True(map.Cells[5].FightButton.IsReachable);
        }
    }

    [Fact]
    public void The_track_of_a_land_with_many_waves_is_shrunk_only_once()
    {
        var timeline = Manager<LocationManager>().GetTimeline("forest")!;
        var authored = timeline.TimelineSource;
        // Five waves are more than the track holds at full size, which makes it shrink.
        timeline.TimelineSource = new SingleTimeLineSource { Waves = [.. Enumerable.Range(0, 5).Select(_ => new WaveData())] };
        OpenMap();
        Press("forest/Island");
        Play(0.5f);
        // Put back before the check, so that a failing one does not leave the made-up waves in the
        // timeline.
        timeline.TimelineSource = authored;

        var track = Objects.First<LandInformationPopup>()!.Waves;
        // The track and the root inside it both have a scale, and what is seen is their product.
        // Shrinking both would give 0.7 times 0.7, which is 0.49.
        Assert.Equal(0.7f, track.Transform.LocalScale.X * track.WaveElementsRoot.Transform.LocalScale.X);
    }

    static void Win(int count)
    {
        var lands = Manager<LandsManager>();
        foreach (var land in lands.All.Take(count)) lands.BookVictory(land.LocationId, false);
    }

    /// <summary>
    /// Finishes the popup's task first and then gives it half a second, since buttons are pressed
    /// right after this returns.
    /// </summary>
    static LandsPopup OpenMap()
    {
        var map = (LandsPopup)Finish(GUIManager.ShowPopup(PopupType.LandsPopup))!;
        Play(0.5f);
        return map;
    }

    void Go(string way, int energy)
    {
        // Sets the energy by spending the surplus: to be left with 4, all but 4 are spent.
        Energy.SpendEnergy(Energy.EnergyCount - energy);
        OpenMap();
        Press(way);
        // Fight and Again start the battle from the map itself, while Island only opens the page
        // of the land, where Fight must be pressed as well.
        if (!way.EndsWith("Island", StringComparison.Ordinal)) return;
        Play(0.5f);
        Press("LandInformationPopup/Fight");
    }
}
