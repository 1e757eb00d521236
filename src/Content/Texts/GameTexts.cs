using System.Text.RegularExpressions;

namespace Content;

/// <summary>Every JSON file of this folder: one file per area of the game, and in it each term with all its languages.</summary>
public static partial class GameTexts
{
    public const string Folder = "Texts";

    // The files do not change while the program runs, so every engine of a test run shares one reading.
    static TextTable? table;

    public static void Register(Catalogue catalogue) => catalogue.Add(TextTable.Address, () => table ??= Read(), kept: true);

    static TextTable Read() =>
        ContentFiles.In(Folder).Aggregate(new TextTable(), (texts, file) => texts.Add(Typeset(ContentFiles.Read(file)), file));

    /// <summary>Apostrophes are curved. Russian lines neither end with a short word nor begin with a dash or a particle.</summary>
    internal static string Typeset(string texts) => BreakToAvoid().Replace(texts, "\u00A0").Replace('\'', '’');

    [GeneratedRegex(@"(?<=(?<!\p{IsCyrillic})(?!(же|ли|бы) )\p{IsCyrillic}{1,2}) (?=\S)"
        + @"|(?<=\p{IsCyrillic}) (?=—|(же|ли|бы)\P{IsCyrillic})")]
    private static partial Regex BreakToAvoid();
}
