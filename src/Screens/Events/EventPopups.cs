namespace Screens;

/// <summary>Missions, the trophy road, the lottery and the timed events.</summary>
static class EventPopups
{
    public static PopupList All => new()
    {
        [PopupType.SquadPopup] = TrophyRoadDialog.Build,
        [TutorialTrophyPopup.Address] = TrophyRoadDialog.ForNewPlayer,
        [PopupType.LotteryPopup] = LotteryDialog.Build,
        [PopupType.LotteryInfoPopup] = LotteryDialog.Chances,
        [PopupType.EventPopup] = EventCards.Page,
        [PopupType.EscortEventPopup] = EscortDialog.Build,
        [PopupType.QuestPopup] = MissionsDialog.Build,
        [PopupType.SevenDaysMainPopup] = SevenDaysDialog.Build,
        [PopupType.SevenDaysDailyPopup] = SevenDaysGiftsDialog.Build,
    };
}
