/*
 * Searches forward first, then turns step by step towards both sides and returns the first usable
 * point. On null the base class goes on to its next search.
 */
namespace Game;

/// <summary>As straight up the picture from the origin as the free cells allow. Needs two directions or more.</summary>
public sealed class AngleSweepHighSpawnPointSelector(IBattleGround ground, ExcludedPositionsContainer excluded, SpawnSearch search)
    : RayPointSelector(ground, excluded, search)
{
    protected override Vector3? Find(Vector3 origin, float min, float max)
    {
        var found = Along(origin, Vector3.Forward, min, max);
        for (int i = 1; i < Search.DirectionsCount && found is null; i++)
        {
            // With 5 directions, i = 1 gives 67.5 degrees and i = 4 gives 0, straight sideways.
            var direction = Direction(MathF.PI / 2 * (1 - i / (Search.DirectionsCount - 1f)));
            // Chance picks the side tried first, so neither is favoured.
            if (Rand.Range(0, 2) == 0) direction.X = -direction.X;
            found = Along(origin, direction, min, max) ?? Along(origin, direction with { X = -direction.X }, min, max);
        }
        return found;
    }

    Vector3? Along(Vector3 origin, Vector3 direction, float min, float max)
    {
        for (float distance = min; distance < max; distance++)
        {
            if (IsUsable(origin + direction * distance)) return origin + direction * distance;
        }
        return null;
    }
}
