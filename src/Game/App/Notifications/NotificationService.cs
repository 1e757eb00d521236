namespace Game;

/// <summary>Reminds the player to come back. While reminders are switched on, every scene switch plans them anew.</summary>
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

    /// <summary>A grant switches reminders on, whatever the player had set; a refusal switches them off.</summary>
    public static async Task RequestNotificationsPermission()
    {
        var service = Instance;
        await service.notificationSender.RequestNotificationsPermission();
        service.UpdateCurrentNotifications();
    }

    public static void ClearAllNotifications() => Instance.notificationsStorage.ClearAllNotifications(Instance.notificationSender);

    public void Initialize()
    {
        notificationsStorage.LoadNotifications();
        isInitialized = true;
    }

    public void UpdateCurrentNotifications()
    {
        var settings = PlayerProfile.GetModelController<PlayerSettingsModelController>().GetPlayerSettingsData();
        if (!isInitialized || !settings.IsPushNotificationEnabled) return;
        new NotificationPlanner(notificationsConfig, notificationSources, notificationsStorage, notificationSender).Plan();
    }
}
