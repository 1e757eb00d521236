namespace Engine;

/// <summary>A point that a curve passes through, with the slopes at which it arrives and leaves.</summary>
public record struct CurveKey(float Time, float Value, float InTangent = 0, float OutTangent = 0);

/// <summary>A value over time: passes through its keys and is constant before the first and after the last.</summary>
[Shared]
public sealed class Curve
{
    /// <summary>By rising time.</summary>
    public CurveKey[] Keys = [];

    public float FirstTime => Keys.Length > 0 ? Keys[0].Time : 0;
    public float LastTime => Keys.Length > 0 ? Keys[^1].Time : 0;

    public static Curve Constant(float value) => new() { Keys = [new(0, value)] };

    /// <summary>Straight lines from point to point.</summary>
    public static Curve Linear(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < keys.Length; i++) keys[i] = new(points[i].Time, points[i].Value, Slope(points, i - 1), Slope(points, i));
        return new Curve { Keys = keys };
    }

    /// <summary>Without corners, level at both ends, and never beyond the values of two neighbouring points.</summary>
    public static Curve Smooth(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            float before = Slope(points, i - 1), after = Slope(points, i);
            float tangent = before * after > 0 ? 2 * before * after / (before + after) : 0;
            keys[i] = new(points[i].Time, points[i].Value, tangent, tangent);
        }
        return new Curve { Keys = keys };
    }

    /// <summary>A curve without keys is 0 everywhere.</summary>
    public float Evaluate(float time)
    {
        if (Keys.Length == 0) return 0;
        if (time <= Keys[0].Time) return Keys[0].Value;
        for (int i = 1; i < Keys.Length; i++)
            if (time < Keys[i].Time) return Between(Keys[i - 1], Keys[i], time);
        return Keys[^1].Value;
    }

    static float Between(in CurveKey from, in CurveKey to, float time)
    {
        float span = to.Time - from.Time, t = (time - from.Time) / span, rest = 1 - t;
        float bend = span * t * rest * (from.OutTangent * rest - to.InTangent * t);
        return from.Value + (to.Value - from.Value) * t * t * (3 - 2 * t) + bend;
    }

    static float Slope(ReadOnlySpan<(float Time, float Value)> points, int from) =>
        from >= 0 && from + 1 < points.Length && points[from + 1].Time > points[from].Time
            ? (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time)
            : 0;
}
