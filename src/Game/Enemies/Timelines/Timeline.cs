namespace Game;

/// <summary>The tracks of a timeline as a designer writes them.</summary>
[Shared]
public class Timeline
{
    public List<SpawnClip> Enemies = [];
    public List<CameraClip> Camera = [];

    public List<SpawnData> GetSpawnData(float offset = 0) => [.. Enemies.Select(clip => new SpawnData
    {
        Type = clip.Spawn.Type,
        EnemyType = clip.Enemy,
        TierType = clip.Tier,
        StartTime = clip.Start + offset,
        EndTime = clip.End + offset,
        DataJson = CompactJson.Write(clip.Spawn),
    })];

    public List<ActionData> GetActionData(float offset = 0) => [.. Camera.Select(clip => new ActionData
    {
        Start = clip.Start + offset,
        End = clip.End + offset,
        Type = clip.Action.Type,
        DataJson = clip.Action.ToJsonAction(),
    })];
}

public sealed record SpawnClip(double Start, double End, ConcreteEnemyType Enemy, ISpawnSettings Spawn, TierType Tier = TierType.Tier1);

public sealed record CameraClip(float Start, float End, IConcreteActionData Action);

/// <summary>One wave, which many timelines may share. Its times count from its own start.</summary>
[Shared]
public sealed class TimelineChunkConfig : Timeline
{
    /// <summary>Seconds; it lasts longer when its clips do.</summary>
    public float LeastDuration;
    public WaveType WaveType;

    public float Duration => Enemies.Select(clip => (float)clip.End).Concat(Camera.Select(clip => clip.End)).Append(LeastDuration).Max();
}
