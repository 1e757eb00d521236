/*
 * Checks what becomes of a battle that a restart has interrupted. The tests on the screen share
 * one path: a battle is entered and played on, the game is restarted, and after 1.5 seconds the
 * question is expected on top of the lobby. The objects named yes and no are its answers, whose
 * captions depend on the state of the battle. Loaded level data, wallet and totals then tell what
 * an answer did.
 */
namespace Screens.Tests;

public class ContinueGameTests() : HudTest(enter: false)
{
    /// <summary>
    /// A half goes to the even neighbour: 25 of 1000 is 2.5 and gives 2, while 35 of 1000 is 3.5
    /// and gives 4. 0.4 of 100 is raised to 1, and a maximum of 0 gives 1 as well.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 100, 1)]
    [InlineData(25, 1000, 2)]
    [InlineData(35, 1000, 4)]
    [InlineData(5, 0, 1)]
    public void Health_is_rounded_but_never_to_nothing(float health, float most, int percent) =>
        Assert.Equal(percent, ContinueGamePopup.HealthPercent(health, most));

    [Fact]
    public void The_question_comes_before_anything_else_can_be_pressed()
    {
        EnterBattle(FirstLand);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        // Hooked in before the restart, so that the frames in which the lobby comes up are checked
        // too, not just the last one.
        BeforeFrame += () => Assert.DoesNotContain(Objects.All<Button>(),
            button => button is { Reacts: true, IsReachable: true } && button.InParents<LobbyScreen>() is not null);
        RestartGame();
        Play(1.5f);
        Assert.Equal(PopupType.ContinueGamePopup, GUIPopupManager.Instance!.TopPopup?.Type);
    }

    [Fact]
    public void The_summary_shows_the_saved_battle_and_only_giving_up_loses_it()
    {
        EnterBattle(FirstLand);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Robot.Health!.Current = Robot.Health.Maximum / 2;
        RestartGame();
        Play(1.5f);

        var popup = Objects.First<ContinueGamePopup>()!;
        Assert.Equal(("Whispering Woods, wave 1", "50%"), (popup.Description.Text, popup.HealthText.Text));
        Assert.Single(popup.AppliedCardsView.WeaponAbilitiesContainer.Cards);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        // Escape does not count as giving up: the battle stays loaded and the question can still
        // be answered.
        Assert.True(CurrentRun.Controller.HasLoadedLevelData);

        Press("no");
        Play(0.5f);
        var totals = PlayerProgress.Totals;
        Assert.Equal((false, 1, 0), (CurrentRun.Controller.HasLoadedLevelData, totals.BattleCount, totals.WinCount));
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }

    [Theory]
    [InlineData(false, "Fight on")]
    [InlineData(true, "Revive to fight on")]
    public void Going_on_with_a_fallen_robot_is_called_its_revival(bool hasFallen, string answer)
    {
        EnterBattle(FirstLand);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        if (hasFallen) Die();
        RestartGame();
        Play(1.5f);
        Assert.Equal(answer, Objects.Named("yes")!.InChildren<Label>()!.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_from_the_question_pays_the_waves_survived_once_as_going_on_and_leaving_does(bool isInBreak)
    {
        EnterBattle(FirstLand);
        ReachWaveBreak();
        // Read in the break, before the next wave starts, so that a wave merely begun adds nothing
        // to what is due.
        int due = CoinsDue;
        if (!isInBreak)
        {
            Press("startWave");
            Play(2);
        }
        long before = Wallet.CoinsAmount;
        RestartGame();
        Play(1.5f);
        Assert.Equal("Leave with loot", Objects.Named("no")!.InChildren<Label>()!.Text);

        Press("no");
        Play(2);
        Assert.Equal((true, before + due), (due > 0, Wallet.CoinsAmount));
        Assert.Equal((GameState.Result, false, 1), (
            Application.CurrentGameState, CurrentRun.Controller.HasLoadedLevelData, PlayerProgress.Totals.BattleCount));
        // The coins have been paid by now, and another start must find the same sum.
        PressContinue();
        Play(1);
        KillAndStartAgain();
        Assert.Equal((GameState.Lobby, before + due), (Application.CurrentGameState, Wallet.CoinsAmount));
    }
}
