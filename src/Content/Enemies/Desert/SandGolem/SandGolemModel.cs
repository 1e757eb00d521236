/*
 * Models the golem as loose named parts that only the animation holds together. Build places the
 * two halves, the fists and an empty "Hand" for the weapon, and adds the animator. The clips move
 * those parts by name, and the graph starts them by trigger: "Charge" and "Catch" come from the
 * golem's moves, "Attack" from its weapon. Clenched shapes both the fists on the body and the
 * larger glowing one that is thrown, so they stay alike.
 */
using static Content.Rig;

namespace Content;

/// <summary>An hourglass of white sand in a dark frame, between two fists that float free. The right one is thrown.</summary>
static class SandGolemModel
{
    public const uint Sand = 0xFFF0CC, Frame = 0x4A3578, Brass = 0xFFC531;

    /// <summary>
    /// The cone rises from 0.24, the top of the base plate, to 1.48. The brass ball at 1.3 covers
    /// the waist, where the upper half is set on.
    /// </summary>
    static readonly Mesh Lower = Mesh(m => m
        .Cylinder(Frame, new(0, 0.12f, 0), new(2, 0.24f, 2), segments: 6, faceted: true)
        .Cone(Sand, new(0, 0.86f, 0), new(1.75f, 1.24f, 1.75f), segments: 6, faceted: true)
        .Ball(Brass, new(0, 1.3f, 0), new(0.6f, 0.4f, 0.6f), segments: 5, rings: 2));

    /// <summary>
    /// The profile gives radius and height, from a narrow 0.1 at the origin to 0.72. The origin is
    /// the waist, so turns of "Upper" pivot there.
    /// </summary>
    static readonly Mesh Upper = Mesh(m => m
        .Lathe(Sand, Vector3.Zero, [new(0.1f, 0), new(0.72f, 0.75f), new(0.72f, 1.3f)], new(0, 30, 0), segments: 6, faceted: true)
        .Cylinder(Frame, new(0, 1.38f, -0.08f), new(1.3f, 0.2f, 1.2f), new(-10, 30, 0), segments: 6, faceted: true)
        .Cone(Brass, new(0, 1.66f, -0.14f), new(0.7f, 0.4f, 0.7f), new(-10, 0, 0), segments: 4, faceted: true)
        .Block(Frame, new(0, 0.98f, 0.64f), new(1, 0.42f, 0.3f), new(-22, 0, 0))
        .Mirrored(() => m.Block(Paint.Glowing(0xFFD257), new(0.23f, 1.04f, 0.78f), new(0.28f, 0.17f, 0.1f), new(-22, 0, 16))));

    static readonly Mesh Fist = Mesh(m => Clenched(m, EnemyPalette.Shade(Frame, 0.15f)));

    /// <summary>The fist in flight, which glows like all that hurts.</summary>
    public static Mesh Thrown { get; } =
        Mesh(m => m.In(Vector3.Zero, default, 1.4f, () => Clenched(m, new(Colour.Hex(0xFF4A1F), Glow: 0.7f))));

    /// <summary>
    /// The fists get opposite signs, so one rises as the other sinks.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.6f)
        .Move("Upper", Beat.Swell, y: 0.08f).Move("FistL", Beat.Sway, y: 0.12f).Move("FistR", Beat.Sway, y: -0.12f);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).PacedBy("Speed", 2)
        .Turn("Lower", Beat.Sway, y: 24, z: 9).Turn("Upper", Beat.Sway, y: -10, z: -7).Move("Upper", Beat.Hop.Times(2), y: 0.12f)
        .Move("FistL", Beat.Sway, z: 0.4f).Move("FistR", Beat.Sway, z: -0.4f);

    /// <summary>
    /// Nine tenths drawn by half time, so the pose is nearly complete when the 0.85 second warning
    /// cuts the clip short.
    /// </summary>
    static readonly Beat Drawn = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    /// <summary>
    /// The right fist swells to 1.45 times its size, close to the 1.4 of the thrown one, which
    /// hides the exchange of the two.
    /// </summary>
    static readonly AnimationClip WindUp = AnimationClip.Once("Charge", 1)
        .Turn("Upper", Drawn, x: -12, y: 38).Move("FistR", Drawn, y: 0.9f, z: -1.1f).Grow("FistR", Drawn, all: 0.45f)
        .Turn("FistR", Beat.Roll.Times(3), z: 360).Move("FistL", Drawn, z: 0.5f);

    /// <summary>
    /// The right fist is left out, as the golem hides it while the thrown one is away.
    /// </summary>
    static readonly AnimationClip Throw = AnimationClip.Once("Attack", 0.8f).BlendedIn(0.04f)
        .Turn("Upper", Beat.Kick, x: 24, y: -36).Move("FistL", Beat.Kick, z: -0.7f);

    /// <summary>
    /// As long as the golem's catching move, 0.6 seconds, so the recoil is over when it starts to
    /// walk.
    /// </summary>
    static readonly AnimationClip Catch = AnimationClip.Once("Catch", 0.6f).BlendedIn(0.03f)
        .Move("FistR", Beat.Kick, z: -0.8f).Turn("Upper", Beat.Sway.Times(2).Fading(), x: -20, y: 24);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Walk).On("Charge", WindUp).On("Attack", Throw).On("Catch", Catch);

    /// <summary>
    /// "Hand" is in the middle and not at the right fist, so the throw runs straight ahead of the
    /// body. Its height of 1 equals the weapon's flight height.
    /// </summary>
    public static SceneObject Build() => Objects.New("SandGolem")
        .Holding(
            Part("Lower", Lower), Part("Upper", Upper).At(0, 1.3f),
            Part("FistL", Fist).At(-1.55f, 1.4f, 0.3f), Part("FistR", Fist).At(1.55f, 1.4f, 0.3f),
            Objects.New("Hand").At(0, 1, 0.8f))
        .With(new Animator { Graph = Graph });

    /// <summary>
    /// Sand at the back marks the wrist, and three brass fingers mark the front, which is +z.
    /// </summary>
    static void Clenched(MeshBuilder m, Paint stone)
    {
        m.Block(stone, Vector3.Zero, new(0.8f, 0.66f, 0.66f)).Block(Sand, new(0, 0, -0.42f), new(0.58f, 0.54f, 0.24f));
        foreach (float x in new[] { -0.28f, 0, 0.28f }) m.Block(Brass, new(x, 0.14f, 0.36f), new(0.22f, 0.48f, 0.3f));
    }
}
