namespace Engine;

/// <summary>The part of a partly filled picture that shows.</summary>
readonly record struct Portion(FillMethod Method, float Amount, bool Reversed)
{
    /// <summary>For a straight fill: the corners of what shows of a picture of that size, y pointing down.</summary>
    public (Vector2 Min, Vector2 Max) Within(Vector2 size) => (Method, Reversed) switch
    {
        (FillMethod.Horizontal, false) => (Vector2.Zero, size with { X = size.X * Amount }),
        (FillMethod.Horizontal, true) => (new(size.X * (1 - Amount), 0), size),
        (FillMethod.Vertical, false) => (new(0, size.Y * (1 - Amount)), size),
        (FillMethod.Vertical, true) => (Vector2.Zero, size with { Y = size.Y * Amount }),
        _ => (Vector2.Zero, size),
    };

    /// <summary>Clears what does not show along a line through the picture, leaving a soft edge.</summary>
    public void Cut(Span<uint> row, Vector2 point, Vector2 step, Vector2 size)
    {
        var (min, max) = Within(size);
        var (sin, cos) = MathF.SinCos(Amount * MathF.Tau);
        foreach (ref uint pixel in row)
        {
            float depth = Method == FillMethod.Round ? DepthInWedge(point - size / 2, sin, cos) : DepthInBox(point, min, max);
            if (depth < 0.5f) pixel = Blend.Lerp(0, pixel, (uint)(Maths.Clamp01(depth + 0.5f) * 256));
            point += step;
        }
    }

    static float DepthInBox(Vector2 point, Vector2 min, Vector2 max)
    {
        var depths = Vector2.Min(point - min, max - point);
        return MathF.Min(depths.X, depths.Y);
    }

    float DepthInWedge(Vector2 fromCentre, float sin, float cos)
    {
        float pastStart = Reversed ? -fromCentre.X : fromCentre.X, beforeEnd = -fromCentre.Y * sin - pastStart * cos;
        return Amount <= 0.5f ? MathF.Min(pastStart, beforeEnd) : MathF.Max(pastStart, beforeEnd);
    }
}
