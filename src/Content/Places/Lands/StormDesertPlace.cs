using static Content.DesertObstacles;
using static Content.DesertPlace;
using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>
/// A desert without an end, in a sandstorm. Whoever runs from the crowd comes through what the storm has laid bare, and each
/// piece is fought in differently.
/// </summary>
public static class StormDesertPlace
{
    const int OwnLayers = 3;
    const uint Paving = 0xF8E2B4, Ash = 0xDDBE9C, Gorge = 0xDE9E72, Trodden = 0xDCB07A, Oats = 0xD2CB88, Shore = 0xF8E0AE;

    /// <summary>Nothing in the way, and nothing to hide behind.</summary>
    static readonly ChunkLook Dunes = Chunk(
        "dunes",
        new FieldPlan().Put(Rocks, (-12, 6, 20), (11, -10, 110, 0.8f)).Put(Jar, (4, 12)),
        ground => ground);

    /// <summary>Walls with gates, round a pyramid: a crowd comes through them in files.</summary>
    static readonly ChunkLook LostCity = Chunk(
        "lost-city",
        new FieldPlan()
            .Put(StepPyramid, (0, 0))
            .Put(TempleWall, (-8, 9.5f), (8, 9.5f), (-8, -9.5f), (8, -9.5f), (-14, 0, 90), (14, 0, 90))
            .Put(Obelisk, (-14, 14), (14, 14, 180), (-14, -14), (14, -14, 180))
            .Put(Jar, (-6, 4), (6, -5), (-11, -6), (10, 6)),
        ground => ground.Slabs(Paving, side: 2, missing: 0.25f, (0, 0, 13, 9), (0, 14, 3, 5), (0, -14, 3, 5)));

    /// <summary>Long bones in rows, with lanes between them.</summary>
    static readonly ChunkLook GiantsGrave = Chunk(
        "giants-grave",
        new FieldPlan()
            .Put(Ribcage, (-12, 8, 8), (-2, 9), (-7, -3, -4), (3, -2, 6), (-11, -13, 5), (0, -13, -6))
            .Put(Skull, (9, 9, -80), (13, -4, -100), (10, -13, -90, 0.8f)),
        ground => ground.Clearings(Ash, (-5, 1, 11), (5, -1, 11)),
        bed: 0xC8A688,
        (Bone, 26), (Skeleton, 5), (Pebbles, 20));

    /// <summary>Pillars on all sides: a slalom, in which a shot finds no long line.</summary>
    static readonly ChunkLook Canyon = Chunk(
        "canyon",
        new FieldPlan()
            .Put(Mesa, (-11, 11, 0), (0, 12, 60, 0.8f), (11, 10, 120, 1.1f), (-14, 1, 200, 0.85f), (-4, 2, 40, 1.15f))
            .Put(Mesa, (7, 0, 10), (-9, -10, 90, 1.05f), (2, -9, 150, 0.8f), (12, -10, 30, 0.95f))
            .Put(Crate, (2, 6), (-4, -6)),
        ground => ground.Clearings(Gorge, (-5, 1, 12), (5, -1, 12)),
        bed: 0xC4845E,
        (Crack, 24), (Gravel, 30));

    /// <summary>A lake to run round, with the crowd on the other side.</summary>
    static readonly ChunkLook Lake = Chunk(
        "lake",
        new FieldPlan()
            .Put(Oasis, (0, 0, 0, 1.7f)).Put(Rocks, (-12, 8), (12, -8, 200, 0.9f)).Put(Jar, (9, 8), (-9, -8), (10, 3)),
        ground => ground.Clearings(Oats, (0, 0, 13)).Clearings(Shore, (0, 0, 8)),
        bed: Shaded,
        (Succulent, 34), (Grass, 60));

    /// <summary>Wagons drawn up in a ring: a fort with many doors.</summary>
    static readonly ChunkLook Caravan = Chunk(
        "caravan",
        new FieldPlan().Put(Wagon, Spot.Ring(7, radius: 11.5f, first: 12)).Put(Crate, (-3, 2), (3, 3), (1, -4)),
        ground => ground.Clearings(Trodden, (0, 0, 13)),
        bed: 0xCC9E6C,
        (Tracks, 30), (Ripples, 12));

    public static readonly EndlessLook Storm = new()
    {
        // Each comes two ways round, or twins would lie side by side too often.
        Chunks =
        [
            .. ((ChunkLook[])[Dunes, LostCity, GiantsGrave, Canyon, Lake, Caravan])
                .SelectMany(chunk => (ChunkLook[])[chunk, chunk with { Plan = chunk.Plan.HalfTurned() }]),
        ],
        Palette = Noon.Palette with { Accent = 0xA89A6C },
        Music = "music/desert-2",
        Fence = BossFences.Tusks,
        Arena = BossArena.Lane(ArenaOrnaments.Cog),
        Light = () => new()
        {
            Sun = new(0.88f, 0.82f, 0.84f), Shade = new(0.56f, 0.46f, 0.56f), Vignette = 0.4f,
            Fog = Colour.Hex(0xC9A078) with { A = 0.55f }, FogStart = 37, FogEnd = 76,
        },
        Weather = () => [Weather.Gusts(0xFFE8C0, rate: 50, speed: 13), Weather.Mist(0xE8C490, speed: 7)],
    };

    /// <param name="ground">Paints what only this chunk has, on <see cref="OwnLayers"/> at most.</param>
    /// <param name="bed">Under its obstacles.</param>
    /// <param name="marks">Strewn over its bare places.</param>
    static ChunkLook Chunk(
        string name, FieldPlan plan, Func<Floor, Floor> ground, uint bed = Shaded,
        params (Action<MeshBuilder, Palette> Mark, int Count)[] marks) =>
        new(name, plan, floor => ground(floor.Patches(Damp, count: 12, radius: 3.4f, stretch: 1.8f))
            .From(1 + OwnLayers)
            .Beds(bed, margin: 1)
            .Dunes(Lee, Crest, count: 22)
            .Strew(onBare: false, (Ripples, 70), (Pebbles, 18), (Bone, 8))
            .Strew(onBare: true, marks));
}
