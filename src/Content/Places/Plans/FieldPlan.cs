using Game;
using static Content.Rig;

namespace Content;

/// <summary>What stands on a field, or on a piece of one. Tests hold every plan to its <see cref="NarrowestGap"/>.</summary>
public sealed class FieldPlan
{
    /// <summary>Between two obstacles, and between one and the field's edge: the largest walker fits through with room to spare.</summary>
    public const float NarrowestGap = 3;

    /// <summary>Kept between a grave and an obstacle: nobody rises nearer to one than that.</summary>
    const float GraveRoom = IPointSelector.DetectRadius + 0.3f;

    /// <summary>How three breakables stand together.</summary>
    static readonly Spot[] Heap = [(0, 0.3f, 10), (1, -0.25f, 50, 0.85f), (-0.7f, -0.6f, -30, 0.75f)];

    readonly List<(ObstacleKind Kind, Spot Spot)> obstacles = [];
    readonly List<(BreakableKind Kind, Spot Spot)> breakables = [];
    readonly List<(Mesh Mesh, Spot Spot)> ornaments = [];
    readonly List<Spot> graves = [];

    public IReadOnlyList<(ObstacleKind Kind, Spot Spot)> Obstacles => obstacles;

    /// <summary>Where there are any, enemies rise from them and nowhere else.</summary>
    public IReadOnlyList<Spot> Graves => graves;

    public FieldPlan Put(ObstacleKind kind, params Spot[] spots)
    {
        obstacles.AddRange(spots.Select(spot => (kind, spot)));
        return this;
    }

    /// <summary>A heap of three at each spot.</summary>
    public FieldPlan Put(BreakableKind kind, params Spot[] spots)
    {
        foreach (var spot in spots) breakables.AddRange(Heap.Select(one => (kind, Shifted(one, spot.Point))));
        return this;
    }

    /// <summary>Something so thin or so low that nobody minds walking through it.</summary>
    public FieldPlan Put(Mesh ornament, params Spot[] spots)
    {
        ornaments.AddRange(spots.Select(spot => (ornament, spot)));
        return this;
    }

    /// <summary>Leaves out those that the obstacles put so far have no room for.</summary>
    public FieldPlan Bury(IEnumerable<Spot> spots)
    {
        graves.AddRange(spots.Where(spot => RoomAt(spot.Point) > GraveRoom));
        return this;
    }

    /// <summary>Another plan: this one, turned half round.</summary>
    public FieldPlan HalfTurned()
    {
        var turned = new FieldPlan();
        turned.obstacles.AddRange(obstacles.Select(one => (one.Kind, HalfTurned(one.Spot))));
        turned.breakables.AddRange(breakables.Select(one => (one.Kind, HalfTurned(one.Spot))));
        turned.ornaments.AddRange(ornaments.Select(one => (one.Mesh, HalfTurned(one.Spot))));
        turned.graves.AddRange(graves.Select(HalfTurned));
        return turned;
    }

    /// <summary>Where the obstacles and ornaments with that mesh stand.</summary>
    public IEnumerable<Spot> SpotsOf(Mesh mesh) => obstacles.Select(one => (one.Kind.Mesh, one.Spot)).Concat(ornaments)
        .Where(one => one.Mesh == mesh).Select(one => one.Spot);

    /// <summary>The distance to the nearest obstacle.</summary>
    public float RoomAt(Vector2 point) => obstacles.Select(one => one.Kind.Distance(one.Spot, point)).Append(float.MaxValue).Min();

    /// <summary>The cells whose middles are nearer than that to an obstacle. The plan's middle lies on a corner of cells.</summary>
    public IBlockShape CellsWithin(float distance) => new MultiShapeComposite(
    [
        .. from one in obstacles
           let middle = Cell.At(one.Spot.Point.OnGround)
           let reach = 1 + Maths.CeilToInt(distance + one.Kind.Half.Length() * one.Spot.Scale)
           from offset in new RectangleBlockShape(2 * reach + 1, 2 * reach + 1).BlockPositions
           let cell = middle + offset
           where one.Kind.Distance(one.Spot, new Vector2(cell.X, cell.Y) + Cell.Anchor.XZ) < distance
           select new LocatedShape(cell, new PointBlockShape()),
    ]);

    public SceneObject Build() => Objects.New("Plan")
        .Holding([.. obstacles.Select(one => one.Spot.Place(one.Kind.Build()))])
        .Holding([.. breakables.Select(one => one.Spot.Place(one.Kind.Build()))])
        .Holding([.. ornaments.Select(one => one.Spot.Place(Part("Ornament", one.Mesh)))]);

    static Spot HalfTurned(Spot spot) => spot with { X = -spot.X, Z = -spot.Z, Yaw = spot.Yaw + 180 };
    static Spot Shifted(Spot spot, Vector2 by) => spot with { X = spot.X + by.X, Z = spot.Z + by.Y };
}
