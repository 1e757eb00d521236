using System.Text;

namespace Game;

/// <summary>Writes counts for the player, without garbage: in full up to 9999, then cut to three digits at most, as in "12.3k".</summary>
public static class CountConverter
{
    /// <summary>The prefix of multipliers and of counts of things.</summary>
    public const string XPrefix = "×";

    const ulong CompactFrom = 10_000;

    static readonly (ulong Threshold, string Term)[] Units =
    [
        (1_000_000_000_000_000, "count.quadrillion"), (1_000_000_000_000, "count.trillion"), (1_000_000_000, "count.billion"),
        (1_000_000, "count.million"), (1_000, "count.thousand"),
    ];

    static readonly StringBuilder Shared = new(16);

    public static void SetConvertedValue(this Label label, long value, string prefix = "") =>
        label.SetText(GetConvertedValue(value, prefix));

    /// <summary>For where a string is needed, as by <see cref="RollingNumber.Writer"/>.</summary>
    public static string ToText(long value) => GetConvertedValue(value).ToString();

    /// <summary>For a multiplier that need not be whole.</summary>
    public static string Times(float factor) =>
        $"{XPrefix}{factor.ToString("0.##", Decimals.Format)}";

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
        while (Units[row].Threshold > size) row++;
        var (threshold, term) = Units[row];
        ulong whole = size / threshold, tenth = size / (threshold / 10) % 10;
        builder.Append(whole);
        if (whole < 100 && tenth > 0) builder.Append(Decimals.Format.NumberDecimalSeparator).Append(tenth);
        builder.Append(Texts.Translate(term));
    }
}
