/*
 * Draws small decorations round the origin of the given mesh builder, most of them tinted from the
 * land's palette; whoever calls decides where and how often they appear. The methods that take
 * only a builder and a palette share one shape, so a land can pass them by name, with a count, to
 * its floor's Strew. Private helpers hold what several figures share: Rosette turns one leaf into
 * a ring, Pebbles draws shaded stones, and Faded and Bleached blend towards the ground's colour so
 * that a figure stays quiet. Where parts of different colours overlap, the upper one is raised by
 * Above.
 */
namespace Content;

/// <summary>Flat things strewn over a field. They tell the land and the robot's speed, and never look like something to mind.</summary>
public static class GroundMarks
{
    /// <summary>
    /// Half a layer, 0.0007, lifts a part over the rest of its own figure while it still lies below
    /// the next layer of the floor. A whole layer or more would bring it level with whatever is
    /// painted there, or higher.
    /// </summary>
    static readonly Vector3 Above = Vector3.Up * (Floor.LayerHeight / 2);

    public static void Tuft(MeshBuilder m, Palette p)
    {
        // With i from -1 to 1, i * i is 1 at both sides and 0 in the middle, so the outer blades
        // both sit 0.04 back while their turns of -28 and 28 degrees spread them.
        for (int i = -1; i <= 1; i++) m.Disc(p.Mark, new(i * 0.13f, 0, -0.04f * i * i), new(0.14f, 0.48f), new(0, i * 28, 0), segments: 3);
    }

    /// <summary>Blades that stand up, too low to hide a foot.</summary>
    public static void Grass(MeshBuilder m, Palette p)
    {
        for (int i = -1; i <= 1; i++)
        {
            var turn = new Vector3(-50, i * 30, 0);
            m.Disc(Colour.Lerp(Colour.Hex(p.Mark), Colour.Black, 0.04f * i), new(i * 0.15f, 0.12f, 0), new(0.2f, 0.6f), turn, segments: 3);
        }
    }

    public static void Flowers(MeshBuilder m, Palette p)
    {
        for (int i = 0; i < 3; i++)
        {
            // Steps of 130 degrees give 0, 130 and 260, which leaves a narrower gap of 100, so the
            // group looks less regular than with 120. The sizes fall from 1 to 0.82 and 0.64.
            m.In(Vector3.FromYaw(i * 130) * 0.28f, default, 1 - 0.18f * i, () => m
                .Disc(p.Accent, default, new(0.27f), segments: 5)
                .Disc(0xE8C460, Above, new(0.11f), segments: 4));
        }
    }

    public static void Clover(MeshBuilder m, Palette p) => Rosette(m, Faded(p, p.Mark, 0.7f), leaves: 3, new(0.25f), segments: 6);

    public static void Succulent(MeshBuilder m, Palette p) =>
        Rosette(m, Faded(p, p.Accent, 0.8f), leaves: 6, new(0.15f, 0.36f), segments: 4);

    public static void Leaves(MeshBuilder m, Palette p)
    {
        for (int i = 0; i < 4; i++)
        {
            // The yaw passes a full turn on the last leaf, 420 being 60 again, while the distance
            // grows from 0.15 to 0.51, so the four scatter along a loose spiral without touching.
            var at = Vector3.FromYaw(i * 140) * (0.15f + 0.12f * i);
            // The u suffix is needed: two plain literals would make the choice an int, which does
            // not convert to the uint that Faded takes.
            m.Disc(Faded(p, i % 2 == 0 ? 0xE0B858u : 0xB89450, 0.65f), at, new(0.16f, 0.32f), new(0, i * 65, 0), segments: 4);
        }
    }

    public static void Pebbles(MeshBuilder m, Palette p) => Pebbles(m, p.Mark, Faded(p, 0xFFFFFF, 0.16f));

    /// <summary>
    /// The stones have fixed colours, so they look alike in every land; the palette is taken only
    /// to keep the shape that the other marks have.
    /// </summary>
    public static void Gravel(MeshBuilder m, Palette p) => m.In(default, default, 0.7f, () => Pebbles(m, 0xA8A074, 0xE0DCB8));

    public static void Ripples(MeshBuilder m, Palette p)
    {
        for (int i = -1; i <= 1; i++) m.Disc(p.Mark, new(i * 0.18f, 0, i * 0.24f), new(1.1f - 0.4f * i * i, 0.07f), segments: 4);
    }

    public static void Tracks(MeshBuilder m, Palette p)
    {
        // For a negative odd i, i & 1 is still 1, where i % 2 would give -1. So the prints
        // alternate between two sides along the whole trail, and 0.03 * i * i bends it: i = -3 and
        // i = 3 both land at 0.47.
        for (int i = -3; i <= 3; i++) m.Disc(p.Mark, new(i * 0.32f, 0, (i & 1) * 0.2f + 0.03f * i * i), new(0.2f, 0.12f), segments: 6);
    }

    public static void Crack(MeshBuilder m, Palette p) => Crack(m, p.Mark, width: 0.07f);

    /// <summary>
    /// The first three strokes zigzag along x with their middles 0.42 apart, and the fourth
    /// branches off. The last two are narrower, at 0.7 of the width, so the crack thins out.
    /// </summary>
    public static void Crack(MeshBuilder m, Paint paint, float width) => m
        .Quad(paint, new(-0.4f, 0, 0), new(0.5f, width), new(0, -25, 0))
        .Quad(paint, new(0.02f, 0, -0.02f), new(0.5f, width), new(0, 32, 0))
        .Quad(paint, new(0.44f, 0, -0.06f), new(0.5f, width * 0.7f), new(0, -22, 0))
        .Quad(paint, new(-0.1f, 0, 0.28f), new(0.4f, width * 0.7f), new(0, -65, 0));

    /// <summary>Freshly dug, with its stone half sunk: where the dead rise.</summary>
    public static void OpenGrave(MeshBuilder m, Palette p) => m
        .Disc(Faded(p, 0x4A4258, 0.5f), default, new(1.55f, 2.3f), segments: 8)
        .Quad(Faded(p, 0x2E2C44, 0.62f), Above, new(0.75f, 1.45f))
        .Extrude(Faded(p, 0xC4CCE0, 0.62f), new(0, 0, 0.9f),
            [new(-0.42f, 0), new(0.42f, 0), new(0.42f, 0.4f), new(0.2f, 0.62f), new(-0.2f, 0.62f), new(-0.42f, 0.4f)],
            depth: 0.18f, new(22, 0, 0));

    public static void Bone(MeshBuilder m, Palette p)
    {
        m.Quad(Bleached(p), Vector3.Zero, new(0.45f, 0.08f));
        // The shaft ends at 0.225 on either side, so knobs at 0.24 cover its ends.
        foreach (float x in new[] { -0.24f, 0.24f }) m.Disc(Bleached(p), new(x, 0, 0), new(0.12f, 0.2f), segments: 6);
    }

    /// <summary>The bones of a fish, from when there was water.</summary>
    public static void Skeleton(MeshBuilder m, Palette p)
    {
        m.Quad(Bleached(p), default, new(1.4f, 0.08f))
            .Disc(Bleached(p), new(0.8f, 0, 0), new(0.6f), new(0, 90, 0), segments: 3)
            .Disc(p.Mark, Above + new Vector3(0.78f, 0, 0.05f), new(0.11f), segments: 5)
            .Disc(Bleached(p), new(-0.78f, 0, 0), new(0.5f, 0.36f), new(0, 90, 0), segments: 3);
        // The ribs shorten from 0.8 behind the head to 0.41 near the tail, at x from 0.42 down to
        // -0.36.
        for (int i = 0; i < 4; i++) m.Disc(Bleached(p), new(0.42f - 0.26f * i, 0, 0), new(0.13f, 0.8f - 0.13f * i), segments: 4);
    }

    /// <summary>
    /// The two large discs share a colour and a height, so they read as one uneven outline; only
    /// the glint, in another colour, has to be raised.
    /// </summary>
    public static void Puddle(MeshBuilder m, Palette p) => m
        .Disc(p.Mark, Vector3.Zero, new(1.3f, 0.85f), segments: 12)
        .Disc(p.Mark, new(0.45f, 0, -0.25f), new(0.8f, 0.6f), segments: 9)
        .Disc(Faded(p, p.Accent, 0.5f), Above + new Vector3(-0.1f, 0, 0.08f), new(0.7f, 0.1f), new(0, -30, 0), segments: 4);

    public static void Manhole(MeshBuilder m, Palette p)
    {
        m.Disc(p.Mark, Vector3.Zero, new(0.9f), segments: 12);
        // Bars in the ground's own colour look like slots cut through the lid. The outer two are
        // shorter, 0.42 against 0.6, to stay within the round.
        for (int i = -1; i <= 1; i++) m.Quad(p.Ground, Above + new Vector3(0, 0, i * 0.2f), new(0.6f - 0.18f * i * i, 0.07f));
    }

    public static void Litter(MeshBuilder m, Palette p) => m
        .Quad(Faded(p, 0xFFFFFF, 0.4f), default, new(0.24f, 0.32f), new(0, 20, 0))
        .Quad(Faded(p, p.Accent, 0.3f), new(0.4f, 0, -0.2f), new(0.18f, 0.24f), new(0, -35, 0));

    static void Pebbles(MeshBuilder m, Paint shadow, Paint top)
    {
        for (int i = 0; i < 3; i++)
        {
            // The lighter top is smaller than its shadow and shifted off its middle, so a dark rim
            // shows mostly on one side and makes the stone look raised. Sizes go 1, 0.75, 0.5.
            m.In(Vector3.FromYaw(i * 110) * 0.26f, default, 1 - 0.25f * i, () => m
                .Disc(shadow, default, new(0.38f, 0.32f), segments: 6)
                .Disc(top, Above + new Vector3(-0.03f, 0, 0.06f), new(0.3f, 0.24f), segments: 5));
        }
    }

    /// <summary>
    /// Each leaf is pushed out by 0.55 of its length and then turned about the origin, so a longer
    /// leaf also moves further out. The angle is computed in floats, so leaf counts that do not
    /// divide 360 still spread evenly.
    /// </summary>
    static void Rosette(MeshBuilder m, Colour colour, int leaves, Vector2 size, int segments)
    {
        for (int i = 0; i < leaves; i++)
            m.In(default, new(0, 360f * i / leaves, 0), () => m.Disc(colour, new(0, 0, size.Y * 0.55f), size, segments: segments));
    }

    static Colour Bleached(Palette p) => Faded(p, 0xFFFFFF, 0.5f);

    /// <summary>The ground's own colour with that share of another.</summary>
    static Colour Faded(Palette p, uint colour, float share) => Colour.Lerp(Colour.Hex(p.Ground), Colour.Hex(colour), share);
}
