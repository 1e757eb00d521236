namespace Game;

/// <summary>Finds a free place on the ground around a point.</summary>
public interface IPointSelector
{
    /// <summary>How far a place must be from every obstacle.</summary>
    const float DetectRadius = 1.6f;

    /// <summary>At its own distances.</summary>
    Vector3 GetSpawnPoint(Vector3 origin);

    Vector3 GetSpawnPoint(Vector3 origin, float minRadius, float maxRadius);
}
