/*
 * Builds the body of one snake head as a tree of named parts, with an Animator that plays the
 * graph of SandSnakeMoves. The crater stands beside the body and not in it, so the body can sink
 * while the crater stays at the surface. The body carries a chain of neck links, each holding the
 * next, with the head at the end. The clips find parts by name, as the spitting weapon finds
 * "Mouth", so a part renamed here must be renamed there too.
 */
using static Content.Rig;

namespace Content;

/// <summary>One neck of the snake: a crowned cobra that stands in a crater of sand, its hood folded until it is angry.</summary>
static class SandSnakeModel
{
    public const uint Scales = 0x15858A, Belly = 0xFFE9C0, Hood = 0x3A2A5E;

    const uint Sand = 0xD29A5A, Throat = 0xC8284E, Ink = 0x161A2E;
    const float LinkLength = 0.82f;

    /// <summary>Degrees by which each link of the neck bends forwards from the one below: an S.</summary>
    static readonly float[] Bends = [-22, -8, 16, 26, 24];

    static readonly Mesh Crater = Mesh(m => m
        .Torus(Sand, new(0, 0.08f, 0), new(3.9f, 0.7f, 3.9f), segments: 9, sides: 4, faceted: true)
        .Disc(Paint.Plain(0x6E4636), new(0, 0.12f, 0), new(3, 3), segments: 9));

    static readonly Mesh Coil = Mesh(m => m
        .Torus(Scales, new(0, 0.5f, 0), new(2.9f, 0.9f, 2.9f), segments: 12)
        .Round(6, () => m.Block(Crowns.Gold, new(0, 0.92f, 1), new(0.4f, 0.12f, 0.4f), new(0, 45, 0))));

    /// <summary>
    /// The ball is longer than LinkLength, so neighbouring links overlap and the neck looks whole
    /// as it bends.
    /// </summary>
    static readonly Mesh Link = Mesh(m => m
        .Ball(Scales, new(0, 0.4f, 0), new(1.35f, 1.6f, 1.3f), segments: 10)
        .Ball(Belly, new(0, 0.4f, 0.3f), new(1, 1.1f, 0.85f), segments: 8)
        .Cylinder(Crowns.Gold, new(0, 0.4f, -0.05f), new(1.42f, 0.2f, 1.32f), segments: 10)
        .Cone(Hood, new(0, 0.5f, -0.78f), new(0.3f, 0.55f, 0.6f), new(-80, 0, 0), segments: 4));

    static readonly Mesh Skull = Mesh(m => m
        .Ball(Scales, new(0, 0.15f, 0.3f), new(2, 1.15f, 2), segments: 12)
        .Box(EnemyPalette.Shade(Scales, 0.15f), new(0, 0.12f, 1.2f), new(1.3f, 0.55f, 1.2f), bevel: 0.22f, taper: 0.8f)
        .In(new(0, 0.66f, -0.1f), new(-14, 0, 0), 0.95f, () => m.Crown(Throat))
        .Mirrored(() => m
            .Ball(new Paint(Colour.Hex(0xFFD23A), Glow: 0.8f), new(0.58f, 0.52f, 0.78f), new(0.62f), segments: 8)
            .Ball(Paint.Plain(Ink), new(0.66f, 0.62f, 0.94f), new(0.2f, 0.42f, 0.3f), new(-30, 25, 0), segments: 6)
            .Block(Hood, new(0.54f, 0.82f, 0.62f), new(0.76f, 0.16f, 0.34f), new(0, 24, 16))
            .Quad(Paint.Plain(Ink), new(0.2f, 0.405f, 1.48f), new(0.1f, 0.16f))
            .Cone(0xFFFFFF, new(0.42f, -0.44f, 1.52f), new(0.26f, 0.75f, 0.26f), new(172, 0, 0), segments: 5)));

    static readonly Mesh Jaw = Mesh(m => m
        .Ball(Belly, new(0, -0.1f, 0.8f), new(1.5f, 0.5f, 1.9f), segments: 8)
        .Ball(Paint.Plain(Throat), new(0, 0.06f, 0.8f), new(1.15f, 0.26f, 1.55f), segments: 8));

    static readonly Mesh Tongue = Mesh(m => m
        .Block(Throat, new(0, 0, 0.5f), new(0.16f, 0.07f, 1))
        .Mirrored(() => m.Cone(Throat, new(0.13f, 0, 1.2f), new(0.16f, 0.55f, 0.1f), new(90, 28, 0), segments: 4)));

    static readonly Mesh Frill = Mesh(m =>
    {
        // Each ball is deeper than the one round it, 0.6, 0.72 and 0.9, so the markings show on
        // both faces of the hood.
        m.Ball(Hood, Vector3.Zero, new(4.2f, 3.2f, 0.6f), segments: 12).Mirrored(() => m
            .Ball(Paint.Plain(Crowns.Gold), new(1.25f, 0.1f, 0), new(1.1f, 1.5f, 0.72f), segments: 8)
            .Ball(Paint.Glowing(0xFF4A1F), new(1.25f, 0.1f, 0), new(0.6f, 0.9f, 0.9f), segments: 6));
        // The spikes stand further out towards the sides, about 2.1 at 40 degrees and 2.3 at 96,
        // because the hood is wider than it is high.
        foreach (float angle in new[] { 40f, 68, 96, 124 })
            m.Mirrored(() => m.In(Vector3.Zero, new(0, 0, angle), () => m
                .Cone(Crowns.Gold, new(0, 1.7f + 0.6f * MathF.Sin(float.DegreesToRadians(angle)), 0),
                    new(0.6f, 0.9f, 0.35f), segments: 4)));
    });

    /// <summary>
    /// A further bend adds a link, but Weaving in SandSnakeMoves picks links by index and would
    /// lose its balance.
    /// </summary>
    public static int LinkCount => Bends.Length;

    public static SceneObject Head() => Part("Head", Skull).Holding(
        Part("Jaw", Jaw).At(0, -0.25f).Holding(Part("Tongue", Tongue).At(0, 0.15f, 0.4f)));

    public static SceneObject Build()
    {
        // The bends add up to 36 degrees forwards, and the head's -44 takes them back, so it looks
        // out nearly level.
        var top = Head().At(0, LinkLength + 0.2f).Turned(-44, 0, 0).Holding(Objects.New("Mouth").At(0, -0.2f, 1.2f));
        // Works from the top down, since each link must hold what is already built above it. It
        // ends with Neck0, which sits low in the coil.
        for (int i = LinkCount - 1; i >= 0; i--)
            top = Part($"Neck{i}", Link).At(0, i == 0 ? 0.2f : LinkLength).Turned(Bends[i], 0, 0).Holding(top);
        top.Find($"Neck{LinkCount - 1}")!.Holding(Part("Hood", Frill).At(0, 0.1f, -0.2f));
        return Objects.New("SandSnake")
            .Holding(Part("Crater", Crater), Part("Body", Coil).Holding(top))
            .With(new Animator { Graph = SandSnakeMoves.Graph });
    }
}
