using static Content.CityProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A barricaded square in the evening.</summary>
public static class CityPlace
{
    const uint Pink = 0xFF6AD5, Violet = 0xA88CFF;

    public static readonly LandLook Evening = new()
    {
        Palette = new(Ground: 0x8A90A6, Chequer: 0x82889E, Beyond: 0x4A4E68, Mark: 0x6F758D, Accent: Pink),
        Music = "music/city",
        Light = () => new()
        {
            ToSun = new(-0.7f, 1, -0.35f), Sun = new(0.98f, 0.88f, 0.94f), Shade = new(0.52f, 0.5f, 0.78f), Rim = new(0.26f, 0.14f, 0.32f),
            Vignette = 0.4f,
        },
        Edge = [Roadblock, Roadblock, Roadblock, Car(0xD9B24A), Car(0x5E9C9A), BrokenLamp],
        Backdrop = [Building(0x6A6490, Pink), Building(0x56628A, Violet), Building(0x80667E, Violet), Sign(Pink)],
        Marks = [Manhole, Crack, Crack, Puddle, Pebbles],
        Orderly = true,
    };
}
