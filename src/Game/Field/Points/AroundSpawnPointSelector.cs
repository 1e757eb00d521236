namespace Game;

/// <summary>Surrounds the origin: each point lies in a direction far from the one before.</summary>
public sealed class AroundSpawnPointSelector(IBattleGround ground, ExcludedPositionsContainer excluded, SpawnSearch search)
    : RayPointSelector(ground, excluded, search)
{
    /// <summary>Two directions in a row are more than this part of a circle apart.</summary>
    const float LeastTurn = 1f / 6;

    int next;

    protected override Vector3? Find(Vector3 origin, float min, float max)
    {
        int count = Search.DirectionsCount, stride = Maths.CeilToInt(count * LeastTurn) + 1;
        for (int tried = 0; tried < count; tried++)
        {
            var direction = Direction(next * stride % count * MathF.Tau / count);
            next = (next + 1) % count;
            for (float distance = min; distance <= max; distance++)
            {
                var point = origin + direction * distance;
                if (IsUsable(point) && !Search.IsObstructed(point)) return point;
            }
        }
        return null;
    }
}
