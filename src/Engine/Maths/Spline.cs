namespace Engine;

/// <summary>A smooth way through points (Catmull-Rom), travelled at an even pace as t goes from 0 to 1.</summary>
[Shared]
public sealed class Spline
{
    /// <summary>How finely the way between two points is measured.</summary>
    const int StepsPerSegment = 10;

    /// <summary>Measured at the first question; not to be changed afterwards.</summary>
    public Vector3[] Points = [];

    /// <summary>Leads from the last point back to the first.</summary>
    public bool Closed;

    float[]? distances;

    public float Length => Distances[^1];

    int Segments => Math.Max(1, Closed ? Points.Length : Points.Length - 1);
    float[] Distances => distances ??= Measure();

    public static Spline Through(params Vector3[] points) => new() { Points = points };

    public Vector3 Position(float t) => t >= 1 ? Point(Segments) : At(Place(t)).Position;

    /// <summary>The direction of travel, of length 1.</summary>
    public Vector3 Tangent(float t) => At(Place(t)).Velocity.Normalized;

    /// <summary>From a share of the length to a count of segments.</summary>
    float Place(float t)
    {
        float distance = Maths.Clamp01(t) * Length;
        int found = Array.BinarySearch(Distances, distance);
        float steps = found >= 0 ? found : ~found - 1 + Maths.InverseLerp(Distances[~found - 1], Distances[~found], distance);
        return steps / StepsPerSegment;
    }

    (Vector3 Position, Vector3 Velocity) At(float place)
    {
        int segment = Math.Min((int)place, Segments - 1);
        float t = place - segment;
        Vector3 from = Point(segment), to = Point(segment + 1);
        Vector3 leaving = (to - Point(segment - 1)) / 2, arriving = (Point(segment + 2) - from) / 2;
        Vector3 square = 3 * (to - from) - 2 * leaving - arriving, cube = 2 * (from - to) + leaving + arriving;
        return (from + t * (leaving + t * (square + t * cube)), leaving + t * (2 * square + 3 * t * cube));
    }

    Vector3 Point(int index) => Points.Length == 0
        ? Vector3.Zero
        : Points[Closed ? (index + Points.Length) % Points.Length : Math.Clamp(index, 0, Points.Length - 1)];

    float[] Measure()
    {
        var measured = new float[Segments * StepsPerSegment + 1];
        var last = Point(0);
        for (int i = 1; i < measured.Length; i++)
        {
            var next = At((float)i / StepsPerSegment).Position;
            measured[i] = measured[i - 1] + Vector3.Distance(last, next);
            last = next;
        }
        return measured;
    }
}
