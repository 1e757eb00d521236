using System.Buffers;
using System.Globalization;
using System.Runtime.Serialization;
using System.Text;
using Newtonsoft.Json;

namespace Engine;

/// <summary>The JSON of profile files: public fields and properties, and no null where none is declared.</summary>
public static class ProfileJson
{
    static readonly ProfileMembers members = new();
    static readonly JsonSerializerSettings settings = new() { ContractResolver = members, Converters = [new VectorConverter()] };

    /// <summary>Kept for the next text: a battle's is long, and is written after every card.</summary>
    [ThreadStatic] static StringBuilder? buffer;

    public static string Write(object? value) => Fill(value).ToString();

    /// <summary>The same text as a file holds it.</summary>
    public static byte[] Encode(object? value)
    {
        var text = Fill(value);
        char[] characters = ArrayPool<char>.Shared.Rent(text.Length);
        text.CopyTo(0, characters, text.Length);
        byte[] content = Encoding.UTF8.GetBytes(characters, 0, text.Length);
        ArrayPool<char>.Shared.Return(characters);
        return content;
    }

    /// <summary>The text <c>null</c> and a blank one give null.</summary>
    /// <exception cref="JsonException">The text is broken or holds something else.</exception>
    public static T? Read<T>(string text) => Read<T>(text, settings);

    /// <summary>As <see cref="Read{T}(string)"/>, but an object with only unknown keys is refused as somebody else's file.</summary>
    public static object? ReadFile(string text, Type type) =>
        Read(text, type, settings) is not { } value ? null
        : members.IsForeign(text, type) ? throw new JsonSerializationException($"Expected a key of {type.Name}.")
        : value;

    internal static object? Read(string text, Type type) => Read(text, type, settings);

    internal static T? Read<T>(string text, JsonSerializerSettings rules) => Read(text, typeof(T), rules) is T value ? value : default;

    static StringBuilder Fill(object? value)
    {
        var text = (buffer ??= new()).Clear();
        using var writer = new JsonTextWriter(new StringWriter(text, CultureInfo.InvariantCulture));
        JsonSerializer.CreateDefault(settings).Serialize(writer, value);
        return text;
    }

    static object? Read(string text, Type type, JsonSerializerSettings rules)
    {
        // The library skips zeros as it does blanks. But the game writes none: where a power cut has left some, something is missing.
        if (text.Contains('\0')) throw new JsonSerializationException("Expected no zeros.");

        try
        {
            using var reader = new KeyedReader(text);
            var serializer = JsonSerializer.CreateDefault(rules);
            serializer.CheckAdditionalContent = true;
#pragma warning disable SYSLIB0050 // Only this reaches the library's callbacks.
            serializer.Context = new(StreamingContextStates.Other, reader);
#pragma warning restore SYSLIB0050
            return serializer.Deserialize(reader, type);
        }
        catch (Exception error) when (error is ArgumentException or OverflowException or FormatException or InvalidCastException)
        {
            // The library lets a few conversions fail in their own way; to whoever recovers a file they are all one thing.
            throw new JsonSerializationException(error.Message, error);
        }
    }
}
