/*
 * Turns the program's arguments into a PlayOptions record. Answer comes first and gives the text
 * for a help or version request, wherever that stands among the arguments; Read is for the case
 * where it gives null. Read takes the arguments as pairs of name and value, finds the name in the
 * Options table and lets that row's function put the value into a copy of the record.
 */
using System.Globalization;

namespace Corvalt;

/// <summary>Reads the options. One table makes the help, the complaints and the values, so they cannot drift apart.</summary>
public static class CommandLine
{
    const string HelpOption = "--help", VersionOption = "--version";

    /// <param name="Read">Gives none for a value that is not as expected.</param>
    sealed record Option(string Name, string Value, string Purpose, string Expected, Func<PlayOptions, string, PlayOptions?> Read);

    /// <summary>
    /// Has to stand above Options: static fields are set in the order of the text, and a row there
    /// builds its purpose from this one.
    /// </summary>
    static readonly string Qualities = string.Join(" or ", Enum.GetNames<Quality>()).ToLowerInvariant();

    static readonly Option[] Options =
    [
        new("--data", "DIR", "where the player's files live", "a folder",
            (options, text) => options with { DataFolder = Path.GetFullPath(text) }),
        new("--seconds", "N", "quit after that long, with exit code 0 only if nothing failed", "a number above 0",
            (options, text) => ReadSeconds(text) is { } seconds ? options with { Seconds = seconds } : null),
        new("--shot", "FILE", "write a PNG picture of the last frame", "a file",
            (options, text) => options with { Shot = Path.GetFullPath(text) }),
        new("--size", "WxH", $"the window's size; else {Write(WindowSize.Usual)}, fitted to the monitor",
            $"a size from {Write(WindowSize.Least)} to {Write(WindowSize.Most)}",
            (options, text) => ReadSize(text) is { } size ? options with { Size = size } : null),
        new("--quality", "Q", $"how much the 3D picture may cost: {Qualities}", Qualities,
            (options, text) => ReadQuality(text) is { } quality ? options with { Quality = quality } : null),
    ];

    static string Help => string.Join(Environment.NewLine,
    [
        $"Usage: {GameWindow.Title} [options]",
        .. Options.Select(option => HelpLine($"{option.Name} {option.Value}", option.Purpose)),
        HelpLine(HelpOption, "show this list"),
        HelpLine(VersionOption, "show the version"),
    ]);

    /// <returns>None if the game shall start.</returns>
    public static string? Answer(string[] args) =>
        args.Contains(HelpOption) || args.Contains("-h") ? Help
        : args.Contains(VersionOption) ? $"{GameWindow.Title} {App.Version}"
        : null;

    /// <exception cref="HostException">An option is unknown, or its value is missing or wrong.</exception>
    public static PlayOptions Read(IReadOnlyList<string> args)
    {
        // Each option replaces its default here, so of an option given twice the later value wins.
        var options = new PlayOptions();
        for (int i = 0; i < args.Count; i += 2)
        {
            string name = args[i];
            var option = Array.Find(Options, known => known.Name == name) ?? throw new HostException(
                $"Option \"{name}\": expected {string.Join(", ", Options.Select(known => known.Name))} or {HelpOption}.");

            // A name at the very end has no partner, and counts as one with an empty value.
            string value = args.ElementAtOrDefault(i + 1) ?? "";
            // So "--shot --size 800x600" is a complaint about --shot, not a picture named
            // "--size".
            if (string.IsNullOrWhiteSpace(value) || value.StartsWith("--", StringComparison.Ordinal))
                throw new HostException($"Option {name}: expected {option.Expected}, found nothing.");

            options = option.Read(options, value)
                ?? throw new HostException($"Option {name}: expected {option.Expected}, found \"{value}\".");
        }
        return options;
    }

    /// <summary>
    /// Takes "2.5" and "1e3" whatever the system's language. The upper limit keeps out infinity,
    /// and NaN fails both comparisons.
    /// </summary>
    static double? ReadSeconds(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double seconds) && seconds is > 0 and <= double.MaxValue
            ? seconds
            : null;

    static (int, int)? ReadSize(string text) =>
        text.Split('x', 'X') is [var first, var second] && int.TryParse(first, out int width) && int.TryParse(second, out int height)
        && WindowSize.IsAllowed(width, height)
            ? (width, height)
            : null;

    /// <summary>
    /// Enum.TryParse would also take numbers and lists with commas, so only letters get that far.
    /// </summary>
    static Quality? ReadQuality(string text) =>
        text.All(char.IsLetter) && Enum.TryParse(text, ignoreCase: true, out Quality quality) ? quality : null;

    static string Write((int Width, int Height) size) => $"{size.Width}x{size.Height}";

    /// <summary>
    /// Pads to 14 characters: "--size WxH" has 10 and gets 4 spaces. A longer one is not cut, but
    /// loses the gap.
    /// </summary>
    static string HelpLine(string option, string purpose) => $"  {option,-14}{purpose}";
}
