namespace Game;

/// <summary>Helpers that many features call on the controllers.</summary>
public static partial class ModelsControllersExtensions
{
    /// <summary>Whether the list has an entry for the key. After a yes, the dictionary holds the first one.</summary>
    public static bool GetFromDictionaryOrList<TKey, TValue>(
        TKey key, Dictionary<TKey, TValue> dictionary, List<TValue> list, Func<TKey, TValue, bool> isElementIsKeyFunc) where TKey : notnull
    {
        if (dictionary.ContainsKey(key)) return true;
        foreach (var entry in list)
            if (isElementIsKeyFunc(key, entry)) return dictionary.TryAdd(key, entry);
        return false;
    }

    /// <summary>The first session's tutorial has begun and is not passed.</summary>
    public static bool IsTutorial(this TutorialModelController tutorial) => tutorial.IsTutorialEnable && !tutorial.GetTutorialData().Passed;
}
