namespace Screens;

/// <summary>The map and what opens from it.</summary>
static class LandPopups
{
    public static PopupList All => new()
    {
        [PopupType.LandsPopup] = LandsMap.Build,
        [PopupType.LandInformationPopup] = LandDialog.Build,
        [PopupType.MadnessInfoPopup] = MadnessDialog.Build,
        [PopupType.RogueLikePopup] = NoticeDialogs.AboutRuns,
    };
}
