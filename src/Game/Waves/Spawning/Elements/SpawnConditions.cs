namespace Game;

/// <summary>When an element spawns.</summary>
public interface ISpawnCondition
{
    void Initialize(EnemySpawnContext context);
    void Tick(float step);

    /// <summary>Asking may use up what made it true.</summary>
    bool IsSatisfied();

    /// <summary>For a continued battle: the element had been running for so long when it was saved.</summary>
    void Resume(float secondsRun) { }
}

/// <summary>True at once, and then once for every interval that has passed, also for one that ends together with its element.</summary>
public sealed class ElapsedTimeSpawnCondition(ITimeToSpawnSource source) : ISpawnCondition
{
    /// <summary>Seconds by which times that were written as equal may differ.</summary>
    const double Rounding = 0.001;

    double elapsed = source.CurrentTimeToSpawn;

    public void Initialize(EnemySpawnContext context) => source.Initialize(context);
    public void Tick(float step) => elapsed += step;

    public bool IsSatisfied()
    {
        if (elapsed < source.CurrentTimeToSpawn - Rounding) return false;
        elapsed -= source.CurrentTimeToSpawn;
        source.UpdateTimeToSpawn();
        return true;
    }

    public void Resume(float secondsRun)
    {
        source.UpdateTimeToSpawn();
        elapsed = source.CurrentTimeToSpawn > 0 ? (secondsRun + Rounding) % source.CurrentTimeToSpawn - Rounding : 0;
    }
}

/// <summary>True while too few of a kind are alive.</summary>
public sealed class MaintainMinEnemyTypeCountSpawnCondition(ConcreteEnemyType type, int minCount) : ISpawnCondition
{
    EnemySpawnContext context = null!;

    public void Initialize(EnemySpawnContext context) => this.context = context;
    public void Tick(float step) { }
    public bool IsSatisfied() => context.EntityCounter.CountByType(type) < minCount;
}

/// <summary>True when all are; those after the first false one are not asked.</summary>
public sealed class MultipleSpawnCondition(params ISpawnCondition[] conditions) : ISpawnCondition
{
    public void Initialize(EnemySpawnContext context)
    {
        foreach (var condition in conditions) condition.Initialize(context);
    }

    public void Tick(float step)
    {
        foreach (var condition in conditions) condition.Tick(step);
    }

    public bool IsSatisfied() => Array.TrueForAll(conditions, condition => condition.IsSatisfied());

    public void Resume(float secondsRun)
    {
        foreach (var condition in conditions) condition.Resume(secondsRun);
    }
}
