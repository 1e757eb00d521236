using Game;
using static Content.Rig;

namespace Content;

/// <summary>
/// The masonry of a room, which hangs in the dark on a block of rock. The wall at the back is high; those in front are low enough to
/// look over. A gap in the floor is an abyss: nobody walks over it, but shots fly.
/// </summary>
sealed class RoomShell(RoomLook look)
{
    /// <summary>Into the room and out of it: thick enough for any blow.</summary>
    const float WallInside = 0.5f, WallOutside = 0.8f, WallHeight = 12;

    /// <summary>How far down the rock is seen.</summary>
    const float RockDepth = 9;

    static readonly Cell[] Ways = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
    static readonly Material Flat = new() { Outline = false, CastsShadow = false };

    readonly Lazy<Mesh> floor = new(() => look.Ground(new Floor(look.Palette, look.Half, look.Furniture, Colour.Hex(0x3A3F66)), look).BuildOn(m =>
    {
        foreach (var cell in look.Plan.Cells)
            for (int i = 0; i < 4; i++)
                m.Quad(look.Palette.Ground, (MiddleOf(look, cell) + new Vector2(i % 2 * 2 - 1, i / 2 * 2 - 1)).OnGround, new(2));
    }));

    readonly Lazy<Mesh> rock = new(() => Mesh(m => m.Washed(
        at => Colour.Lerp(Colour.White, Colour.Hex(0x05060F), Maths.InverseLerp(0, -RockDepth, at.Y)),
        () => Rock(m, look))));

    readonly Lazy<Mesh> walls = new(() => Mesh(m =>
    {
        foreach (var (cell, way) in EdgesOf(look.Plan))
            if (!look.Plan.Doorways.Contains(new(cell, way)))
                m.In(EdgeOf(look, cell, way), new(0, YawOf(way), 0), () => Masonry.Wall(m, look.Palette, way,
                    isLow: !look.HasWalls || IsAbyss(look.Plan, cell + way), hasBanner: cell.X % 2 == 1));
        Posts(m, look);
    }));

    readonly Dictionary<Cell, Mesh> plugs = [];

    /// <summary>The room without its inhabitants. Its root stands at the south-west corner.</summary>
    public SceneObject Build(Func<Doorway, SceneObject> passage)
    {
        var outline = new RoomOutline { Plan = look.Plan };
        var middle = Objects.New("Middle").At(look.Half.X, 0, look.Half.Y).Holding(
            Part("Floor", floor.Value, Flat), Part("Rock", rock.Value, Flat), Part("Walls", walls.Value), look.Furniture.Build());
        foreach (var doorway in look.Plan.Doorways)
        {
            var (open, wall) = (Turned(passage(doorway), doorway).Inactive(), Turned(Plug(doorway.Way), doorway));
            middle.Holding(open, wall);
            outline.Doorways.Add((open, wall));
        }
        return Objects.New(look.Name).Holding(middle.Holding(Bounds())).With(outline);
    }

    static Vector2 MiddleOf(RoomLook look, Cell cell) => new Vector2(cell.X + 0.5f, cell.Y + 0.5f) * RoomPlan.CellSize - look.Half;

    /// <summary>The middle of a cell's edge on the ground.</summary>
    static Vector3 EdgeOf(RoomLook look, Cell cell, Cell way) =>
        (MiddleOf(look, cell) + new Vector2(way.X, way.Y) * RoomPlan.CellSize / 2).OnGround;

    static float YawOf(Cell way) => new Vector3(way.X, 0, way.Y).Yaw;

    static bool IsAbyss(RoomPlan plan, Cell cell) =>
        !plan.Has(cell) && cell.X >= 0 && cell.Y >= 0 && cell.X < plan.Size.X && cell.Y < plan.Size.Y;

    static IEnumerable<(Cell Cell, Cell Way)> EdgesOf(RoomPlan plan) =>
        from cell in plan.Cells from way in Ways where !plan.Has(cell + way) select (cell, way);

    static void Rock(MeshBuilder m, RoomLook look)
    {
        foreach (var cell in look.Plan.Cells)
        {
            var at = MiddleOf(look, cell);
            // Courses that recede, so that the block hangs rather than stands.
            for (int course = 0; course < 3; course++)
                m.Block(new Paint(Colour.Hex(look.Palette.Beyond), Outlined: false),
                    new(at.X, -0.03f - RockDepth * (course + 0.5f) / 3, at.Y),
                    new(RoomPlan.CellSize, RockDepth / 3, RoomPlan.CellSize));
        }
    }

    /// <summary>A post wherever the wall turns.</summary>
    static void Posts(MeshBuilder m, RoomLook look)
    {
        for (int x = 0; x <= look.Plan.Size.X; x++)
        {
            for (int y = 0; y <= look.Plan.Size.Y; y++)
            {
                Cell[] round = [new(x, y), new(x - 1, y), new(x - 1, y - 1), new(x, y - 1)];
                int floors = round.Count(look.Plan.Has);
                if (floors is not (1 or 3)) continue;

                // Inside an outer corner, and across from an inner one.
                int index = floors == 1 ? Array.FindIndex(round, look.Plan.Has) : (Array.FindIndex(round, cell => !look.Plan.Has(cell)) + 2) % 4;
                var inwards = MiddleOf(look, round[index]) - (new Vector2(x, y) * RoomPlan.CellSize - look.Half);
                var at = new Vector2(x, y) * RoomPlan.CellSize - look.Half + inwards.Normalized * 0.36f;
                m.In(at.OnGround, default, () => Masonry.Post(m, look.Palette, HeightOfPost(look, isOuter: floors == 1, isBehind: inwards.Y < 0)));
            }
        }
    }

    /// <summary>A piece of wall for a doorway that leads nowhere.</summary>
    SceneObject Plug(Cell way)
    {
        if (!plugs.TryGetValue(way, out var plug)) plugs[way] = plug = Mesh(m => Masonry.Wall(m, look.Palette, way, isLow: !look.HasWalls));
        return Part("Plug", plug).OnLayer(GameLayers.Wall).With(WallBox(RoomPlan.CellSize));
    }

    static float HeightOfPost(RoomLook look, bool isOuter, bool isBehind) =>
        !look.HasWalls || !isOuter ? Masonry.Kerb : isBehind ? Masonry.High : Masonry.Middle;

    SceneObject Turned(SceneObject piece, Doorway doorway)
    {
        piece.Transform.LocalPosition = EdgeOf(look, doorway.Cell, doorway.Way);
        return piece.Turned(0, YawOf(doorway.Way), 0);
    }

    /// <summary>What keeps everybody in, doorways apart.</summary>
    SceneObject Bounds()
    {
        var bounds = Objects.New("Bounds");
        foreach (var way in Ways)
        {
            bool isAlongX = way.X == 0;
            int length = isAlongX ? look.Plan.Size.X : look.Plan.Size.Y;
            int last = isAlongX ? (way.Y > 0 ? look.Plan.Size.Y - 1 : 0) : way.X > 0 ? look.Plan.Size.X - 1 : 0;
            foreach (var (start, end) in Runs(length, i => !look.Plan.Doorways.Contains(new(CellAt(i), way))))
            {
                var middle = (EdgeOf(look, CellAt(start), way) + EdgeOf(look, CellAt(end), way)) / 2;
                var wall = Objects.New("Wall").OnLayer(GameLayers.Wall).With(WallBox((end - start + 1) * RoomPlan.CellSize));
                wall.Transform.LocalPosition = middle;
                bounds.Holding(wall.Turned(0, YawOf(way), 0));
            }

            Cell CellAt(int i) => isAlongX ? new(i, last) : new(last, i);
        }
        for (int y = 0; y < look.Plan.Size.Y; y++)
        {
            foreach (var (start, end) in Runs(look.Plan.Size.X, x => !look.Plan.Has(new(x, y))))
            {
                var (from, to) = (MiddleOf(look, new(start, y)), MiddleOf(look, new(end, y)));
                var size = new Vector3(to.X - from.X + RoomPlan.CellSize, 2 * WallHeight, RoomPlan.CellSize);
                var abyss = Objects.New("Abyss").OnLayer(GameLayers.Obstacle).With(new BoxCollider { Size = size });
                abyss.Transform.LocalPosition = ((from + to) / 2).OnGround;
                bounds.Holding(abyss);
            }
        }
        return bounds;
    }

    /// <summary>Along x, about an edge whose outside is +z.</summary>
    public static BoxCollider WallBox(float length) => new()
    {
        Size = new(length, WallHeight, WallInside + WallOutside), Centre = new(0, WallHeight / 2, (WallOutside - WallInside) / 2),
    };

    /// <summary>The first and last of each unbroken run of numbers that suit.</summary>
    static IEnumerable<(int Start, int End)> Runs(int count, Predicate<int> suits)
    {
        for (int start = 0; start < count; start++)
        {
            if (!suits(start)) continue;
            int end = start;
            while (end + 1 < count && suits(end + 1)) end++;
            yield return (start, end);
            start = end;
        }
    }
}
