namespace Content;

/// <summary>Every JSON file of this folder: one file per area of the game, and in it each term with all its languages.</summary>
public static class GameTexts
{
    public const string Folder = "Texts";

    // The files do not change while the program runs, so every engine of a test run shares one reading.
    static TextTable? table;

    public static void Register(Catalogue catalogue) => catalogue.Add(TextTable.Address, () => table ??= Read(), kept: true);

    static TextTable Read() =>
        ContentFiles.In(Folder).Aggregate(new TextTable(), (texts, file) => texts.Add(ContentFiles.Read(file), file));
}
