namespace Game.Services;

/// <summary>One scheduled reminder, as it is stored.</summary>
public sealed class NotificationData
{
    /// <summary>By this the table of reminders finds its text.</summary>
    public string? Id;

    /// <summary>Given by the notification layer.</summary>
    public int AndroidId;

    /// <summary>Never set; stored lists have the key.</summary>
    [Dormant] public string? IosId;

    public DateTime LocalDate;
}

sealed class NotificationsSaveData
{
    public List<NotificationData>? ManualNotifications = [], ScheduledNotifications = [], RepeatedNotifications = [];
}
