using static Content.DesertObstacles;
using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>A lost city in a sandstorm: open dunes with a ruin here and there, put together from square pieces.</summary>
public static class StormDesertPlace
{
    /// <summary>The side of each of the <see cref="Chunks"/>.</summary>
    public const int ChunkSize = 32;

    const uint Paving = 0xF8E2B4;

    /// <summary>Each keeps its rim and the middles of its sides free, so they fit together in any order.</summary>
    public static readonly FieldPlan[] Chunks =
    [
        new FieldPlan().Put(Obelisk, (-8, -7), (8, -7, 180), (-8, 7, 180), (8, 7)).Put(Jar, (-5, 9), (10, -4)),
        new FieldPlan().Put(StepPyramid, (6, 6, 20)).Put(TempleWall, (-8, -8, -15)).Put(Jar, (1, 3), (-9, -5)),
        new FieldPlan().Put(Skull, (8, -6, 30)).Put(Ribcage, (-2, 0, 30)).Put(Rocks, (-10, 10)).Put(Crate, (7, 8)),
        new FieldPlan().Put(Mesa, (-7, 6, 40)).Put(Wagon, (7, -7, -30)).Put(Crate, (4, -9), (10, -3)),
        new FieldPlan().Put(TempleWall, (-7, 8), (9, -2, 80)).Put(Obelisk, (-6, -8, 60)).Put(Jar, (-6, 5), (6, -4)),
    ];

    public static readonly LandLook Storm = DesertPlace.Noon with
    {
        Half = new(3 * ChunkSize / 2, ChunkSize),
        Plan = Tiled([2, 0, 3], [3, 4, 1]),
        Palette = DesertPlace.Noon.Palette with { Beyond = 0x8E5A4C, Accent = 0xA89A6C },
        Music = "music/desert-2",
        Light = () => new()
        {
            Sun = new(0.88f, 0.82f, 0.84f), Shade = new(0.56f, 0.46f, 0.56f), Vignette = 0.4f,
            Fog = Colour.Hex(0xC9A078) with { A = 0.55f }, FogStart = 37, FogEnd = 76,
        },
        Ground = floor => floor
            .Patches(DesertPlace.Damp, count: 12, radius: 3.4f, stretch: 1.8f)
            .Beds(DesertPlace.Shaded, margin: 1)
            .Slabs(Paving, side: 2, missing: 0.4f, (0, 16, 6, 6), (0, -4, 2, 14), (36, -13, 6, 5))
            .Dunes(DesertPlace.Lee, DesertPlace.Crest, count: 22)
            .Strew(onBare: false, (Ripples, 70), (Pebbles, 18), (Bone, 8)),
        Edge = [Ribs, Ribs, Wheel, Boulder, Boulder],
        Backdrop = [Stack, Stack, Boulder],
        Weather = () => [Weather.Gusts(0xFFE8C0, rate: 50, speed: 13), Weather.Mist(0xE8C490, speed: 7)],
    };

    /// <param name="rows">The numbers of the chunks, as they are seen: the far row first.</param>
    static FieldPlan Tiled(params int[][] rows)
    {
        var plan = new FieldPlan();
        foreach (var (z, row) in rows.Index())
        {
            foreach (var (x, chunk) in row.Index())
                plan.Put(Chunks[chunk], new Vector2(x - (row.Length - 1) / 2f, (rows.Length - 1) / 2f - z) * ChunkSize);
        }
        return plan;
    }
}
