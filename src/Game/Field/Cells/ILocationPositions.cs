namespace Game;

/// <summary>Which cells of a location can be used, and who chooses among them.</summary>
public interface ILocationPositions
{
    IPointSelector EnemyPointSelector { get; }
    IPointSelector BossPointSelector { get; }

    void Initialize(IBattleGround ground);
    bool CanSpawn(Cell cell);
}
