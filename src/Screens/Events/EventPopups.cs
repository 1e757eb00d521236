namespace Screens;

/// <summary>The trophy road, the lottery, the timed events, the missions, the seven days, the calendar and the patrol.</summary>
static class EventPopups
{
    public static PopupList All => new()
    {
        [PopupType.TrophyPopup] = TrophyPopup.Build,
        [PopupType.LotteryPopup] = LotteryPopup.Build,
        [PopupType.LotteryInfoPopup] = LotteryInfoPopup.Build,
        [PopupType.EventsPopup] = EventsPopup.Build,
        [PopupType.EscortEventPopup] = EscortEventPopup.Build,
        [PopupType.MissionsPopup] = MissionsPopup.Build,
        [PopupType.SevenDaysMainPopup] = SevenDaysMainPopup.Build,
        [PopupType.SevenDaysDailyPopup] = SevenDaysDailyPopup.Build,
        [PopupType.RewardMonthPopup] = RewardMonthPopup.Build,
        [PopupType.DailyBonusForCalendarOfferPopup] = DailyBonusForCalendarOfferPopup.Build,
        [PopupType.AutoModePopup] = AutoModePopup.Build,
    };
}
