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

    public void Dispose()
    {
        if (timeline.Holds.Remove(this) && timeline.Holds.Count == 0) timeline.ForceUnpause();
    }
}
