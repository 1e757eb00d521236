/*
 * Builds a scene of chequered ground, a rim of small props and rows of firs round an open
 * rectangle. Build passes one seeded Random through Ground and Planted, so each draw depends on
 * those before it: adding, removing or reordering a draw changes everything placed afterwards.
 */
using static Content.Rig;

namespace Content;

/// <summary>A calm clearing at warm noon, with everything that could hide an enemy kept to its edge.</summary>
public static class ForestPlace
{
    const uint Grass = 0x8FCE6C, MownGrass = 0x86C463, Tuft = 0x74B457, Daisy = 0xEAF6D2, Undergrowth = 0x62A857;

    /// <summary>The side of one square of the ground.</summary>
    const float Tile = 2;
    /// <summary>Rows of trees round the clearing, and the distance between two.</summary>
    const int TreeRows = 4;
    const float TreeGap = 2.5f;

    static readonly Material Floor = new() { Outline = false, CastsShadow = false };
    /// <summary>
    /// Bush stands twice, so it is picked two times in five.
    /// </summary>
    static readonly Mesh[] EdgeProps = [ForestProps.Bush, ForestProps.Bush, ForestProps.Rock, ForestProps.Stump, ForestProps.Mushrooms];

    /// <param name="half">Half the width and depth of the open ground.</param>
    public static SceneObject Build(Vector2 half)
    {
        // Its own chance, so that the forest is the same on every visit.
        var chance = new Random(7);
        var forest = Objects.New("Forest")
            .With(new Atmosphere { Sky = Colour.Hex(Undergrowth), Vignette = 0.3f })
            .Holding(Part("Ground", Ground(half, chance), Floor));

        foreach (var at in Round(half + new Vector2(0.7f), gap: 2.1f))
            forest.Holding(Planted(EdgeProps[chance.Next(EdgeProps.Length)], at, scatter: 0.3f, chance));
        // The rows stand 2.5, 5, 7.5 and 10 units beyond the open ground. The spread runs the lazy
        // query at once, which keeps the draws in row order.
        for (int row = 1; row <= TreeRows; row++)
            forest.Holding([.. Round(half + new Vector2(row * TreeGap), TreeGap).Select(at => Planted(ForestProps.Fir, at, scatter: 0.6f, chance))]);
        return forest;
    }

    static Mesh Ground(Vector2 half, Random chance) => Mesh(m =>
    {
        // Eight more tiles on each side carry the ground 16 units out, past the last row of trees
        // at 10.
        int columns = Maths.CeilToInt(half.X / Tile) + TreeRows * 2, rows = Maths.CeilToInt(half.Y / Tile) + TreeRows * 2;
        for (int x = -columns; x < columns; x++)
        {
            for (int z = -rows; z < rows; z++)
            {
                var centre = new Vector2(x + 0.5f, z + 0.5f) * Tile;
                var beyond = Vector2.Max(Vector2.Abs(centre) - half, Vector2.Zero);
                // An odd negative sum gives -1, which is also not 0, so the chequer continues
                // across the origin.
                var tone = Colour.Hex((x + z) % 2 == 0 ? Grass : MownGrass);
                // Fades to undergrowth over 4 units: a tile whose centre lies 3 beyond the edge is
                // three quarters there.
                m.Quad(Colour.Lerp(tone, Colour.Hex(Undergrowth), Maths.Clamp01(beyond.Length() / 4)), centre.OnGround, new(Tile));
                // Only tiles inside draw from chance. The mark is raised by 0.01 so that it does
                // not coincide with the ground.
                if (beyond == Vector2.Zero) Sprinkle(m, (centre + Scatter(0.7f, chance)).OnGround with { Y = 0.01f }, chance.Next(10));
            }
        }
    });

    /// <summary>
    /// Of the lots 0 to 9, four give a tuft of three fanned blades, one a daisy of three discs, and
    /// five nothing.
    /// </summary>
    static void Sprinkle(MeshBuilder m, Vector3 at, int lot)
    {
        for (int i = -1; i <= 1; i++)
        {
            if (lot < 4) m.Disc(Tuft, at + new Vector3(i * 0.12f, 0, -0.03f * i * i), new(0.1f, 0.36f), new(0, i * 28, 0), segments: 3);
            else if (lot == 4) m.Disc(Daisy, at + Vector3.FromYaw(i * 120) * 0.17f, new(0.13f), segments: 5);
        }
    }

    /// <summary>
    /// Scale runs from 0.85 to just under 1.3.
    /// </summary>
    static SceneObject Planted(Mesh prop, Vector2 at, float scatter, Random chance)
    {
        at += Scatter(scatter, chance);
        return Part("Prop", prop).At(at.X, 0, at.Y).Turned(0, chance.Next(360), 0).Scaled(0.85f + 0.45f * chance.NextSingle());
    }

    static Vector2 Scatter(float most, Random chance) => new Vector2(2 * chance.NextSingle() - 1, 2 * chance.NextSingle() - 1) * most;

    /// <summary>Points along the rim of a rectangle.</summary>
    static IEnumerable<Vector2> Round(Vector2 half, float gap)
    {
        Vector2[] corners = [-half, new(half.X, -half.Y), half, new(-half.X, half.Y), -half];
        foreach (var (from, to) in corners.Zip(corners.Skip(1)))
        {
            // Rounding fits the gap to the side: 25 units at 2.1 give 12 points, 2.08 apart.
            int count = Maths.RoundToInt(Vector2.Distance(from, to) / gap);
            // Stops short of the far corner, which the next side yields as its first point.
            for (int i = 0; i < count; i++) yield return Vector2.Lerp(from, to, (float)i / count);
        }
    }
}
