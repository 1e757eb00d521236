/*
 * Checks the flow of a level from spawn through pause, death and respawn to the change of scene,
 * with the time, game and level managers together on one object. Tests start the level by running
 * Initialise as a task, and later requests travel as LevelEvents over LevelBus or through
 * RequestPause. An Ear collects the events so that their order and number can be compared. Several
 * tests set the time scale to 0, because the flow must go on by frames even then.
 */
using static ActionKit.LevelEventKind;

namespace ActionKit.Tests;

public class LevelFlowTests : EngineTest
{
    readonly TimeManager time = new() { NormalTimeScale = 2 };
    readonly GameManager game = new();
    readonly LevelManager level = new();

    public LevelFlowTests()
    {
        // The template is turned by 90 degrees so that the rotation found after the spawn must
        // come from the checkpoint.
        level.PlayerTemplates = [new Template(() => Cast.Player().With(new Starter()).Turned(0, 90, 0).Inactive())];
        level.PlayerCamera = Objects.New("Camera").Add<VirtualCamera>();
        Objects.New("Managers").With(time).With(game).With(level);
    }

    [Fact]
    public void The_player_is_complete_a_frame_after_it_was_built_even_while_time_stands_still()
    {
        time.SetTimeScale(0);
        level.InitialSpawnPoint = Objects.New("Entry").At(3, 0, 4).Add<Checkpoint>();
        bool hadStarted = false;
        using var lives = new Ear<LifeEvent>();
        // Each event overwrites the flag, and LevelStart has no character, so what remains is
        // whether OnStarted had run by SpawnComplete.
        using var events = new Ear<LevelEvent>(e => hadStarted = e.Character?.Require<Starter>().Ran == true);

        var spawn = Tasks.FromRoutine(level, level.Initialise());
        // The routine has run up to its first wait by now: the player exists and LevelStart is
        // out, but SpawnComplete is still to come.
        var player = Assert.Single(level.Players);
        Assert.Equal([new(LevelStart)], events.Heard);
        Finish(spawn);

        Assert.Equal([new(LevelStart), new(SpawnComplete, player)], events.Heard);
        Assert.Equal([new(player.Health!, LifeEventKind.Revive)], lives.Heard);
        Assert.True(hadStarted);
        Assert.Equal((new Vector3(3, 0, 4), Quaternion.Identity), (player.Transform.Position, player.Transform.Rotation));
        Assert.Same(player.Transform, level.PlayerCamera!.FollowTarget);
        // The stopped clock is left at 0, while the normal scale has gone from the 2 set above to
        // 1.
        Assert.Equal((0, 1), (Clock.Scale, time.NormalTimeScale));
    }

    [Fact]
    public void The_dead_player_stays_and_is_revived_once_where_it_fell_in_the_frame_after_the_request()
    {
        var player = Spawn();
        player.Transform.Position = new(5, 0, 5);
        using var events = new Ear<LevelEvent>();

        player.Health!.Kill();
        time.SetTimeScale(0);
        LevelBus.Raise(new LevelEvent(RespawnStarted));
        // A second request before the first is served must not lead to a second revival.
        LevelBus.Raise(new LevelEvent(RespawnStarted));
        Assert.True(player.IsDead && player.Object.Active);
        Step(3);

        Assert.Equal([PlayerDeath, RespawnStarted, RespawnStarted, RespawnComplete], events.Heard.Select(e => e.Kind));
        Assert.Equal((false, 100, new Vector3(5, 0, 5)), (player.IsDead, player.Health.Current, player.Transform.Position));
    }

    [Fact]
    public void A_pause_is_granted_once_and_only_to_a_living_player()
    {
        using var events = new Ear<LevelEvent>();
        int PausesAfterRequest()
        {
            game.RequestPause();
            // The count covers the whole test, so a refused request shows as an unchanged number:
            // 0 without a player, 1 once granted, 1 again while paused or dead, and 2 after the
            // revival.
            return events.Heard.Count(e => e.Kind == Pause);
        }

        Assert.Equal(0, PausesAfterRequest());
        var player = Spawn();
        Assert.Equal(1, PausesAfterRequest());
        Assert.Equal(1, PausesAfterRequest());
        Assert.Equal((true, 1), (game.Paused, Clock.Scale));

        LevelBus.Raise(new LevelEvent(UnPause));
        player.Health!.Kill();
        Assert.Equal(1, PausesAfterRequest());
        player.Health.Revive();
        Assert.Equal(2, PausesAfterRequest());
    }

    [Fact]
    public void Leaving_in_mid_fight_kills_nobody_and_the_next_scene_has_a_crowd_of_its_own()
    {
        Spawn().Object.Add<HealthRefill>();
        var enemy = Cast.Spawn(() => Cast.Enemy(), x: 3);
        // Stun, slowdown and refill are all under way when the scene goes, so their clean-up must
        // not pass for a death.
        enemy.GetOrAdd<StunAbility>().Stun(9);
        enemy.GetOrAdd<SlowdownAbility>().Slow(9, 0.5f);
        Step(2);
        Assets.Catalogue.AddScene("next", () => Objects.New("Pair").Holding(Cast.Enemy(), Cast.Enemy()));
        int deaths = 0;
        enemy.Health!.Died.Add(_ => deaths++);

        SceneLoader.Load("next");
        Play(0.5f);

        var pair = Objects.All<Character>();
        Assert.Equal((0, null, 2), (deaths, LevelManager.Player, pair.Count));
        // Neither enemy is given a place of its own, so the 0.9 between them comes from the crowd
        // pushing them apart.
        Assert.Equal(0.9f, Vector3.Distance(pair[0].Transform.Position, pair[1].Transform.Position), 0.01f);
    }

    Character Spawn()
    {
        // Finishing the routine matters: tests that act on the player need it past SpawnComplete.
        Finish(Tasks.FromRoutine(level, level.Initialise()));
        return level.Players[0];
    }

    sealed class Starter : Script
    {
        public bool Ran { get; private set; }

        protected override void OnStarted() => Ran = true;
    }
}
