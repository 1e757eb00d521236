namespace Game;

/// <summary>Spawns whenever its condition holds.</summary>
public sealed class EnemySpawnElement(ISpawnCondition condition, ISpawnStrategy strategy, float startTime, float endTime) : ISpawnElement
{
    public float StartTime => startTime;
    public float EndTime => endTime;
    public bool IsEntered { get; private set; }
    public bool CanTick => true;
    public ISpawnStrategy Strategy => strategy;
    public bool HasBegun { get; private set; }

    /// <summary>Its first enemies come with its first tick, a frame after the clock has reached it.</summary>
    public bool MustBeMet => !HasBegun;

    public void Initialize(EnemySpawnContext context)
    {
        strategy.Initialize(context);
        condition.Initialize(context);
    }

    /// <summary>Takes up its beat where a saved battle left it: what it had spawned by then is in the save.</summary>
    /// <param name="now">From where the clock goes on: it may be a little earlier.</param>
    public void Resume(float clockAtSave, float now)
    {
        HasBegun = true;
        float reached = MathF.Min(clockAtSave, endTime);
        condition.Resume(reached - startTime);
        condition.Tick(now - reached);
    }

    /// <summary>Its first enemies are there already, and the next ones take their time.</summary>
    public void SkipFirst() => Resume(startTime, startTime);

    public bool TryEnter() => IsEntered = true;

    public void Tick(float step)
    {
        HasBegun = true;
        condition.Tick(step);
        if (condition.IsSatisfied()) strategy.Spawn();
    }
}
