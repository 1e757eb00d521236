namespace Game;

/// <summary>The seconds between two spawns.</summary>
public interface ITimeToSpawnSource
{
    float CurrentTimeToSpawn { get; }

    void Initialize(EnemySpawnContext context);

    /// <summary>After every spawn.</summary>
    void UpdateTimeToSpawn();
}

public sealed class ConstTimeToSpawn(float interval) : ITimeToSpawnSource
{
    public float CurrentTimeToSpawn => interval;

    public void Initialize(EnemySpawnContext context) { }
    public void UpdateTimeToSpawn() { }
}

/// <summary>An interval divided by a rate that changes evenly over the whole battle.</summary>
[Dormant]
public sealed class RateTimeToSpawn(float interval, float startRate, float endRate) : ITimeToSpawnSource
{
    EnemySpawnContext context = null!;

    public float CurrentTimeToSpawn { get; private set; }

    public void Initialize(EnemySpawnContext context) => this.context = context;
    public void UpdateTimeToSpawn() => CurrentTimeToSpawn = interval / Maths.Lerp(startRate, endRate, context.Progress);
}
