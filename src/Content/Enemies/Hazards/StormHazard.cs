/*
 * Builds a cloud that waits a random moment, gathers near the robot, strikes one circle and
 * disappears. Build makes the figure, a damage zone and the moves of a blast, then slips Gather
 * before and FaceCamera after the actions of the blast's first move. One clip shows the whole life
 * of the cloud, and its shares are worked out from the same seconds as the moves. The zone is
 * shared: the blast uses it and Hurting gives it its damage.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Engine.Tone;

namespace Content;

/// <summary>A sulking cloud that gathers over the robot's way, strikes the ground once and blows over.</summary>
static class StormHazard
{
    /// <summary>
    /// The name of the sound is the one that the blast in Build asks for.
    /// </summary>
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.StormHazard, "storm-hazard", "desert", Build, Portrait)
    {
        Extras = catalogue => catalogue.AddVaried("thunder", -17,
            Noise(0.07f, 1.2f).HighPass(2200), Noise(0.8f, 1.3f).LowPass(900, 110), Sine(95, 0.45f).To(42, 0.4f)),
    };

    /// <summary>
    /// Radius sizes the zone, the blast and the scorch mark together. Altitude is both the height
    /// of the cloud and the top of the bolt.
    /// </summary>
    const float Radius = 2.3f, Altitude = 5.2f;
    /// <summary>
    /// The cloud has shrunk to nothing at 0.88 * 1.9 = 1.67 seconds, just before warning and
    /// aftermath end at 1.1 + 0.6 = 1.7. Lengthening the clip alone would have the cloud vanish
    /// while still in sight.
    /// </summary>
    const float WarningSeconds = 1.1f, AfterSeconds = 0.6f, ClipSeconds = 1.9f;

    /// <summary>The clouds of one batch gather within this many seconds of one another.</summary>
    const float Stagger = 0.7f;

    /// <summary>The share of its clip at which it strikes.</summary>
    const float Strikes = WarningSeconds / ClipSeconds;

    const uint Dark = 0x4A4668, Light = 0x6E6A94, Flash = 0xFFD23A;

    static readonly Mesh Cloud = Mesh(m => m
        .Ball(Light, new(0, 0.25f, 0), new(2.3f, 1.6f, 2), segments: 10)
        .Ball(Dark, new(0.2f, 0.1f, -0.9f), new(1.9f, 1.1f, 1.4f), segments: 8)
        .Mirrored(() => m
            .Ball(Dark, new(1.25f, 0, 0), new(1.7f, 1.15f, 1.6f), segments: 8)
            .Ball(Light, new(2.05f, -0.1f, 0.1f), new(0.9f, 0.7f, 0.9f), segments: 6)
            .Ball(Paint.Glowing(Flash), new(0.42f, 0.66f, 0.72f), new(0.46f, 0.3f, 0.34f), new(0, 0, 22), segments: 6)
            .Block(0x24203A, new(0.42f, 0.9f, 0.56f), new(0.66f, 0.14f, 0.2f), new(0, -22, 18))));

    /// <summary>
    /// The outline starts at the ground and ends at Altitude, so the bolt joins the ground to the
    /// cloud without being moved.
    /// </summary>
    static readonly Mesh Bolt = Mesh(m => m.Extrude(new Paint(Colour.Hex(Flash), Glow: 1), Vector3.Zero,
        [new(0, 0), new(1, 2.7f), new(0.25f, 2.6f), new(0.9f, Altitude), new(-0.3f, Altitude), new(-0.8f, 1.9f), new(0, 2)], depth: 0.4f));

    /// <summary>Out of nothing, swelling until the blow, and back to nothing.</summary>
    static readonly Beat Billowing =
        Beat.Keys((0, -1), (0.12f, 0.08f), (0.2f, 0), (Strikes - 0.06f, 0.15f), (Strikes + 0.04f, -0.1f), (0.72f, 0), (0.88f, -1), (1, -1));

    /// <summary>
    /// A growth of -1 is no size at all, so the bolt shows just between the shares 0.579 and 0.709,
    /// from 1.1 to about 1.35 seconds. This meets the blow as long as the clip and the warning
    /// start together.
    /// </summary>
    static readonly AnimationClip Strike = AnimationClip.Once("Fuse", ClipSeconds).BlendedIn(0.001f)
        .Grow("Cloud", Billowing, all: 1)
        .Turn("Cloud", Beat.Sway.Times(14), z: 4)
        .Grow("Bolt", t => new(t is > Strikes and < Strikes + 0.13f ? 0 : -1));

    static readonly AnimationGraph Graph = new AnimationGraph(Hazards.Hidden).On("Fuse", Strike);

    public static SceneObject Build()
    {
        var cloud = Hazards.Standing(Objects.New("Storm").With(new Animator { Graph = Graph })
            .Holding(Objects.New("Body").Holding(Part("Cloud", Cloud).At(0, Altitude), Part("Bolt", Bolt))));
        var zone = cloud.Zone("Strike", Radius, push: 10);
        var blast = cloud.Blast(zone, Radius, WarningSeconds,
            Sound("thunder"), new CameraShakeFeedback(0.3f), Burst(BattleEffects.Bang, Colour.Hex(Flash), scale: 1.6f, height: 0.4f),
            Burst(BattleEffects.Scorch, Theme.Ink.WithAlpha(0.3f), scale: Radius));

        // The warning turns it to the robot; its face is for the camera.
        blast[0] = blast[0] with { Actions = [new InvokeAction(Gather), .. blast[0].Actions, new InvokeAction(FaceCamera)] };
        // The random wait of up to 0.7 seconds comes first, while the figure is still hidden.
        // PlaceAtPlayer has to be on the body because Gather requires it.
        return cloud.With(new PlaceAtPlayer()).Hurting(MadnessModifier.Storm, zone)
            .Once([new(new TimeInStateDecision(0, Stagger), Hazards.Arm()), .. blast, Moves.For(AfterSeconds), Hazards.Leave()])
            .AsHazard(ConcreteEnemyType.StormHazard);
    }

    /// <summary>
    /// Runs ahead of the warning's own actions, so that these already find the cloud in its final
    /// place.
    /// </summary>
    static void Gather(Brain brain)
    {
        brain.Require<PlaceAtPlayer>().PlaceAtPlayer2D();
        // Added to the place just set, so the order of the two lines matters. The random time
        // spreads the clouds along the robot's way in, up to as far as it counts for the 1.1
        // seconds of warning.
        brain.Transform.Position += RobotCourse.WayIn(Rand.Range(0, WarningSeconds));
    }

    static void FaceCamera(Brain brain)
    {
        var orientation = brain.Require<OrientationAbility>();
        // Turns the front of the mesh, where the eyes are, towards negative z.
        orientation.Face(-Vector3.Forward);
        orientation.AimDirection = Vector3.Zero;
    }

    /// <summary>
    /// The bolt comes first, so that the cloud covers its upper end.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part("M21 24h11l-5 8h6L19 45l3-9h-6z", Theme.Yellow, 0.6f)
        .Part("M12 28a7.5 7.5 0 0 1 0-15 11 11 0 0 1 21-2 8.5 8.5 0 0 1 3 17z", Theme.Steel)
        .Line("M16.5 16.5l5 2.5M31.5 16.5l-5 2.5", 2.4f, Theme.Ink)
        .Patch(Circle(19.5f, 22, 1.9f) + Circle(28.5f, 22, 1.9f), Theme.Ink);
}
