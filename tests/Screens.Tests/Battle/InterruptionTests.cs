/*
 * Plays seeded battles in which deaths, pauses, bosses, restarts and button presses follow each
 * other in random order, then checks that the battle still runs and was paid for correctly. The
 * theory alternates Interrupt, which draws one action, with Watch, which steps frames and notes
 * the coins due. Do and Push write each action into the story that the failure messages print.
 * AnswerUntil clears the windows in the way until a condition holds. At the end the gain in coins
 * must equal due times payments.
 */
using static Game.GameplayStatesType;

namespace Screens.Tests;

/// <summary>
/// The base does not enter a battle, since each case first sets its own location and madness.
/// </summary>
public class InterruptionTests() : HudTest(enter: false, WithLocations(AlwaysDrawing))
{
    const int Turns = 45;

    /// <summary>
    /// Frames to step after an interruption. Zero stands twice, so in two of seven draws the next
    /// interruption comes without a frame between.
    /// </summary>
    static readonly int[] Gaps = [0, 0, 1, 2, 12, 40, 130];

    /// <summary>Both offer boosters. The second is played in madness, and draws a modifier for each wave.</summary>
    const string Land = "graveyard", MadLand = "inferno";
    const string Mission = "escort-1";

    readonly List<string> story = [];
    /// <summary>
    /// The pay read on the last watched frame in battle, and how often it must arrive: twice once
    /// Push has pressed the advertisement on a paid splash.
    /// </summary>
    int due, payments = 1;

    /// <summary>A mode joins with the location that plays it, and the number of its seeds.</summary>
    public static TheoryData<string, bool, int> Battles =>
    [
        .. from mode in ((string Location, bool IsMad, int Seeds)[])
               [(Land, false, 12), (MadLand, true, 6), (GameLocations.Endless, false, 6), (GameLocations.Endless, true, 6),
                   (Mission, false, 12)]
           from seed in Enumerable.Range(0, mode.Seeds)
           select (mode.Location, mode.IsMad, seed),
    ];

    static BoosterController Boosters => Objects.First<BoosterController>()!;
    /// <summary>
    /// Read from the death splash: once its revive button is hidden, the defeat counts as paid.
    /// Without a splash it is false.
    /// </summary>
    static bool IsPaid => Death is { ReviveGemsButton.Object.Active: false };
    static bool GoesOn => IsInBattle && Outcome.ExitType is null;
    static bool IsEscort => Objects.First<CargoHolder>() is not null;
    static bool IsDown => Robot.IsDead || (IsEscort && EscortBattle.CargoHealth.IsDead);
    /// <summary>Its last enemies are hunted. No timeline brings a boss then.</summary>
    static bool IsWaveOver => Spawns.GetWaves().ElementAtOrDefault(Spawns.CurrentStageIndex + 1)?.StartTime <= Spawns.ElapsedTime;
    static string Where =>
        $"{States.CurrentGameplayState} at {Clock.Scale}, {Spawns.EntityCounter.Count} enemies, boss {Spawns.HasBoss}, robot dead {Robot.IsDead}, "
        + $"down {IsDown}, stage {Spawns.CurrentStageIndex}";

    [Theory, MemberData(nameof(Battles))]
    public void No_order_of_interruptions_freezes_a_battle_or_changes_its_pay(string location, bool isMad, int seed)
    {
        // The same seed draws the same interruptions, so a failing case can be repeated by its
        // number.
        var dice = new Random(seed);
        LandLevels.Reach(location == Mission ? EscortBattle.Opener : location);
        CurrentRun.Record.MadnessMode = isMad;
        EnterBattle(location, withBoosters: true);
        Wallet.SetGems(400);
        long coinsBefore = Wallet.CoinsAmount;
        // Outside an escort the first wave is ended beforehand, so that the interruptions begin at
        // the card choice. An escort is interrupted from its start.
        if (!IsEscort) AnswerUntil(() =>
        {
            if (Clock.Scale > 0 && Spawns.CurrentStageIndex < 1) EndWave();
            return Objects.First<WaveCardsChoiceSplash>() is not null;
        });

        for (int turn = 0; turn < Turns && GoesOn; turn++)
        {
            Interrupt(dice);
            Watch(Gaps[dice.Next(Gaps.Length)]);
            // The interruption may have led out of the battle, and the booster controller is
            // looked up in its scene. The loop condition then ends the turns.
            if (!IsInBattle) continue;
            Assert.Equal(BoosterController.BoostersClaimed, Boosters.AppliedBoosters.Count);
            Assert.InRange(MadnessBattle.Madness.GetAppliedModifiers().Count, 0, Spawns.CurrentStageIndex + 1);
        }
        if (GoesOn && !IsPaid) AssertThatItRunsAgain();
        // Whoever still fights is felled, so that a defeat pays. The answers below leave out
        // hud.revive, or the battle could go on.
        if (GoesOn && !IsPaid) Health.Kill();
        AnswerUntil(() => IsInLobby, "hud.leave", "hud.claim");
        RestartGame();
        Play(1);

        Assert.True(IsInLobby, $"A paid battle came back: {string.Join(", ", story)}");
        // Coins not yet handed out may still lie in the stored result, so they are added to what
        // the wallet gained. With 30 due and a doubling, both together must make 60.
        int stored = Controller<MatchResultModelController>().GetResultData()?.Loot
            .Where(loot => loot.LootType == EarnedReward.Coins).Sum(loot => loot.Count) ?? 0;
        long paid = Wallet.CoinsAmount - coinsBefore + stored;
        Assert.True(due > 0 && paid == due * payments, $"{paid} coins for {payments} x {due}: {string.Join(", ", story)}");
    }

    /// <summary>
    /// A roll whose condition fails falls through to the default, which presses a random offered
    /// button. A roll of 18 outside an escort does so, just like 24 to 27. No turn is therefore
    /// lost to an action that does not fit the moment, unless no button is offered.
    /// </summary>
    void Interrupt(Random dice)
    {
        switch (dice.Next(28))
        {
            case < 3 when !Robot.IsDead:
                Do("level", () => Robot.Require<LeveledCharacter>().AddXP(Robot.Require<LeveledCharacter>().MaxExperiencePoints));
                break;
            case 3 or 4 when !Spawns.HasBoss && !IsWaveOver && !IsEscort:
                Do("boss", SpawnBoss);
                break;
            case 5 or 6:
                Do("pause", ActionKit.GameManager.Instance!.RequestPause);
                break;
            case 7 or 8 when !Robot.IsDead && Clock.Scale > 0:
                SaveAndDo("death", Health.Kill);
                break;
            case 9 or 10:
                Do("focus", LeaveWindowAndReturn);
                break;
            case 11 or 12 when Clock.Scale > 0:
                Do("wave", EndWave);
                break;
            case 13:
                Do("close", CloseWindowAndReturn);
                break;
            case 14 or 15 when !Robot.IsDead:
                Do("booster", Boosters.DelayedBoosterShow);
                break;
            case 16 or 17 when Clock.Scale > 0:
                Do("pace", Objects.First<GameSpeedupButton>()!.OnClick);
                break;
            case 18 or 19 when IsEscort && !EscortBattle.CargoHealth.IsDead && Clock.Scale > 0:
                SaveAndDo("cargo", EscortBattle.CargoHealth.Kill);
                break;
            case 20 or 21 when IsEscort && !IsDown && Clock.Scale > 0 && Spawns.CurrentStageIndex < 1:
                Do("leg", EscortBattle.Hasten);
                break;
            case 22 when IsEscort && !IsDown && Clock.Scale > 0:
                Do("away", EscortBattle.SendAway);
                break;
            case 23 when IsEscort && !IsDown && Clock.Scale > 0:
                Do("back", EscortBattle.ReturnToCargo);
                break;
            default:
                // The ways out are rare, or few battles would last.
                var buttons = Offered().FindAll(button => button.Object.Name is not ("hud.giveUp" or "hud.leave") || dice.Next(6) == 0);
                if (buttons.Count > 0) Push(buttons[dice.Next(buttons.Count)]);
                break;
        }
    }

    /// <summary>
    /// The name goes in first, so that a check failing inside the action, as in
    /// CloseWindowAndReturn, already prints it.
    /// </summary>
    void Do(string name, Action action)
    {
        story.Add(name);
        action();
    }

    /// <summary>The save stands for the automatic one, for which these battles are too short.</summary>
    void SaveAndDo(string name, Action action)
    {
        // Saved before the blow, so that a restart finds the battle as it was before the death.
        Objects.First<LevelSaver>()!.Save();
        Do(name, action);
    }

    void Push(Button button)
    {
        story.Add(button.Object.Name);
        // Asked before the click, which may itself change the splash.
        bool doubles = IsPaid && button.Object.Name == "Advertisement";
        button.Clicked.Raise();
        if (!doubles) return;
        // Set rather than added to, so further clicks still expect one doubling.
        payments = 2;
        Play(2 * AdErrand.StartDelay);
    }

    void CloseWindowAndReturn()
    {
        // Asked before the restart takes the splash away. A paid battle must not come back, an
        // unpaid one must.
        bool wasPaid = IsPaid;
        RestartGame();
        Play(1.5f);
        if (Objects.First<ContinueGamePopup>() is not null) Press("ContinueGamePopup/yes");
        Play(0.5f);
        PlayUntil(() => !Application.IsLoading);
        Assert.True(IsInBattle != wasPaid, $"The battle was {(wasPaid ? "resumed" : "lost")}: {string.Join(", ", story)}");
    }

    /// <summary>
    /// Reads the pay once before the first step, so Watch(0) still notes it without moving time,
    /// and Watch(2) reads three times over two steps. Outside a battle the last amount stays.
    /// </summary>
    void Watch(int frames)
    {
        for (int i = 0; i <= frames; i++)
        {
            if (i > 0) Step();
            if (IsInBattle) due = CoinsDue;
        }
    }

    void AssertThatItRunsAgain()
    {
        Wallet.SetGems(100_000);
        float since = Spawns.ElapsedTime;
        // Running again means that more than a second of wave time has passed, in normal play with
        // the clock going and nobody down. A battle paid meanwhile is accepted too.
        AnswerUntil(() =>
        {
            if (IsPaid) return true;
            if (Clock.Scale > 0) KillEnemies();
            if (IsEscort && Clock.Scale > 0 && !IsDown) EscortBattle.ReturnToCargo();
            return Spawns.ElapsedTime > since + 1 && States.CurrentGameplayState == Gameplay && Clock.Scale > 0 && !IsDown;
        }, "hud.revive");
    }

    /// <summary>Closes whatever is in the way as a player would, the death splash with one of these buttons.</summary>
    void AnswerUntil(Func<bool> done, params string[] atDeath)
    {
        string[] answers = ["hud.continue", "startWave", "PlainContinue", Ui.Close, "Card", "BringItOn", "no", .. atDeath];
        for (int looks = 0; !done(); looks++)
        {
            // Each look steps at least ten frames, so a battle gets some 4000 frames to reach the
            // condition before it counts as frozen.
            if (looks > 400) Assert.Fail($"Frozen in {Where}: {string.Join(", ", story)}");
            if (IsInBattle && Offered().Find(button => answers.Contains(button.Object.Name)) is { } answer) Push(answer);
            Watch(10);
        }
    }

    /// <summary>In madness each wave has its roulette.</summary>
    static Location AlwaysDrawing(Location location) => location with
    {
        GameModeInitializer = new MadnessGameModeInitializer
        {
            WaveMode = MadnessWaveMode.Cumulative,
            AvailableMadness = [MadnessModifier.Darkness, MadnessModifier.Storm, MadnessModifier.Kamikaze, MadnessModifier.Vertigo],
        },
    };

    /// <summary>
    /// Of the settings only the closing button is offered, so that no random press changes one.
    /// </summary>
    static List<Button> Offered() =>
        Objects.All<Button>().FindAll(button => button is { Focusable: true, Reacts: true, IsReachable: true }
            && button.InParents<FocusScope>() is not null
            && (button.InParents<SettingsPopup>() is null || button.Object.Name == Ui.Close));
}
