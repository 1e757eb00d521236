namespace Game;

/// <summary>Finds where the enemies on the screen stand thick and near.</summary>
sealed class CrowdFinder
{
    const int MostEnemies = 50;
    const float Neighbourhood = 5;

    readonly Transform?[] enemies = new Transform?[MostEnemies];

    /// <summary>An enemy takes the place of the best so far only if it has no fewer neighbours and is no farther away.</summary>
    public Vector3? Find(Vector3 centre, float radius, LayerSet mask)
    {
        var inReach = enemies.AsSpan(0, PhysicsHelper.OverlapSphere(centre, radius, enemies, mask));
        Span<Plane> view = stackalloc Plane[6];
        Camera.Main?.Planes(view);

        (Vector3? Point, int Neighbours, float Distance) best = (null, 0, float.PositiveInfinity);
        foreach (var enemy in inReach)
        {
            if (enemy!.Get<Collider>() is not { } body || (Camera.Main is not null && !Camera.Sees(view, body.Bounds))) continue;
            var point = enemy.Position;
            var (neighbours, distance) = (Neighbours(point, inReach), Vector2.DistanceSquared(point.XZ, centre.XZ));
            if (neighbours >= best.Neighbours && distance <= best.Distance) best = (point, neighbours, distance);
        }
        return best.Point;
    }

    static int Neighbours(Vector3 point, ReadOnlySpan<Transform?> others)
    {
        int count = 0;
        foreach (var other in others)
            if (Vector2.DistanceSquared(other!.Position.XZ, point.XZ) <= Neighbourhood * Neighbourhood) count++;
        return count;
    }
}
