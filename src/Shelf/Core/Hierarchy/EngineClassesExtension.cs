namespace Game;

/// <summary>Puts transforms back to rest, and finds a scene's own component.</summary>
public static class EngineClassesExtension
{
    /// <summary>Makes the template of that address under the parent, and gives its component.</summary>
    public static T Instantiate<T>(string path, Transform? parent) where T : Component =>
        Objects.Create<T>(Assets.Load<Template>(path), parent?.Object);

    public static void SafeDestroy(this SceneObject? target) => Objects.Destroy(target);
    public static void SafeDestroy(this Component? target) => Objects.Destroy(target);

    /// <summary>Does nothing outside the UI.</summary>
    public static void FillParent(this Transform transform)
    {
        if (transform is not UiRect rect) return;
        rect.SetAnchors(Vector2.Zero, Vector2.One);
        rect.SetOffsets(Vector2.Zero, Vector2.Zero);
        rect.LocalScale = Vector3.One;
    }

    public static void LocalReset(this Transform transform, float z = 0) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (new(0, 0, z), Quaternion.Identity, Vector3.One);

    public static void GlobalReset(this Transform transform, float z = 0)
    {
        (transform.Position, transform.Rotation) = (new(0, 0, z), Quaternion.Identity);
        transform.SetGlobalScale(Vector3.One);
    }

    /// <summary>An axis that a parent scales to nothing takes the scale as it is given.</summary>
    public static void SetGlobalScale(this Transform transform, Vector3 scale)
    {
        var above = transform.Parent?.WorldScale ?? Vector3.One;
        transform.LocalScale = Vector3.ConditionalSelect(Vector3.Equals(above, Vector3.Zero), scale, scale / above);
    }

    /// <summary>An active one if there is any.</summary>
    public static T? GetRootComponent<T>(this Scene scene) where T : Component =>
        Objects.All<T>(inactiveToo: true).Where(found => found.Object.Scene == scene).MaxBy(found => found.Object.ActiveInScene);
}
