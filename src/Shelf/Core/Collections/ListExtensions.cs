using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Reading a list without minding its ends, and taking from it.</summary>
public static partial class ListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyList<T>? list) => list is not { Count: > 0 };

    /// <summary>The default for an index outside the list.</summary>
    public static T? At<T>(this IReadOnlyList<T> list, int index) => list.InRange(index) ? list[index] : default;

    /// <summary>The first element after the last one, and for a value that the list does not hold.</summary>
    public static T NextOrFirstAfterElement<T>(this IList<T> list, T value)
    {
        int next = list.IndexOf(value) + 1;
        return list[next < list.Count ? next : 0];
    }

    public static void AddUnique<T>(this IList<T> list, T element) => list.AddExclusive(element);

    public static void Enqueue<T>(this IList<T> list, T item) => list.Add(item);
    public static T Dequeue<T>(this IList<T> list) => list.RemoveAndGetFirst();
    public static T Peek<T>(this IList<T> list) => list[0];

    public static T RemoveAndGetFirst<T>(this IList<T> list) => list.RemoveAndGetAt(0);
    public static T RemoveAndGetLast<T>(this IList<T> list) => list.RemoveAndGetAt(list.Count - 1);

    public static T RemoveAndGetAt<T>(this IList<T> list, int index)
    {
        var element = list[index];
        list.RemoveAt(index);
        return element;
    }

    public static string ToJoinedString<T>(this IEnumerable<T> list, string separator) => string.Join(separator, list);

    /// <summary>The prefix with each number, both ends included: item1, item2, item3.</summary>
    public static List<string> GenerateList(string prefix, int from, int to) =>
        new List<string>().InitWith(i => $"{prefix}{from + i}", to - from + 1);

    public static List<KeyValuePair<TKey, TValue>> ToKeyValuePairList<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary) =>
        [.. dictionary];
}
