/*
 * Builds a figure that rises near the robot, walks after it and pauses after each bite that lands.
 * Build wraps Figure in the moving hazard body, adds a biting zone and lays out the brain: a
 * looking state leads to "Rise", "Rise" to "Follow" after a fixed time, and "Gloat" back to
 * "Follow". No timed transition leads into "Gloat"; the bite's hit event forces it through the
 * Gloat method. States, animation triggers and parts are tied together by their names, so a
 * renamed one must be changed in the clips, the graph and the brain together.
 */
using ActionKit;
using Game;
using static Content.EnemyPortraits;
using static Content.Feedbacks;
using static Content.IconArt;
using static Content.Rig;
using static Engine.Tone;

namespace Content;

/// <summary>The robot's black double. It rises from the ground, walks after it through everything, and cannot be hurt.</summary>
static class Nemesis
{
    /// <summary>
    /// The name under which the sound is added here has to be the one that Build plays while it
    /// rises.
    /// </summary>
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.Nemesis, "nemesis", "graveyard", Build, Portrait)
    {
        Extras = catalogue => catalogue.AddVaried("nemesis-rise", -18,
            Saw(55, 1.1f, 0.7f).Swell(0.35f).LowPass(300, 1400), Saw(78, 1.1f, 0.5f).Swell(0.35f).Vibrato(7, 0.02f).LowPass(300, 1400),
            Saw(233, 1.1f, 0.8f).Swell(0.3f).Vibrato(7, 0.02f).Drive(2).BandPass(480, 1100, 1)),
    };

    /// <summary>Well below the slowest robot's: it catches only one who stands or turns back.</summary>
    const float Speed = 2.5f;

    /// <summary>
    /// Radius is both the size of the trigger capsule and the distance at which following stops.
    /// From RisesAt, walking at Speed takes about 8 / 2.5 = 3.2 seconds to reach a robot that
    /// stands still.
    /// </summary>
    const float Radius = 0.85f, RisesAt = 8, RiseSeconds = 1.2f;

    /// <summary>Seconds that it gloats after a blow, in which the robot gets away.</summary>
    const float GloatSeconds = 1.8f;

    const uint Black = 0x221C32, Plate = 0x3C3456, Horn = 0xE8DCC8, Ember = 0xFF3A2A;

    static readonly Mesh Chest = Mesh(m => m
        .Box(Black, new(0, 0.4f, 0), new(1.35f, 0.95f, 0.95f), bevel: 0.14f, taper: 1.15f)
        .Block(Paint.Glowing(Ember), new(0, 0.45f, 0.52f), new(0.36f, 0.36f, 0.1f), new(0, 0, 45))
        .Box(Plate, new(0, 1.2f, 0.1f), new(0.92f, 0.62f, 0.8f), bevel: 0.14f)
        .Mirrored(() => m
            .Block(Paint.Glowing(Ember), new(0.22f, 1.32f, 0.48f), new(0.32f, 0.16f, 0.16f), new(0, 0, 22))
            .Cone(Horn, new(0.52f, 1.72f, 0.1f), new(0.26f, 0.7f, 0.26f), new(0, 0, -28), segments: 5)
            .Block(Paint.Glowing(Ember), new(0.3f, 0.6f, -0.55f), new(0.16f, 0.6f, 0.1f))));

    /// <summary>
    /// Everything lies at x = 0, so this one mesh serves as the left and the right arm. The same
    /// holds for the leg.
    /// </summary>
    static readonly Mesh Arm = Mesh(m => m
        .Box(Plate, Vector3.Zero, new(0.6f), bevel: 0.16f)
        .Cone(Horn, new(0, 0.48f, 0), new(0.24f, 0.42f, 0.24f), segments: 5)
        .Cylinder(Black, new(0, -0.15f, 0.6f), new(0.46f, 1, 0.46f), Forwards, segments: 8)
        .Cylinder(Paint.Glowing(Ember), new(0, -0.15f, 1.05f), new(0.52f, 0.14f, 0.52f), Forwards, segments: 8));

    /// <summary>
    /// The sole ends at 0.62 + 0.14 = 0.76 below the pivot, which is the height at which Figure
    /// hangs the legs, so the feet meet the ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Block(Black, new(0, -0.3f, 0), new(0.36f, 0.6f, 0.4f))
        .Box(Plate, new(0, -0.62f, 0.1f), new(0.52f, 0.28f, 0.76f)));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.3f).Move("Chest", Beat.Hop, y: 0.1f).Turn("Chest", Beat.Hold, x: -14);

    /// <summary>
    /// Each arm swings against the leg of its own side. The chest hops twice in a loop, once for
    /// each step.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.8f)
        .Turn("LegL", Beat.Sway, x: 32).Turn("LegR", Beat.Sway, x: -32).Turn("ArmL", Beat.Sway, x: -12).Turn("ArmR", Beat.Sway, x: 12)
        .Move("Chest", Beat.Hop.Times(2), y: 0.1f).Turn("Chest", Beat.Sway, z: 6).Turn("Chest", Beat.Hold, x: 8);

    /// <summary>
    /// The keys are shares of a drop of 3: it starts 3 under the ground, overshoots to 0.18 above
    /// it at 0.84 seconds, and settles at 0. The clip lasts as long as the state "Rise", so it is
    /// up when the walk begins.
    /// </summary>
    static readonly AnimationClip Rise = AnimationClip.Once("Rise", RiseSeconds).BlendedIn(0.001f)
        .Move("Body", Beat.Keys((0, 1), (0.7f, -0.06f), (1, 0)), y: -3).Turn("Chest", Beat.Sway.Times(8).Fading(), z: 10);

    static readonly AnimationClip Blow = AnimationClip.Once("Attack", 0.5f)
        .Move("ArmL", Beat.Kick, z: 0.7f).Move("ArmR", Beat.Kick, z: 0.7f).Turn("Chest", Beat.Kick, x: 20);

    /// <summary>
    /// "Rise" and "Attack" are the triggers that the brain's poses raise; "Walking" holds for as
    /// long as its flag is set.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk).On("Rise", Rise).On("Attack", Blow);

    public static SceneObject Build()
    {
        // The bite's interval equals the time it gloats, so both pauses run out together when
        // GloatSeconds is changed.
        var nemesis = Hazards.Moving(Figure(), Speed, Radius).Biting(interval: GloatSeconds);
        // The bite exists from the call of Biting on. The same zone is handed to Hurting below,
        // which makes it the one that the madness modifier gives its damage.
        var bite = Moves.BiteOf(nemesis);
        bite.KnockbackForce = new(0, 0, 22);
        var rising = nemesis.Plays(
            Sound("nemesis-rise"), new CameraShakeFeedback(0.3f), Burst(BattleEffects.Puff, Colour.Hex(Plate), scale: 2.2f),
            Burst(BattleEffects.Shockwave, Colour.Hex(Ember), scale: 0.5f, height: 0.3f));

        // With a health it is brought back into the robot's way once it has been outrun.
        return nemesis.With(new Health { Immune = true }).Hurting(MadnessModifier.Nemesis, bite)
            .Alert(
                Traps.Looking(then: "Rise"),
                new BrainState("Rise", Hazards.ComeWithin(RisesAt), Hazards.Arm(), Moves.Pose("Rise"), rising)
                    .When(new TimeInStateDecision(RiseSeconds), "Follow"),
                new BrainState("Follow", Hazards.Arm(), new FollowPlayerAction { StopDistance = Radius }),
                new BrainState("Gloat", new StopAction(), Moves.Pose("Attack")).When(new TimeInStateDecision(GloatSeconds), "Follow"))
            .Wire(static self => Moves.BiteOf(self).HitDamageable.Add(_ => Gloat(self.Require<Brain>())))
            .AsHazard(ConcreteEnemyType.Nemesis);
    }

    /// <summary>
    /// Cuts short whatever state the brain is in. The state is found by its name, and FindIndex
    /// gives -1 if none matches, so this text must stay equal to the name in Build.
    /// </summary>
    static void Gloat(Brain brain) => brain.ResetToState(brain.States.FindIndex(state => state.Name == "Gloat"));

    /// <summary>
    /// Legs and chest hang under "Body", so the rise carries them as one. The flames sit on the
    /// outer object and burn at ground level even while the body is still below.
    /// </summary>
    static SceneObject Figure() => Objects.New("Nemesis").Scaled(1.15f).With(new Animator { Graph = Graph })
        .Holding(Objects.New("Body").Holding(
            Part("LegL", Leg).At(-0.38f, 0.76f), Part("LegR", Leg).At(0.38f, 0.76f),
            Part("Chest", Chest).At(0, 0.85f).Holding(Part("ArmL", Arm).At(-1.02f, 0.62f), Part("ArmR", Arm).At(1.02f, 0.62f))))
        .With(Sprays.Flames(radius: 0.9f, size: (0.35f, 0.6f), lift: (1.5f, 3), Ember, Black).Steady(rate: 22));

    /// <summary>
    /// The horns are drawn first, so that the head covers their roots.
    /// </summary>
    static IconArt Portrait(IconArt art) => art
        .Part("M12 17L7 4l12 8zM36 17l5-13-12 8z", Bone, 0.8f)
        .Part(Block(5, 33, 38, 11), Soot, 4).Part(Block(10, 11, 28, 24), Soot, 6)
        .Patch("M14 18l8.5 4v4H15zM34 18l-8.5 4v4H33z", Colour.Hex(Ember), 0.8f).Line("M19 30.5h10", 1.8f, Theme.Ink)
        .Patch(Circle(24, 40, 2.4f), Colour.Hex(Ember));
}
