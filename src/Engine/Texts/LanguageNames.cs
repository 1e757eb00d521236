namespace Engine;

/// <summary>The languages that a text can have, spelt as the preferences and the game's settings store them.</summary>
public static class LanguageNames
{
    public const string English = "English", Russian = "Russian";

    static readonly OrderedDictionary<string, string> byCode = new()
    {
        ["en"] = English,
        ["ru"] = Russian,
        ["de"] = "Germain",
        ["pt"] = "Portuguese",
        ["es"] = "Spain",
        ["fr"] = "France",
        ["it"] = "Italian",
        ["pl"] = "Polish",
        ["ko"] = "Korean",
        ["ja"] = "Japan",
        ["zh"] = "Chinese",
        ["hi"] = "Hindi",
        ["id"] = "Indonesian",
        ["tr"] = "Turkish",
    };

    public static IReadOnlyList<string> All => byCode.Values;

    /// <summary>From a two-letter code; English for any other language.</summary>
    public static string Of(string code) => byCode.GetValueOrDefault(code, English);
}
