/*
 * Formats whole numbers, raises first letters and draws random passwords.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Security.Cryptography;

namespace Game;

/// <summary>Grouped digits, capitals and passwords.</summary>
public static class StringUtils
{
    const string PasswordLetters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ1234567890";

    /// <summary>
    /// Only the group separator differs from the culture-independent defaults, so the player's
    /// language does not change the result.
    /// </summary>
    static readonly NumberFormatInfo spaced = new() { NumberGroupSeparator = " " };

    /// <summary>Such as "1 234 567".</summary>
    public static string ToDelimiterString(int value) => value.ToString("#,0", spaced);

    /// <summary>
    /// Null and empty return early, because text[0] needs a character.
    /// </summary>
    [return: NotNullIfNotNull(nameof(text))]
    public static string? FirstCharToUpper(string? text) => text.IsNullOrEmpty() ? text : char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>
    /// A negative length counts as zero, since GetString would throw on it.
    /// </summary>
    public static string CreatePassword(int length) => RandomNumberGenerator.GetString(PasswordLetters, Math.Max(0, length));
}
