/*
 * Builds a floating robot out of meshes that are made once, in static fields, and shared by the
 * figures. Build nests the named parts, with positions relative to their parents, and hands the
 * tree to Figure together with the graph from SpectreMoves. ArmOf makes both arms from one
 * pauldron and one blade, with a sign of -1 for the left and 1 for the right.
 */
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>The ghost: a floating torso on a flame, a hood, two blades.</summary>
static class SpectreModel
{
    const uint Violet = 0x8A5BE0, Lilac = 0xB48CFF, Night = 0x27234A, Magenta = 0xF04CC8;

    /// <summary>
    /// Keep these above the meshes that paint with them: static fields are set in the order of the
    /// text.
    /// </summary>
    static readonly Paint Lamp = Paint.Glowing(0xFF8CEB), Edge = new(Colour.Hex(Magenta), Glow: 0.55f);

    static readonly Mesh Hips = Mesh(m => m
        .Cylinder(Violet, Vector3.Zero, new(0.4f, 0.2f, 0.4f), segments: 6, taper: 1.5f, faceted: true)
        .Torus(Lilac, new(0, -0.24f, 0), new(0.5f, 0.08f, 0.5f), segments: 12, sides: 4));

    /// <summary>
    /// Its origin is at the top, so it hangs point down from the hips. In Build the tip comes to
    /// 1.2 - 0.1 - 0.8 = 0.3 above the figure's origin.
    /// </summary>
    static readonly Mesh Flame = Mesh(m => m
        .Lathe(Edge, Vector3.Zero, [new(0, -0.8f), new(0.17f, -0.3f), new(0.14f, 0)], segments: 6, faceted: true));

    static readonly Mesh Chest = Mesh(m => m
        .Box(Night, new(0, 0.38f, 0), new(0.44f, 0.74f, 0.36f), bevel: 0.09f, taper: 1.9f)
        .Extrude(Violet, new(0, 0.5f, 0.28f), [new(0, -0.36f), new(0.44f, 0.24f), new(0, 0.14f), new(-0.44f, 0.24f)], 0.14f, new(12, 0, 0))
        .Extrude(Lamp, new(0, 0.46f, 0.36f), [new(0, -0.15f), new(0.1f, 0), new(0, 0.15f), new(-0.1f, 0)], 0.06f, new(12, 0, 0))
        .Mirrored(() => m
            .Extrude(Violet, new(0.2f, 0.5f, -0.28f),
                [new(0, -0.2f), new(0, 0.24f), new(-0.85f, 0.62f), new(-0.4f, 0)], 0.09f, new(0, -115, 0))));

    /// <summary>
    /// The mask is drawn twice: the lilac one is 1.22 times as large and lies 0.02 farther back, so
    /// it shows as a rim round the glass, about 0.06 wide at the sides (0.27 * 0.22).
    /// </summary>
    static readonly Mesh Head = Mesh(m => m
        .Lathe(Violet, Vector3.Zero, [new(0.22f, 0), new(0.46f, 0.22f), new(0.44f, 0.52f), new(0, 1.02f)], new(-12, 0, 0), 6, faceted: true)
        .Extrude(Lilac, new(0, 0.33f, 0.28f), Mask(1.22f), 0.2f, new(-8, 0, 0))
        .Extrude(Paint.Plain(Glass), new(0, 0.33f, 0.3f), Mask(1), 0.2f, new(-8, 0, 0)));

    /// <summary>
    /// The origin lies midway between the eyes, so a change of the part's height leaves them in
    /// place.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m.Block(Lamp, new(0.12f, 0, 0), new(0.16f, 0.065f, 0.04f), new(0, 0, 26))));

    static readonly Mesh Pauldron = Mesh(m => m
        .Lathe(Lilac, Vector3.Zero, [new(0, -0.26f), new(0.3f, 0), new(0.2f, 0.24f), new(0, 0.62f)], segments: 5, faceted: true));

    /// <summary>
    /// It bends towards positive x, which suits the right hand. For the left, ArmOf turns it by 90
    /// - 90 * -1 = 180 degrees; for the right the same sum gives 0.
    /// </summary>
    static readonly Mesh Blade = Mesh(m => m
        .Box(Night, new(0, 0.02f, 0), new(0.26f, 0.42f, 0.26f), bevel: 0.07f)
        .Box(Violet, new(0.03f, 0.26f, 0), new(0.42f, 0.14f, 0.3f), bevel: 0.05f)
        .Extrude(Edge, new(0, 0.3f, 0),
            [new(-0.1f, 0), new(0.16f, 0), new(0.36f, 0.36f), new(0.36f, 0.76f), new(0.18f, 1.12f),
                new(-0.16f, 1.42f), new(0.04f, 0.92f), new(0.04f, 0.46f)], 0.07f));

    public static SceneObject Build() => Figure("Spectre", SpectreMoves.Graph,
        Part("Hips", Hips).At(0, 1.2f).Holding(
            Part("Flame", Flame).At(0, -0.1f).Holding(Objects.New("Wake").At(0, -0.3f)
                .With(new Trail { Colour = Colour.Hex(Magenta, 0.55f), Width = 0.8f, Life = 0.35f, Glows = false })),
            Top(0.08f, Part("Chest", Chest).Holding(
                Part("Head", Head).At(0, 0.76f, 0.04f).Holding(Part("Eyes", Eyes).At(0, 0.36f, 0.4f)),
                ArmOf("L", -1),
                ArmOf("R", 1)))));

    /// <summary>
    /// Corners run round the outline in order, about the origin, so a larger size widens the mask
    /// on all sides and the two in Head stay concentric.
    /// </summary>
    static Vector2[] Mask(float size) =>
        [.. new Vector2[] { new(0, -0.26f), new(0.22f, -0.1f), new(0.27f, 0.16f), new(0, 0.22f), new(-0.27f, 0.16f), new(-0.22f, -0.1f) }
            .Select(corner => corner * size)];

    /// <summary>Nothing joins its parts. The left blade is the right one turned over.</summary>
    static SceneObject ArmOf(string side, float sign) => Objects.New($"Arm{side}").At(0.62f * sign, 0.68f).Holding(
        Part("Pauldron", Pauldron).Turned(0, 0, -58 * sign),
        Objects.New($"Hand{side}").At(0.3f * sign, -0.44f, 0.12f).Holding(
            Objects.New("Grip").Turned(128, 8 * sign, 0).Holding(Part("Blade", Blade).Turned(0, 90 - 90 * sign, 0)),
            Muzzle(side, 0.9f, -0.3f)));
}
