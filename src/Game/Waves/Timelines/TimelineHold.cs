namespace Game;

/// <summary>Stops a battle's timeline until it is disposed of, and every other hold on that timeline too.</summary>
public sealed class TimelineHold : IDisposable
{
    readonly EnemySpawnContext timeline;

    public TimelineHold(EnemySpawnContext timeline)
    {
        this.timeline = timeline;
        timeline.Holds.Add(this);
        timeline.ForcePause();
    }

    /// <summary>It is the break between two waves: a battle saved meanwhile begins with it again.</summary>
    public bool IsBreak { get; init; }

    public void Dispose()
    {
        if (timeline.Holds.Remove(this) && timeline.Holds.Count == 0) timeline.ForceUnpause();
    }
}
