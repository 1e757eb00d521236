/*
 * Models a golem from a body that carries the two arms, and two legs beside it, so that leaning
 * the body swings the arms but leaves the legs standing. The graph idles or walks, and plays
 * "Charge" and then "Attack" when triggered. Those two belong together: the first ends with the
 * fists up and the second begins with them down.
 */
using static Content.Rig;

namespace Content;

/// <summary>A walking rock: fire in the cracks of its back, a sunken head and fists like boulders.</summary>
public static class GolemModel
{
    public const uint Stone = 0x86607A;

    /// <summary>How much darker its joints are than its stone, and how much lighter its head and fists.</summary>
    const float Dark = -0.45f, Pale = 0.3f;

    static readonly Paint Magma = Paint.Glowing(0xFF6A24);

    static readonly Mesh Body = Mesh(m => m
        .Box(Stone, new(0, 0.62f, 0), new(1.2f, 1.3f, 1), bevel: 0.24f, taper: 1.4f)
        .Box(EnemyPalette.Shade(Stone, Pale), new(0, 1.36f, 0.42f), new(0.8f, 0.62f, 0.72f), bevel: 0.14f)
        .Block(EnemyPalette.Shade(Stone, Dark), new(0, 1.56f, 0.72f), new(0.86f, 0.14f, 0.24f))
        .Block(Magma, new(0, 0.66f, 0.58f), new(0.32f, 0.32f, 0.12f), new(0, 0, 45))
        .Cone(Magma, new(0, 1.6f, -0.36f), new(0.5f, 0.95f, 0.5f), new(-18, 0, 0), segments: 4)
        .Mirrored(() => m
            .Cone(Magma, new(0.52f, 1.48f, -0.24f), new(0.4f, 0.66f, 0.4f), new(-14, 0, -24), segments: 3)
            .Block(Magma, new(0.18f, 1.38f, 0.8f), new(0.24f, 0.16f, 0.12f), new(0, 0, 14))));

    /// <summary>
    /// The origin is the shoulder, with the fist about one unit below, so a turn about x lifts the
    /// fist over the head.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Ball(EnemyPalette.Shade(Stone, Dark), Vector3.Zero, new(0.86f), segments: 4, rings: 3, faceted: true)
        .Block(EnemyPalette.Shade(Stone, Dark), new(0, -0.5f, 0.06f), new(0.36f, 0.6f, 0.36f))
        .Ball(EnemyPalette.Shade(Stone, Pale), new(0, -1.02f, 0.18f), new(0.98f, 1.05f, 1), segments: 5, rings: 4, faceted: true));

    /// <summary>
    /// Hangs from the hip: the block is 0.72 high with its middle at -0.36, and Build puts the part
    /// at 0.72, so the sole meets the ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Block(EnemyPalette.Shade(Stone, Dark), new(0, -0.36f, 0.04f), new(0.58f, 0.72f, 0.7f), taper: 0.72f));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 2.2f).Squash("Body", Beat.Swell, 0.04f);

    /// <summary>
    /// Each arm swings against the leg on its side, and the body hops twice a loop, once for each
    /// step.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 1).PacedBy("Speed", 1.5f)
        .Turn("LegL", Beat.Sway, x: 30).Turn("LegR", Beat.Sway, x: -30).Turn("ArmL", Beat.Sway, x: -24).Turn("ArmR", Beat.Sway, x: 24)
        .Turn("Body", Beat.Sway, y: 8, z: 7).Move("Body", Beat.Hop.Times(2), y: 0.1f);

    static readonly Beat Lifted = Beat.Keys((0, 0), (0.45f, 0.9f), (1, 1));

    /// <summary>
    /// At 0.95 s it outlasts the golem's warning of 0.8 s, so the fists are still up when the blow
    /// comes. The nine small sways make it strain.
    /// </summary>
    static readonly AnimationClip Lift = AnimationClip.Once("Charge", 0.95f)
        .Turn("ArmL", Lifted, x: -175).Turn("ArmR", Lifted, x: -175).Turn("Body", Lifted, x: -16).Squash("Body", Lifted, -0.1f)
        .Turn("Body", Beat.Sway.Times(9), z: 1.5f);

    /// <summary>
    /// Starts at 1, not 0: the clip opens in the struck pose, stays near it until 0.6 and then
    /// straightens up.
    /// </summary>
    static readonly Beat Down = Beat.Keys((0, 1), (0.6f, 0.9f), (1, 0));

    /// <summary>
    /// The short blend is the blow itself, as it carries the arms from -175 to -88 degrees. A
    /// longer one would make the fists sink slowly.
    /// </summary>
    static readonly AnimationClip Smash = AnimationClip.Once("Attack", 0.75f).BlendedIn(0.06f)
        .Turn("ArmL", Down, x: -88, z: 22).Turn("ArmR", Down, x: -88, z: -22).Turn("Body", Down, x: 42)
        .Move("Body", Down, y: -0.2f).Squash("Body", Beat.Kick, 0.16f);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk).On("Charge", Lift).On("Attack", Smash);

    public static SceneObject Build() => Objects.New("Golem")
        .Holding(
            Part("Body", Body).At(0, 0.66f)
                .Holding(Part("ArmL", Arm).At(-1.02f, 1.05f), Part("ArmR", Arm).At(1.02f, 1.05f)),
            Part("LegL", Leg).At(-0.38f, 0.72f),
            Part("LegR", Leg).At(0.38f, 0.72f))
        .With(new Animator { Graph = Graph });
}
