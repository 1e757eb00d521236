/*
 * Builds the whirl's figure: static meshes, two clips and the graph that plays them, which Build
 * joins into one object. The clips find their parts by the names that Build gives, so a name must
 * change in both places at once. The spin loops unasked, while the swell waits for the "Attack"
 * trigger, which Whirlwind sets when the bite hits.
 */
using static Content.Rig;

namespace Content;

/// <summary>A funnel of smog with a scowl, and the street's litter flying round it.</summary>
static class WhirlModel
{
    public const uint Smog = 0x9A3468, Paper = 0xF6E8CE;

    /// <summary>
    /// Cone and cylinder stand 0.06 and 0.14 to opposite sides of the axis, so the part wobbles as
    /// it turns.
    /// </summary>
    static readonly Mesh Foot = Mesh(m => m
        .Cone(Paper, new(0.06f, 0.55f, 0), new(0.6f, 1.2f, 0.6f), new(180, 0, 0), segments: 5, faceted: true)
        .Cylinder(Smog, new(-0.14f, 1.45f, 0), new(0.6f, 0.6f, 0.6f), new(0, 0, 8), segments: 6, taper: 1.7f, faceted: true));

    static readonly Mesh Waist = Mesh(m => m
        .Cylinder(Paper, new(0.12f, 0, 0), new(0.95f, 0.6f, 0.95f), new(0, 0, -8), segments: 6, taper: 1.5f, faceted: true));

    static readonly Mesh Head = Mesh(m => m
        .Cylinder(Smog, Vector3.Zero, new(1.6f, 0.7f, 1.6f), segments: 8, taper: 1.35f)
        .Mirrored(() => m
            .Ball(Paint.Glowing(0xFFC23A), new(0.38f, 0.34f, 0.86f), new(0.56f, 0.56f, 0.44f), segments: 5, rings: 3)
            .Block(ZombieHeads.Soot, new(0.38f, 0.6f, 0.8f), new(0.7f, 0.14f, 0.26f), new(0, -22, 18))));

    static readonly Mesh Spiral = Mesh(m => m.Round(3, () => m
        .Sheet(Paint.Plain(Paper), [new(0.05f, 0.45f), new(0.3f, 0.86f), new(0.82f, 0.44f), new(0.36f, 0.56f)])
        .Sheet(Paint.Plain(Paper), [new(0, 0), new(-0.16f, 0.34f), new(0.3f, 0.86f), new(0.1f, 0.36f)])));

    /// <summary>
    /// A single part, so one turn carries all of it round, 1.1 to 1.5 units from the axis.
    /// </summary>
    static readonly Mesh Litter = Mesh(m => m
        .Block(0xFFFFFF, new(1.45f, 1.9f, 0), new(0.5f, 0.04f, 0.64f), new(20, 20, 30))
        .Block(0xFFFFFF, new(-0.7f, 0.9f, -0.9f), new(0.44f, 0.04f, 0.54f), new(-30, 0, 20))
        .Block(0xD99A4E, new(-1.3f, 1.6f, 0.6f), new(0.42f), new(30, 20, 10))
        .Cylinder(0xD8384E, new(0.5f, 0.7f, 1), new(0.28f, 0.46f, 0.28f), new(50, 0, 40), segments: 5)
        .Cone(ZombieShooterModel.Cone, new(0.2f, 2.3f, -1.5f), new(0.42f, 0.64f, 0.42f), new(-40, 0, 60), segments: 5));

    /// <summary>
    /// Each roll is a whole number of turns, 1080 being three and 360 one, so the loop closes
    /// without a jump.
    /// </summary>
    static readonly AnimationClip Spin = AnimationClip.Loop("Spin", 1.1f)
        .Turn("Foot", Beat.Roll, y: 1080).Turn("Waist", Beat.Roll, y: 720)
        .Turn("Spiral", Beat.Roll, y: 720).Turn("Litter", Beat.Roll, y: 360)
        .Move("Head", Beat.Sway, x: 0.16f).Turn("Head", Beat.Sway.Late(0.25f), z: 7)
        .Move("Litter", Beat.Swell.Times(2), y: 0.2f);

    /// <summary>
    /// The funnel holds the other parts, so they widen and flatten with it, and the litter grows
    /// further still.
    /// </summary>
    static readonly AnimationClip Swell = AnimationClip.Once("Attack", 1)
        .Grow("Funnel", Beat.Swell, x: 0.3f, y: -0.25f, z: 0.3f).Grow("Litter", Beat.Swell, all: 0.3f);

    /// <summary>
    /// Static fields are filled from the top down, so the clips must stand above this one.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Spin).Layer().On("Attack", Swell);

    public static SceneObject Build() => Objects.New("Whirl")
        .Holding(Objects.New("Funnel").Holding(
            Part("Foot", Foot), Part("Waist", Waist).At(0, 2.15f), Part("Litter", Litter).At(0, 0.4f),
            Part("Head", Head).At(0, 2.9f, -0.15f).Turned(-26, 0, 0).Scaled(0.88f).Holding(Part("Spiral", Spiral).At(0, 0.37f))))
        .With(new Animator { Graph = Graph });
}
