/*
 * Plays one continuous session: a won battle, a purchase, a restart, a lost battle, one that is
 * resumed and given up, and at last an empty energy store. Each step starts from the profile and
 * screen that the step before has left, so their order matters. Screens are worked by pressing
 * buttons and waiting, while the pilot fights. The helpers bend health, experience and energy to
 * force each outcome, and check its effect on the profile.
 */
namespace Game.Tests;

/// <summary>A new player's first session at the real controls. The test decides who wins a fight, so that no tuning can.</summary>
public class WholeLoopTests() : BattleTest(enter: false, keepsFirstGift: true)
{
    const string SecondLand = "desert";

    /// <summary>Seconds in which any screen or popup has come to rest.</summary>
    const float Glance = 1.5f, ResultShow = 4;

    static EnergyModelController Energy => Controller<EnergyModelController>();
    static long Coins => Controller<CurrenciesModelController>().CoinsAmount;
    static PopupType? Top => GUIPopupManager.Instance!.TopPopup?.Type;
    static int Level => LeveledCharacter.XpLevel ?? 1;
    /// <summary>
    /// Sums levels instead of counting cards, so a new card and an upgrade of an old one both raise
    /// it.
    /// </summary>
    static int CardLevels => Robot.Require<CharacterCardsContainer>().GetAbilitiesSaveData().Sum(card => card.Level);

    [Fact]
    public void A_newcomer_goes_round_the_whole_loop_without_a_complaint_in_the_log()
    {
        Play(Glance);
        float firstHealth = Depart(FirstLand);
        Win();
        BuyRobotLevel();
        QuitInLobby();

        Assert.True(Depart(SecondLand) > firstHealth, "The level that was bought did not reach the battle.");
        Lose();

        Depart(SecondLand);
        QuitAndContinue();
        GiveUp();
        // One win, one defeat and one surrender make three; the resumed battle must not count
        // twice. This is read before the last step enters a fourth.
        Assert.Equal((3, 1), (PlayerProgress.Totals.BattleCount, PlayerProgress.Totals.WinCount));

        RunOutOfEnergy();
        // Comes last so that it covers the log of the whole session.
        Assert.DoesNotContain(Lines, line => line.Level >= LogLevel.Warning);
    }

    void Choose(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            // The pause lets the next screen come to rest before its button is sought.
            Press(button);
            Play(Glance);
        }
    }

    void ClaimGift()
    {
        Assert.Equal(PopupType.ProfileIncreasePopup, Top);
        Choose("Claim");
        Assert.Null(Top);
    }

    /// <returns>The health with which the robot arrives.</returns>
    float Depart(string land)
    {
        // A gift may cover the lobby and has to be claimed first. Any other popup on top fails the
        // check in ClaimGift.
        if (Top is not null) ClaimGift();
        int energy = Energy.EnergyCount;
        Choose("Play", $"{land}/Fight");
        PlayUntil(() => IsInBattle);
        // The price of a battle is 5 energy, taken once.
        Assert.Equal((land, energy - 5), (CurrentRun.Record.LocationId, Energy.EnergyCount));
        return Robot.Health!.Maximum;
    }

    void FightUnharmedUntil(Func<bool> done) => Pilot.PlayUntil(() =>
    {
        // Set at every check because a restart brings a new robot. Nothing here takes it back, so
        // Lose needs a battle in which this has not run.
        Robot.Health!.Immune = true;
        return done();
    });

    void Win()
    {
        long coins = Coins;
        FightUnharmedUntil(() => Level >= 2);
        // Read at level 2, so that the cards chosen on the way to level 4 must show as a gain.
        int before = CardLevels;
        FightUnharmedUntil(() => Level >= 4);
        Assert.True(CardLevels > before, "The cards that were chosen did not reach the robot.");

        // The robot's own shots must fell everyone, the boss too; one each is enough.
        FightUnharmedUntil(() =>
        {
            // Lowers health to 1 but never raises it: 250 becomes 1, while an enemy already at 0
            // stays there.
            foreach (var enemy in Spawns.EntityCounter.AliveEntities) enemy.Current = Math.Min(enemy.Current, 1);
            return Outcome.ExitType is not null;
        });
        Assert.Equal((GameExitType.Win, 1), (Outcome.ExitType, Outcome.DefeatedBossCount));
        LeaveResult();
        Assert.True(Coins > coins, "The victory paid nothing.");
    }

    void LeaveResult()
    {
        // The result is shown in the lobby's scene, so being there does not yet mean that the
        // state is Lobby; that comes after the button.
        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 20);
        Play(ResultShow);
        Assert.Equal(GameState.Result, Application.CurrentGameState);
        PressContinue();
        Play(Glance);
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }

    void BuyRobotLevel()
    {
        long coins = Coins;
        Choose("tab.robots", "LevelUp", "tab.lobby");
        Assert.Equal((2, true), (Controller<RobotsModelController>().GetGlobalLevel(), Coins < coins));
    }

    void QuitInLobby()
    {
        long coins = Coins;
        RestartGame();
        Play(Glance);
        // Equal coins show that the purchase was saved and not undone by the restart.
        Assert.Equal((GameState.Lobby, coins), (Application.CurrentGameState, Coins));
    }

    void Lose()
    {
        // Waits for enemies and a running clock, since a paused fight could not kill the robot.
        Pilot.PlayUntil(() => Spawns.HasEnemies && Clock.Scale > 0);
        Robot.Health!.Current = 1;
        // At 1 health and without steering, the robot stands still for the next hit.
        Pilot.Steers = false;
        Pilot.PlayUntil(() => Robot.IsDead);
        Pilot.Steers = true;
        Pilot.PlayUntil(() => Outcome.ExitType == GameExitType.Lose, mostSeconds: 30);
        Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
        Play(Glance);
        // A lost battle must leave nothing to continue.
        Assert.Equal((GameState.Lobby, false), (Application.CurrentGameState, CurrentRun.Controller.HasLoadedLevelData));
    }

    void QuitAndContinue()
    {
        FightUnharmedUntil(() => Level >= 2 && Clock.Scale > 0);
        // Energy is compared too, because continuing must not charge for the battle again.
        var before = (CurrentRun.Record.LocationId, Level, CardLevels, Energy.EnergyCount, Coins);
        float seconds = Spawns.ElapsedTime;

        RestartIntoBattle();
        PlayUntil(() => IsInBattle);
        Assert.Equal(before, (CurrentRun.Record.LocationId, Level, CardLevels, Energy.EnergyCount, Coins));
        // Time has to pass the saved moment by more than a second, which shows that the timeline
        // runs on after the resume.
        FightUnharmedUntil(() => Spawns.ElapsedTime > seconds + 1 && Clock.Scale > 0);
    }

    void GiveUp()
    {
        // A level-up that is on its way would cover the pause.
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        FightUnharmedUntil(() => Robot.Require<LeveledCharacter>().RemainingLevelUps == 0 && Clock.Scale > 0);
        Hands.Tap(Key.Escape);
        Play(Glance);
        Press("hud.giveUp");
        Play(Glance);
        Press("yes");
        // Unlike the defeat in Lose, giving up leads through the result screen.
        LeaveResult();
    }

    void RunOutOfEnergy()
    {
        if (Top is not null) ClaimGift();
        Energy.SpendEnergy(Energy.EnergyCount);
        Choose("Play", $"{SecondLand}/Fight");
        // With no energy left, the fight button must open the energy popup and leave the player in
        // the lobby.
        Assert.Equal((PopupType.EnergyPopup, GameState.Lobby), (Top, Application.CurrentGameState));

        Press("Watch");
        PlayUntil(() => Energy.EnergyCount > 0, mostSeconds: 60);
        Play(Glance);
        // The land's choice is still open beneath the popup, so Play is not pressed again.
        Choose("EnergyPopup/Close", $"{SecondLand}/Fight");
        PlayUntil(() => IsInBattle);
    }
}
