using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.Serialization;

namespace Engine;

/// <summary>
/// Reads members of enumerations by name. Those that files call otherwise say so in an <see cref="EnumMemberAttribute"/>.
/// </summary>
public static class MemberNames
{
    static readonly ConcurrentDictionary<(Type Type, string Name), object?> byFileName = [];

    /// <summary>Like the library, it also takes numbers and lists of names.</summary>
    public static bool TryParse(Type type, string name, [NotNullWhen(true)] out object? member)
    {
        if (!Enum.TryParse(type, name, out member)) member = byFileName.GetOrAdd((type, name), static key => Find(key.Type, key.Name));
        return member is not null;
    }

    static object? Find(Type type, string name) => Array.Find(
        type.GetFields(BindingFlags.Public | BindingFlags.Static),
        field => field.GetCustomAttribute<EnumMemberAttribute>()?.Value == name)?.GetValue(null);
}
