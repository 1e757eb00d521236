namespace Engine;

/// <summary>Where two shapes come closest.</summary>
/// <param name="Distance">Below 0 when they overlap.</param>
/// <param name="Normal">From the second towards the first.</param>
/// <param name="Point">On the second.</param>
readonly record struct Gap(float Distance, Vector3 Normal, Vector3 Point)
{
    /// <summary>A shorter offset is rounding and has no direction.</summary>
    public const float Tiny = 1e-6f;

    public static Gap Endless => new(float.PositiveInfinity, Vector3.Up, Vector3.Zero);

    /// <summary>The same gap as the second shape sees it.</summary>
    public Gap Reversed() => new(Distance, -Normal, Point + Normal * Distance);

    public static Gap Nearer(in Gap a, in Gap b) => b.Distance < a.Distance ? b : a;

    public static Gap Between(in Convex a, in Convex b)
    {
        if (a.Kind > b.Kind) return Between(b, a).Reversed();

        var cores = (a.Kind, b.Kind) switch
        {
            (ConvexKind.Round, ConvexKind.Round) => SegmentGaps.ToSegment(a.Centre - a.U, 2 * a.U, b.Centre - b.U, 2 * b.U),
            (ConvexKind.Round, ConvexKind.Box) => SegmentGaps.ToBox(a, b),
            (ConvexKind.Round, _) => SegmentGaps.ToTriangle(a, b),
            _ => BoxGaps.To(a, b),
        };
        return new(cores.Distance - a.Radius - b.Radius, cores.Normal, cores.Point + cores.Normal * b.Radius);
    }
}
