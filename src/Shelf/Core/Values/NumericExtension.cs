namespace Game;

/// <summary>Small questions about numbers.</summary>
public static class NumericExtension
{
    /// <summary>Drops the decimals behind that many places, without rounding.</summary>
    public static float Cut(this float value, int places) => MathF.Truncate(value * float.Exp10(places)) / float.Exp10(places);

    public static bool IsEven(this int value) => int.IsEvenInteger(value);
    public static bool IsOdd(this int value) => int.IsOddInteger(value);

    /// <summary>For whatever has an order, such as dates; <see cref="Maths.Clamp"/> takes numbers only.</summary>
    public static T Clamp<T>(this T value, T min, T max) where T : IComparable<T> =>
        value.CompareTo(min) < 0 ? min : value.CompareTo(max) <= 0 ? value : max;
}
