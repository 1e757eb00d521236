/*
 * Walks the JSON tokens of one file and builds the object that a given type asks for. Read is the
 * hub: it hands single values to ConfigValues, strings in place of objects to Assets, and the rest
 * to the methods for arrays, collections, dictionaries and records, which call Read again for what
 * they contain. Records get their members from RecordShape and, where a kind is named, their class
 * from Kinds. Whatever does not fit ends in a ContentException that gives file, line and path.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>Turns the tokens of one file into records and collections, and says where they do not fit.</summary>
sealed class ConfigReader(string file)
{
    internal const string Kind = "kind";

    const int LongestQuote = 60;

    public object? Read(JToken token, Type type, bool mayBeNull)
    {
        var optional = Nullable.GetUnderlyingType(type);
        // A null that is not allowed here falls through and is refused below as a mismatch, like
        // any other wrong token.
        if (token.Type == JTokenType.Null && (optional is not null || (mayBeNull && !type.IsValueType))) return null;
        type = optional ?? type;

        if (ConfigValues.FormOf(type) is { } form && !(form.OrRecord && token is JObject))
            return form.Read(token) ?? throw Mismatch(token, form.Expected);
        // A string at the top of the file has no parent and is not taken as an address, so it ends
        // as a mismatch.
        if (token is JValue { Value: string address } && !type.IsValueType && token.Parent is not null) return Shared(token, address, type);
        if (type.IsArray) return ReadArray(token, type.GetElementType()!);
        if (!type.IsGenericType || !type.IsAssignableTo(typeof(IEnumerable))) return ReadRecord(token, type);
        return type.GenericTypeArguments is [var key, var value] ? ReadDictionary(token, type, key, value) : ReadCollection(token, type);
    }

    object Shared(JToken token, string address, Type type)
    {
        try
        {
            return Assets.Load(address, type);
        }
        catch (ContentException error)
        {
            // Wrapped again so that the message names the place of the reference as well as the
            // trouble in the asset.
            throw new ContentException($"{Place(token)}: {error.Message}", error);
        }
    }

    Array ReadArray(JToken token, Type item)
    {
        if (token is not JArray items) throw Mismatch(token, "a list");
        var array = Array.CreateInstance(item, items.Count);
        for (int i = 0; i < items.Count; i++) array.SetValue(Read(items[i], item, mayBeNull: true), i);
        return array;
    }

    object? ReadCollection(JToken token, Type type)
    {
        var item = type.GenericTypeArguments[0];
        // An interface gets a List; a concrete type needs a constructor that takes the items, as
        // HashSet has.
        return Activator.CreateInstance(type.IsInterface ? typeof(List<>).MakeGenericType(item) : type, [ReadArray(token, item)]);
    }

    IDictionary ReadDictionary(JToken token, Type type, Type keyType, Type valueType)
    {
        if (token is not JObject entries || ConfigValues.FormOf(keyType) is not { } form) throw Mismatch(token, "an object");
        var concrete = type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(keyType, valueType) : type;
        var dictionary = (IDictionary)Activator.CreateInstance(concrete)!;
        foreach (var entry in entries.Properties())
        {
            // Keys are always text in JSON, so one that does not fit as text is tried as a whole
            // number: "3" becomes 3 for an int key.
            object key = form.Read(entry.Name) ?? (long.TryParse(entry.Name, out long number) ? form.Read(number) : null)
                ?? throw Error(entry, $"as key {form.Expected}", $"\"{entry.Name}\"");
            // Different spellings can give the same key, such as "1" and "01" for an int, which
            // the parser does not see as duplicates.
            if (dictionary.Contains(key)) throw Error(entry, "each key once", $"{key} again");
            dictionary[key] = Read(entry.Value, valueType, mayBeNull: true);
        }
        return dictionary;
    }

    object ReadRecord(JToken token, Type declared)
    {
        if (token is not JObject entries) throw Mismatch(token, $"an object ({declared.Name})");
        // An abstract type or interface must name its kind. A concrete one may, unless it has a
        // member of that name itself, which is then read as plain data.
        bool picksKind = declared.IsAbstract || (entries.ContainsKey(Kind) && !RecordShape.Of(declared).Members.ContainsKey(Kind));
        var type = picksKind ? KindOf(entries, declared) : declared;
        var shape = RecordShape.Of(type);

        // Holds only what the data names, so that absent members keep their defaults.
        Dictionary<string, object?> values = [];
        foreach (var entry in entries.Properties().Where(entry => !picksKind || entry.Name != Kind))
        {
            if (!shape.Members.TryGetValue(entry.Name, out var member))
                throw Error(entry, $"a field of {type.Name} ({string.Join(", ", shape.Members.Keys)})", $"\"{entry.Name}\"");
            // Fills in the tokens themselves, so it has to run before they are read.
            if (member.IsStepwise) StepwiseAttribute.Complete(entry.Value);
            values[entry.Name] = Read(entry.Value, member.Type, member.MayBeNull);
        }
        if (shape.Members.Values.FirstOrDefault(member => member.IsRequired && !values.ContainsKey(member.Name)) is { } missing)
            throw Error(token, $"the field \"{missing.Name}\" of {type.Name}", "none");

        try
        {
            // Reflection wraps what a constructor or setter throws; the innermost message is the
            // one that tells the author which value was refused.
            return shape.Create(values);
        }
        catch (System.Reflection.TargetInvocationException refusal)
        {
            throw Error(token, $"values that {type.Name} accepts", refusal.GetBaseException().Message.ReplaceLineEndings(" "));
        }
    }

    Type KindOf(JObject entries, Type declared)
    {
        var kind = entries[Kind];
        // Find also gives nothing when several classes share the name, so an ambiguous kind is
        // refused like an unknown one.
        if (kind is JValue { Value: string name } && Kinds.Find(declared, name) is { } type) return type;
        string choices = string.Join(", ", Kinds.Of(declared).Select(choice => choice.Name).Order());
        string expected = $"a \"{Kind}\" that names one {declared.Name} ({choices})";
        throw kind is null ? Error(entries, expected, "none") : Mismatch(kind, expected);
    }

    ContentException Mismatch(JToken token, string expected)
    {
        string quote = token.ToString(Formatting.None);
        // A token of 75 characters is quoted by its first 60 and three dots, which keeps the error
        // to a readable line.
        return Error(token, expected, quote.Length > LongestQuote ? $"{quote[..LongestQuote]}..." : quote);
    }

    ContentException Error(JToken token, string expected, string found) => new($"{Place(token)}: expected {expected}, found {found}.");

    string Place(JToken token) => $"{file}, line {((IJsonLineInfo)token).LineNumber}, {(token.Path.Length > 0 ? token.Path : "top")}";
}
