/*
 * Builds two chests from the same box and lid: one on legs that peers, runs and startles, and one
 * that stands and rattles now and then. Box and Lid add their shapes to a given builder and return
 * it, so a caller can add more, as the runner does with its glowing eyes. The clips find body, lid
 * and legs by name.
 */
using static Content.Rig;

namespace Content;

/// <summary>A strongbox with a barrel lid. One has feet and peers out from under the lid; the other only stands there.</summary>
static class ChestFigure
{
    public const uint Wine = 0xB0305C, Teal = 0x1FA8A0;

    const uint Gold = Crowns.Gold, Dark = 0x2A1B33, Boot = 0xFF8C38;

    static readonly Mesh RunnerBox = Mesh(m => Box(m, Wine)
        .Mirrored(() => m.Block(Paint.Glowing(0xFFF6C8), new(0.27f, 0.72f, 0.34f), new(0.24f, 0.24f, 0.1f))));

    static readonly Mesh RunnerLid = Mesh(m => Lid(m, Wine));
    static readonly Mesh DropBox = Mesh(m => Box(m, Teal));
    static readonly Mesh DropLid = Mesh(m => Lid(m, Teal));

    /// <summary>
    /// The origin is the hip. The sole lies at -0.52 - 0.11 = -0.63, and OnFeet hangs the legs at
    /// 0.63, so the boots meet the ground.
    /// </summary>
    static readonly Mesh Leg = Mesh(m => m
        .Block(Dark, new(0, -0.26f, 0), new(0.16f, 0.52f, 0.16f))
        .Block(Boot, new(0, -0.52f, 0.14f), new(0.38f, 0.22f, 0.62f), taper: 0.7f));

    static readonly AnimationClip Peer = AnimationClip.Loop("Idle", 1.1f).Turn("Body", Beat.Sway, y: 16).Turn("Lid", Beat.Swell, x: -8);

    /// <summary>
    /// A loop holds two steps, so body and lid bounce twice while the legs swing once.
    /// </summary>
    static readonly AnimationClip Run = AnimationClip.Loop("Run", 0.32f).PacedBy("Speed", 3.5f)
        .Turn("LegL", Beat.Sway, x: 55).Turn("LegR", Beat.Sway, x: -55).Move("Body", Beat.Hop.Times(2), y: 0.16f)
        .Turn("Body", Beat.Sway, z: 9).Turn("Lid", Beat.Hop.Times(2), x: -20);

    static readonly AnimationClip Startle = AnimationClip.Once("Startle", 0.55f)
        .Move("Body", Beat.Hop, y: 0.9f).Move("LegL", Beat.Hop, y: 0.7f).Move("LegR", Beat.Hop, y: 0.7f)
        .Turn("Lid", Beat.Hop, x: -65).Turn("LegL", Beat.Hop, z: -40).Turn("LegR", Beat.Hop, z: 40);

    static readonly Beat Jolt = Beat.Hop.During(0, 0.22f);

    /// <summary>
    /// The jump takes the first 0.22 of the loop, about 0.4 seconds, and the squash starts as it
    /// lands. From halfway on the chest is still.
    /// </summary>
    static readonly AnimationClip Rattle = AnimationClip.Loop("Idle", 1.8f)
        .Move("Body", Jolt, y: 0.22f).Turn("Lid", Jolt, x: -26).Squash("Body", Beat.Kick.During(0.22f, 0.5f), 0.16f);

    static readonly AnimationGraph Runs = new AnimationGraph(Peer).While("Walking", Run).On("Startle", Startle);
    static readonly AnimationGraph Stands = new(Rattle);

    /// <summary>
    /// The lid's hinge is 0.45 behind the middle, and Lid draws its arch 0.45 in front of the
    /// hinge, so the closed lid is centred on the box. The legs hang beside the body, so they can
    /// jump less high than it does.
    /// </summary>
    public static SceneObject OnFeet() => Objects.New("LootChest")
        .Holding(
            Part("Body", RunnerBox).At(0, 0.56f).Holding(Part("Lid", RunnerLid).At(0, 0.64f, -0.45f).Turned(-20, 0, 0)),
            Part("LegL", Leg).At(-0.36f, 0.63f),
            Part("LegR", Leg).At(0.36f, 0.63f))
        .With(new Animator { Graph = Runs });

    /// <summary>It shows its lock to the camera.</summary>
    public static SceneObject Standing() => Objects.New("DropChest").Turned(0, 195, 0)
        .Holding(Part("Body", DropBox).Holding(Part("Lid", DropLid).At(0, 0.64f, -0.45f)))
        .With(new Animator { Graph = Stands });

    /// <summary>
    /// The dark sheet at 0.65 lies just above the metal rim, which ends at 0.64, and looks like the
    /// depth of the chest once the lid lifts.
    /// </summary>
    public static MeshBuilder Box(MeshBuilder m, uint wood, uint metal = Gold) => m
        .Block(wood, new(0, 0.3f, 0), new(1.2f, 0.6f, 0.82f), taper: 1.08f)
        .Block(metal, new(0, 0.58f, 0), new(1.38f, 0.12f, 0.96f))
        .Quad(Paint.Plain(Dark), new(0, 0.65f, 0), new(1.2f, 0.8f))
        .Block(metal, new(0, 0.38f, 0.46f), new(0.3f, 0.36f, 0.1f));

    /// <summary>Hinged at the origin.</summary>
    public static MeshBuilder Lid(MeshBuilder m, uint wood, uint metal = Gold) => m
        .In(new(0, 0, 0.45f), new(0, 90, 0), () => m.Extrude(wood, Vector3.Zero, Arch(0.46f), depth: 1.3f))
        .Mirrored(() => m.In(new(0.42f, 0, 0.45f), new(0, 90, 0), () => m.Extrude(metal, Vector3.Zero, Arch(0.51f), depth: 0.2f)));

    /// <summary>
    /// Five points stand in for a half circle, open along the base. Lid takes 0.46 for the wood and
    /// 0.51 for the bands, which therefore stand out by 0.05.
    /// </summary>
    static Vector2[] Arch(float radius) =>
        [new(-radius, 0), new(-0.75f * radius, 0.68f * radius), new(0, radius), new(0.75f * radius, 0.68f * radius), new(radius, 0)];
}
