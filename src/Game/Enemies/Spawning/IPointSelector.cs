namespace Game;

/// <summary>Finds a free place on the ground around a point.</summary>
public interface IPointSelector
{
    Vector3 GetSpawnPoint(Vector3 origin, float minRadius, float maxRadius);
}
