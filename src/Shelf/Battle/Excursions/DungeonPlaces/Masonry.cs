using Game;
using static Content.Rig;

namespace Content;

/// <summary>
/// What is seen of a room's building. It hangs in the dark on a block of rock; the wall at the back is high, and those in front are low
/// enough to look over.
/// </summary>
sealed class Masonry(RoomLook look)
{
    /// <summary>The wall at the back of a room.</summary>
    const float High = 2.3f;

    /// <summary>The walls at its sides.</summary>
    const float Middle = 1.1f;

    /// <summary>The wall that is looked over.</summary>
    const float Low = 0.55f;

    /// <summary>The kerb of an abyss.</summary>
    const float Kerb = 0.35f;

    const float Thickness = 0.5f;

    /// <summary>How far down the rock is seen: it fades in <see cref="RockCourses"/>.</summary>
    const float RockDepth = 9;

    const int RockCourses = 3;

    static readonly Colour Depths = Colour.Hex(0x05060F), FloorShade = Colour.Hex(0x3A3F66);

    readonly Dictionary<Cell, Mesh> pieces = [];

    public Mesh Floor { get; } = look.Ground(new Floor(look.Palette, look.Half, look.Furniture, FloorShade), look).BuildOn(m =>
    {
        // Four to a cell, because the light is sampled at their corners.
        foreach (var cell in look.Plan.Cells)
            for (int i = 0; i < 4; i++)
                m.Quad(look.Palette.Ground, (look.MiddleOf(cell) + new Vector2(i % 2 * 2 - 1, i / 2 * 2 - 1)).OnGround, new(2));
    });

    public Mesh Rock { get; } = Mesh(m => m.Washed(
        at => Colour.Lerp(Colour.White, Depths, Maths.InverseLerp(0, -RockDepth, at.Y)),
        () =>
        {
            const float Course = RockDepth / RockCourses;
            foreach (var edge in EdgesOf(look.Plan))
                m.In(look.PlaceOf(edge), new(0, edge.Yaw, 0), () =>
                {
                    for (int i = 0; i < RockCourses; i++)
                        m.Quad(look.Palette.Beyond, new(0, -Course * (i + 0.5f), 0), new(RoomPlan.CellSize, Course), new(90, 0, 0));
                });
        }));

    public Mesh Walls { get; } = Mesh(m =>
    {
        foreach (var edge in EdgesOf(look.Plan).Except(look.Plan.Doorways))
            m.In(look.PlaceOf(edge), new(0, edge.Yaw, 0), () => Wall(m, look, edge));
        Posts(m, look);
    });

    /// <summary>The wall that closes a doorway which leads nowhere, about the middle of its edge, with its outside at +z.</summary>
    public Mesh PieceFor(Doorway doorway)
    {
        if (!pieces.TryGetValue(doorway.Way, out var piece)) pieces[doorway.Way] = piece = Mesh(m => Wall(m, look, doorway));
        return piece;
    }

    /// <summary>The colour of the masonry, that much lighter or darker.</summary>
    public static Colour Shaded(Palette palette, float by) =>
        Colour.Lerp(palette.Verge.Colour, by > 0 ? Colour.White : Colour.Black, MathF.Abs(by));

    static IEnumerable<Doorway> EdgesOf(RoomPlan plan) =>
        from cell in plan.Cells from way in RoomPlan.Sides where !plan.Has(cell + way) select new Doorway(cell, way);

    static float HeightOf(RoomLook look, Doorway edge)
    {
        var beyond = edge.Cell + edge.Way;
        bool isAbyss = beyond is { X: >= 0, Y: >= 0 } && beyond.X < look.Plan.Size.X && beyond.Y < look.Plan.Size.Y;
        if (isAbyss || !look.HasWalls) return Kerb;
        return edge.Way.Y switch { > 0 => High, < 0 => Low, _ => Middle };
    }

    static void Wall(MeshBuilder m, RoomLook look, Doorway edge)
    {
        const float Length = RoomPlan.CellSize;
        float height = HeightOf(look, edge);
        m.Block(look.Palette.Verge, new(0, height / 2, -Thickness / 2), new(Length, height, Thickness))
            .Block(Shaded(look.Palette, 0.16f), new(0, height + 0.08f, -Thickness / 2), new(Length, 0.16f, Thickness + 0.16f));

        // Only the wall at the back shows its face.
        if (height < High) return;
        m.In(new(0, 0, -Thickness), default, () =>
        {
            Joints(m, look.Palette);
            if (edge.Cell.X % 2 == 1) Banner(m, look.Palette);
        });
    }

    static void Joints(MeshBuilder m, Palette palette)
    {
        const int Courses = 3, Stones = 3;
        const float Course = High / Courses, Stone = RoomPlan.CellSize / Stones;
        var joint = new Paint(Shaded(palette, -0.3f), Outlined: false);
        for (int course = 0; course < Courses; course++)
        {
            if (course > 0) m.Block(joint, new(0, course * Course, 0), new(RoomPlan.CellSize, 0.06f, 0.02f));
            for (int i = 0; i < Stones; i++)
                m.Block(joint, new((i - 1 + (course % 2 - 0.5f) / 2) * Stone, (course + 0.5f) * Course, 0), new(0.06f, Course, 0.02f));
        }
    }

    static void Banner(MeshBuilder m, Palette palette) => m
        .Extrude(Colour.Lerp(Colour.Hex(palette.Accent), palette.Verge.Colour, 0.35f), new(0, High - 0.1f, -0.08f),
            [new(-0.55f, 0), new(-0.55f, -1.7f), new(0, -1.35f), new(0.55f, -1.7f), new(0.55f, 0)], depth: 0.06f)
        .Block(Shaded(palette, -0.4f), new(0, High - 0.08f, -0.1f), new(1.4f, 0.12f, 0.16f))
        .Block(new Paint(Shaded(palette, 0.5f), Outlined: false), new(0, High - 0.8f, -0.12f), new(0.4f, 0.4f, 0.03f), new(0, 0, 45));

    /// <summary>One wherever the wall turns.</summary>
    static void Posts(MeshBuilder m, RoomLook look)
    {
        const float Inset = 0.36f;
        for (int x = 0; x <= look.Plan.Size.X; x++)
        {
            for (int y = 0; y <= look.Plan.Size.Y; y++)
            {
                Cell[] round = [new(x, y), new(x - 1, y), new(x - 1, y - 1), new(x, y - 1)];
                int floors = round.Count(look.Plan.Has);
                if (floors is not (1 or 3)) continue;

                // Within the only floor at an outer corner, and across from the only gap at an inner one.
                int home = floors == 1
                    ? Array.FindIndex(round, look.Plan.Has)
                    : (Array.FindIndex(round, cell => !look.Plan.Has(cell)) + 2) % round.Length;
                var corner = new Vector2(x, y) * RoomPlan.CellSize - look.Half;
                var inwards = (look.MiddleOf(round[home]) - corner).Normalized;
                float height = !look.HasWalls || floors == 3 ? Kerb : inwards.Y < 0 ? High : Middle;
                m.In((corner + inwards * Inset).OnGround, default, () => Post(m, look.Palette, height + 0.3f));
            }
        }
    }

    static void Post(MeshBuilder m, Palette palette, float height) => m
        .Block(palette.Verge, new(0, height / 2, 0), new(0.9f, height, 0.9f))
        .Block(Shaded(palette, 0.16f), new(0, height + 0.1f, 0), new(1.1f, 0.2f, 1.1f));
}
