/*
 * Builds a hazard that plays one fixed sequence and then switches itself off. Build joins the
 * tripod and gun to a standing hazard body, arms it from the Rifle template and lists the moves:
 * drop in, follow with the sight shown, lock and fire through LeadingShot, recoil, take off,
 * leave. The clips are cut to the same constants as the moves, so landing, dust and disappearance
 * fall together. The figure stays hidden until the first move sets the "Present" flag.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Engine.Tone;

namespace Content;

/// <summary>A rifle on three legs. It drops in, follows the robot with a thin line, locks on its way, fires once and takes off.</summary>
static class SniperHazard
{
    /// <summary>
    /// Build's rifle asks for the shot sound by the name given here.
    /// </summary>
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.SniperHazard, "sniper-hazard", "city", Build, Portrait)
    {
        Extras = catalogue => catalogue.AddVaried("sniper-shot", -19,
            Noise(0.05f, 1.3f).HighPass(1800), Square(900, 0.16f, 0.5f).To(140, 0.12f), Noise(0.45f, 0.5f).BandPass(1400, 300)),
    };

    /// <summary>Near enough to be seen in an upright window.</summary>
    const float StandsAt = 8;

    /// <summary>
    /// Reach limits the rifle, the sight and the leading shot alike. At this speed a shot crosses
    /// the 8 units of StandsAt in about 0.17 seconds and the full reach in 0.5.
    /// </summary>
    const float Reach = 24, ShotSpeed = 48;
    const float DropSeconds = 0.45f, FollowSeconds = 1, LockSeconds = 0.8f, RecoilSeconds = 0.4f, LeaveSeconds = 0.4f;
    const float Sky = 20;
    const uint Iron = 0x33304A, Coat = 0xC8452E, Brass = 0xE8B64A, Lens = 0xFF3A2A;

    static readonly Template Rifle = Traps.Gun(ShotSpeed, Reach, "sniper-shot");
    /// <summary>
    /// Must be the hash of the very name that Graph uses for its standing clip.
    /// </summary>
    static readonly int PresentFlag = StableHash.Of("Present");

    /// <summary>
    /// The turn by 60 degrees puts the three legs at 60, 180 and 300 degrees: one behind, and none
    /// straight under the barrel.
    /// </summary>
    static readonly Mesh Tripod = Mesh(m => m
        .Cylinder(Brass, new(0, 1.35f, 0), new(0.6f, 0.3f, 0.6f), segments: 8)
        .In(Vector3.Zero, new(0, 60, 0), () => m.Round(3, () => m
            .Cylinder(Iron, new(0, 0.7f, 0.62f), new(0.2f, 1.7f, 0.2f), new(-40, 0, 0), segments: 5)
            .Ball(Coat, new(0, 0.1f, 1.18f), new(0.46f, 0.3f, 0.56f), segments: 6))));

    static readonly Mesh Gun = Mesh(m => m
        .Box(Coat, new(0, 0, -0.15f), new(0.8f, 0.62f, 1.4f), bevel: 0.16f)
        .Block(Iron, new(0, -0.05f, -1.1f), new(0.36f, 0.5f, 0.6f))
        .Cylinder(Iron, new(0, 0, 1.4f), new(0.24f, 1.9f, 0.24f), Forwards, segments: 6)
        .Block(Brass, new(0, 0, 2.3f), new(0.48f, 0.28f, 0.36f))
        .Cylinder(Iron, new(0, 0.55f, 0), new(0.46f, 0.9f, 0.46f), Forwards, segments: 8)
        .Ball(0xFFF8E8, new(0, 0.62f, 0.5f), new(0.74f), segments: 8)
        .Ball(Paint.Glowing(Lens), new(0, 0.74f, 0.72f), new(0.42f), segments: 6));

    static readonly AnimationClip Stand = AnimationClip.Loop("Stand", 0.9f).BlendedIn(0.001f).Move("Gun", Beat.Swell, y: 0.05f);

    /// <summary>
    /// The clip is twice as long as the move, so its key at 0.5 touches the ground at 0.45 seconds,
    /// just when the next move plays the landing. At 0.36 seconds it is still 0.3 * 20 = 6 up. The
    /// second half is the squash.
    /// </summary>
    static readonly AnimationClip Drop = AnimationClip.Once("Drop", 2 * DropSeconds).BlendedIn(0.001f)
        .Move("Body", Beat.Keys((0, 1), (0.4f, 0.3f), (0.5f, 0), (1, 0)), y: Sky).Squash("Body", Beat.Kick.During(0.5f, 1), 0.35f);

    static readonly AnimationClip Recoil = AnimationClip.Once("Attack", RecoilSeconds)
        .Move("Gun", Beat.Kick, z: -0.6f).Turn("Gun", Beat.Kick, x: -24);

    /// <summary>
    /// The clip outlasts its move by 0.1 seconds, so it does not fall back to standing before the
    /// object is switched off. By then t is 0.4 / 0.5 = 0.8 and it is 30 * 0.64 = 19.2 up.
    /// </summary>
    static readonly AnimationClip TakeOff = AnimationClip.Once("TakeOff", LeaveSeconds + 0.1f)
        .Move("Body", t => Vector3.Up * (1.5f * Sky * t * t)).Turn("Body", Beat.Roll, y: 540);

    static readonly AnimationGraph Graph = new AnimationGraph(Hazards.Hidden).While("Present", Stand)
        .On("Drop", Drop).On("Attack", Recoil).On("TakeOff", TakeOff);

    public static SceneObject Build()
    {
        // The muzzle hangs on the figure and not on the gun, so neither the drop nor the recoil
        // moves the point from which it fires.
        var figure = Objects.New("Sniper").With(new Animator { Graph = Graph }).Holding(
            Part("Body", Tripod).Holding(Part("Gun", Gun).At(0, 1.75f)), Objects.New("Muzzle").At(0, 1.4f, 2.3f));
        // The weapon has to be on the body before Hurting is called, because that reads the
        // WeaponHandler at once.
        var sniper = Hazards.Standing(figure).Armed(Rifle);
        var sight = sniper.LineOfFire(Reach, width: 0.16f);
        sight.Visible = true;
        sight.Material.Fill = 1;
        // The sight is switched off here and comes on with the move that follows the robot, once
        // it has landed.
        var showSight = new ActivateAction { Target = sight.Object.Inactive() };
        // Without the flag the graph would go back to the hidden clip as soon as the drop has
        // played.
        var appear = new InvokeAction(brain => brain.Character!.SetAnimatorFlag(PresentFlag, true));
        var landing = sniper.Plays(Sound("servo"), Burst(BattleEffects.Puff, Warnings.Dust, scale: 1.5f));
        return sniper.Hurting(MadnessModifier.Snipers)
            .Once([
                Moves.For(DropSeconds, Hazards.ComeWithin(StandsAt), appear, Moves.Pose("Drop")),
                Moves.For(FollowSeconds, landing, Hazards.Arm(), new FaceTargetAction(), showSight),
                .. sniper.LeadingShot(Reach, LockSeconds),
                Moves.For(RecoilSeconds),
                Moves.For(LeaveSeconds, Moves.Pose("TakeOff"), sniper.Plays(Sound("rush", pitch: 1.5f))),
                Hazards.Leave(),
            ])
            .AsHazard(ConcreteEnemyType.SniperHazard);
    }

    static IconArt Portrait(IconArt art) => art
        .Rod("M20 26L9 43M20 26l11 17M20 26v16", 2.8f, Theme.Steel).Rod("M26 21h16", 3.4f, Theme.Steel)
        .Part(Block(39, 17.5f, 5.5f, 7), Theme.Yellow, 1).Part(Block(5, 15, 24, 12), Theme.Red, 3.5f)
        .Part(Block(11, 7, 12, 7), Soot, 1.5f).Part(Circle(26, 10.5f, 6.5f), Bone).Patch(Circle(27.5f, 10.5f, 3.2f), Colour.Hex(Lens));
}
