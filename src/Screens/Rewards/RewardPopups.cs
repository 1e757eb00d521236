/*
 * Maps popup types to the methods that build them, without calling any yet.
 */
namespace Screens;

/// <summary>New levels and collected rewards.</summary>
static class RewardPopups
{
    public static PopupList All => new()
    {
        [PopupType.ProfileIncreasePopup] = ProfileIncreasePopup.Build,
        [PopupType.GiftPopup] = GiftPopup.Build,
    };
}
