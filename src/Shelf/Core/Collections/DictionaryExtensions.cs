namespace Game;

/// <summary>Reading a key that may be missing.</summary>
public static class DictionaryExtensions
{
    public static TValue TryGetOrDefault<TKey, TValue>(this IReadOnlyDictionary<TKey, TValue> dictionary, TKey key, TValue defaultValue) =>
        dictionary.GetValueOrDefault(key, defaultValue);
}
