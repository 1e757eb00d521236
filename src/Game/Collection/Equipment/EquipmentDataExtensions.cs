namespace Game;

/// <summary>What follows from the items that are worn.</summary>
public static class EquipmentDataExtensions
{
    /// <summary>The id is empty for an empty slot.</summary>
    public static (bool IsEquipped, string Id) TypeIsEquipped(this EquipmentData data, EquipmentType type) =>
        data.EquipedItems.Find(item => item.EquipmentType == type) is { } worn ? (true, worn.Id) : (false, "");
}
