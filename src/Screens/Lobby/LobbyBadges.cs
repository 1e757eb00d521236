/*
 * Works out in Refresh, from the managers and models, what each mark has to show, and keeps
 * nothing but the controls it writes to. Whoever builds the page must fill those fields before the
 * first Refresh, which uses them unchecked. LobbyScreen also writes IslandPassIndicator directly
 * when the number of remaining rewards changes.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The marks on the lobby's side buttons.</summary>
public sealed class LobbyBadges : Badges
{
    internal NewItemsIndicator MissionPopupIndicator = null!, PiggyBankAlarm = null!, CollectionIndicator = null!, AutoModeAlarm = null!;
    internal NewItemsIndicator SevenDaysAlarm = null!, MegachestAlarm = null!, LevelRewardIndicator = null!;
    internal NewItemsIndicator EventsAlarm = null!, MonthRewardIndicator = null!, IslandPassIndicator = null!;

    /// <summary>Of the calendar's button. Once today's gift is taken it says when to come back for the next.</summary>
    internal Label CalendarCaption = null!;

    public override void Refresh()
    {
        var days = SevenDaysManager.Model;
        MissionPopupIndicator.SetText(FeatureTutorialType.Missions.IsOpen() ? GetManager<MissionManager>().GetUnclaimedMissions() : 0);
        PiggyBankAlarm.SetText(PiggyBank.ReadyCount);
        CollectionIndicator.SetText(GetManager<BestiaryManager>().HasNewCollectItems());
        AutoModeAlarm.SetText(AutoModeManager.Patrol.Rewards.Exists(reward => reward.count > 0));
        SevenDaysAlarm.SetText(days.IsAvailable() && days.GetSaveData().Exists(task => task is { IsCompleted: true, IsCollected: false }));
        // During the tutorial the calendar counts as having no gift, so the caption gives the
        // hours even if one waits.
        ShowCalendar(!CurrentRun.IsTutorial && MonthRewardManager.Calendar.HasGiftToday);
        IslandPassIndicator.SetText(GetManager<IslandPassManager>().WaitingRewards > 0);
        MegachestAlarm.SetText(GetManager<ProgressManager>().MegachestAlarmKey);
        LevelRewardIndicator.SetText(GetManager<TrophyManger>().GetWaitingSteps().Count > 0);
        // The lands are tested first, so escort attempts are not updated here while the events are
        // locked.
        EventsAlarm.SetText(UnlockableEventButton.IsUnlocked(LandsManager.Model.LandsCount) && HasNewEscort());
    }

    void ShowCalendar(bool hasGift)
    {
        MonthRewardIndicator.SetText(hasGift);
        // Whole hours, but at least 1: 5.7 hours give 6, while 20 minutes round to 0 and become 1.
        int hours = Math.Max(1, Maths.RoundToInt((float)(UpdateMissionType.Day.GetEndTime() - Clock.Utc).TotalHours));
        CalendarCaption.Text = hasGift ? Texts.Translate("lobby.calendar") : Texts.Format("lobby.nextGift", hours);
        CalendarCaption.Colour = hasGift ? Colour.White : Theme.Sky;
    }

    static bool HasNewEscort()
    {
        // Comes before the read below, so that the answer rests on updated attempts.
        EscortModeManager.Progression.UpdateAttempts();
        return GetManager<EscortModeManager>().HasNewMission;
    }
}
