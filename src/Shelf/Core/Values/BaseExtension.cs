using System.Reflection;

namespace Game;

/// <summary>Versions and enumerations.</summary>
public static class BaseExtension
{
    public static Version ToVersion(this string text) => Version.Parse(text);

    /// <summary>In the order of declaration; <see cref="Enum.GetValues{T}"/> sorts by value.</summary>
    public static T[] GetEnumValues<T>() where T : struct, Enum =>
    [
        .. typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static)
            .OrderBy(member => member.MetadataToken).Select(member => (T)member.GetValue(null)!),
    ];
}
