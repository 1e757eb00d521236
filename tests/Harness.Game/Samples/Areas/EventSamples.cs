/*
 * Lists samples of what runs beside the battles: the trophy road, the lottery, the escort event,
 * the monthly calendar and the patrol, with the tasks from TaskSamples added at the end. Most come
 * as a fresh state beside one or more later ones. The later ones write progress through shared
 * helpers, TrophiesAndLottery and EscortStory, or straight into the calendar's data, before the
 * popup or screen is shown.
 */
using Game;
using static Game.PlayerProfile;

namespace Harness;

public sealed class EventSamples : SampleArea
{
    /// <summary>
    /// Names that count point at what comes next: "calendar-twentieth" stores 19 received rewards,
    /// so the twentieth is due. The escort results differ in cargo, 0.6 against null for a cargo
    /// left behind, and the escort entries win their missions before spending attempts.
    /// "patrol-twentieth" wins five lands first, then lets 5.4 hours pass.
    /// </summary>
    public override Sample[] Samples =>
    [
        Sample.Popup("trophy-road-first", PopupType.TrophyPopup),
        Sample.Popup("trophy-road-later", PopupType.TrophyPopup).Given(_ => TrophiesAndLottery.Travel(trophies: 185, taken: 9)),
        Sample.Popup<TutorialTrophyPopup>("trophy-road-tutorial", TutorialTrophyPopup.Address, _ => { })
            .Given(_ => TrophiesAndLottery.Travel(trophies: 8, taken: 1)).IgnoringEscape(),
        Sample.Popup("lottery", PopupType.LotteryPopup).Given(stage => stage.Give(gems: 120)),
        Sample.Popup("lottery-spin", PopupType.LotteryPopup).Given(stage => stage.Give(gems: 120)).Then(stage => stage.Press("Draw")),
        Sample.Popup("lottery-later", PopupType.LotteryPopup).Given(_ => TrophiesAndLottery.Win(0, 2, 4, 9)),
        Sample.Popup("lottery-chances", PopupType.LotteryInfoPopup).Given(_ => TrophiesAndLottery.Win(0, 2)),
        Sample.Popup("events", PopupType.EventsPopup).Given(stage => stage.WinLands(8)),
        Sample.Popup("events-locked", PopupType.EventsPopup),
        Sample.Popup("escort-first", PopupType.EscortEventPopup).Given(stage => stage.WinLands(8)),
        Sample.Popup("escort-half", PopupType.EscortEventPopup).Given(stage => EscortStory.Win(stage, 3, 3, 2, 1))
            .Given(_ => EscortStory.SpendAttempts(2)),
        Sample.Popup("escort-spent", PopupType.EscortEventPopup).Given(stage => EscortStory.Win(stage, 3, 3, 3, 3, 3, 1))
            .Given(_ => EscortStory.SpendAttempts(3)),
        Sample.Screen("result-escort", ScreenType.Result, GameState.Result)
            .Given(_ => EscortStory.Fight(mission: 0, cargo: 0.6f)).Settling(6),
        Sample.Screen("result-escort-left", ScreenType.Result, GameState.Result)
            .Given(stage => EscortStory.Win(stage, 2, 1)).Given(_ => EscortStory.Fight(mission: 0, cargo: null)).Settling(4),
        Sample.Popup("calendar-first", PopupType.RewardMonthPopup),
        Sample.Popup("calendar-twentieth", PopupType.RewardMonthPopup).Given(_ => Calendar.TotalReceivedRewards = 19),
        Sample.Popup("calendar-taken", PopupType.RewardMonthPopup).Given(_ =>
        {
            (Calendar.TotalReceivedRewards, Calendar.LastReceivedRewardTime) = (6, Clock.Utc);
            // Six rewards are stored with the current time as the last receipt, so the calendar
            // opens with today's already taken. Clock.Utc is read when the step runs, which keeps
            // this true on whatever day the sample is shown.
            GetModelController<RobotsModelController>().UnlockRobot(RobotNameType.Jackie);
        }),
        Sample.Popup("calendar-doubled", PopupType.RewardMonthPopup).Given(_ =>
        {
            (Calendar.TotalReceivedRewards, Calendar.LastReceivedRewardTime) = (6, Clock.Utc);
            // Starts from the same six rewards and time as "calendar-taken", then activates the
            // daily bonus on top of them.
            MonthRewardManager.Bonus.ActivateDailyBonus();
        }),
        Sample.Popup("calendar-offer", PopupType.DailyBonusForCalendarOfferPopup),
        Sample.Popup("patrol-first", PopupType.AutoModePopup),
        Sample.Popup("patrol-twentieth", PopupType.AutoModePopup).Given(stage => stage.WinLands(5).Pass(TimeSpan.FromHours(5.4))),
        .. TaskSamples.All,
    ];

    /// <summary>
    /// The samples assign to properties of the object returned here, so they change the calendar's
    /// progress without going through a reward being collected.
    /// </summary>
    static MonthRewardsData Calendar => GetModelController<MonthRewardsModelController>().GetData();
}
