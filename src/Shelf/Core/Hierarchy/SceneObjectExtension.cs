namespace Game;

/// <summary>Searches through a tree of objects that bear a missing root and also look into inactive objects.</summary>
public static class SceneObjectExtension
{
    /// <summary>Worn by every mesh in <see cref="Render"/> while it is set. A material is all the shading that a mesh has.</summary>
    public static Material? ReplaceShader { get; set; }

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

    /// <summary>A canvas takes only the order: it lies above the whole world on either layer.</summary>
    public static void SetSortingLayerRecursively(this SceneObject? root, string sortingLayer, int? order = null)
    {
        if (!root.IsLive()) return;
        foreach (var visual in root.AllInChildren<Visual>(inactiveToo: true))
        {
            visual.SortingLayer = sortingLayer;
            visual.SortingOrder = order ?? visual.SortingOrder;
        }
        foreach (var effect in root.AllInChildren<ParticleEffect>(inactiveToo: true))
        {
            effect.SortingLayer = sortingLayer;
            effect.SortingOrder = order ?? effect.SortingOrder;
        }
        foreach (var canvas in root.AllInChildren<Canvas>(inactiveToo: true)) canvas.Order = order ?? canvas.Order;
    }

    /// <summary>Draws the tree's meshes once more, elsewhere, in this frame. Each turns and scales about its own origin.</summary>
    public static void Render(this SceneObject root, Vector3 position, Quaternion rotation, Vector3? scale = null)
    {
        foreach (var view in root.AllInChildren<MeshView>(inactiveToo: true))
        {
            if (view.Mesh is not { } mesh) continue;
            var part = view.Transform;
            ImmediateMeshes.Draw(
                mesh, ReplaceShader ?? view.ShownMaterial, position + part.Position - root.Transform.Position,
                rotation * part.Rotation, (scale ?? Vector3.One) * part.WorldScale);
        }
    }
}
