/*
 * Builds the golem's figure from a jaw, a top and two feet, and the clips that move them. Clips
 * address parts by the names given in Build. Body holds Top, so the top follows the body's sway
 * while the feet move on their own. IceGolem sets off "Inhale" with a pose and "Attack" with its
 * weapon, and times its states and puffs by Inhale and Exhale, so the clips and the moves have to
 * change together.
 */
using static Content.Rig;

namespace Content;

/// <summary>A slab of black ice that is mostly mouth. It rocks from corner to corner, and tips its top back to breathe.</summary>
public static class IceGolemModel
{
    /// <summary>
    /// IceGolem uses it for the body's colour and the portrait as well.
    /// </summary>
    public const uint Slab = 0x25687C;

    /// <summary>Seconds of breathing in, and out.</summary>
    public const float Inhale = 0.9f, Exhale = 1;

    const uint Rime = 0xBFF0F4, Dark = 0x1C3450, Tooth = 0xFFFFFF;

    static readonly Mesh Jaw = Mesh(m =>
    {
        // The box is placed by its centre and ends at 0.72. The glowing throat lies at 0.73, just
        // clear of it, as it would be hidden any lower. Mirrored repeats the teeth and the arm on
        // the other side.
        m.Box(EnemyPalette.Shade(Slab, -0.25f), new(0, 0.36f, 0.12f), new(1.9f, 0.72f, 1.25f), bevel: 0.14f, taper: 1.1f, faceted: true)
            .Quad(Paint.Glowing(0xFF4A2E), new(0, 0.73f, 0.12f), new(1.7f, 1))
            .Mirrored(() => m
                .Cone(Tooth, new(0.72f, 0.98f, 0.62f), new(0.34f, 0.6f, 0.3f), segments: 3)
                .Cone(Tooth, new(0.24f, 0.88f, 0.64f), new(0.32f, 0.38f, 0.26f), segments: 3)
                .Block(Slab, new(1.22f, 0.42f, 0.2f), new(0.5f, 0.75f, 0.6f), new(0, 0, 16), taper: 0.6f));
    });

    /// <summary>
    /// Modelled around its hinge: nearly all of the slab lies in front of and above the origin, so
    /// a turn about x tips it back from its lower rear edge and opens the mouth.
    /// </summary>
    static readonly Mesh Top = Mesh(m => m
        .Box(Slab, new(0, 0.78f, 0.36f), new(2, 1.4f, 0.9f), bevel: 0.14f, taper: 0.85f, faceted: true)
        .Cone(Rime, new(-0.5f, 1.85f, 0.34f), new(0.75f, 1, 0.65f), new(0, 45, 10), segments: 4, faceted: true)
        .Cone(Rime, new(0.1f, 1.72f, 0.3f), new(0.6f, 0.62f, 0.6f), new(0, 45, 0), segments: 4, faceted: true)
        .Cone(Rime, new(0.58f, 1.68f, 0.36f), new(0.5f, 0.56f, 0.5f), new(0, 45, -16), segments: 4, faceted: true)
        .Cone(Rime, new(-0.12f, 1.3f, -0.16f), new(1.15f, 0.9f, 0.8f), new(-30, 0, 0), segments: 3, faceted: true)
        .Mirrored(() => m
            .Block(Paint.Glowing(0xFFC23A), new(0.42f, 0.8f, 0.78f), new(0.42f, 0.32f, 0.14f))
            .Block(Rime, new(0.42f, 1.05f, 0.78f), new(0.68f, 0.17f, 0.16f), new(0, 0, 16))));

    static readonly Mesh Foot = Mesh(m => m.Block(Dark, new(0, 0.16f, 0.2f), new(0.62f, 0.34f, 1), taper: 0.75f));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.8f).Turn("Top", Beat.Swell, x: -7);

    /// <summary>
    /// The body hops twice in a cycle, once for each foot, and sways once. The feet slide by the
    /// same amount in opposite directions.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).PacedBy("Speed", 1.6f)
        .Turn("Body", Beat.Sway, y: 12, z: 9).Move("Body", Beat.Hop.Times(2), y: 0.1f)
        .Turn("Top", Beat.Hop.Times(2).Late(0.1f), x: -9)
        .Move("FootL", Beat.Sway, z: 0.3f).Move("FootR", Beat.Sway, z: -0.3f);

    /// <summary>
    /// Filling ends at 1 and Emptying begins there, so the top is still open when one clip gives
    /// way to the other.
    /// </summary>
    static readonly Beat Filling =
        Beat.Keys((0, 0), (0.5f, 0.8f), (1, 1)), Emptying = Beat.Keys((0, 1), (0.8f, 0.9f), (1, 0));

    /// <summary>
    /// Lasts 0.1 s longer than the state that plays it, so the pose has not run out when "Attack"
    /// follows.
    /// </summary>
    static readonly AnimationClip BreatheIn = AnimationClip.Once("Inhale", Inhale + 0.1f)
        .Turn("Top", Filling, x: -52).Grow("Body", Filling, all: 0.18f).Turn("Body", Beat.Sway.Times(8), z: 2);

    /// <summary>
    /// Emptying is still at 0.9 after 80% of the second, which holds the mouth open while the puffs
    /// leave, and closes it in the rest. The top starts at 36 degrees instead of 52, so it lurches
    /// forward with the breath.
    /// </summary>
    static readonly AnimationClip BreatheOut = AnimationClip.Once("Attack", Exhale)
        .Turn("Top", Emptying, x: -36).Turn("Body", Emptying, x: 10).Squash("Body", Beat.Swell.Times(8), 0.06f);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Walk).On("Inhale", BreatheIn).On("Attack", BreatheOut);

    /// <summary>
    /// At rest the top already leans back by 12 degrees, which leaves the mouth ajar.
    /// </summary>
    public static SceneObject Build() => Objects.New("IceGolem")
        .Holding(
            Part("Body", Jaw).At(0, 0.26f).Holding(Part("Top", Top).At(0, 0.68f, -0.4f).Turned(-12, 0, 0)),
            Part("FootL", Foot).At(-0.55f, 0),
            Part("FootR", Foot).At(0.55f, 0))
        .With(new Animator { Graph = Graph });
}
