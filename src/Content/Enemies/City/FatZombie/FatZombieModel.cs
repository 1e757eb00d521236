/*
 * Shapes the keg-bodied zombie and animates it by the names of its parts. FatZombie fires Charge
 * for the swing, and the clip answers with the event Aimed, on which the turning stops. Arms and
 * hook hang on the body and follow its leaning, while the legs stand beside it and do not.
 */
using static Content.Rig;
using static Content.ZombieHeads;

namespace Content;

/// <summary>A docker who wears a keg, with a cargo hook in his fist.</summary>
static class FatZombieModel
{
    public const uint Oak = 0x6A3444;

    /// <summary>
    /// It times the move, the lane's warning and the clip alike, so changing it here keeps all
    /// three together.
    /// </summary>
    public const float SwingSeconds = 1.25f;

    /// <summary>The share of the swing after which it no longer turns after the robot.</summary>
    const float Aimed = 0.35f;

    /// <summary>
    /// The head is baked into the keg: it goes wherever Body goes, and no clip can turn it alone.
    /// </summary>
    static readonly Mesh Keg = Mesh(m => m
        .Lathe(Oak, Vector3.Zero, [new(0.8f, 0), new(1.06f, 0.55f), new(1.06f, 0.95f), new(0.78f, 1.5f)], segments: 7,
            faceted: true)
        .Cylinder(Hooks.Iron, new(0, 0.4f, 0), new(2.02f, 0.13f, 2.02f), segments: 7, taper: 1.07f)
        .Cylinder(Hooks.Iron, new(0, 1.14f, 0), new(2.08f, 0.13f, 2.12f), segments: 7, taper: 0.92f)
        .Disc(Paint.Plain(Soot), new(0, 1.51f, 0), new(1.3f), segments: 7)
        .In(new(0, 1.84f, 0.16f), new(-28, 0, 6), 0.98f, () => m.ZombieHead(Flushed)));

    static readonly Mesh Arm = Mesh(m => m
        .Block(EnemyPalette.Shade(Flushed, -0.15f), new(0, 0, 0.3f), new(0.36f, 0.36f, 0.8f))
        .Ball(Flushed, new(0, 0, 0.8f), new(0.68f), segments: 4, rings: 3));

    /// <summary>
    /// It reaches 0.5 down from the hip, and Build sets the hip at 0.5, so the soles meet the
    /// floor.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m.Block(Soot, new(0, -0.25f, 0.08f), new(0.5f, 0.5f, 0.72f), taper: 0.7f));

    static readonly AnimationClip Idle =
        AnimationClip.Loop("Idle", 2).Squash("Body", Beat.Swell, 0.05f).Turn("Hook", Beat.Sway, y: 14);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).PacedBy("Speed", 1.6f)
        .Turn("LegL", Beat.Sway, x: 36).Turn("LegR", Beat.Sway, x: -36).Turn("Hook", Beat.Sway.Late(0.2f), y: 24)
        .Turn("Body", Beat.Sway, y: 10, z: 10).Move("Body", Beat.Hop.Times(2), y: 0.1f);

    static readonly Beat Raised = Beat.Keys((0, 0), (0.2f, 1), (1, 1));

    /// <summary>
    /// The clip is 0.1 seconds longer than the move, so the arm stays up until the throw. One track
    /// tips the hook by 80 degrees and holds it; the other spins it four times, and the body sways
    /// once for each turn.
    /// </summary>
    static readonly AnimationClip Swing = AnimationClip.Once("Charge", SwingSeconds + 0.1f)
        .Turn("ArmR", Raised, x: -100).Move("ArmR", Raised, y: 0.4f).Turn("Body", Raised, x: -12)
        .Turn("Hook", t => new(80 * Raised.At(t), 0, 0)).Turn("Hook", t => new(0, 1440 * t, 0))
        .Turn("Body", Beat.Sway.Times(4), z: 5).Event(Aimed, "Aimed");

    /// <summary>
    /// After the pull it swings back past its rest: at 0.66 of the 1.1 seconds, the throw's lean of
    /// 24 degrees has become -19.2.
    /// </summary>
    static readonly Beat Hauled = Beat.Keys((0, 0), (0.12f, 1), (0.35f, 0.9f), (0.6f, -0.8f), (1, 0));

    static readonly AnimationClip Throw = AnimationClip.Once("Attack", 1.1f).Turn("Body", Hauled, x: 24, y: -34);

    /// <summary>
    /// Swing and Throw answer to Charge and Attack, not to the names of their fields.
    /// </summary>
    static readonly AnimationGraph Graph =
        new AnimationGraph(Idle).While("Walking", Walk).On("Charge", Swing).On("Attack", Throw);

    public static SceneObject Build() => Objects.New("FatZombie")
        .Holding(
            Part("Body", Keg).At(0, 0.42f).Holding(
                Part("ArmL", Arm).At(-0.9f, 1.2f, 0.1f).Turned(40, -42, 0),
                Part("ArmR", Arm).At(0.9f, 1.2f, 0.1f).Turned(10, 42, 0)
                    .Holding(Part("Hook", Hooks.Hook).At(0, 0, 0.95f).Scaled(1.2f))),
            Part("LegL", Leg).At(-0.42f, 0.5f),
            Part("LegR", Leg).At(0.42f, 0.5f),
            Objects.New("Muzzle").At(0, 0.9f, 0.9f))
        .With(new Animator { Graph = Graph });
}
