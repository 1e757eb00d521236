namespace Engine;

/// <summary>From a box to a box or triangle, by separating axes: exact when they touch or overlap, else never too large.</summary>
static class BoxGaps
{
    /// <summary>Two edges with a smaller sine between them are parallel and give no axis.</summary>
    const float Parallel = 1e-3f;

    public static Gap To(in Convex box, in Convex other)
    {
        bool isBox = other.Kind == ConvexKind.Box;
        ReadOnlySpan<Vector3> ownEdges = [box.U, box.V, box.W];
        ReadOnlySpan<Vector3> otherEdges = [other.U.Normalized, other.V.Normalized, isBox ? other.W : (other.V - other.U).Normalized];

        var best = new Gap(float.NegativeInfinity, Vector3.Up, Vector3.Zero);
        Try(box, other, other.W, ref best);
        for (int i = 0; i < ownEdges.Length; i++)
        {
            if (isBox) Try(box, other, otherEdges[i], ref best);
            Try(box, other, ownEdges[i], ref best);
            foreach (var edge in otherEdges)
                if (Vector3.Cross(ownEdges[i], edge) is var axis && axis.Length() > Parallel) Try(box, other, axis.Normalized, ref best);
        }

        var near = SegmentGaps.ToBox(Convex.Sphere(box.Centre - best.Normal * box.Reach(best.Normal), 0), box).Point;
        return best with { Point = Gap.Between(Convex.Sphere(near, 0), other with { Radius = 0 }).Point };
    }

    static void Try(in Convex box, in Convex other, Vector3 axis, ref Gap best)
    {
        float apart = Vector3.Dot(box.Centre - other.Centre, axis), reach = box.Reach(axis);
        float ahead = apart - reach - other.Reach(axis), behind = -apart - reach - other.Reach(-axis);
        if (ahead > best.Distance) best = new(ahead, axis, Vector3.Zero);
        if (behind > best.Distance) best = new(behind, -axis, Vector3.Zero);
    }
}
