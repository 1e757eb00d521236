namespace Engine;

/// <summary>Solids made by turning a profile of (radius, height) points about the y axis.</summary>
static class Lathes
{
    /// <summary>The cosine of the bend from which a profile has an edge instead of a curve.</summary>
    const float Crease = 0.75f;

    /// <summary>The profile climbs the outside. A <paramref name="round"/> one has no edges, however sharply it bends.</summary>
    public static Shape Of(IReadOnlyList<Vector2> profile, Vector3 scale, int segments, bool faceted, bool round = false)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(segments, 3);
        var shape = new Shape();
        int last = profile.Count - 2;
        bool ring = Vector2.Approx(profile[0], profile[^1]);
        for (int band = 0; band <= last; band++)
        {
            var (low, high) = (NormalAt(band, -1), NormalAt(band, 1));
            for (int i = 0; i < segments; i++)
                shape.Face(At(band, low, i), At(band, low, i + 1), At(band + 1, high, i + 1), At(band + 1, high, i));
        }
        return shape;

        Vector2 NormalOf(int band) => new Vector2(profile[band + 1].Y - profile[band].Y, profile[band].X - profile[band + 1].X).Normalized;

        Vector2 NormalAt(int band, int side)
        {
            var own = NormalOf(band);
            int next = ring ? (band + side + last + 1) % (last + 1) : band + side;
            if (next < 0 || next > last) return round ? new(0, side) : own;
            return round || Vector2.Dot(own, NormalOf(next)) > Crease ? own + NormalOf(next) : own;
        }

        // Half a segment on, so that a flat side faces +z and every shape is the same left and right.
        Corner At(int point, Vector2 normal, int segment)
        {
            var around = Vector3.FromYaw((segment % segments + 0.5f) * 360 / segments);
            var position = (around * profile[point].X + Vector3.Up * profile[point].Y) * scale;
            return new(position, faceted ? default : ((around * normal.X + Vector3.Up * normal.Y) / scale).Normalized);
        }
    }

    /// <summary>Points on a circle about (<paramref name="centre"/>, 0), from its bottom over the outside.</summary>
    public static Vector2[] Arc(float centre, float radius, float degrees, int steps) =>
    [
        .. Enumerable.Range(0, steps + 1)
            .Select(i => float.SinCosPi(degrees / 180 * i / steps))
            .Select(turn => new Vector2(centre + radius * turn.SinPi, -radius * turn.CosPi)),
    ];
}
