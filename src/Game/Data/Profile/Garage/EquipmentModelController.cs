namespace Game;

/// <summary>Hands out the equipment under today's identifiers.</summary>
public sealed class EquipmentModelController : ModelController<EquipmentModel>
{
    /// <summary>Items once belonged to one robot each. The first row that fits renames an item, so the longer texts stand first.</summary>
    static readonly (string Old, string New)[] LegacyPrefixes =
    [
        ("Rocky_left_hand", "LeftHandWeapon"), ("Rocky_right_hand", "RightHandWeapon"), ("Rocky_motion", "Motion"),
        ("Rocky_", ""), ("Dred_", ""), ("Spectre_", ""), ("Jackie_", ""), ("Miner_", ""), ("Spider_", ""),
    ];

    public event Action? OnAnyEquipmentEquipped;

    public EquipmentData GetData()
    {
        var data = Model.RobotsEquipment;
        foreach (var item in data.EquipedItems) Rename(item);
        foreach (var item in data.AllEquipmentItems) Rename(item);
        return data;
    }

    public void InvokeOnAnyEquipmentEquipped() => OnAnyEquipmentEquipped?.Invoke();

    void Rename(EquipmentIdTypePair item)
    {
        foreach (var (old, current) in LegacyPrefixes)
        {
            if (!item.Id.Contains(old)) continue;
            Set(ref item.Id, item.Id.Replace(old, current));
            return;
        }
    }
}
