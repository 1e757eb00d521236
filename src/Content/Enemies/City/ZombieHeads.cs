using static Content.IconArt;
using static Content.Rig;
using static Content.Theme;

namespace Content;

/// <summary>The face that all the city's dead share: one eye too large, and one tooth.</summary>
static class ZombieHeads
{
    public const uint Skin = 0xB4D257, Soot = 0x33263F, Ivory = 0xFFF6DC, Brains = 0xF58AA8;

    /// <summary>The skin of those that are worse than a bite.</summary>
    public const uint Flushed = 0xE0504C;

    /// <summary>One unit wide, about the origin, 60 triangles. Tilt it back, or the camera sees only its scalp.</summary>
    public static MeshBuilder ZombieHead(this MeshBuilder m, uint skin = Skin, uint eyes = Ivory) => m
        .Box(skin, Vector3.Zero, new(1, 0.92f, 0.84f), bevel: 0.13f)
        .Disc(Paint.Glowing(eyes, 0.5f), new(-0.18f, 0.13f, 0.43f), new(0.46f), Forwards, segments: 6)
        .Disc(Paint.Glowing(eyes, 0.5f), new(0.24f, 0.1f, 0.43f), new(0.3f), Forwards, segments: 6)
        .Quad(Paint.Plain(Soot), new(-0.15f, 0.1f, 0.445f), new(0.16f), Forwards)
        .Quad(Paint.Plain(Soot), new(0.24f, 0.1f, 0.445f), new(0.12f), Forwards)
        .Quad(Paint.Plain(Soot), new(0.02f, -0.24f, 0.43f), new(0.56f, 0.2f), Forwards)
        .Quad(Paint.Plain(Ivory), new(0.13f, -0.2f, 0.445f), new(0.14f, 0.13f), Forwards);

    /// <summary>The same in a portrait, about that point.</summary>
    public static IconArt ZombieHead(this IconArt art, float x, float y, float width, uint skin = Skin) => art
        .Part(Block(x - width / 2, y - 0.46f * width, width, 0.92f * width), EnemyPalette.SwatchOf(skin), 0.2f * width)
        .Patch(Circle(x - 0.18f * width, y - 0.1f * width, 0.21f * width), Colour.White)
        .Patch(Circle(x + 0.24f * width, y - 0.07f * width, 0.13f * width), Colour.White)
        .Patch(Circle(x - 0.15f * width, y - 0.08f * width, 0.08f * width), Ink)
        .Patch(Circle(x + 0.24f * width, y - 0.07f * width, 0.06f * width), Ink)
        .Patch(Block(x - 0.26f * width, y + 0.17f * width, 0.54f * width, 0.17f * width), Ink)
        .Patch(Block(x + 0.05f * width, y + 0.17f * width, 0.12f * width, 0.11f * width), Colour.White);
}
