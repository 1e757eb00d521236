/*
 * Holds a rectangle of cells and, while a boss border is set, narrows both the walkable ground and
 * the inside test to the arena. Each change of the border goes through SetBorder, which also hands
 * the resulting ground to the terrain, if there is one. The selectors come from the cell
 * positions, which are initialized with this location on creation.
 */
using ActionKit;

namespace Game;

/// <summary>A rectangle of ground.</summary>
public class TilemapLocation : Script, ILocation
{
    /// <summary>Its first and last cells.</summary>
    public int MinX, MaxX, MinZ, MaxZ;

    (bool IsSet, Boundary Arena) bossBorder;

    [field: Authored] public float GroundHeight { get; set; }
    [field: Authored] public ILocationPositions LocationPositions { get; set; } = null!;

    public IPointSelector EnemyPointSelector => LocationPositions.EnemyPointSelector;
    public IPointSelector BossPointSelector => LocationPositions.BossPointSelector;

    /// <summary>Where the robot can walk: all its cells, or those of the arena.</summary>
    public Bounds OpenGround
    {
        get
        {
            var cells = bossBorder.IsSet ? bossBorder.Arena : new(MinX, MinZ, MaxX, MaxZ);
            // The last cell counts in full, hence the 1: cells 0 to 9 reach from 0 to 10.
            return Bounds.Between(new(cells.XMin, GroundHeight, cells.YMin), new(cells.XMax + 1, GroundHeight, cells.YMax + 1));
        }
    }

    public Vector3 GetAnchoredPosition(Vector3 position) => position + Cell.Anchor;

    public bool IsInsideLocation(Cell cell) => new Boundary(MinX, MinZ, MaxX, MaxZ).IsInside(cell.X, cell.Y) && IsInsideBossBoundary(cell);
    public bool IsInsideBossBoundary(Cell cell) => !bossBorder.IsSet || bossBorder.Arena.IsInside(cell.X, cell.Y);

    public void SetBossBorder(Boundary arena) => SetBorder((true, arena));
    /// <summary>
    /// The old arena's numbers stay, but nothing here tests them while IsSet is false.
    /// </summary>
    public void RemoveBossBorder() => SetBorder((false, bossBorder.Arena));
    public (bool IsSet, Boundary Arena) GetBossBorder() => bossBorder;

    protected override void OnCreated()
    {
        LocationPositions.Initialize(this);
        // Leaves the border as it is, but gives the terrain its first area.
        SetBorder(bossBorder);
    }

    void SetBorder((bool, Boundary) border)
    {
        bossBorder = border;
        Get<Terrain>()?.Area = OpenGround;
    }
}
