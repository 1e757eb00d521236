/*
 * Checks what the battle's display shows and does at its turning points: pause, death and revival,
 * the break between waves, the boss's entrance and the victory. Each test brings the running
 * battle to such a point, by play or by setting health, gems or the timeline directly, presses
 * what a player would press and compares wallet, clock and visible parts. Buttons are found by
 * name and many windows need time to open, so the waits before a press or a check are part of the
 * steps.
 */
using ActionKit;

namespace Game.Tests;

public class SplashTests : HudTest
{
    [Fact]
    public void The_land_and_the_boss_are_renamed_when_the_language_changes_in_a_pause()
    {
        SpawnBoss();
        PlayUntil(() => Objects.First<BossBar>() is { ProgressBar.Object.Active: true } && Clock.Scale > 0);
        Hands.Tap(Key.Escape);
        Play(1);
        // The boss bar is looked for among inactive objects too, as the pause may hide it, yet its
        // name must be translated all the same.
        Label[] names = [Objects.First<PauseSplash>()!.LocationTitleText, Objects.First<BossBar>(inactiveToo: true)!.BossName];

        Press("hud.settings");
        Play(1);
        Press("Russian");

        Assert.All(names, name => Assert.Matches(@"^\p{IsCyrillic}", name.Text));
    }

    [Fact]
    public void Revives_grow_dearer_and_the_advertisement_serves_once()
    {
        Wallet.SetGems(130);
        // The first revival costs 20 of the 130 gems, the advertisement nothing and the next
        // revival 100, which leaves 10.
        foreach (var (button, gemsLeft) in new[] { ("hud.revive", 110), ("Advertisement", 110), ("hud.revive", 10) })
        {
            Die();
            Press(button);
            // Waits until the robot can be hurt again and time runs at full speed, so that the
            // next death finds an ordinary battle.
            PlayUntil(() => !Robot.IsDead && Health.CanTakeDamage && Clock.Scale == 1);
            Assert.Equal(gemsLeft, Wallet.GemsAmount);
        }

        Die();
        Press("hud.revive");
        Play(0.5f);
        // Ten gems do not pay for another revival: the robot stays dead, nothing is taken, and the
        // advertisement is not offered a second time.
        Assert.Equal((true, 10, false), (Robot.IsDead, Wallet.GemsAmount, Shows("Advertisement")));
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate(Deathsplash.NoGemsTerm));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_instant_of_the_countdown_is_not_lost_to_an_advertisement_or_another_window(bool leavesWindow)
    {
        Die();
        // Leaves 0.8 seconds on the countdown. With the window left, three more seconds follow the
        // return, and the button must still be there to press.
        Play(Death!.TimerStateDuration - 0.8f);
        if (leavesWindow)
        {
            LeaveWindowAndReturn();
            Play(3);
        }
        Press("Advertisement");
        PlayUntil(() => !Robot.IsDead);
        // A revived robot has not ended its battle, so no coins may have been paid out yet.
        Assert.Equal(CurrenciesModelController.DefaultCoinsAmount, Wallet.CoinsAmount);
        Assert.Null(Death);
    }

    [Fact]
    public void A_countdown_that_runs_out_pays_and_a_window_closed_on_the_advertisement_still_doubles()
    {
        ReachWaveBreak();
        Press("startWave");
        Play(1);
        // Read before the death, as the sum due is paid when the countdown ends and could not be
        // told from the wallet afterwards.
        var (before, due) = (Wallet.CoinsAmount, CoinsDue);
        Die();
        Play(Death!.TimerStateDuration);
        Assert.Equal(before + due, Wallet.CoinsAmount);

        Press("Advertisement");
        Play(1);
        // Ends the game one second into the advertisement. The second payment of the same sum must
        // still be in the wallet after the restart.
        RestartGame();
        Assert.Equal(before + 2 * due, Wallet.CoinsAmount);
    }

    [Fact]
    public void A_failed_repair_leaves_the_break_open_and_a_good_one_starts_the_next_wave()
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        ReachWaveBreak();
        var broken = Objects.First<PlaceholderMediation>()!.Broken;
        // Both kinds fail, so the repair cannot succeed by turning to the other one.
        broken.UnionWith([AdType.Rewarded, AdType.Interstitial]);
        Press("hud.repair");
        Play(1);
        Assert.True(Health.Current < Health.Maximum);

        broken.Clear();
        Play(5);
        Press("hud.repair");
        float held = Spawns.ElapsedTime;
        PlayUntil(() => Objects.First<AlertView>()?.AlertText.Text == "Wave 2");
        // The timeline must stand still from the repair until the wave is announced, and only the
        // wait below lets it move on.
        Assert.Equal((Health.Maximum, held), (Health.Current, Spawns.ElapsedTime));
        PlayUntil(() => Spawns.ElapsedTime > held);
    }

    [Fact]
    public void A_battle_left_in_a_break_goes_on_with_that_break_and_its_repair()
    {
        Health.Current /= 2;
        ReachWaveBreak();
        Assert.False(Spawns.HasEnemies);

        RestartIntoBattle();
        PlayUntil(() => Shows("hud.repair") && Objects.First<WaveCardsChoiceSpalsh>() is { IsHidden: false }, mostSeconds: 10);
        Assert.Equal(1, Spawns.CurrentStageIndex);
        Hands.Tap(Key.Space);
        PlayUntil(() => Spawns.HasEnemies, mostSeconds: 20);

        RestartIntoBattle();
        Play(5);
        // The break was finished before this second restart, so it must not be offered again,
        // while the stage stays the same.
        Assert.Null(Objects.First<WaveCardsChoiceSpalsh>());
        Assert.Equal(1, Spawns.CurrentStageIndex);
    }

    [Fact]
    public void The_garage_stays_covered_from_the_victory_to_its_finished_result()
    {
        Outcome.TriggerWin();
        PlayUntil(() => IsInLobby && !Application.LoadScreen.Object.Active);
        var result = Objects.First<ResultScreen>();
        // Checked on the very frame in which the load screen is gone, with no time to fade in, so
        // an uncovered garage would be noticed.
        Assert.True(result is { WinImage.Object.Active: true } && UiGroup.AlphaOf(result.Object) == 1);
    }

    [Fact]
    public void The_timer_rounds_up_and_gives_way_to_the_enemies_that_hold_up_the_next_wave()
    {
        var timer = Objects.First<LevelTimerController>()!;
        PlayUntil(() => Spawns.HasEnemies && Spawns.ElapsedTime > 1);
        // Immune enemies outlive their wave and so hold up the next one.
        Spawns.EntityCounter.AliveEntities.ForEach(enemy => enemy.Immune = true);
        // Puts the timeline 0.2 seconds before the second wave, which must read as 00:01 and not
        // as 00:00.
        Spawns.ElapsedTime = Spawns.AllSpawnElements.OfType<WaveElement>().ElementAt(1).StartTime - 0.2f;
        Step();
        Assert.Equal("00:01", timer.TimerText.Text);

        Play(0.5f);
        Assert.Equal((false, $"{Spawns.EntityCounter.Count}"), (timer.TimerTextRoot.Active, timer.EnemyCountText.Text));
        Assert.Equal("Finish them!", Objects.First<AlertView>()?.AlertText.Text);
    }

    [Fact]
    public void The_tracker_steps_on_to_the_wave_that_comes()
    {
        ReachWaveBreak();
        var cups = Objects.First<WaveTrackerView>()!.AllInChildren<CupUIElement>().Where(cup => cup.Object.Active).ToList();
        Assert.Equal([CupState.Active, CupState.Locked, CupState.Locked], cups.Select(cup => cup.State));
        Play(3);
        // Within three seconds the first cup is unlocked and the second becomes the active one;
        // the third stays locked.
        Assert.Equal([CupState.Unlocked, CupState.Active, CupState.Locked], cups.Select(cup => cup.State));
    }

    [Theory]
    [InlineData(Key.Escape, Key.Escape)]
    [InlineData(Key.PadStart, Key.PadEast)]
    [InlineData(Key.P, Key.Enter, Key.Enter)]
    public void Keys_pause_and_go_on(Key pause, params Key[] resume)
    {
        Hands.Tap(pause);
        Play(0.5f);
        Assert.Equal(0, Clock.Scale);
        // Only the state after the last key is checked, so a way out may take several presses, as
        // Enter does in the third case.
        foreach (var key in resume)
        {
            Hands.Tap(key);
            Play(0.5f);
        }
        Assert.Equal((1, false), (Clock.Scale, GameManager.Instance!.Paused));
    }

    [Fact]
    public void A_boss_has_its_bar_after_the_curtain_unless_it_died_behind_it()
    {
        var bar = Objects.First<BossBar>()!.ProgressBar.Object;
        // The boss that dies comes first; one that survives would still be on the field when the
        // next is called.
        foreach (bool survives in new[] { false, true })
        {
            SpawnBoss();
            Play(1);
            Assert.False(bar.Active);
            var boss = States.CurrentLivingBoss!.Require<Health>();
            boss.Immune = survives;
            // Immunity makes the kill fail, so one call serves both cases.
            boss.Kill();
            Pilot.PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.Gameplay);
            // Bar and timer take each other's place: a living boss has the bar, a dead one gives
            // the timer back.
            Assert.Equal((survives, !survives), (bar.Active, Objects.First<LevelTimerController>() is not null));
        }
    }

    /// <summary>
    /// Positions are shares of an area of 1000 by 2000, measured from its middle, and the pointer's
    /// half size of 50 is kept inside. So 1.5 is held at 500 - 50 = 450 and 1000 - 50 = 950, while
    /// 0.25 lies within and gives -0.25 * 2000 = -500.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1.5f, 450, 950)]
    [InlineData(-3, 0.25f, -450, -500)]
    public void A_pointer_stays_inside_its_area(float x, float y, float expectedX, float expectedY)
    {
        var area = Objects.Build(() => Content.Placing.Sized(Content.Ui.Box(), 1000, 2000)).Add<PointersController>();
        var pointer = Objects.New<UiRect>("Pointer", area.Object).Add<Pointer>();
        pointer.UiRect.SetSize(100, 100);
        area.Place(pointer, new(x, y));
        Assert.True(Vector2.Distance(new(expectedX, expectedY), pointer.UiRect.AnchoredPosition) < 0.01f);
        // A place inside the area, here on its very edge, needs no pointer.
        area.Place(pointer, new(0.9f, 0));
        Assert.False(pointer.Object.Active);
    }
}
