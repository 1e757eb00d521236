/*
 * Builds the treant's figure and the clips that move it. The meshes sit in static fields, and
 * Build hangs them as named parts under one object whose Animator plays Graph. The clips find
 * their parts by these names, so a part renamed in Build must be renamed in the clips too. Idle
 * plays until "Walking" or "Attack" calls for another clip.
 */
using static Content.Rig;

namespace Content;

/// <summary>A forked stump with a scowl and the last leaves of autumn. It lifts its boughs and drives them into the ground.</summary>
public static class TreantModel
{
    public const uint Bark = 0x54364A, Leaves = 0xC42C54;

    /// <summary>Seconds from the start of its attack until its boughs are in the ground.</summary>
    public const float WindUp = 0.6f;

    /// <summary>The share of the attack at which that is.</summary>
    const float Plunge = 0.3f;

    const uint Heartwood = 0xF2CC8C, Hollow = 0x24162A;

    /// <summary>
    /// The three discs lie 0.01 apart, just above the trunk's top at 1.55; at one height they would
    /// flicker through each other.
    /// </summary>
    static readonly Mesh Stump = Mesh(m => m
        .Lathe(Bark, Vector3.Zero, [new(0.85f, 0), new(0.62f, 0.45f), new(0.66f, 1.55f)], segments: 7, faceted: true)
        .Disc(Paint.Plain(Heartwood), new(0, 1.56f, 0), new(1.08f), segments: 7)
        .Disc(Paint.Plain(0xC8945A), new(0, 1.57f, 0), new(0.6f), segments: 7)
        .Disc(Paint.Plain(Heartwood), new(0, 1.58f, 0), new(0.36f), segments: 5)
        .Block(Paint.Plain(Hollow), new(0, 0.6f, 0.58f), new(0.62f, 0.3f, 0.2f), taper: 0.65f)
        .Cone(EnemyPalette.Shade(Bark, 0.25f), new(0, 0.96f, 0.82f), new(0.22f, 0.5f, 0.22f), Forwards, segments: 3)
        .Mirrored(() => m
            .Block(Paint.Glowing(0xFFE060), new(0.29f, 1.16f, 0.56f), new(0.34f, 0.22f, 0.2f), new(0, 22, 20))));

    static readonly Mesh Bough = Mesh(m => m
        .Cylinder(Bark, new(0, 0.55f, 0), new(0.46f, 1.2f, 0.46f), segments: 4, taper: 0.6f, faceted: true)
        .Cone(Bark, new(0, 1.05f, 0.32f), new(0.22f, 0.85f, 0.22f), new(50, 0, 0), segments: 3)
        .Cone(Bark, new(0, 1.5f, -0.08f), new(0.26f, 0.8f, 0.26f), new(-12, 0, 0), segments: 3)
        .Round(3, () => m.In(new(0, 1.2f, 0), new(62, 50, 0), () => m
            .Lathe(Leaves, Vector3.Zero, [new(0, 0), new(0.36f, 0.42f), new(0, 0.95f)], segments: 4, faceted: true))));

    static readonly Mesh Roots = Mesh(m => m.Round(5, () => m
        .Cone(EnemyPalette.Shade(Bark, -0.35f), new(0, 0.2f, 0.9f), new(0.46f, 0.9f, 0.4f), new(104, 0, 0), segments: 3)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 2.4f)
        .Turn("BoughL", Beat.Sway, z: 6).Turn("BoughR", Beat.Sway.Late(0.15f), z: 6);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 1).PacedBy("Speed", 1.4f)
        .Turn("Roots", Beat.Sway, y: 28).Turn("Body", Beat.Sway, y: -8, z: 8).Move("Body", Beat.Hop.Times(2), y: 0.08f)
        .Turn("BoughL", Beat.Sway.Late(0.15f), z: 14).Turn("BoughR", Beat.Sway.Late(0.15f), z: 14);

    /// <summary>
    /// Pairs of share and strength. In a clip of 2 s the boughs draw back until 0.44 s (-0.35 of 95
    /// degrees is about -33), strike at 0.6 s, stay down until 1.7 s and are back at 2 s.
    /// </summary>
    static readonly Beat Digging = Beat.Keys((0, 0), (Plunge - 0.08f, -0.35f), (Plunge, 1), (0.85f, 1), (1, 0));

    /// <summary>
    /// Its length is 0.6 / 0.3 = 2 s, so the plunge falls on WindUp whichever of the two is
    /// changed. The body trembles only while the boughs are down.
    /// </summary>
    static readonly AnimationClip Dig = AnimationClip.Once("Attack", WindUp / Plunge)
        .Turn("BoughL", Digging, z: 95).Turn("BoughR", Digging, z: -95).Squash("Body", Digging, 0.2f)
        .Grow("Roots", Digging, all: 0.35f)
        .Turn("Body", Beat.Sway.Times(12).During(Plunge, 0.85f), z: 3);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk).On("Attack", Dig);

    /// <summary>
    /// The boughs hang from the body and so follow its turns and its squash; the roots are its
    /// sibling and stay out of them.
    /// </summary>
    public static SceneObject Build() => Objects.New("Treant")
        .Holding(
            Part("Body", Stump).At(0, 0.12f).Turned(-9, 0, 0).Holding(
                Part("BoughL", Bough).At(-0.52f, 1.2f).Turned(0, 0, 36),
                Part("BoughR", Bough).At(0.52f, 1.1f).Turned(0, 0, -42).Scaled(0.88f)),
            Part("Roots", Roots).Turned(0, 36, 0))
        .With(new Animator { Graph = Graph });
}
