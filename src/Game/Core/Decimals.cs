using System.Globalization;

namespace Game;

/// <summary>Writes decimals as the player's language does.</summary>
public static class Decimals
{
    const string PointTerm = "count.point";

    static NumberFormatInfo format = new();

    /// <summary>For every number that the player reads, if it need not be whole.</summary>
    public static NumberFormatInfo Format
    {
        get
        {
            string point = Texts.Has(PointTerm) ? Texts.Translate(PointTerm) : ".";
            return format.NumberDecimalSeparator == point ? format : format = new() { NumberDecimalSeparator = point };
        }
    }
}
