/*
 * Pairs popup types with the Build methods that make them; each read of All creates a new list.
 */
namespace Screens;

/// <summary>The map and what opens from it.</summary>
static class LandPopups
{
    public static PopupList All => new()
    {
        [PopupType.LandsPopup] = LandsPopup.Build,
        [PopupType.LandInformationPopup] = LandInformationPopup.Build,
        [PopupType.MadnessInfoPopup] = MadnessInfoPopup.Build,
        [PopupType.RogueLikeInfoPopup] = RogueLikeInfoPopup.Build,
    };
}
