using static Content.DesertObstacles;
using static Content.DesertProps;
using static Content.GroundMarks;

namespace Content;

/// <summary>
/// A desert without an end, at dusk after a sandstorm. It has laid bare the streets of a lost city, which cross wherever four pieces
/// meet. Whoever runs from the crowd comes through piece after piece, and each is fought in differently.
/// </summary>
public static class StormDesertPlace
{
    const int OwnLayers = 3;
    const uint Sand = 0xD6C6B0, Damp = 0xC8B8A8, Lee = 0xAA9CAA, Crest = 0xE8DCC8, Shaded = 0x9C90A2;
    const uint Paving = 0xE6DCCC, Inlay = 0x8CB8BC, Ash = 0xBEB8C2, Gorge = 0xCCB8A4, Trodden = 0xC6B4A4, Oats = 0xB8BAA0, Shore = 0xEEE2CE;

    /// <summary>Along all four rims, so that two pieces share each: the middle of a strip of slabs, its columns and its rows.</summary>
    static readonly (float, float, int, int)[] Streets = [(0, 18, 20, 2), (0, -18, 20, 2), (18, 0, 2, 16), (-18, 0, 2, 16)];

    /// <summary>What is left of the gutters of the streets, and of the floors of houses.</summary>
    static readonly (float, float, int, int)[] Remains =
        [(0, 15, 14, 1), (0, -15, 14, 1), (15, 0, 1, 14), (-15, 0, 1, 14), (-6, 5, 6, 4), (5, -4, 5, 4), (8, 7, 3, 3), (-7, -8, 4, 3)];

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
            .Put(Ribcage, (-13, 8, 70), (-5, 9, 80), (3, 8, 100), (-11, -8, 105), (-3, -9, 85), (5, -8, 75))
            .Put(Skull, (12, 9, -80), (13, -2, -100), (13, -12, -90, 0.8f)),
        ground => ground.Clearings(Ash, (-5, 1, 11), (5, -1, 11)),
        bed: 0xA898AA,
        (Bone, 26), (Skeleton, 5), (Pebbles, 20));

    /// <summary>Pillars on all sides: a slalom, in which a shot finds no long line.</summary>
    static readonly ChunkLook Canyon = Chunk(
        "canyon",
        new FieldPlan()
            .Put(Mesa, (-11, 11, 0), (0, 12, 60, 0.8f), (11, 10, 120, 1.1f), (-14, 1, 200, 0.85f), (-4, 2, 40, 1.15f))
            .Put(Mesa, (7, 0, 10), (-9, -10, 90, 1.05f), (2, -9, 150, 0.8f), (12, -10, 30, 0.95f))
            .Put(Crate, (2, 6), (-4, -6)),
        ground => ground.Clearings(Gorge, (-5, 1, 12), (5, -1, 12)),
        bed: 0xA894A0,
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
        bed: 0xA898A0,
        (Tracks, 30), (Ripples, 12));

    public static readonly EndlessLook Storm = new()
    {
        // Each comes two ways round, or twins would lie side by side too often.
        Chunks =
        [
            .. ((ChunkLook[])[Dunes, LostCity, GiantsGrave, Canyon, Lake, Caravan])
                .SelectMany(chunk => (ChunkLook[])[chunk, chunk with { Plan = chunk.Plan.HalfTurned() }]),
        ],
        Palette = new(Ground: Sand, Verge: Lee, Beyond: Shaded, Mark: 0xAA9CAA, Accent: 0x7FA09A),
        Music = "music/desert-2",
        BossMusic = "music/boss-desert",
        Fence = BossFences.Tusks with { Pylon = Rampart },
        Arena = BossArena.Lane(ArenaOrnaments.Cog),
        Light = () => new()
        {
            ToSun = new(-0.9f, 1, -0.3f), Sun = new(1, 0.95f, 0.92f), Shade = new(0.75f, 0.71f, 0.84f), Rim = new(0.3f, 0.16f, 0.1f),
            Vignette = 0.35f, CrowdDusk = 0.38f, Fog = Colour.Hex(0x7C6C94) with { A = 0.5f }, FogStart = 37, FogEnd = 76,
        },
        Weather = () => [Weather.Gusts(0xFFD8C0, rate: 40, speed: 13), Weather.Mist(0xB8A8C0, speed: 7)],
    };

    /// <param name="ground">Paints what only this chunk has, on <see cref="OwnLayers"/> at most.</param>
    /// <param name="bed">Under its obstacles.</param>
    /// <param name="marks">Strewn over its bare places.</param>
    static ChunkLook Chunk(
        string name, FieldPlan plan, Func<Floor, Floor> ground, uint bed = Shaded,
        params (Action<MeshBuilder, Palette> Mark, int Count)[] marks) =>
        new(name, plan, floor => ground(floor.Patches(Damp, count: 12, radius: 3.4f, stretch: 1.8f))
            .From(1 + OwnLayers)
            .Slabs(Paving, side: 2, missing: 0.08f, Streets)
            .Slabs(Paving, side: 2, missing: 0.32f, Remains)
            .Layer(Crossing(Lee, from: 0, to: 4.9f, stones: 9))
            .Layer(Crossing(Paving, from: 0.2f, to: 1.5f, stones: 2) + Crossing(Inlay, from: 1.6f, to: 2.6f, stones: 4)
                + Crossing(Paving, from: 2.7f, to: 3.7f, stones: 6) + Crossing(Inlay, from: 3.8f, to: 4.4f, stones: 8))
            .Beds(bed, margin: 1)
            .Dunes(Lee, Crest, count: 22)
            .Strew(onBare: false, (Ripples, 70), (Pebbles, 18), (Bone, 8))
            .Strew(onBare: true, marks));

    /// <summary>A ring of stones, a quarter in each corner: it is whole where four pieces meet.</summary>
    static Action<MeshBuilder> Crossing(uint colour, float from, float to, int stones) => m =>
    {
        const float Joint = 0.07f;
        float gap = Joint / to * Maths.ToDegrees;
        m.Round(4, () => m.In(new Vector3(-1, 0, -1) * (EndlessLook.ChunkSize / 2f), default, () =>
        {
            for (int i = 0; i < stones; i++)
            {
                Vector2 left = Vector3.FromYaw(90f * i / stones + gap).XZ, right = Vector3.FromYaw(90f * (i + 1) / stones - gap).XZ;
                m.Sheet(colour, [left * from, left * to, right * to, right * from]);
            }
        }));
    };
}
