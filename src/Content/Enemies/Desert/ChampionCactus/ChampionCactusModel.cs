/*
 * Builds the champion's figure: a crowned body in two tiers and, as its child, one ring of buds
 * that can turn or be hidden by itself. Both tiers share the body's shape and the green buds, and
 * only the body's paint changes. Body and Buds are the names that the clips use, and
 * ChampionCactus looks up Buds as well. The graph plays Swell once Alive no longer holds.
 */
using static Content.Rig;

namespace Content;

/// <summary>A crowned barrel with five buds round its shoulders, each of them a cactus to be.</summary>
static class ChampionCactusModel
{
    public const int BudCount = 5;

    /// <summary>
    /// Only the main colour differs from the small cactus, so petals and glow follow its palettes.
    /// </summary>
    public static readonly EnemyPalette[] Palettes =
        [CactusModel.Palettes[0] with { Main = 0x1C7A4C }, CactusModel.Palettes[1] with { Main = 0x7A2A8C }];

    public static readonly Mesh Crown = Mesh(m => m.Crown(Palettes[0].Trim));

    static readonly TierMesh Body = new TierMesh(Palettes, (m, palette) => m
        .Ribbed(palette.Main, new(0, 1.2f, 0), new(2, 2.5f, 2), ribs: 6, rings: 5)
        .Scowl(new(0, 1.82f, 0.92f), tilt: 64, size: 1.15f)
        .In(new(0, 2.3f, -0.08f), new(-6, 0, 0), 1.05f, () => m.Crown(palette.Trim)))
        .PaintedIn("inferno-2", [Palettes[0], CactusModel.Forged[1] with { Main = 0x349C50 }]);

    /// <summary>
    /// Five buds stand 72 degrees apart, starting from the back, so the nearest to the front are at
    /// 36 degrees on either side and leave the face free. Each leans 38 degrees outwards.
    /// </summary>
    static readonly Mesh Buds = Mesh(m => m.Round(BudCount, () => m.In(new(0, 0, -1.3f), new(-38, 0, 0), () => m
        .Ball(CactusModel.Palettes[0].Main, Vector3.Zero, new(0.86f, 1, 0.86f), segments: 5, rings: 3)
        .Blossom(Palettes[0], new(0, 0.52f, 0), 0.6f, new(20, 0, 0))
        .Prickle(tilt: 80, yaw: 115, from: 0.3f, length: 0.4f).Prickle(tilt: 80, yaw: -115, from: 0.3f, length: 0.4f))));

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 1.3f)
        .Turn("Body", Beat.Sway, z: 6).Turn("Body", Beat.Sway.Late(0.25f), x: 6).Grow("Buds", Beat.Swell.Times(2), all: 0.06f);

    static readonly AnimationClip Hop = AnimationClip.Loop("Walk", 1).PacedBy("Speed", 2.2f)
        .Move("Body", Beat.Hop.Times(2), y: 0.4f).Turn("Body", Beat.Sway, z: 8)
        .Squash("Body", Beat.Swell.Times(2).Late(0.25f), 0.14f).Move("Buds", Beat.Hop.Times(2).Late(0.1f), y: 0.2f);

    /// <summary>
    /// Nine tenths of the way by half time, then slow. WindUp and Swell read it, so it must stay
    /// above them.
    /// </summary>
    static readonly Beat Coiled = Beat.Keys((0, 0), (0.5f, 0.9f), (1, 1));

    static readonly AnimationClip WindUp = AnimationClip.Once("Charge", 1)
        .Turn("Body", Coiled, x: -14).Turn("Buds", Coiled, y: -140).Squash("Body", Coiled, 0.2f)
        .Turn("Body", Beat.Sway.Times(9), z: 3);

    /// <summary>
    /// The ring alone makes a full turn every 0.3 seconds. The body holds a steady lean, so the
    /// face keeps pointing down the lane.
    /// </summary>
    static readonly AnimationClip Spin = AnimationClip.Loop("Spin", 0.3f).BlendedIn(0.04f)
        .Turn("Buds", Beat.Roll, y: 360).Grow("Buds", Beat.Hold, x: 0.1f, z: 0.1f).Turn("Body", Beat.Hold, x: 16);

    static readonly AnimationClip Swell = AnimationClip.Once("Swell", 0.55f)
        .Grow("Body", Coiled, x: 0.45f, y: 0.1f, z: 0.45f).Turn("Body", Beat.Sway.Times(6), z: 9);

    /// <summary>
    /// Alive starts at 1, or a new champion would swell as if dying before anything had set it.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Hop).On("Charge", WindUp).While("Dashing", Spin)
        .While(When.Not("Alive"), Swell).StartingWith("Alive", 1);

    public static SceneObject Build() => Objects.New("ChampionCactus")
        .Holding(Body.Part("Body").Holding(Part("Buds", Buds).At(0, 1.15f)))
        .With(new Animator { Graph = Graph });
}
