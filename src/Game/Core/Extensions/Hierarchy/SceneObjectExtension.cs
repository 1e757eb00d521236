namespace Game;

/// <summary>Searches through a tree of objects that bear a missing root and also look into inactive objects.</summary>
public static class SceneObjectExtension
{
    public static T? FindComponentInChildren<T>(this SceneObject? root) where T : class => root.Live()?.InChildren<T>(inactiveToo: true);
    public static T? FindComponentInParent<T>(this SceneObject? child) where T : class => child.Live()?.InParents<T>();

    /// <summary>Appends only the first of each object, parents before their children.</summary>
    public static void FindComponentsInChildren<T>(this SceneObject? root, List<T> found) where T : class
    {
        if (!root.IsLive()) return;
        if (root.Get<T>() is { } own) found.Add(own);
        for (int i = 0; i < root.Children.Count; i++) root.Children[i].FindComponentsInChildren(found);
    }

    /// <summary>Skips the object itself and inactive parents.</summary>
    public static T? GetComponentOnlyInParent<T>(this SceneObject child) where T : class => child.GetComponentOnlyInParent(typeof(T)) as T;

    /// <inheritdoc cref="GetComponentOnlyInParent{T}"/>
    public static Component? GetComponentOnlyInParent(this SceneObject child, Type type)
    {
        for (var parent = child.Parent; parent is not null; parent = parent.Parent)
            if (parent.ActiveInScene && parent.Components.FirstOrDefault(type.IsInstanceOfType) is { } found) return found;
        return null;
    }

    public static T GetRequiredComponent<T>(this SceneObject owner, ref T? cached) where T : Component, new() =>
        cached = cached.Live() ?? owner.GetOrAdd<T>();

    public static List<T> GetAllObjectsInScene<T>() where T : class => Objects.All<T>(inactiveToo: true);
    public static List<Component> GetAllObjectsInScene(Type type) => GetAllObjectsInScene<Component>().FindAll(type.IsInstanceOfType);

    public static void SetLayerRecursively(this SceneObject? root, int layer) => root.Live()?.SetLayerRecursive(layer);
}
