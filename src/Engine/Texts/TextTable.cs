namespace Engine;

/// <summary>The texts of all terms in all languages. The engine looks for it in the catalogue under <see cref="Address"/>.</summary>
[Shared]
public sealed class TextTable
{
    public const string Address = "texts";

    readonly Dictionary<string, Dictionary<string, string>> terms = [];

    public IEnumerable<string> Terms => terms.Keys;

    /// <summary>Takes a file of <c>{ "term": { "English": "...", "Russian": "..." } }</c>. A known term keeps its texts.</summary>
    public TextTable Add(string json, string file)
    {
        foreach (var (term, texts) in ConfigJson.Read<Dictionary<string, Dictionary<string, string>?>>(json, file))
        {
            if (texts is null) throw new ContentException($"{file}, \"{term}\": expected its texts by language, found null.");
            if (texts.Keys.FirstOrDefault(name => !LanguageNames.All.Contains(name)) is { } unknown)
                throw new ContentException(
                    $"{file}, \"{term}\": expected a language ({string.Join(", ", LanguageNames.All)}), found \"{unknown}\".");
            terms.TryAdd(term, texts);
        }
        return this;
    }

    public string? Find(string term, string language) => terms.GetValueOrDefault(term)?.GetValueOrDefault(language);

    public bool Speaks(string language) => terms.Values.Any(texts => texts.ContainsKey(language));
}
