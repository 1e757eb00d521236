namespace Engine;

/// <summary>Moves one shape along a line until it meets another.</summary>
static class Casting
{
    /// <summary>Shapes nearer than this have met.</summary>
    public const float Met = 2e-4f;

    /// <summary>A way that nears a surface by less per unit runs along it; else rounding would stop every slide.</summary>
    const float Grazing = 1e-4f;

    const int MostAdvances = 32;

    /// <summary>
    /// Advances as far as the plane through the nearest point allows, which can never be too far. A shape that touches at the
    /// start meets the other only when it heads into it. The result's distance is the way gone.
    /// </summary>
    public static bool Meets(Convex moving, Vector3 direction, float distance, in Convex still, out Gap met)
    {
        var start = moving.Centre;
        float gone = 0;
        for (int i = 0; i < MostAdvances; i++)
        {
            var gap = Gap.Between(moving, still);
            float nearing = -Vector3.Dot(direction, gap.Normal);
            met = gap with { Distance = gone };
            if (gap.Distance <= Met) return gone > 0 || nearing > Grazing;
            if (nearing <= Grazing) return false;

            gone += (gap.Distance - Met / 2) / nearing;
            if (gone > distance) return false;
            moving.Centre = start + direction * gone;
        }
        met = default;
        return false;
    }
}
