using Game;
using static Content.Rig;

namespace Content;

/// <summary>The pieces of a room's walls. Each stands on the edge of a cell, runs along x, and has its outside at +z.</summary>
static class Masonry
{
    /// <summary>The wall at the back of a room, that at its sides, that which is looked over, and the kerb of an abyss.</summary>
    public const float High = 2.3f, Middle = 1.1f, Low = 0.55f, Kerb = 0.35f;

    const float Thickness = 0.5f;

    /// <param name="way">From the room to the outside.</param>
    /// <param name="hasBanner">Only a wall at the back shows one.</param>
    public static void Wall(MeshBuilder m, Palette palette, Cell way, bool isLow, bool hasBanner = false)
    {
        float height = isLow ? Kerb : way.Y > 0 ? High : way.Y < 0 ? Low : Middle;
        const float Length = RoomPlan.CellSize;
        m.Block(palette.Verge, new(0, height / 2, -Thickness / 2), new(Length, height, Thickness))
            .Block(Shaded(palette, 0.16f), new(0, height + 0.08f, -Thickness / 2), new(Length, 0.16f, Thickness + 0.16f));
        if (height < High) return;

        // The only face that the camera sees whole: three courses of stones.
        var joint = new Paint(Shaded(palette, -0.3f), Outlined: false);
        for (int course = 0; course < 3; course++)
        {
            if (course > 0) m.Block(joint, new(0, course * High / 3, -Thickness), new(Length, 0.06f, 0.02f));
            for (int i = 0; i < 3; i++)
                m.Block(joint, new((i - 1) * 1.33f + (course % 2 - 0.5f) * 0.6f, (course + 0.5f) * High / 3, -Thickness), new(0.06f, High / 3, 0.02f));
        }
        if (!hasBanner) return;

        var cloth = Colour.Lerp(Colour.Hex(palette.Accent), palette.Verge.Colour, 0.35f);
        m.Extrude(cloth, new(0, High - 0.1f, -Thickness - 0.08f), [new(-0.55f, 0), new(-0.55f, -1.7f), new(0, -1.35f), new(0.55f, -1.7f), new(0.55f, 0)], 0.06f)
            .Block(Shaded(palette, -0.4f), new(0, High - 0.08f, -Thickness - 0.1f), new(1.4f, 0.12f, 0.16f))
            .Block(new Paint(Shaded(palette, 0.5f), Outlined: false), new(0, High - 0.8f, -Thickness - 0.12f), new(0.4f, 0.4f, 0.03f), new(0, 0, 45));
    }

    /// <param name="wall">The height of the wall that ends there.</param>
    public static void Post(MeshBuilder m, Palette palette, float wall)
    {
        float height = wall + 0.3f;
        m.Block(palette.Verge, new(0, height / 2, 0), new(0.9f, height, 0.9f))
            .Block(Shaded(palette, 0.16f), new(0, height + 0.1f, 0), new(1.1f, 0.2f, 1.1f));
    }

    /// <summary>The colour of the masonry, that much lighter or darker.</summary>
    public static Colour Shaded(Palette palette, float by) =>
        Colour.Lerp(palette.Verge.Colour, by > 0 ? Colour.White : Colour.Black, MathF.Abs(by));
}
