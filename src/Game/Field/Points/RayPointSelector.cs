namespace Game;

/// <summary>Walks outwards from the origin, a cell at a time, until it finds a usable one.</summary>
public abstract class RayPointSelector(IBattleGround ground, ExcludedPositionsContainer excluded, SpawnSearch search) : IPointSelector
{
    bool isHiding;

    protected SpawnSearch Search => search;

    public Vector3 GetSpawnPoint(Vector3 origin)
    {
        origin.Y = ground.GroundHeight;
        isHiding = search.IsOutOfView;
        var hidden = isHiding ? Find(origin, search.MinDistance, search.MaxDistance) : null;
        isHiding = false;
        return hidden is { } point ? ground.GetAnchoredPosition(point) : GetSpawnPoint(origin, search.MinDistance, search.MaxDistance);
    }

    public Vector3 GetSpawnPoint(Vector3 origin, float minRadius, float maxRadius)
    {
        origin.Y = ground.GroundHeight;

        // The origin is the robot: in a narrow place, nearer than was asked is still better than on top of it.
        var found = Find(origin, minRadius, maxRadius) ?? Find(origin, minRadius / 2, minRadius);
        return found is { } point ? ground.GetAnchoredPosition(point) : origin;
    }

    protected abstract Vector3? Find(Vector3 origin, float min, float max);

    protected bool IsUsable(Vector3 point) => !excluded.HasSpawnBlocker(Cell.At(point)) && ground.IsInsideLocation(Cell.At(point))
        && !(isHiding && SpawnSearch.IsInView(ground.GetAnchoredPosition(point)));

    protected static Vector3 Direction(float radians) => new(MathF.Cos(radians), 0, MathF.Sin(radians));
}
