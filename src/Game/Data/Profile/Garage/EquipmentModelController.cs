namespace Game;

/// <summary>Keeps the equipment, under today's identifiers.</summary>
public sealed class EquipmentModelController : ModelController<EquipmentModel>
{
    /// <summary>Items once belonged to one robot each. The first row that fits renames an item, so the longer texts stand first.</summary>
    static readonly (string Old, string New)[] LegacyPrefixes =
    [
        ("Rocky_left_hand", "LeftHandWeapon"), ("Rocky_right_hand", "RightHandWeapon"), ("Rocky_motion", "Motion"),
        ("Rocky_", ""), ("Dred_", ""), ("Spectre_", ""), ("Jackie_", ""), ("Miner_", ""), ("Spider_", ""),
    ];

    public event Action? OnAnyEquipmentEquipped;

    public EquipmentData GetData() => Model.RobotsEquipment;

    public void InvokeOnAnyEquipmentEquipped() => OnAnyEquipmentEquipped?.Invoke();

    public override void Repair()
    {
        base.Repair();
        foreach (var item in GetData().EquipedItems) Rename(item);
        foreach (var item in GetData().AllEquipmentItems) Rename(item);
    }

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
