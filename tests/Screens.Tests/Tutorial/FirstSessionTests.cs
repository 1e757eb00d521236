/*
 * Plays the tutorial from the first battle through the lobby into the second, and interrupts it by
 * closing the game, leaving the window or spoiling the saved battle. The base class does not start
 * the game: StartAt stores a stage name first and starts it then. Several battle tests make the
 * robot immune, wait for a lesson or a wave, restart and compare Standing from before and after. A
 * battle that was restored waits with the clock at 0 until hud.continue is pressed.
 */
using ActionKit;
using static Harness.BattleTest;

namespace Screens.Tests;

/// <summary>From the first battle to the end of the tutorial.</summary>
public class FirstSessionTests() : GameTest(start: false, teaches: true)
{
    static TutorialManager Tutorial => Manager<TutorialManager>();
    static TutorialData Data => Controller<TutorialModelController>().GetTutorialData();
    /// <summary>
    /// Holds the type of whatever popup is on top, lesson or not, and null when none is open.
    /// </summary>
    static PopupType? Lesson => GUIPopupManager.Instance!.TopPopup?.Type;

    /// <summary>The place on the timeline, and the robot's level and cards.</summary>
    static string Standing =>
        $"second {Spawns.ElapsedTime:0} of wave {Spawns.CurrentStageIndex}, boss at {States.CurrentLivingBoss?.Get<Health>()?.Current}, "
        + $"level {Robot.Require<LeveledCharacter>().CurrentLevel}: "
        + string.Join(' ', Robot.Require<CharacterCardsContainer>().GetAbilitiesSaveData());

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.Right)]
    [InlineData(Key.Escape)]
    [InlineData(Key.MouseLeft)]
    public void Whoever_stands_still_is_shown_how_to_walk_until_it_is_done_or_waved_away(Key key)
    {
        StartAt("FirstBattle");
        PlayUntil(() => Lesson == PopupType.MovementTutorialPopup);
        Play(1);
        Assert.Equal((0, "movement"), (Clock.Scale, Tutorial.Config.TutorialActions[Data.StageIndex]));

        // The pointer rests on the stick before the key goes down, so that in the mouse row the
        // hold grips the stick and the move of 60 to the right gives it a direction.
        Hands.State.Pointer = InputManager.Instance!.MovementStick!.TouchPoint;
        Step();
        Hands.Hold(key);
        Step();
        if (key == Key.MouseLeft) PointAt(Hands.State.Pointer + new Vector2(60, 0));
        Play(0.5f);
        Assert.Equal((null, 1), (Lesson, Clock.Scale));
        // Escape only waves the lesson away; the other presses must also set the robot moving, not
        // just close the popup.
        if (key != Key.Escape) Assert.NotEqual(Vector2.Zero, InputManager.Instance.Movement);
    }

    [Theory]
    [InlineData(Key.Q)]
    [InlineData(Key.PadLeftTrigger)]
    [InlineData(Key.MouseLeft)]
    public void The_press_that_ends_the_lesson_of_the_skill_uses_it_however_early_it_comes(Key key)
    {
        StartAt("FirstBattle");
        // Walking at once settles the movement lesson, so that the lesson of the skill is the one
        // waited for.
        Hands.Tap(Key.W);
        Robot.Health!.Immune = true;
        // A card may be due before the lesson is.
        new Pilot(Hands) { Steers = false }.PlayUntil(() => Lesson == PopupType.RobotSkillTutorialPopup, mostSeconds: 60);
        var skill = Objects.First<DraggableButton>()!;
        // The pointer lies on the skill for the mouse row, and only two steps pass, so the tap
        // comes almost as soon as the lesson appears.
        Hands.State.Pointer = skill.Joystick.TouchPoint;
        Step(2);
        Hands.Tap(key);
        Play(1);
        // A cooldown that is not ready proves that the skill was used and not merely that the
        // popup closed.
        Assert.Equal((null, 1, false), (Lesson, Clock.Scale, skill.Cooldown!.Ready));
    }

    /// <summary>
    /// In the first battle one step and one use of the skill spare the player both lessons. In the
    /// second no key is pressed, so it is the count of battles that has to keep them away.
    /// </summary>
    [Fact]
    public void Nobody_is_taught_what_they_do_already_nor_in_a_second_battle()
    {
        StartAt("FirstBattle");
        Robot.Health!.Immune = true;
        Hands.Tap(Key.W);
        Hands.Tap(Key.Q);
        StandFor(25);

        PlayerProgress.Totals.BattleCount = 1;
        Controller<PlayerProgressionModelController>().MarkAsDirty();
        EnterBattle(FirstLand);
        // Immunity belongs to the robot of one battle and is set again for the new one.
        Robot.Health!.Immune = true;
        StandFor(25);
    }

    [Fact]
    public void The_first_battle_goes_on_in_each_wave_and_at_its_boss_after_the_window_was_closed_and_leads_to_the_garage()
    {
        StartAt("FirstBattle");
        var pilot = new Pilot(Hands);
        int waves = Spawns.GetWaves().Count;
        // With n waves this runs n + 1 times: for three waves, rounds 0 to 2 restart within a wave
        // and round 3 restarts at the boss.
        for (int wave = 0; wave <= waves; wave++)
        {
            bool isAtBoss = wave == waves;
            Robot.Health!.Immune = true;
            // A crystal on its way would have reached the robot when the battle goes on, and may fill its level.
            pilot.PlayUntil(() => Clock.Scale > 0 && !Objects.All<PickableObjectMover>().Exists(item => item.IsFollowing)
                && (isAtBoss ? Spawns.HasBoss : Spawns.CurrentStageIndex == wave && Spawns.HasEnemies));
            // Taken right before the restart. The clock stands still afterwards, so the second
            // that is played there does not change the text.
            string before = Standing;
            RestartGame();
            Play(1);
            Assert.Equal((true, 0, before), (IsInBattle, Clock.Scale, Standing));
            Assert.DoesNotContain(Objects.All<Label>(), label => label.Text == Texts.Translate("hud.goal.first"));
            Press("hud.continue");
        }

        Robot.Health!.Immune = true;
        pilot.PlayUntil(() => Application.CurrentGameState == GameState.Result);
        // By the time the result shows, the stage has already moved on to Lobby, though the
        // tutorial as a whole is not passed.
        Assert.Equal(("Lobby", false), (Data.StageName, Data.Passed));
        Assert.Equal("first_battle", Tutorial.Config.TutorialActions[Data.StageIndex]);
    }

    /// <summary>
    /// A lesson that was open when the game closed must return within a second of going on. One
    /// that was answered, by walking or by Escape, must stay away after the next start, which
    /// StandFor checks.
    /// </summary>
    [Fact]
    public void A_lesson_that_the_closing_window_cut_short_is_given_again_and_none_that_was_learnt()
    {
        StartAt("FirstBattle");
        PlayUntil(() => Lesson == PopupType.MovementTutorialPopup);
        GoOn();
        PlayUntil(() => Lesson == PopupType.MovementTutorialPopup, mostSeconds: 1);
        Play(0.5f);
        Hands.Tap(Key.W);
        Play(0.5f);
        Assert.Null(Lesson);
        GoOn();
        StandFor(10);

        PlayUntil(() => Lesson == PopupType.RobotSkillTutorialPopup);
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(1);
        // Escape counts as learnt although the skill was not used, and this must also hold when
        // the game comes back through KillAndStartAgain.
        GoOn(killed: true);
        StandFor(5);

        void GoOn(bool killed = false)
        {
            if (killed) KillAndStartAgain();
            else RestartGame();
            Play(1);
            Press("hud.continue");
            Robot.Health!.Immune = true;
        }
    }

    [Fact]
    public void A_robot_that_lay_there_as_the_window_was_closed_is_revived_as_a_gift_and_the_second_battle_can_be_left()
    {
        StartAt("SecondBattle");
        PlayerProgress.Totals.BattleCount = 1;
        Controller<PlayerProgressionModelController>().MarkAsDirty();
        Play(2);
        // The battle is saved while the robot still stands and the robot is killed after that, so
        // the free revival offered later shows that its death was kept too.
        Objects.First<LevelSaver>()!.Save();
        Robot.Health!.Kill();
        RestartGame();
        Play(4);
        Press("hud.revive.free");
        Play(2);
        Assert.False(Robot.IsDead);

        RestartGame();
        Play(1);
        Press("hud.giveUp");
        Play(0.5f);
        Press("ConfirmPopup/yes");
        PlayUntil(() => Application.CurrentGameState == GameState.Result);
        // Giving up the second battle completes the tutorial just as a win does.
        Assert.True(Data.Passed);
    }

    [Fact]
    public void Who_looks_at_another_window_in_the_first_battle_finds_it_waiting()
    {
        StartAt("FirstBattle");
        App.SetFocus(false);
        App.SetFocus(true);
        Play(1);
        // Outside a lesson, coming back to the window is not enough to go on: the splash holds the
        // clock at 0.
        Assert.Equal((0, true), (Clock.Scale, Objects.First<PauseSplash>() is not null));
    }

    /// <summary>
    /// A lesson has already stopped the clock, so no splash is laid over it, and the one press that
    /// ends the lesson sets the battle going.
    /// </summary>
    [Fact]
    public void Who_looks_at_another_window_in_a_lesson_goes_on_right_after_it()
    {
        StartAt("FirstBattle");
        PlayUntil(() => Lesson == PopupType.MovementTutorialPopup);
        Play(0.5f);
        App.SetFocus(false);
        App.SetFocus(true);
        Hands.Tap(Key.W);
        Play(1);
        Assert.Equal((1, null), (Clock.Scale, Objects.First<PauseSplash>()));
    }

    [Fact]
    public void A_first_battle_that_cannot_be_read_begins_anew_and_the_player_is_told()
    {
        StartAt("FirstBattle");
        // Some time must have passed, so that the sign put before the saved number makes it truly
        // negative.
        Play(2);
        RestartGame(whileClosed: () =>
        {
            string file = PathHelper.ModelSavePath(typeof(LoadedLevelModel));
            // The quote is preceded by a backslash in the file, as the battle is stored as text
            // inside other JSON. A value of 2.0 becomes -2.0, which still parses but is no
            // possible time.
            File.WriteAllText(file, File.ReadAllText(file).Replace("ElapsedTime\\\":", "ElapsedTime\\\":-"));
        });
        Assert.True(IsInBattle && Spawns.ElapsedTime < 1, Standing);
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate("ui.notice.runLost"));
    }

    [Fact]
    public void A_first_battle_that_fails_to_come_back_does_so_only_once()
    {
        StartAt("FirstBattle");
        Play(2);
        // The start is taken apart here so that the obstacle can be placed after it begins and
        // before the loading ends. SurviveLoads keeps it there when the battle is loaded and its
        // participants are called.
        Restart();
        BeginStart();
        BattleSetup.Place(new Obstacle()).Object.SurviveLoads();
        Assert.NotNull(AwaitLoading());
        ExpectError(Obstacle.Complaint);
        // The second start has no obstacle, and yet the battle begins from zero: the save that
        // failed is not tried again.
        RestartGame();
        Assert.True(IsInBattle && Spawns.ElapsedTime < 1, Standing);
    }

    /// <summary>
    /// The last column lists the buttons in the order they are offered. With 5000 coins the way
    /// leads through the robots and a level; with none it goes straight to the battle in three
    /// presses.
    /// </summary>
    [Theory]
    [InlineData(Key.Enter, 5000, "tab.robots LevelUp Collection Exit Play Island Fight")]
    [InlineData(Key.PadSouth, 5000, "tab.robots LevelUp Collection Exit Play Island Fight")]
    [InlineData(Key.MouseLeft, 5000, "tab.robots LevelUp Collection Exit Play Island Fight")]
    [InlineData(Key.MouseLeft, 0, "Play Island Fight")]
    public void One_button_at_a_time_leads_by_a_bought_level_into_the_second_battle(Key press, int coins, string way)
    {
        StartAt("Lobby");
        Controller<LandsModelController>().OpenNewLand();
        Controller<CurrenciesModelController>().SetCoins(coins);
        PlayerProgress.Totals.BattleCount = 1;
        Controller<PlayerProgressionModelController>().MarkAsDirty();
        ReturnToLobby();

        List<string> pressed = [];
        while (!Application.IsLoading)
        {
            // The pause lets the guide settle on its next button, since hurried presses are not
            // taken.
            Play(2.5f);
            var spot = Assert.Single(Monkey.Offered());
            // The spot only stands in for a button, so the name is read from the button behind it.
            pressed.Add(spot.InParents<SingleSpotTouchBlocker>()!.ActualButton!.Object.Name);
            if (press == Key.MouseLeft) PointAt(spot.TouchPoint);
            Hands.Tap(press);
            // Loading needs a moment to begin, or the loop would look for another spot after the
            // last press.
            Step(2);
        }
        Assert.Equal(way.Split(' '), pressed);
        Assert.Equal(("desert", "SecondBattle"), (CurrentRun.Record.LocationId, Data.StageName));

        AwaitLoading();
        Play(2);
        string before = Standing;
        RestartGame();
        Play(1);
        Assert.Equal((true, "desert", before), (IsInBattle, CurrentRun.Record.LocationId, Standing));
        Press("hud.continue");
        Outcome.TriggerWin();
        PlayUntil(() => Application.CurrentGameState == GameState.Result, mostSeconds: 30);
        // A finished tutorial stays at its last action, so with ten actions the index is 9.
        Assert.Equal((true, Tutorial.Config.TutorialActions.Count - 1), (Data.Passed, Data.StageIndex));
    }

    [Fact]
    public void Presses_that_were_meant_for_one_step_of_the_guide_do_not_run_on_through_the_next()
    {
        StartAt("Lobby");
        Controller<LandsModelController>().OpenNewLand();
        Controller<CurrenciesModelController>().SetCoins(1200);
        PlayerProgress.Totals.BattleCount = 1;
        ReturnToLobby();
        Play(2.5f);
        Hands.Tap(Key.Enter);
        Play(2.5f);
        // Ten seconds of presses 0.4 apart must not get past the robot screen. After a full second
        // of rest the button on offer has the focus again.
        for (int press = 0; press < 25; press++)
        {
            Hands.Tap(Key.Enter);
            Play(0.4f);
        }
        Assert.Equal(GameState.SelectVehicle, Application.CurrentGameState);
        Assert.Null(GUIPopupManager.Instance!.TopPopup);

        Play(1);
        Assert.Equal(Assert.Single(Monkey.Offered()), Focus.Current);
    }

    [Fact]
    public void A_victory_that_was_closed_before_its_result_is_paid_and_not_fought_again()
    {
        StartAt("FirstBattle");
        long coins = Controller<CurrenciesModelController>().CoinsAmount;
        Outcome.TriggerWin();
        // A single step separates the win from the closing, so the result screen has not been
        // played through when the game goes down.
        Step();
        RestartGame();
        Play(1);
        Assert.Equal((GameState.Result, "Lobby"), (Application.CurrentGameState, Data.StageName));
        Assert.True(Controller<CurrenciesModelController>().CoinsAmount > coins);
    }

    [Fact]
    public void Without_energy_the_map_still_lets_the_player_get_some_and_go()
    {
        StartAt("Lobby");
        Controller<LandsModelController>().OpenNewLand();
        Controller<CurrenciesModelController>().SetCoins(0);
        Controller<EnergyModelController>().SpendEnergy(Controller<EnergyModelController>().EnergyCount);
        ReturnToLobby();
        Play(1);
        // These three presses take the same way as the row without coins above: Play, Island,
        // Fight. The last ends at the energy popup instead of a battle.
        Press("Spot");
        Play(1);
        Press("Spot");
        Play(1);
        Press("Spot");
        Play(1);
        Assert.Equal(PopupType.EnergyPopup, Lesson);
        // Energy returns with the wall clock and not with played time, so an hour is added there
        // before the same button is pressed again.
        WallClock.Advance(TimeSpan.FromHours(1));
        Hands.Tap(Key.Escape);
        Play(1);
        Press("Spot");
        PlayUntil(() => Application.IsLoading);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_passed_an_earlier_tutorial_is_not_taught_again(bool isFromOldVersion)
    {
        if (isFromOldVersion) CustomPlayerPrefs.SetBool(GamePrefs.PASSED_TUTORIAL, true);
        else
        {
            // The game has not run yet, so the folder may be missing and the file has to be in
            // place before StartGame.
            Directory.CreateDirectory(PathHelper.ModelsFolder);
            File.WriteAllText(PathHelper.ModelSavePath(typeof(TutorialModel)), """{"Data":{"Passed":true,"StageIndex":0,"StageName":""}}""");
        }
        StartGame();
        Play(2);
        Assert.Equal((true, null), (IsInLobby, Tutorial.CurrentStage));
        Assert.Null(Objects.First<SingleSpotTouchBlocker>());
    }

    /// <summary>No lesson comes meanwhile.</summary>
    static void StandFor(float seconds)
    {
        // The time is measured on the battle's own clock, which stops in a pause; the limit of 60
        // seconds makes a battle that never goes on fail.
        float until = Spawns.ElapsedTime + seconds;
        PlayUntil(() =>
        {
            Assert.False(Lesson is PopupType.MovementTutorialPopup or PopupType.RobotSkillTutorialPopup, $"{Lesson} in {Standing}");
            // ToList takes a copy, as switching an enemy off may change the collection being
            // walked through.
            foreach (var enemy in Spawns.EntityCounter.AliveEntities.ToList()) enemy.Object.Active = false;
            return Spawns.ElapsedTime > until;
        }, mostSeconds: 60);
    }

    /// <summary>
    /// The stage has to be stored before the game starts; the check then makes sure that it was
    /// taken up.
    /// </summary>
    static void StartAt(string stage)
    {
        CustomPlayerPrefs.SetString(GamePrefs.TUTORIAL_STAGE, stage);
        StartGame();
        Assert.Equal(stage, Tutorial.CurrentStage?.Name);
    }

    sealed class Obstacle : Script, IBattleParticipant
    {
        public const string Complaint = "no way back";

        /// <summary>
        /// Throwing as the battle gathers its participants makes the loading fail with a message
        /// the test can expect.
        /// </summary>
        public void JoinBattle(BattleStart start) => throw new ContentException(Complaint);
    }
}
