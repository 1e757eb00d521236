namespace Game;

/// <summary>Counts the keys. It announces nothing: the progress manager does.</summary>
public sealed class PlayerStorageModelController : ModelController<PlayerStorageModel>
{
    readonly Dictionary<ChestType, FreeChestOpeningCount> known = [];

    public int GetFreeChestOpeningCount(ChestType chest) => KeysOf(chest).FreeOpeningCount;
    public void SetFreeChestOpeningCount(ChestType chest, int value) => Set(ref KeysOf(chest).FreeOpeningCount, value);

    FreeChestOpeningCount KeysOf(ChestType chest) => GetOrAdd(chest, known, Model.StorageData.FreeChestOpenings,
        static (key, keys) => keys.ChestType == key, static key => new() { ChestType = key });
}
