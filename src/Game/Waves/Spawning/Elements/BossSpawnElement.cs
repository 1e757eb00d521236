namespace Game;

/// <summary>Clears the field, brings the boss, and holds the timeline for as long as it lives.</summary>
public sealed class BossSpawnElement(ISpawnStrategy strategy, float startTime, ISpawnElement? additional)
    : ISpawnElement, IAlwaysTickableSpawnElement
{
    /// <summary>Seconds of battle time that pass after the boss's death.</summary>
    const float Duration = 0.5f;

    EnemySpawnContext context = null!;

    public float StartTime => startTime;
    public float EndTime => startTime + Duration;
    public bool IsEntered { get; private set; }
    public bool CanTick => !context.HasBoss;
    public ISpawnStrategy Strategy => strategy;

    /// <summary>It outlasts its boss by a moment.</summary>
    public bool IsSpent => IsEntered && CanTick;

    /// <summary>Brings the enemies that keep coming during the fight.</summary>
    public ISpawnElement? Additional => additional;

    public void Initialize(EnemySpawnContext context)
    {
        this.context = context;
        strategy.Initialize(context);
        additional?.Initialize(context);
    }

    public bool TryEnter()
    {
        if (IsEntered) return true;

        // In a continued boss fight, those on the field are the boss's own helpers.
        bool goesOn = context.WaitingBosses.Count > 0;
        if (!goesOn && !context.HeraldBoss()) return false;
        if (goesOn && additional is EnemySpawnElement helpers) helpers.SkipFirst();
        IsEntered = true;
        strategy.Spawn();
        return true;
    }

    public void ForceTick(float step)
    {
        if (context.HasBoss) additional?.Tick(step);
    }

    public void Tick(float step) { }
}
