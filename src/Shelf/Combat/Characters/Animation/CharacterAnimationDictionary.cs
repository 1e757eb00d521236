using ActionKit;

namespace Game;

/// <summary>Keeps one set of animator parameters for each kind of character.</summary>
public sealed class CharacterAnimationDictionary : Script
{
    readonly Dictionary<string, HashSet<int>> sets = [];

    /// <summary>The hashes of the parameters' names.</summary>
    public HashSet<int> GetAnimationParameters(Animator animator, AnimatorKeyContainer keyContainer)
    {
        string key = keyContainer.GetCharacterAnimatorKey();
        if (sets.TryGetValue(key, out var known)) return known;

        string[] names = [.. animator.Parameters.Select(parameter => parameter.Name)];
        CustomDebug.Log($"Add key {key} : with parameters {string.Join(", ", names)}");
        return sets[key] = [.. names.Select(name => StableHash.Of(name))];
    }
}
