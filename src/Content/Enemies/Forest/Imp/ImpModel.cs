using static Content.Rig;

namespace Content;

/// <summary>A pair of horns with a belly. It hops along, and lowers its head before it rushes.</summary>
public static class ImpModel
{
    public const uint Skin = 0xA63FD0;

    const uint Dark = 0x5A2480, Bone = 0xFFE9D0;

    static readonly Mesh Body = Mesh(m => m
        .Ball(Skin, new(0, 0.45f, 0), new(1.08f, 1, 1.02f), segments: 10, rings: 6)
        .Cone(Dark, new(0, 0.35f, -0.72f), new(0.22f, 0.7f, 0.22f), new(-65, 0, 0), segments: 4)
        .Mirrored(() => m
            .Cone(Bone, new(0.42f, 1.06f, 0.2f), new(0.3f, 0.72f, 0.3f), new(28, 0, -24), segments: 5)
            .Cone(Dark, new(0.66f, 0.58f, -0.22f), new(0.5f, 0.6f, 0.14f), new(0, 25, -70), segments: 4)
            .Ball(Paint.Glowing(0xFFB347), new(0.19f, 0.68f, 0.41f), new(0.26f, 0.17f, 0.16f), new(0, 0, 22), segments: 4, rings: 2)
            .Block(Dark, new(0.26f, -0.04f, 0.1f), new(0.26f, 0.22f, 0.42f))));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 0.6f).Squash("Body", Beat.Swell, 0.1f);

    static readonly AnimationClip Hop = AnimationClip.Loop("Hop", 0.4f).PacedBy("Speed", 2.5f)
        .Move("Body", Beat.Hop, y: 0.32f).Squash("Body", Beat.Swell.Late(0.5f), 0.16f).Turn("Body", Beat.Sway, x: 8);

    static readonly Beat Braced = Beat.Keys((0, 0), (0.3f, 0.8f), (0.9f, 1), (1, 0.6f));

    static readonly AnimationClip Charge = AnimationClip.Once("Charge", 0.75f)
        .Move("Body", Braced, z: -0.35f).Turn("Body", Braced, x: 26).Grow("Body", Braced, all: 0.22f)
        .Turn("Body", Beat.Sway.Times(7), z: 6);

    static readonly AnimationClip Rush = AnimationClip.Loop("Rush", 0.2f)
        .Turn("Body", Beat.Hold, x: 48).Grow("Body", Beat.Hold, x: -0.12f, y: 0.3f);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Dashing", Rush).While("Walking", Hop).On("Charge", Charge);

    public static SceneObject Build() => Objects.New("Imp").Holding(Part("Body", Body).At(0, 0.15f)).With(new Animator { Graph = Graph });
}
