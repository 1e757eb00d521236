/*
 * Models the snow lizard as a tree of named parts with low-poly meshes, and drives it with one
 * animation graph. The clips reach the parts by name, so a name in Build has to agree with the
 * strings in the clips. The snore sign hangs in the tree the whole time: Awake shrinks it away in
 * the waking clips, and Sleep lets it show. Flags and the "Flare" trigger, set from outside, pick
 * the clip, with Idle underneath.
 */
using static Content.Rig;

namespace Content;

/// <summary>A flat S with a frill. It sleeps curled up with the frill folded, and flares it before it runs.</summary>
public static class SnowLizardModel
{
    public const uint Skin = 0xF8A02C, Dream = 0x4A3C9C;

    /// <summary>Seconds from waking to the sprint.</summary>
    public const float FlareSeconds = 0.6f;

    const uint Dark = 0x6A3424, Sun = 0xFFD23C, Cream = 0xFFF0C8;
    /// <summary>
    /// Fan turns these into 2 * 7 - 1 = 13 corners, from 105 degrees down to -105 in steps of 17.5.
    /// The seven even ones lie at the full radius and the six odd ones at 0.74 of it. It divides by
    /// FrillPoints - 1, so 1 is too few.
    /// </summary>
    const int FrillPoints = 7;

    static readonly Mesh Trunk = Mesh(m => m
        .Ball(Skin, Vector3.Zero, new(0.8f, 0.5f, 1.3f), segments: 6, rings: 3)
        .Cone(Dark, new(0, 0.32f, 0.05f), new(0.26f, 0.3f, 0.4f), segments: 3)
        .Cone(Dark, new(0, 0.28f, -0.32f), new(0.24f, 0.3f, 0.36f), segments: 3));

    static readonly Mesh Legs = Mesh(m => m
        .Mirrored(() => m.Cone(Dark, new(0.5f, -0.12f, 0.05f), new(0.34f, 0.62f, 0.34f), new(0, -20, 70), segments: 3)));

    static readonly Mesh Head = Mesh(m => m
        .Block(Skin, new(0, 0.08f, 0.38f), new(0.7f, 0.8f, 0.4f), Forwards, taper: 0.55f));

    static readonly Mesh Eyes = Mesh(m => m.Mirrored(() => m
        .Ball(Cream, new(0.24f, 0.1f, 0), new(0.34f), segments: 5, rings: 3)
        .Quad(Paint.Plain(0x161A2E), new(0.24f, 0.262f, 0.06f), new(0.09f, 0.2f), new(22, 0, 0))));

    static readonly Mesh Frill = Mesh(m => m
        .Extrude(Sun, Vector3.Zero, Fan(radius: 0.95f), 0.08f)
        .Disc(Paint.Plain(Cream), new(0, 0.12f, 0.05f), new(0.95f, 0.85f), Forwards, segments: 7));

    static readonly Mesh Tail = Mesh(m => m
        .Cylinder(Skin, new(0, 0, -0.35f), new(0.54f, 0.8f, 0.4f), -Forwards, segments: 4, taper: 0.62f));

    static readonly Mesh Tip =
        Mesh(m => m.Cone(Dark, new(0, 0, -0.42f), new(0.36f, 0.95f, 0.28f), -Forwards, segments: 4));

    /// <summary>
    /// Two bars 0.48 apart and a slanted stroke make a Z. Turned by 42 degrees, the stroke of 0.64
    /// still spans 0.64 * cos 42, about 0.48, and so meets both bars.
    /// </summary>
    static readonly Mesh Snore = Mesh(m => m
        .Quad(Paint.Plain(Dream), new(0, 0, 0.24f), new(0.56f, 0.14f))
        .Quad(Paint.Plain(Dream), Vector3.Zero, new(0.14f, 0.64f), new(0, 42, 0))
        .Quad(Paint.Plain(Dream), new(0, 0, -0.24f), new(0.56f, 0.14f)));

    static readonly AnimationClip Idle = Awake(AnimationClip.Loop("Idle", 0.4f))
        .Squash("Body", Beat.Swell, 0.12f).Turn("Tail", Beat.Hold, y: 25).Turn("Tip", Beat.Hold, y: -50);

    static readonly AnimationClip Walk = Slithering(AnimationClip.Loop("Walk", 0.6f).PacedBy("Speed", 3));

    static readonly AnimationClip Sprint = Slithering(AnimationClip.Loop("Sprint", 0.22f))
        .Grow("Frill", Beat.Hold, all: 0.5f).Turn("Body", Beat.Hold, x: -14).Move("Body", Beat.Hold, y: 0.14f);

    /// <summary>
    /// Not wrapped in Awake, so the Z can show. Its growth is 1.3 * Hop - 1: at Hop 0 that is -1
    /// and the Z has no size, at Hop 1 it is 0.3 and the Z is 1.3 times as large. Tip hangs on
    /// Tail, so their turns add up to -137 degrees.
    /// </summary>
    static readonly AnimationClip Sleep = AnimationClip.Loop("Sleep", 1.6f).BlendedIn(0.35f)
        .Move("Body", Beat.Hold, y: -0.1f).Squash("Body", Beat.Swell, -0.1f)
        .Turn("Head", Beat.Hold, y: 48).Turn("Tail", Beat.Hold, y: -62).Turn("Tip", Beat.Hold, y: -75)
        .Grow("Frill", Beat.Hold, all: -0.45f).Grow("Eyes", Beat.Hold, y: -0.9f, z: -0.75f)
        .Move("Snore", Beat.Roll, y: 1).Grow("Snore", t => new(1.3f * Beat.Hop.At(t) - 1));

    static readonly Beat Startled = Beat.Keys((0, 0), (0.2f, 1.15f), (0.35f, 1), (1, 1));

    /// <summary>
    /// Outlasts FlareSeconds by 0.1, so the frill is still open when the sprint is due.
    /// </summary>
    static readonly AnimationClip Flare = Awake(AnimationClip.Once("Flare", FlareSeconds + 0.1f))
        .Grow("Frill", Startled, all: 0.8f).Grow("Eyes", Startled, all: 0.3f).Turn("Frill", Beat.Sway.Times(8), z: 9)
        .Turn("Body", Startled, x: -22).Move("Body", Beat.Hop.During(0, 0.4f), y: 0.6f);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle)
        .While("Walking", Walk).On("Flare", Flare).While("Sprinting", Sprint).While("Asleep", Sleep);

    /// <summary>
    /// "Dream" hangs on the root and not on "Body", so the squashing and turning of the body don't
    /// reach the Z.
    /// </summary>
    public static SceneObject Build() => Objects.New("SnowLizard")
        .Holding(Part("Body", Trunk).At(0, 0.32f).Holding(
            Part("Head", Head).At(0, 0.1f, 0.5f)
                .Holding(Part("Eyes", Eyes).At(0, 0.22f, 0.36f), Part("Frill", Frill).Turned(-38, 0, 0).Scaled(0.8f)),
            Part("Forelegs", Legs).At(0, 0, 0.3f),
            Part("Hindlegs", Legs).At(0, 0, -0.4f),
            Part("Tail", Tail).At(0, 0, -0.5f).Holding(Part("Tip", Tip).At(0, 0, -0.7f))))
        .Holding(Objects.New("Dream").At(0, 1.2f).With(new KeepsHeading()).Holding(Part("Snore", Snore).At(0.3f, 0, 1).Turned(-30, 0, 0)))
        .With(new Animator { Graph = Graph });

    static AnimationClip Awake(AnimationClip clip) => clip.Grow("Snore", Beat.Hold, all: -1);

    /// <summary>
    /// The delays of a quarter and half a beat send the swing down the tail as a wave. The head
    /// turns against the body that carries it: 14 - 20 leaves it just 6 degrees off course.
    /// </summary>
    static AnimationClip Slithering(AnimationClip clip) => Awake(clip)
        .Turn("Body", Beat.Sway, y: 14).Turn("Head", Beat.Sway, y: -20)
        .Turn("Tail", Beat.Sway.Late(0.25f), y: 34).Turn("Tip", Beat.Sway.Late(0.5f), y: 48)
        .Turn("Forelegs", Beat.Sway, y: 26).Turn("Hindlegs", Beat.Sway, y: -30);

    /// <summary>Points and notches in turn, open at the bottom.</summary>
    static Vector2[] Fan(float radius) =>
    [
        .. Enumerable.Range(0, 2 * FrillPoints - 1)
            .Select(i => Vector3.FromYaw(105 - 105f * i / (FrillPoints - 1)).XZ * radius * (i % 2 == 0 ? 1 : 0.74f)),
    ];

    /// <summary>Stays upright for the reader, whichever way the lizard lies.</summary>
    sealed class KeepsHeading : Script
    {
        protected override void OnLateFrame(float dt) => Transform.Rotation = Quaternion.Identity;
    }
}
