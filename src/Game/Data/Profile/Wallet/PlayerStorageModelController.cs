namespace Game;

/// <summary>The keys that open chests for free.</summary>
public sealed class PlayerStorageModel : Model
{
    public PlayerStorageData StorageData = new();
}

/// <summary>The keys, in the order in which their chests were first looked up.</summary>
public sealed class PlayerStorageData
{
    public List<FreeChestOpeningCount> FreeChestOpenings = [];
}

/// <summary>The keys for one kind of chest.</summary>
public sealed class FreeChestOpeningCount
{
    public ChestType ChestType;
    public int FreeOpeningCount;
}

/// <summary>Counts the keys. It announces nothing; who changes them does.</summary>
public sealed class PlayerStorageModelController : ModelController<PlayerStorageModel>
{
    readonly Dictionary<ChestType, FreeChestOpeningCount> known = [];

    public int GetFreeChestOpeningCount(ChestType chest) => KeysOf(chest).FreeOpeningCount;
    public void SetFreeChestOpeningCount(ChestType chest, int value) => Set(ref KeysOf(chest).FreeOpeningCount, value);

    FreeChestOpeningCount KeysOf(ChestType chest) => GetOrAdd(chest, known, Model.StorageData.FreeChestOpenings,
        static (key, keys) => keys.ChestType == key, static key => new() { ChestType = key });
}
