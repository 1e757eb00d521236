/*
 * Finds the closest points of a segment and a second shape, with the normal pointing from that
 * shape to the segment. A box is measured in its own axes, where clamping gives the surface point;
 * a triangle is tried by its face first, then by its edges and the segment's ends. Sinking into a
 * box or a face gives a negative distance, while two segments that cross give about 0 and a
 * substitute normal.
 */
namespace Engine;

/// <summary>From the segment inside a sphere or capsule to each kind of shape; radii are left to the caller.</summary>
static class SegmentGaps
{
    /// <summary>Enough to place a point on a segment as exactly as a float can.</summary>
    const int Halvings = 22;

    public static Gap ToSegment(Vector3 start, Vector3 way, Vector3 otherStart, Vector3 otherWay)
    {
        var offset = start - otherStart;
        float own = way.LengthSquared(), other = otherWay.LengthSquared(), both = Vector3.Dot(way, otherWay);
        float alongOwn = Vector3.Dot(way, offset), alongOther = Vector3.Dot(otherWay, offset);

        // Parallel segments make the divisor 0, so s starts at 0; t is then fitted to s, and s
        // again to the clamped t.
        float s = Share(both * alongOther - alongOwn * other, own * other - both * both);
        float t = Share(both * s + alongOther, other);
        s = Share(both * t - alongOwn, own);

        var point = otherStart + otherWay * t;
        var apart = start + way * s - point;
        float distance = apart.Length();
        return new(distance, distance > Gap.Tiny ? apart / distance : Across(way, otherWay), point);
    }

    public static Gap ToBox(in Convex round, in Convex box)
    {
        Vector3 middle = box.ToOwn(round.Centre - box.Centre), toEnd = box.ToOwn(round.U), half = box.Half;
        var nearest = NearestToBox(middle - toEnd, 2 * toEnd, half);
        var surface = Vector3.Clamp(nearest, -half, half);
        float distance = Vector3.Distance(nearest, surface);
        if (distance > Gap.Tiny) return new(distance, box.ToWorld((nearest - surface) / distance), box.Centre + box.ToWorld(surface));

        // The way out for the whole segment, not just its middle: with half 1, middle 0.4 and
        // toEnd 0.5 on an axis, the far end at -0.1 must travel 1.1 to leave at 1.
        var depths = half + Vector3.Abs(toEnd) - Vector3.Abs(middle);
        int axis = depths.X <= depths.Y && depths.X <= depths.Z ? 0 : depths.Y <= depths.Z ? 1 : 2;
        var outwards = Vector3.Zero;
        outwards[axis] = middle[axis] < 0 ? -1 : 1;
        surface[axis] = outwards[axis] * half[axis];
        return new(-depths[axis], box.ToWorld(outwards), box.Centre + box.ToWorld(surface));
    }

    public static Gap ToTriangle(in Convex round, in Convex triangle)
    {
        Vector3 start = round.Centre - round.U, way = 2 * round.U, corner = triangle.Centre;
        var normal = Vector3.Dot(round.Centre - corner, triangle.W) < 0 ? -triangle.W : triangle.W;
        float startHeight = Vector3.Dot(start - corner, normal), endHeight = startHeight + Vector3.Dot(way, normal);

        float lowest = MathF.Min(startHeight, endHeight);
        // The normal faces the centre, so a negative lowest means that the ends lie on opposite
        // sides: heights 3 and -1 cross the plane at 3 / 4 of the way. Otherwise the lower end
        // counts.
        float share = lowest < 0 ? startHeight / (startHeight - endHeight) : endHeight < startHeight ? 1 : 0;
        var foot = start + way * share - normal * MathF.Max(lowest, 0);
        if (Covers(triangle, foot)) return new(lowest, normal, foot);

        var gap = Gap.Nearer(ToSegment(start, way, corner, triangle.U), ToSegment(start, way, corner, triangle.V));
        gap = Gap.Nearer(gap, ToSegment(start, way, corner + triangle.U, triangle.V - triangle.U));
        // A lower end beside the triangle fails the test above although the other end may hang
        // over the face.
        gap = Gap.Nearer(gap, Above(triangle, start));
        gap = Gap.Nearer(gap, Above(triangle, start + way));

        // Right on an edge it comes out as from the inside, for an edge alone cannot tell on which side the triangle lies.
        return gap.Distance > Gap.Tiny ? gap : new(lowest, normal, gap.Point);
    }

    /// <summary>The way to part two segments that meet: square to both, and level where there is a choice.</summary>
    static Vector3 Across(Vector3 way, Vector3 otherWay)
    {
        var across = Vector3.Cross(way, otherWay).Normalized;
        // Parallel segments, or one that is a point, have no cross product; Right remains for
        // upright ones and for two points.
        if (across == Vector3.Zero) across = Vector3.Cross(Vector3.Up, way == Vector3.Zero ? otherWay : way).Normalized;
        return across == Vector3.Zero ? Vector3.Right : across;
    }

    static float Share(float part, float whole) => whole > Gap.Tiny * Gap.Tiny ? Maths.Clamp01(part / whole) : 0;

    // Along a line the distance to a box falls and then rises, so halving finds the turn.
    static Vector3 NearestToBox(Vector3 start, Vector3 way, Vector3 half)
    {
        // A sphere has no way, so the slope is 0 and its centre returns here.
        if (!Nears(start)) return start;
        if (Nears(start + way)) return start + way;

        float before = 0, after = 1;
        for (int i = 0; i < Halvings; i++)
        {
            float middle = (before + after) / 2;
            if (Nears(start + way * middle)) before = middle;
            else after = middle;
        }
        // This end never nears the box, so a segment that enters it yields a point at or just past
        // the entry, not one just short of it.
        return start + way * after;

        bool Nears(Vector3 point) => Vector3.Dot(point - Vector3.Clamp(point, -half, half), way) < 0;
    }

    static Gap Above(in Convex triangle, Vector3 point)
    {
        if (!Covers(triangle, point)) return Gap.Endless;
        float height = Vector3.Dot(point - triangle.Centre, triangle.W);
        return new(MathF.Abs(height), height < 0 ? -triangle.W : triangle.W, point - triangle.W * height);
    }

    static bool Covers(in Convex triangle, Vector3 point)
    {
        var offset = point - triangle.Centre;
        // Height above the plane does not matter here, and a point right on an edge counts as
        // covered.
        return Vector3.Dot(Vector3.Cross(triangle.U, offset), triangle.W) >= 0
            && Vector3.Dot(Vector3.Cross(offset, triangle.V), triangle.W) >= 0
            && Vector3.Dot(Vector3.Cross(triangle.V - triangle.U, offset - triangle.U), triangle.W) >= 0;
    }
}
