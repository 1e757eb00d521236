using static Content.Rig;

namespace Content;

/// <summary>A torn sheet with its arms out, whose eyes burn while it is solid. Two parts, under 150 triangles.</summary>
static class GhostModel
{
    public static readonly EnemyPalette[] Palettes = [new(0xF4B4F0, Glow: 0xFF4A2E), new(0xFFC454, Glow: 0xFF3A2E)];

    static readonly Vector2[] Outline = [new(0.52f, 0.3f), new(0.5f, 0.95f), new(0.34f, 1.3f), new(0, 1.42f)];

    static readonly TierMesh Sheet = new(Palettes, (m, palette) =>
    {
        var hem = EnemyPalette.Shade(palette.Main, -0.2f);
        m.Lathe(palette.Main, Vector3.Zero, Outline, segments: 8)
            .Round(5, () => m.Cone(hem, new(0, 0.14f, -0.46f), new(0.5f, 0.62f, 0.36f), new(-146, 0, 0), segments: 3))
            .Cone(palette.Main, new(0, 1.36f, -0.42f), new(0.46f, 0.7f, 0.46f), new(-62, 0, 0), segments: 4)
            .Mirrored(() => m.Cone(palette.Main, new(0.66f, 0.88f, 0.14f), new(0.4f, 0.66f, 0.4f), new(20, 0, -64), segments: 4))
            .Disc(Paint.Plain(Undead.Hollow), new(0, 0.8f, 0.52f), new(0.24f, 0.3f), new(86, 0, 0), segments: 6);
        Eyes(m, Paint.Plain(Undead.Hollow), size: 0.3f, lift: 0);
    });

    static readonly TierMesh Glare = new(Palettes, (m, palette) => Eyes(m, Paint.Glowing(palette.Glow), size: 0.22f, lift: 0.02f));

    static readonly AnimationClip Float = AnimationClip.Loop("Float", 1.1f)
        .Move("Body", Beat.Swell, y: 0.2f).Turn("Body", Beat.Sway, y: 10, z: 8).Squash("Body", Beat.Sway.Times(2), 0.05f);

    static readonly AnimationClip Boo = AnimationClip.Once("Charge", Ghost.WakingSeconds + 0.15f)
        .Grow("Body", Beat.Keys((0, 0), (0.3f, -0.4f), (0.8f, 1), (1, 0)), all: 0.35f).Turn("Body", Beat.Sway.Times(5), z: 9);

    static readonly AnimationClip Blank = AnimationClip.Loop("Blank", 1).BlendedIn(0.05f).Grow("Glare", Beat.Hold, all: -1);
    static readonly AnimationClip Glaring = AnimationClip.Loop("Glaring", 1).BlendedIn(0.05f);

    static readonly AnimationGraph Graph = new AnimationGraph(Float).On("Rise", Undead.Rise("Body", 1.6f)).On("Charge", Boo)
        .Layer(Blank).While("Solid", Glaring);

    public static SceneObject Build() => Objects.New("Ghost")
        .Holding(
            Sheet.Part("Body", CrowdTones.Next()).At(0, 0.25f).Turned(-14, 0, 0).Holding(Glare.Part("Glare")),
            Objects.New("Wake").At(0, 0.6f)
                .With(new Trail { Colour = Colour.Hex(0xE8DCFF, 0.25f), Width = 0.8f, Life = 0.5f, Spacing = 0.5f, Glows = false }))
        .With(new Animator { Graph = Graph });

    static void Eyes(MeshBuilder m, Paint paint, float size, float lift) => m.Mirrored(() => m
        .In(Vector3.Zero, new(0, 24, 0), () => m
            .Disc(paint, new(0, 1.13f + lift, 0.44f + lift), new(size, 1.2f * size), new(64, 0, 0), segments: 6)));
}
