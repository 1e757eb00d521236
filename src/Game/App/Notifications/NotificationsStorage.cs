/*
 * Keeps the reminders handed to the sender in three maps, scheduled and repeated ones by local
 * time and manual ones by source, and stores them as JSON in a preference. A plan starts with
 * CleanupDeliveredSimpleNotifications, which empties the set of due reminders; the Add methods
 * fill that set again, and CancelWhatIsNotDue drops whatever is not in it. In between, scheduled
 * reminders can push out repeated ones. LoadNotifications has to run before the first plan for
 * earlier reminders to be known, and Save after the last change, since nothing else here writes
 * the preference.
 */
using Game.Services;
using Newtonsoft.Json;

namespace Game;

/// <summary>Remembers what is scheduled, also between runs, so that a new plan cancels only what it replaces.</summary>
sealed class NotificationsStorage
{
    public const string NotificationsPrefsKey = "notifications";

    /// <summary>
    /// Keyed by the reminder's own local time, so each map holds one reminder per moment.
    /// </summary>
    readonly Dictionary<DateTime, NotificationData> scheduledNotifications = [], repeatedNotifications = [];
    readonly Dictionary<NotificationSourceType, NotificationData> manualNotifications = [];

    /// <summary>What the plan that is under way asks for.</summary>
    readonly HashSet<NotificationData> due = [];

    /// <summary>
    /// Replaces the maps with the stored lists, or leaves them as they are when nothing readable is
    /// stored. The keys are rebuilt from the data, so of two entries with the same time the later
    /// one wins.
    /// </summary>
    public void LoadNotifications()
    {
        if (Stored() is not { } stored) return;
        Clear();
        foreach (var data in Present(stored.ScheduledNotifications)) scheduledNotifications[data.LocalDate] = data;
        foreach (var data in Present(stored.RepeatedNotifications)) repeatedNotifications[data.LocalDate] = data;
        // The Id of a manual reminder also restores its key: an entry whose Id does not parse as a
        // source type is not brought back.
        foreach (var data in Present(stored.ManualNotifications))
            if (Enum.TryParse(data.Id, out NotificationSourceType source)) manualNotifications[source] = data;

        // A missing list counts as empty; null entries and dates that fail the sanity check are
        // skipped, so damaged data costs only those entries.
        static IEnumerable<NotificationData> Present(List<NotificationData>? list) =>
            list?.OfType<NotificationData>().Where(data => SaneValues.IsSane(data.LocalDate)) ?? [];
    }

    public void Save() => CustomPlayerPrefs.SetString(NotificationsPrefsKey, JsonConvert.SerializeObject(new NotificationsSaveData
    {
        ManualNotifications = [.. manualNotifications.Values],
        ScheduledNotifications = [.. scheduledNotifications.Values],
        RepeatedNotifications = [.. repeatedNotifications.Values],
    }));

    public void AddSimpleNotification(INotificationSender sender, DateTime time, string id, string bodyKey) =>
        Add(scheduledNotifications, time, sender, time, id, bodyKey);

    public void AddRepeatedNotification(INotificationSender sender, DateTime time, string id, string bodyKey) =>
        Add(repeatedNotifications, time, sender, time, id, bodyKey);

    public void AddManualNotifications(
        INotificationSender sender, NotificationSourceType sourceType, DateTime time, string id, string bodyKey) =>
        Add(manualNotifications, sourceType, sender, time, id, bodyKey);

    /// <summary>
    /// Begins a plan. Forgets what has been delivered or cancelled; otherwise the stored list would grow by two a day.
    /// </summary>
    public void CleanupDeliveredSimpleNotifications(INotificationSender sender)
    {
        // Has to happen before the first Add of a plan, or marks from the previous plan would
        // shield old reminders from CancelWhatIsNotDue.
        due.Clear();
        Clean(manualNotifications);
        Clean(scheduledNotifications);
        Clean(repeatedNotifications);

        void Clean<TKey>(Dictionary<TKey, NotificationData> map) where TKey : notnull
        {
            // Dictionary allows removal during its own enumeration in current .NET; adding an
            // entry here would make the loop throw.
            foreach (var (key, data) in map)
                if (!sender.IsActiveNotification(data)) map.Remove(key);
        }
    }

    /// <summary>
    /// Only exactly equal times collide: a scheduled reminder at 19:00 displaces a repeated one at
    /// 19:00, but not one at 19:01.
    /// </summary>
    public void RemoveRepeatedNotificationsIntersectingWithScheduled(INotificationSender sender)
    {
        foreach (var time in scheduledNotifications.Keys)
            if (repeatedNotifications.Remove(time, out var displaced)) sender.CancelNotification(displaced);
    }

    /// <summary>Ends a plan: a reminder must not outlive its reason.</summary>
    public void CancelWhatIsNotDue(INotificationSender sender)
    {
        Cancel(manualNotifications);
        Cancel(scheduledNotifications);
        Cancel(repeatedNotifications);

        void Cancel<TKey>(Dictionary<TKey, NotificationData> map) where TKey : notnull
        {
            foreach (var (key, data) in map)
            {
                if (due.Contains(data)) continue;
                sender.CancelNotification(data);
                map.Remove(key);
            }
        }
    }

    /// <summary>Whether some lie so late that the machine's clock must have run ahead when they were planned.</summary>
    public bool HasAnyAfter(DateTime lastScheduled, DateTime lastRepeated) =>
        scheduledNotifications.Keys.Any(time => time > lastScheduled) || repeatedNotifications.Keys.Any(time => time > lastRepeated);

    /// <summary>In the plan that is under way. Now, when nothing is scheduled.</summary>
    public DateTime GetMaxScheduledLocalDate() => scheduledNotifications.Values.Where(due.Contains).Select(data => data.LocalDate)
        .DefaultIfEmpty(NotificationServiceExtensions.PlayerNow).Max();

    /// <summary>The preference keeps the old list until the next plan is saved.</summary>
    public void ClearAllNotifications(INotificationSender sender)
    {
        Clear();
        sender.ClearAllNotifications();
    }

    /// <summary>
    /// Keeps one reminder per key. If Id, time and translated text all match, the old one stays;
    /// otherwise it is cancelled and a new one sent. For example, after a change of language the
    /// 09:00 reminder has another text and is sent again, though its Id and time are the same.
    /// </summary>
    void Add<TKey>(
        Dictionary<TKey, NotificationData> map, TKey key, INotificationSender sender, DateTime time, string id, string bodyKey)
        where TKey : notnull
    {
        string body = Texts.Translate(bodyKey);
        if (!map.TryGetValue(key, out var data) || data.Id != id || data.LocalDate != time || !sender.Says(data, body))
        {
            if (data is not null) sender.CancelNotification(data);
            data = map[key] = sender.SendSimpleNotification(time, id, body);
        }
        // Kept reminders are marked as well as new ones, or the end of the plan would cancel those
        // that did not change.
        due.Add(data);
    }

    static NotificationsSaveData? Stored()
    {
        if (!CustomPlayerPrefs.HasKey(NotificationsPrefsKey)) return null;
        string text = CustomPlayerPrefs.GetString(NotificationsPrefsKey);
        CustomDebug.Log($"Loaded notifications: {text}");
        try
        {
            return JsonConvert.DeserializeObject<NotificationsSaveData>(text);
        }
        catch (JsonException error)
        {
            // Broken JSON counts as nothing stored, so loading goes on with the maps unchanged;
            // other kinds of exception reach the caller.
            Log.Warning($"The list of reminders could not be read and is planned anew: {error.Message}");
            return null;
        }
    }

    void Clear()
    {
        scheduledNotifications.Clear();
        manualNotifications.Clear();
        repeatedNotifications.Clear();
    }
}
