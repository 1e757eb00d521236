namespace Game;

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
