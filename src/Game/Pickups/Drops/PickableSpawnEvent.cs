using ActionKit;

namespace Game;

/// <summary>Asks for pickups to be scattered around a point.</summary>
public readonly record struct PickableSpawnEvent(IReadOnlyList<PickableItemData> TypesToSpawn, Vector3 SpawnPoint)
{
    public static void Trigger(IReadOnlyList<PickableItemData> typesToSpawn, Vector3 spawnPoint) =>
        LevelBus.Raise(new PickableSpawnEvent(typesToSpawn, spawnPoint));
}

/// <param name="Amount">The worth for gold and gems, else the number of items.</param>
public readonly record struct PickableItemData(int Amount, PickableItemType Type);
