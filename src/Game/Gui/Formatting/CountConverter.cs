using System.Text;

namespace Game;

/// <summary>Writes counts for the player, without garbage: in full up to 9999, then cut to four digits, as in "12.34k".</summary>
public static class CountConverter
{
    /// <summary>The prefix of multipliers and of counts of cards.</summary>
    public const string XPrefix = "X";

    const ulong CompactFrom = 10_000;

    static readonly (ulong Threshold, char Suffix)[] Suffixes =
        [(1_000_000_000_000_000, 'q'), (1_000_000_000_000, 't'), (1_000_000_000, 'b'), (1_000_000, 'm'), (1_000, 'k')];

    static readonly StringBuilder Shared = new(16);

    public static void SetConvertedValue(this Label label, long value, string prefix = "") =>
        label.SetText(GetConvertedValue(value, prefix));

    /// <summary>For where a string is needed, as by <see cref="RollingNumber.Writer"/>.</summary>
    public static string ToText(long value) => GetConvertedValue(value).ToString();

    /// <summary>The builder is shared: its text holds only until the next call.</summary>
    public static StringBuilder GetConvertedValue(long value, string prefix = "")
    {
        FormatCount(Shared, value, prefix);
        return Shared;
    }

    public static void FormatCount(StringBuilder builder, long value, string prefix = "")
    {
        builder.Clear().Append(prefix);
        if (value < 0) builder.Append('-');
        ulong size = (ulong)Int128.Abs(value);
        if (size < CompactFrom)
        {
            builder.Append(size);
            return;
        }

        int row = 0;
        while (Suffixes[row].Threshold > size) row++;
        var (threshold, suffix) = Suffixes[row];
        var (whole, rest) = Math.DivRem(size, threshold);
        builder.Append(whole).Append('.');
        for (int places = whole < 10 ? 3 : whole < 100 ? 2 : 1; places > 0; places--)
        {
            (ulong digit, rest) = Math.DivRem(rest * 10, threshold);
            builder.Append(digit);
        }
        builder.Append(suffix);
    }
}
