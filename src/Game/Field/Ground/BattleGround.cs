using ActionKit;

namespace Game;

/// <summary>What all grounds share: their cells, and the arena that closes on a boss fight.</summary>
public abstract class BattleGround : Script, IBattleGround
{
    (bool IsSet, Boundary Arena) bossBorder;

    [field: Authored] public float GroundHeight { get; set; }
    [field: Authored] public ILocationPositions LocationPositions { get; set; } = null!;

    public IPointSelector EnemyPointSelector => LocationPositions.EnemyPointSelector;
    public IPointSelector BossPointSelector => LocationPositions.BossPointSelector;

    /// <summary>Where the robot can walk: all the cells, or those of the arena. None where nothing stops it.</summary>
    public Bounds? OpenGround => (bossBorder.IsSet ? bossBorder.Arena : Cells) is { } cells
        ? Bounds.Between(new(cells.XMin, GroundHeight, cells.YMin), new(cells.XMax + 1, GroundHeight, cells.YMax + 1))
        : null;

    /// <summary>From the first to the last; none for a ground without an end.</summary>
    protected abstract Boundary? Cells { get; }

    public Vector3 GetAnchoredPosition(Vector3 position) => position + Cell.Anchor;

    public bool IsInsideLocation(Cell cell) => Cells?.IsInside(cell.X, cell.Y) != false && IsInsideBossBoundary(cell);
    public bool IsInsideBossBoundary(Cell cell) => !bossBorder.IsSet || bossBorder.Arena.IsInside(cell.X, cell.Y);

    public void SetBossBorder(Boundary arena) => SetBorder((true, arena));
    public void RemoveBossBorder() => SetBorder((false, bossBorder.Arena));
    public (bool IsSet, Boundary Arena) GetBossBorder() => bossBorder;

    protected override void OnCreated()
    {
        LocationPositions.Initialize(this);
        SetBorder(bossBorder);
    }

    void SetBorder((bool, Boundary) border)
    {
        bossBorder = border;
        Get<Terrain>()?.Area = OpenGround;
    }
}
