namespace Game;

/// <summary>
/// A stretch of a wave, from the end of the one before. All its clips end with it, so they end in the order in which they start:
/// a saved battle remembers only how many are over.
/// </summary>
public sealed class WavePhase
{
    /// <summary>Seconds from the start of the wave.</summary>
    public double Until;

    public List<SpawnGroup> Groups = [];

    public IEnumerable<SpawnClip> ToClips(double start) =>
        Groups.Select(group => new SpawnClip(group.At ?? start, Until, group.Enemy, group.Settings, group.Tier));
}

/// <summary>Enemies of one kind that come together in a <see cref="WavePhase"/>, once or again and again.</summary>
public sealed class SpawnGroup
{
    /// <summary>Seconds: longer than any phase.</summary>
    const float Never = 3600;

    public ConcreteEnemyType Enemy;
    public TierType Tier = TierType.Tier1;
    public int Count = 1;

    /// <summary>Seconds from the start of the wave; none for the start of the phase.</summary>
    public double? At;

    /// <summary>Seconds until they come again, the last time as the phase ends at the latest.</summary>
    public float Every = Never;

    /// <summary>They stay away while this many of the kind live, of whatever tier.</summary>
    public int? UpTo;

    /// <summary>The sides from which they come, each time from the next; none for the way that is usual in the location.</summary>
    public SpawnFront[] From = [];

    public ContinuousSpawnData Settings => new()
    {
        SpawnCount = Count, TimeToSpawn = Every, NeedMaintain = UpTo is not null, MaintainCount = UpTo ?? 0, Fronts = From,
    };
}
