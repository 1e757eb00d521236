using static Content.Rig;

namespace Content;

/// <summary>A crystal of experience: it hops out of what dropped it, then turns and bobs.</summary>
public static class CrystalModel
{
    public const uint Cyan = 0x3FE0FF;

    /// <summary>Makes a calm blue-grey of it, which shows on every land's ground and outshines nobody.</summary>
    public static readonly Colour Dull = new(1.4f, 0.86f, 0.86f);

    static readonly Mesh Crystal = Mesh(m => m.Lathe(
        new Paint(Colour.Hex(Cyan), Glow: 0.3f), Vector3.Zero, [new(0, -0.42f), new(0.23f, 0), new(0, 0.42f)],
        segments: 6, faceted: true));

    static readonly AnimationClip Float = AnimationClip.Loop("Float", 1.8f)
        .Turn("Facets", Beat.Roll, y: 180).Move("Crystal", Beat.Swell, y: 0.14f);

    /// <summary>The trigger "Drop" makes it hop.</summary>
    static readonly AnimationClip Drop = AnimationClip.Once("Drop", 0.55f)
        .Move("Crystal", Beat.Hop.During(0, 0.7f), y: 1.3f).Move("Crystal", Beat.Hop.During(0.7f, 1), y: 0.25f);

    static readonly AnimationGraph Graph = new AnimationGraph(Float).On("Drop", Drop);

    public static SceneObject Build() => Floating("XpCrystal", Bare());

    /// <summary>Without its motion.</summary>
    public static SceneObject Bare() => Part("Facets", Crystal);

    /// <summary>Makes anything hop and bob like the crystal. A part named "Facets" also turns.</summary>
    public static SceneObject Floating(string name, params SceneObject[] parts) => Objects.New(name)
        // It leans away from the camera, which would else look down on its tip.
        .Holding(Objects.New("Crystal").At(0, 0.45f).Turned(40, 0, 0).Holding(parts))
        .With(new Animator { Graph = Graph });
}
