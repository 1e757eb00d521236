namespace Engine;

/// <summary>Turns terms into the player's language. Whoever changes the language also tells the screens.</summary>
public static class Texts
{
    const string LanguageKey = "engine_language", AppNameTerm = "app.name";

    static readonly HashSet<string> missed = [];
    static TextTable table = new();

    /// <summary>The player's choice; before one, the system's language if it has texts.</summary>
    public static string Language { get; private set; } = LanguageNames.English;

    /// <summary>The languages that have texts.</summary>
    public static IReadOnlyList<string> Languages { get; private set; } = [];

    public static string AppName => Translate(AppNameTerm);

    public static bool Has(string term) => Find(term) is not null;

    /// <summary>The text of a term with its placeholders filled in, a counted thing in its <see cref="Plural"/>.</summary>
    public static string Format(string term, params ReadOnlySpan<object?> values) =>
        string.Format(Plural.Of(Language), Translate(term), values);

    /// <summary>English stands in for a missing translation. A term without any text gives the empty string, and a warning once.</summary>
    public static string Translate(string? term)
    {
        term ??= "";
        if (Find(term) is { } text) return text;
        if (missed.Add(term)) Log.Warning($"The term \"{term}\" has no text.");
        return "";
    }

    /// <summary>Takes one of <see cref="LanguageNames.All"/> and remembers it.</summary>
    public static void SetLanguage(string name)
    {
        if (!LanguageNames.All.Contains(name)) throw new ArgumentException($"There is no language \"{name}\".", nameof(name));
        Language = name;
        Preferences.SetString(LanguageKey, name);
        Preferences.Save();
    }

    internal static void Reset(string systemLanguageCode)
    {
        missed.Clear();
        table = Assets.Has<TextTable>(TextTable.Address) ? Assets.Load<TextTable>(TextTable.Address) : new TextTable();
        Languages = [.. LanguageNames.All.Where(table.Speaks)];

        string chosen = Preferences.GetString(LanguageKey), system = LanguageNames.Of(systemLanguageCode);
        Language = LanguageNames.All.Contains(chosen) ? chosen : Languages.Contains(system) ? system : LanguageNames.English;
    }

    static string? Find(string term) => table.Find(term, Language) ?? table.Find(term, LanguageNames.English);
}
