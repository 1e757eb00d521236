namespace ActionKit;

/// <summary>Lends out objects instead of making and destroying them. Deactivating one gives it back.</summary>
public abstract class ObjectPool : Script
{
    /// <summary>All its objects, active or waiting.</summary>
    public abstract IReadOnlyList<SceneObject> Objects { get; }

    /// <summary>An inactive object for the caller to place and activate; none when all are out and the pool may not grow.</summary>
    public abstract SceneObject? Take();
}
