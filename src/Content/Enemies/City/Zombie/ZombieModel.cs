using static Content.Rig;
using static Content.ZombieHeads;

namespace Content;

/// <summary>A leaning coat with its arms out. They come by the hundred, so it is three parts and under 150 triangles.</summary>
static class ZombieModel
{
    /// <summary>The commuter of the city and the runner of the graveyard. The trim is its skin.</summary>
    public static readonly EnemyPalette[] Palettes =
        [new(0xC2582E, Trim: Skin, Glow: Ivory), new(0x7A2458, Trim: 0xF2D6C8, Glow: 0xFFB02E)];

    /// <summary>Dusty, so that they stand out from the violet ground, and fire and shots from a horde of them.</summary>
    static readonly EnemyPalette[] Dusty = [new(0xBCA070, Trim: 0xE0D09C, Glow: Ivory), Palettes[1]];

    public const uint Hatband = 0xFFC040;
    const uint Felt = 0xA84C84;

    /// <summary>The commuters' coats differ. The undertakers are all alike.</summary>
    static readonly (TierMesh Body, TierMesh Arms)[] Wardrobe =
        [.. new uint[] { Palettes[0].Main, 0xF0DCC0, 0xE8A030 }.Select(coat => (Body(coat), Arms(coat)))];

    /// <summary>One with its brains out, and an undertaker, whose hat has lost a bite: from above they are little else than hats.</summary>
    static TierMesh Body(uint coat) => Painted(coat,
        (m, palette) => Coat(m, palette, () => m
            .Ball(Brains, new(0.16f, 0.46f, -0.02f), new(0.62f, 0.42f, 0.6f), segments: 4, rings: 3)),
        second: (m, palette) => Coat(m, palette, () => m
            .Quad(Felt, new(0, 0.48f, -0.12f), new(1.4f, 1.2f))
            .Block(Hatband, new(0, 0.6f, -0.16f), new(0.98f, 0.24f, 0.9f))
            .Block(Felt, new(-0.11f, 0.86f, -0.16f), new(0.48f, 0.5f, 0.64f), taper: 1.1f)
            .Quad(Felt, new(0.25f, 0.73f, -0.16f), new(0.24f, 0.62f))));

    static TierMesh Arms(uint coat) => Painted(coat, (m, palette) => m.Mirrored(() => m
        .Block(EnemyPalette.Shade(palette.Main, 0.12f), new(0.46f, 0, 0.26f), new(0.26f, 0.26f, 0.66f), new(0, 6, 0))
        .Cone(palette.Trim, new(0.51f, -0.02f, 0.7f), new(0.4f, 0.44f, 0.3f), new(-75, 6, 0), segments: 3)));

    static readonly Mesh Feet = Mesh(m => m.Mirrored(() => m
        .Cone(Soot, new(0.24f, 0.22f, 0.04f), new(0.42f, 0.44f, 0.6f), segments: 3)));

    static readonly AnimationClip Idle =
        AnimationClip.Loop("Idle", 1.8f).Turn("Body", Beat.Sway, z: 5).Turn("Arms", Beat.Swell, x: 12);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.8f).PacedBy("Speed", 1.9f)
        .Turn("Feet", Beat.Sway, y: 42).Turn("Body", Beat.Sway, y: -8, z: 11).Move("Body", Beat.Hop.Times(2), y: 0.08f)
        .Turn("Arms", Beat.Sway.Late(0.2f), z: -12).Turn("Arms", Beat.Swell.Times(2), x: -10);

    static readonly AnimationClip Grab = AnimationClip.Once("Attack", 0.65f)
        .Move("Body", Beat.Strike, z: 0.3f).Turn("Body", Beat.Strike, x: 26)
        .Turn("Arms", Beat.Keys((0, 0), (0.45f, 1), (0.6f, -0.2f), (1, 0)), x: -95);

    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk).On("Attack", Grab);

    public static SceneObject Build()
    {
        var tone = CrowdTones.Next();
        var (body, arms) = CrowdTones.Of(Wardrobe);
        return Objects.New("Zombie")
            .Holding(body.Part("Body", tone).At(0, 0.3f).Holding(arms.Part("Arms").At(0, 0.66f, 0.1f)), Part("Feet", Feet))
            .With(new Animator { Graph = Graph });
    }

    /// <summary>Torn open at the back, where its skin shows.</summary>
    static void Coat(MeshBuilder m, EnemyPalette palette, Action onHead) => m
        .Block(palette.Main, new(0, 0.4f, 0), new(0.98f, 0.9f, 0.72f), new(14, 0, 0), taper: 0.74f)
        .Arrow(new(Colour.Hex(palette.Trim), Glow: 0.35f), new(0, 0.44f, -0.34f), steepness: 70, width: 0.54f, length: 0.66f)
        .In(new(0.04f, 1.1f, 0.2f), new(-30, 0, -9), 0.72f, () =>
        {
            m.ZombieHead(palette.Trim, palette.Glow);
            onHead();
        });

    static TierMesh Painted(uint coat, Action<MeshBuilder, EnemyPalette> shapes, Action<MeshBuilder, EnemyPalette>? second = null) =>
        new TierMesh([Palettes[0] with { Main = coat }, Palettes[1]], shapes, second).PaintedIn("inferno-2", Dusty);
}
