/*
 * Plays battles to their end by win, defeat, give-up, lost focus or a closed window, and checks
 * what is paid, counted and kept. Many tests skip the fighting: they set the stage index on Spawns
 * to stand at a chosen wave, fire a trigger on Outcome and read the noted ending back through
 * Result. The index has to be set before the trigger, since the loot is worked out from it. The
 * tests on leaving after the boss, on a failed lobby and on game pace let real game time run
 * instead.
 */
using ActionKit;

namespace Game.Tests;

public class OutcomeTests : BattleTest
{
    /// <summary>
    /// Asks the controller again at every use, so an assert sees the state of that moment. It is
    /// null while no ending is noted, for instance after focus has come back.
    /// </summary>
    static ResultData? Result => Controller<MatchResultModelController>().GetResultData();

    /// <summary>
    /// The stage index counts from zero, so standing at stage 2 means that waves 0 and 1 are
    /// cleared and two are paid. Stage -1 pays nothing, and stage 9 pays no more than the first
    /// three waves.
    /// </summary>
    [Theory]
    [InlineData(FirstLand, false, -1, 0)]
    [InlineData(FirstLand, false, 2, 2)]
    [InlineData(FirstLand, false, 9, 3)]
    [InlineData(Content.GameLocations.Endless, true, 2, 2)]
    public void Giving_up_pays_the_waves_that_were_cleared(string land, bool isMad, int stage, int waves)
    {
        CurrentRun.Record.MadnessMode = isMad;
        // The base class has already entered the first land, so another battle is entered just for
        // a different one. Madness is set before that, so the new battle starts with it.
        if (land != FirstLand) EnterBattle(land);
        Spawns.CurrentStageIndex = stage;
        Outcome.TriggerLeaveLocation();

        var rewards = Manager<LandsManager>().Find(land)!.WaveRewards.Take(waves).SelectMany(wave => wave.Rewards);
        // Half as much again is worked out per reward in whole numbers: a count of 5 becomes 7,
        // and two such rewards give 14, not 15. Sums are compared because rewards of one type are
        // merged into a single loot entry, which the next assert checks.
        Assert.Equal(rewards.Sum(reward => isMad ? reward.Count * 3 / 2 : reward.Count), Result!.Loot.Sum(loot => loot.Count));
        Assert.Distinct(Result.Loot.Select(loot => loot.LootType));
    }

    [Theory]
    [InlineData(FirstLand, false)]
    [InlineData(FirstLand, true)]
    [InlineData(Content.GameLocations.Endless, true)]
    public void The_random_land_pays_all_that_it_promised_wherever_it_is_fought(string drawn, bool isMad)
    {
        CurrentRun.Record.MadnessMode = isMad;
        EnterBattle(drawn);
        CurrentRun.Controller.IsRandomLocation = true;
        // The promise is the last land in the list, whichever land was drawn for the fight. Its
        // rewards are expected even when the battle runs in the first land.
        var promised = Manager<LandsManager>().All[^1];
        // Standing at the last wave is enough here, because a win pays all the waves of the
        // promised land and its completion rewards on top.
        Spawns.CurrentStageIndex = Spawns.GetWaves().Count - 1;
        Outcome.TriggerWin();

        var rewards = promised.WaveRewards.SelectMany(wave => wave.Rewards).Concat(promised.CompleteRewards);
        Assert.Equal(rewards.Sum(reward => isMad ? reward.Count * 3 / 2 : reward.Count), Result!.Loot.Sum(loot => loot.Count));
    }

    [Fact]
    public void A_battle_ends_once_whatever_is_pressed_afterwards()
    {
        // The first trigger settles the ending. The later ones, and the focus change that would
        // otherwise note a LeaveGame, must neither replace Win nor count the battle a second time.
        Outcome.TriggerWin();
        Outcome.TriggerLeaveLocation();
        Outcome.TriggerLose();
        Outcome.TriggerWin();
        App.SetFocus(false);
        App.SetFocus(true);

        Assert.Equal((GameExitType.Win, 1), (Result!.GameExitType, PlayerProgress.Totals.BattleCount));
    }

    /// <summary>The pause opens only in the first moments after his death.</summary>
    [Theory]
    [InlineData(0, false), InlineData(0.1f, false)]
    [InlineData(0, true), InlineData(0.1f, true), InlineData(0.5f, true), InlineData(1, true), InlineData(2, true), InlineData(4, true)]
    [InlineData(0, true, true), InlineData(1, true, true)]
    public void Whoever_leaves_or_closes_the_window_once_the_last_boss_has_fallen_has_won(float seconds, bool closes, bool isDown = false)
    {
        // The coins are read before the fight, so the last assert can demand the exact pay of the
        // land and would notice a double payment.
        var (land, coins) = (Manager<LandsManager>().Find(FirstLand)!, Till.Wallet.CoinsAmount);
        // Immunity carries the robot to the boss. It has to be lifted again before the kill below,
        // which could otherwise fail to bring him down.
        Robot.Health!.Immune = true;
        ReachBoss();
        Pilot.PlayUntil(() => States is { CurrentGameplayState: GameplayStatesType.Gameplay, TimeInState: > 1 });
        Robot.Health.Immune = false;
        // The robot falls before the boss does, so these cases check that the boss's death still
        // makes a win of a battle whose robot is already dead.
        if (isDown) Robot.Health.Kill();
        States.CurrentLivingBoss!.Require<Health>().Kill();
        Play(seconds);
        // Closing the window goes straight to a new start of the game, and the win has to survive
        // that. The other way goes through the pause and its give-up button, which must not turn
        // the win into a LeaveLocation.
        if (closes) RestartGame();
        else
        {
            Hands.Tap(Key.Escape);
            PlayUntil(() => Objects.First<PauseSplash>() is not null, mostSeconds: 3);
            Play(0.5f);
            Press("hud.giveUp");
            Play(0.5f);
            Press("ConfirmPopup/yes");
            PlayUntil(() => IsInLobby);
        }
        Play(1);

        Assert.True(Objects.First<ResultScreen>() is { WinImage.Object.Active: true });
        var totals = PlayerProgress.Totals;
        Assert.Equal((1, 1, 2), (totals.BattleCount, totals.WinCount, Controller<LandsModelController>().LandsCount));
        // The land is paid exactly once, and no saved battle is left that could be resumed and won
        // again.
        Assert.Equal((coins + land.PayOf(EarnedReward.Coins), false), (Till.Wallet.CoinsAmount, CurrentRun.Controller.HasLoadedLevelData));
    }

    [Fact]
    public void A_defeat_is_paid_once_and_doubled_once_and_leaves_nothing_to_win_or_to_go_on_with()
    {
        Play(2);
        Spawns.CurrentStageIndex = 2;
        long before = Till.Wallet.CoinsAmount;
        // Pays at once, while the battle has no result yet: the coins arrive here, and the saved
        // battle is dropped with them.
        var payout = Outcome.PayDefeat();
        long paid = Till.Wallet.CoinsAmount - before;
        Assert.Equal((true, false), (paid > 0, CurrentRun.Controller.HasLoadedLevelData));

        // A second call hands back the same payout object and adds no coins.
        Assert.Same(payout, Outcome.PayDefeat());
        Outcome.TriggerWin();
        Outcome.TriggerLeaveLocation();
        // Once a defeat is paid, neither a win nor a give-up is accepted, so Result stays null and
        // the wallet unchanged.
        Assert.Equal((null, before + paid), (Result, Till.Wallet.CoinsAmount));

        // Doubling adds the paid sum one more time, and the second call adds nothing: 100 coins
        // would become 200, not 300 or 400.
        payout.Double();
        payout.Double();
        Assert.Equal(before + 2 * paid, Till.Wallet.CoinsAmount);
        // Paying did not end the battle. This trigger does, and it alone brings the battle count
        // to 1.
        Outcome.TriggerLose();
        Assert.Equal((GameExitType.Lose, 1), (Outcome.ExitType, PlayerProgress.Totals.BattleCount));
    }

    [Fact]
    public void A_victory_is_not_paid_again_as_a_defeat()
    {
        Spawns.CurrentStageIndex = 2;
        Outcome.TriggerWin();
        // After a win the defeat's payout is empty rather than null, and the loot of the win stays
        // as it was.
        Assert.Empty(Outcome.PayDefeat().Loot);
        Assert.NotEmpty(Result!.Loot);
    }

    [Fact]
    public void Turning_away_notes_the_battle_and_coming_back_forgets_the_note_but_not_a_give_up()
    {
        // Losing focus may be the last thing the game hears, so it notes a LeaveGame without loot.
        // Regaining focus takes that note back.
        App.SetFocus(false);
        Assert.Equal((GameExitType.LeaveGame, 0), (Result!.GameExitType, Result.Loot.Count));
        App.SetFocus(true);
        Assert.Null(Result);

        // A give-up is a real ending, so the same loss and return of focus must leave it in place.
        Outcome.TriggerLeaveLocation();
        App.SetFocus(false);
        App.SetFocus(true);
        Assert.Equal(GameExitType.LeaveLocation, Result!.GameExitType);
    }

    [Fact]
    public void A_battle_that_was_given_up_is_not_saved_by_a_quit_on_the_way_out()
    {
        Play(2);
        Outcome.TriggerLeaveLocation();
        Restart();
        BeginStart();
        // The start is followed just until the lands manager is registered, which is before the
        // lobby is reached. By then it can be told whether a saved battle was found.
        PlayUntil(() => ServiceLocator.HasManager<LandsManager>());

        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
    }

    [Fact]
    public void A_battle_is_paid_although_the_way_to_the_lobby_failed_at_first()
    {
        var lobby = Application.GuiSceneReference;
        // This scene fails once: its builder first puts the true lobby reference back and then
        // throws. The next attempt to load the lobby therefore succeeds.
        Assets.Catalogue.Add<SceneDefinition>("no lobby", () =>
        {
            Application.GuiSceneReference = lobby;
            throw new ContentException("no floor");
        });
        Application.GuiSceneReference = "no lobby";
        Spawns.CurrentStageIndex = 2;
        Outcome.TriggerLeaveLocation();
        PlayUntil(() => IsInLobby);
        // The game still arrives in the Result state, so the failed first attempt did not lose the
        // ending.
        Assert.Equal(GameState.Result, Application.CurrentGameState);
        ExpectError("no floor");
    }

    [Fact]
    public void The_hunt_quickens_the_game_and_the_next_wave_gives_the_players_pace_back()
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Robot.Health!.Immune = true;
        var hunt = Objects.First<GameTimeScaleSpeedUp>()!;
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.Gameplay);
        // With the spawner off, no wave ends or begins by itself, and the two notifications sent
        // below are the ones that drive the pace.
        Spawns.Enabled = false;
        // Both values are set, since the clock holds the pace of the moment and NormalTimeScale
        // the pace to return to.
        Clock.Scale = ActionKit.TimeManager.Instance!.NormalTimeScale = 1.5f;
        hunt.StopSpeedUp();
        Assert.Equal(1.5f, Clock.Scale);

        Spawns.NotifyStageEnding();
        Play(1);
        // The pace climbs gradually from 1.5. After one second it is on its way, and after five it
        // has settled at 2.
        Assert.InRange(Clock.Scale, 1.55f, 1.9f);
        Play(4);
        Assert.Equal(2, Clock.Scale);
        // The new wave restores the player's own 1.5 at once, not the plain pace of 1.
        Spawns.NotifyStageChanged();
        Assert.Equal(1.5f, Clock.Scale);
    }
}
