using static Content.Rig;

namespace Content;

/// <summary>A ball with legs. They come by the hundred, so it is three parts and under 300 triangles.</summary>
public static class SpiderModel
{
    const uint Bone = 0xFFE9D0, Soot = 0x40304E;

    static readonly Wardrobe Common = new((m, coat) => Body(m, coat.Spider, coat.Marking));
    static readonly Wardrobe Crowned = new((m, coat) => Body(m, coat.Royal, Bone)
        .In(new(0, 0.4f, -0.1f), new(8, 0, 0), 0.52f, () => m.Crown(coat.Jewel)));

    static MeshBuilder Body(MeshBuilder m, uint back, uint marking) => m
        .Ball(back, new(0, 0.1f, -0.2f), new(0.9f, 0.72f, 0.96f), segments: 10)
        .Ball(Coat.Shade(back, -0.55f), new(0, 0.04f, 0.38f), new(0.64f, 0.5f, 0.56f), segments: 8)
        .Mirrored(() => m
            .Quad(Paint.Plain(marking), new(0.085f, 0.465f, -0.2f), new(0.11f, 0.36f), new(0, -38, 0))
            .Ball(Paint.Glowing(0xFFB347), new(0.14f, 0.23f, 0.52f), new(0.22f), segments: 4, rings: 2)
            .Cone(Bone, new(0.13f, -0.08f, 0.68f), new(0.12f, 0.26f, 0.12f), new(110, -18, 0), segments: 3));

    // Three legs that step together: front and back of one side, the middle of the other. Turned about, they are the other three.
    static readonly Mesh Legs = Mesh(m =>
    {
        foreach (float yaw in new[] { 48f, 132f, -90f })
        {
            m.In(Vector3.Zero, new(0, yaw, 0), () => m
                .Block(Soot, new(0, 0.48f, 0.42f), new(0.1f, 0.1f, 0.46f), new(-26, 0, 0))
                .Cone(Soot, new(0, 0.3f, 0.72f), new(0.17f, 0.66f, 0.17f), new(158, 0, 0), segments: 4));
        }
    });

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.4f).Squash("Body", Beat.Swell, 0.06f);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.34f).PacedBy("Speed", 2.5f)
        .Turn("LegsA", Beat.Sway, y: 15).Move("LegsA", Beat.Hop.During(0, 0.5f).Late(0.25f), y: 0.1f)
        .Turn("LegsB", Beat.Sway, y: 15).Move("LegsB", Beat.Hop.During(0, 0.5f).Late(0.75f), y: 0.1f)
        .Move("Body", Beat.Hop.Times(2), y: 0.05f).Turn("Body", Beat.Sway, y: -5, z: 4);

    static readonly AnimationClip Bite = AnimationClip.Once("Attack", 0.6f)
        .Move("Body", Beat.Strike, z: 0.36f).Turn("Body", Beat.Strike, x: 30).Grow("Body", Beat.Swell, all: 0.16f);

    static readonly Beat Braced = Beat.Keys((0, 0), (0.4f, 0.9f), (1, 1));

    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 0.9f)
        .Move("Body", Braced, y: 0.12f, z: -0.25f).Turn("Body", Braced, x: -28).Grow("Body", Braced, all: 0.15f)
        .Turn("LegsA", Beat.Sway.Times(7), y: 9).Turn("LegsB", Beat.Sway.Times(7), y: 9);

    static readonly AnimationClip Rush = AnimationClip.Loop("Rush", 0.12f).BlendedIn(0.05f)
        .Turn("LegsA", Beat.Sway, y: 20).Turn("LegsB", Beat.Sway, y: 20).Turn("Body", Beat.Hold, x: 14).Grow("Body", Beat.Hold, z: 0.22f);

    static readonly AnimationGraph Biter = new AnimationGraph(Idle).While("Walking", Walk).On("Attack", Bite);
    static readonly AnimationGraph Rusher = new AnimationGraph(Idle).While("Walking", Walk).On("Charge", Charge).While("Dashing", Rush);

    public static SceneObject Build(Coat coat, Material? tone = null) => Build(Part("Body", Common[coat], tone), Biter);
    public static SceneObject Champion(Coat coat) => Build(Part("Body", Crowned[coat]), Rusher);

    /// <summary>For the part "Body" of a common one.</summary>
    public static Mesh BodyIn(Coat coat) => Common[coat];

    static SceneObject Build(SceneObject body, AnimationGraph graph) => Objects.New("Spider")
        .Holding(body.At(0, 0.44f), Part("LegsA", Legs), Part("LegsB", Legs).Turned(0, 180, 0))
        .With(new Animator { Graph = graph });
}
