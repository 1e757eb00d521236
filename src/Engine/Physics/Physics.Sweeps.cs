using System.Runtime.InteropServices;

namespace Engine;

public static partial class Physics
{
    /// <summary>Where a ray without a limit ends.</summary>
    const float Farthest = 10_000;

    static readonly List<RayHit> hits = [];

    /// <summary>The nearest hit, however far. What the origin lies in is not hit.</summary>
    public static RayHit? Ray(Vector3 origin, Vector3 direction, LayerSet mask, bool triggers = true) =>
        Ray(origin, direction, Farthest, mask, triggers);

    /// <summary>The nearest hit. What the origin lies in is not hit.</summary>
    public static RayHit? Ray(Vector3 origin, Vector3 direction, float distance, LayerSet mask, bool triggers = true) =>
        Swept(Convex.Sphere(origin, 0), direction, distance, mask, triggers, fromStart: false) is [var nearest, ..] ? nearest : null;

    /// <summary>All that a sphere meets on its way, in the order of creation; not what it overlaps at the start.</summary>
    public static int SweepSphere(
        Vector3 origin, float radius, Vector3 direction, float distance, LayerSet mask, Span<RayHit> buffer, bool triggers = true)
    {
        var found = Swept(Convex.Sphere(origin, radius), direction, distance, mask, triggers, fromStart: false);
        found.Sort(static (a, b) => a.Collider.Serial.CompareTo(b.Collider.Serial));
        return Fill(buffer, found);
    }

    /// <summary>All that a sphere touches between two points, nearest first, beginning with what it overlaps at the start.</summary>
    public static int Trace(Vector3 from, Vector3 to, float radius, LayerSet mask, Span<RayHit> buffer, bool triggers = true) =>
        Fill(buffer, Swept(Convex.Sphere(from, radius), to - from, Vector3.Distance(from, to), mask, triggers, fromStart: true));

    /// <summary>
    /// All others that a collider touched on its way here from <paramref name="from"/>, an earlier position of its object: nearest
    /// to that first, beginning with what it overlapped there.
    /// </summary>
    public static int Trace(Collider collider, Vector3 from, LayerSet mask, Span<RayHit> buffer, bool triggers = true) =>
        Fill(buffer, Traced(collider, from, mask, triggers));

    internal static Span<RayHit> Traced(Collider collider, Vector3 from, LayerSet mask, bool triggers)
    {
        collider.Refresh();
        var way = collider.Transform.LocalToWorld.Translation - from;
        var start = collider.Shape with { Centre = collider.Shape.Centre - way };
        return Swept(start, way, way.Length(), mask, triggers, fromStart: true, except: collider);
    }

    static Span<RayHit> Swept(
        scoped in Convex shape, Vector3 direction, float distance, LayerSet mask, bool triggers, bool fromStart, Collider? except = null)
    {
        (direction, distance) = (direction.Normalized, Maths.Clamp(distance, 0, Farthest));
        hits.Clear();
        foreach (var other in Broadphase.Near(shape.Extent.Along(direction * distance), mask))
        {
            if (other == except || !triggers && other.IsTrigger) continue;
            if (other.GapFrom(shape, 0) is { Distance: <= 0 } overlap)
            {
                if (fromStart) hits.Add(new(other, overlap with { Distance = 0 }));
            }
            else if (other.Stops(shape, direction, distance, out var met)) hits.Add(new(other, met));
        }

        var found = CollectionsMarshal.AsSpan(hits);
        if (found.Length > 1) found.Sort(static (a, b) => (a.Distance, a.Collider.Serial).CompareTo((b.Distance, b.Collider.Serial)));
        return found;
    }
}
