using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>A player who does everything wrong, on a machine that does too.</summary>
public class MonkeyTests : BattleTest
{
    /// <summary>Frames after a deed.</summary>
    static readonly int[] Gaps = [0, 0, 1, 3, 10, 20, 45, 90];
    static readonly float[] OddFrames = [0, 0.0001f, 0.004f, 0.033f, 0.1f, 0.3f, 5];
    static readonly double[] LeapHours = [0.2, 1, 12, 24, 24 * 8, 24 * 40, -0.5, -24, -24 * 400];
    static readonly string[] Answers =
    [
        "Close", "Claim", "no", "Continue", "tab.lobby",
        "hud.continue", "startWave", "Card", "PlainContinue", "BringItOn", "hud.leave", "hud.toGarage", "hud.claim",
    ];

    readonly List<string> story = [];
    readonly Warden warden;
    readonly Ledger ledger;
    Random dice = null!;
    Monkey monkey = null!;
    float played;
    bool stutters;

    public MonkeyTests() : base(enter: false, keepsFirstGift: true) => (warden, ledger) = (new(Complain), new(Complain));

    /// <summary>A seed always plays the same game: to hunt for faults, add many and let them play longer.</summary>
    [Theory]
    [InlineData(1, 90)]
    [InlineData(2, 90)]
    [InlineData(4, 60, "arctic")]
    [InlineData(6, 60, GameLocations.Endless)]
    [InlineData(8, 60, "escort-1")]
    public void Nothing_that_a_player_does_breaks_the_game(int seed, int seconds, string? location = null)
    {
        dice = new Random(seed);
        monkey = new Monkey(Hands, dice, Watch, Tell);
        if (seed % 2 == 0) GetRich();
        RestartGame(change: options => options with { Seed = seed });
        CurrentRun.Record.MadnessMode = location is not null;
        if (location is not null) EnterBattle(location, withBoosters: true);

        while (played < seconds)
        {
            if (dice.Next(6) == 0) Meddle();
            else monkey.Act();
            if (dice.Next(20) == 0) Ambush();
            Watch(Any(Gaps));
        }
        ComeToSenses();
    }

    T Any<T>(IReadOnlyList<T> things) => things[dice.Next(things.Count)];

    void Tell(string deed) => story.Add($"{Clock.Frame} {Application.CurrentGameState}{(Application.IsLoading ? " loading" : "")}: {deed}");

    void Complain(string fault) => Assert.Fail($"{fault}\nAfter {played:0} s:\n{string.Join('\n', story.TakeLast(25))}");

    void Watch(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Step(seconds: stutters && dice.Next(3) == 0 ? Any(OddFrames) : FrameTime);
            played += Clock.RealDelta;
            WallClock.Advance(TimeSpan.FromSeconds(Clock.RealDelta));
            if (Lines.Find(line => line.Level >= LogLevel.Warning) is { } bad) Complain($"{bad}");
            Lines.Clear();
            if (Application.CurrentGameState == GameState.None) continue;
            warden.Look();
            ledger.Look(Application.CurrentGameState);
        }
    }

    void GetRich()
    {
        Controller<CurrenciesModelController>().SetCoins(Any([5_000L, 200_000, 3_000_000_000]));
        Controller<CurrenciesModelController>().SetGems(Any([40, 100_000]));
        Controller<EnergyModelController>().AddEnergy(500);
        foreach (var robot in Enum.GetValues<RobotNameType>().Skip(1))
        {
            Controller<RobotsModelController>().UnlockRobot(robot);
            Controller<RobotsModelController>().AddRobotsCards(robot, Any([0, 30, 5000]));
        }
        for (int lands = dice.Next(Manager<LandsManager>().GetLandsData().Count); lands > 0; lands--)
        {
            Controller<LandsModelController>().GetLandsData().Lands[^1].Completed = true;
            Controller<LandsModelController>().OpenNewLand();
        }
        CurrentRun.Totals.BattleCount = CurrentRun.Totals.WinCount = Any([0, 3, 11]);
        CurrentRun.Controller.SetRobot(Any(Enum.GetValues<RobotNameType>()[1..]));
    }

    void Meddle()
    {
        switch (dice.Next(40))
        {
            case 0: StartAgain(killed: dice.Next(2) == 0); break;
            case < 4: LeaveWindow(); break;
            case < 6: Leap(); break;
            case < 8: stutters = !stutters; break;
            case < 24 when IsInBattle && Clock.Scale > 0: Hasten(); break;
            case < 30 when IsInBattle: Fight(); break;
            case < 34 when IsInBattle: TryTheControls(); break;
            case >= 30 when IsInLobby: HeadForBattle(); break;
        }
    }

    // The first frames of a new state are where two things are most likely to collide.
    void Ambush()
    {
        var before = Situation();
        for (int frames = 0; frames < 120 && Situation() == before; frames++) Watch(1);
        if (Situation() == before) return;
        Watch(dice.Next(3));
        switch (dice.Next(6))
        {
            case 0: StartAgain(killed: false); break;
            case 1: LeaveWindow(); break;
            case 2 or 3 when IsInBattle && Clock.Scale > 0: Hasten(); break;
            default: monkey.Act(); break;
        }

        static (GameState, bool, GameplayStatesType?, int) Situation() => (Application.CurrentGameState, Application.IsLoading,
            IsInBattle ? States.CurrentGameplayState : null, Objects.All<FocusScope>().Count);
    }

    void StartAgain(bool killed)
    {
        Tell(killed ? "killed" : "quit");
        if (killed) Disk.ChangesLeft = -1;
        if (killed) ledger.Forget();
        Restart(options => options with { Seed = dice.Next() });
        Lines.RemoveAll(line => killed && line.Text.Contains("The disk was cut off."));
        BeginStart();
    }

    void LeaveWindow()
    {
        Tell("focus");
        App.SetFocus(false);
        if (dice.Next(3) == 0) Leap();
        if (dice.Next(10) == 0) StartAgain(killed: false);
        App.SetFocus(true);
    }

    void Leap()
    {
        double hours = Any(LeapHours);
        Tell($"{hours} hours later");
        WallClock.AdjustTime(WallClock.GetUtcNow().AddHours(hours));
    }

    // What a long battle brings about one by one comes here early, and often within one frame.
    void Hasten()
    {
        bool wipes = dice.Next(3) > 0, rises = dice.Next(4) == 0, dies = dice.Next(Spawns.HasBoss ? 3 : 25) == 0;
        Tell($"hasten: wipe {wipes}, level {rises}, death {dies}");
        if (rises && !Robot.IsDead) Robot.Require<LeveledCharacter>().AddXP(Robot.Require<LeveledCharacter>().MaxExperiencePoints);
        if (wipes) Wipe();
        if (dies && !Robot.IsDead && Outcome.Outcome is null) Robot.Health!.Kill();
    }

    static void Wipe() => Spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());

    void Fight()
    {
        Tell("fight");
        float until = played + dice.Next(30);
        while (played < until && IsInBattle && !Robot.IsDead)
        {
            if (Clock.Scale == 0) Answer("hud.continue", "startWave", "Card", "BringItOn", "Close");
            else if (!Spawns.HasBoss && dice.Next(4) == 0) Wipe();
            Watch(20);
        }
    }

    void TryTheControls()
    {
        Tell("steer");
        monkey.LetGo();
        Watch(2);
        if (!IsFighting()) return;
        if (InputManager.Instance!.Movement != Vector2.Zero) Complain("The robot walks by itself.");
        Hands.Hold(Key.D);
        Watch(2);
        var right = InputManager.Instance is { InvertInput: true } ? -Vector2.UnitX : Vector2.UnitX;
        if (IsFighting() && InputManager.Instance!.Movement != right) Complain("The keys do not steer.");

        static bool IsFighting() =>
            IsInBattle && !Robot.IsDead && States is { CurrentGameplayState: GameplayStatesType.Gameplay, TimeInState: > 1 };
    }

    void HeadForBattle()
    {
        for (int tries = 0; tries < 4 && IsInLobby; tries++)
        {
            if (!Answer("Fight", "Play", "yes")) Answer(Answers);
            Watch(Any(Gaps));
        }
    }

    bool Answer(params string[] names)
    {
        var buttons = Monkey.Offered().FindAll(button => names.Contains(button.Object.Name));
        if (buttons.Count > 0) monkey.Click(Any(buttons));
        return buttons.Count > 0;
    }

    /// <summary>However it was left, the battle can be fought to its end and the lobby reached.</summary>
    void ComeToSenses()
    {
        Tell("sober");
        monkey.LetGo();
        stutters = false;
        float deadline = played + 400;
        while (!(IsInLobby && Monkey.Offered().Exists(button => button.Object.Name == "Play")))
        {
            if (played > deadline) Complain($"No way back to the lobby: {string.Join(", ", Monkey.Offered().Select(b => b.Object.Name))}.");
            if (IsInBattle && Clock.Scale > 0)
            {
                Wipe();
                if (Objects.First<CargoHolder>() is { Cargo.Health.IsDead: false }) EscortBattle.ReturnToCargo();
            }
            else if (!Answer(Answers)) monkey.Tap(Key.Escape);
            Watch(20);
        }
    }
}
