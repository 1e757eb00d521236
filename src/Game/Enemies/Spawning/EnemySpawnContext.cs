namespace Game;

/// <summary>Runs a battle's timeline of enemies.</summary>
public sealed class EnemySpawnContext : Script
{
    /// <summary>A stage's time is over; enemies may still live.</summary>
    public event Action? OnStageEnded;
    public event Action? OnStageChanged;

    public EntityCounter EntityCounter { get; } = new();
    /// <summary>-1 before the first wave.</summary>
    public int CurrentStageIndex { get; set; } = -1;
    public bool HasEnemies => EntityCounter.Count > 0;

    public void NotifyStageEnding() => OnStageEnded?.Invoke();

    public void NotifyStageChanged()
    {
        CurrentStageIndex++;
        OnStageChanged?.Invoke();
    }
}
