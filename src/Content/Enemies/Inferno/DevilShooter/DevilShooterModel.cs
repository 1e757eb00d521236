/*
 * Builds the meshes, clips and figure of the flying devil, and the mesh of its shot. Build hangs
 * wings and trident on "Body" and a small spark called "Prongs" on the trident; the clips move
 * these parts by name, and the weapon uses "Prongs" as its muzzle. Flap runs as a layer, so the
 * wings beat during flight and attack alike. WindUp and Release together fix the length of the
 * attack, so that the thrust and the shot meet.
 */
using static Content.Rig;

namespace Content;

/// <summary>A small devil on wide wings, with a trident from which its shot leaves.</summary>
static class DevilShooterModel
{
    /// <summary>
    /// Also read by DevilShooter for its portrait, and the skin for the colour of the enemy's body,
    /// so a change here reaches all of them.
    /// </summary>
    public const uint Skin = 0xA878F0, Wings = 0xFFC46A;

    /// <summary>Seconds from the start of its attack to the shot.</summary>
    public const float WindUp = 0.6f;

    const uint Cream = 0xFFE9D0, Soot = 0x2A1B33, Steel = 0xE4ECFF;

    /// <summary>The share of the attack at which the shot comes.</summary>
    const float Release = 0.6f;

    /// <summary>
    /// In each eye the glowing quad lies 0.015 above the dark one, since two quads in one plane
    /// would flicker.
    /// </summary>
    static readonly Mesh Body = Mesh(m => m
        .Cone(Skin, new(0, -0.2f, -0.1f), new(0.7f, 0.95f, 0.6f), new(200, 0, 0), segments: 5)
        .Cone(Skin, new(0, -0.45f, -0.7f), new(0.14f, 1, 0.14f), new(-85, 0, 0), segments: 3)
        .Cone(Cream, new(0, -0.4f, -1.3f), new(0.42f, 0.42f, 0.14f), new(-85, 0, 0), segments: 4)
        .Ball(Skin, new(0, 0.55f, 0.12f), new(0.95f, 0.82f, 0.88f), new(0, 30, 0), segments: 6, rings: 4)
        .Quad(Paint.Plain(Cream), new(0, 0.53f, 0.57f), new(0.4f, 0.1f), new(86, 0, 0))
        .Mirrored(() => m
            .Cone(Cream, new(0.32f, 1.12f, 0.05f), new(0.22f, 0.62f, 0.22f), new(-8, 0, -18), segments: 4)
            .In(new(0.16f, 0.75f, 0.455f), new(64, 0, 0), () => m
                .Quad(Paint.Plain(Soot), Vector3.Zero, new(0.27f, 0.2f), new(0, 20, 0))
                .Quad(Paint.Glowing(Hellfire.Yellow), new(0, 0.015f, 0.01f), new(0.16f, 0.1f), new(0, 20, 0)))));

    /// <summary>
    /// Runs from the root at x = 0 out to the tip and back. The root has to stay at 0, because that
    /// is the line about which the wing turns when it flaps.
    /// </summary>
    static readonly Vector2[] WingOutline =
    [
        new(0, 0.1f), new(0.65f, 0.62f), new(1.55f, 0.1f), new(1.15f, -0.02f), new(1.05f, -0.5f), new(0.68f, -0.22f),
        new(0.42f, -0.6f), new(0, -0.25f),
    ];

    static readonly Mesh Wing = Mesh(m => m.Extrude(Wings, Vector3.Zero, WingOutline, depth: 0.07f, new(70, 0, 0)));
    /// <summary>
    /// The half turn about y sends the outline to the other side, and the opposite tilt makes it
    /// lie like its twin. Both wings can so share one outline.
    /// </summary>
    static readonly Mesh OtherWing = Mesh(m => m.Extrude(Wings, Vector3.Zero, WingOutline, depth: 0.07f, new(-70, 180, 0)));

    static readonly Mesh Trident = Mesh(m => m
        .Block(Steel, new(0, 0, 0.1f), new(0.1f, 0.1f, 1.5f))
        .Block(Steel, new(0, 0, 0.85f), new(0.66f, 0.1f, 0.12f))
        .Cone(Steel, new(0, 0, 1.2f), new(0.2f, 0.66f, 0.2f), Forwards, segments: 3)
        .Mirrored(() => m.Cone(Steel, new(0.28f, 0, 1.12f), new(0.18f, 0.5f, 0.18f), Forwards, segments: 3)));

    /// <summary>
    /// Sits at the end of the trident at its small size, until Thrust makes it swell before the
    /// shot.
    /// </summary>
    static readonly Mesh Spark = Mesh(m => m.Ball(Paint.Glowing(Hellfire.Orange), Vector3.Zero, new(0.22f), segments: 5, rings: 3));

    /// <summary>A forked flame: what it shoots.</summary>
    public static Mesh Fork { get; } = Mesh(m => m
        .Tongue(Hellfire.Red, new(0, 0, 0.4f), 0.75f, 1.3f, -Forwards, inked: true)
        .Tongue(Shots.Core, new(0, 0.2f, -0.25f), 0.42f, 1.05f, Forwards, segments: 4)
        .Mirrored(() => m.Tongue(Hellfire.Orange, new(0.22f, 0.1f, -0.1f), 0.28f, 0.75f, new(90, 16, 0), segments: 3)));

    /// <summary>
    /// The wings turn by opposite angles and so rise and fall together. The body's bob comes a
    /// little later than the beat, as if carried by it.
    /// </summary>
    static readonly AnimationClip Flap = AnimationClip.Loop("Flap", 0.42f)
        .Turn("WingR", Beat.Sway, z: 30).Turn("WingL", Beat.Sway, z: -30).Move("Body", Beat.Sway.Late(0.3f), y: 0.09f);

    /// <summary>
    /// The clip is called "Walk" though it shows flight; Graph plays it while "Walking" holds.
    /// </summary>
    static readonly AnimationClip Fly = AnimationClip.Loop("Walk", 1.3f).Turn("Body", Beat.Sway, z: 9).Turn("Body", Beat.Hold, x: 8);

    /// <summary>
    /// Swells up to the share 0.55 and is gone by 0.62, so the spark goes out around the release at
    /// 0.6, when the real shot takes its place.
    /// </summary>
    static readonly Beat Kindled = Beat.Keys((0, 0), (Release - 0.05f, 1), (Release + 0.02f, 0), (1, 0));

    /// <summary>
    /// The length is worked out backwards: 0.6 / 0.6 = 1 second, of which the share 0.6 is again
    /// the 0.6 seconds that the weapon waits. With a WindUp of 0.9 the clip would last 1.5 seconds
    /// and still release on time. At its peak the spark grows by 3, to four times its size.
    /// </summary>
    static readonly AnimationClip Thrust = AnimationClip.Once("Attack", WindUp / Release)
        .Move("Trident", Beat.Strike, z: 0.6f).Turn("Body", Beat.Strike, x: 24).Move("Body", Beat.Swell, y: 0.45f)
        .Grow("Prongs", Kindled, all: 3);

    static readonly AnimationGraph Graph = new AnimationGraph().While("Walking", Fly).On("Attack", Thrust).Layer(Flap);

    /// <summary>
    /// The origin is on the ground and the body hovers 1.55 above it. Since the rest hangs under
    /// the body, its lean, bob and thrust carry wings, trident and muzzle along.
    /// </summary>
    public static SceneObject Build() => Objects.New("DevilShooter")
        .Holding(Part("Body", Body).At(0, 1.55f).Holding(
            Part("WingR", Wing).At(0.25f, 0.25f, -0.25f),
            Part("WingL", OtherWing).At(-0.25f, 0.25f, -0.25f),
            Part("Trident", Trident).At(0.45f, -0.05f, 0.3f).Holding(Part("Prongs", Spark).At(0, 0, 1.5f))))
        .With(new Animator { Graph = Graph });
}
