/*
 * Maps timeline records to new elements: waves and cargo points one to one, spawn clips by the
 * runtime type of their settings. The list builders put clips first and boundaries after them,
 * without sorting by time; EnemySpawnContext.Initialize does that, and its stable sort keeps this
 * order where start and length tie. Reading a clip's settings may parse its JSON, so converting a
 * timeline also brings unreadable clips to light.
 */
namespace Game;

/// <summary>Turns the records of a timeline into the elements that run it.</summary>
public static class SpawnConverter
{
    public static ISpawnElement GetSpawnElement(WaveData wave) => new WaveElement((float)wave.EndTime, wave.WaveType, wave.NeedSkip);

    public static ISpawnElement GetSpawnElement(CargoData point) =>
        new CargoElement((float)point.StartTime, point.IsStop, point.IgnorePlayerAround);

    public static ISpawnElement GetSpawnElement(SpawnData clip, ITimelineSourceWithRate source) => clip.Settings switch
    {
        ContinuousSpawnData settings => Continuous(clip, settings, source),
        MaintainSpawnData settings => Element(
            clip, new MaintainMinEnemyTypeCountSpawnCondition(clip.EnemyType, settings.RequiredEnemyCount), 1),
        BurstSpawnData settings => Burst(clip, settings.EnemiesCount),
        BossSpawnData settings => new BossSpawnElement(
            new BossSpawnStrategy(clip.EnemyType, clip.TierType), (float)clip.StartTime, Helpers(clip, settings, source)),
        _ => throw new ArgumentOutOfRangeException(nameof(clip), clip.Settings, "Expected the settings of a kind that is known."),
    };

    public static List<ISpawnElement> GetSpawnElementsWithWaves(TimelineConfig timeline) =>
        [.. timeline.GetSpawnData().ToSpawnElements(timeline.TimelineSource), .. timeline.GetWaveData().ToSpawnElements()];

    public static List<ISpawnElement> GetSpawnElementsWithCargo(TimelineConfig timeline) =>
        [.. timeline.GetSpawnData().ToSpawnElements(timeline.TimelineSource), .. timeline.GetCargoData().ToSpawnElements()];

    static EnemySpawnElement Element(SpawnData clip, ISpawnCondition when, int count, params SpawnFront[] fronts) =>
        new(when, new MultipleEnemySpawnStrategy(clip.EnemyType, clip.TierType, count, fronts), (float)clip.StartTime, (float)clip.EndTime);

    /// <summary>
    /// With NeedMaintain the interval is joined with a limit on the living of the clip's own type,
    /// so both have a say in when a group comes.
    /// </summary>
    static EnemySpawnElement Continuous(SpawnData clip, ContinuousSpawnData settings, ITimelineSourceWithRate source)
    {
        ISpawnCondition when = new ElapsedTimeSpawnCondition(Interval(settings.TimeToSpawnSourceType, settings.TimeToSpawn, source));
        if (settings.NeedMaintain)
            when = new MultipleSpawnCondition(when, new MaintainMinEnemyTypeCountSpawnCondition(clip.EnemyType, settings.MaintainCount));
        return Element(clip, when, settings.SpawnCount, settings.Fronts);
    }

    /// <summary>
    /// The count serves twice, as group size and as number of parts: a clip of 12 seconds with a
    /// count of 4 brings 4 enemies per group, 3 seconds apart. The division is done in double, so a
    /// count of 0 does not throw here but gives an interval that is not finite.
    /// </summary>
    static EnemySpawnElement Burst(SpawnData clip, int count) =>
        Element(clip, new ElapsedTimeSpawnCondition(new ConstTimeToSpawn((float)((clip.EndTime - clip.StartTime) / count))), count);

    static EnemySpawnElement? Helpers(SpawnData clip, BossSpawnData boss, ITimelineSourceWithRate source)
    {
        if (!boss.HasAdditionalEnemy) return null;

        var helper = new EnemyTierType(boss.AdditionalEnemyTierType, boss.AdditionalEnemyType);
        // An override may change both kind and tier, so it must be asked before the clip is
        // copied.
        if (source is ITimelineSourceWithEnemyOverrides overrides) helper = overrides.GetOverriddenSpawnTypes(helper);
        // SpawnCount and Fronts keep their defaults, so helpers come one at a time and from no
        // particular side.
        var settings = new ContinuousSpawnData
        {
            TimeToSpawn = boss.AdditionalEnemyTimeToSpawn,
            TimeToSpawnSourceType = boss.AdditionalTimeToSpawnSourceType,
            NeedMaintain = boss.NeedMaintain,
            MaintainCount = boss.MaintainCount,
        };
        // The copy keeps the boss clip's times and also its boss settings, which is why the new
        // settings are passed separately.
        return Continuous(clip with { EnemyType = helper.EnemyType, TierType = helper.TierType }, settings, source);
    }

    static ITimeToSpawnSource Interval(TimeToSpawnSourceType timeToSpawnType, float seconds, ITimelineSourceWithRate source) =>
        timeToSpawnType switch
        {
            TimeToSpawnSourceType.Const => new ConstTimeToSpawn(seconds),
            TimeToSpawnSourceType.Rate => new RateTimeToSpawn(seconds, source.StartRate, source.EndRate),
            _ => throw new ArgumentOutOfRangeException(nameof(timeToSpawnType)),
        };
}
