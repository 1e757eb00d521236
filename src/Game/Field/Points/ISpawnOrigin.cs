using ActionKit;

namespace Game;

/// <summary>The centre around which enemies appear.</summary>
public interface ISpawnOrigin
{
    Vector3 GetSpawnOrigin();
}

public sealed class PlayerSpawnOrigin : ISpawnOrigin
{
    public Vector3 GetSpawnOrigin() => LevelManager.Player?.Transform.Position ?? Vector3.Zero;
}
