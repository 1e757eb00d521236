/*
 * Models a small enemy cheaply: a body and one mesh for both ears, which hangs from the body and
 * follows its hops. The graph idles or skips and plays "Crouch" and "Leap" on triggers. The
 * lengths of those clips derive from CrouchSeconds and LeapSeconds, which the behaviour uses too,
 * so a change there keeps picture and movement together.
 */
using static Content.Rig;

namespace Content;

/// <summary>A pear with ears. They come by the hundred, so it is two parts and under 150 triangles.</summary>
public static class ImpModel
{
    /// <summary>Light, and a little lit from within: at dusk a crowd of them is else one brown thicket.</summary>
    public const uint Skin = 0xFFDCAC;

    /// <summary>Seconds of crouching, and in the air.</summary>
    public const float CrouchSeconds = 0.3f, LeapSeconds = 0.7f;

    const uint Dark = 0x7A2450, Pink = 0xE88C94, Ink = 0x2A1838;

    /// <summary>
    /// The profile starts and ends at radius 0, which closes the pear at both ends. Seven segments,
    /// and three or four on horns and feet, keep the triangles few.
    /// </summary>
    static readonly Mesh Body = Mesh(m => m
        .Lathe(new Paint(Colour.Hex(Skin), Glow: 0.25f), Vector3.Zero,
            [new(0, 0), new(0.5f, 0.16f), new(0.48f, 0.52f), new(0.27f, 0.98f), new(0, 1.14f)], segments: 7)
        .Cone(Dark, new(0, 0.42f, -0.68f), new(0.2f, 0.66f, 0.2f), new(-55, 0, 0), segments: 3)
        .Cone(Dark, new(0, 1.24f, 0), new(0.16f, 0.34f, 0.16f), new(0, 0, 180), segments: 3)
        .In(new(0, 0.52f, 0.5f), new(70, 0, 0), () => m
            .Sheet(Paint.Plain(Dark), [new(0, 0.14f), new(0.28f, -0.1f), new(-0.28f, -0.1f)]))
        .Arrow(Paint.Plain(Dark), new(0, 0.62f, -0.46f), steepness: 68, width: 0.62f, length: 0.34f)
        .Arrow(Paint.Plain(Dark), new(0, 0.9f, -0.34f), steepness: 64, width: 0.5f, length: 0.34f)
        .Mirrored(() => m
            .Ball(Paint.Plain(Ink), new(0.16f, 0.8f, 0.3f), new(0.3f, 0.26f, 0.22f), new(0, 20, 24), segments: 4, rings: 2)
            .Cone(Dark, new(0.26f, 0.04f, 0.42f), new(0.3f, 0.5f, 0.2f), new(90, 16, 0), segments: 3)));

    /// <summary>
    /// Mirrored makes the second ear within the same mesh, so a turn of "Ears" moves both about one
    /// point.
    /// </summary>
    static readonly Mesh Ears = Mesh(m => m.Mirrored(() => m.In(new(0.18f, 0, 0), new(0, 0, -50), () => m
        .Lathe(Skin, Vector3.Zero, [new(0, 0), new(0.2f, 0.24f), new(0, 0.6f)], segments: 4)
        .Quad(Paint.Plain(Pink), new(0, 0.33f, 0.17f), new(0.1f, 0.2f), new(64, 0, 0)))));

    static readonly AnimationClip Idle =
        AnimationClip.Loop("Idle", 0.6f).Squash("Body", Beat.Swell, 0.1f).Turn("Ears", Beat.Sway, z: 8);

    /// <summary>
    /// Squash runs half a loop behind the hop, and the ears trail by a fifth, so they seem to flap
    /// after it.
    /// </summary>
    static readonly AnimationClip Skip = AnimationClip.Loop("Skip", 0.4f).PacedBy("Speed", 2.5f)
        .Move("Body", Beat.Hop, y: 0.3f).Squash("Body", Beat.Swell.Late(0.5f), 0.18f)
        .Turn("Ears", Beat.Sway.Late(0.2f), x: 26);

    /// <summary>
    /// Lasts 0.55 s and is fully down at 0.45 of that, 0.25 s, just before the leap at 0.3 s. The
    /// pose is held after that, so the imp does not rise too early.
    /// </summary>
    static readonly AnimationClip Crouch = AnimationClip.Once("Crouch", CrouchSeconds + 0.25f)
        .Squash("Body", Beat.Keys((0, 0), (0.45f, 1), (1, 1)), 0.45f).Grow("Ears", Beat.Roll, all: 0.2f);

    /// <summary>The share of the clip "Leap" that it spends in the air.</summary>
    const float Aloft = 0.7f;

    /// <summary>
    /// Lasts 0.7 / 0.7 = 1 s: the first 0.7 s stretches and pitches the body in flight, and the
    /// last 0.3 s squashes it on landing.
    /// </summary>
    static readonly AnimationClip Leap = AnimationClip.Once("Leap", LeapSeconds / Aloft)
        .Squash("Body", Beat.Hop.During(0, Aloft), -0.25f).Turn("Body", Beat.Sway.During(0, Aloft), x: 30)
        .Grow("Ears", Beat.Hop.During(0, Aloft), x: 0.3f).Squash("Body", Beat.Kick.During(Aloft, 1), 0.5f);

    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Skip).On("Crouch", Crouch).On("Leap", Leap);

    /// <summary>
    /// Each imp takes the next of CrowdTones for its body, and the ears are given none.
    /// </summary>
    public static SceneObject Build() => Objects.New("Imp")
        .Holding(Part("Body", Body, CrowdTones.Next()).At(0, 0.06f).Turned(-8, 0, 0).Holding(Part("Ears", Ears).At(0, 0.86f, -0.04f)))
        .With(new Animator { Graph = Graph });
}
