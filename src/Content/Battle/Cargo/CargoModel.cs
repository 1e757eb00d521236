/*
 * Draws the cargo's figure as meshes and joins them into a tree of named parts. The tracks and
 * treads hang on the root, while the cab, core and aerial hang on the hull, so CargoMood can
 * rattle or tilt the hull with its load and leave the belts on the ground. Parts that move by
 * themselves are modelled around their own pivot and put in place by Build; the tracks, treads and
 * hull are modelled where they stand.
 */
using Game;
using static Content.Rig;
using static Content.RobotParts;

namespace Content;

/// <summary>A stout little crawler with round eyes, and on its back a glowing core in a brass cage.</summary>
static class CargoModel
{
    const uint Cream = 0xFFF3DC, Teal = 0x2CC4B8, DeepTeal = 0x14777C, Black = 0x262B42, Slate = 0x3C4564, Brass = 0xF2B63C;

    /// <summary>The place of the cage's foot, along the hull.</summary>
    const float Bed = -0.42f;

    /// <summary>
    /// Set above the meshes because static fields are initialised in the order of the text; the
    /// mesh builders then find their paints ready.
    /// </summary>
    static readonly Paint Core = Paint.Glowing(0xFFD24E), Heart = Paint.Glowing(0xFFFBE4), Eye = Paint.Glowing(0xC8FBFF);

    /// <summary>It is found in any crowd, though it never outshines the robot.</summary>
    static readonly Material Polish = new() { Glow = 0.12f };

    static readonly Mesh Tracks = Mesh(m => m.Mirrored(() =>
    {
        m.Box(Black, new(1, 0.36f, 0), new(0.54f, 0.7f, 2.7f), bevel: 0.24f)
            .Box(Cream, new(0.98f, 0.8f, 0), new(0.6f, 0.13f, 2.2f), bevel: 0.06f)
            .Block(Paint.Plain(Teal), new(1.02f, 0.87f, 0), new(0.26f, 0.02f, 1.9f));
        // Wheels at -0.76, 0 and 0.76. Their centres lie on the belt's outer face, 1 + 0.54 / 2 =
        // 1.27, so half of each disc stands out.
        for (int wheel = -1; wheel <= 1; wheel++)
            m.Cylinder(Steel, new(1.27f, 0.36f, 0.76f * wheel), new(0.46f, 0.08f, 0.46f), Across, segments: 10);
    }));

    /// <summary>The belts' tops, in strips narrow enough to carry the bands that run along them.</summary>
    static readonly Mesh Treads = Mesh(m => m.Mirrored(() =>
    {
        const float Strip = 0.07f;
        // 35 strips of 0.07 make a belt 2.45 long. At 0.725 they lie just over the track's top at
        // 0.71, where they can't flicker against it, and just under the fender, which begins at
        // 0.735.
        for (int i = -17; i <= 17; i++) m.Quad(Paint.Plain(0x9AA6C8), new(1, 0.725f, Strip * i), new(0.42f, Strip));
    }));

    static readonly Mesh Hull = Mesh(m =>
    {
        m.Box(Cream, new(0, 0.74f, -0.1f), new(1.44f, 0.56f, 2.5f), bevel: 0.16f)
            .Box(Slate, new(0, 0.5f, 1.18f), new(1.3f, 0.26f, 0.3f), bevel: 0.08f)
            .Cylinder(DeepTeal, new(0, 1.06f, Bed), new(1.5f, 0.16f, 1.5f), segments: 20, bevel: 0.04f)
            .Torus(Brass, new(0, 1.16f, Bed), new(1.42f, 0.13f, 1.42f), segments: 20, sides: 5)
            .Mirrored(() => m
                .Cylinder(Steel, new(0.42f, 1.08f, -1.36f), new(0.2f, 0.6f, 0.2f), new(-14, 0, 0), segments: 8)
                .Cylinder(Black, new(0.42f, 1.4f, -1.44f), new(0.26f, 0.12f, 0.26f), new(-14, 0, 0), segments: 8));

        // Open on top, where the camera looks in.
        for (int side = 0; side < 4; side++)
            m.In(new(0, 0, Bed), new(0, 45 + 90 * side, 0), () => m
                .Box(Brass, new(0, 1.52f, 0.7f), new(0.15f, 0.8f, 0.12f), new(-10, 0, 0), bevel: 0.04f));
        // Joins the tops of the four posts: leaning 10 degrees, each comes in by about 0.07 over
        // its upper 0.4, from 0.7 to 0.63, half of this ring's width.
        m.Torus(Brass, new(0, 1.9f, Bed), new(1.26f, 0.13f, 1.26f), segments: 20, sides: 5);
    });

    static readonly Mesh Cab = Mesh(m => m
        .Box(Cream, Vector3.Zero, new(1.34f, 0.78f, 0.8f), new(-8, 0, 0), bevel: 0.22f)
        .Box(Teal, new(0, 0.39f, -0.04f), new(0.9f, 0.1f, 0.5f), new(-8, 0, 0), bevel: 0.05f)
        .Box(Glass, new(0, 0.04f, 0.36f), new(1.12f, 0.5f, 0.16f), new(-8, 0, 0), bevel: 0.07f)
        .Block(Paint.Plain(Brass), new(0, -0.34f, 0.41f), new(0.5f, 0.09f, 0.04f)));

    /// <summary>
    /// Centred on zero, so that a blink, which squeezes the height to a tenth, closes them towards
    /// their middle.
    /// </summary>
    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m
        .Cylinder(Eye, new(0.28f, 0, 0), new(0.34f, 0.06f, 0.34f), Forwards, segments: 12)));

    /// <summary>
    /// The mesh of the part "Core"; in this class the name Core is a paint. The tilted ring makes
    /// its turning visible.
    /// </summary>
    static readonly Mesh Glow = Mesh(m => m
        .Ball(Core, Vector3.Zero, new(1), segments: 8, rings: 5, faceted: true)
        .Torus(Heart, Vector3.Zero, new(1.14f, 0.08f, 1.14f), new(16, 0, 0), segments: 16, sides: 4));

    /// <summary>
    /// The rod starts at zero and rises to 0.9, so it sways about its foot instead of its middle.
    /// </summary>
    static readonly Mesh Aerial = Mesh(m => m
        .Cylinder(Steel, new(0, 0.45f, 0), new(0.05f, 0.9f, 0.05f), segments: 5)
        .Extrude(Teal, new(0.02f, 0.6f, 0), [new(0, 0), new(0, 0.32f), new(0.52f, 0.16f)], 0.05f, new(0, 90, 0)));

    /// <summary>The <see cref="CargoMood"/> moves its parts "Hull", "Eyes", "Core" and "Aerial".</summary>
    public static SceneObject Build() => Objects.New("Crawler").Holding(
        Part("Tracks", Tracks, Polish),
        Part("Treads", Treads, new Material { Bands = 2.5f, CastsShadow = false }).With(new RollingTreads { ScrollSpeed = 2.5f }),
        Part("Hull", Hull, Polish).Holding(
            Part("Cab", Cab, Polish).At(0, 1.22f, 0.78f).Holding(Part("Eyes", Eyes, Polish).At(0, 0.05f, 0.46f).Turned(-8, 0, 0)),
            Part("Core", Glow, Polish).At(0, 1.56f, Bed),
            Part("Aerial", Aerial, Polish).At(-0.52f, 1.56f, 0.6f)));
}
