using Game.Services;

namespace Game;

enum NotificationPermissionStatus { None = 0, Enabled = 1, Disabled = 2 }

/// <summary>The platform's side of the reminders. Times are local.</summary>
interface INotificationSender
{
    NotificationData SendSimpleNotification(DateTime time, string id, string body);
    bool IsActiveNotification(NotificationData data);

    /// <summary>False after a change of language.</summary>
    bool Says(NotificationData data, string body);

    void CancelNotification(NotificationData data);
    void ClearAllNotifications();
}

/// <summary>Hands the reminders to <see cref="LocalNotifications"/>, all on one channel.</summary>
sealed class AndroidNotificationSender : INotificationSender
{
    const string LargeIconName = "logo", SmallIcon = "small_icon";

    static readonly NotificationChannel Channel = new("reminders", "Reminders", "Reminders channel", Importance: 3, new("main", "Main"));

    public AndroidNotificationSender() => LocalNotifications.Register(Channel);

    /// <summary>The permission has been granted or refused at some time.</summary>
    public static bool HasAnswer => Status != NotificationPermissionStatus.None;

    static NotificationPermissionStatus Status
    {
        get => (NotificationPermissionStatus)CustomPlayerPrefs.GetInt(GamePrefs.NOTIFICATION_STATUS);
        set => CustomPlayerPrefs.SetInt(GamePrefs.NOTIFICATION_STATUS, (int)value);
    }

    /// <summary>Stores the answer in the settings. A player who has refused once is not asked again.</summary>
    public async Task RequestNotificationsPermission()
    {
        if (!LocalNotifications.AsksForPermission) Store(isGranted: true);
        else if (Status == NotificationPermissionStatus.Disabled) Store(isGranted: false);
        else
        {
            LocalNotifications.RequestPermission();
            while (LocalNotifications.Permission == NotificationPermission.Pending) await Tasks.NextFrame();
            if (LocalNotifications.Permission != NotificationPermission.NotAsked)
                Store(isGranted: LocalNotifications.Permission == NotificationPermission.Allowed);
        }
    }

    public NotificationData SendSimpleNotification(DateTime time, string id, string body) => Send(time, id, body, repeat: null);

    public bool IsActiveNotification(NotificationData data) =>
        LocalNotifications.StatusOf(data.AndroidId) == NotificationStatus.Scheduled;

    public bool Says(NotificationData data, string body) =>
        LocalNotifications.Pending.TryGetValue(data.AndroidId, out var planned) && planned.Text == body;

    public void CancelNotification(NotificationData data)
    {
        LocalNotifications.Cancel(data.AndroidId);
        LocalNotifications.ForgetDelivered();
    }

    public void ClearAllNotifications()
    {
        // Reminders that an old version left switched on were granted, also where no answer is stored.
        if (!HasAnswer) Status = NotificationPermissionStatus.Enabled;
        LocalNotifications.CancelAll();
    }

    internal static NotificationData Send(DateTime time, string id, string body, TimeSpan? repeat) => new()
    {
        Id = id,
        AndroidId = LocalNotifications.Schedule(new(Channel.Id, body, time.ToUtcFromPlayerTime(), repeat, SmallIcon, LargeIconName)),
        LocalDate = time,
    };

    static void Store(bool isGranted)
    {
        var settings = SoundInitializer.Settings;
        settings.GetPlayerSettingsData().IsPushNotificationEnabled = isGranted;
        settings.MarkAsDirty();
        Status = isGranted ? NotificationPermissionStatus.Enabled : NotificationPermissionStatus.Disabled;
    }
}
