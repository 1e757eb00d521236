/*
 * Turns objects of one class into JSON objects and back by means of a table of keys. A subclass
 * fills the table through Key, and each call stores how one property is read and written. Writing
 * walks the table in order, while reading follows the text and looks each key up. Values go back
 * to JsonSerializer with the same options, so a nested type finds its own registered converter.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace OrvennaGames.PlexaJson;

/// <summary>The JSON form of one type. The serialiser deals with null itself, in both directions.</summary>
public abstract class JsonFormatter<T> : JsonConverter<T> where T : class
{
    public sealed override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        Serialize(writer, value, options);

    public sealed override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        Deserialize(ref reader, options);

    protected abstract void Serialize(Utf8JsonWriter writer, T value, JsonSerializerOptions resolver);
    protected abstract T Deserialize(ref Utf8JsonReader reader, JsonSerializerOptions resolver);
}

/// <summary>A JSON object with fixed keys. Unknown keys are skipped; of a key that comes twice the last value holds.</summary>
public abstract class ObjectFormatter<T> : JsonFormatter<T> where T : class, new()
{
    readonly List<Member> members = [];

    /// <summary>
    /// A delegate of its own, because Action cannot pass the reader by reference, and the caller's
    /// reader has to move on.
    /// </summary>
    delegate void MemberReader(ref Utf8JsonReader reader, T target, JsonSerializerOptions resolver);

    /// <summary>
    /// Both delegates hide the property's type, so that properties of different types fit into one
    /// list.
    /// </summary>
    sealed record Member(JsonEncodedText Key, Action<Utf8JsonWriter, T, JsonSerializerOptions> Write, MemberReader Read);

    /// <summary>Keys are written in the order of these calls.</summary>
    protected void Key<TValue>(string key, Func<T, TValue?> get, Action<T, TValue?> set) => members.Add(new Member(
        JsonEncodedText.Encode(key),
        (writer, source, resolver) => JsonSerializer.Serialize(writer, get(source), resolver),
        (ref reader, target, resolver) => set(target, JsonSerializer.Deserialize<TValue>(ref reader, resolver))));

    protected sealed override void Serialize(Utf8JsonWriter writer, T value, JsonSerializerOptions resolver)
    {
        writer.WriteStartObject();
        foreach (var member in members)
        {
            writer.WritePropertyName(member.Key);
            member.Write(writer, value, resolver);
        }
        writer.WriteEndObject();
    }

    protected sealed override T Deserialize(ref Utf8JsonReader reader, JsonSerializerOptions resolver)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException($"{typeof(T).Name}: expected an object, found {reader.TokenType}.");

        var value = new T();
        // Ends on the closing brace, where a converter must leave the reader. Each pass uses up
        // one key and its whole value.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            string key = reader.GetString()!;
            reader.Read();
            // Keys must match in case as well: with only "status" in the table,
            // {"status":200,"Status":500} leaves 200. A property whose key is absent keeps what
            // the constructor gave it.
            if (members.Find(member => member.Key.Value == key) is { } known) known.Read(ref reader, value, resolver);
            else reader.Skip();
        }
        return value;
    }
}
