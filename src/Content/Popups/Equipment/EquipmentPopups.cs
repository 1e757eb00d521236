namespace Content;

/// <summary>Merging and forging equipment.</summary>
static class EquipmentPopups
{
    public static PopupList All => new()
    {
    };
}
