/*
 * Describes the base's field as a variation of the desert at noon. The with expression copies that
 * look and replaces only what is named here, so a change to any other part of Noon shows here too.
 * Light, ground and weather are functions, run when the look is put to use.
 */
using static Content.DesertObstacles;
using static Content.GroundMarks;

namespace Content;

/// <summary>A landing ground in the canyon at night. Only the base gives light, and all round it lies open ground.</summary>
public static class OutpostPlace
{
    const uint Plate = 0xB0A296, Joint = 0x8C7C78, Worn = 0xD8B886;

    /// <summary>
    /// The obstacle nearest to the middle is the crate at (12, 8), about 14.4 away and outside the
    /// worn clearing of 9.6. The ground is laid from the outside in: 9.6, then 8.2, then circles up
    /// to 8, so that each leaves a rim of the one before.
    /// </summary>
    public static readonly LandLook Night = DesertPlace.Noon with
    {
        Half = new(34, 25),
        Plan = new FieldPlan()
            .Put(Mesa, (-21, 14, 20), (23, 13, 80, 0.9f), (-24, -11, 140), (20, -15, 200, 1.1f))
            .Put(Rocks, (-11, 19, 40), (10, 20, 90), (-14, -18, 10), (5, -20, 150), (29, 0, 60), (-28, 3, 110))
            .Put(Wagon, (14, 11, 25)).Put(Skull, (-15, -5, -20))
            .Put(Crate, (12, 8), (17, 9), (-26, 18), (26, -9)),
        Music = "music/city",
        Light = () => new()
        {
            ToSun = new(-0.6f, 1, -0.35f), Sun = new(0.6f, 0.62f, 0.86f), Shade = new(0.3f, 0.29f, 0.52f), Rim = new(0.05f, 0.12f, 0.2f),
            Vignette = 0.45f, Fog = Colour.Hex(0x2A2A58) with { A = 0.5f }, FogStart = 40, FogEnd = 76,
        },
        Ground = floor => floor
            .Patches(DesertPlace.Damp, count: 12, radius: 3.2f, stretch: 1.5f)
            .Beds(DesertPlace.Shaded, margin: 0.8f)
            .Clearings(Worn, (0, 0, 9.6f)).Clearings(Joint, (0, 0, 8.2f))
            .Circles(Plate, missing: 0.04f, 0.2f, 2.6f, 4.4f, 6.2f, 8)
            .Dunes(DesertPlace.Lee, DesertPlace.Crest, count: 14)
            .Strew(onBare: false, (Ripples, 34), (Pebbles, 22), (Succulent, 10), (Bone, 7)),
        Weather = () => [Weather.Motes(0x9CD8FF, lift: 0.5f, rate: 14)],
    };
}
