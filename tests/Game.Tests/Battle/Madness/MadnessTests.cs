/*
 * Plays whole battles with madness modifiers and checks how these are drawn, shown, saved and
 * applied. Most tests start with Idle, whose robot stands still and cannot be hurt, then move on
 * by NextWave and Run and read Acting, the modifiers in force. Resume closes the battle and opens
 * it again, after which the same modifiers must act. The hazard tests hold the timeline first, so
 * that only the modifier can do damage, and lift the immunity just before measuring. Each battle
 * is disposed of at the end of its test.
 */
using ActionKit;
using Content;
using static Game.MadnessModifier;
using static Game.MadnessWaveMode;
using static Harness.BattleTest;
using static Harness.MadnessBattle;

namespace Game.Tests;

/// <summary>Madness in the real battle of the first land, whose third wave is the boss's.</summary>
public class MadnessTests
{
    /// <summary>Real seconds in which a roulette that is due has come, spun and been closed.</summary>
    const float Draw = 7;

    static readonly MadnessModifier[] Three = [Darkness, Nemesis, Vertigo];

    /// <summary>
    /// The numbers are the modifiers acting in the first wave, those acting in the second, and the
    /// different ones drawn by then. Iterative draws two but keeps only the newest; Singular keeps
    /// its one; Instantaneous has all three from the start.
    /// </summary>
    [Theory]
    [InlineData(Cumulative, 1, 2, 2)]
    [InlineData(Iterative, 1, 1, 2)]
    [InlineData(Singular, 1, 1, 1)]
    [InlineData(Instantaneous, 3, 3, 3)]
    public void Each_wave_has_the_modifiers_of_its_mode_also_after_resuming(MadnessWaveMode mode, int first, int second, int drawn)
    {
        using var battle = Idle(mode, Three);
        battle.Run(Draw);
        Assert.Equal(first, Acting.Length);

        battle.NextWave();
        battle.Run(Draw);
        MadnessModifier[] applied = [.. Madness.GetAppliedModifiers()];
        // Distinct, because the list may name a modifier again when a later wave repeats it.
        Assert.Equal(drawn, applied.Distinct().Count());
        // The newest stand last, so the tail of the list is what acts: for Iterative, [A, B] with
        // second 1 leaves [B].
        OnlyTheseAct(applied[^second..]);

        Resume(battle);
        Assert.Equal(applied, Madness.GetAppliedModifiers());
        Assert.StartsWith("{\"ModifierSaveData\":[", CurrentRun.Record.LevelDataJson);
        OnlyTheseAct(applied[^second..]);

        battle.NextWave();
        battle.Run(Draw);
        // The third wave is the boss's and knows no modifiers, and loading it must not bring the
        // earlier ones back.
        OnlyTheseAct([]);
        Resume(battle);
        OnlyTheseAct([]);
    }

    [Theory]
    [InlineData(Cumulative, "Still active")]
    [InlineData(Iterative, "Over")]
    public void The_roulette_says_whether_the_earlier_modifiers_still_act(MadnessWaveMode mode, string said)
    {
        using var battle = Idle(mode, Three);
        battle.Run(Draw);
        battle.NextWave();
        // The first wave's roulette is over by now, so this is the second, the first with earlier
        // modifiers to speak of.
        battle.Pilot.PlayUntil(() => Roulette is { IsHidden: false }, mostSeconds: 20);
        Assert.Contains(said, Roulette!.AllInChildren<Label>().Select(label => label.Text));
    }

    [Theory]
    [InlineData(Instantaneous, true)]
    [InlineData(Cumulative, false)]
    public void What_acts_without_a_roulette_is_named_on_the_field_and_in_the_pause(MadnessWaveMode mode, bool acts)
    {
        var all = Enum.GetValues<MadnessModifier>();
        // Cumulative has drawn nothing yet this early, so nothing may be named.
        int named = acts ? all.Length : 0;
        using var battle = Idle(mode, all);
        EngineTest.Play(0.5f);
        Assert.Equal(named, Objects.First<MadnessNotice>()!.AllInChildren<MadnessViewItem>().Count);
        GameManager.Instance!.RequestPause();
        EngineTest.Play(0.5f);
        Assert.Equal(named, Objects.First<PauseSplash>()!.AllInChildren<MadnessViewItem>().Count);
    }

    [Theory]
    [InlineData("before the roulette")]
    [InlineData("in the spin")]
    [InlineData("at the result")]
    public void Closing_the_game_neither_skips_a_draw_nor_adds_one(string moment)
    {
        using var battle = Idle(Cumulative, Three);
        battle.Run(Draw);
        battle.NextWave();
        // Closing before the roulette needs no waiting, so the default case is true at once.
        battle.Pilot.PlayUntil(() => moment switch
        {
            "in the spin" => Roulette is { IsHidden: false },
            "at the result" => Acting.Length == 2,
            _ => true,
        }, mostSeconds: 20);

        Resume(battle);
        battle.Run(Draw);
        // A choice of cards may have come up just now.
        battle.Pilot.PlayUntil(() => Clock.Scale == 1, mostSeconds: 5);
        // Still the second wave with exactly two modifiers: one would mean a skipped draw, three a
        // draw too many.
        Assert.Equal((1, 2, 1f), (Spawns.CurrentStageIndex, Acting.Length, Clock.Scale));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void What_the_wheel_will_stop_at_stands_when_the_game_is_closed_or_killed_in_the_spin(bool killed)
    {
        using var battle = Idle(Cumulative, Enum.GetValues<MadnessModifier>());
        // The wheel then comes in the pause that a choice of cards has begun.
        var levels = Robot.Require<LeveledCharacter>();
        levels.AddXP(levels.MaxExperiencePoints);
        battle.Pilot.PlayUntil(() => Roulette is { IsHidden: false }, mostSeconds: 10);
        EngineTest.Play(0.5f);
        // The result is settled while the wheel still spins. It is taken from all modifiers, so a
        // fresh draw after loading would hardly match it.
        var drawn = Roulette!.RouletteRoot.Result.Type;
        battle.Resume(killed);
        Assert.Equal([drawn], Acting);
    }

    [Fact]
    public void No_roulette_opens_over_a_fallen_robot_but_one_comes_once_it_stands()
    {
        using var battle = Idle(Cumulative, Three);
        // Idle made the robot immune, which has to be undone for it to fall.
        Robot.Health!.Immune = false;
        Robot.Health.Kill();
        EngineTest.Play(1.9f);
        Assert.Null(Roulette);

        // Announces the respawn directly, without going through the death splash.
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        battle.Run(Draw);
        Assert.Single(Acting);
    }

    [Fact]
    public void The_roulette_stops_the_battle_and_applies_what_stands_under_its_pointer()
    {
        using var battle = Idle(Cumulative, Enum.GetValues<MadnessModifier>());
        battle.Pilot.PlayUntil(() => Roulette is { IsHidden: false }, mostSeconds: 5);
        // Going back must not close the wheel, or a player could dodge the draw.
        Roulette!.GoBack();
        Assert.Equal((false, 0f), (Roulette.IsHidden, Clock.Scale));

        battle.Pilot.PlayUntil(() => Acting.Length > 0, mostSeconds: 3);
        var strip = Roulette.RouletteRoot;
        // The pointer is at zero, so the item whose own offset plus the strip's is nearest to it
        // counts. With the strip at -500, an item at 480 is 20 away and beats one at 600, which is
        // 100 away.
        var underPointer = strip.AllInChildren<MadnessViewItem>()
            .MinBy(view => MathF.Abs(view.Rect.AnchoredPosition.X + strip.UiRect.AnchoredPosition.X))!;
        Assert.Equal([underPointer.Type], Acting);
        Assert.Equal(Texts.Translate(Config.GetModifierData(underPointer.Type).DescriptionKey), Roulette.DescriptionText.Text);

        battle.Run(1);
        Assert.Equal((null, 1f), (Roulette, Clock.Scale));
    }

    [Theory]
    [InlineData(Storm)]
    [InlineData(Nemesis)]
    [InlineData(Snipers)]
    [InlineData(Wormageddon)]
    public void A_hazard_shows_within_five_seconds_and_takes_its_share_from_a_robot_that_stands(MadnessModifier modifier)
    {
        using var battle = Idle(Instantaneous, [modifier]);
        HoldTimeline();
        // Fourteen units count as near enough to be noticed.
        battle.Pilot.PlayUntil(() => Hazards.Exists(hazard => DistanceTo(hazard) < 14), mostSeconds: 5);
        TakesItsShare(battle, modifier);
    }

    [Fact]
    public void A_kill_leaves_a_bomb_that_hurts_after_its_fuse_or_goes_untouched()
    {
        using var battle = Idle(Instantaneous, [Kamikaze]);
        var spawns = HoldTimeline();
        for (int i = 0; i < 2; i++) spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
        spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());
        var bombs = Objects.All<KamikazePickable>();
        Assert.Equal(2, bombs.Count);

        // The robot stands on the first bomb only; the other covers the case of one left
        // untouched, and both must be gone in the end.
        Robot.Transform.Position = bombs[0].Transform.Position;
        TakesItsShare(battle, Kamikaze);
        battle.Run(8);
        Assert.Empty(Objects.All<KamikazePickable>());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Enemies_are_a_fifth_stronger_also_those_of_a_save_and_waves_pay_half_as_much_again(bool isRandomLand)
    {
        var (health, coins) = Measure(isMad: false, isRandomLand);
        var (madHealth, madCoins) = Measure(isMad: true, isRandomLand);
        Assert.Equal(1.2f, madHealth / health, tolerance: 0.03f);
        // Whole coins are compared, so the half is cut off: 75 would become 112.
        Assert.Equal(coins * 3 / 2, madCoins);

        static (float Health, long Coins) Measure(bool isMad, bool isRandomLand)
        {
            using var battle = new MadnessBattle(Instantaneous, [Darkness], isMad, isRandomLand: isRandomLand);
            Assert.Equal(isMad, Acting.Length > 0);
            battle.NextWave();
            battle.Pilot.PlayUntil(() => Spawns.WaveOnHold is null && Spawns.HasEnemies);
            // Leaves one known enemy for the save, so the health read after resuming is that of a
            // restored spider and not of a fresh one.
            Spawns.KillEnemies();
            Spawns.SpawnEnemy(ConcreteEnemyType.Spider, default);
            battle.Resume();
            float health = Spawns.EntityCounter.AliveEntities[0].Maximum;
            // Taken before the robot falls, so the difference is what this one battle pays.
            long before = Coins;
            Robot.Health!.Kill();
            battle.Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
            return (health, Coins - before);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pilot_wins_the_land_in_madness_and_one_who_stands_loses_it(bool steers)
    {
        const int StrongRobot = 25;
        using var battle = new MadnessBattle(Cumulative, [Storm, Kamikaze, Snipers], robotLevel: steers ? StrongRobot : 1);
        battle.Pilot.Steers = steers;
        battle.Pilot.PlayUntil(() => Objects.First<ResultScreen>() is not null || IsInLobby);
        if (steers) battle.Pilot.PlayUntil(() => Objects.First<ResultScreen>() is { WinMadnessImage.Object.Active: true }, mostSeconds: 3);

        var lands = ServiceLocator.GetManager<LandsManager>();
        var land = lands.All[0];
        // A win in madness is recorded apart from the ordinary one, which must stay open even for
        // the pilot who wins.
        Assert.Equal((steers, false), (lands.IsLandCompleted(land, isMadness: true), lands.IsLandCompleted(land)));
    }

    static long Coins => PlayerProfile.GetModelController<CurrenciesModelController>().CoinsAmount;

    static MadnessConfig Config => Assets.Load<MadnessConfig>(GameTables.Madness);

    static float DistanceTo(Component other) => Vector3.Distance(other.Transform.Position, Robot.Transform.Position);

    /// <summary>
    /// A battle in which nothing happens by the robot's doing. Tests that need damage must lift the
    /// immunity themselves.
    /// </summary>
    static MadnessBattle Idle(MadnessWaveMode mode, MadnessModifier[] modifiers)
    {
        var battle = new MadnessBattle(mode, modifiers);
        battle.Pilot.Steers = false;
        Robot.Health!.Immune = true;
        return battle;
    }

    static EnemySpawnContext HoldTimeline()
    {
        var spawns = Spawns;
        // Without the spawner no wave goes on and no enemy comes, so whatever hurts the robot
        // afterwards belongs to the modifier.
        spawns.Enabled = false;
        spawns.KillEnemies();
        return spawns;
    }

    static void Resume(MadnessBattle battle)
    {
        battle.Resume();
        // Resuming brings a new robot without the immunity. The run after it leaves time for a
        // roulette that is still due, so a wrong extra draw would show.
        Robot.Health!.Immune = true;
        battle.Run(Draw);
    }

    static void TakesItsShare(MadnessBattle battle, MadnessModifier modifier)
    {
        var health = Robot.Health!;
        // Lifted only now, so the first loss of health is a hit that falls within the six seconds
        // below.
        health.Immune = false;
        battle.Pilot.PlayUntil(() => health.Current < health.Maximum, mostSeconds: 6);
        // The last hit is measured as a share of full health: 30 of 300 would fit a multiplier of
        // 0.1.
        Assert.Equal(Config.GetModifierData(modifier).BaseDamageMultiplier, health.LastDamage / health.Maximum, tolerance: 0.01f);
    }

    /// <summary>
    /// Compares the list in order, then looks for the effects themselves, since a modifier could be
    /// listed without acting. The hazard count fits only sets whose one hazard is Nemesis, as in
    /// Three.
    /// </summary>
    static void OnlyTheseAct(MadnessModifier[] expected)
    {
        Assert.Equal(expected, Acting);
        Assert.Equal(expected.Contains(Darkness), Objects.First<DarknessOverlay>() is not null);
        Assert.Equal(expected.Contains(Nemesis) ? 1 : 0, Hazards.Count);
        Assert.Equal(expected.Contains(Vertigo), InputManager.Instance!.InvertInput);
    }
}
