namespace Game;

/// <summary>More ways through the <see cref="EntityStorage"/>.</summary>
public static class EntitySearch
{
    extension(ref EntityStorage.EntitiesIterator entities)
    {
        /// <summary>Starts again, and sees what was added meanwhile.</summary>
        public void Reset() => entities = new(entities.Storage, entities.Mask);
    }

    extension(PhysicsHelper)
    {
        /// <summary>
        /// Those whose collider's box overlaps or touches the given one. Makes a new array, so it is not for every frame.
        /// </summary>
        public static Transform[] GetOverlappingColliders(Bounds box, LayerSet mask)
        {
            if (!ServiceLocator.TryGetManager(out EntityStorage? storage)) return [];

            List<Transform> found = [];
            var entities = storage.GetEntitiesIterator(mask);
            while (entities.GetNext(out var entity))
                if (PhysicsHelper.IsBoundIntersects(box, entity)) found.Add(entity);
            return [.. found];
        }

        public static bool IsBoundIntersects(Bounds box, Transform entity) =>
            entity.Object.Get<Collider>()?.Bounds.Intersects(box) ?? false;
    }
}
