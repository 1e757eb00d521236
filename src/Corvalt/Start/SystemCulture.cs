using System.Globalization;

namespace Corvalt;

/// <summary>
/// The language and region of the player's desktop. On Linux the runtime would need libicu to know them, which is not installed everywhere;
/// so there it runs without, and they come from the environment.
/// </summary>
sealed class SystemCulture : CultureInfo
{
    static readonly string[] Variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    SystemCulture(string name) : base("")
    {
        Name = name;

        // Dates that old versions wrote in the region's own form are still read: only there does the month come first.
        if (!name.EndsWith("-US", StringComparison.Ordinal)) DateTimeFormat.ShortDatePattern = "dd.MM.yyyy";
    }

    public static CultureInfo Current => OperatingSystem.IsLinux()
        ? Of(Variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => value is { Length: > 0 }) ?? "")
        : CurrentUICulture;

    public override string Name { get; }
    public override string TwoLetterISOLanguageName => Name.Split('-')[0];
    public override string EnglishName => LanguageNames.Of(TwoLetterISOLanguageName);

    /// <param name="locale">Such as "ru_RU.UTF-8"; "C" and "POSIX" name no language.</param>
    public static CultureInfo Of(string locale) =>
        locale.Split('.', '@')[0].Replace('_', '-') is var name and not ("" or "C" or "POSIX") ? new SystemCulture(name) : InvariantCulture;
}
