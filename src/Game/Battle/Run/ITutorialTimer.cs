namespace Game;

/// <summary>The clock that lessons go by.</summary>
public interface ITutorialTimer : IDisposable
{
    /// <summary>With the seconds that have passed, and those at which the battle ends.</summary>
    Signal<float, float> OnTimerTicked { get; }

    void Initialize();
}

/// <summary>The battle's clock, which stands still with the battle and while a boss lives.</summary>
public sealed class EnemySpawnContextTimer(EnemySpawnContext spawnContext) : ITutorialTimer
{
    public Signal<float, float> OnTimerTicked { get; } = new();

    public void Initialize() => spawnContext.OnTimerTicked.Add(Tick);
    public void Dispose() => spawnContext.OnTimerTicked.Remove(Tick);

    void Tick(float elapsed, float end) => OnTimerTicked.Raise(elapsed, end);
}
