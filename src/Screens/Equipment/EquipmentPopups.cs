/*
 * Maps popup keys, either an address or a PopupType, to the methods that build them; each read of
 * All makes a new list.
 */
namespace Screens;

/// <summary>Describing, merging and forging equipment.</summary>
static class EquipmentPopups
{
    public static PopupList All => new()
    {
        [EquipmentElementDescriptionPopup.Address] = EquipmentElementDescriptionPopup.Build,
        [PopupType.ItemPopup] = ItemPopup.Build,
        [PopupType.EquipmentMergePopup] = EquipmentMergePopup.Merged,
        [PopupType.EquipmentForgePopup] = EquipmentMergePopup.Forged,
    };
}
