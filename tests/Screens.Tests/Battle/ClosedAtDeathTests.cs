/*
 * Checks what a restart does to a battle whose robot or cargo has just fallen: the page of the
 * fall must come back with the same price, the same offers and the same pay. Each test goes
 * through Enter, which leaves a running battle with a fresh save and 1000 gems, then brings about
 * a death and calls RestartIntoBattle or RestartGame. The flag killed picks between two ways of
 * ending the game, and several tests restart more than once, because the state has to survive
 * being loaded repeatedly. The gem balance and the health after revival show whether anything was
 * charged twice or lost.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>Whoever closes the window, or loses the process, gets up no cheaper than by staying.</summary>
public class ClosedAtDeathTests() : HudTest(enter: false)
{
    const string Mission = "escort-1";

    /// <summary>
    /// The columns are location, madness, whether the cargo falls instead of the robot, and whether
    /// the process is killed.
    /// </summary>
    public static TheoryData<string, bool, bool, bool> Deaths => new()
    {
        { FirstLand, false, false, false },
        { FirstLand, false, false, true },
        { "inferno", true, false, true },
        { GameLocations.Endless, true, false, false },
        { Mission, false, false, true },
        { Mission, false, true, false },
    };

    /// <summary>With the seconds from the last enemy's death to the robot's.</summary>
    public static TheoryData<string, bool, float> Breaks =>
    [
        .. from battle in ((string Location, bool IsMad)[])
               [(FirstLand, false), ("inferno", true), (GameLocations.Endless, false), (GameLocations.Endless, true), (Mission, false)]
           from seconds in (float[])[FrameTime, 1.5f, 2.5f]
           select (battle.Location, battle.IsMad, seconds),
    ];

    /// <summary>
    /// Looked up anew at each read, so it follows the boss that a restart creates; it needs a
    /// living boss.
    /// </summary>
    static Health Boss => States.CurrentLivingBoss!.Require<Health>();
    static Health Cargo => EscortBattle.CargoHealth;

    [Theory, MemberData(nameof(Deaths))]
    public void The_fallen_still_lie_there_after_a_restart_and_get_up_for_the_same_price(
        string location, bool isMad, bool isCargo, bool killed)
    {
        Enter(location, isMad);
        var fallen = isCargo ? Cargo : Health;
        fallen.Kill();
        Play(killed ? 1 : 3);

        // The second round shows that loading a death does not use it up.
        for (int start = 0; start < 2; start++)
        {
            RestartIntoBattle(killed, waits: true);
            PlayUntil(() => Shows("hud.revive"));
            // Exactly one of the two may lie there. The location is compared first, so Cargo is
            // read only in the escort battle.
            Assert.Equal((!isCargo, isCargo), (Robot.IsDead, location == Mission && Cargo.IsDead));
        }
        Assert.True(Shows("Advertisement"));
        Press("hud.revive");
        PlayUntil(() => Clock.Scale == 1);
        Play(1);
        // 1000 - 20 = 980: the first price, charged once in spite of two restarts.
        Assert.Equal((false, 980), (Robot.IsDead, Wallet.GemsAmount));
        // A cargo that gets up starts with a quarter of its maximum.
        if (isCargo) Assert.Equal(Cargo.Maximum / 4, Cargo.Initial);

        RestartIntoBattle(killed);
        // The head start has to outlive the restart: it still holds after 2 seconds and is over
        // after 5.
        Play(2);
        Assert.True(Health.Invulnerable, "The head start was paid for too.");
        Play(3);
        Assert.False(Health.Invulnerable);
        RestartIntoBattle(killed);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_falls_in_the_middle_of_a_later_wave_finds_it_there_after_each_restart(bool killed)
    {
        Enter(FirstLand);
        Health.Immune = true;
        ReachWaveBreak();
        Press("startWave");
        var waves = Spawns.GetWaves();
        // Halfway between the starts of the second and third waves, so starts at 30 and 60 would
        // give 45.
        float middle = (waves[1].StartTime + waves[2].StartTime) / 2;
        Pilot.PlayUntil(() => Spawns.ElapsedTime > middle && Clock.Scale > 0);
        Health.MakeVulnerable();
        // Whatever else may hold the timeline then is no break between two waves.
        using (new TimelineHold(Spawns)) Die();
        // Taken once the hold is released, so it describes the timeline as the restarts should
        // find it.
        string before = Standing();

        for (int start = 0; start < 3; start++)
        {
            RestartIntoBattle(killed, waits: true);
            PlayUntil(() => Shows("hud.revive"));
            Assert.Equal(before, Standing());
        }

        // Compares both the elements left and the elapsed time, so a restart may neither spawn
        // anything nor let the timeline run on.
        static string Standing() => $"{Spawns.RemainingSpawnElements.Count} elements to come at {Spawns.ElapsedTime} s";
    }

    [Theory, MemberData(nameof(Breaks))]
    public void Who_falls_between_two_waves_is_paid_the_same_by_staying_by_coming_back_and_in_the_garage(
        string location, bool isMad, float seconds)
    {
        Enter(location, isMad);
        PlayUntil(() => Spawns.HasEnemies);
        // Jumps to one frame past the start of the second wave; the mission stays at its own time.
        if (location != Mission) Spawns.ElapsedTime = Spawns.GetWaves()[1].StartTime + FrameTime;
        // This save still holds the enemies that die on the next line, so the pay cannot simply be
        // read from it.
        Objects.First<LevelSaver>()!.Save();
        KillEnemies();
        // In the mission the coins are handed out here, because the amount due has to be above
        // zero below.
        if (location == Mission) RewardCollectedEvent.Trigger(new(EarnedReward.Coins, 40));
        float fallsAt = Clock.Now + seconds;
        // A paused clock does not count, so the robot falls in the first running step at or after
        // the chosen moment.
        Pilot.PlayUntil(() => Clock.Now >= fallsAt && Clock.Scale > 0);
        Health.Kill();
        int due = CoinsDue;
        Assert.True(due > 0);
        Play(0.5f);

        // Both ways of ending follow each other in one run, and the sum due must be the same after
        // each.
        foreach (bool killed in new[] { true, false })
        {
            RestartIntoBattle(killed, waits: true);
            // The save is still the one that the garage would have paid.
            Assert.Equal(due, CoinsIn(InterruptedRun.GetLoot()));
            Pilot.PlayUntil(() => Shows("hud.leave"), mostSeconds: 20);
        }
        // Read after the restarts, so the difference is only what leaving pays.
        long before = Wallet.CoinsAmount;
        Press("hud.leave");
        Assert.Equal(due, Wallet.CoinsAmount - before);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_was_revived_fights_on_after_a_restart_and_pays_more_the_next_time(bool killed)
    {
        Enter(FirstLand);
        // The video comes first and the gems second; after either, a restart must find the robot
        // up and no page of the fall.
        foreach (string way in (string[])["Advertisement", "hud.revive"])
        {
            Die();
            Press(way);
            PlayUntil(() => !Robot.IsDead && Clock.Scale == 1);
            Play(0.5f);
            RestartIntoBattle(killed);
            Play(3);
            Assert.Equal((false, null), (Robot.IsDead, Death));
            Assert.Equal(Health.Maximum, Health.Current, tolerance: 0.1f * Health.Maximum);
            // Ends the protection that could otherwise keep the next Die from working.
            Health.MakeVulnerable();
        }

        Die();
        Assert.False(Shows("Advertisement"));
        Press("hud.revive");
        PlayUntil(() => !Robot.IsDead);
        // The video was free, the first revival for gems cost 20 and the second 100, which leaves
        // 880.
        Assert.Equal(1000 - 20 - 100, Wallet.GemsAmount);

        ReturnToLobby();
        EnterBattle(FirstLand);
        Die();
        // The limit of one advertisement belongs to a battle, so a new battle offers it again.
        Assert.True(Shows("Advertisement"));
    }

    [Fact]
    public void Who_closes_the_window_before_the_end_of_an_advertisement_has_the_revival_with_its_head_start()
    {
        Enter(FirstLand);
        Die();
        Press("Advertisement");
        Play(1);
        // The video is still running, so the revival seen after the restart was not granted before
        // it.
        Assert.True(Robot.IsDead);
        RestartIntoBattle();
        Play(2);
        Assert.Equal((false, true), (Robot.IsDead, Health.Invulnerable));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_revival_after_a_restart_leads_back_to_the_boss_as_hurt_as_he_was(bool killed)
    {
        const float Left = 0.06f;
        Enter("inferno");
        Health.Immune = true;
        ReachBoss();
        Pilot.PlayUntil(() => Boss is { Invulnerable: false });
        Objects.First<LevelSaver>()!.Save();
        Play(5);
        Health.MakeVulnerable();
        // Set after the save above, so the 6 % can only come from what is recorded later, at the
        // fall.
        Boss.Current = Left * Boss.Maximum;
        Die();

        for (int start = 0; start < 3; start++)
        {
            RestartIntoBattle(killed, waits: true);
            PlayUntil(() => Shows("hud.revive"));
        }
        Press("hud.revive");
        PlayUntil(() => States.CurrentLivingBoss is not null);
        // Accepts 4 % to 8 % of the boss's health.
        Assert.Equal(Left, Boss.Current / Boss.Maximum, tolerance: 0.02);
    }

    [Fact]
    public void A_free_revival_waits_through_a_restart_but_serves_once()
    {
        const RobotNameType Jackie = RobotNameType.Jackie;
        Controller<RobotsModelController>().IncreaseAbilityStars(Jackie, Manager<VehicleManager>().GetStarCount());
        Enter(FirstLand, robot: Jackie);
        Die();
        RestartIntoBattle();
        PlayUntil(() => Shows("hud.revive.free"));
        Press("hud.revive.free");
        PlayUntil(() => !Robot.IsDead && Clock.Scale == 1);
        Play(0.5f);
        RestartIntoBattle();
        Play(1);
        Health.MakeVulnerable();
        Die();
        // The free revival is spent even though a restart came between, so only the paid one is
        // left.
        Assert.Equal((false, true), (Shows("hud.revive.free"), Shows("hud.revive")));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_lost_cargo_leaves_the_robot_its_own_free_revival(bool fallsToo)
    {
        const RobotNameType Jackie = RobotNameType.Jackie;
        Controller<RobotsModelController>().IncreaseAbilityStars(Jackie, Manager<VehicleManager>().GetStarCount());
        Enter(Mission, robot: Jackie);
        Cargo.Kill();
        Play(1);
        if (fallsToo) Health.Kill();
        // Waits for either button, so that a wrongly offered free revival fails the assertion
        // below instead of the wait.
        PlayUntil(() => Shows("hud.revive") || Shows("hud.revive.free"));
        Assert.False(Shows("hud.revive.free"));
        Press("hud.revive");
        PlayUntil(() => !Cargo.IsDead && Clock.Scale == 1);
        Play(0.5f);

        Health.MakeVulnerable();
        Die();
        // Paying for the cargo must not have used up the robot's own free revival.
        Assert.True(Shows("hud.revive.free"));
    }

    [Fact]
    public void Whoever_falls_in_the_dungeon_owes_nothing_for_the_battle_that_waits()
    {
        Assets.Catalogue.WithShelf();
        Enter(FirstLand);
        RestartGame();
        Play(1.5f);
        Assert.True(Finish(Application.SwitchToScene(ExcursionScenes.Dungeon)));
        PlayUntil(() => LevelManager.Player is { IsDead: false });
        Play(1);
        Health.Kill();
        Play(0.5f);
        RestartIntoBattle();
        Play(3);
        // The fall in the dungeon must not be carried into the saved battle: the robot stands and
        // no page opens.
        Assert.Equal((false, null), (Robot.IsDead, Death));
    }

    /// <summary>Plays on, past the roulette of madness, to the first save.</summary>
    static void Enter(string location, bool isMad = false, RobotNameType? robot = null)
    {
        // The mission is reached through its opener, not by its own name. The madness flag has to
        // be set before the battle is entered.
        LandLevels.Reach(location == Mission ? EscortBattle.Opener : location);
        CurrentRun.Record.MadnessMode = isMad;
        EnterBattle(location, robot);
        Wallet.SetGems(1000);
        Play(2);
        if (Objects.First<MadnessRoulettePopup>() is { } roulette)
        {
            // The close handler is called directly, so the wait makes sure that the button is
            // already there to be used.
            PlayUntil(() => roulette is { CloseButton.Object.Active: true });
            roulette.CloseButton_OnClick();
            Play(2);
        }
        // A popup that still held the clock would spoil the timings of the tests.
        Assert.Equal(1, Clock.Scale);
        Objects.First<LevelSaver>()!.Save();
    }
}
