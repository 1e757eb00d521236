using Newtonsoft.Json;

namespace Engine;

/// <summary>The JSON of profile files: public fields and properties, read through the <c>[JsonConstructor]</c>.</summary>
public static class ProfileJson
{
    static readonly JsonSerializerSettings settings = new() { Converters = [new VectorConverter()] };

    public static string Write(object? value) => JsonConvert.SerializeObject(value, settings);

    /// <summary>The text <c>null</c> and a blank one give null.</summary>
    /// <exception cref="JsonException">The text is broken or holds something else.</exception>
    public static T? Read<T>(string text) => Read<T>(text, settings);

    internal static T? Read<T>(string text, JsonSerializerSettings rules)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(text, rules);
        }
        catch (Exception error) when (error is ArgumentException or OverflowException or FormatException or InvalidCastException)
        {
            // The library lets a few conversions fail in their own way; to whoever recovers a file they are all one thing.
            throw new JsonSerializationException(error.Message, error);
        }
    }
}
