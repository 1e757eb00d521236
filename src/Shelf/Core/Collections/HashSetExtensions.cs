using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Lets a set be used in the words of a list.</summary>
public static class HashSetExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this HashSet<T>? set) => set is not { Count: > 0 };
    public static void AddIfNotContains<T>(this HashSet<T> set, T item) => set.Add(item);
    public static void AddRange<T>(this HashSet<T> set, IEnumerable<T> items) => set.UnionWith(items);
    public static void AddRangeIfNotContains<T>(this HashSet<T> set, IEnumerable<T> items) => set.UnionWith(items);

    /// <summary>Walks the set; the default for an index outside it.</summary>
    public static T? ItemAtIndexLinear<T>(this HashSet<T>? set, int index) => set is null ? default : set.ElementAtOrDefault(index);
}
