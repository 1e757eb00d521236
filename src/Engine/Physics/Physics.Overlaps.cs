namespace Engine;

public static partial class Physics
{
    /// <summary>In the order of creation.</summary>
    public static List<Collider> InSphere(Vector3 centre, float radius, LayerSet mask, bool triggers = true) =>
        [.. Overlapping(Convex.Sphere(centre, radius), mask, triggers)];

    /// <summary>In the order of creation.</summary>
    public static int InSphere(Vector3 centre, float radius, LayerSet mask, Span<Collider> buffer, bool triggers = true) =>
        Fill(buffer, Overlapping(Convex.Sphere(centre, radius), mask, triggers));

    public static bool AnyInSphere(Vector3 centre, float radius, LayerSet mask, bool triggers = true)
    {
        var sphere = Convex.Sphere(centre, radius);
        foreach (var other in Broadphase.Near(sphere.Extent, mask))
            if ((triggers || !other.IsTrigger) && other.GapFrom(sphere, 0).Distance <= 0) return true;
        return false;
    }

    /// <summary>The others that a collider overlaps, in the order of creation. It need not be switched on itself.</summary>
    public static int Overlaps(Collider collider, LayerSet mask, Span<Collider> buffer, bool triggers = true)
    {
        collider.Refresh();
        return Fill(buffer, Overlapping(collider.Shape, mask, triggers, except: collider));
    }

    /// <summary>The collider whose surface is nearest, the oldest of equals.</summary>
    /// <param name="accept">Turns some down. It must not query; keep the delegate to avoid garbage.</param>
    public static Collider? Nearest(Vector3 centre, float radius, LayerSet mask, Predicate<Collider>? accept = null, bool triggers = true)
    {
        Collider? nearest = null;
        var point = Convex.Sphere(centre, 0);
        foreach (var other in Broadphase.Near(point.Extent.Grown(radius), mask))
        {
            if (!triggers && other.IsTrigger) continue;
            float distance = other.GapFrom(point, MathF.Max(radius, 0)).Distance;
            bool better = distance < radius || distance == radius && (nearest is null || other.Serial < nearest.Serial);
            if (better && (accept?.Invoke(other) ?? true)) (nearest, radius) = (other, distance);
        }
        return nearest;
    }

    /// <summary>
    /// Where a circle comes to stand once the solid walls have pushed it out, at the same height. Whatever ends at or below its
    /// centre is floor and does not push. Far cheaper than a <see cref="CharacterMover"/>, but blind to the way it came.
    /// </summary>
    public static Vector3 PushOut(Vector3 centre, float radius, LayerSet walls)
    {
        // In a corner one wall pushes it into the other.
        const int MostPasses = 4;

        for (int pass = 0; pass < MostPasses; pass++)
        {
            var before = centre;
            foreach (var wall in Broadphase.Near(Aabb.Around(centre, new(radius)), walls))
                if (!wall.IsTrigger && wall.Extent.Max.Y > centre.Y + Collider.ThinSkin) centre += PushOf(wall, centre, radius);
            if (centre == before) break;
        }
        return centre;
    }

    static Vector3 PushOf(Collider wall, Vector3 centre, float radius)
    {
        // A surface whose normal has less of a level part is a ramp or a roof.
        const float Upright = 0.7f;

        var gap = wall.GapFrom(Convex.Sphere(centre, radius), 0);
        if (gap.Distance > -Casting.Met) return Vector3.Zero;

        // Deep in a low wall the shortest way out is up or down; for a tall pole it is sideways.
        if (gap.Distance <= -radius && gap.Normal.Flat.Length() < Upright)
            gap = wall.GapFrom(Convex.Capsule(centre, Vector3.Up * Farthest, radius), 0);

        var level = gap.Normal.Flat;
        return level.Length() < Upright ? Vector3.Zero : level * (-gap.Distance / level.LengthSquared());
    }

    static Span<Collider> Overlapping(scoped in Convex shape, LayerSet mask, bool triggers, Collider? except = null)
    {
        var near = Broadphase.Near(shape.Extent, mask);
        int count = 0;
        foreach (var other in near)
            if (other != except && (triggers || !other.IsTrigger) && other.GapFrom(shape, 0).Distance <= 0) near[count++] = other;

        if (count > 1) near[..count].Sort(static (a, b) => a.Serial.CompareTo(b.Serial));
        return near[..count];
    }
}
