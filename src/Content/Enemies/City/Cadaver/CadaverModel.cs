/*
 * Shapes the cadaver's meshes once and hangs them in a tree of named parts. Those names are a
 * contract: the clips of CadaverMoves turn them, Cadaver looks up Bulk and Belly, and LeakingSack
 * throws from Sack. Stitches and wounds follow the same seams through AlongSeams but are separate
 * parts, so that the animation can show one and hide the other. Limbs are modelled from their
 * joint outwards, so turning a part swings it at shoulder or hip.
 */
using static Content.Rig;
using static Content.ZombieHeads;

namespace Content;

/// <summary>
/// A heap stitched from several owners: three heads, a mouth in its belly, a hook in one fist and a sack in the other.
/// Only the great head is green: it must be found at once from any side.
/// </summary>
static class CadaverModel
{
    public const uint Flesh = 0xF0A890, Bruise = 0xBC7E98;

    const uint Burlap = 0xC89A58, Gullet = 0x5A1630;
    const float BellyRadius = 1.75f;

    /// <summary>Each seam is an arc over the belly: how its circle is turned, and the degrees along it.</summary>
    static readonly (Vector3 Turn, int From, int To)[] Seams =
    [
        (new(0, 42, 0), 20, 110), (new(0, -48, 0), 25, 100),
        (new(0, 180, 0), 15, 110), (new(-35, 90, 0), 10, 80), (new(0, -125, 0), 20, 100),
    ];

    /// <summary>
    /// The mouth is built in a frame tipped 66 degrees forwards, in which y points out of the
    /// belly. Whatever is placed there needs a height near the radius of 1.75 to break the surface.
    /// </summary>
    static readonly Mesh Belly = Mesh(m => m
        .Ball(Flesh, Vector3.Zero, new(2 * BellyRadius), segments: 14)
        .Ball(Bruise, new(0.75f, 0.55f, -0.6f), new(2.1f), segments: 9)
        .Ball(Bruise, new(-0.8f, 0.35f, -0.55f), new(2.1f), segments: 9)
        .In(Vector3.Zero, new(66, 0, 0), () =>
        {
            m.Ball(Paint.Plain(Gullet), new(0, 1.5f, 0), new(1.9f, 0.62f, 1.05f), segments: 10, rings: 4);
            // The squares bend the row of teeth round the belly: at x = 0.2 a tooth sits at height
            // 1.788, at x = 0.6 at 1.692 and a little further along z.
            foreach (float x in new[] { -0.6f, -0.2f, 0.2f, 0.6f })
                m.Cone(Ivory, new(x, 1.8f - 0.3f * x * x, -0.24f + 0.2f * x * x), new(0.34f, 0.46f, 0.2f), Forwards, segments: 4);
            m.Mirrored(() => m.Cone(Ivory, new(0.4f, 1.76f, 0.3f), new(0.32f, 0.4f, 0.2f), -Forwards, segments: 4));
        }));

    /// <summary>
    /// The dark strip lies 0.02 below the thread that crosses it, so the two do not share a
    /// surface.
    /// </summary>
    static readonly Mesh Stitches = Mesh(m => AlongSeams(m, step: 13, () => m
        .Block(Paint.Plain(Gullet), new(0, BellyRadius - 0.02f, 0), new(0.09f, 0.08f, 0.42f))
        .Block(Paint.Plain(Soot), new(0, BellyRadius, 0), new(0.44f, 0.1f, 0.1f))));

    static readonly Mesh Wounds = Mesh(m =>
    {
        AlongSeams(m, step: 22, () => m.Ball(Paint.Plain(0xA82C40), new(0, BellyRadius - 0.04f, 0),
            new(0.42f, 0.24f, 0.95f), segments: 4, rings: 2));
        // Five bones stand 40 degrees apart round yaw 180, which is the back, away from the mouth.
        foreach (float yaw in new[] { 100f, 140, 180, 220, 260 })
            m.In(Vector3.Zero, new(52, yaw, 0), () => m.Cone(Ivory, new(0, 2.3f, 0), new(0.46f, 1.1f, 0.46f), segments: 5));
    });

    /// <summary>
    /// Public because the boss's end shows this same head as its keepsake.
    /// </summary>
    public static readonly Mesh Head = Mesh(m => m.ZombieHead()
        .Mirrored(() => m
            .Ball(Brains, new(0.19f, 0.5f, -0.02f), new(0.5f, 0.5f, 0.76f), segments: 7)
            .Cylinder(Hooks.Iron, new(0.58f, -0.1f, 0), new(0.24f, 0.3f, 0.24f), new(0, 0, 90), segments: 6)));

    static readonly Mesh LeftHead = OnNeck(Bruise, Ivory), RightHead = OnNeck(0xF2D6C8, 0xFFC23A);

    static readonly Mesh HookArm = Mesh(m => m
        .Ball(Flesh, Vector3.Zero, new(1.3f), segments: 8)
        .Cylinder(EnemyPalette.Shade(Flesh, -0.15f), new(0, 0, 0.7f), new(0.8f, 1.1f, 0.8f), Forwards, segments: 7)
        .Cylinder(Soot, new(0, 0, 1), new(1, 0.3f, 1), Forwards, segments: 7)
        .Box(Flesh, new(0, 0, 1.5f), new(1, 0.9f, 0.85f), bevel: 0.2f));

    static readonly Mesh SackArm = Mesh(m => m
        .Ball(Bruise, Vector3.Zero, new(1), segments: 8)
        .Cylinder(Bruise, new(0, 0, 0.6f), new(0.5f, 1.1f, 0.5f), Forwards, segments: 6)
        .Ball(Flesh, new(0, 0, 1.25f), new(0.75f), segments: 7));

    static readonly Mesh Leg = Mesh(m => m.Box(Soot, new(0, -0.35f, 0.25f), new(1, 0.7f, 1.5f), bevel: 0.2f, taper: 0.75f));

    /// <summary>
    /// The fist and LeakingSack share this mesh, so the sack that flies looks like the one that was
    /// held. The profile pinches to 0.14 at height 1, where the cylinder ties it, and flares again
    /// above.
    /// </summary>
    public static Mesh Sack { get; } = Mesh(m => m
        .Lathe(Burlap, Vector3.Zero,
            [new(0.4f, 0), new(0.64f, 0.3f), new(0.5f, 0.75f), new(0.14f, 1), new(0.34f, 1.28f)], segments: 7)
        .Cylinder(Gullet, new(0, 1, 0), new(0.42f, 0.12f, 0.42f), segments: 6));

    /// <summary>
    /// Bulk starts at the floor and is what the boss's swelling scales; Body inside it is left to
    /// the clips, so the two scales multiply instead of overwriting each other. The soles stand at
    /// 1.9 - 1.2 - 0.7 = 0 and therefore stay on the floor at any size. Muzzle is outside Bulk and
    /// does not move when it grows.
    /// </summary>
    public static SceneObject Build() => Objects.New("Cadaver")
        .Holding(
            Objects.New("Bulk").Holding(Objects.New("Body").At(0, 1.9f).Holding(
                Part("Belly", Belly).Holding(Part("Stitches", Stitches), Part("Wounds", Wounds)),
                Part("Head", Head).At(0, 2.2f, 0.35f).Turned(-26, 0, 0).Scaled(1.7f),
                Part("HeadL", LeftHead).At(-1.85f, 2.1f, -0.6f).Turned(-28, -12, 36).Scaled(0.75f),
                Part("HeadR", RightHead).At(1.75f, 2.1f, -0.7f).Turned(-28, 12, -36).Scaled(0.7f),
                Part("ArmL", SackArm).At(-1.7f, 0.5f, 0.1f).Turned(20, -56, 0).Holding(Part("Sack", Sack).At(0, -1.15f, 1.5f)),
                Part("ArmR", HookArm).At(1.75f, 0.5f, 0).Turned(10, 44, 0)
                    .Holding(Part("Hook", Hooks.Hook).At(0, 0, 1.8f).Scaled(1.7f)),
                Part("LegL", Leg).At(-0.85f, -1.2f, 0.3f),
                Part("LegR", Leg).At(0.85f, -1.2f, 0.3f))),
            Objects.New("Muzzle").At(0, 0.9f, 1.5f))
        .With(new Animator { Graph = CadaverMoves.Graph });

    static Mesh OnNeck(uint skin, uint eyes) => Mesh(m => m.ZombieHead(skin, eyes)
        .Cylinder(skin, new(0, -1.1f, 0), new(0.44f, 1.6f, 0.44f), segments: 6));

    /// <summary>
    /// Runs the build once per step along each seam. The build draws at the top of the belly; the
    /// inner turn tilts that down the arc and the outer one points the arc. Both ends count, but
    /// the last is met only if the step fits: from 20 to 110, a step of 13 gives seven pieces and
    /// ends at 98.
    /// </summary>
    static void AlongSeams(MeshBuilder m, int step, Action build)
    {
        foreach (var (turn, from, to) in Seams)
            for (int angle = from; angle <= to; angle += step)
                m.In(Vector3.Zero, turn, () => m.In(Vector3.Zero, new(angle, 0, 0), build));
    }
}
