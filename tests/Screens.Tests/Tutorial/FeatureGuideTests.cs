/*
 * Checks when the lobby's features open, and how the guides for talents, equipment and merging
 * lead the player and let go again. A test writes straight into the tutorial, talent and equipment
 * data, then usually calls ComeHomeWith, which marks the tutorial and talents models dirty, raises
 * the level and returns to the lobby. From there it waits for Spots and presses them. The guided
 * flags in Data tell which guides are done, so a test sets the flags of those it does not want
 * before it goes home.
 */
namespace Screens.Tests;

public class FeatureGuideTests : GameTest
{
    static readonly Key[] ManyKeys =
        [Key.Enter, Key.PadSouth, Key.Escape, Key.PadEast, Key.Up, Key.Down, Key.Left, Key.Right, Key.PadUp, Key.PadDown, Key.PadLeft, Key.PadRight];

    static TutorialData Data => Controller<TutorialModelController>().GetTutorialData();
    static EquipmentManager Equipment => Manager<EquipmentManager>();
    static TalentsModelController Talents => Controller<TalentsModelController>();
    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;

    /// <summary>What a guide leaves the player to press.</summary>
    static List<TranslatingButton> Spots => Objects.All<TranslatingButton>().FindAll(spot => spot.IsReachable);

    /// <summary>
    /// Each row stands one level below the opening: 2 shows the lock that is gone at 3, and the
    /// second half rises to exactly that level.
    /// </summary>
    [Theory]
    [InlineData(2, "lobby.missions", 3)]
    [InlineData(7, "tab.gear", 8)]
    [InlineData(9, "tab.talents", 10)]
    public void A_feature_is_locked_below_its_level_and_says_so(int level, string button, int opensAt)
    {
        ComeHomeWith(level);
        Press($"{button}/Locked");
        Assert.Equal($"Opens at pilot level {opensAt}", Assert.Single(GUIManager.Instance!.InfoMessageService!.AllInChildren<Label>()).Text);
        // Enter after the message must start nothing, so the lobby is still there without a popup.
        Hands.Tap(Key.Enter);
        Play(0.5f);
        Assert.Equal((GameState.Lobby, null), (Application.CurrentGameState, Top));

        // These flags keep the guides for talents and equipment from coming between the player and
        // the button once the level is high enough.
        Data.TalentsGuided = Data.EquipmentGuided = true;
        ComeHomeWith(opensAt);
        Press(button);
        Play(0.5f);
        // Gear changes the game state while a feature may also open as a popup, so either is
        // accepted.
        Assert.True(Application.CurrentGameState == GameState.Equipment || Top is not null);
    }

    [Fact]
    public void What_a_player_used_before_there_were_locks_stays_open()
    {
        Equipment.AddItemTo("arc-coil");
        Equipment.EquipItem(EquipmentType.LeftHandWeapon, "arc-coil", 0);
        ComeHomeWith(2);
        Press("tab.gear");
        Play(0.5f);
        // The item is taken off before the second visit, so the tab cannot stay open merely
        // because something is worn.
        Equipment.UnequipItem(EquipmentType.LeftHandWeapon, "arc-coil");
        ComeHomeWith(2);
        Assert.Equal(["lobby.missions", "tab.talents"], Locked());

        // A talent that already has a level opens its tab too, which leaves only the missions
        // locked.
        Talents.GetTalentData(TalentType.RobotHealth).Level = 3;
        ComeHomeWith(2);
        Assert.Equal(["lobby.missions"], Locked());

        // The blocker sits inside what it locks, so the name is taken from its parent. The
        // comparisons above also depend on the order in which Objects.All returns them.
        static IEnumerable<string> Locked() => Objects.All<TutorialFeatureBlocker>().Select(blocker => blocker.Object.Parent!.Name);
    }

    [Fact]
    public void In_an_enlarged_popup_the_arrow_and_its_key_stay_in_the_window_and_cover_no_enemy()
    {
        Screen.Resize(1280, 720);
        (Controller<TutorialModelController>().IsTutorialEnable, Data.Passed) = (true, false);
        Hands.Tap(Key.Up);
        GUIManager.ShowPopupOnce<LandInformationPopup>(PopupType.LandInformationPopup,
            popup => popup.InitializeScreen(Manager<LandsManager>().All[1], locked: false, madness: false));
        Play(2);
        var popup = Objects.First<LandInformationPopup>()!;
        var hint = popup.InChildren<TapHint>()!;
        var (key, window) = (hint.Object.Find("Key")!.UiRect.WorldArea, hint.UiRect.Canvas!.UiRect.WorldArea);
        // A scale above 1 proves that the popup really is enlarged; otherwise the checks on the
        // key would pass without testing that case.
        Assert.True(hint.Transform.WorldScale.X > 1 && window.Contains(key.Min) && window.Contains(key.Max), $"{key} in {window}");
        // World Y grows upwards, so the key passes when it lies wholly to the right of an enemy or
        // wholly below it. Beside an enemy from X 100 to 200 and Y 300 to 400, it may start at X
        // 200 or have its top at Y 300.
        Assert.All(popup.EnemiesContainer.Children.Select(enemy => enemy.UiRect.WorldArea),
            enemy => Assert.True(key.Min.X >= enemy.Max.X || key.Max.Y <= enemy.Min.Y, $"{key} on {enemy}"));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(540, 960)]
    public void The_hoop_round_an_icon_leaves_room_for_the_whole_caption(int width, int height)
    {
        const float RoundCorner = 44;
        Screen.Resize(width, height);
        (Controller<TutorialModelController>().IsTutorialEnable, Data.Passed) = (true, false);
        Controller<RobotsModelController>().KeepLevel(2);
        Application.CurrentGameState = GameState.SelectVehicle;
        Play(1);
        GUIManager.ShowPopupOnce(PopupType.RobotSelectPopup);
        Play(2);
        var popup = Objects.First<RobotSelectPopup>()!;
        var hoop = popup.InChildren<TapHint>()!.Object.Find("Hoop")!.UiRect;
        var caption = popup.AllInChildren<Label>().First(label => label.Text == Texts.Translate("robot.collection.leave"));
        // The corner is in the hoop's own units and must grow with it: at a world scale of 1.5 the
        // text has to keep 66 away from either side.
        float room = RoundCorner * hoop.WorldScale.X;
        Assert.True(caption.UiRect.ToWorld(caption.TextArea.Min).X >= hoop.WorldArea.Min.X + room);
        Assert.True(caption.UiRect.ToWorld(caption.TextArea.Max).X <= hoop.WorldArea.Max.X - room);
    }

    [Theory]
    [InlineData("English")]
    [InlineData("Russian")]
    public void The_hoop_round_a_tab_cuts_no_word_beside_it(string language)
    {
        Screen.Resize(540, 960);
        Texts.SetLanguage(language);
        Equipment.AddItemTo("arc-coil");
        // Level 8 opens gear but not yet talents, which wait for 10, so the single spot is the
        // gear tab.
        ComeHomeWith(8);
        PlayUntil(() => Spots.Count == 1);
        Play(0.5f);
        var hoop = Spots[0].Object.Find("Hoop")!.UiRect.WorldArea;
        string[] beside = [Texts.Translate("tab.lands"), Texts.Translate("tab.talents")];
        var words = Objects.All<Label>().FindAll(label => beside.Contains(label.Text));
        // Without this count a caption that was not found would go unnoticed, as Assert.All passes
        // on an empty list.
        Assert.Equal(beside.Length, words.Count);
        // Each word must end left of the hoop or begin right of it; an overlap of one unit is
        // forgiven.
        Assert.All(words, word => Assert.True(
            word.UiRect.ToWorld(word.TextArea.Max).X <= hoop.Min.X + 1 || word.UiRect.ToWorld(word.TextArea.Min).X >= hoop.Max.X - 1));
    }

    /// <summary>
    /// The offer is allowed only when the guide is already up, so the guide has to hold it back for
    /// three seconds. Escape ends the guide, and the popup must follow within a second.
    /// </summary>
    [Fact]
    public void What_greets_the_player_waits_for_the_guide_to_end()
    {
        new SampleStage(WallClock).WinLands(LobbyGreetings.LandsBeforeOffers);
        ComeHomeWith(10);
        PlayUntil(() => Spots.Count == 1);
        Manager<OffersManager>().CanShowTreasurePopup = true;
        Play(3);
        Assert.Null(Top);

        Hands.Tap(Key.Escape);
        Play(1);
        Assert.Equal(PopupType.TreasureGemsOfferPopup, Top?.Type);
    }

    /// <summary>
    /// One row moves to a talent and confirms it, the other takes one with a single digit key;
    /// params lets both lengths through.
    /// </summary>
    [Theory]
    [InlineData(Key.Right, Key.Enter)]
    [InlineData(Key.D0 + 2)]
    public void The_first_talent_is_spun_for_nothing_and_chosen_with_keys_alone(params Key[] choice)
    {
        ComeHomeWith(10);
        int coins = (int)Controller<CurrenciesModelController>().CoinsAmount;
        PressTheOnlyButton(Key.Enter);
        Assert.Equal((PopupType.TalentsPopup, 1), (Top?.Type, Talents.FreeSpinsCount));
        PressTheOnlyButton(Key.PadSouth);
        PlayUntil(() => Spots.Count == 3);
        Play(0.1f);
        // OfType drops the spots that lack this child, and Single then demands that exactly one of
        // the three carries the light, which must enclose them all.
        var lit = Spots.Select(spot => spot.Object.Find(TalentsPopup.AroundCabinet)).OfType<SceneObject>().Single().UiRect.WorldArea;
        Assert.All(Spots, spot => Assert.True(lit.Contains(spot.UiRect.WorldArea.Min) && lit.Contains(spot.UiRect.WorldArea.Max)));
        foreach (var key in choice) Hands.Tap(key);
        Play(0.5f);

        Assert.Equal((1, 0, coins, true), (Manager<TalentsManager>().GetPlayerLevel(), Talents.FreeSpinsCount,
            (int)Controller<CurrenciesModelController>().CoinsAmount, Data.TalentsGuided));
        Assert.Empty(Spots);
        AssertNothingIsGuided();
    }

    /// <summary>
    /// Four equal items go in. Three presses put one on, six more merge three into one, and 4 - 3 +
    /// 1 leaves the 2 items checked at the end.
    /// </summary>
    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    public void The_first_item_is_put_on_and_then_three_are_merged(Key press)
    {
        Equipment.AddItemTo("arc-coil", 4);
        Data.TalentsGuided = true;
        ComeHomeWith(14);
        for (int step = 0; step < 3; step++) PressTheOnlyButton(press);
        Assert.Equal((1, true, false), (Equipment.GetEquipment().EquipedItems.Count, Data.EquipmentGuided, Data.MergeGuided));
        Assert.Empty(Spots);

        ReturnToLobby();
        for (int step = 0; step < 6; step++) PressTheOnlyButton(press);
        PlayUntil(() => Top?.Type == PopupType.EquipmentMergePopup);
        Assert.Equal((2, true), (Equipment.GetEquipment().AllEquipmentItems.Count, Data.MergeGuided));
        AssertNothingIsGuided();
    }

    /// <summary>
    /// The two guides differ in when they count as done. After one press and a restart the talents
    /// flag is set and the free spin remains, whereas entering the equipment screen leaves its flag
    /// false, so that guide returns after each restart until Escape ends it.
    /// </summary>
    [Fact]
    public void A_guide_that_was_cut_short_by_quitting_begins_again_and_its_free_spin_is_kept()
    {
        Equipment.AddItemTo("arc-coil");
        ComeHomeWith(10);
        PressTheOnlyButton(Key.MouseLeft);
        RestartGame();
        Assert.Equal((1, true), (Talents.FreeSpinsCount, Data.TalentsGuided));

        for (int visit = 0; visit < 2; visit++)
        {
            PlayUntil(() => Spots.Count == 1);
            Play(0.5f);
            PressTheOnlyButton(Key.MouseLeft);
            Assert.Equal((GameState.Equipment, false), (Application.CurrentGameState, Data.EquipmentGuided));
            RestartGame();
        }
        PlayUntil(() => Spots.Count == 1);
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Assert.True(Data.EquipmentGuided);
        AssertNothingIsGuided();
    }

    /// <summary>
    /// No guided flag is set here: the level, the trained talent and the five items must be enough
    /// to keep the guides away.
    /// </summary>
    [Fact]
    public void Who_is_far_beyond_the_levels_is_not_taught_what_he_does_already()
    {
        Talents.GetTalentData(TalentType.RobotHealth).Level = 2;
        Equipment.AddItemTo("arc-coil", 5);
        ComeHomeWith(25);
        Play(1);
        Assert.Empty(Spots);
    }

    [Fact]
    public void A_new_level_is_announced_before_what_it_opens()
    {
        Controller<PathToFameModelController>().SetTrophies(165);
        ReturnToLobby();
        Play(1.5f);
        Assert.Equal((PopupType.ProfileIncreasePopup, false), (Top!.Type, Objects.First<SpotTouchBlocker>() is not null));
        Hands.Tap(Key.Escape);
        PlayUntil(() => Spots.Count == 1);

        // Whoever presses on means the announcement, and has not read the guide.
        for (int press = 0; press < 3; press++)
        {
            // The taps are 0.3 seconds apart. In the test of the guide cut short, Escape comes
            // after a pause of 0.5 seconds and does end the guide.
            Hands.Tap(Key.Escape);
            Play(0.3f);
            Assert.Single(Spots);
        }
    }

    /// <summary>
    /// A random walk through one guide at a time. The player's number seeds the chance, so a
    /// failing run can be repeated with the same draws.
    /// </summary>
    [Theory]
    [InlineData(FeatureTutorialType.Talents, true)]
    [InlineData(FeatureTutorialType.Talents, false)]
    [InlineData(FeatureTutorialType.Equipment, true)]
    [InlineData(FeatureTutorialType.Equipment, false)]
    [InlineData(FeatureTutorialType.Merge, true)]
    [InlineData(FeatureTutorialType.Merge, false)]
    public void Whatever_is_pressed_leads_out_of_a_guide(FeatureTutorialType feature, bool byMouse)
    {
        const int Players = 6, MostPresses = 400;
        Equipment.AddItemTo("arc-coil", 5);
        for (int player = 0; player < Players; player++)
        {
            // The players share one running game, so each round resets flags, worn items, talent
            // levels and coins, leaving only the tested guide undone. Items are added each time
            // because merging uses them up.
            Data.TalentsGuided = feature != FeatureTutorialType.Talents;
            Data.EquipmentGuided = feature != FeatureTutorialType.Equipment;
            Data.MergeGuided = feature != FeatureTutorialType.Merge;
            Equipment.GetEquipment().EquipedItems.Clear();
            Manager<TalentsManager>().AllTalents.ToList().ForEach(talent => Talents.GetTalentData(talent.Type).Level = 0);
            Controller<CurrenciesModelController>().SetCoins(0);
            Equipment.AddItemTo("arc-coil", 2);
            ComeHomeWith(14);
            PlayUntil(() => Spots.Count == 1);

            Random chance = new(player);
            // An empty screen alone does not end the walk, since no spot may be showing between
            // two steps; the three flags must be set as well.
            for (int press = 0; Spots.Count > 0 || Data is not { TalentsGuided: true, EquipmentGuided: true, MergeGuided: true }; press++)
            {
                Assert.True(press < MostPresses, $"Player {player} is still guided, and may press {string.Join(", ", Spots)}.");
                if (chance.Next(8) == 0) Disturb(chance);
                if (byMouse) ClickSomewhere(chance);
                else Hands.Tap(ManyKeys[chance.Next(ManyKeys.Length)]);
                Step(chance.Next(40));
                if (Application.CurrentGameState == GameState.Game) LeaveBattle();
            }
            AssertNothingIsGuided();
        }
    }

    /// <summary>
    /// Two clicks in three go to a control that can be reached now, which keeps the walk moving.
    /// The others, and all of them when nothing is reachable, land at a random point of the screen.
    /// </summary>
    void ClickSomewhere(Random chance)
    {
        var within = Objects.All<Control>().FindAll(control => control.IsReachable);
        ClickAt(chance.Next(3) > 0 && within.Count > 0
            ? within[chance.Next(within.Count)].TouchPoint
            : Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle()));
    }

    /// <summary>
    /// The three disturbances are equally likely: one third for a new window size, then half of the
    /// remaining two thirds each for the popup and for a loss of focus.
    /// </summary>
    static void Disturb(Random chance)
    {
        if (chance.Next(3) == 0) Screen.Resize(chance.Next(400, 1600), chance.Next(600, 1200));
        else if (chance.Next(2) == 0) GUIManager.ShowPopupOnce(PopupType.ErrorNetworkPopup);
        else
        {
            App.SetFocus(false);
            Step();
            App.SetFocus(true);
        }
    }

    static void LeaveBattle()
    {
        // The battle may still be loading after the press that began it, so that is waited out
        // before going back.
        PlayUntil(() => !Application.IsLoading, 60);
        ReturnToLobby();
    }

    static void AssertNothingIsGuided()
    {
        ReturnToLobby();
        Play(1);
        Assert.Empty(Spots);
    }

    /// <summary>
    /// Waits for exactly one spot, so that a press never lands in a choice between several. A click
    /// goes straight to the spot, while a key reaches whatever the game has it press.
    /// </summary>
    void PressTheOnlyButton(Key key)
    {
        PlayUntil(() => Spots.Count == 1);

        // A hurried press would not be meant for this step.
        if (key != Key.MouseLeft) Play(0.8f);
        if (key == Key.MouseLeft) ClickAt(Spots[0].TouchPoint);
        else Hands.Tap(key);
        Play(0.3f);
    }

    /// <summary>
    /// Changes made directly to the tutorial or talent data belong before this call, because it
    /// marks both models dirty and then enters the lobby that reads them.
    /// </summary>
    static void ComeHomeWith(int level)
    {
        Controller<TutorialModelController>().MarkAsDirty();
        Talents.MarkAsDirty();
        RiseTo(level, isGuided: false);
        ReturnToLobby();
        Play(0.5f);
    }
}
