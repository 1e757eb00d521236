using static Content.CityProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A barricaded crossroads in the evening.</summary>
public static class CityPlace
{
    const uint Pink = 0xFF6AD5, Violet = 0xA88CFF, Worn = 0x767C94, Kerb = 0xA9AEC2, Joints = 0x82889E, Slab = 0x9096AC, Line = 0xAEB3C6;
    /// <summary>From the middle of a street to its kerb, and the side of a paving slab.</summary>
    const float Street = 5, SlabSize = 2;
    /// <summary>Slabs from the kerb to the end of the field, across and along.</summary>
    const int Columns = 5, Rows = 7;

    public static readonly LandLook Evening = new()
    {
        Half = new(44, 32),
        Palette = new(Ground: 0x7D839B, Verge: 0x5C617C, Beyond: 0x4A4E68, Mark: 0x686E88, Accent: Pink),
        Music = "music/city",
        Light = () => new()
        {
            ToSun = new(-0.7f, 1, -0.35f), Sun = new(1.04f, 0.97f, 1.04f), Shade = new(0.52f, 0.5f, 0.78f), Rim = new(0.26f, 0.14f, 0.32f),
            Vignette = 0.35f,
        },
        Ground = floor => floor
            .Patches(Worn, count: 18, radius: 2.6f)
            .Layer(m => InEachQuarter(m, () => Markings(m)))
            .Layer(m => InEachQuarter(m, () => Pavement(m, Kerb, from: Street - 0.3f)))
            .Layer(m => InEachQuarter(m, () => Pavement(m, Joints, from: Street)))
            .Layer(m => InEachQuarter(m, () => Slabs(m)))
            .Strew(onBare: false, (Manhole, 9), (Crack, 30), (Puddle, 14), (Pebbles, 16), (Litter, 22)),
        Edge = [Roadblock, Roadblock, Roadblock, Car(0xD9B24A), Car(0x5E9C9A), BrokenLamp],
        Backdrop = [Building(0x6A6490, Pink), Building(0x56628A, Violet), Building(0x80667E, Violet), Sign(Pink)],
        Orderly = true,
        Weather = () => [Weather.Motes(0xF0C8FF, lift: 0.3f, rate: 14, size: 0.15f)],
    };

    static void InEachQuarter(MeshBuilder m, Action paint) => m.Mirrored(() =>
    {
        paint();
        m.In(default, new(0, 180, 0), paint);
    });

    static void Markings(MeshBuilder m)
    {
        for (float across = 0.55f; across < Street - 1; across += 1.1f)
            m.Quad(Line, new(across, 0, Street + 1), new(0.55f, 1.9f)).Quad(Line, new(Street + 1, 0, across), new(1.9f, 0.55f));
        for (float along = Street + 4; along < Street + Rows * SlabSize; along += 2.6f)
            m.Quad(Line, new(0.06f, 0, along), new(0.12f, 1.4f)).Quad(Line, new(along, 0, 0.06f), new(1.4f, 0.12f));
    }

    static void Pavement(MeshBuilder m, uint colour, float from)
    {
        var to = new Vector2(Street) + new Vector2(Columns, Rows) * SlabSize;
        m.Sheet(colour, [new(from), new(from, to.Y), to, new(to.X, from)]);
    }

    static void Slabs(MeshBuilder m)
    {
        for (int x = 0; x < Columns; x++)
            for (int z = 0; z < Rows; z++)
                m.Quad(Slab, new(Street + (x + 0.5f) * SlabSize, 0, Street + (z + 0.5f) * SlabSize), new(SlabSize - 0.12f));
    }
}
