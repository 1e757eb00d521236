using Message = Game.NotificationsConfig.NotificationData;

namespace Game;

/// <summary>
/// One planning of the reminders: fixed texts in the first days and texts of the sources after them, then the manual
/// ones, and behind all a long run of repeated ones. All times are local unless they say otherwise, and those of the machine's
/// clock, whatever the game's date: a reminder belongs to the player's real morning or evening.
/// </summary>
sealed class NotificationPlanner(
    NotificationsConfig config, INotificationSource[] sources, NotificationsStorage storage, INotificationSender sender)
{
    /// <summary>Days, today included, for which the sources are asked.</summary>
    const int SourceDays = 5;

    const int NoonHour = 12;

    readonly DateTime now = NotificationServiceExtensions.PlayerNow;

    public void Plan()
    {
        storage.CleanupDeliveredSimpleNotifications(sender);
        var lastDay = now.AddDays(Math.Max(SourceDays, config.RequiredNotifications.Count + 1));
        if (storage.HasAnyAfter(lastDay, lastDay.AddDays(config.RepeatedDaysCount + 1))) storage.ClearAllNotifications(sender);
        var firstDay = PlayerProgress.Totals.FirstExactTime.ToPlayerTime().Date;
        if (config.RequiredNotifications.Count < (now.Date - firstDay).Days) PlanFromSources();
        else PlanRequired(firstDay);
        PlanManual();
        storage.RemoveRepeatedNotificationsIntersectingWithScheduled(sender);
        PlanRepeated();
        storage.CancelWhatIsNotDue(sender);
        storage.Save();
    }

    DateTime MorningOf(DateTime day) => day.GetNotificationTime(config.MorningNotificationsHours, config.MorningNotificationsMinutes);
    DateTime EveningOf(DateTime day) => day.GetNotificationTime(config.EveningNotificationsHours, config.EveningNotificationsMinutes);

    /// <summary>Those mornings and evenings of the days that are still to come.</summary>
    IEnumerable<DateTime> Slots(DateTime firstDay, int days) => Enumerable.Range(0, Math.Max(0, days))
        .SelectMany(day => new[] { MorningOf(firstDay.AddDays(day)), EveningOf(firstDay.AddDays(day)) })
        .Where(slot => now < slot);

    IEnumerable<INotificationSource> SourcesOf(NotificationType type) => sources.Where(source => source.Type == type);

    /// <summary>A source that the table does not know has nothing to say.</summary>
    IReadOnlyList<Message> TextsOf(INotificationSource source) => config.SourceNotifications.GetValueOrDefault(source.SourceType, []);

    void AddNotification(DateTime time, Message message)
    {
        if (now < time) storage.AddSimpleNotification(sender, time, message.Id, message.BodyLocalizationKey);
    }

    void PlanRequired(DateTime firstDay)
    {
        foreach (var (index, pair) in config.RequiredNotifications.Index())
        {
            var day = firstDay.AddDays(index + 1);
            AddNotification(EveningOf(day), pair.EveningNotification);
            AddNotification(MorningOf(day), pair.MorningNotification);
        }
    }

    /// <summary>A source leaves the plan for good at the first slot at which it is not true, or when its texts are used up.</summary>
    void PlanFromSources()
    {
        var unused = SourcesOf(NotificationType.Scheduled).ToDictionary(source => source, source => TextsOf(source).ToList());
        foreach (var slot in Slots(DateTime.SpecifyKind(now.Date, DateTimeKind.Unspecified), SourceDays))
        {
            unused.FilterEligibleSources(slot.ToUtcFromPlayerTime());
            if (unused.GetRandomNotificationDataOrNull() is not { } message) return;
            AddNotification(slot, message);
        }
    }

    void PlanManual()
    {
        foreach (var source in SourcesOf(NotificationType.Manual))
        {
            if (source is not IManualNotificationSource manual || TextsOf(source) is not [_, ..] texts) continue;
            var time = manual.GetNotificationTime(now);
            if (!source.CanNotify(time.ToUtcFromPlayerTime())) continue;
            var message = Rand.Pick(texts);
            storage.AddManualNotifications(sender, source.SourceType, time, message.Id, message.BodyLocalizationKey);
        }
    }

    void PlanRepeated()
    {
        var last = storage.GetMaxScheduledLocalDate();
        var texts = SourcesOf(NotificationType.Repeated).Where(source => source.CanNotify(last)).SelectMany(TextsOf).ToList();
        if (texts.Count == 0) return;
        texts.Shuffle();

        bool followsLaterDay = last.Date > now.Date;
        var slots = Slots((followsLaterDay ? last : now).Date.AddDays(1), config.RepeatedDaysCount);
        if (followsLaterDay && last.Hour < NoonHour) slots = slots.Prepend(EveningOf(last.Date));
        foreach (var (index, slot) in slots.Index())
        {
            var message = texts[index % texts.Count];
            storage.AddRepeatedNotification(sender, slot, message.Id, message.BodyLocalizationKey);
        }
    }
}

/// <summary>The planner's draws and times. The player's zone is the clock's, which in a test is not the machine's.</summary>
static class NotificationServiceExtensions
{
    public static DateTime PlayerNow => Clock.MachineLocal;

    /// <summary>How far the dates of the profile are ahead of the player's, whose clock was set back.</summary>
    public static TimeSpan ProfileLead => Clock.Utc - Clock.MachineUtc;

    public static void FilterEligibleSources(this Dictionary<INotificationSource, List<Message>> unused, DateTime utc)
    {
        foreach (var source in unused.Keys)
            if (!source.CanNotify(utc)) unused.Remove(source);
    }

    /// <summary>Takes a text out of the list of one of the sources that have any left.</summary>
    public static Message? GetRandomNotificationDataOrNull(this Dictionary<INotificationSource, List<Message>> unused) =>
        unused.Values.Where(texts => texts.Count > 0).ToList() is [_, ..] lists
            ? Rand.Pick(lists).GetRandomConfigNotificationOrNull()
            : null;

    public static Message? GetRandomConfigNotificationOrNull(this List<Message> texts)
    {
        if (texts.Count == 0) return null;
        var taken = Rand.Pick(texts);
        texts.Remove(taken);
        return taken;
    }

    public static DateTime GetNotificationTime(this DateTime day, int hours, int minutes) => day.AddHours(hours).AddMinutes(minutes);

    /// <summary>From a date of the profile.</summary>
    public static DateTime ToPlayerTime(this DateTime utc) => DateTime.SpecifyKind(
        TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc - ProfileLead, DateTimeKind.Utc), Clock.Zone), DateTimeKind.Unspecified);

    /// <summary>Also takes a time that the change to summer time skips.</summary>
    public static DateTime ToUtcFromPlayerTime(this DateTime local) => DateTime.SpecifyKind(
        local - Clock.Zone.GetUtcOffset(DateTime.SpecifyKind(local, DateTimeKind.Unspecified)), DateTimeKind.Utc);
}
