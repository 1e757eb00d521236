using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace OrvennaGames.PlexaJson;

/// <summary>
/// JSON as the publisher's server speaks it: public fields under their own names, enumerations as numbers.
/// Whatever reads throws a <see cref="JsonException"/> for a text that is broken or holds something else.
/// </summary>
public static class JsonUtils
{
    static JsonConverter[] registered = [];
    static JsonSerializerOptions? compact, pretty;

    // Built on first use: most runs never need them, and start-up should not pay for them.
    static JsonSerializerOptions Compact => compact ??= Options(indented: false);
    static JsonSerializerOptions Pretty => pretty ??= Options(indented: true);

    /// <summary>Sets the formatters and resolvers of the whole process; they are asked in this order.</summary>
    public static void Register(params JsonConverter[] formatters)
    {
        registered = formatters;
        compact = pretty = null;
    }

    public static T? FromJsonString<T>(string json) => JsonSerializer.Deserialize<T>(json, Compact);
    public static byte[] GetJsonBytes<T>(T value) => JsonSerializer.SerializeToUtf8Bytes(value, Compact);
    public static string GetJsonString<T>(T value) => JsonSerializer.Serialize(value, Compact);
    public static string GetJsonStringPretty<T>(T value) => JsonSerializer.Serialize(value, Pretty);

    public static void SavePref<T>(string key, T value) => Preferences.SetString(key, GetJsonString(value));
    public static T? LoadPref<T>(string key) => Preferences.Has(key) ? FromJsonString<T>(Preferences.GetString(key)) : default;

    public static T? LoadResource<T>(string path) =>
        Assets.Has<TextAsset>(path) ? FromJsonString<T>(Assets.Load<TextAsset>(path).Text) : default;

    /// <summary>Every text under the folder, in the order of the catalogue.</summary>
    public static List<T?> LoadResources<T>(string path)
    {
        string folder = path.Length == 0 ? "" : path.TrimEnd('/') + "/";
        return [.. Assets.Catalogue.Entries
            .Where(entry => entry.Type == typeof(TextAsset) && entry.Address.StartsWith(folder, StringComparison.Ordinal))
            .Select(entry => LoadResource<T>(entry.Address))];
    }

    /// <summary>No remote source is read, so this is always the default.</summary>
    public static T? FromNimbra<T>(string name) => default;

    public static T? FromNimbraOrPrefs<T>(string name) => LoadPref<T>(name);
    public static T? FromNimbraOrConfig<T>(string name, string folder) => LoadResource<T>($"{folder}/{name}");

    /// <summary>The text as a JSON literal of printable ASCII.</summary>
    public static string SerializeString(string? text)
    {
        var literal = new StringBuilder("\"");
        foreach (char unit in text ?? "")
        {
            literal.Append(unit switch
            {
                '\b' => @"\b",
                '\t' => @"\t",
                '\n' => @"\n",
                '\f' => @"\f",
                '\r' => @"\r",
                '"' or '\\' => $@"\{unit}",
                >= ' ' and <= '~' => $"{unit}",
                _ => $@"\u{(int)unit:x4}",
            });
        }
        return literal.Append('"').ToString();
    }

    static JsonSerializerOptions Options(bool indented)
    {
        var options = new JsonSerializerOptions
        {
            IncludeFields = true,
            IgnoreReadOnlyProperties = true,
            WriteIndented = indented,
            // The default escapes what would trouble a web page, such as the plus of "@launch+2d".
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        };
        foreach (var formatter in registered) options.Converters.Add(formatter);
        return options;
    }
}
