/*
 * Builds the springboard and plays the robot's flight from it. Build joins the meshes, the
 * animation, a detector for the caller and a listener for the event named by wonEvent. The
 * detector does not throw anybody by itself: when that event is heard, Throw sets off the board's
 * animation and sends the player's model past the camera. AddSounds has to register the sounds
 * that both of them use.
 */
using static Content.Feedbacks;
using static Content.Rig;

namespace Screens;

/// <summary>The way out of the training ground: it rises when all is learnt, and throws whoever steps on it out of the picture.</summary>
static class Springboard
{
    /// <summary>
    /// Names the clip and the trigger alike, and Throw sets it; the graph answers to this very
    /// name.
    /// </summary>
    const string Thrown = "Thrown";

    /// <summary>
    /// OnBoardingEndController waits 1.3 real seconds after its event before it leaves for the
    /// game, so a flight longer than that would be cut off.
    /// </summary>
    const float FlightSeconds = 1;

    const uint Yellow = 0xFFC83A, Steel = 0x46506E, Dark = 0x2A2440;

    static readonly Mesh Coil = Mesh(m =>
    {
        m.Disc(Dark, Vector3.Up * 0.035f, new(3.1f), segments: 16);
        for (int ring = 0; ring < 3; ring++)
        {
            // The rings narrow as they climb: widths 1.5, 1.4 and 1.3 at heights 0.1, 0.26 and
            // 0.42, all below the plate, which Build puts at 0.55.
            float width = 1.5f - 0.1f * ring;
            m.Cylinder(Steel, new(0, 0.1f + 0.16f * ring, 0), new(width, 0.09f, width), segments: 10);
        }
    });

    static readonly Vector2[] Arrow =
        [new(-0.62f, 0.1f), new(0, 0.72f), new(0.62f, 0.1f), new(0.24f, 0.1f), new(0.24f, -0.66f), new(-0.24f, -0.66f), new(-0.24f, 0.1f)];

    /// <summary>
    /// The dark disc at 0.083 lies just over half the plate's thickness, 0.16 / 2 = 0.08, so that
    /// the two faces do not flicker through each other.
    /// </summary>
    static readonly Mesh Plate = Mesh(m => m
        .Cylinder(Yellow, default, new(2.6f, 0.16f, 2.6f), segments: 12, taper: 0.94f)
        .Disc(Dark, Vector3.Up * 0.083f, new(2), segments: 12)
        .Extrude(Paint.Glowing(Yellow), Vector3.Up * 0.06f, Arrow, depth: 0.06f, Forwards));

    /// <summary>
    /// At rest the plate hops while the coil is squashed on the same beat, so they seem joined.
    /// When thrown, both start pressed down, shoot up by key 0.12 and settle above where they
    /// began.
    /// </summary>
    static readonly AnimationGraph Graph =
        new AnimationGraph(AnimationClip.Loop("Idle", 0.9f).Move("Plate", Beat.Hop, y: 0.22f).Squash("Coil", Beat.Hop, -0.35f))
            .On(Thrown, AnimationClip.Once(Thrown, 0.8f)
                .Move("Plate", Beat.Keys((0, -0.25f), (0.12f, 2.4f), (0.5f, 0.4f), (1, 0.5f)), y: 1)
                .Grow("Coil", Beat.Keys((0, -0.4f), (0.12f, 4), (0.5f, 0.8f), (1, 1)), y: 1));

    /// <param name="detector">Sees the robot on the board.</param>
    public static SceneObject Build(string wonEvent, out ObjectDetector detector)
    {
        var board = Objects.New("Springboard").OnLayer(GameLayers.Pickup)
            .Holding(Part("Coil", Coil), Part("Plate", Plate).At(0, 0.55f))
            .With(new Animator { Graph = Graph })
            .With(new SphereCollider { IsTrigger = true, Radius = 2.2f, Centre = Vector3.Up })
            .With(detector = new ObjectDetector { TargetLayers = GameLayers.Players });
        var arrival = board.Playing(Sound("spring-up"), Burst(BattleEffects.Puff, Warnings.Dust, scale: 2), SpotParts.Grows(board, 0.4f));
        // The puff, the sound and the growth go with the board's activation, so it has to be
        // inactive until it is to rise.
        arrival.PlaysWhenActivated = true;
        var listener = new TopDownEventListener { GameEventName = wonEvent };
        return board.With(listener).Wire(self => self.Require<TopDownEventListener>().GameEventHeard.AddFixed(() => Throw(self)));
    }

    public static void AddSounds(Catalogue catalogue)
    {
        // Registered under bare names, while Throw asks for its sound with "sounds/" in front.
        catalogue.AddSound("spring-up", -22, Tone.Sine(180, 0.5f).To(420, 0.3f).Vibrato(13, 0.12f), Tone.Noise(0.1f, 0.6f).BandPass(700));
        catalogue.AddSound("spring-throw", -17,
            Tone.Noise(0.05f).BandPass(1500), Tone.Sine(120, 0.2f).To(60, 0.1f).Drive(2),
            Tone.Sine(220, 0.7f).To(1250, 0.5f).Vibrato(17, 0.14f), Tone.Noise(0.8f, 0.5f).Swell(0.3f).BandPass(500, 2600).After(0.06f));
    }

    static void Throw(SceneObject board)
    {
        // Without a player or its model nothing happens, not even the board's own animation.
        if (LevelManager.Player is not { Model.Transform: var flyer } robot) return;
        board.Require<Animator>().SetTrigger(Thrown);
        Audio.Play("sounds/spring-throw");
        Audio.Play("sounds/victory");
        HudManager.Instance?.SetElementsVisible(false);
        robot.Freeze();

        // Right past the camera: straight up, it would only slip over the picture's edge.
        var way = Camera.Main!.Transform.Position + new Vector3(2, 1, 0) - flyer.Position;
        // Adding the way to the start gives the camera's place plus (2, 1, 0). It is worked out
        // once, so the flight does not follow a camera that moves later. Only the model flies; the
        // frozen robot is not moved here.
        flyer.TweenPosition(flyer.Position + way, FlightSeconds).Eased(Ease.Linear);
        flyer.TweenSpin(new(400, 180, 0), FlightSeconds).Eased(Ease.Linear);
    }
}
