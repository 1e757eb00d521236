namespace Game;

/// <summary>The clock that lessons go by.</summary>
public interface ITutorialTimer : IDisposable
{
    /// <summary>With the seconds that have passed, and those at which the battle ends.</summary>
    event Action<float, float>? OnTimerTicked;

    void Initialize();
}

/// <summary>The battle's clock, which stands still with the battle and while a boss lives.</summary>
public sealed class EnemySpawnContextTimer(EnemySpawnContext spawnContext) : ITutorialTimer
{
    public event Action<float, float>? OnTimerTicked;

    public void Initialize() => spawnContext.OnTimerTicked += Tick;
    public void Dispose() => spawnContext.OnTimerTicked -= Tick;

    void Tick(float elapsed, float end) => OnTimerTicked?.Invoke(elapsed, end);
}
