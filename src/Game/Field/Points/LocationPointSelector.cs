/*
 * Filters the authored points by distance and by the ground's bounds, then draws one that is
 * neither obstructed nor close to a recent choice. The queue of recent points lives on between
 * calls, while the list of available ones is rebuilt in each.
 */
namespace Game;

/// <summary>The authored spawn points of a location.</summary>
public sealed class SpawnPointsContainer : Component
{
    /// <summary>World x and z.</summary>
    public Vector2[] SpawnPoints = [];
}

/// <summary>Picks among authored points by chance, avoiding the last few that it gave.</summary>
public sealed class LocationPointSelector(IBattleGround ground, SpawnPointsContainer points, SpawnSearch search) : IPointSelector
{
    const int MaxQueueSize = 5;
    /// <summary>
    /// The square of 1.6, as it is compared with a squared distance.
    /// </summary>
    const float MinSqrDistanceToQueuePoint = 2.56f;

    readonly Queue<Vector3> recent = [];
    readonly List<Vector3> available = [];

    Vector3 ZeroPoint => new(0, ground.GroundHeight, 0);

    public Vector3 GetSpawnPoint(Vector3 origin) => GetSpawnPoint(origin, search.MinDistance, search.MaxDistance);

    public Vector3 GetSpawnPoint(Vector3 origin, float minRadius, float maxRadius)
    {
        if (points.SpawnPoints.Length == 0) return ZeroPoint;

        available.Clear();
        foreach (var point in points.SpawnPoints)
        {
            float distance = Vector2.Distance(point, origin.XZ);
            if (distance >= minRadius && distance <= maxRadius && ground.IsInsideLocation(Cell.At(point.OnGround)))
                available.Add(ZeroPoint + point.OnGround);
        }

        // When no draw succeeds, the oldest remembered point is given again, without a new check
        // of distance or obstacles, and goes to the back of the queue.
        var chosen = Draw() ?? (recent.TryDequeue(out var oldest) ? oldest : ZeroPoint);
        recent.Enqueue(chosen);
        if (recent.Count > MaxQueueSize) recent.Dequeue();
        return chosen;
    }

    Vector3? Draw()
    {
        // Each attempt draws from the whole list, so a point can come up twice.
        for (int attempt = 0; attempt < available.Count; attempt++)
        {
            var point = Rand.Pick(available);
            bool wasJustUsed = recent.Any(used => Vector3.DistanceSquared(used, point) < MinSqrDistanceToQueuePoint);
            if (!wasJustUsed && !search.IsObstructed(point)) return point;
        }
        return null;
    }
}
