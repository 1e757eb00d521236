namespace Game;

/// <summary>Makes one dictionary of several.</summary>
public static class MergeUtils
{
    /// <summary>Where they share a key, the last one wins.</summary>
    public static Dictionary<TKey, TValue> Merge<TKey, TValue>(params IReadOnlyDictionary<TKey, TValue>[] dictionaries) where TKey : notnull
    {
        Dictionary<TKey, TValue> merged = [];
        foreach (var (key, value) in dictionaries.SelectMany(dictionary => dictionary)) merged[key] = value;
        return merged;
    }
}
