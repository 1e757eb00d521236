namespace Engine;

public record struct GradientStop(float Time, Colour Colour);

/// <summary>Colour and alpha over a time from 0 to 1; constant before the first stop and after the last.</summary>
[Shared]
public sealed class Gradient
{
    /// <summary>By rising time.</summary>
    public GradientStop[] Stops = [];

    /// <summary>The colours at equal distances.</summary>
    public static Gradient Of(params Colour[] colours) =>
        new() { Stops = [.. colours.Select((colour, i) => new GradientStop(i / MathF.Max(1, colours.Length - 1), colour))] };

    public static Gradient Through(params (float Time, Colour Colour)[] stops) =>
        new() { Stops = [.. stops.Select(stop => new GradientStop(stop.Time, stop.Colour))] };

    /// <summary>A gradient without stops is white.</summary>
    public Colour Evaluate(float time)
    {
        if (Stops.Length == 0) return Colour.White;
        for (int i = 1; i < Stops.Length; i++)
        {
            var (from, to) = (Stops[i - 1], Stops[i]);
            if (time < to.Time) return Colour.Lerp(from.Colour, to.Colour, Maths.InverseLerp(from.Time, to.Time, time));
        }
        return Stops[^1].Colour;
    }
}
