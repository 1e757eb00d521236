using Newtonsoft.Json;

namespace Engine;

/// <summary>The JSON of records in the preferences: public fields only, a missing string or list written as an empty one.</summary>
public static class RecordJson
{
    static readonly FieldJson json = new(nullAsEmpty: true);

    public static string Write(object record) => json.Write(record);

    /// <exception cref="JsonException">The text is broken or is no object.</exception>
    public static T Read<T>(string text) =>
        text.AsSpan().TrimStart().StartsWith('{') ? json.Read<T>(text)! : throw new JsonSerializationException("Expected a JSON object.");
}
