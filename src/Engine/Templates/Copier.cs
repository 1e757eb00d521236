/*
 * Walks the graph of values below a source, asking each type's CopyPlan whether to keep the
 * reference or which fields and items to copy. One map from source to copy lasts for the whole
 * walk and preserves sharing. TreeCopy fills it through Map before calling Fill.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Copies authored data deep, with its concrete kinds. Assets, shared records and scene objects are only referred to.</summary>
public sealed class Copier
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    internal Copier() { }

    public static T Copy<T>(T record) => (T)new Copier().Value(record)!;

    internal void Map(object source, object copy) => copies[source] = copy;

    internal void Fill(object source, object copy)
    {
        foreach (var field in CopyPlan.Of(source.GetType()).Fields) field.SetValue(copy, Value(field.GetValue(source)));
    }

    object? Value(object? source)
    {
        if (source is null or Delegate) return null;
        // Comes before Keeps: a live object mapped beforehand is replaced by its copy, while one
        // outside the tree stays shared.
        if (copies.TryGetValue(source, out var known)) return known;

        var plan = CopyPlan.Of(source.GetType());
        if (plan.Keeps) return source;
        if (source is Array array) return CopyArray(array);

        var copy = plan.HasConstructor ? Construct(source) : RuntimeHelpers.GetUninitializedObject(source.GetType());
        // Mapped before it is filled, so a record that refers back to itself finds this copy
        // instead of recursing forever.
        Map(source, copy);
        Fill(source, copy);
        if (source is IDictionary entries)
        {
            foreach (DictionaryEntry entry in entries) ((IDictionary)copy)[Key(entry.Key)] = Value(entry.Value);
        }
        else if (plan.Append is { } append)
        {
            var items = ((IEnumerable)source).Cast<object?>().Where(item => item is not Delegate);
            // A stack lists its items from the top.
            foreach (object? item in append.Name == "Push" ? items.Reverse() : items) append.Invoke(copy, [Value(item)]);
        }
        return copy;
    }

    /// <summary>
    /// Keys are not copied, only swapped when their copy is already known.
    /// </summary>
    object Key(object key) => copies.GetValueOrDefault(key, key);

    static object Construct(object source)
    {
        var type = source.GetType();
        // Carries the comparer over; without it a set that ignores case would become
        // case-sensitive.
        return type.GetProperty("Comparer") is { } comparer && type.GetConstructor([comparer.PropertyType]) is { } withComparer
            ? withComparer.Invoke([comparer.GetValue(source)])
            : Activator.CreateInstance(type, nonPublic: true)!;
    }

    Array CopyArray(Array source)
    {
        var copy = (Array)source.Clone();
        Map(source, copy);
        // The loop's single index fits one dimension only, so higher ranks keep the elements of
        // the shallow clone.
        if (copy.Rank > 1) return copy;
        for (int i = 0; i < copy.Length; i++) copy.SetValue(Value(source.GetValue(i)), i);
        return copy;
    }
}
