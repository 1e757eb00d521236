using static Content.GraveyardProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A paved yard among graves.</summary>
public static class GraveyardPlace
{
    public static readonly LandLook Moonlit = new()
    {
        Palette = new(Ground: 0x6F7F94, Chequer: 0x68778C, Beyond: 0x414C66, Mark: 0x5A687E, Accent: 0xB9A4FF),
        Music = "music/graveyard",
        Light = () => new()
        {
            Sun = new(0.9f, 0.96f, 1), Shade = new(0.5f, 0.54f, 0.78f), Rim = new(0.2f, 0.26f, 0.4f), Vignette = 0.5f,
            Fog = Colour.Hex(0x8FA2CC) with { A = 0.4f }, FogStart = 27, FogEnd = 48,
        },
        Edge = [Fence, Fence, Fence, Lantern(0xD9CCFF)],
        Backdrop = [DeadTree, Cross, Headstone, Headstone],
        Marks = [Slabs, Slabs, Slabs, Tuft, Tuft, Crack, Bone],
        Orderly = true,
    };

    public static readonly LandLook Haunted = Moonlit with
    {
        Palette = Moonlit.Palette with { Beyond = 0x36504F, Accent = 0xC8F08A },
        Light = () => new()
        {
            Sun = new(0.76f, 1, 0.8f), Shade = new(0.36f, 0.56f, 0.56f), Rim = new(0.14f, 0.36f, 0.2f), Vignette = 0.6f,
            Fog = Colour.Hex(0x6FB88A) with { A = 0.45f }, FogStart = 27, FogEnd = 48,
        },
        Edge = [Fence, Headstone, Lantern(0xC8F08A)],
        Backdrop = [DeadTree, DeadTree, Cross],
        Marks = [Slabs, Slabs, Puddle, Tuft, Crack, Bone, Bone],
        Weather = () => Weather.Motes(0xB8D8B0, lift: 0.5f),
    };
}
