/*
 * Plays battles on the endless land and checks the ground under the robot, the result of a run and
 * what a saved run needs to go on. Trek or Pilot drives the robot while game time passes, and the
 * saves are read and altered through the record of CurrentRun. The tests on saves follow one
 * order: fight, save or restart, then compare the resumed state with what was there before.
 */
using Content;

namespace Game.Tests;

/// <summary>The land without an end, fought in the waves of the first land: those are short.</summary>
public class EndlessMapTests() : BattleTest(enter: false, catalogue: WithLocations(ShortWaves()))
{
    [Fact]
    public void Whoever_walks_one_way_finds_ground_for_ever_and_drags_nothing_along()
    {
        const int Chunks = 12;
        var trek = new Trek(Hands);
        float start = Robot.Transform.Position.X;
        Play(1);
        // The baseline is taken after a second of play, when the first chunks are already laid.
        int running = Running();
        PlayUntil(() =>
        {
            trek.Steer();
            var here = Robot.Transform.Position;
            Assert.InRange(here.Y, -0.1f, 0.1f);
            Assert.Contains(Objects.All<LocationChunk>(), chunk => Covers(chunk, here));
            return here.X > start + Chunks * EndlessLook.ChunkSize;
        }, mostSeconds: Chunks * 12);
        // Chunks left behind must not pile up as running components. The bounds are half and one
        // and a half times the baseline, so 200 at the start allows 100 to 300 after twelve
        // chunks.
        Assert.InRange(Running(), running / 2, running * 3 / 2);

        static int Running() => Objects.All<Component>().Count;
        // A chunk's position is its middle, so it reaches half its size to each side; the extra
        // unit forgives a robot standing right on a seam.
        static bool Covers(LocationChunk chunk, Vector3 place) =>
            Vector3.LessThanAll(Vector3.Abs((place - chunk.Transform.Position).Flat), new(EndlessLook.ChunkSize / 2f + 1));
    }

    [Theory]
    [InlineData(false, true), InlineData(true, true)]
    [InlineData(false, false), InlineData(true, false)]
    public void A_pilot_who_steers_wins_it_and_one_who_stands_loses(bool isMad, bool steers)
    {
        const int MoreLevels = 15;
        if (steers) LandLevels.Reach(GameLocations.Endless);
        while (Controller<LandsModelController>().LandsCount < LandLevels.ByLocation.Count) Controller<LandsModelController>().OpenNewLand();
        // Only the steering pilot gets the stronger robot; the other departs without these levels,
        // and his defeat must leave both kinds of completion unset.
        for (int level = 0; steers && level < MoreLevels; level++) Controller<RobotsModelController>().IncreaseRobotLevel();
        var land = Manager<LandsManager>().Find(GameLocations.Endless)!;
        Departure.Try(land, isMad, Departure.EnergyCost);
        PlayUntil(() => IsInBattle);

        Pilot.Steers = steers;
        Pilot.PlayUntil(() => IsInLobby);
        Play(3);
        var lands = Manager<LandsManager>();
        // A victory counts solely for the kind of run it was won in: a mad one does not complete
        // the plain land, nor the reverse.
        Assert.Equal((steers && !isMad, steers && isMad), (lands.IsLandCompleted(land), lands.IsLandCompleted(land, isMadness: true)));
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
    }

    [Fact]
    public void A_run_from_the_days_when_the_land_had_walls_goes_on()
    {
        EnterBattle(GameLocations.Endless);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Objects.First<LevelSaver>()!.Save();
        var run = CurrentRun.Record;
        var battle = CompactJson.Read<InfinityMapLevelSaveData>(run.LevelDataJson)!;
        // Only these five values are carried over, so the resumed battle gets no map seed from the
        // save and has to manage without it.
        string earlier = CompactJson.Write(new LandLevelSaveData
        {
            ElementNumber = battle.ElementNumber, ElapsedTime = battle.ElapsedTime, CurrentWave = battle.CurrentWave,
            EnemiesSaveData = battle.EnemiesSaveData, CameraSaveData = battle.CameraSaveData,
        });
        ReturnToLobby();
        run.LevelDataJson = earlier;
        // The record was changed directly, past its controller, which therefore has to be told
        // that there is something to write.
        CurrentRun.Controller.MarkAsDirty();

        RestartIntoBattle();
        Assert.Equal((battle.ElapsedTime, battle.EnemiesSaveData.Count), (Spawns.ElapsedTime, Spawns.EntityCounter.Count));
    }

    [Fact]
    public void A_boss_fight_that_goes_on_far_from_the_start_finds_its_arena_cleared()
    {
        EnterBattle(GameLocations.Endless);
        // Immunity keeps the robot alive until the boss comes, however the pilot fares.
        Robot.Health!.Immune = true;
        Robot.Transform.Position = new(600, 0, 0);
        Pilot.PlayUntil(() => Spawns.HasBoss);
        Play(1);

        RestartIntoBattle();
        var robot = Robot.Transform.Position;
        // The robot was put at 600 and may have wandered while the pilot waited for the boss.
        // Anything above 400 still shows that the run resumed far out and not at the origin.
        Assert.True(robot.X > 400);
        Assert.Contains(Objects.All<LocationChunk>(), chunk => Vector3.Distance(chunk.Transform.Position, robot) < EndlessLook.ChunkSize);
        PlayUntil(() => Spawns.HasBoss);
        Play(1);
        var arena = Objects.First<ArenaStaging>()!.Ground.OpenGround!.Value;
        // A cleared obstacle may remain as an object with its body switched off, so only enabled
        // bodies count against the arena.
        Assert.DoesNotContain(Objects.All<Obstacle>(), obstacle => obstacle.Body.Enabled && obstacle.Body.Bounds.Intersects(arena));
    }

    [Fact]
    public void A_save_whose_map_cannot_be_laid_again_is_dropped()
    {
        EnterBattle(GameLocations.Endless);
        Objects.First<LevelSaver>()!.Save();
        ReturnToLobby();
        Assert.True(InterruptedRun.CanContinue());
        // The added minus turns a seed such as 42 into -42. The text stays readable, and the check
        // before it shows that this change alone makes the run refusable.
        CurrentRun.Record.LevelDataJson = CurrentRun.Record.LevelDataJson!.Replace("\"MapSeed\":", "\"MapSeed\":-");
        Assert.False(InterruptedRun.CanContinue());
    }

    /// <summary>
    /// The first converted location that has a timeline lends it to those after it, so the result
    /// depends on the order of conversion. The variable lives in the closure, and each call starts
    /// afresh.
    /// </summary>
    static Converter<Location, Location> ShortWaves()
    {
        TimelineConfig? first = null;
        return location => location with { Timeline = first ??= location.Timeline };
    }
}
