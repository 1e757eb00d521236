/*
 * Maps the types of the talent popups to the methods that build them, anew at each read.
 */
namespace Screens;

/// <summary>The talent tree and its offers.</summary>
static class TalentPopups
{
    public static PopupList All => new()
    {
        [PopupType.TalentsPopup] = TalentsPopup.Build,
        [PopupType.TalentSupplyPopup] = TalentSupplyPopup.Build,
        [PopupType.TalentsBoosterPopup] = TalentsBoosterPopup.Build,
    };
}
