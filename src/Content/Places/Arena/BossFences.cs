/*
 * Models the pieces of the boss arena's fence as ready meshes, one set for each style of land. A
 * style calls Brazier for its corner piece and hands Of a recipe for its pylon; Of builds that and
 * pairs the two. The work is done once, in the static initialisers, so a style is shared by
 * whoever reads it and nothing is modelled during a fight.
 */
using static Content.Rig;

namespace Content;

/// <summary>The fence of each kind of land. Only the underworld's is red-hot: within the others, what glows red is a warning.</summary>
public static class BossFences
{
    /// <summary>
    /// Hot and Flame serve Iron alone, while Amber is the fire of both Palisade and Tusks.
    /// DungeonDoor has its own constants of the same values, so a new red here does not reach the
    /// gates.
    /// </summary>
    const uint Hot = 0xFF5A3C, Flame = 0xFFB05A, Amber = 0xFF9A3C;

    /// <summary>Spikes on a red-hot rail.</summary>
    public static readonly BossFence Iron = Of(Brazier(0x3A3F5C, 0x666D94, Hot, Flame), m => m
        .Cone(0x3A3F5C, new(0, 0.85f, 0), new(1, 1.7f, 1), segments: 4, faceted: true)
        .Cone(Paint.Glowing(Flame), new(0, 1.48f, 0), new(0.32f, 0.5f, 0.32f), segments: 4)
        .Block(Paint.Glowing(Hot), new(0, 0.6f, 0), new(0.18f, 0.16f, 1)));

    /// <summary>Sharpened logs, roped together.</summary>
    public static readonly BossFence Palisade = Of(Brazier(0x6E7486, 0x9AA0B0, Amber, 0xFFE08A), m => m
        .Cylinder(0x8E5C3C, new(0, 0.6f, 0), new(0.84f, 1.2f, 0.84f), segments: 6, faceted: true)
        .Cone(0xE8C48C, new(0, 1.55f, 0), new(0.8f, 0.7f, 0.8f), segments: 6, faceted: true)
        .Block(0xD9B46A, new(0, 0.8f, 0), new(0.94f, 0.16f, 1)));

    /// <summary>Tusks out of a low wall.</summary>
    public static readonly BossFence Tusks = Of(Brazier(0xA85F48, 0xD08A5C, Amber, 0xFFE08A), m => m
        .Block(0xB86A4C, new(0, 0.24f, 0), new(0.9f, 0.48f, 1), taper: 0.85f)
        .Cone(0xF6E8CC, new(0.1f, 1.05f, 0), new(0.62f, 1.7f, 0.62f), new(0, 0, 12), segments: 5, faceted: true));

    /// <summary>A churchyard's railing, with ghostly fire.</summary>
    public static readonly BossFence Railing = Of(Brazier(0x4A5274, 0xA4AEC4, 0x8A6CF0, 0xD8CCFF), m => m
        .Block(0x8A94AC, new(0, 0.2f, 0), new(0.8f, 0.4f, 1), taper: 0.9f)
        .Block(0x2E3450, new(0, 0.95f, 0), new(0.14f, 0.14f, 1))
        .Cone(0x565F8C, new(0, 1.1f, -0.25f), new(0.4f, 1.7f, 0.4f), segments: 4, faceted: true)
        .Cone(0x565F8C, new(0, 1.1f, 0.25f), new(0.4f, 1.7f, 0.4f), segments: 4, faceted: true));

    /// <summary>Splinters of ice.</summary>
    public static readonly BossFence Icicles = Of(Brazier(0x5E8CC0, 0xE4F4FF, 0x58B4FF, 0xD8F4FF), m => m
        .Cone(new Paint(Colour.Hex(0x8CCBF4), Glow: 0.15f), new(0, 0.95f, -0.12f), new(0.85f, 1.9f, 0.85f), new(8, 0, 5),
            segments: 5, faceted: true)
        .Cone(0xD4EEFF, new(0.2f, 0.5f, 0.34f), new(0.6f, 1, 0.6f), new(-12, 0, -14), segments: 5, faceted: true));

    /// <summary>Concrete under a tube of neon.</summary>
    public static readonly BossFence Roadblock = Of(Brazier(0x3C425C, 0xC2C6D6, 0xFF6AD5, 0xFFD0F2), m => m
        .Block(0xB4B9CC, new(0, 0.4f, 0), new(0.9f, 0.8f, 1), taper: 0.7f)
        .Block(CityProps.Steel, new(0, 1, 0), new(0.16f, 0.5f, 0.16f))
        .Block(Paint.Glowing(0xFF6AD5), new(0, 1.3f, 0), new(0.18f, 0.18f, 1)));

    /// <summary>
    /// A pylon is modelled about its own middle and must fill one unit along z, or gaps show
    /// between neighbours. Five styles do so with a block of length 1; Icicles does it with two
    /// cones, which reach from about -0.55 to 0.64 before their tilt.
    /// </summary>
    static BossFence Of(Mesh brazier, Action<MeshBuilder> pylon) => new(Mesh(pylon), brazier);

    /// <summary>
    /// The parts overlap in height so that no gap shows: foot 0 to 1.5, basin 1.45 to 1.95, fire
    /// 1.95 to 2.45. The heart starts level with the fire but is narrower and ends at 3.05, so its
    /// tip stands out above.
    /// </summary>
    static Mesh Brazier(uint foot, uint basin, uint fire, uint heart) => Mesh(m => m
        .Block(foot, new(0, 0.75f, 0), new(1.3f, 1.5f, 1.3f), taper: 0.65f)
        .Cylinder(basin, new(0, 1.7f, 0), new(0.9f, 0.5f, 0.9f), segments: 6, taper: 1.6f, faceted: true)
        .Cone(Paint.Glowing(fire), new(0, 2.2f, 0), new(1.1f, 0.5f, 1.1f), segments: 6)
        .Cone(Paint.Glowing(heart), new(0, 2.5f, 0), new(0.7f, 1.1f, 0.7f), segments: 5));
}
