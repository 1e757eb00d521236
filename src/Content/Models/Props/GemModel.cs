using static Content.Rig;

namespace Content;

/// <summary>A crystal of experience: it hops out of what dropped it, then turns and bobs.</summary>
public static class GemModel
{
    public const uint Cyan = 0x3FE0FF;

    static readonly Mesh Crystal = Mesh(m => m.Lathe(
        new Paint(Colour.Hex(Cyan), Glow: 0.45f), Vector3.Zero, [new(0, -0.32f), new(0.24f, 0), new(0, 0.32f)], segments: 4, faceted: true));

    static readonly AnimationClip Float = AnimationClip.Loop("Float", 1.8f)
        .Turn("Crystal", Beat.Roll, y: 180).Move("Crystal", Beat.Swell, y: 0.14f);

    /// <summary>The trigger "Drop" makes it hop.</summary>
    static readonly AnimationClip Drop = AnimationClip.Once("Drop", 0.55f)
        .Move("Crystal", Beat.Hop.During(0, 0.7f), y: 1.3f).Move("Crystal", Beat.Hop.During(0.7f, 1), y: 0.25f);

    static readonly AnimationGraph Graph = new AnimationGraph(Float).On("Drop", Drop);

    public static SceneObject Build() => Objects.New("Gem")
        .Holding(Objects.New("Crystal").At(0, 0.45f).Holding(Part("Facets", Crystal).Turned(0, 0, 20)))
        .With(new Animator { Graph = Graph });
}
