/*
 * Builds the figure of one tall cactus: a trunk that carries two arms, an empty Mouth object and
 * an animator. The meshes, clips and graph are static, so figures share them, while Build makes
 * new scene objects on each call. Clips find parts by the names Trunk, ArmL and ArmR, so a name
 * changed in Build must change in the clips too. The graph idles until Walking holds or a Charge
 * or Attack trigger comes.
 */
using static Content.Rig;

namespace Content;

/// <summary>A candelabra that waddles on its roots, with both arms raised like a gunman's.</summary>
static class BigCactusModel
{
    public static readonly EnemyPalette Palette = new(0x23845A, Trim: 0xFF7A3C, Glow: 0xFFE25A);

    static readonly Mesh Trunk = Mesh(m =>
    {
        m.Lathe(Palette.Main, Vector3.Zero, [new(0.36f, 0), new(0.52f, 1.6f), new(0.4f, 2.15f), new(0, 2.35f)],
                segments: 6, faceted: true)
            .Blossom(Palette, new(0, 2.38f, -0.08f), 0.85f, new(-8, 0, 0))
            .Scowl(new(0, 1.86f, 0.56f), tilt: 70, size: 0.8f)
            .Quad(Paint.Plain(0x161A2E), new(0, 1.36f, 0.53f), new(0.26f, 0.3f), new(86, 0, 0))
            .Mirrored(() => m.Cone(0x8A5A3C, new(0.3f, 0.14f, 0.1f), new(0.7f, 0.3f, 0.7f), segments: 4));
        // Each spine starts 0.38 from the trunk's axis and ends at 0.38 + 0.4 = 0.78, and a tilt
        // of 70 leaves it 20 degrees above level.
        foreach (var (height, yaw) in new[] { (1.9f, 100f), (1.9f, -100f), (1.5f, 180f), (0.6f, 40f), (0.7f, -50f) })
            m.In(new(0, height, 0), default, () => m.Prickle(tilt: 70, yaw, from: 0.38f, length: 0.4f));
    });

    /// <summary>
    /// One mesh serves both sides. It reaches along +X, and Build turns ArmL by 180 degrees to
    /// reach the other way.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Cylinder(Palette.Main, new(0.5f, 0, 0), new(0.46f, 0.8f, 0.46f), new(0, 0, 90), segments: 4)
        .Lathe(EnemyPalette.Shade(Palette.Main, 0.12f), new(1, -0.25f, 0),
            [new(0.22f, 0), new(0.34f, 0.3f), new(0.32f, 1.05f), new(0, 1.3f)], segments: 5, faceted: true)
        .Blossom(Palette, new(1, 1.07f, 0), 0.55f)
        .In(new(1, 0.6f, 0), default, () => m.Prickle(75, 90, from: 0.24f, length: 0.38f))
        .In(new(1, 0.1f, 0), default, () => m.Prickle(100, 90, from: 0.24f, length: 0.38f)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.8f)
        .Squash("Trunk", Beat.Swell, 0.04f).Turn("ArmL", Beat.Sway, z: 5).Turn("ArmR", Beat.Sway, z: 5);

    static readonly AnimationClip Waddle = AnimationClip.Loop("Walk", 0.7f).PacedBy("Speed", 2)
        .Turn("Trunk", Beat.Sway, y: 16, z: 11).Move("Trunk", Beat.Hop.Times(2), y: 0.14f)
        .Turn("ArmL", Beat.Sway, x: 18).Turn("ArmR", Beat.Sway, x: 18);

    /// <summary>
    /// Nine tenths of the swelling come in the first 60% of the clip: with x: 0.3 the trunk is 0.27
    /// wider after 0.54 of the 0.9 seconds. It must stand above Swell, since static fields are set
    /// in the order they are written.
    /// </summary>
    static readonly Beat Filling = Beat.Keys((0, 0), (0.6f, 0.9f), (1, 1));

    static readonly AnimationClip Swell = AnimationClip.Once("Charge", 0.9f)
        .Grow("Trunk", Filling, x: 0.3f, z: 0.3f).Turn("Trunk", Filling, x: -16).Turn("Trunk", Beat.Sway.Times(8), z: 2.5f);

    static readonly AnimationClip Fire = AnimationClip.Once("Attack", 0.6f).BlendedIn(0.04f)
        .Turn("Trunk", Beat.Kick, x: 20).Squash("Trunk", Beat.Kick, 0.15f)
        .Turn("ArmL", Beat.Kick, x: -65).Turn("ArmR", Beat.Kick, x: 65);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Waddle).On("Charge", Swell).On("Attack", Fire);

    /// <summary>
    /// The arms hang from the trunk and so follow its turns and hops. Mouth sits beside the trunk
    /// and stays put when the trunk leans.
    /// </summary>
    public static SceneObject Build() => Objects.New("BigCactus")
        .Holding(
            Part("Trunk", Trunk).Holding(Part("ArmR", Arm).At(0, 1.15f), Part("ArmL", Arm).At(0, 0.8f).Turned(0, 180, 0)),
            Objects.New("Mouth").At(0, 1, 0.4f))
        .With(new Animator { Graph = Graph });
}
