namespace Game;

/// <summary>Finds what the <see cref="EntityStorage"/> holds near a place, oldest first. Without a storage it finds nothing.</summary>
public static class PhysicsHelper
{
    /// <summary>Empties the buffer, fills it with as many as it takes and returns their number. Pivots count, not colliders.</summary>
    public static int OverlapSphere(Vector3 centre, float radius, Transform?[] buffer, LayerSet mask)
    {
        ClearOverlappedObjects(buffer);
        return ServiceLocator.TryGetManager(out EntityStorage? storage)
            ? GetCollidersInRange(centre, radius, buffer, storage.GetEntitiesIterator(mask))
            : 0;
    }

    public static int GetCollidersInRange(Vector3 centre, float radius, Transform?[] buffer, EntityStorage.EntitiesIterator entities)
    {
        int count = 0;
        while (count < buffer.Length && entities.GetNext(out var entity))
        {
            // The matrix is kept from one query to the next, while Position is worked out anew each time.
            if (Vector3.DistanceSquared(entity.LocalToWorld.Translation, centre) <= radius * radius) buffer[count++] = entity;
        }
        return count;
    }

    public static void ClearOverlappedObjects(Transform?[] buffer) => Array.Clear(buffer);
}
