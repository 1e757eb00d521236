/*
 * Plays the training ground with simulated hands, from a cold start until the first battle, and
 * checks the lessons, the pictured keys, kills, pauses, random presses and old saves. The
 * constructor starts no game, so the tests set up keys or save files first and then call
 * StartGame, or BeginStart when they must act while the loading still runs. Learn is the common
 * driver: it lets a Trainee play until a named lesson or until the next loading has ended. The
 * static properties look their objects up at each call, so they stay right after a restart within
 * a test.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>A new player's first minute, in the whole real game.</summary>
public class TrainingGroundTests() : GameTest(start: false, teaches: true)
{
    /// <summary>For one who does what is asked.</summary>
    const float MostSeconds = 60;

    static readonly string[] Lessons = ["Walk", "Approach", "Shoot", "Skill", "Company", "Leave"];

    static TutorialData Data => Controller<TutorialModelController>().GetTutorialData();
    static string? Stage => Manager<TutorialManager>().CurrentStage?.Name;
    static bool IsHere => !Application.IsLoading && Scenes.Active.Address == GameScenes.Training;
    static OnBoardingContext Context => Objects.First<OnBoardingContext>(inactiveToo: true)!;

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Gamepad)]
    public void One_device_is_enough_from_the_first_start_to_the_first_battle(InputDevice device)
    {
        // Listening has to begin while the game is still loading: the list is compared as a whole
        // with Lessons, so a listener added after the loading could miss "Walk".
        List<string> lessons = [];
        BeginStart();
        PlayUntil(() => Context is not null);
        Context.OnBoardingStateChanged.Add(state => lessons.Add(state.Name));
        Assert.Null(AwaitLoading());

        float start = Clock.RealNow;
        Learn(device);

        Assert.Equal(Lessons, lessons);
        Assert.InRange(Clock.RealNow - start, 5, MostSeconds);
        Assert.Equal(("FirstBattle", GameScenes.Arcade, "forest"), (Stage, Scenes.Active.Address, CurrentRun.Record.LocationId));
        // StageIndex counts through TutorialActions, not through the stages, so the saved progress
        // is read as the name of the last finished action.
        Assert.Equal("training_passed", Manager<TutorialManager>().Config.TutorialActions[Data.StageIndex]);
    }

    [Fact]
    public void Whoever_walks_already_is_not_shown_how()
    {
        // The key goes down before the game starts, so that movement is already there in the first
        // frame in which a tip could appear.
        Hands.Hold(Key.W);
        StartGame();
        Step();
        Assert.DoesNotContain(Objects.All<OnBoardingTipView>(), tip => tip.IsRunning);
        Assert.True(InputManager.Instance!.Movement.Y > 0);
    }

    [Fact]
    public void The_pictured_keys_have_the_letters_of_the_players_own_keyboard()
    {
        (Hands.Layout[Key.W], Hands.Layout[Key.A], Hands.Layout[Key.Q]) = ("Z", "Q", "A");
        StartGame();
        Play(1);
        // The keys W, A, S and D carry Z, Q, S and D on this layout, which sorted gives "DQSZ".
        Assert.Equal("DQSZ", PicturedLetters());
        Hands.Tap(Key.Escape);
        Play(1);
        // With the pause open the four walking keys are pictured twice and the Q key, here
        // lettered A, once: nine letters. Without the layout the same nine read "AADDQSSWW", and
        // pictures already on the screen have to follow within one step.
        Assert.Equal("ADDQQSSZZ", PicturedLetters());

        Hands.Layout.Clear();
        Step();
        Assert.Equal("AADDQSSWW", PicturedLetters());

        static string PicturedLetters() => string.Concat(Objects.All<KeyHint>().Select(hint => hint.Require<Label>().Text).Order());
    }

    [Fact]
    public void A_kill_leads_back_to_the_training_until_it_is_passed_and_then_to_the_first_battle()
    {
        // Each round starts again after the cut of the round before, so the check of IsHere proves
        // that a half-finished training is begun anew.
        foreach (string lesson in (string[])["Walk", "Shoot", "Company"])
        {
            StartGame();
            Assert.True(IsHere);
            Learn(InputDevice.Keyboard, until: lesson);
            Disk.ChangesLeft = -1;
            Restart();
            Lines.RemoveAll(line => line.Text.Contains("The disk was cut off."));
        }
        StartGame();
        Learn(InputDevice.Keyboard);
        Play(1);

        KillAndStartAgain();

        // Passed is still false here, because the training is only the first part of the tutorial
        // and the first battle is still to be fought.
        Assert.Equal(("FirstBattle", GameScenes.Arcade, false), (Stage, Scenes.Active.Address, Data.Passed));
    }

    [Fact]
    public void The_pause_leads_only_back_also_out_of_the_last_flight()
    {
        StartGame();
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Equal((0, true, null), (Clock.Scale, Objects.First<PauseMenu>() is not null, Objects.Named("hud.giveUp")));
        // Neither the lost focus nor the upright screen may close the pause or put a second one on
        // top, as a single Escape must bring the clock back to 1.
        App.SetFocus(false);
        App.SetFocus(true);
        Screen.Resize(540, 960);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Equal((1, true), (Clock.Scale, IsHere));

        Learn(InputDevice.Keyboard, until: "Leave");
        var trainee = new Trainee(Hands, InputDevice.Keyboard);
        // The trainee plays the last lesson until the robot can no longer act, which is the flight
        // out. Its keys are let go before Escape, so that the pause is asked for in mid-flight by
        // that key alone.
        PlayUntil(() =>
        {
            trainee.PrepareFrame();
            return !LevelManager.Player!.CanAct;
        });
        trainee.LetGo();
        Hands.Tap(Key.Escape);
        PlayUntil(() => Application.IsLoading);
        Assert.Null(AwaitLoading());
        Play(1);
        Assert.Equal((GameScenes.Arcade, 1), (Scenes.Active.Address, Clock.Scale));
    }

    /// <summary>Presses without a plan, from before the loading screen has gone, must leave a ground that can still be passed.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whatever_is_pressed_the_way_out_stays_open(int seed)
    {
        BeginStart();
        // The seed makes the presses repeatable, so a failing case can be played again.
        var monkey = new Monkey(Hands, new Random(seed), frames => Step(frames), _ => { });
        float end = Clock.RealNow + 40;
        while (Clock.RealNow < end && Scenes.Active.Address != GameScenes.Arcade)
        {
            monkey.Act();
            Step(7);
        }
        monkey.LetGo();
        AwaitLoading();
        // Escape closes what is open but could also open the pause, so the state is looked at
        // before each tap, for at most five taps.
        for (int tries = 0; tries < 5 && (Clock.Scale == 0 || GUIPopupManager.Instance?.TopPopup is not null); tries++)
        {
            Hands.Tap(Key.Escape);
            Play(0.7f);
        }
        // The monkey may have found the way out by itself. Only if it is still in the training
        // does a trainee finish it, and both ways must end at the same stage.
        if (IsHere) Learn(InputDevice.Keyboard);
        Assert.Equal("FirstBattle", Stage);
    }

    [Fact]
    public void Whoever_stands_still_is_waited_for_and_never_hurt()
    {
        StartGame();
        Play(20);
        Assert.True(IsHere);
        Learn(InputDevice.Keyboard, until: "Company");
        var health = LevelManager.Player!.Health!;

        // Learn has let go of all keys, so the way out has to appear without any help from the
        // player.
        PlayUntil(() => Objects.Named("Springboard") is not null, mostSeconds: 30);

        Assert.Equal(health.Maximum, health.Current);
    }

    [Fact]
    public void A_player_of_an_earlier_version_is_not_taught_again()
    {
        // The save must be on the disk before the start. It says passed although its stage index
        // is 0, and the passed flag has to win.
        Directory.CreateDirectory(Path.Combine(DataFolder, "Models"));
        Files.WriteAll("Models/ZElvoGames.PlayerProfile.Models.TutorialModel",
            """{"IsTutorialEnable":true,"Data":{"Passed":true,"StageIndex":0,"StageName":""}}""");
        StartGame();
        Play(1);
        Assert.Equal((GameScenes.Lobby, null, GameState.Lobby), (Scenes.Active.Address, Stage, Application.CurrentGameState));
        EnterBattle("forest");
        ReturnToLobby();
        Assert.True(Data.Passed);
    }

    /// <summary>
    /// Returns as soon as the lesson named by until is up, before any of its input is given.
    /// Without until it plays to the end of the training and waits for the next scene.
    /// </summary>
    void Learn(InputDevice device, string? until = null)
    {
        var trainee = new Trainee(Hands, device);
        trainee.Attend();
        // The condition also does the work: whenever it is asked and the end is not reached, it
        // prepares the hands for the coming frame.
        PlayUntil(() =>
        {
            if (Application.IsLoading || (until is not null && trainee.Lesson == until)) return true;
            trainee.PrepareFrame();
            return false;
        }, MostSeconds);
        trainee.LetGo();
        if (until is null) Assert.Null(AwaitLoading());
    }
}
