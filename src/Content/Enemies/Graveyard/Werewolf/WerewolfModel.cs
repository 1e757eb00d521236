/*
 * Models the werewolf as a tree of named parts that WerewolfMoves turns, moves and grows by those
 * names. Meshes that take a coat are made once for each palette, so a change of tier recolours
 * them, while hips, hackles, streaks and moon look the same in both. Each part is modelled around
 * its joint, with the origin where it should turn. Coats must be declared before Faces, which
 * copies its first entry, and both before the meshes that use them.
 */
using Game;
using static Content.Rig;

namespace Content;

/// <summary>
/// A wedge of shoulders on all fours, in what is left of its trousers. The chest turns up about the hips when it stands.
/// </summary>
static class WerewolfModel
{
    /// <summary>
    /// Public because Werewolf also takes its portrait and the colours of its change and death from
    /// them.
    /// </summary>
    public const uint Fur = 0xC8683E, Mane = 0x4A2C48, MoonlitFur = 0x3C2348;

    const uint Muzzle = 0xF0D2A8, Bone = 0xFFF6E0, Trousers = 0x7A46B8, Gums = 0xD8486A, Nose = 0x241A30;

    /// <summary>Its fur, muzzle and mane: by day, and as the full moon turns them.</summary>
    static readonly EnemyPalette[] Coats = [new(Fur, Trim: Muzzle, Glow: Mane), new(MoonlitFur, Trim: 0xC04A5E, Glow: 0xA8182E)];

    /// <summary>The colours of its head. From above, one as dark as the rest would be lost in it.</summary>
    static readonly EnemyPalette[] Faces = [Coats[0], new(0x7E4E96, Trim: 0xF4DCE0, Glow: 0xA8182E)];

    /// <summary>
    /// The chest hangs from this with no offset, so both share one pivot and the chest rears up
    /// about the hips.
    /// </summary>
    static readonly Mesh Hips = Mesh(m => m
        .Box(Trousers, Vector3.Zero, new(1.4f, 1.1f, 1.2f), bevel: 0.3f));

    /// <summary>
    /// In these palettes Trim is the muzzle and belly, and Glow is the mane. Despite its name, Glow
    /// is used as an ordinary colour and does not shine.
    /// </summary>
    static readonly TierMesh Chest = new(Coats, (m, coat) =>
    {
        // The box is 2.3 long and tipped by 76 degrees, so it lies almost level and reaches
        // forwards from the hips to the shoulders.
        m.Box(coat.Main, new(0, 0.4f, 1.3f), new(1.3f, 2.3f, 1), new(76, 0, 0), bevel: 0.3f, taper: 2)
            .Ball(coat.Trim, new(0, -0.1f, 1.6f), new(1.6f, 1.1f, 1.7f), segments: 8)
            .Ball(coat.Glow, new(0, 1, 1.85f), new(2.3f, 1.4f, 1.5f), segments: 8, faceted: true);
        // Five tufts fan out around the spine, from one flank over the back to the other, each
        // leaning backwards.
        foreach (float side in new[] { -70f, -36, 0, 36, 70 })
            m.In(new(0, 0.75f, 1.7f), new(0, 0, side), () => m
                .Cone(coat.Glow, new(0, 0.95f, -0.55f), new(0.8f, 1.5f, 0.6f), new(-62, 0, 0), segments: 4, faceted: true));
    });

    /// <summary>
    /// A part of its own rather than some of the chest, so that it can be grown alone: it is kept
    /// at a fifth of its size on all fours and bristles in full once the beast stands.
    /// </summary>
    static readonly Mesh Hackles = Mesh(m =>
    {
        foreach (float side in new[] { -84f, -56, -28, 0, 28, 56, 84 })
            m.In(Vector3.Zero, new(0, 0, side), () => m
                .Cone(Paint.Glowing(0xFF6A2E, 0.7f), new(0, 1.55f, 0.3f), new(0.55f, 1.5f, 0.5f), new(24, 0, 0), segments: 4));
    });

    /// <summary>
    /// The pink inner ears sit 0.15 in front of the outer ones, or they would be buried in them.
    /// What is inside Mirrored is written for one side and appears on both.
    /// </summary>
    static readonly TierMesh Head = new(Faces, (m, coat) => m
        .Box(coat.Main, new(0, 0.1f, 0.2f), new(1.5f, 1.15f, 1.2f), bevel: 0.28f)
        .Box(coat.Trim, new(0, -0.06f, 1.15f), new(0.85f, 1.1f, 0.52f), Forwards, bevel: 0.12f, taper: 0.75f)
        .Ball(Nose, new(0, 0.16f, 1.68f), new(0.46f, 0.34f, 0.36f), segments: 6)
        .Mirrored(() => m
            .Cone(coat.Main, new(0.56f, 1.05f, -0.05f), new(0.66f, 1.1f, 0.44f), new(-16, 0, -18), segments: 4)
            .Cone(Paint.Plain(Gums), new(0.55f, 0.98f, 0.1f), new(0.36f, 0.7f, 0.26f), new(-16, 0, -18), segments: 4)
            .Cone(coat.Trim, new(0.9f, -0.1f, 0.1f), new(0.6f, 0.8f, 0.5f), new(0, 24, -100), segments: 4)
            .Ball(Paint.Glowing(0xFFC23A), new(0.38f, 0.46f, 0.72f), new(0.46f, 0.32f, 0.3f), new(0, 0, 20), segments: 6)
            .Block(Nose, new(0.38f, 0.66f, 0.66f), new(0.6f, 0.12f, 0.24f), new(0, -16, 22))
            .Cone(Bone, new(0.34f, -0.46f, 1.4f), new(0.2f, 0.5f, 0.2f), new(180, 0, 10), segments: 4)));

    /// <summary>
    /// Its origin is the hinge at the back and the bone runs forwards from there, so a turn about x
    /// opens the mouth.
    /// </summary>
    static readonly TierMesh Jaw = new(Faces, (m, coat) => m
        .Box(coat.Trim, new(0, -0.08f, 0.5f), new(0.66f, 0.24f, 1.1f), bevel: 0.08f)
        .Block(Paint.Plain(Gums), new(0, 0.06f, 0.62f), new(0.4f, 0.08f, 1.05f)));

    /// <summary>
    /// The paw reaches 1.55 + 0.275 = 1.825 below the shoulder, and Build puts the shoulder at 1.28
    /// + 0.55 = 1.83, so it rests on the ground. Lengthen the arm and that height must follow.
    /// </summary>
    static readonly TierMesh Arm = new(Coats, (m, coat) =>
    {
        m.Ball(coat.Main, Vector3.Zero, new(1.35f), segments: 8)
            .Cylinder(EnemyPalette.Shade(coat.Main, -0.2f), new(0, -0.85f, 0.15f), new(0.85f, 1.3f, 0.85f), new(-12, 0, 0),
                segments: 7, taper: 0.8f)
            .Box(coat.Glow, new(0, -1.55f, 0.45f), new(1.05f, 0.55f, 1), bevel: 0.18f);
        // The claws stand at -0.41, 0 and 0.41 and turn outwards by 40 times x, about 14 degrees
        // for the outer two. The mesh is the same from both sides, so one serves both arms.
        foreach (float x in new[] { -0.34f, 0, 0.34f })
            m.Cone(Bone, new(1.2f * x, -1.6f, 1.25f), new(0.28f, 0.85f, 0.28f), new(100, 40 * x, 0), segments: 4);
    });

    /// <summary>
    /// The foot ends 1.1 + 0.18 = 1.28 below the hip, which is the height of "Body" in Build. The
    /// trousers keep their colour when the coat changes.
    /// </summary>
    static readonly TierMesh Leg = new(Coats, (m, coat) => m
        .Ball(Trousers, new(0, -0.2f, 0.1f), new(0.85f, 1.1f, 1.1f), segments: 7)
        .Block(coat.Main, new(0, -0.8f, -0.15f), new(0.42f, 0.7f, 0.42f), new(24, 0, 0))
        .Box(coat.Glow, new(0, -1.1f, 0.1f), new(0.66f, 0.36f, 1), bevel: 0.12f));

    /// <summary>
    /// Drawn standing upright and then leaned back by 66 degrees. The tip starts at 1.2, just where
    /// the lathe ends.
    /// </summary>
    static readonly TierMesh Tail = new(Coats, (m, coat) => m.In(Vector3.Zero, new(-66, 0, 0), () => m
        .Lathe(coat.Main, Vector3.Zero, [new(0.14f, 0), new(0.44f, 0.8f), new(0.38f, 1.2f)], segments: 6)
        .Cone(coat.Trim, new(0, 1.55f, 0), new(0.76f, 0.7f, 0.76f), segments: 6)));

    /// <summary>Three streaks that show only while the claws sweep.</summary>
    static readonly Mesh Streaks = Mesh(m =>
    {
        // Each streak is 11 flat pieces, one every 8 degrees. A piece is 0.15 of its distance
        // long, a little more than the 0.14 that 8 degrees span, so no gaps show. The width falls
        // from 0.46 in the middle to 0.06 at 40 degrees, which tapers the ends. The outermost
        // stays within the claws' reach of 6.
        foreach (float reach in new[] { 3.6f, 4.5f, 5.4f })
            for (int yaw = -40; yaw <= 40; yaw += 8)
                m.In(Vector3.Zero, new(0, yaw, 0), () => m
                    .Quad(Paint.Glowing(0xFFD8A0), new(0, 0, reach), new(0.15f * reach, 0.46f - MathF.Abs(yaw) / 100f)));
    });

    /// <summary>It rises behind the beast for as long as that changes.</summary>
    static readonly Mesh Moon = Mesh(m => m.In(Vector3.Zero, -Forwards, () =>
    {
        // The discs lie 0.02 apart, the craters uppermost, since surfaces in one plane would
        // flicker.
        m.Disc(Paint.Glowing(0x7FA8E8, 0.3f), Vector3.Zero, new(4.4f), segments: 20)
            .Disc(Paint.Glowing(0xD4E0F8, 0.3f), new(0, 0.02f, 0), new(3.8f), segments: 20);
        foreach (var (x, y, size) in new[] { (-0.7f, 0.6f, 1.1f), (0.8f, -0.3f, 0.8f), (-0.3f, -1, 0.6f), (0.6f, 1.1f, 0.5f) })
            m.Disc(Paint.Glowing(0x9CB8E0, 0.3f), new(x, 0.04f, y), new(size), segments: 9);
    }));

    /// <summary>What is left of it: the trousers, spread out on the ground.</summary>
    public static readonly Mesh Rags = Mesh(m => m
        .Box(Trousers, new(0, 0.25f, 0.7f), new(1.5f, 0.4f, 0.6f), bevel: 0.1f)
        .Block(Bone, new(0, 0.42f, 0.9f), new(1.4f, 0.14f, 0.16f))
        .Mirrored(() => m
            .Box(Trousers, new(0.5f, 0.2f, -0.2f), new(0.66f, 0.34f, 1.5f), new(0, -12, 0), bevel: 0.1f)
            .Cone(Trousers, new(0.56f, 0.15f, -1.05f), new(0.3f, 0.6f, 0.2f), new(-90, 0, 0), segments: 4)
            .Cone(Trousers, new(0.82f, 0.15f, -1), new(0.3f, 0.5f, 0.2f), new(-90, 0, 0), segments: 4)));

    /// <summary>
    /// "Body" stands 1.9 back, which brings the shoulders, 1.9 in front of the hips, right over the
    /// root. Streaks and moon are its siblings, so they neither twist nor grow with the beast.
    /// </summary>
    public static SceneObject Build() => Objects.New("Werewolf")
        .Holding(
            Part("Body", Hips).At(0, 1.28f, -1.9f).Holding(
                Chest.Part("Chest").Holding(
                    Part("Hackles", Hackles).At(0, 0.7f, 1.7f),
                    Head.Part("Head").At(0, 0.95f, 2.7f).Turned(-12, 0, 0).Scaled(1.1f)
                        .Holding(Jaw.Part("Jaw").At(0, -0.42f, 0.5f)),
                    Arm.Part("ArmL").At(-1.5f, 0.55f, 1.9f).Turned(0, -14, 0),
                    Arm.Part("ArmR").At(1.5f, 0.55f, 1.9f).Turned(0, 14, 0)),
                Leg.Part("LegL").At(-0.75f, 0),
                Leg.Part("LegR").At(0.75f, 0),
                Tail.Part("Tail").At(0, 0.3f, -0.5f)),
            Part("Streaks", Streaks).At(0, 0.8f),
            Part("Moon", Moon).At(0, 0, -4.5f).Scaled(1.9f).With(new LookAtCamera()))
        .With(new Animator { Graph = WerewolfMoves.Graph });
}
