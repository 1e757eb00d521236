namespace Game;

/// <summary>The equipment, which all robots share.</summary>
public sealed class EquipmentModel : Model
{
    public EquipmentData RobotsEquipment = new();
}

/// <summary>The items that the player owns, and those that are worn.</summary>
public sealed class EquipmentData
{
    /// <summary>At most one for each slot. Misspelt as it stands in players' files.</summary>
    public List<EquippedData> EquipedItems = [];

    public List<EquipmentIdTypePair> AllEquipmentItems = [];
}

/// <summary>One item that the player owns.</summary>
public class EquipmentIdTypePair
{
    public string Id = "";
    public EquipmentType EquipmentType;

    /// <summary>The player has looked at it.</summary>
    public bool IsReviewed;
}

/// <summary>One item that is worn.</summary>
public sealed class EquippedData : EquipmentIdTypePair
{
    /// <summary>Which of the owned items it is.</summary>
    public int Index;
}

/// <summary>Keeps the equipment, under today's identifiers.</summary>
public sealed class EquipmentModelController : ModelController<EquipmentModel>
{
    /// <summary>Items once belonged to one robot each. The first row that fits renames an item, so the longer texts stand first.</summary>
    static readonly (string Old, string New)[] LegacyPrefixes =
    [
        ("Rocky_left_hand", "LeftHandWeapon"), ("Rocky_right_hand", "RightHandWeapon"), ("Rocky_motion", "Motion"),
        ("Rocky_", ""), ("Dred_", ""), ("Spectre_", ""), ("Jackie_", ""), ("Miner_", ""), ("Spider_", ""),
    ];

    public Signal OnAnyEquipmentEquipped { get; } = new();

    public EquipmentData GetData() => Model.RobotsEquipment;

    public void InvokeOnAnyEquipmentEquipped() => OnAnyEquipmentEquipped.Raise();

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
