namespace ActionKit;

/// <summary>Searches an object and its children, active or not, but leaves out those with a life of their own: shields, shots.</summary>
static class OwnParts
{
    public static T? First<T>(SceneObject whole) where T : class
    {
        if (whole.Get<T>() is { } own) return own;
        for (int i = 0; i < whole.Children.Count; i++)
            if (IsPart(whole.Children[i]) && First<T>(whole.Children[i]) is { } found) return found;
        return null;
    }

    public static void Collect<T>(SceneObject whole, List<T> found) where T : class
    {
        for (int i = 0; i < whole.Components.Count; i++)
            if (whole.Components[i] is T match) found.Add(match);
        for (int i = 0; i < whole.Children.Count; i++)
            if (IsPart(whole.Children[i])) Collect(whole.Children[i], found);
    }

    static bool IsPart(SceneObject child) => child.Get<Health>() is null;
}
