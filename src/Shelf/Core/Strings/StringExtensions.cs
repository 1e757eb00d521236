/*
 * Converts names between snake_case, camelCase and TitleCase without regard to culture. Both
 * conversions from snake_case take their words from Words, and the title form only raises the
 * first letter of the camel form.
 */
namespace Game;

/// <summary>Between snake_case, camelCase and TitleCase.</summary>
public static class StringExtensions
{
    /// <summary>Each capital begins a word: "LevelXP" becomes "level_x_p".</summary>
    public static string ToSnakeCase(this string text) =>
        string.Concat(text.Select((c, i) => i > 0 && char.IsUpper(c) ? $"_{c}" : $"{c}")).ToLowerInvariant();

    public static string FromSnakeToCamel(this string text) =>
        string.Concat(Words(text).Select((word, i) => i == 0 ? word : StringUtils.FirstCharToUpper(word)));

    public static string FromSnakeToTitle(this string text) => StringUtils.FirstCharToUpper(text.FromSnakeToCamel());

    /// <summary>
    /// Dropping empty parts makes stray underscores harmless: "_level__up" gives "levelUp".
    /// </summary>
    static string[] Words(string text) => text.ToLowerInvariant().Split('_', StringSplitOptions.RemoveEmptyEntries);
}
