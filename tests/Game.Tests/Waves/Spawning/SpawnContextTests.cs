/*
 * Tests the spawn context, which turns a timeline into enemies, waves and a boss fight. Begin
 * starts a timeline, from its beginning or from a saved point; Play moves it on, and the tests
 * read Alive, Arrivals, Heard and the context's clock. That clock is not the time played: it
 * stands while a finished wave still has enemies, during a boss fight and during a pause. Many
 * expected numbers rest on Spiders and BossWave, so a change to either reaches many tests.
 */
using ActionKit;
using static Game.ConcreteEnemyType;

namespace Game.Tests;

public class SpawnContextTests : TimelineTest
{
    /// <summary>
    /// Lasts 2.5 seconds and sends a spider at 0, 1 and 2, three in all.
    /// </summary>
    static readonly TimelineChunkConfig Spiders = Wave(new SpawnClip(0, 2.5, Spider, new ContinuousSpawnData { TimeToSpawn = 1 }));

    /// <summary>
    /// The golems belong to the first second. The boss starts at 1 and brings an imp each second
    /// for as long as he lives.
    /// </summary>
    static readonly TimelineChunkConfig BossWave = Wave(
        new(0, 1, Golem, new MaintainSpawnData { RequiredEnemyCount = 2 }),
        new(1, 30, SpiderLord, new BossSpawnData { HasAdditionalEnemy = true, AdditionalEnemyType = Imp, AdditionalEnemyTimeToSpawn = 1 }));

    /// <summary>
    /// Expected counts for a clip of ten seconds in which nobody dies. Two every 3 seconds come at
    /// 0, 3, 6 and 9, which makes 8. The Rate row brings 6, where a fixed 4 seconds would bring 3.
    /// A burst without a count brings nobody.
    /// </summary>
    public static TheoryData<string, int> Clips => new()
    {
        { """ "kind": "ContinuousSpawnData", "TimeToSpawn": 3, "SpawnCount": 2 """, 8 },
        { """ "kind": "ContinuousSpawnData", "TimeToSpawn": 1, "NeedMaintain": true, "MaintainCount": 3 """, 3 },
        { """ "kind": "ContinuousSpawnData", "TimeToSpawn": 4, "TimeToSpawnSourceType": "Rate" """, 6 },
        { """ "kind": "MaintainSpawnData", "RequiredEnemyCount": 5 """, 5 },
        { """ "kind": "BurstSpawnData", "EnemiesCount": 4 """, 20 },
        { """ "kind": "BurstSpawnData" """, 0 },
    };

    [Theory, MemberData(nameof(Clips))]
    public void A_clip_brings_its_number_of_enemies(string settings, int count)
    {
        var clip = new SpawnClip(0, 10, Spider, ConfigJson.Read<ISpawnSettings>($"{{{settings}}}", "clip"));
        Begin(new MultiTimelineSource { TimelineChunks = [Wave(clip)], EndRate = 4 });
        // One second longer than the clip, so that enemies sent after its end would be counted.
        Play(11);
        Assert.Equal(count, Alive.Count);
    }

    [Fact]
    public void A_group_comes_each_time_from_the_next_of_its_sides_and_by_the_usual_way_where_the_field_ends()
    {
        var phase = ConfigJson.Read<WavePhase>("""
            { "Until": 4, "Groups": [{ "Enemy": "Spider", "Count": 4, "Every": 1, "From": ["Left", "Flanks", "Around"] }] }
            """, "phase");
        Begin(Wave([.. phase.ToClips(start: 0)]));
        Play(2.5f);
        var sides = Arrivals.Select(place => SideOf(place - Robot.Transform.Position));
        // Beats at 0, 1 and 2 use the three sides in turn: four from the left, then right and left
        // alternating, then one from each direction.
        Assert.Equal([-90, -90, -90, -90, 90, -90, 90, -90, 0, 90, 180, -90], sides);

        // The fourth beat is due from the left again, but the robot now stands at the left end of
        // the field, so the four must come from elsewhere at a usual distance.
        Robot.Transform.Position = Terrain.NearestOpen(new(-100, 0, 0));
        Play(1);
        Assert.All(Arrivals.TakeLast(4), place => Assert.InRange(Vector3.Distance(place, Robot.Transform.Position), 10, 30));

        // The larger of the two offsets decides: -90 is left, 90 right, 0 towards positive Z and
        // 180 towards negative Z.
        static float SideOf(Vector3 way) => MathF.Abs(way.X) > MathF.Abs(way.Z) ? MathF.CopySign(90, way.X) : way.Z > 0 ? 0 : 180;
    }

    [Fact]
    public void A_continued_clip_keeps_its_beat()
    {
        var clip = new SpawnClip(0, 10, Spider, new ContinuousSpawnData { TimeToSpawn = 3, NeedMaintain = true, MaintainCount = 9 });
        // At 4 seconds the beats of 0 and 3 are past and the next is at 6. Nobody may come by 5.9,
        // even though the field is far below the 9 to maintain.
        Begin(new MultiTimelineSource { TimelineChunks = [Wave(clip)] }, expired: 1, elapsed: 4, saved: []);
        Play(1.9f);
        Assert.Empty(Alive);
        Play(0.2f);
        Assert.Single(Alive);
    }

    [Fact]
    public void A_battle_saved_in_the_frame_in_which_a_group_begins_brings_that_group_and_no_other_twice()
    {
        var beat = new ContinuousSpawnData { TimeToSpawn = 1 };
        Begin(Wave(new SpawnClip(0, 10, Spider, beat), new SpawnClip(2, 10, Golem, beat)));
        PlayUntil(() => Context.ElapsedTime >= 2);
        var saved = new ArcadeLevelSaveData { LastElapsedSaveTime = Context.ElapsedTime };
        saved.Capture(Context.GetSaveData());
        // Without saved enemies, whatever arrives after Resume was sent by a clip.
        saved.EnemiesSaveData.Clear();
        Arrivals.Clear();
        Context.Resume(saved);
        Play(0.9f);
        // In the rest of this second one enemy comes. At 3 both clips are due, which makes three.
        Assert.Single(Arrivals);
        Play(0.2f);
        Assert.Equal(3, Arrivals.Count);
    }

    /// <summary>
    /// The first wave ends at 2.5. With 2.51 the clock has already passed the first beat of the
    /// second wave, which must not be lost.
    /// </summary>
    [Theory, InlineData(2.5f), InlineData(2.51f)]
    public void A_battle_continued_during_the_hunt_loses_nothing_of_the_next_wave(float elapsed)
    {
        Begin(new MultiTimelineSource { TimelineChunks = [Spiders, Spiders] }, expired: 2, elapsed, saved: []);
        Step();
        Assert.Equal(["wave 1"], Heard);
        Assert.Single(Alive);
        Play(1.2f);
        Assert.Equal(2, Alive.Count);
    }

    [Fact]
    public void The_next_wave_waits_for_an_empty_field()
    {
        Begin(Spiders, Spiders);
        Play(10);
        Assert.Equal(["wave 0", "ended"], Heard);
        Assert.Equal(3, Alive.Count);
        // The clock stands at the wave's end while its three spiders live, although ten seconds
        // were played.
        Assert.Equal(2.5f, Context.ElapsedTime, 0.05f);

        Context.KillEnemies();
        Step();
        Assert.Equal(["wave 0", "ended", "wave 1"], Heard);
        Assert.Single(Alive);
    }

    [Fact]
    public void A_boss_clears_the_field_holds_the_clock_and_its_death_wins()
    {
        Begin(BossWave);
        Play(3.5f);
        // The golems are cleared away for the boss, and the clock stays at his start.
        Assert.Equal((0, 3), (Context.EntityCounter.CountByType(Golem), Context.EntityCounter.CountByType(Imp)));
        Assert.Equal(1, Context.ElapsedTime, 0.05f);

        Boss!.Kill();
        Play(2);
        Assert.Equal(["wave 0", "won"], Heard);
        // His helpers outlive him, but no more of them come after the win.
        Assert.Equal(3, Alive.Count);
        Assert.True(Robot.Require<Health>().Immune);
    }

    [Fact]
    public void Before_the_boss_a_shock_wave_fells_the_crowd_from_near_to_far()
    {
        Vector3? source = null;
        LevelBus.Add(new HeraldListener(e => source = e.Place));
        Begin(Wave(new(0, 0.5, Golem, new BurstSpawnData { EnemiesCount = 40 }), new(1, 30, SpiderLord, new BossSpawnData())));
        // The herald comes before the first death, so there is still time to listen to every
        // golem.
        PlayUntil(() => source is not null);
        float began = Clock.Now;
        var fallen = new List<float>();
        foreach (var enemy in Alive)
        {
            enemy.Died.Add(felled =>
            {
                fallen.Add(Vector3.Distance(felled.Transform.Position, source!.Value));
                // Felled by the shock wave, not by the player.
                Assert.Equal(Killer.NonPlayer, felled.Killer);
            });
        }
        PlayUntil(() => fallen.Count > 0);
        // In the frame of the first deaths most of the crowd still stands and the boss is not
        // there yet.
        Assert.True(Alive.Count > 20 && !Context.HasBoss);

        PlayUntil(() => Context.HasBoss);
        Assert.InRange(Clock.Now - began, 0.3f, 0.7f);
        Assert.Equal([Boss!], Alive);
        Assert.Equal(source, Boss!.Transform.Position);
        // Of the first ten to fall, even the farthest was no farther from the source than the
        // nearest of the last ten.
        Assert.InRange(fallen.Take(10).Max(), 0, fallen.TakeLast(10).Min());
    }

    /// <summary>
    /// A level event and ForcePause hold the clock independently, and lifting one leaves the other
    /// in force. Of three seconds played the last one counts, at double speed, which makes 2.
    /// </summary>
    [Theory]
    [InlineData(LevelEventKind.Pause, LevelEventKind.UnPause), InlineData(LevelEventKind.PlayerDeath, LevelEventKind.RespawnComplete)]
    public void The_clock_runs_only_when_nothing_holds_it(LevelEventKind stop, LevelEventKind resume)
    {
        Begin(Spiders);
        LevelBus.Raise(new LevelEvent(stop));
        Play(1);
        Context.ForcePause();
        LevelBus.Raise(new LevelEvent(resume));
        Play(1);
        Context.ForceUnpause();
        Context.CustomTimeScale = 2;
        Play(1);
        Assert.Equal(2, Context.ElapsedTime, 0.01f);
    }

    [Fact]
    public void A_continued_boss_fight_has_the_same_boss_and_helpers()
    {
        List<EnemySaveData> saved =
            [new() { Type = SpiderLord, DataJson = "7" }, new() { Type = Imp, DataJson = "4" }, new() { Type = Troll, DataJson = "1" }];
        // The boss wave begins at 2.5 and its boss at 3.5, so 3.51 lies just inside the fight.
        Begin(new MultiTimelineSource { TimelineChunks = [Spiders, BossWave] }, expired: 4, elapsed: 3.51f, saved);
        Step();
        Assert.Equal(1, Context.CurrentStageIndex);
        Play(0.9f);
        // The saved numbers are the health that is left. The troll is neither the boss nor one of
        // his helpers and does not come back.
        Assert.Equal([4, 7], Alive.Select(health => health.Current));
        Assert.Equal(7, Boss!.Current);

        // His next helper.
        Play(0.2f);
        Assert.Equal([4, 7, 30], Alive.Select(health => health.Current));
    }

    /// <summary>
    /// The elapsed time decides, not the number of expired elements: 3.6 lies in the second wave,
    /// from 2.5 to 5, whether 2 or 7 had expired. The boss starts at 5 + 1, so 6.01 is in his
    /// fight.
    /// </summary>
    [Theory, InlineData(2, 3.6f, 1), InlineData(7, 3.6f, 1), InlineData(7, 6.01f, 2)]
    public void A_battle_saved_when_its_waves_had_other_groups_goes_on_where_it_was(int expired, float elapsed, int wave)
    {
        bool isBossFight = wave == 2;
        List<EnemySaveData> saved = isBossFight ? [new() { Type = SpiderLord, DataJson = "7" }] : [];
        Begin(new MultiTimelineSource { TimelineChunks = [Spiders, Spiders, BossWave] }, expired, elapsed, saved);
        Assert.Equal(wave, Context.CurrentStageIndex);
        Step();
        Assert.Equal(isBossFight, Context.HasBoss);
    }

    [Theory, InlineData(0, 0), InlineData(14, 18), InlineData(-14, -18), InlineData(14, 0)]
    public void The_arena_keeps_helpers_inside_and_off_the_robot_until_the_boss_dies(float x, float z)
    {
        Robot.Transform.Position = new(x, 0, z);
        Context.Object.Add(new BossBorderPlacer { BossAreaHalfSize = new(6, 7) }).Initialize(Field.Ground, Field.BossBorderPooler);
        Begin(BossWave);
        PlayUntil(() => Context.HasBoss);
        var (isSet, arena) = Field.Ground.GetBossBorder();
        // The golems came before there was an arena, so they are left out of the checks on
        // arrivals.
        Arrivals.Clear();
        Play(10);

        Assert.True(isSet && arena.IsInside(x, z));
        // With the robot near an edge the arena still has to lie within the location, so two
        // opposite corners are checked.
        Assert.True(Field.Ground.IsInsideLocation(new((int)arena.XMin, (int)arena.YMin)), "The wall cuts off the arena.");
        Assert.True(Field.Ground.IsInsideLocation(new((int)arena.XMax, (int)arena.YMax)), "The wall cuts off the arena.");
        Assert.All(Arrivals.Append(Boss!.Transform.Position), at => Assert.True(arena.IsInside(Cell.At(at).X, Cell.At(at).Y)));
        Assert.All(Arrivals, at => Assert.True(Vector3.Distance(at, new(x, 0, z)) > 3.5f));
        var fence = Field.BossBorderPooler.Objects.Where(piece => piece.Active).ToList();
        // Two rows of the width plus 3 and two columns of the height plus 3: a span of 12 by 14
        // needs 2 × (12 + 14 + 6) = 64 pieces.
        Assert.Equal(2 * (arena.XMax - arena.XMin + arena.YMax - arena.YMin + 6), fence.Count);
        Assert.True(Physics.AnyInSphere(fence[0].Transform.Position, 0.1f, Cast.Walls));

        Boss.Kill();
        // The border is lifted in the moment of his death; the pieces of the fence get a second to
        // go.
        Assert.False(Field.Ground.GetBossBorder().IsSet);
        Play(1);
        Assert.DoesNotContain(fence, piece => piece.Active);
    }

    [Theory, InlineData("forest", 2, 80), InlineData("inferno-2", 5, 250)]
    public void Against_a_steady_shooter_a_land_lasts_minutes_and_builds_up_to_a_crowd(string land, int minutes, int crowd)
    {
        const float SecondsPerKill = 0.4f;
        // Weapons hit more in a crowd: one more dies for so many that live.
        const int CrowdPerKill = 30;
        Begin(Assets.Load<LocationsConfig>(Content.GameTables.Locations).GetLocation(land)!.Timeline!.TimelineSource);
        var crowds = new List<int>();
        // The limit of 2000 rounds, 800 seconds, ends the loop if no boss ever comes.
        while (!Context.HasBoss && crowds.Count < 2000)
        {
            Play(SecondsPerKill, frameTime: 0.1f);
            crowds.Add(Alive.Count);
            // With 90 alive, 1 + 90 / 30 = 4 die in a round.
            foreach (var victim in Alive.Where(health => health != Boss).Take(1 + Alive.Count / CrowdPerKill).ToList()) victim.Kill();
        }

        // One entry stands for 0.4 seconds, so 300 of them make two minutes.
        Assert.InRange(crowds.Count * SecondsPerKill / 60, minutes, 1.7f * minutes);
        Assert.InRange(crowds.Max(), crowd, crowd + 80);
        // This shooter reaches them as they appear, so the field may be empty for a moment, but never for seconds.
        Assert.All(crowds.Chunk(10), fourSeconds => Assert.True(fourSeconds.Sum() > 0));
        Assert.All(Arrivals, at => Assert.True(at.Length() > 8 && Field.Ground.LocationPositions.CanSpawn(Cell.At(at))));
    }

    [Fact]
    public void The_groups_of_a_phase_come_from_the_end_of_the_one_before_until_its_own()
    {
        var wave = new TimelineChunkConfig
        {
            Phases =
            [
                new() { Until = 4, Groups = [new() { Enemy = Spider, Count = 3 }] },
                new() { Until = 10, Groups = [new() { Enemy = Spider, Count = 2, Every = 1, UpTo = 8 }, new() { Enemy = Golem, At = 9 }] },
            ],
        };
        Assert.Equal(10, wave.Duration);
        Begin(new MultiTimelineSource { TimelineChunks = [wave] });
        // The seconds add up to 3.5, 4.5, 8.5, 9.5 and 12.5. Pairs come at 4, 5 and 6, from 3
        // spiders to 9: the last pair starts at 7, below the 8 of UpTo, and comes whole. The
        // golem's 9 counts from the start of the wave, not of its phase.
        foreach (var (seconds, alive) in new[] { (3.5f, 3), (1, 5), (4, 9), (1, 10), (3, 10) })
        {
            Play(seconds);
            Assert.Equal(alive, Alive.Count);
        }
    }

    [Fact]
    public void A_zoom_follows_the_clock_of_its_wave()
    {
        var zoomed = new TimelineChunkConfig { LeastDuration = 9, Camera = [new(1, 5, new ZoomData { EndFovValue = 40 })] };
        var source = new MultiTimelineSource { TimelineChunks = [new() { LeastDuration = 2 }, zoomed, new()] };
        var camera = Objects.New("Camera").Add(new VirtualCamera { FieldOfView = 60 });
        Context.Object.Add(new CameraActionInvoker { SpawnContext = Context, Camera = camera }).Initialize(source.GetActionData());
        Begin(source);
        Play(5);
        // The zoom runs from 2 + 1 to 2 + 5 seconds, so at 5 it is halfway from 60 to 40.
        Assert.Equal(50, camera.FieldOfView, 0.2f);
        Play(5);
        Assert.Equal(40, camera.FieldOfView, 0.2f);
    }

    [Fact]
    public void Chunks_lie_end_to_end_and_overrides_reach_clips_and_a_bosss_helpers()
    {
        var source = new MultiTimelineSource
        {
            TimelineChunks = [new() { LeastDuration = 60 }, Spiders, BossWave],
            EnemyOverrides =
            {
                [Spider] = new() { [TierType.Tier1] = new(TierType.Tier2, Cactus) },
                [Golem] = new() { [TierType.Tier2] = new(TierType.Tier1, Troll) },
                [Imp] = new() { [TierType.Tier1] = new(TierType.Tier1, Ghost) },
            },
        };
        // The times are those at which the chunks begin; the mark at 0, before the first of them,
        // is the one to skip.
        Assert.Equal([(0, true), (60, false), (62.5, false)], source.GetWaveData().Select(wave => (wave.EndTime, wave.NeedSkip)));
        Assert.Equal([60, 62.5, 63.5], source.GetSpawnData().Select(clip => clip.StartTime));
        Assert.Equal([Cactus, Golem, SpiderLord, Ghost], source.GetSpawnData().ToSpawnElements(source).EnemyTypes());
    }

    sealed class HeraldListener(Action<BossHeralded> hear) : IBusListener<BossHeralded>
    {
        public void OnBusEvent(BossHeralded e) => hear(e);
    }
}
