using Newtonsoft.Json;

namespace Engine;

/// <summary>The JSON of saved battles: public fields only, and none that is null.</summary>
public static class CompactJson
{
    static readonly FieldJson json = new(nullAsEmpty: false);

    public static string Write(object? value) => json.Write(value);

    /// <summary>An empty text reads as none.</summary>
    /// <exception cref="JsonException">The text is broken or holds something else.</exception>
    public static T? Read<T>(string? text) => string.IsNullOrWhiteSpace(text) ? default : json.Read<T>(text);
}
