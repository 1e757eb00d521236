/*
 * Covers the waves of a battle: their clock and banner, the tracker, the arrows to leftover
 * enemies, and the break between two waves with its repair. Most tests bring the battle to a break
 * with ReachWaveBreak, then press its buttons by name or steer the focus with keys. Several
 * restart or kill the game on the way to see what was saved. Stage indexes count from 0, so index
 * 1 is the wave announced as "Wave 2".
 */
using ActionKit;

namespace Screens.Tests;

public class WaveTests : HudTest
{
    [Fact]
    public void The_first_waves_clock_waits_for_its_banner()
    {
        PlayUntil(() => Objects.First<AlertView>() is not null);
        float before = Spawns.ElapsedTime;
        PlayUntil(() => Objects.First<AlertView>() is null);
        // The clock may be read a frame early or late at either end of the banner, hence the two
        // frames of tolerance.
        Assert.Equal(before, Spawns.ElapsedTime, 2 * FrameTime);

        Play(1);
        Assert.Equal(before + 1, Spawns.ElapsedTime, 0.1f);
    }

    [Fact]
    public void The_tracker_steps_on_to_the_wave_that_comes_and_the_one_before_it_is_paid()
    {
        ReachWaveBreak();
        var pay = Objects.First<WaveCardsChoiceSplash>()!.InChildren<LootContainerView>()!;
        Assert.Equal("90", pay.GetRewardViewOrNull(EarnedReward.Coins)?.Text.Text);
        var cups = Objects.First<WaveTrackerView>()!.AllInChildren<CupUIElement>().Where(cup => cup.Object.Active).ToList();
        Assert.Equal([CupState.Active, CupState.Locked, CupState.Locked], cups.Select(cup => cup.State));
        // The cups still show the finished wave when the break opens and step on within these 3
        // seconds.
        Play(3);
        Assert.Equal([CupState.Unlocked, CupState.Active, CupState.Locked], cups.Select(cup => cup.State));
    }

    [Fact]
    public void An_arrow_leads_to_the_last_enemies_that_hold_up_a_wave_and_to_the_nearest_of_more_while_none_is_in_sight()
    {
        // Up to this many leftover enemies get an arrow each. With more of them only the nearest
        // gets one, and only while none is in sight.
        const int Few = 3;
        // Neither side may lose anyone to the fight, or the counts below would shift by
        // themselves.
        Robot.Health!.Immune = true;
        LetRobotFire(false);
        PlayUntil(() => Spawns.ElapsedTime > 1 && Spawns.EntityCounter.Count > Few + 1);
        Assert.Equal(0, Arrows());

        // One frame past the start of the second wave, the enemies still alive are holding it up,
        // which is what calls for arrows.
        Spawns.ElapsedTime = Spawns.GetWaves()[1].StartTime + FrameTime;
        // Taken from the end of the list, because the kills below take from the front and this one
        // must survive them.
        var last = Spawns.EntityCounter.AliveEntities[^1];
        foreach (var enemy in Spawns.EntityCounter.AliveEntities) enemy.Transform.Position = Robot.Transform.Position + Vector3.Right * 30;
        // At 22 against 30 for the others this is the nearest, so the only arrow has to be its
        // own.
        last.Transform.Position = Robot.Transform.Position + Vector3.Right * 22;
        Play(0.1f);
        Assert.Equal((1, true), (Arrows(), last.Get<PointedObject>() is not null));

        // A single enemy close by is enough to take the arrow away.
        Spawns.EntityCounter.AliveEntities[0].Transform.Position = Robot.Transform.Position + Vector3.Right * 4;
        Play(0.1f);
        Assert.Equal(0, Arrows());

        while (Spawns.EntityCounter.Count > Few) Spawns.EntityCounter.AliveEntities[0].Kill();
        Play(0.1f);
        Assert.Equal(Few, Arrows());
        foreach (var other in Spawns.EntityCounter.AliveEntities.Where(enemy => enemy != last).ToList()) other.Kill();
        last.Transform.Position = Robot.Transform.Position + Vector3.Right * 24;
        Play(0.1f);
        Assert.Single(Objects.All<Pointer>());

        last.Kill();
        Play(0.1f);
        Assert.Equal((0, 0), (Arrows(), Objects.All<Pointer>().Count));
        // Switching the dead enemy's object on again must not bring its old arrow back.
        last.Object.Active = true;
        Assert.Equal(0, Arrows());

        static int Arrows() => Objects.First<PointersManager>()!.PointedObjects.Count;
    }

    [Theory]
    [InlineData("hud.repair", "startWave")]
    [InlineData("Advertisement", "hud.revive", true)]
    public void Who_walks_on_into_a_page_moves_no_choice_until_every_direction_was_let_go(string main, string next, bool isDeath = false)
    {
        // Without experience no new level can come between the fight and the page. The halved
        // health gives the break something to repair.
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        Hands.Hold(Key.S);
        if (isDeath) Die();
        else ReachWaveBreak();
        Play(1);
        foreach (var key in new[] { Key.D, Key.Down, Key.Down }) Hands.Tap(key);
        // S has been down since before the page opened, so the taps on other directions must not
        // move the focus either.
        Assert.Equal(main, Focus.Current?.Object.Name);

        Hands.Release(Key.S);
        Play(2);
        // With every direction let go, a single tap moves the choice again.
        Hands.Tap(Key.S);
        Assert.Equal(next, Focus.Current?.Object.Name);
    }

    /// <summary>
    /// The gaps run from quick taps to slow ones and the keys cover all four ways, as none of these
    /// rhythms may carry the focus off the repair button.
    /// </summary>
    [Theory]
    [InlineData(Key.S, 0.2f)]
    [InlineData(Key.S, 0.35f)]
    [InlineData(Key.Down, 0.6f)]
    [InlineData(Key.S, 1)]
    [InlineData(Key.S, 2)]
    [InlineData(Key.D, 0.5f)]
    [InlineData(Key.A, 0.5f)]
    [InlineData(Key.W, 0.5f)]
    public void Who_walks_on_in_taps_into_the_break_is_repaired_by_the_space_bar(Key way, float apart)
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        float now = 0;
        // Holds the key for the first 0.1 seconds of each period of apart seconds. At 0.5 it is
        // down from 0 to 0.1 and up until 0.5.
        BeforeFrame += () => Hands.State[way] = (now += FrameTime) % apart < 0.1f;
        ReachWaveBreak();
        // Lets up to four whole periods pass and ends 0.15 seconds into one, just after a tap was
        // let go. At 0.5 that is 4 * 0.5 = 2 seconds, less the part of the period already gone,
        // plus 0.15. At 2 only one period fits into the 3 seconds.
        Play(Math.Min(4, (int)(3 / apart)) * apart - now % apart + 0.15f);
        Hands.Tap(Key.Space);
        PlayUntil(() => Health.Current == Health.Maximum, mostSeconds: 5);
    }

    [Fact]
    public void No_ads_taken_in_the_break_makes_the_repair_free()
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        ReachWaveBreak();
        Press("NoAds");
        Play(1);
        Press("TakeThreeHours");
        Play(1);
        Assert.False(Shows("NoAds"));
        var pause = Objects.First<WaveCardsChoiceSplash>()!;
        // Once repairing is free it no longer starts the wave, so the other button is the one that
        // changes its text.
        Assert.Equal(("hud.repair", "Repair only"), (pause.HealthButtonText.Term, pause.ContinueButtonText.Text));
        Press("hud.repair");
        Assert.Equal((Health.Maximum, false), (Health.Current, AdErrand.IsRunning));
        // The free repair leaves the break open, unlike the one that is paid for with an
        // advertisement.
        Assert.Equal((true, "hud.repair"), (pause.IsRunning, pause.HealthButtonText.Term));
    }

    [Fact]
    public void A_failed_repair_leaves_the_break_open_and_a_good_one_starts_the_next_wave()
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        ReachWaveBreak();
        var broken = Objects.First<PlaceholderMediation>()!.Broken;
        // With both kinds failing there is no advertisement left to pay for the repair.
        broken.UnionWith([AdType.Rewarded, AdType.Interstitial]);
        Press("hud.repair");
        Play(1);
        Assert.True(Health.Current < Health.Maximum);
        Press("NoAdvertisingPopup/Ok");

        broken.Clear();
        Play(5);
        Press("hud.repair");
        // The clock must stand still from the press until the banner of the second wave is up, and
        // run on only after it.
        float held = Spawns.ElapsedTime;
        PlayUntil(() => Objects.First<AlertView>()?.AlertText.Text == "Wave 2");
        Assert.Equal((Health.Maximum, held), (Health.Current, Spawns.ElapsedTime));
        PlayUntil(() => Spawns.ElapsedTime > held);
    }

    /// <summary>
    /// The process dies either while the banner shows or, for null, once the first enemies are
    /// there.
    /// </summary>
    [Theory, InlineData("Wave 2"), InlineData(null)]
    public void A_process_killed_after_a_break_keeps_its_repair_and_the_wave_that_has_begun(string? banner)
    {
        Robot.Require<LeveledCharacter>().XPMultiplier = 0;
        Health.Current /= 2;
        ReachWaveBreak();
        Press("hud.repair");
        PlayUntil(() => banner is null ? Spawns.HasEnemies : Objects.First<AlertView>()?.AlertText.Text == banner, mostSeconds: 20);
        Play(0.5f);

        RestartIntoBattle(killed: true);
        PlayUntil(() => Spawns.HasEnemies, mostSeconds: 10);
        Assert.Null(Objects.First<WaveCardsChoiceSplash>());
        // Enemies may already have hit the robot after the restart, so a tenth of its health is
        // allowed for.
        Assert.Equal((1, true), (Spawns.CurrentStageIndex, Health.Current > 0.9f * Health.Maximum));
    }

    [Fact]
    public void A_battle_left_in_a_break_goes_on_with_that_break_whose_repair_lies_on_the_space_bar()
    {
        Health.Current /= 2;
        ReachWaveBreak();
        Assert.False(Spawns.HasEnemies);

        RestartIntoBattle(waits: true);
        PlayUntil(() => Shows("hud.repair") && Objects.First<WaveCardsChoiceSplash>() is { IsHidden: false }, mostSeconds: 10);
        Assert.Equal(1, Spawns.CurrentStageIndex);
        Play(1);
        // No direction is tapped first, so the repair button must have the focus by itself.
        Hands.Tap(Key.Space);
        PlayUntil(() => Spawns.HasEnemies, mostSeconds: 20);
        Assert.Equal(Health.Maximum, Health.Current);

        // This time the battle is left during the wave, so the finished break must not come back.
        RestartIntoBattle();
        Play(5);
        Assert.Null(Objects.First<WaveCardsChoiceSplash>());
        Assert.Equal(1, Spawns.CurrentStageIndex);
    }

    [Fact]
    public void A_robot_that_falls_as_the_wave_ends_gets_its_revive_first_and_then_the_break()
    {
        Wallet.SetGems(100);
        // The condition acts as well as asks: it ends the wave on each call until the stage has
        // moved on, then waits for the banner. The robot thus falls between the end of the wave
        // and its break.
        PlayUntil(() =>
        {
            if (Spawns.CurrentStageIndex < 1) EndWave();
            return Spawns.CurrentStageIndex == 1 && Objects.First<AlertView>() is not null;
        });
        Health.Kill();
        PlayUntil(() => Death is not null);
        Play(1);
        Assert.Null(Objects.First<WaveCardsChoiceSplash>());

        Press("hud.revive");
        // A splash that is on screen but does not take touches yet would swallow the press on
        // startWave.
        PlayUntil(() => Objects.First<WaveCardsChoiceSplash>() is { IsHidden: false, Controls.TakesTouches: true });
        Assert.False(Robot.IsDead);
        Press("startWave");
        PlayUntil(() => Spawns.HasEnemies, mostSeconds: 20);
    }
}
