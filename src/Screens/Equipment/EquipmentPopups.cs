namespace Screens;

/// <summary>Describing, merging and forging equipment.</summary>
static class EquipmentPopups
{
    public static PopupList All => new()
    {
        [EquipmentElementDescriptionPopup.Address] = EquipmentElementDescriptionPopup.Build,
        [PopupType.FragmentDescriptionPopup] = InfoOfFramentPopup.Build,
        [PopupType.EquipmentMerge] = EquipmentMergePopup.Merged,
        [PopupType.EquipmentForgePopup] = EquipmentMergePopup.Forged,
    };
}
