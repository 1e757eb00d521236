using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Stops a battle's timeline until it is disposed of, and every other hold on that timeline too.</summary>
public sealed class TimelineHold : IDisposable
{
    static readonly ConditionalWeakTable<EnemySpawnContext, HashSet<TimelineHold>> holds = new();

    readonly EnemySpawnContext timeline;

    public TimelineHold(EnemySpawnContext timeline)
    {
        this.timeline = timeline;
        holds.GetOrCreateValue(timeline).Add(this);
        timeline.ForcePause();
    }

    public void Dispose()
    {
        var others = holds.GetOrCreateValue(timeline);
        if (others.Remove(this) && others.Count == 0) timeline.ForceUnpause();
    }
}
