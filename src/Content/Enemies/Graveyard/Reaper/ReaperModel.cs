/*
 * Holds the reaper's meshes, and Build joins them into one tree with the animator on its root.
 * ReaperMoves animates the parts by name, so the names given here are the link between the two.
 * The cloaked and the bare form are both in the tree from the start, and the clips shrink away
 * whichever is not wanted. Scythe is also used for the thrown weapon and for the one left planted
 * at the end.
 */
using static Content.Rig;
using static Content.Undead;

namespace Content;

/// <summary>A thin hood and a huge scythe. Under the cloak are a rib cage with a burning heart, and wings of bone.</summary>
static class ReaperModel
{
    public const uint Cloth = 0x44285E;

    /// <summary>Degrees by which the held blade lies back, so that the high camera never sees only its edge.</summary>
    public const float BladeTilt = 62;

    /// <summary>
    /// Colours of the cloak's inside and the wings, of the blade, and of the shaft.
    /// </summary>
    const uint Lining = 0xC8304E, Steel = 0xE4E8F8, Wood = 0x8A4A34;

    static readonly Paint Ember = Paint.Glowing(0xFF5A2E);

    /// <summary>
    /// Runs along the back from the shaft to the tip at (-3.5, -1.15), then home along the inner
    /// curve.
    /// </summary>
    static readonly Vector2[] Blade =
    [
        new(0.25f, 0.4f), new(-0.9f, 0.62f), new(-2, 0.42f), new(-2.9f, -0.15f), new(-3.5f, -1.15f),
        new(-2.6f, -0.55f), new(-1.8f, -0.3f), new(-0.9f, -0.26f), new(0.25f, -0.4f),
    ];

    /// <summary>
    /// A narrow strip along the blade's inner curve, which it overlaps on one side and passes
    /// slightly on the other.
    /// </summary>
    static readonly Vector2[] Edge =
    [
        new(-0.3f, -0.18f), new(-0.9f, -0.1f), new(-1.85f, -0.14f), new(-2.7f, -0.44f), new(-3.56f, -1.24f),
        new(-2.56f, -0.64f), new(-1.78f, -0.4f), new(-0.9f, -0.36f), new(-0.3f, -0.42f),
    ];

    /// <summary>
    /// One wing only, with its root at x = 0; Wings mirrors it.
    /// </summary>
    static readonly Vector2[] Membrane =
        [new(0, 0.2f), new(1.3f, 1.2f), new(3, 0.3f), new(2.2f, 0.1f), new(2.1f, -0.8f), new(1.4f, -0.4f), new(0.9f, -1.1f), new(0, -0.5f)];

    /// <summary>
    /// Five long with its middle at 0.7, so it runs from -1.8 to 3.2 about the grip. The blade sits
    /// at 2.9, just under the top.
    /// </summary>
    static readonly Mesh Shaft = Mesh(m => m.Cylinder(Wood, new(0, 0.7f, 0), new(0.28f, 5, 0.28f), segments: 6));

    /// <summary>
    /// The glowing edge is 0.18 deep against the steel's 0.14, so it stands out by 0.02 on both
    /// faces and is not swallowed where they overlap.
    /// </summary>
    static readonly Mesh Steelwork = Mesh(m => m
        .Extrude(Steel, Vector3.Zero, Blade, depth: 0.14f)
        .Extrude(Ember, Vector3.Zero, Edge, depth: 0.18f)
        .Ball(Crowns.Gold, Vector3.Zero, new(0.7f), segments: 6)
        .Cone(Crowns.Gold, new(0.65f, 0, 0), new(0.36f, 0.8f, 0.36f), new(0, 0, -90), segments: 4));

    /// <summary>
    /// Nine cones round the lower rim point down and outward, which makes the hem ragged.
    /// </summary>
    static readonly Mesh Cloak = Mesh(m => m
        .Lathe(Cloth, Vector3.Zero, [new(1.35f, -1.9f), new(0.95f, -0.8f), new(0.8f, 0.1f)], segments: 10)
        .Lathe(Lining, Vector3.Zero, [new(1.3f, -0.1f), new(1.15f, 0.35f), new(0.5f, 0.75f)], segments: 10, size: new(1, 1, 0.8f))
        .Round(9, () => m.Cone(Cloth, new(0, -2.1f, 1.3f), new(0.9f, 1.1f, 0.5f), new(142, 0, 0), segments: 4))
        .Torus(Crowns.Gold, new(0, -0.95f, 0), new(2.2f, 0.16f, 2.2f), segments: 10, sides: 4));

    /// <summary>
    /// The ring stands upright round the face, in a lighter shade, so that the opening shows
    /// against the hood.
    /// </summary>
    static readonly Mesh Hood = Mesh(m => m
        .Ball(Cloth, new(0, 0.05f, -0.4f), new(1.85f, 2, 1.6f), segments: 10)
        .Torus(EnemyPalette.Shade(Cloth, 0.18f), new(0, -0.05f, 0.26f), new(1.85f, 0.34f, 2.05f), Forwards, segments: 10, sides: 4)
        .Cone(Cloth, new(0, 1.25f, -0.6f), new(1.1f, 1.5f, 1.1f), new(-12, 0, 0), segments: 7));

    static readonly Mesh Head = Mesh(m => m.In(new(0, 0.05f, 0.1f), Vector3.Zero, 1.25f, () => m.Skull(burning: true, segments: 10)));

    /// <summary>
    /// Flames in place of the hood: a tall one in the middle and a paler one on each side.
    /// </summary>
    static readonly Mesh Mane = Mesh(m => m
        .Cone(Ember, new(0, 1.1f, -0.2f), new(1, 1.6f, 0.9f), segments: 5)
        .Mirrored(() => m.Cone(Paint.Glowing(0xFFA23A), new(0.5f, 0.8f, -0.1f), new(0.6f, 1.1f, 0.6f), new(0, 0, -26), segments: 4)));

    static readonly Mesh Ribs = Mesh(m =>
    {
        // The heart is 0.95 wide and sits at the height of the second rib, which is 1.55 wide, so
        // it glows out between the bones. The cone is the spine, turned to taper downward.
        m.Ball(Ember, new(0, -0.3f, 0.1f), new(0.95f), segments: 8)
            .Cone(Bone, new(0, -1.1f, -0.3f), new(0.5f, 2.6f, 0.5f), new(186, 0, 0), segments: 5);
        // Each ring is flattened to 0.85 of its width: the top one is 1.7 wide and 1.45 deep, the
        // lowest 0.85 and 0.72.
        foreach (var (height, width) in new[] { (0.2f, 1.7f), (-0.3f, 1.55f), (-0.8f, 1.25f), (-1.3f, 0.85f) })
            m.Torus(Bone, new(0, height, 0), new(width, 0.2f, 0.85f * width), segments: 8, sides: 4);
    });

    /// <summary>
    /// Laid back by 72 degrees, so that the high camera sees their surface. The bones follow the
    /// membrane's spread, and the whole is drawn once and mirrored.
    /// </summary>
    static readonly Mesh Wings = Mesh(m => m.Mirrored(() => m.In(new(0.4f, 0, 0), new(-72, 0, 10), () => m
        .Extrude(Lining, Vector3.Zero, Membrane, depth: 0.08f)
        .Cylinder(Bone, new(0.65f, 0.7f, 0.04f), new(0.24f, 1.7f, 0.24f), new(0, 0, -52), segments: 5)
        .Cone(Bone, new(2.2f, 0.73f, 0), new(0.26f, 2.1f, 0.26f), new(0, 0, -118), segments: 5)
        .Cone(Bone, new(1.7f, 0.2f, 0), new(0.2f, 2.2f, 0.2f), new(0, 0, -158), segments: 5))));

    /// <summary>
    /// Lies along z, with the fist at 1.1, which is where Build hangs "Hand".
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Cylinder(Bone, new(0, 0, 0.5f), new(0.24f, 1.1f, 0.24f), Forwards, segments: 5)
        .Ball(Bone, new(0, 0, 1.1f), new(0.56f), segments: 6));

    /// <summary>
    /// Raised by 0.06, so that it does not flicker against the ground.
    /// </summary>
    static readonly Mesh Pool = Mesh(m => m.Disc(Paint.Plain(Hollow), new(0, 0.06f, 0), new(3.2f), segments: 14));

    /// <summary>Gripped at the origin; its shaft stands along y and its blade points to -x.</summary>
    public static SceneObject Scythe(float bladeTilt) =>
        Part("Scythe", Shaft).Holding(Part("Blade", Steelwork).At(0, 2.9f).Turned(-bladeTilt, 0, 0));

    /// <summary>
    /// The pool is outside "Body" and so stays on the ground when the body sinks. "Hand" turns by
    /// -55 degrees to undo the right arm's 55, which leaves the scythe facing as the chest does. It
    /// holds nothing but the scythe, so shrinking it disarms the reaper.
    /// </summary>
    public static SceneObject Build() => Objects.New("Reaper")
        .Holding(
            Part("Pool", Pool),
            Objects.New("Body").Holding(Objects.New("Chest").At(0, 2.7f).Holding(
                Part("Cloak", Cloak), Part("Ribs", Ribs), Part("Wings", Wings).At(0, 0.3f, -0.6f),
                Part("Head", Head).At(0, 1.2f, 0.25f).Turned(-34, 0, 0).Holding(Part("Hood", Hood), Part("Mane", Mane)),
                Part("ArmL", Arm).At(-0.95f, 0, 0.1f).Turned(10, -40, 0),
                Part("ArmR", Arm).At(0.95f, 0, 0.1f).Turned(0, 55, 0)
                    .Holding(Objects.New("Hand").At(0, 0, 1.1f).Turned(0, -55, 0).Holding(Scythe(BladeTilt).Turned(-8, 0, -22))))))
        .With(new Animator { Graph = ReaperMoves.Graph });
}
