using System.Runtime.InteropServices;

namespace Engine;

public static partial class Physics
{
    /// <summary>Where a ray without a limit ends.</summary>
    const float Farthest = 10_000;

    static readonly List<RayHit> hits = [];
    static float[] guesses = new float[512];

    /// <summary>The nearest hit, however far. What the origin lies in is not hit.</summary>
    public static RayHit? Ray(Vector3 origin, Vector3 direction, LayerSet mask, bool triggers = true) =>
        Ray(origin, direction, Farthest, mask, triggers);

    /// <summary>The nearest hit. What the origin lies in is not hit.</summary>
    public static RayHit? Ray(Vector3 origin, Vector3 direction, float distance, LayerSet mask, bool triggers = true) =>
        Swept(Convex.Sphere(origin, 0), direction, distance, mask, triggers, fromStart: false, most: 1) is [var hit] ? hit : null;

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
        Fill(buffer, Swept(
            Convex.Sphere(from, radius), to - from, Vector3.Distance(from, to), mask, triggers, fromStart: true, buffer.Length));

    /// <summary>
    /// All others that a collider touched on its way here from <paramref name="from"/>, an earlier position of its object: nearest
    /// to that first, beginning with what it overlapped there.
    /// </summary>
    public static int Trace(Collider collider, Vector3 from, LayerSet mask, Span<RayHit> buffer, bool triggers = true) =>
        Fill(buffer, Traced(collider, from, mask, triggers, buffer.Length));

    internal static Span<RayHit> Traced(Collider collider, Vector3 from, LayerSet mask, bool triggers, int most = int.MaxValue)
    {
        collider.Refresh();
        var way = collider.Transform.LocalToWorld.Translation - from;
        var start = collider.Shape with { Centre = collider.Shape.Centre - way };
        return Swept(start, way, way.Length(), mask, triggers, fromStart: true, most, except: collider);
    }

    /// <summary>Forgets the last answers: they would keep the whole scene in memory.</summary>
    internal static void LeaveScene()
    {
        hits.Clear();
        Broadphase.LeaveScene();
    }

    /// <summary>The nearest hits in order, the older of equals first. In a crowd, few are far cheaper than all.</summary>
    static Span<RayHit> Swept(
        scoped in Convex shape, Vector3 direction, float distance, LayerSet mask, bool triggers, bool fromStart,
        int most = int.MaxValue, Collider? except = null)
    {
        (direction, distance) = (direction.Normalized, Maths.Clamp(distance, 0, Farthest));
        hits.Clear();
        if (most == 0) return [];

        var near = Broadphase.Near(shape.Extent.Along(direction * distance), mask);
        if (near.IsEmpty) return [];

        var earliest = GuessMeetings(near, shape, direction, distance);
        for (int i = 0; i < near.Length; i++)
        {
            var other = near[i];
            if (earliest[i] > distance || other == except || !triggers && other.IsTrigger) continue;
            if (hits.Count == most && distance == 0 && other.Serial > hits[^1].Collider.Serial) continue;

            if (other.GapFrom(shape, 0) is { Distance: <= 0 } overlap)
            {
                if (fromStart) Insert(new(other, overlap with { Distance = 0 }), most);
            }
            else if (other.Stops(shape, direction, distance, out var met)) Insert(new(other, met), most);

            // What lies beyond the last one wanted is of no interest.
            if (hits.Count == most) distance = hits[^1].Distance;
        }
        return CollectionsMarshal.AsSpan(hits);
    }

    /// <summary>For each, how soon it could be met. The likeliest is moved to the front, where it rules most others out.</summary>
    static Span<float> GuessMeetings(Span<Collider> near, scoped in Convex shape, Vector3 direction, float distance)
    {
        if (guesses.Length < near.Length) guesses = new float[2 * near.Length];

        var (first, least, oldest) = (0, float.PositiveInfinity, long.MaxValue);
        for (int i = 0; i < near.Length; i++)
        {
            float guess = guesses[i] = near[i].EarliestMeeting(shape, direction, distance);
            if (guess < least || guess == least && near[i].Serial < oldest) (first, least, oldest) = (i, guess, near[i].Serial);
        }

        (near[0], near[first]) = (near[first], near[0]);
        (guesses[0], guesses[first]) = (guesses[first], guesses[0]);
        return guesses;
    }

    static void Insert(in RayHit hit, int most)
    {
        int place = hits.Count;
        while (place > 0 && ComesBefore(hit, hits[place - 1])) place--;
        hits.Insert(place, hit);
        if (hits.Count > most) hits.RemoveAt(most);

        static bool ComesBefore(in RayHit a, in RayHit b) =>
            a.Distance < b.Distance || a.Distance == b.Distance && a.Collider.Serial < b.Collider.Serial;
    }
}
