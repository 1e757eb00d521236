using Game;
using static Content.Rig;

namespace Content;

/// <summary>A room without its inhabitants. A gap in its floor is an abyss: nobody walks over it, but shots fly.</summary>
sealed class RoomShell(RoomLook look)
{
    /// <summary>How far the walls that stop everybody reach into the room and out of it: thick enough for any blow.</summary>
    const float WallInside = 0.5f, WallOutside = 0.8f;

    const float WallHeight = 12;

    static readonly Material Flat = new() { Outline = false, CastsShadow = false };

    // Rooms of one kind share their meshes, which are made when the first is built.
    readonly Lazy<Masonry> masonry = new(() => new(look));

    /// <summary>Its root stands at the south-west corner; all that the lamps light is under "Middle".</summary>
    /// <param name="passage">What stands in a doorway that leads somewhere, about the middle of its edge, with its outside at +z.</param>
    public SceneObject Build(Func<SceneObject> passage)
    {
        var outline = new RoomOutline { Plan = look.Plan };
        var middle = Objects.New("Middle").At(look.Half.X, 0, look.Half.Y).Holding(
            Part("Floor", masonry.Value.Floor, Flat), Part("Rock", masonry.Value.Rock, Flat), Part("Walls", masonry.Value.Walls),
            look.Furniture.Build(), Barriers());
        foreach (var doorway in look.Plan.Doorways)
        {
            var wall = Part("Wall", masonry.Value.PieceFor(doorway)).OnLayer(GameLayers.Wall).With(Barrier(RoomPlan.CellSize));
            var open = passage().Inactive();
            middle.Holding(At(doorway, open), At(doorway, wall));
            outline.Doorways.Add((open, wall));
        }
        return Objects.New(look.Name).Holding(middle).With(outline);
    }

    /// <summary>Along x, about an edge whose outside is +z.</summary>
    public static BoxCollider Barrier(float length) => new()
    {
        Size = new(length, WallHeight, WallInside + WallOutside), Centre = new(0, WallHeight / 2, (WallOutside - WallInside) / 2),
    };

    SceneObject At(Doorway edge, SceneObject piece)
    {
        piece.Transform.LocalPosition = look.PlaceOf(edge);
        return piece.Turned(0, edge.Yaw, 0);
    }

    /// <summary>Walls all round, doorways apart, and what keeps everybody out of the abysses.</summary>
    SceneObject Barriers() => Objects.New("Barriers")
        .Holding(RoomPlan.Sides.SelectMany(WallsAlong)).Holding(Enumerable.Range(0, look.Plan.Size.Y).SelectMany(Abysses));

    IEnumerable<SceneObject> WallsAlong(Cell way)
    {
        var (size, isAlongX) = (look.Plan.Size, way.X == 0);
        int last = way is { X: < 0 } or { Y: < 0 } ? 0 : isAlongX ? size.Y - 1 : size.X - 1;
        foreach (var (first, end) in Runs(isAlongX ? size.X : size.Y, i => !look.Plan.Doorways.Contains(EdgeAt(i))))
        {
            var wall = At(EdgeAt(first), Objects.New("Wall").OnLayer(GameLayers.Wall).With(Barrier((end - first + 1) * RoomPlan.CellSize)));
            wall.Transform.LocalPosition = (look.PlaceOf(EdgeAt(first)) + look.PlaceOf(EdgeAt(end))) / 2;
            yield return wall;
        }

        Doorway EdgeAt(int i) => new(isAlongX ? new(i, last) : new(last, i), way);
    }

    IEnumerable<SceneObject> Abysses(int row)
    {
        foreach (var (first, end) in Runs(look.Plan.Size.X, x => !look.Plan.Has(new(x, row))))
        {
            var size = new Vector3((end - first + 1) * RoomPlan.CellSize, 2 * WallHeight, RoomPlan.CellSize);
            var abyss = Objects.New("Abyss").OnLayer(GameLayers.Obstacle).With(new BoxCollider { Size = size });
            abyss.Transform.LocalPosition = ((look.MiddleOf(new(first, row)) + look.MiddleOf(new(end, row))) / 2).OnGround;
            yield return abyss;
        }
    }

    /// <summary>The first and the last of each unbroken run of numbers that suit.</summary>
    static IEnumerable<(int First, int Last)> Runs(int count, Predicate<int> suits)
    {
        for (int first = 0; first < count; first++)
        {
            if (!suits(first)) continue;
            int last = first;
            while (last + 1 < count && suits(last + 1)) last++;
            yield return (first, last);
            first = last;
        }
    }
}
