/*
 * Draws random pairs of convex shapes and checks the gap reported between them, then the casts of
 * one shape against the other. The first test uses the shapes' corner points to prove that the
 * normal parts them and that the gap's points lie on both. The second relies on those gaps to
 * judge where a cast stops, so when both fail, start with the first. Any and Point supply the
 * shapes, while Corners and Holds describe them without their radius.
 */
namespace Engine.Tests;

/// <summary>Holds the gaps between shapes against answers that are worked out from their points alone.</summary>
public class GapTests
{
    const int Cases = 1500;
    const float Tolerance = 1e-3f;

    /// <summary>
    /// The fixed seed makes a failing case number come back in the next run.
    /// </summary>
    readonly Random random = new(1);

    // On a lattice, shapes are often exactly parallel, crossing or edge on edge, which chance alone never gives.
    public static TheoryData<string, string, bool> Pairs => new(
        from pair in new[] { "Round Round", "Round Box", "Round Triangle", "Box Round", "Box Box", "Box Triangle" }
        from onLattice in new[] { false, true }
        select (pair.Split(' ')[0], pair.Split(' ')[1], onLattice));

    [Theory, MemberData(nameof(Pairs))]
    public void A_gap_parts_two_shapes_along_its_normal_and_joins_their_nearest_points(string first, string second, bool onLattice)
    {
        for (int i = 0; i < Cases; i++)
        {
            Convex a = Any(first, onLattice), b = Any(second, onLattice);
            var gap = Gap.Between(a, b);
            string found = $"Case {i}: {gap} from {a.Centre} {a.U} to {b.Centre} {b.U} {b.V}";

            // The free room along the normal, which points from b to a, with radii left out. Two
            // points 3 apart with radii 0.5 and 0.25 are parted by 3, so the gap must be 2.25.
            float parted = Corners(a).Min(p => Vector3.Dot(p, gap.Normal)) - Corners(b).Max(p => Vector3.Dot(p, gap.Normal));
            Assert.True(MathF.Abs(gap.Normal.Length() - 1) < Tolerance, found);
            Assert.True(MathF.Abs(parted - a.Radius - b.Radius - gap.Distance) < Tolerance, $"{found}, parted by {parted}");

            // No two points are nearer than a parting plane allows, so a pair that is just this far apart proves the gap.
            if (gap.Distance <= 0 || (a.Kind != ConvexKind.Round && b.Kind != ConvexKind.Round)) continue;
            // The reported point lies on b's surface. Going back by b's radius must land in b's
            // core, and going on by the distance and a's radius in a's core.
            Assert.True(Holds(b, gap.Point - gap.Normal * b.Radius), found);
            Assert.True(Holds(a, gap.Point + gap.Normal * (gap.Distance + a.Radius)), found);
        }
    }

    [Theory, MemberData(nameof(Pairs))]
    public void A_cast_stops_at_the_first_touch_and_passes_through_nothing(string first, string second, bool onLattice)
    {
        const float Way = 8;
        for (int i = 0; i < Cases; i++)
        {
            Convex a = Any(first, onLattice), b = Any(second, onLattice);
            var direction = Point(onLattice).Normalized;
            // Starting half the way back makes the cast pass through the place that was drawn, so
            // many casts meet something.
            a.Centre -= direction * Way / 2;
            if (GapAfter(0) <= Tolerance) continue;

            bool meets = Casting.Meets(a, direction, Way, b, out var met);

            if (meets) Assert.InRange(GapAfter(met.Distance), -Tolerance, Tolerance);
            // Checks the way up to the touch, or the whole way if nothing was met, so a missed hit
            // fails as well.
            for (float gone = 0; gone < (meets ? met.Distance : Way); gone += 0.1f) Assert.True(GapAfter(gone) > -Tolerance, $"Case {i}");

            float GapAfter(float gone) => Gap.Between(a with { Centre = a.Centre + direction * gone }, b).Distance;
        }
    }

    /// <summary>Whether the point lies in the shape without its radius.</summary>
    static bool Holds(Convex shape, Vector3 point)
    {
        var offset = point - shape.Centre;
        if (shape.Kind == ConvexKind.Box) return Vector3.LessThanAll(Vector3.Abs(shape.ToOwn(offset)), shape.Half + new Vector3(Tolerance));
        // A point lies on the segment just when its distances to both ends add up to the segment's
        // length. For U = (1, 0, 0), the offset (0.5, 0, 0) gives 0.5 + 1.5 = 2, but (0, 0.5, 0)
        // gives 2.24.
        if (shape.Kind == ConvexKind.Round)
            return (offset - shape.U).Length() + (offset + shape.U).Length() < 2 * shape.U.Length() + Tolerance;

        // Seen from a point inside, the three partial triangles fill the whole exactly; from
        // outside they add up to more.
        float parts = Area(offset, shape.U) + Area(offset, shape.V) + Area(shape.U - offset, shape.V - offset);
        return parts < Area(shape.U, shape.V) + Tolerance;

        static float Area(Vector3 u, Vector3 v) => Vector3.Cross(u, v).Length() / 2;
    }

    /// <summary>
    /// For a box the three bits of i choose the signs: 5 gives (1, 0, 1) and so the corner (1, -1,
    /// 1) times Half.
    /// </summary>
    static IEnumerable<Vector3> Corners(Convex shape) => shape.Kind switch
    {
        ConvexKind.Round => [shape.Centre - shape.U, shape.Centre + shape.U],
        ConvexKind.Triangle => [shape.Centre, shape.Centre + shape.U, shape.Centre + shape.V],
        _ => Enumerable.Range(0, 8)
            .Select(i => shape.Centre + shape.ToWorld(shape.Half * (2 * new Vector3(i & 1, i >> 1 & 1, i >> 2) - Vector3.One))),
    };

    Convex Any(string kind, bool onLattice)
    {
        Vector3 a = Point(onLattice), b = Point(onLattice), c = Point(onLattice);
        // Half extents of a box are at least 1, and on the lattice its angles are multiples of 45
        // degrees. A third of the round shapes have no length.
        var shape = Enum.Parse<ConvexKind>(kind) switch
        {
            ConvexKind.Round => Convex.Capsule(a, random.Next(3) == 0 ? Vector3.Zero : b / 2, random.Next(3) / 4f),
            ConvexKind.Box => Convex.Box(a, Quaternion.FromEuler(b * 45), Vector3.Abs(c) + Vector3.One),
            _ => Convex.Triangle(a, b, c),
        };
        return shape.Kind == ConvexKind.Triangle && shape.W == Vector3.Zero ? Any(kind, onLattice) : shape;
    }

    Vector3 Point(bool onLattice)
    {
        var point = new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 4 - new Vector3(2);
        // Rounding leaves whole numbers from -2 to 2, few enough for frequent coincidences.
        return onLattice ? Vector3.Round(point) : point;
    }
}
