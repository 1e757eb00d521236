/*
 * Shortcuts for taking one entity from a spawner's pool and for checking ability rewards.
 */
namespace Game;

public static class CardExtensions
{
    extension<T>(EntitySpawner<T> spawner) where T : Component
    {
        /// <summary>Inactive, for the caller to place.</summary>
        public T? GetSingleEntityFromPool() => spawner.Pooler.Take()?.Get<T>();
    }

    extension(AbilityCollectionManager collection)
    {
        // Stops at the first type that can be collected.
        public bool CanCollectAnyAbilityReward() => Enum.GetValues<CardAbilityType>().Any(collection.CanCollectAbilityReward);
    }
}
