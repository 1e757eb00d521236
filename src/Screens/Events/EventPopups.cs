namespace Screens;

/// <summary>The trophy road, the lottery, the timed events, the missions, the seven days, the calendar and the patrol.</summary>
static class EventPopups
{
    public static PopupList All => new()
    {
        [PopupType.SquadPopup] = TrophyPopup.Build,
        [PopupType.LotteryPopup] = LotteryPopup.Build,
        [PopupType.LotteryInfoPopup] = LotteryInfoPopup.Build,
        [PopupType.EventPopup] = EventsPopup.Build,
        [PopupType.EscortEventPopup] = EscortEventPopup.Build,
        [PopupType.QuestPopup] = MissionsPopup.Build,
        [PopupType.SevenDaysMainPopup] = SevenDayMainPopup.Build,
        [PopupType.SevenDaysDailyPopup] = SevenDaysDailyPopup.Build,
        [PopupType.RewardMonthPopup] = RewardMonthPopup.Build,
        [PopupType.DailyBonusForCalendarOfferPopup] = DailyBonusForCalendarOfferPopup.Build,
        [PopupType.AutoModePopup] = AutoModePopup.Build,
    };
}
