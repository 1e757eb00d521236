/*
 * Builds the ghost's scene object: a draped sheet, glowing eyes held by it, and a trail. Build
 * takes the next crowd tone and picks one of the three Linen meshes with it, while Cloth and
 * Horned draw that mesh for the first and the second palette. The animation graph finds the parts
 * by the names "Body" and "Glare", so a part and its clips must be renamed together. Static fields
 * are set from top to bottom, so Palettes must stay above Linen and Glare, and the clips above
 * Graph.
 */
namespace Content;

/// <summary>A torn sheet with its arms out, whose eyes burn while it is solid. Two parts, 150 triangles at most.</summary>
static class GhostModel
{
    /// <summary>The trim is what its sheet fades to.</summary>
    public static readonly EnemyPalette[] Palettes =
        [new(0xD87CEC, Trim: 0xA89BD9, Glow: 0xFF4A2E), new(0xFFA888, Trim: 0xEBBCBE, Glow: 0xFF3A2E)];

    /// <summary>How much its sheet shines by itself, so that its shaded side is not muddy.</summary>
    const float Shimmer = 0.3f;

    /// <summary>
    /// Pairs of radius and height, from the open lower rim up to radius 0, where the crown closes.
    /// </summary>
    static readonly Vector2[] Outline = [new(0.66f, 0.3f), new(0.5f, 0.95f), new(0.35f, 1.3f), new(0, 1.42f)];

    /// <summary>The torn end that trails behind it, seen from above.</summary>
    static readonly Vector2[] Train =
        [new(-0.6f, 0), new(0.6f, 0), new(0.56f, -0.95f), new(0.26f, -0.72f), new(0, -1.3f), new(-0.26f, -0.72f), new(-0.56f, -0.95f)];

    /// <summary>
    /// The dark colour of the underside, the torn border and the stitches.
    /// </summary>
    static readonly Paint Hem = Paint.Plain(0x3A1450);

    /// <summary>Lighter and darker sheets: all fade at the same moment, and would else be one carpet.</summary>
    static readonly TierMesh[] Linen =
    [
        new(Palettes, Cloth, second: Horned),
        Sheet(new(0xFFA4E8, Trim: 0xC8C4EC), new(0xFFBCB4, Trim: 0xECD0D4)),
        Sheet(new(0xB04CC8, Trim: 0x7C74B4), new(0xDC6450, Trim: 0xB88C98)),
    ];

    static TierMesh Sheet(EnemyPalette first, EnemyPalette second) => new([first, second], Cloth, Horned);

    /// <summary>
    /// Draws the sheet that both tiers share. Eyes adds the dark sockets here; the light in them is
    /// a separate mesh, so that it can vanish by itself.
    /// </summary>
    static void Cloth(MeshBuilder m, EnemyPalette palette)
    {
        var cloth = new Paint(Colour.Hex(palette.Main), Shimmer);
        // The hem disc at 0.28 lies just under the sheet's rim at 0.3. The dark copy of Train is
        // 1.25 times as large, its tip at -1.625 instead of -1.3, and so borders the cloth train.
        m.Lathe(cloth, Vector3.Zero, Outline, segments: 8)
            .Disc(Hem, new(0, 0.28f, 0), new(1.75f), segments: 5)
            .Sheet(Hem, [.. Train.Select(corner => corner * 1.25f)])
            .Extrude(cloth, new(0, 0.42f, 0), Train, depth: 0.2f, new(104, 0, 0))
            .Mirrored(() => m.Ball(cloth, new(0.62f, 0.86f, 0.3f), new(0.34f, 0.6f, 0.34f), new(50, 0, -45), segments: 4, rings: 3))
            .Disc(Paint.Plain(Undead.Hollow), new(0, 0.8f, 0.56f), new(0.24f, 0.3f), new(76, 0, 0), segments: 6);
        Eyes(m, Paint.Plain(Undead.Hollow), size: 0.3f, lift: 0);
        // A seam on the crown: one long strip and two short ones across it, turned 14 and -10
        // degrees so that the stitches are uneven.
        m.In(new(0, 1.41f, -0.2f), new(-24, 0, 0), () => m
            .Quad(Hem, Vector3.Zero, new(0.1f, 0.7f))
            .Quad(Hem, new(0, 0, 0.14f), new(0.44f, 0.09f), new(0, 14, 0))
            .Quad(Hem, new(0, 0, -0.12f), new(0.44f, 0.09f), new(0, -10, 0)));
    }

    /// <summary>
    /// The second tier is the same sheet with a pair of horns, so a change to Cloth alters both
    /// tiers.
    /// </summary>
    static void Horned(MeshBuilder m, EnemyPalette palette)
    {
        Cloth(m, palette);
        m.Mirrored(() => m.Cone(0x5A2C44, new(0.66f, 1.46f, 0), new(0.4f, 1.1f, 0.4f), new(0, 0, -48), segments: 3));
    }

    /// <summary>
    /// Lifted by 0.02 and smaller than the sockets, 0.17 against 0.3, so that it lies in front of
    /// them with a dark rim around it. It has one mesh for all three linens.
    /// </summary>
    static readonly TierMesh Glare = new(Palettes, (m, palette) => Eyes(m, Paint.Glowing(palette.Glow), size: 0.17f, lift: 0.02f));

    static readonly AnimationClip Float = AnimationClip.Loop("Float", 1.1f)
        .Move("Body", Beat.Swell, y: 0.2f).Turn("Body", Beat.Sway, y: 10, z: 8).Squash("Body", Beat.Sway.Times(2), 0.05f);

    /// <summary>
    /// It shrinks by 0.14 (0.35 times -0.4) at three tenths of the clip, swells by 0.35 at eight
    /// tenths, and ends at its own size.
    /// </summary>
    static readonly AnimationClip Boo = AnimationClip.Once("Charge", Ghost.WakingSeconds + 0.15f)
        .Grow("Body", Beat.Keys((0, 0), (0.3f, -0.4f), (0.8f, 1), (1, 0)), all: 0.35f).Turn("Body", Beat.Sway.Times(5), z: 9);

    /// <summary>
    /// Growth of -1 takes the whole size away, so the eyes are dark until "Solid" is set. Glaring
    /// moves nothing, which gives them their size back.
    /// </summary>
    static readonly AnimationClip Blank = AnimationClip.Loop("Blank", 1).BlendedIn(0.05f).Grow("Glare", Beat.Hold, all: -1);
    static readonly AnimationClip Glaring = AnimationClip.Loop("Glaring", 1).BlendedIn(0.05f);

    /// <summary>
    /// The eyes have a layer of their own, so they light up or go out whatever the body is playing.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Float).On("Rise", Undead.Rise("Body", 1.6f)).On("Charge", Boo)
        .Layer(Blank).While("Solid", Glaring);

    public static SceneObject Build()
    {
        // The wake stands beside the body rather than in it, so the clips that sway and swell
        // "Body" do not shake the trail.
        var tone = CrowdTones.Next();
        return Objects.New("Ghost")
            .Holding(
                CrowdTones.Of(Linen).Part("Body", tone).At(0, 0.35f).Turned(-18, 0, 0).Holding(Glare.Part("Glare")),
                Objects.New("Wake").At(0, 0.6f)
                    .With(new Trail { Colour = Colour.Hex(0xE8DCFF, 0.25f), Width = 0.8f, Life = 0.5f, Spacing = 0.5f, Glows = false }))
            .With(new Animator { Graph = Graph });
    }

    /// <summary>
    /// Draws one eye and mirrors it. The lift goes both up and forward, since the disc leans back
    /// by 64 degrees.
    /// </summary>
    static void Eyes(MeshBuilder m, Paint paint, float size, float lift) => m.Mirrored(() => m
        .In(Vector3.Zero, new(0, 24, 0), () => m
            .Disc(paint, new(0, 1.13f + lift, 0.44f + lift), new(size, 1.2f * size), new(64, 0, 0), segments: 6)));
}
