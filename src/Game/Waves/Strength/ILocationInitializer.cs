namespace Game;

/// <summary>Gives whatever has just been spawned the numbers that it has in this battle.</summary>
public interface ILocationInitializer
{
    void InitializeEnemy(SceneObject enemy, ConcreteEnemyType type, TierType tier);
    void InitializeBoss(SceneObject boss, ConcreteEnemyType type, TierType tier);
    [Dormant] void InitializeHazard(SceneObject hazard, ConcreteEnemyType type, TierType tier);
}
