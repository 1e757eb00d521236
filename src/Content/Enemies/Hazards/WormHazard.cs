/*
 * Builds a long worm that marks a lane, crosses it in a straight line and leaves. Build puts the
 * chain of humps from Figure on a moving hazard body, adds the damage box from Flank and lists two
 * timed moves: a warning with the head looking out, then the crossing with the box switched on.
 * The direction is taken from the way the worm faces after ComeWithin has turned it to the robot.
 * The clips Peek and Surface follow the lengths of those moves, while Crawl runs as a layer on top
 * of them.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Engine.Tone;

namespace Content;

/// <summary>A worm as long as half the picture. It marks a lane through the robot and ploughs down it, a wall while it passes.</summary>
static class WormHazard
{
    /// <summary>
    /// The rumble added here is the feedback of the warning in Build.
    /// </summary>
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.WormHazard, "worm-hazard", "desert", Build, Portrait)
    {
        Extras = catalogue => catalogue.AddWarning("worm-rumble", -19, WarningSounds.Hush,
            Noise(1.6f).Swell(0.3f).LowPass(180, 420), Saw(48, 1.4f, 0.4f).Swell(0.3f).Vibrato(11, 0.08f).LowPass(260),
            Saw(164, 1.5f, 1.3f).Swell(0.2f).To(233, 1.2f).Vibrato(23, 0.16f).Drive(3).BandPass(520, 900, 1)),
    };

    /// <summary>
    /// The head counts as one of them: it is "Hump0".
    /// </summary>
    const int Humps = 11;

    /// <summary>From one hump to the next.</summary>
    const float Pitch = 1.35f;

    /// <summary>
    /// Length is 11 * 1.35 = 14.85. The lane shown during the crossing is 30 + 14.85 = 44.85 long
    /// with its middle 7.575 ahead, so it runs from 14.85 behind the head to 30 in front.
    /// </summary>
    const float Length = Humps * Pitch, LaneWidth = 2.8f, LaneLength = 30;
    /// <summary>
    /// It reaches the place where the robot stood after 13 / 10 = 1.3 seconds. In the whole
    /// crossing it covers 42, which leaves even its tail about 14 beyond that place.
    /// </summary>
    const float StartsAt = 13, Speed = 10;
    const float WarningSeconds = 1, CrossingSeconds = 4.2f;

    /// <summary>It is under the ground this far down.</summary>
    const float Depth = 3.2f;

    const uint Flesh = 0xC8486E, Band = 0x8E2C58, Tooth = 0xFFF0D8, Throat = 0x3A1430;

    static readonly Mesh Head = Mesh(m => m
        .Ball(Flesh, Vector3.Zero, new(2.4f, 2.3f, 2.5f), segments: 10)
        .In(new(0, 0.25f, 0.95f), new(68, 0, 0), () => m
            .Torus(Band, Vector3.Zero, new(1.9f, 0.5f, 1.9f), segments: 10, sides: 4)
            .Cylinder(Paint.Plain(Throat), new(0, 0.2f, 0), new(1.2f, 0.2f, 1.2f), segments: 8)
            .Round(7, () => m.Cone(Tooth, new(0, 0.45f, 0.58f), new(0.3f, 0.65f, 0.3f), new(-22, 0, 0), segments: 4)))
        .Mirrored(() => m
            .Ball(Tooth, new(0.55f, 1.05f, 0.05f), new(0.62f), segments: 6)
            .Ball(Paint.Plain(Throat), new(0.55f, 1.24f, 0.2f), new(0.3f), segments: 5)));

    /// <summary>
    /// At full size a hump is 1.9 long and the next one follows after 1.35, so they overlap and
    /// leave no gap.
    /// </summary>
    static readonly Mesh Hump = Mesh(m => m
        .Ball(Flesh, Vector3.Zero, new(2, 2, 1.9f), segments: 8)
        .Cylinder(Band, new(0, 0, 0.6f), new(1.85f, 0.3f, 1.85f), Forwards, segments: 8)
        .Cone(Tooth, new(0, 1.15f, -0.1f), new(0.4f, 0.7f, 0.55f), new(-25, 0, 0), segments: 4));

    /// <summary>
    /// Each hump lags by the time the worm needs to move on by one Pitch, 0.135 seconds or about
    /// 0.245 of the loop. So every hump passes a given spot at the same height, and the wave seems
    /// to stand still on the ground. The 0.55 in the divisor is the length of the loop, and the two
    /// must change together.
    /// </summary>
    static readonly AnimationClip Crawl = Enumerable.Range(0, Humps).Aggregate(
        AnimationClip.Loop("Crawl", 0.55f).BlendedIn(0.001f),
        (clip, hump) => clip.Move($"Hump{hump}", Beat.Sway.Late(hump * Pitch / (Speed * 0.55f)), y: 0.5f));

    /// <summary>Only its head looks out while the lane fills.</summary>
    static readonly AnimationClip Peek = AnimationClip.Once("Peek", WarningSeconds + 0.2f).BlendedIn(0.001f)
        .Move("Body", Beat.Hold, y: -Depth).Move("Hump0", Beat.Keys((0, 0), (0.25f, 1), (1, 1)), y: Depth).Turn("Hump0", Beat.Hold, x: -30);

    /// <summary>
    /// The body comes up within 0.3 seconds and is under again at 0.97 * 4.3 = 4.17, just before
    /// the move ends at 4.2. At the start the head's own +3.2 cancels the body's -3.2, so it stays
    /// out as in Peek; at the end it has no such lift and sinks with the rest.
    /// </summary>
    static readonly AnimationClip Surface = AnimationClip.Once("Surface", CrossingSeconds + 0.1f).BlendedIn(0.001f)
        .Move("Body", Beat.Keys((0, 1), (0.07f, 0), (0.5f, 0), (0.9f, 0), (0.97f, 1), (1, 1)), y: -Depth)
        .Move("Hump0", Beat.Keys((0, 1), (0.07f, 0), (0.5f, 0), (1, 0)), y: Depth);

    static readonly AnimationGraph Graph = new AnimationGraph(Hazards.Hidden).On("Peek", Peek).On("Surface", Surface).Layer(Crawl);

    public static SceneObject Build()
    {
        var worm = Hazards.Moving(Figure(), Speed, radius: 1);
        var flank = Flank(worm);
        var lane = worm.LineOfFire(LaneLength, LaneWidth);
        var course = new MoveInDirectionAction();
        // Looks up the action through the brain instead of using the local one, so it sets the
        // direction on the body that is running. It is listed before the movement, which needs the
        // direction.
        var keepCourse = new InvokeAction(brain =>
            brain.Require<MoveInDirectionAction>().Direction = brain.Require<OrientationAbility>().Forward);
        var warning = new TelegraphAction { Mark = lane, Seconds = WarningSeconds, Feedback = worm.Playing(Sound("worm-rumble")) };

        // The lane goes on ahead of it: the robot may be a second or two down the way. It also lies under its whole length.
        var ahead = worm.LineOfFire(LaneLength, LaneWidth);
        (ahead.Length, ahead.Pivot, ahead.Visible) = (LaneLength + Length, new(0, (LaneLength - Length) / 2), true);
        // The start may lie on blocked ground, since the worm passes through everything. The flank
        // stays off during the warning, so the head that looks out does not hurt.
        return worm.Hurting(MadnessModifier.Wormageddon, flank)
            .Once(
                Moves.For(WarningSeconds,
                    Hazards.ComeWithin(StartsAt, needsOpenGround: false), Hazards.Arm(), warning, Moves.Pose("Peek")),
                Moves.For(CrossingSeconds, keepCourse, course, Moves.Pose("Surface"), worm.Plays(Warnings.Quake(2)),
                    new ActivateAction { Target = flank.Object }, new ActivateAction { Target = ahead.Object.Inactive() }),
                Hazards.Leave())
            .AsHazard(ConcreteEnemyType.WormHazard);
    }

    /// <summary>Hurts once for each touch, however long the worm takes to pass. Its dust is raised with it.</summary>
    static TouchDamage Flank(SceneObject worm)
    {
        // Narrower than the lane by a robot's radius on each side: the robot is touched when its
        // centre is within 1.4 of the middle, which is exactly the edge of the painted lane.
        var size = new Vector3(LaneWidth - 2 * Warnings.RobotRadius, 2, Length);
        var dust = Sprays.Puffs(0, size: (0.7f, 1.3f), speed: (2, 4), lift: (0.5f, 2), life: (0.5f, 0.9f), 0xF4EBD0, 0xC8B090);
        // The box reaches from 1 ahead of the head's centre to 13.85 behind it, and the last hump
        // sits at 13.5. It starts inactive and waits for the crossing to switch it on.
        var flank = Objects.New("Flank").Inactive().OnLayer(GameLayers.EnemyShot)
            .With(new BoxCollider { IsTrigger = true, Size = size, Centre = new(0, 1, 1 - Length / 2) })
            .With(dust.Steady(rate: 30))
            .Add(new TouchDamage { Owner = worm, TargetLayers = GameLayers.Players, FlickerDuration = 0.25f });
        // Hung on the model, so that box and dust turn and travel with the worm. The model is
        // there because Hazards.Standing has set it.
        worm.Require<Character>().Model!.Holding(flank.Object);
        return flank;
    }

    /// <summary>
    /// The tail tapers: the last three humps are scaled 0.9, 0.7 and 0.5, and those before them are
    /// held at 1. The names carry the index by which the clips find them.
    /// </summary>
    static SceneObject Figure() => Objects.New("Worm").With(new Animator { Graph = Graph })
        .Holding(Objects.New("Body").Holding(Enumerable.Range(0, Humps).Select(hump =>
            Part($"Hump{hump}", hump == 0 ? Head : Hump).At(0, 0.55f, -hump * Pitch).Scaled(MathF.Min(1, 0.3f + 0.2f * (Humps - hump))))));

    static IconArt Portrait(IconArt art) => art
        .Rod("M8 40q0-11 7-11t7 7q1 5 6 4t4-16", 8, Rose).Part(Circle(32, 16, 11.5f), Rose)
        .Patch(Circle(32, 18, 7), Colour.Hex(Throat)).Patch(Spokes(32, 18, 12, 7, 3.4f) + Circle(32, 18, 7), Bone.Top)
        .Part(Circle(25.5f, 7.5f, 3) + Circle(38.5f, 7.5f, 3), Bone).Patch(Circle(26, 8, 1.3f) + Circle(38, 8, 1.3f), Theme.Ink);
}
