using System.Collections;
using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace Game;

/// <summary>
/// Reads a binary file of an old version. What is created follows from the type that the caller expects, never from the file:
/// its type names are only compared.
/// </summary>
sealed class LegacyReader
{
    /// <summary>Far more than any player had. A few bytes can claim an array of billions.</summary>
    const int MostValues = 1_000_000;

    readonly MigrationSerializationBinder binder = new();
    readonly Dictionary<string, Type> bound = [];
    long values;

    /// <exception cref="SerializationException">The file is damaged, or holds something else.</exception>
    public static T Read<T>(byte[] file)
    {
        try
        {
            return (T)new LegacyReader().Convert(NrbfDecoder.Decode(new MemoryStream(file)), typeof(T));
        }
        catch (Exception error) when (error is not SerializationException)
        {
            // Damage shows in many ways: an early end, a bad text, a missing member. To the caller they are all one thing.
            throw new SerializationException(error.Message, error);
        }
    }

    object Convert(object stored, Type expected) => stored switch
    {
        PrimitiveTypeRecord boxed => Convert(boxed.Value, expected),
        ArrayRecord array when IsList(expected) => ToList(array, array.Lengths[0], expected),
        ClassRecord record => FromClass(record, expected),
        _ when stored.GetType() == expected => stored,
        _ => throw Mismatch(expected, stored.GetType()),
    };

    object FromClass(ClassRecord record, Type expected)
    {
        var type = Bind(record);
        if (!type.IsAssignableTo(expected)) throw Mismatch(expected, type);
        if (type.IsEnum) return Enum.ToObject(type, record.GetRawValue("value__")!);
        if (IsList(type)) return ToList(record.GetArrayRecord("_items")!, record.GetInt32("_size"), type);

        object made = Activator.CreateInstance(expected)!;
        foreach (var member in StoredMember.AllOf(expected))
        {
            if (record.HasMember(member.Info.Name) && record.GetRawValue(member.Info.Name) is { } value)
                member.Set(made, Convert(value, member.Type));
        }
        return made;
    }

    IList ToList(ArrayRecord array, int count, Type listType)
    {
        values += array.Lengths[0];
        if (values > MostValues || count < 0 || count > array.Lengths[0] || array is not SZArrayRecord<SerializationRecord> entries)
            throw new SerializationException("Expected a list of records.");

        var list = (IList)Activator.CreateInstance(listType)!;
        foreach (var entry in entries.GetArray().Take(count).OfType<SerializationRecord>())
            list.Add(Convert(entry, listType.GenericTypeArguments[0]));
        return list;
    }

    Type Bind(ClassRecord record)
    {
        string name = record.TypeName.FullName;
        if (!bound.TryGetValue(name, out var type))
            bound[name] = type = binder.BindToType(record.TypeName.AssemblyName?.FullName ?? "", name);
        return type;
    }

    static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    static SerializationException Mismatch(Type expected, Type found) => new($"Expected {expected}, not {found}.");
}
