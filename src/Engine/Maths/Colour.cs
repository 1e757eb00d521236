/*
 * Carries a colour as four floats and blends or multiplies all four, alpha included, by a round
 * trip through Vector4. Nothing is clamped on the way, so channels may leave 0 to 1 until ToBytes
 * brings them back.
 */
using System.Globalization;

namespace Engine;

/// <summary>Four floats from 0 to 1, not premultiplied.</summary>
public record struct Colour(float R, float G, float B, float A = 1)
{
    public static Colour White => new(1, 1, 1);
    public static Colour Black => new(0, 0, 0);
    /// <summary>
    /// The default skips the constructor, so A is 0 here and not 1.
    /// </summary>
    public static Colour Clear => default;

    public readonly Vector4 AsVector() => new(R, G, B, A);

    /// <summary>From 0xRRGGBB.</summary>
    public static Colour Hex(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>Not clamped, so that an ease can overshoot.</summary>
    public static Colour Lerp(Colour from, Colour to, float t) => From(Vector4.Lerp(from.AsVector(), to.AsVector(), t));

    public static Colour operator *(Colour a, Colour b) => From(a.AsVector() * b.AsVector());

    public readonly Colour WithAlpha(float alpha) => this with { A = alpha };

    public readonly (byte R, byte G, byte B, byte A) ToBytes() => (Byte(R), Byte(G), Byte(B), Byte(A));

    internal static Colour From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>From "#RRGGBB" or "#RRGGBBAA"; none for any other text.</summary>
    internal static Colour? Parse(ReadOnlySpan<char> text)
    {
        if (text is not ['#', .. { Length: 6 or 8 } digits]) return null;
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out uint value)) return null;
        // "#FF000080" reads as 0xFF000080: the shift drops the last byte and leaves red, and 0x80
        // gives an alpha of 128 / 255, about 0.5.
        return digits.Length == 6 ? Hex(value) : Hex(value >> 8, (value & 255) / 255f);
    }

    /// <summary>
    /// Clamps first, as an overshot 1.1 would give 280.5, too much for a byte.
    /// </summary>
    static byte Byte(float channel) => (byte)MathF.Round(Maths.Clamp01(channel) * 255);
}
