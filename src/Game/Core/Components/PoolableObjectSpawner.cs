using ActionKit;

namespace Game;

/// <summary>Lets an event bring out an object of a pool.</summary>
public sealed class PoolableObjectSpawner : Script
{
    public SimplePool Pooler = null!;

    /// <summary>Becomes the object's parent and gives its position.</summary>
    public Transform SpawnPoint = null!;

    public Vector3 Scale = Vector3.One;

    /// <summary>Euler angles in world space.</summary>
    public Vector3 Rotation;

    /// <summary>Does nothing when the pool has run dry.</summary>
    public void SpawnPoolableObject()
    {
        if (Pooler.Take() is not { } spawned) return;

        spawned.SetParent(SpawnPoint.Object);
        spawned.Transform.LocalPosition = Vector3.Zero;
        spawned.Transform.Euler = Rotation;
        spawned.Transform.LocalScale = Scale;
        spawned.Active = true;
    }
}
