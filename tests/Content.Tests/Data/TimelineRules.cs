/*
 * Checks the timelines in the locations table, together with the land rewards and escort missions
 * that have to agree with them. Locations, Timelines and WithWaves are the shared starting sets,
 * each cut from the one before, and a rule states its condition on the rows with Must. Rules about
 * enemies reach a clip's config through ConfigOf, and rules about order see spawn and wave clips
 * merged by InOrder.
 */
using Game;

namespace Content.Tests;

public sealed class TimelineRules : Rules
{
    /// <summary>
    /// Both the least length of a clip and the least gap between a boss's start and the end of a
    /// wave.
    /// </summary>
    const double Moment = 0.1;

    /// <summary>The training ground has no timeline.</summary>
    Place<Location>[] Locations => [.. Table<LocationsConfig>(GameTables.Locations).Each(t => t.Locations)
        .Where(location => location.Value.GameModeType != GameModeType.OnBoarding)];

    /// <summary>
    /// A location without a timeline gets a fresh one, so the rules can read the value without a
    /// null check.
    /// </summary>
    Place<TimelineConfig>[] Timelines => [.. Locations.Select(location => location.At(l => l.Timeline ?? new()))];
    Place<TimelineConfig>[] WithWaves => [.. Timelines.Where(t => t.Value.TimelineSource is MultiTimelineSource)];

    public void Every_wave_has_its_reward()
    {
        var locations = Assets.Load<LocationsConfig>(GameTables.Locations);
        // A land whose location is unknown or has no timeline needs no rewards, as the count falls
        // back to 0. More rewards than waves are allowed.
        Table<LandsConfig>(GameTables.Lands).Each(t => t.Lands)
            .Must(land => land.WaveRewards.Count >= (locations.GetLocation(land.LocationId)?.Timeline?.GetWaveData().Count ?? 0));
    }

    public void Every_location_has_a_facade() =>
        Locations.Must(l => Objects.Create(Assets.Load<Template>(l.LocationAssetReference.Address)).Get<LocationFacade>() is not null);

    /// <summary>
    /// Both list patterns need at least one wave, so an empty list fails. A single wave passes only
    /// if it is the skipped one and the boss wave at once.
    /// </summary>
    public void A_timeline_has_one_to_four_waves_and_ends_with_the_boss_wave() => WithWaves
        .Must(t => t.GetWaveData() is [{ EndTime: 0, NeedSkip: true }, ..] and [.., { WaveType: WaveType.Boss }] and { Count: <= 4 })
        .Must(t => !t.GetWaveData().Skip(1).Any(wave => wave.NeedSkip));

    /// <summary>
    /// Points alternate between setting off and stopping, with the stops at odd indexes. Two
    /// pickables therefore need four points (go, stop, go, stop) and two splines. The "is var
    /// times" part only names the sequence and cannot fail.
    /// </summary>
    public void An_escort_has_a_road_supplies_and_a_stop_for_each_leg() => Table<EscortModeConfig>(GameTables.Escort).Each(t => t.Missions)
        .Must(mission => Find(mission).GameModeType == GameModeType.Escort)
        .Must(mission => Find(mission).Timeline!.GetCargoData() is [{ StartTime: 0 }, ..] points
            && points.Select(point => point.IsStop).SequenceEqual(points.Select((_, i) => i % 2 == 1))
            && points.Select(point => point.StartTime) is var times && Rises(times) && points.Count == 2 * mission.Pickables.Count)
        .Must(mission => Objects.Create(Assets.Load<Template>(Find(mission).LocationAssetReference.Address)).Require<CargoPath>().Splines.Count
            == mission.Pickables.Count);

    public void The_boss_comes_last_and_no_clip_is_too_short()
    {
        // Last by start is not enough: a minion clip that starts before the boss but ends after it
        // fails too.
        WithWaves.Must(t => InOrder(t) is [.., BossSpawnElement boss] && InOrder(t).All(element => element.EndTime <= boss.EndTime));
        // The gap counts on both sides. With a wave that ends at 60, a boss at 59.95 or 60.05
        // fails and one at 60.2 passes.
        Timelines.Must(t => t.GetSpawnData().All(clip => clip.EndTime - clip.StartTime >= Moment))
        .Must(t => t.GetSpawnData().Where(clip => clip.Type == SpawnType.Boss)
            .All(boss => t.GetWaveData().All(wave => Math.Abs(boss.StartTime - wave.EndTime) >= Moment)));
    }

    /// <summary>
    /// The ends are compared with their own sorted copy. Equal ends pass, while clips that start at
    /// 1 and 2 and end at 9 and 5 fail.
    /// </summary>
    public void Clips_end_in_the_order_in_which_they_start_so_that_a_save_can_count_them() => Timelines
        .Must(t => InOrder(t).OfType<EnemySpawnElement>().Select(clip => clip.EndTime) is var ends && ends.SequenceEqual(ends.Order()));

    public void Bursts_are_small() => Timelines.Each(t => t.GetSpawnData())
        .Must(clip => clip.Settings is not BurstSpawnData { EnemiesCount: > 5 });

    /// <summary>
    /// Other kinds of clip, and flows with NeedMaintain set, pass at once. Over two seconds 30
    /// enemies pass and 31 fail.
    /// </summary>
    public void Where_nothing_limits_them_no_more_than_fifteen_come_a_second() => Timelines.Each(t => t.GetSpawnData())
        .Must(clip => clip.Settings is not ContinuousSpawnData { NeedMaintain: false } flow || flow.SpawnCount <= 15 * flow.TimeToSpawn);

    /// <summary>
    /// A crowd begins at seven. An enemy without a config compares as null and fails if its clip is
    /// a crowd.
    /// </summary>
    public void Only_minions_come_in_crowds() => Timelines.Each(t => t.GetSpawnData())
        .Must(clip => clip.Settings is not ContinuousSpawnData { SpawnCount: > 6 }
            || ConfigOf(clip)?.UnitType == EnemyUnitType.Minion);

    public void Every_enemy_exists_in_its_tier_and_only_boss_clips_bring_bosses() =>
        Timelines.Each(t => t.GetSpawnData()).Must(clip => TiersFor(clip).Contains(clip.TierType));

    static Location Find(EscortMission mission) => Assets.Load<LocationsConfig>(GameTables.Locations).GetLocation(mission.LocationId)!;

    static IConfigStatsProvider? ConfigOf(SpawnData clip) => Assets.Load<EnemyCollectionConfig>(GameEnemies.Collection.Address)
        .TypeConfigPairs.Find(pair => pair.Type == clip.EnemyType)?.Config;

    /// <summary>
    /// The kind of config has to match the kind of clip. A boss in an ordinary clip, an ordinary
    /// enemy in a boss clip or an enemy without a config gets no tiers, so the rule that asks
    /// Contains fails.
    /// </summary>
    static IEnumerable<TierType> TiersFor(SpawnData clip) => ConfigOf(clip) switch
    {
        BossStatsConfigProvider boss when clip.Type == SpawnType.Boss => boss.Config.TierStatsList.Select(entry => entry.Tier),
        EnemyStatsConfigProvider enemy when clip.Type != SpawnType.Boss => enemy.Config.TierStatsList.Select(entry => entry.Tier),
        _ => [],
    };

    /// <summary>
    /// Of two elements that start together, the one that ends later comes later, which lets a boss
    /// clip stand last beside a shorter one with the same start.
    /// </summary>
    static List<ISpawnElement> InOrder(TimelineConfig timeline) =>
    [
        .. timeline.GetSpawnData().ToSpawnElements(timeline.TimelineSource).Concat(timeline.GetWaveData().ToSpawnElements())
            .OrderBy(element => element.StartTime).ThenBy(element => element.EndTime),
    ];
}
