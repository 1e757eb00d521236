/*
 * Adds thin extension members to the notification types, each handing its work to one existing
 * call or lookup.
 */
using NotificationData = Game.Services.NotificationData;

namespace Game;

/// <summary>A reminder that comes back every day, and shorter names for two lookups.</summary>
static class Reminders
{
    extension(AndroidNotificationSender)
    {
        // The first showing is at the given time; the one-day span passed to Send makes it repeat.
        public static NotificationData SendEveryDayNotification(DateTime time, string id, string body) =>
            AndroidNotificationSender.Send(time, id, body, TimeSpan.FromDays(1));
    }

    extension(NotificationsStorage storage)
    {
        public void Initialize() => storage.LoadNotifications();
    }

    extension(NotificationsConfig config)
    {
        public IReadOnlyList<NotificationsConfig.NotificationData> GetNotificationsBySource(NotificationSourceType sourceType) =>
            config.SourceNotifications[sourceType];
    }
}
