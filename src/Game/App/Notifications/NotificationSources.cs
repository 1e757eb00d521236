namespace Game;

enum NotificationType
{
    /// <summary>
    /// May remind on the mornings and evenings of the next days; <see cref="INotificationSource.CanNotify"/> gets each of them in UTC.
    /// </summary>
    Scheduled = 0,

    /// <summary>
    /// Reminds daily for weeks after the last <see cref="Scheduled"/> one. <see cref="INotificationSource.CanNotify"/> gets that one's
    /// local time.
    /// </summary>
    Repeated = 1,

    /// <summary>
    /// Reminds once, at a time of its own, which <see cref="INotificationSource.CanNotify"/> gets in UTC.
    /// </summary>
    Manual = 2,
}

/// <summary>One reason to remind the player.</summary>
interface INotificationSource
{
    NotificationSourceType SourceType { get; }
    NotificationType Type { get; }

    /// <summary>Whether the reason will still hold at that time.</summary>
    bool CanNotify(DateTime notificationTime);
}

interface IManualNotificationSource
{
    DateTime GetNotificationTime(DateTime currentTime);
}

/// <summary>There is enough to spend.</summary>
sealed class CurrenciesNotificationSource : INotificationSource
{
    const int MinCoinsCount = 10_000, MinGemsCount = 200;

    public NotificationSourceType SourceType => NotificationSourceType.CurrencyOverflow;
    public NotificationType Type => NotificationType.Repeated;

    public bool CanNotify(DateTime notificationTime) =>
        Till.Wallet is { CoinsAmount: >= MinCoinsCount } or { GemsAmount: >= MinGemsCount };
}

/// <summary>Some missions are done, but not all.</summary>
sealed class MissionsNotificationSource : INotificationSource, IManualNotificationSource
{
    public NotificationSourceType SourceType => NotificationSourceType.MissionsUncompletedProgress;
    public NotificationType Type => NotificationType.Manual;

    public DateTime GetNotificationTime(DateTime currentTime) => currentTime.AddHours(1);

    public bool CanNotify(DateTime notificationTime) =>
        MissionManager.Model is { IsMissionsUnlocked: true } missions
        && NotificationSourceExtensions.GetCompletedMissionsCount() is > 0 and var completed
        && completed < missions.GetMissionsProgress().Count;
}

/// <summary>The missions have waited for a day.</summary>
sealed class UncompletedMissionsNotificationsSource : INotificationSource
{
    public NotificationSourceType SourceType => NotificationSourceType.UncompletedMissions;
    public NotificationType Type => NotificationType.Repeated;

    public bool CanNotify(DateTime notificationTime) => notificationTime.ToUtcFromPlayerTime().SinceLastExit().TotalDays > 1;
}

/// <summary>Today's gift of the calendar has not been taken.</summary>
sealed class UncollectedEverydayRewardsNotificationSource : INotificationSource
{
    const int MostHoursAway = 42;

    public NotificationSourceType SourceType => NotificationSourceType.UncollectedEverydayRewardsNotificationSource;
    public NotificationType Type => NotificationType.Scheduled;

    public bool CanNotify(DateTime notificationTime) =>
        MonthRewardManager.Calendar.HasGiftToday && notificationTime.SinceLastExit().TotalHours < MostHoursAway;
}

/// <summary>The mega chest is earned and about to go.</summary>
sealed class MegaChestNotificationSource : INotificationSource
{
    public const int MaxAdsCount = MegaChestConfig.AdsForTheChest;

    public NotificationSourceType SourceType => NotificationSourceType.MegaChest;
    public NotificationType Type => NotificationType.Scheduled;

    public bool CanNotify(DateTime notificationTime) => notificationTime.MegaChestAboutToEnd() is { WatchedAdsCount: >= MaxAdsCount };
}

/// <summary>The mega chest is about to go before it was earned.</summary>
sealed class AdsChainNotificationSource : INotificationSource
{
    const int MaxAdsCount = MegaChestNotificationSource.MaxAdsCount;

    public NotificationSourceType SourceType => NotificationSourceType.AdChain;
    public NotificationType Type => NotificationType.Scheduled;

    public bool CanNotify(DateTime notificationTime) => notificationTime.MegaChestAboutToEnd() is { WatchedAdsCount: < MaxAdsCount };
}

/// <summary>The player has been away for two days.</summary>
sealed class RetentionNotificationSource : INotificationSource
{
    public NotificationSourceType SourceType => NotificationSourceType.Retention;
    public NotificationType Type => NotificationType.Repeated;

    public bool CanNotify(DateTime notificationTime) => notificationTime.SinceLastExit().TotalDays > 2;
}

static class NotificationSourceExtensions
{
    const int MegaChestLastHours = 6;

    public static int GetCompletedMissionsCount()
    {
        var manager = ServiceLocator.GetManager<MissionManager>();
        return MissionManager.Model.GetMissionsProgress()
            .Count(mission => mission.Progress >= manager.GetMissionData(mission.MissionId).Target);
    }

    public static TimeSpan SinceLastExit(this DateTime time) =>
        time + NotificationServiceExtensions.ProfileLead - PlayerProgress.Totals.LastExitTime;

    /// <summary>None unless that time lies in the last hours of the offer, which is shown only to players with advertisements.</summary>
    public static MegaChestModelController? MegaChestAboutToEnd(this DateTime time)
    {
        var chest = OffersManager.MegaChest;
        var then = time + NotificationServiceExtensions.ProfileLead;
        return AdErrand.Ads.HasAdsSince(then) && (chest.EndTime - then).TotalHours is > 0 and < MegaChestLastHours ? chest : null;
    }
}
