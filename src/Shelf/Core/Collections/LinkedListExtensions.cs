using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Lets a linked list be used in the words of a list.</summary>
public static class LinkedListExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this LinkedList<T>? list) => list is not { Count: > 0 };

    public static void AddRangeAsLast<T>(this LinkedList<T> list, IEnumerable<T> items)
    {
        foreach (var item in items) list.AddLast(item);
    }
}
