using static Harness.BattleTest;

namespace Game.Tests;

/// <summary>New players who press whatever they like. None of them may be caught in the tutorial, which knows but one way on.</summary>
public class NewcomerTests : GameTest
{
    /// <summary>Seconds of play within which everybody is through.</summary>
    const float Patience = 600;

    /// <summary>Seconds of sense between two fits of nonsense.</summary>
    const float Sense = 3;

    /// <summary>Seconds after which a battle is won: all its lessons have had their time.</summary>
    const float BattleSeconds = 25;

    readonly List<string> story = [];
    readonly Warden warden;
    readonly Ledger ledger;
    Random dice = null!;
    Monkey monkey = null!;
    Trainee trainee = null!;
    OnBoardingContext? lessons;
    float played;
    bool givesUp;
    PopupType? awaited;

    static bool HasPassed =>
        Application.CurrentGameState != GameState.None && Controller<TutorialModelController>().GetTutorialData().Passed;

    /// <summary>The awaited lesson of the first battle is still to come.</summary>
    bool IsUntaught => awaited is { } lesson && Application.CurrentGameState != GameState.None && PlayerProgress.Totals.BattleCount == 0
        && !warden.Seen.Contains($"{lesson}") && (Application.IsLoading || (IsInBattle && Spawns.ElapsedTime < BattleSeconds));

    public NewcomerTests() : base(start: false, teaches: true) => (warden, ledger) = (new(Complain), new(Complain));

    [Theory]
    [InlineData(1, null, true, null)]
    [InlineData(2, null, false, null)]
    [InlineData(3, InputDevice.Mouse, false, PopupType.MovementTutorialPopup)]
    [InlineData(4, InputDevice.Keyboard, false, PopupType.RobotSkillTutorialPopup)]
    public void Nobody_is_caught_in_the_tutorial(int seed, InputDevice? device, bool mayGiveUp, PopupType? lesson)
    {
        (dice, givesUp, awaited) = (new Random(seed), mayGiveUp, lesson);
        monkey = new Monkey(Hands, dice, Watch, Tell) { Device = device };
        trainee = new Trainee(Hands, device ?? InputDevice.Keyboard);
        BeginStart();
        while (!HasPassed)
        {
            if (played > Patience) Complain("The tutorial does not end.");
            if (IsUntaught) AwaitLesson();
            for (int deeds = dice.Next(12); deeds > 0 && !IsUntaught; deeds--)
            {
                monkey.Act();
                Watch(dice.Next(30));
            }
            if (device is null && dice.Next(15) == 0) StartAgain(killed: dice.Next(3) == 0);
            ComeToSenses();
        }
        if (awaited is not null) Assert.Contains($"{awaited}", warden.Seen);
    }

    [Fact]
    public void A_lost_file_does_not_send_a_veteran_back_to_the_tutorial()
    {
        var files = SavedFiles.Golden();
        Assert.True(files.Remove($"Models/{Path.GetFileName(PathHelper.ModelSavePath(typeof(TutorialModel)))}"));
        files.WriteTo(DataFolder);

        StartGame();

        Assert.True(HasPassed);
        Assert.Null(Manager<TutorialManager>().CurrentStage);
    }

    void Tell(string deed) => story.Add($"{Clock.Frame} {Application.CurrentGameState}{(Application.IsLoading ? " loading" : "")}: {deed}");

    void Complain(string fault) => Assert.Fail($"{fault}\nAfter {played:0} s:\n{string.Join('\n', story.TakeLast(25))}");

    void Watch(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            if (!givesUp) Objects.First<PauseSplash>()?.GiveUpButton.Active = false;
            Step();
            if (Objects.First<OnBoardingContext>(inactiveToo: true) is { } begun && begun != lessons) Attend(begun);
            played += Clock.RealDelta;
            WallClock.Advance(TimeSpan.FromSeconds(Clock.RealDelta));
            if (Lines.Find(line => line.Level >= LogLevel.Warning) is { } bad) Complain($"{bad}");
            Lines.Clear();
            if (Application.CurrentGameState == GameState.None) continue;
            warden.Look();
            ledger.Look(Application.CurrentGameState);
        }
    }

    void Attend(OnBoardingContext begun)
    {
        lessons = begun;
        trainee.Attend();
    }

    /// <summary>Stands in the first battle: whoever walks or uses the skill is not taught it.</summary>
    void AwaitLesson()
    {
        monkey.LetGo();
        while (IsUntaught)
        {
            if (IsInBattle) Robot.Health!.Immune = true;
            var lesson = Objects.First<ControlLessonPopup>();
            // The other lesson, or a card to pick.
            if (IsInBattle && Clock.Scale == 0 && lesson?.Type != awaited) monkey.Tap(lesson is null ? Key.D1 : Key.Escape);
            Watch(1);
        }
    }

    void StartAgain(bool killed)
    {
        Tell(killed ? "killed" : "quit");
        if (killed) Disk.ChangesLeft = -1;
        if (killed) ledger.Forget();
        Restart(options => options with { Seed = dice.Next() });
        BeginStart();
        Lines.Clear();
    }

    /// <summary>What random presses hardly do: leave the pause, walk to the dummies of the training ground, and win a battle.</summary>
    void ComeToSenses()
    {
        monkey.LetGo();
        if (Monkey.Offered().Find(button => button.Object.Name == "hud.continue") is { } resume)
        {
            if (monkey.Device == InputDevice.Keyboard) monkey.Tap(Key.Escape);
            else monkey.Click(resume);
        }
        for (float left = Sense; left > 0; left -= FrameTime)
        {
            if (Scenes.Active.Address == GameScenes.Training && !Application.IsLoading) trainee.PrepareFrame();
            else trainee.LetGo();
            if (IsInBattle && Clock.Scale > 0 && Spawns.ElapsedTime > BattleSeconds) Outcome.TriggerWin();
            Watch(1);
        }
        monkey.LetGo();
    }
}
