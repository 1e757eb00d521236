namespace Game;

/// <summary>Changes to an object's components and layers.</summary>
public static class SceneObjectExtensions
{
    public static T GetOrAddComponent<T>(this SceneObject owner) where T : Component, new() => owner.GetOrAdd<T>();

    /// <summary>At the end of the frame, if there is one.</summary>
    public static void RemoveComponent<T>(this SceneObject owner) where T : Component => Objects.Destroy(owner.Get<T>());

    public static void SetLayerRecursive(this SceneObject root, int layer)
    {
        root.Layer = layer;
        foreach (var child in root.Children) child.SetLayerRecursive(layer);
    }

    /// <summary>A copy of the list of direct children.</summary>
    public static List<SceneObject> GetAllChildren(this SceneObject parent) => [.. parent.Children];
}
