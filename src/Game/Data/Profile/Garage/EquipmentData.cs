namespace Game;

/// <summary>The items that the player owns, and those that are worn.</summary>
public sealed class EquipmentData
{
    /// <summary>At most one for each slot.</summary>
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
