namespace Screens;

/// <summary>The passes, the calendar and the patrol, with their offers.</summary>
static class PassPopups
{
    public static PopupList All => new()
    {
        [PopupType.IslandPassPopup] = PassDialogs.Island,
        [PopupType.EscortPassPopup] = PassDialogs.Escort,
        [PopupType.SeasonPopup] = SeasonPassDialog.Build,
        [PopupType.IslandPassOfferPopup] = PassOfferDialogs.Island,
        [PopupType.EscortPassOfferPopup] = PassOfferDialogs.Escort,
        [PopupType.RewardMonthPopup] = CalendarDialog.Build,
        [PopupType.DailyBonusForCalendarOfferPopup] = CalendarDialog.Offer,
        [PopupType.AutoModePopup] = PatrolDialog.Build,
    };
}
