namespace Game;

/// <summary>
/// Reminds the player to come back. While reminders are switched on, every scene switch plans them anew, and so does the loss of the focus:
/// only from then on they are shown.
/// </summary>
sealed class NotificationService
{
    static NotificationService? instance;

    readonly NotificationsConfig notificationsConfig;
    readonly AndroidNotificationSender notificationSender = new();
    readonly NotificationsStorage notificationsStorage = new();

    readonly INotificationSource[] notificationSources =
    [
        new CurrenciesNotificationSource(),
        new MissionsNotificationSource(),
        new UncompletedMissionsNotificationsSource(),
        new UncollectedEverydayRewardsNotificationSource(),
        new MegaChestNotificationSource(),
        new AdsChainNotificationSource(),
        new RetentionNotificationSource(),
    ];

    bool isInitialized;

    public NotificationService(NotificationsConfig notificationsConfig)
    {
        this.notificationsConfig = notificationsConfig;
        instance = this;
    }

    static NotificationService Instance => instance ?? throw new InvalidOperationException("The game has not started.");

    static bool IsSwitchedOn =>
        SoundInitializer.Settings.GetPlayerSettingsData().IsPushNotificationEnabled;

    /// <summary>A grant switches reminders on, whatever the player had set; a refusal switches them off.</summary>
    public static async Task RequestNotificationsPermission()
    {
        var service = Instance;
        await service.notificationSender.RequestNotificationsPermission();
        service.UpdateCurrentNotifications();
    }

    /// <summary>For the screens that ask unbidden: a player who has had reminders and switched them off is left alone.</summary>
    public static Task RequestPermissionUnlessSwitchedOff() =>
        IsSwitchedOn || !AndroidNotificationSender.HasAnswer ? RequestNotificationsPermission() : Task.CompletedTask;

    public static void ClearAllNotifications() => Instance.notificationsStorage.ClearAllNotifications(Instance.notificationSender);

    public void Initialize()
    {
        notificationsStorage.LoadNotifications();
        isInitialized = true;
    }

    public void UpdateCurrentNotifications()
    {
        if (!isInitialized || !IsSwitchedOn) return;
        new NotificationPlanner(notificationsConfig, notificationSources, notificationsStorage, notificationSender).Plan();
    }
}
