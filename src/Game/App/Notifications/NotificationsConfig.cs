namespace Game;

/// <summary>When reminders are planned, and what they may say.</summary>
[Shared]
public sealed class NotificationsConfig
{
    /// <summary>Local time.</summary>
    public int MorningNotificationsHours = 9, EveningNotificationsHours = 19;

    /// <summary>Past that hour.</summary>
    public int MorningNotificationsMinutes = 0, EveningNotificationsMinutes = 0;

    /// <summary>How many days ahead repeated reminders are planned.</summary>
    public int RepeatedDaysCount = 60;

    public IReadOnlyList<RequiredNotificationsData> RequiredNotifications = [];

    /// <summary>The texts among which each source chooses.</summary>
    public Dictionary<NotificationSourceType, IReadOnlyList<NotificationData>> SourceNotifications = [];

    [Shared]
    public sealed record NotificationData(string Id, string BodyLocalizationKey);

    [Shared]
    public sealed record RequiredNotificationsData(NotificationData MorningNotification, NotificationData EveningNotification);
}

public enum NotificationSourceType
{
    CurrencyOverflow = 0, MegaChest = 1, AdChain = 2, MissionsUncompletedProgress = 3, UncompletedMissions = 4,
    UncollectedEverydayRewardsNotificationSource = 5, Retention = 6,
}
