/*
 * Plays escort missions under seeded random interruptions, then checks that they neither freeze
 * nor pay a wrong sum. Each turn Interrupt does one thing to the battle and a random gap follows.
 * A mission that survives its turns must prove that it runs, and is then lost on purpose. After a
 * restart the coins in the wallet and in the stored result must match the pay for a defeat,
 * doubled if the advertisement was pressed. The story records what was done, so that a failure can
 * be read back.
 */
namespace Game.Tests;

public class EscortInterruptionTests : EscortBattle
{
    const int Turns = 45;

    /// <summary>
    /// Steps between two interruptions. Zero stands twice, so two draws in seven let the next one
    /// follow with no step between.
    /// </summary>
    static readonly int[] Gaps = [0, 0, 1, 2, 12, 40, 130];

    readonly List<string> story = [];
    /// <summary>
    /// How many times the defeat's pay is due: 1, or 2 once Push has doubled it.
    /// </summary>
    int payments = 1;

    public static TheoryData<int> Seeds => [.. Enumerable.Range(0, 12)];

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    /// <summary>
    /// A death splash whose revive button is gone marks the mission as paid, after which it can no
    /// longer be resumed.
    /// </summary>
    static bool IsPaid => Objects.First<Deathsplash>() is { ReviveGemsButton.Object.Active: false };
    static bool GoesOn => IsInBattle && Outcome.Outcome is null;
    static bool IsDown => Robot.IsDead || CargoHealth.IsDead;
    static string Where => $"{States.CurrentGameplayState} at {Clock.Scale}, leg {Spawns.CurrentStageIndex}, "
        + $"robot dead {Robot.IsDead}, cargo dead {CargoHealth.IsDead}, at a stop {IsAtStop}";

    [Theory, MemberData(nameof(Seeds))]
    public void No_order_of_interruptions_freezes_a_mission_or_changes_its_pay(int seed)
    {
        var dice = new Random(seed);
        Wallet.SetGems(400);
        long coinsBefore = Wallet.CoinsAmount;
        int due = Manager<EscortModeManager>().GetLoseRewards(0).Where(reward => reward.Type == TypeReward.Coins).Sum(reward => reward.Amount);
        Play(1.5f);

        for (int turn = 0; turn < Turns && GoesOn; turn++)
        {
            Interrupt(dice);
            Step(Gaps[dice.Next(Gaps.Length)]);
        }
        // A mission already paid is over and would not run again. One still open is tested, then
        // ended by the cargo's death so that every seed ends in a defeat's pay.
        if (GoesOn && !IsPaid) AssertThatItRunsAgain();
        if (GoesOn && !IsPaid) CargoHealth.Kill();
        AnswerUntil(() => IsInLobby, "hud.leave", "hud.claim");
        RestartGame();
        Play(1);

        Assert.True(IsInLobby, $"A paid mission came back: {string.Join(", ", story)}");
        // Coins may still lie in the result and not in the wallet, so both are added up. No result
        // counts as 0.
        int stored = Controller<MatchResultModelController>().GetResultData()?.Loot
            .Where(loot => loot.LootType == TypeReward.Coins).Sum(loot => loot.Count) ?? 0;
        long paid = Wallet.CoinsAmount - coinsBefore + stored;
        Assert.True(paid == due * payments, $"{paid} coins for {payments} x {due}: {string.Join(", ", story)}");
    }

    void Interrupt(Random dice)
    {
        // A roll is 0 to 25. A case whose guard fails falls through to the default, so a 5 while
        // the robot is down presses a button instead.
        switch (dice.Next(26))
        {
            case < 3 when !Robot.IsDead:
                Do("level", () => Robot.Require<LeveledCharacter>().AddXP(Robot.Require<LeveledCharacter>().MaxExperiencePoints));
                break;
            case 3 or 4:
                Do("pause", ActionKit.GameManager.Instance!.RequestPause);
                break;
            case 5 or 6 when !IsDown && Clock.Scale > 0:
                // Stands for the automatic save, for which these battles are too short.
                Objects.First<LevelSaver>()!.Save();
                Do("death", Robot.Health!.Kill);
                break;
            case 7 or 8 when !CargoHealth.IsDead && Clock.Scale > 0:
                Objects.First<LevelSaver>()!.Save();
                Do("cargo", CargoHealth.Kill);
                break;
            case 9 or 10:
                Do("focus", () =>
                {
                    App.SetFocus(false);
                    Step(5);
                    App.SetFocus(true);
                });
                break;
            case 11 or 12 when Clock.Scale > 0 && !IsDown && Spawns.CurrentStageIndex < 1:
                Do("next", Hasten);
                break;
            case 13 when Clock.Scale > 0 && !Robot.IsDead:
                Do("away", SendAway);
                break;
            case 14 when Clock.Scale > 0 && !Robot.IsDead:
                Do("back", ReturnToCargo);
                break;
            case 15:
                Do("close", CloseWindowAndReturn);
                break;
            // Rolls 16 to 25 come here too. The dice are rolled again only for the two ways out,
            // each passing one time in six.
            default:
                // The ways out are rare, or few missions would last.
                var buttons = Offered().FindAll(button => button.Object.Name is not ("hud.giveUp" or "hud.leave") || dice.Next(6) == 0);
                if (buttons.Count > 0) Push(buttons[dice.Next(buttons.Count)]);
                break;
        }
    }

    void Do(string name, Action action)
    {
        story.Add(name);
        action();
    }

    void Push(Button button)
    {
        story.Add(button.Object.Name);
        // Read before the click, which may change the splash that IsPaid looks at.
        bool doubles = IsPaid && button.Object.Name == "Advertisement";
        button.Clicked.Raise();
        if (!doubles) return;
        // Set, not added to, so pressing the button again raises no further claim.
        payments = 2;
        Play(2 * AdErrand.StartDelay);
    }

    void CloseWindowAndReturn()
    {
        bool wasPaid = IsPaid;
        RestartGame();
        Play(1.5f);
        if (Objects.First<ContinueGamePopup>() is not null) Press("ContinueGamePopup/yes");
        Play(0.5f);
        PlayUntil(() => !Application.IsLoading);
        // Exactly one must hold: an unpaid mission is back in battle, a paid one is not.
        Assert.True(IsInBattle != wasPaid, $"The mission was {(wasPaid ? "resumed" : "lost")}: {string.Join(", ", story)}");
    }

    void AssertThatItRunsAgain()
    {
        // Plenty of gems, so that no revival fails for want of them. The final sum counts coins
        // only and is not touched.
        Wallet.SetGems(100_000);
        float since = Spawns.ElapsedTime;
        AnswerUntil(() =>
        {
            if (IsPaid) return true;
            if (Clock.Scale > 0 && !IsDown)
            {
                // The cargo moves on only with the robot near, so the field is cleared and the
                // robot brought back at each look.
                Spawns.KillEnemies();
                ReturnToCargo();
            }
            return Spawns.ElapsedTime > since + 1 && States.CurrentGameplayState == GameplayStatesType.Gameplay && Clock.Scale > 0 && !IsDown;
        }, "hud.revive");
    }

    /// <summary>Closes whatever is in the way as a player would, the death splash with one of these buttons.</summary>
    void AnswerUntil(Func<bool> done, params string[] atDeath)
    {
        string[] answers = ["hud.continue", Content.Ui.Close, "Card", .. atDeath];
        // Each look plays ten steps, so about 4000 steps without reaching the goal count as
        // frozen.
        for (int looks = 0; !done(); looks++)
        {
            if (looks > 400) Assert.Fail($"Frozen in {Where}: {string.Join(", ", story)}");
            if (IsInBattle && Offered().Find(button => answers.Contains(button.Object.Name)) is { } answer) Push(answer);
            Step(10);
        }
    }

    /// <summary>
    /// Buttons a player could press now. Of the settings only the close button is offered, so that
    /// random presses change no setting.
    /// </summary>
    static List<Button> Offered() =>
        Objects.All<Button>().FindAll(button => button is { Focusable: true, Reacts: true, IsReachable: true }
            && button.InParents<FocusScope>() is not null
            && (button.InParents<SettingsPopup>() is null || button.Object.Name == Content.Ui.Close));
}
