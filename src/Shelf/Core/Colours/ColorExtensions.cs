namespace Game;

/// <summary>Blends and gradients.</summary>
public static class ColorExtensions
{
    public static Colour Alpha(this Colour colour, float alpha) => colour.WithAlpha(alpha);

    /// <summary>The ratio is not clamped.</summary>
    public static Colour Interpolate(this Colour min, Colour max, float ratio) => Colour.Lerp(min, max, ratio);

    /// <summary>A new gradient of one colour; the one it is called on plays no part.</summary>
    public static Gradient Mono(this Gradient? _, Colour colour) => Gradient.Of(colour, colour);
}
