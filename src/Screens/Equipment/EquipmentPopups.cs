namespace Screens;

/// <summary>Describing, merging and forging equipment.</summary>
static class EquipmentPopups
{
    public static PopupList All => new()
    {
        [EquipmentElementDescriptionPopup.Address] = EquipmentCard.Build,
        [PopupType.EquipmentMerge] = WorkshopResultDialog.Merged,
        [PopupType.EquipmentForgePopup] = WorkshopResultDialog.Forged,
    };
}
