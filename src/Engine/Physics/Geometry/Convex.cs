namespace Engine;

/// <summary>Ordered so that a pair need only be measured with the simpler one first.</summary>
enum ConvexKind { Round, Box, Triangle }

/// <summary>A shape in world space. A round one is a segment with a radius: a point, a sphere or a capsule.</summary>
struct Convex
{
    public ConvexKind Kind;

    /// <summary>The middle; of a triangle, its first corner.</summary>
    public Vector3 Centre;

    /// <summary>Round: half the segment in U. Box: its unit axes. Triangle: the two edges from the first corner, and the normal.</summary>
    public Vector3 U, V, W;

    /// <summary>Half a box's size along its axes.</summary>
    public Vector3 Half;

    /// <summary>How far the surface lies outside the segment, box or triangle.</summary>
    public float Radius;

    public static Convex Sphere(Vector3 centre, float radius) => new() { Centre = centre, Radius = radius };

    public static Convex Capsule(Vector3 centre, Vector3 toEnd, float radius) => new() { Centre = centre, U = toEnd, Radius = radius };

    public static Convex Box(Vector3 centre, Quaternion rotation, Vector3 size) => new()
    {
        Kind = ConvexKind.Box,
        Centre = centre,
        U = rotation * Vector3.UnitX,
        V = rotation * Vector3.UnitY,
        W = rotation * Vector3.UnitZ,
        Half = Vector3.Abs(size) / 2,
    };

    public static Convex Triangle(Vector3 a, Vector3 b, Vector3 c) =>
        new() { Kind = ConvexKind.Triangle, Centre = a, U = b - a, V = c - a, W = Vector3.Cross(b - a, c - a).Normalized };

    public readonly Aabb Extent => Kind switch
    {
        ConvexKind.Round => Aabb.Around(Centre, Vector3.Abs(U) + new Vector3(Radius)),
        ConvexKind.Box => Aabb.Around(Centre, Vector3.Abs(U) * Half.X + Vector3.Abs(V) * Half.Y + Vector3.Abs(W) * Half.Z).Grown(Radius),
        _ => new(Centre + Vector3.Min(Vector3.Zero, Vector3.Min(U, V)), Centre + Vector3.Max(Vector3.Zero, Vector3.Max(U, V))),
    };

    /// <summary>A direction in a box's own axes.</summary>
    public readonly Vector3 ToOwn(Vector3 world) => new(Vector3.Dot(world, U), Vector3.Dot(world, V), Vector3.Dot(world, W));

    public readonly Vector3 ToWorld(Vector3 own) => U * own.X + V * own.Y + W * own.Z;

    /// <summary>How far a box or triangle reaches from <see cref="Centre"/> in a direction.</summary>
    public readonly float Reach(Vector3 direction) => Kind == ConvexKind.Box
        ? Vector3.Dot(Vector3.Abs(ToOwn(direction)), Half)
        : MathF.Max(0, MathF.Max(Vector3.Dot(U, direction), Vector3.Dot(V, direction)));
}
