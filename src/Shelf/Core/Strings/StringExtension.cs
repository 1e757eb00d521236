/*
 * Cleans, searches, parses and shortens texts through extension methods that keep no state. The
 * character removers hand a null text back as null, and the parsers answer with their fallback.
 * PascalToSnakeCase leaves the work to ToSnakeCase in StringExtensions. GetShortNumberForm passes
 * each run of digits that LongNumber finds to Shorten and leaves the text between them as it was.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>Cleaning, searching, parsing and shortening texts.</summary>
public static partial class StringExtension
{
    const int ThousandDigits = 3, MillionDigits = 6;

    // Behind more digits than this a decimal says too little for its room.
    const int MostDigitsBeforeDecimal = 2;

    /// <summary>
    /// Four digits are the least that leave a whole part once three are dropped, so Shorten relies
    /// on this minimum. Grouped digits such as "1 234 567" have no such run and stay unchanged.
    /// </summary>
    [GeneratedRegex("[0-9]{4,}")]
    private static partial Regex LongNumber { get; }

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    public static string? RemoveChars(this string? text, char unwanted) => text?.Replace(unwanted.ToString(), "");
    public static string? RemoveCharsNewline(this string? text) => text.RemoveChars('\n');

    /// <summary>Spaces only.</summary>
    public static string? RemoveCharsWhiteSpace(this string? text) => text.RemoveChars(' ');

    /// <summary>Line feeds stay.</summary>
    public static string? RemoveCharsControl(this string? text) =>
        text is null ? null : string.Concat(text.Where(c => c is >= ' ' or '\n'));

    public static string PascalToSnakeCase(this string text) => text.ToSnakeCase();

    public static string ReplaceLastOccurrence(this string source, string find, string replace) =>
        source.LastIndexOf(find, StringComparison.Ordinal) is var at and >= 0 ? source.Remove(at, find.Length).Insert(at, replace) : source;

    /// <summary>
    /// No culture is given, so the current one decides which sign separates the decimals. Null or
    /// malformed text gives the fallback.
    /// </summary>
    public static float ParseFloat(this string? text, float fallback = 0) => float.TryParse(text, out float value) ? value : fallback;
    public static int ParseInt(this string? text, int fallback = 0) => int.TryParse(text, out int value) ? value : fallback;
    /// <summary>
    /// Numbers outside 0 to 65535, such as "-1" or "70000", give the fallback too.
    /// </summary>
    public static ushort ParseUShort(this string? text, ushort fallback = 0) => ushort.TryParse(text, out ushort value) ? value : fallback;

    /// <summary>
    /// Gives -1 when no character passes the test.
    /// </summary>
    public static int IndexOf(this string text, Predicate<char> test) => Array.FindIndex(text.ToCharArray(), test);
    public static int LastIndexOf(this string text, Predicate<char> test) => Array.FindLastIndex(text.ToCharArray(), test);

    /// <summary>Shortens each long number in the text without rounding: "Get 12399 coins" becomes "Get 12.3k coins".</summary>
    public static string GetShortNumberForm(this string text) => LongNumber.Replace(text, number => Shorten(number.Value));

    static string Shorten(string digits)
    {
        // Seven digits are the first to count as millions: "1234567" becomes "1.2M", while
        // "123456" becomes "123k".
        var (dropped, unit) = digits.Length > MillionDigits ? (MillionDigits, "M") : (ThousandDigits, "k");
        string whole = digits[..^dropped];
        char tenths = digits[^dropped];
        // A zero decimal is left out, so "12099" becomes "12k".
        return tenths != '0' && whole.Length <= MostDigitsBeforeDecimal ? $"{whole}.{tenths}{unit}" : whole + unit;
    }
}
