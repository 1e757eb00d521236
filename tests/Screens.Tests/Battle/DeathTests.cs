/*
 * Exercises the fall of the robot in a running battle, from the last blow through the page of the
 * fall to a revival, a defeat or a late victory. Most tests set the wallet or the health, call Die
 * or Kill, work the page by button names or keys, and then read the wallet, the focus and the
 * clock. The timing matters throughout: keys tapped right after a fall are treated differently
 * from later ones, and the countdown, the slow motion and the protection after a revival are each
 * measured against the clock.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>
/// The base class is used with its defaults, so a test starts inside a battle; those that need
/// another one return to the lobby first.
/// </summary>
public class DeathTests : HudTest
{
    [Fact]
    public void Revives_grow_dearer_and_the_advertisement_serves_once()
    {
        Wallet.SetGems(130);
        // 130 - 20 = 110, the video costs nothing, and 110 - 100 = 10. The video does not reset
        // the price.
        foreach (var (button, gemsLeft) in new[] { ("hud.revive", 110), ("Advertisement", 110), ("hud.revive", 10) })
        {
            Die();
            Press(button);
            PlayUntil(() => !Robot.IsDead && Health.CanTakeDamage && Clock.Scale == 1);
            Assert.Equal(gemsLeft, Wallet.GemsAmount);
        }

        Die();
        Press("hud.revive");
        Play(0.5f);
        // The 10 gems left do not cover the fourth revival: the robot stays down, nothing is
        // charged and the offer of gems opens.
        Assert.Equal((true, 10, false), (Robot.IsDead, Wallet.GemsAmount, Shows("Advertisement")));
        Assert.Equal(0, Objects.First<GemsPopup>()!.Depth);
    }

    [Fact]
    public void What_felled_the_robot_is_named_in_the_field_and_on_the_page_until_it_gets_up()
    {
        Wallet.SetGems(130);
        PlayUntil(() => Health.CanTakeDamage && Objects.First<EnemyTypeMarker>() is not null);
        // The enemy is passed as the source, since the label takes its name from there; the huge
        // damage kills whatever the health is.
        Health.Damage(float.MaxValue, Objects.First<EnemyTypeMarker>()!.Object);
        Play(0.5f);
        Assert.Equal(["Last blow: Spider"], LastBlows());
        string headline = Texts.Translate(Objects.First<LastBlow>()!.Title.Term);
        PlayUntil(() => Shows("hud.revive"));
        // Still exactly one label, so the page takes over from the field and does not repeat it.
        Assert.Equal(["Last blow: Spider"], LastBlows());
        Assert.Contains(Objects.All<Label>(), label => label.Text == headline);
        Press("hud.revive");
        PlayUntil(() => !Robot.IsDead);
        Assert.Empty(LastBlows());

        static IEnumerable<string> LastBlows() =>
            Objects.All<Label>().Select(label => label.Text).Where(text => text.StartsWith("Last blow", StringComparison.Ordinal));
    }

    [Fact]
    public void The_headline_of_the_fall_follows_a_language_that_is_chosen_before_its_page_opens()
    {
        Health.Kill();
        Play(0.5f);
        // The language changes between the fall and the opening of the page, so a text translated
        // at the fall would be out of date.
        Texts.SetLanguage("Russian");
        PlayUntil(() => Death is not null);
        Play(0.5f);
        // Translated from the term and not read from a label, so the expected text is in the new
        // language.
        string headline = Texts.Translate(Objects.First<LastBlow>()!.Title.Term);
        Assert.Contains(Death!.AllInChildren<Label>(), label => label.Text == headline);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void What_announces_the_fall_leaves_the_place_in_view(int side)
    {
        // Moves the robot far towards one end of the ground or the other, so that it lies at
        // different heights on the screen.
        Robot.Transform.Position = Terrain.NearestOpen(new(0, 0, side * 100));
        Play(1);
        Health.Kill();
        Play(0.6f);
        var headline = Objects.First<LastBlow>()!.Title.UiRect;
        float fallen = Camera.Main!.WorldToScreen(Robot.Transform.Position).Y;
        // The distance must exceed a quarter of the height, for example 270 on a screen 1080 high.
        Assert.True(MathF.Abs(headline.ScreenCentre.Y - fallen) > Screen.Height / 4f);
    }

    [Fact]
    public void Whoever_gets_up_in_a_corner_under_a_boss_has_four_seconds_to_leave_unharmed()
    {
        Wallet.SetGems(100);
        SpawnBoss();
        Play(4.5f);
        var corner = Objects.First<TilemapLocation>()!.OpenGround!.Value.Min;
        var boss = Objects.First<BossType>()!.Require<CharacterMotor>();
        Robot.Transform.Position = Terrain.NearestOpen(corner);
        // One unit diagonally inwards from the corner, so the boss blocks the way out.
        boss.Transform.Position = Terrain.NearestOpen(corner + Vector3.One.Flat, boss.Radius);
        // Proves that the place is harmful before the protection is measured.
        PlayUntil(() => Health.Current < Health.Maximum);

        Die();
        Press("hud.revive");
        PlayUntil(() => !Robot.IsDead);
        // Stops just short of the four seconds, so a frame more or less does not decide the
        // result.
        Play(3.9f);
        Assert.Equal(Health.Maximum, Health.Current);
        // Harm returns soon after, so it was the protection and not a harmless spot that kept the
        // health full.
        PlayUntil(() => Health.Current < Health.Maximum, mostSeconds: 3);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void A_robot_whose_last_boss_falls_too_gets_up_by_itself_and_has_won(float secondsLater)
    {
        // Keeps the robot alive on the way to the boss; it is lifted again before the kill.
        Health.Immune = true;
        ReachBoss();
        Pilot.PlayUntil(() => States.CurrentLivingBoss!.Require<Health>() is { Invulnerable: false });
        Health.Immune = false;
        var boss = States.CurrentLivingBoss!.Require<Health>();
        Health.Kill();
        Play(secondsLater);
        boss.Kill();
        Pilot.PlayUntil(() =>
        {
            // Asserted at each check of the wait, so even a page that opens only briefly fails the
            // test.
            Assert.Null(Death);
            return Outcome.ExitType is not null;
        }, mostSeconds: 5);
        Assert.Equal((GameExitType.Win, false), (Outcome.ExitType, Robot.IsDead));
        PlayUntil(() => IsInLobby);
    }

    [Fact]
    public void A_victory_that_comes_in_the_step_in_which_the_page_of_the_fall_is_asked_for_is_paid()
    {
        Health.Immune = true;
        ReachBoss();
        Pilot.PlayUntil(() => States is { CurrentGameplayState: GameplayStatesType.Gameplay, TimeInState: > 1 });
        Health.Immune = false;
        var boss = States.CurrentLivingBoss!.Require<Health>();
        long coins = Wallet.CoinsAmount;
        Health.Kill();
        // Stops in the step in which the pause is counted but the page does not exist yet; the
        // boss dies in that gap.
        PlayUntil(() => States.GetPopupsCountByType(GameplayStatesType.GamePaused) > 0);
        boss.Kill();
        PlayUntil(() => Death is not null);
        Play(1);
        Press("hud.leave");
        Play(1);
        Press("hud.toGarage");
        PlayUntil(() => IsInLobby);
        Play(2);
        // The coins were read before both deaths, so any pay for the victory shows as a gain,
        // though the page of the fall opened.
        Assert.True(Wallet.CoinsAmount > coins);
    }

    [Fact]
    public void Whoever_hesitates_in_a_corner_packed_with_enemies_still_walks_out_of_it()
    {
        // They pack the corner, but the last of them stand nearer to it than the robot gets before they stir.
        const int Crowd = 24;
        ReturnToLobby();
        EnterBattle("city");
        Wallet.SetGems(100);
        // The robot would otherwise thin out the crowd that is to hem it in.
        LetRobotFire(false);
        Health.Invulnerable = true;
        var corner = Robot.Transform.Position = Terrain.NearestOpen(Objects.First<TilemapLocation>()!.OpenGround!.Value.Min);
        for (int i = 0; i < Crowd; i++) Spawns.SpawnEnemy(i % 2 == 0 ? ConcreteEnemyType.Zombie : ConcreteEnemyType.FatZombie, TierType.Tier1);
        // Rows of seven: enemy 0 stands at (2, 0, 2) from the corner, and enemy 23 at (4, 0, 5),
        // since 23 % 7 = 2 and 23 / 7 = 3.
        foreach (var (i, enemy) in Spawns.EntityCounter.AliveEntities.Index())
            enemy.Transform.Position = corner + new Vector3(2 + i % 7, 0, 2 + i / 7);
        Play(4);
        // Guards the setup: without a dense crowd the escape would prove nothing.
        Assert.True(EnemiesWithin(4) > 10);
        Health.Invulnerable = false;

        Die();
        Press("hud.revive");
        PlayUntil(() => !Robot.IsDead);
        Play(1);
        // The corner is the minimum of the ground, so the positive diagonal leads away from it,
        // straight through the crowd.
        Hands.State.LeftStick = Vector2.One.Normalized;
        Play(2.9f);
        // One second of hesitation and 2.9 of walking stay within the four seconds of protection.
        Assert.Equal(Health.Maximum, Health.Current);
        Play(1);
        Assert.Equal((true, 0), (Health.Current > 0.8f * Health.Maximum, EnemiesWithin(2)));

        static int EnemiesWithin(float reach) => Spawns.EntityCounter.AliveEntities
            .Count(enemy => (enemy.Transform.Position - Robot.Transform.Position).Flat.Length() < reach);
    }

    [Fact]
    public void Near_death_the_edge_of_the_picture_reddens_with_each_heartbeat_and_the_fall_itself_is_slow_for_half_a_second()
    {
        Health.Current = 0.1f * Health.Maximum;
        // Each element advances the game by a step, so ToList is needed: without it Min and Max
        // would each play another 60 steps.
        var reds = Enumerable.Range(0, 60).Select(_ =>
        {
            Step();
            return Atmosphere.Current.Edge.A;
        }).ToList();
        Assert.True(reds.Min() > 0.2f && reds.Max() > 0.6f);

        Health.Kill();
        Step(2);
        Assert.InRange(Clock.Scale, 0.1f, 0.5f);
        // Changes the scale during the slow motion; once that ends, the clock must run at 2 and
        // not fall back to 1.
        TimeManager.Instance!.SetTimeScale(2);
        Play(0.6f);
        Assert.Equal((2, Colour.Clear), (Clock.Scale, Atmosphere.Current.Edge));
    }

    [Fact]
    public void While_the_robot_can_come_back_only_its_heart_is_heard()
    {
        var ears = new Ears();
        ReturnToLobby();
        // The recording audio can only be passed in at a start of the game, hence the way through
        // the lobby.
        RestartGame(change: options => options with { Audio = ears });
        EnterBattle(FirstLand);
        Die();
        ears.Heard.Clear();
        Play(20);
        // Ten sounds in 20 seconds, all of them the same: one heartbeat every two seconds.
        Assert.Equal(("sounds/heartbeat", 10), (Assert.Single(ears.Heard.Distinct()), ears.Heard.Count));
        Assert.Empty(ears.Loops);

        Press("hud.leave");
        Play(1);
        ears.Heard.Clear();
        Play(5);
        Assert.Empty(ears.Heard);
    }

    [Fact]
    public void Nothing_warns_of_death_round_the_trophy_of_a_robot_that_barely_won()
    {
        Health.Current = 0.1f * Health.Maximum;
        Step(2);
        // Makes sure that there is a warning at all, or its absence after the victory would mean
        // nothing.
        Assert.NotEqual(Colour.Clear, Atmosphere.Current.Edge);

        Outcome.TriggerWin();
        PlayUntil(() => Outcome.VictorySplash.Object.Active);
        Step(2);
        Assert.Equal(Colour.Clear, Atmosphere.Current.Edge);
    }

    [Fact]
    public void Whoever_is_short_of_a_revive_fetches_gems_and_comes_back_to_it()
    {
        Wallet.SetGems(0);
        Die();
        Press("hud.revive");
        Play(0.5f);
        Press("WatchGems");
        Play(15);
        Press("Gems4");
        Play(1);
        Press("Gems5");
        Play(1);
        Hands.Tap(Key.Escape);
        Play(1);
        // The offer has brought 24 gems, and the clock still stands because the page of the fall
        // is waiting. The revival then takes 20 and leaves 4.
        Assert.Equal((24, 0), (Wallet.GemsAmount, Clock.Scale));

        Press("hud.revive");
        PlayUntil(() => !Robot.IsDead);
        Assert.Equal(4, Wallet.GemsAmount);
    }

    [Fact]
    public void After_a_defeat_the_space_bar_starts_no_video_but_without_ads_doubles_the_pay_at_once()
    {
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        // Die needs a robot that can be hurt and a clock that runs after the cards are closed.
        PlayUntil(() => Clock.Scale == 1 && Health.CanTakeDamage);
        long before = Wallet.CoinsAmount;
        Die();
        Press("hud.leave");
        Play(1);
        long paid = Wallet.CoinsAmount - before;
        Hands.Tap(Key.Space);
        Assert.False(AdErrand.IsRunning);
        Press("hud.noAds");
        Play(1);
        Press("TakeThreeHours");
        Play(1);
        Assert.False(Shows("hud.noAds"));
        Hands.Tap(Key.Space);
        // If 50 was paid, the wallet must stand at 100 above its start. The check for a positive
        // pay rules out a doubling of nothing.
        Assert.Equal((true, before + 2 * paid), (paid > 0, Wallet.CoinsAmount));
    }

    [Fact]
    public void Hours_without_ads_that_end_on_the_page_leave_no_video_to_the_space_bar_and_bring_their_offer_back()
    {
        AdErrand.Ads.SetNoAds3H();
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        PlayUntil(() => Clock.Scale == 1 && Health.CanTakeDamage);
        Die();
        Press("hud.leave");
        // The clicks fall about 0.4, 1.1 and 2.3 seconds after leaving; the doubling must still be
        // on offer after all of them.
        foreach (float pause in new[] { 0.4f, 0.7f, 1.2f })
        {
            // Who clicks on at that spot does not throw the free doubling away.
            Play(pause);
            Hands.Tap(Key.MouseLeft);
        }
        Assert.True(Shows("Advertisement"));
        Assert.False(Shows("hud.noAds"));
        // Four hours outlast the three that were granted, while the page stays open.
        WallClock.Advance(TimeSpan.FromHours(4));
        Play(1);
        Assert.True(Shows("hud.noAds"));
        Hands.Tap(Key.Space);
        Assert.False(AdErrand.IsRunning);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    [InlineData(Key.PadSouth)]
    public void A_key_tapped_on_from_the_fight_does_nothing_and_a_moment_later_it_revives_for_a_video(Key key)
    {
        Wallet.SetGems(100);
        Die();
        // Tapped straight after the fall, as by a hand still busy with the fight, so it must be
        // ignored.
        Hands.Tap(key);
        Play(0.5f);
        Assert.Equal((true, 100, false), (Shows("hud.revive"), Wallet.GemsAmount, AdErrand.IsRunning));

        Play(1);
        Hands.Tap(key);
        Play(0.5f);
        // About 1.5 seconds after the fall the same key starts the video, and no gems are spent.
        Assert.Equal((false, 100, true), (Shows("hud.revive"), Wallet.GemsAmount, AdErrand.IsRunning));
    }

    [Fact]
    public void Once_the_advertisement_has_served_the_space_bar_neither_spends_gems_nor_gives_up()
    {
        Wallet.SetGems(100);
        Die();
        Press("Advertisement");
        PlayUntil(() => !Robot.IsDead && Health.CanTakeDamage && Clock.Scale == 1);
        Die();
        // Long enough for taps to count, so it is not their earliness that keeps them from
        // spending gems.
        Play(1.5f);
        for (int i = 0; i < 3; i++)
        {
            Hands.Tap(Key.Space);
            Play(0.5f);
        }
        Assert.Equal((true, true, 100), (Robot.IsDead, Shows("hud.revive"), Wallet.GemsAmount));
    }

    [Fact]
    public void Off_the_video_the_space_bar_neither_pays_gems_nor_declines_a_revive_but_then_leads_home()
    {
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        PlayUntil(() => Clock.Scale == 1 && Health.CanTakeDamage);
        Wallet.SetGems(100);
        Die();
        Hands.Tap(Key.S);
        Play(1);
        Hands.Tap(Key.S);
        Assert.Equal("hud.revive", Focus.Current?.Object.Name);
        // With the focus on the revival for gems, the space bar must not buy it.
        Hands.Tap(Key.Space);
        Play(0.5f);
        Assert.Equal((true, 100, false), (Robot.IsDead, Wallet.GemsAmount, AdErrand.IsRunning));

        Hands.Tap(Key.S);
        // One step further the space bar does not decline either; only Enter does, and then the
        // focus lands on the way out.
        Hands.Tap(Key.Space);
        Assert.True(Shows("hud.revive"));
        Play(0.5f);
        Hands.Tap(Key.Enter);
        Play(1);
        Assert.Equal((false, "hud.leave", false), (Shows("hud.revive"), Focus.Current?.Object.Name, AdErrand.IsRunning));
        Hands.Tap(Key.Space);
        PlayUntil(() => IsInLobby);
    }

    [Fact]
    public void Hands_that_steer_on_never_bring_the_ring_to_the_gems_until_they_have_rested()
    {
        Wallet.SetGems(100);
        // Held across the fall, so the key is already down when the page appears.
        Hands.Hold(Key.S);
        Die();
        Hands.Release(Key.S);
        // Twenty short taps, S and D in turn, leave no rest between them, and the focus must keep
        // off the gems after each.
        for (int i = 0; i < 20; i++)
        {
            var key = i % 2 == 0 ? Key.S : Key.D;
            Hands.Hold(key);
            Play(0.1f);
            Hands.Release(key);
            Step(2);
            Assert.NotEqual("hud.revive", Focus.Current?.Object.Name);
        }
        Hands.Tap(Key.Space);
        Assert.Equal((true, 100), (Robot.IsDead, Wallet.GemsAmount));
    }

    [Fact]
    public void When_the_revive_for_gems_goes_the_ring_of_the_keys_passes_from_it_to_the_way_out()
    {
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        PlayUntil(() => Clock.Scale == 1 && Health.CanTakeDamage);
        Die();
        Play(1);
        Hands.Tap(Key.Down);
        Focus.PassTo(Death!.ReviveGemsButton.Button);
        Hands.Tap(Key.Escape);
        Play(1);
        // The offer without ads is on the page as well, but the focus must go to leaving.
        Assert.Equal((true, "hud.leave"), (Shows("hud.noAds"), Focus.Current?.Object.Name));
    }

    [Fact]
    public void The_escape_that_closes_the_offer_of_gems_twice_over_declines_no_revive()
    {
        Die();
        Play(1);
        Press("hud.revive");
        PlayUntil(() => Objects.First<GemsPopup>() is { IsHidden: false });
        Play(1);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        // The second Escape comes half a second after the first, which closed the offer, and must
        // not reach the page beneath.
        Hands.Tap(Key.Escape);
        Play(1);
        Assert.Equal((null, true), (Objects.First<GemsPopup>(), Shows("hud.revive")));

        // After a further second Escape counts again and declines the revival.
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.False(Shows("hud.revive"));
    }

    [Fact]
    public void Escape_declines_the_revive_and_then_leaves()
    {
        Die();
        Play(1);
        Hands.Tap(Key.Escape);
        Play(1);
        Assert.Equal((false, true), (Shows("hud.revive"), IsInBattle));
        Hands.Tap(Key.Escape);
        PlayUntil(() => IsInLobby);
    }

    [Fact]
    public void Without_ads_the_space_bar_takes_the_revive()
    {
        AdErrand.Ads.SetNoAds();
        Die();
        // There is no video to start here, so the key goes straight to the revival.
        Hands.Tap(Key.Space);
        PlayUntil(() => !Robot.IsDead);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_instant_of_the_countdown_is_not_lost_to_an_advertisement_or_another_window(bool leavesWindow)
    {
        Die();
        Play(Deathsplash.TimerStateDuration - 0.8f);
        // With less than a second left the label reads 1 and not 0.
        Assert.Equal("1", Objects.First<ReviveCountdown>()!.InChildren<Label>()!.Text);
        if (leavesWindow)
        {
            // The 3 seconds played after the return are longer than what was left, so the
            // countdown must not run out in them.
            LeaveWindowAndReturn();
            Play(3);
        }
        Press("Advertisement");
        PlayUntil(() => !Robot.IsDead);
        // An untouched default amount shows that no defeat was paid on the way to the revival.
        Assert.Equal(CurrenciesModelController.DefaultCoinsAmount, Wallet.CoinsAmount);
        Assert.Null(Death);
    }

    [Fact]
    public void A_countdown_that_runs_out_pays_and_a_window_closed_on_the_advertisement_still_doubles()
    {
        ReachWaveBreak();
        Press("startWave");
        Play(1);
        // Both are read before the fall, since the countdown itself pays.
        var (before, due) = (Wallet.CoinsAmount, CoinsDue);
        Die();
        Play(Deathsplash.TimerStateDuration);
        Assert.Equal(before + due, Wallet.CoinsAmount);

        Press("Advertisement");
        Play(1);
        RestartGame();
        // With 100 coins and 40 due, the wallet goes to 140 and, after the restart, to 180. The
        // battle is counted once.
        Assert.Equal((before + 2 * due, 1), (Wallet.CoinsAmount, PlayerProgress.Totals.BattleCount));
    }
}
