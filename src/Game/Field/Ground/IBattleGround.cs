namespace Game;

/// <summary>The ground on which a battle is fought.</summary>
public interface IBattleGround
{
    float GroundHeight { get; }
    IPointSelector EnemyPointSelector { get; }
    IPointSelector BossPointSelector { get; }
    ILocationPositions LocationPositions { get; }

    /// <summary>Moves the corner of a cell to its centre.</summary>
    Vector3 GetAnchoredPosition(Vector3 position);

    /// <summary>During a boss fight, only the cells of the arena are.</summary>
    bool IsInsideLocation(Cell cell);

    void SetBossBorder(Boundary arena);
    void RemoveBossBorder();
}
