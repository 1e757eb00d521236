namespace Game;

/// <summary>A question about the state of a battle.</summary>
public interface ICondition
{
    void Initialize(EnemySpawnContext context);
    bool IsSatisfied();
}

/// <summary>True while no enemy lives.</summary>
public sealed class EnemiesDeadCondition : ICondition
{
    EnemySpawnContext context = null!;

    public void Initialize(EnemySpawnContext context) => this.context = context;
    public bool IsSatisfied() => !context.HasEnemies;
}

/// <summary>Always true.</summary>
public sealed class NoneCondition : ICondition
{
    public void Initialize(EnemySpawnContext context) { }
    public bool IsSatisfied() => true;
}
