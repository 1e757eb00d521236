using Newtonsoft.Json;

namespace Engine;

public enum NotificationStatus { Unknown, Scheduled, Delivered }

public enum NotificationPermission { NotAsked, Pending, Allowed, Denied }

public sealed record NotificationGroup(string Id, string Name);

/// <param name="Importance">From 1, silent, to 5; 3 is usual.</param>
public sealed record NotificationChannel(string Id, string Name, string Description, int Importance, NotificationGroup Group);

/// <param name="Repeat">None for one that comes once.</param>
public sealed record Notification(
    string Channel, string Text, DateTime FireUtc, TimeSpan? Repeat = null, string SmallIcon = "", string LargeIcon = "");

/// <summary>
/// Messages that fall due at a time of the wall clock. The host shows those that fall due while the window is out of
/// focus; the others pass unseen. The plan is kept in the preferences, and nothing comes while the program is closed.
/// </summary>
public static class LocalNotifications
{
    const string PlanKey = "engine_notifications";

    static readonly Dictionary<string, NotificationChannel> channels = [];
    static readonly HashSet<int> delivered = [];
    static Action<Notification>? show;
    static Plan plan = new();
    static bool isPlanChanged;

    /// <summary>UTC. Nothing is due before it, so that most frames need not look at the plan.</summary>
    static DateTime nextLook;

    /// <summary>A desktop never asks; a test can play a system that does.</summary>
    public static bool AsksForPermission { get; set; }

    public static NotificationPermission Permission { get; set; }

    /// <summary>By their identifiers.</summary>
    public static IReadOnlyDictionary<int, Notification> Pending => plan.Pending;

    /// <summary>Leaves <see cref="Permission"/> pending if the player has not answered yet.</summary>
    public static void RequestPermission()
    {
        if (Permission == NotificationPermission.NotAsked) Permission = NotificationPermission.Pending;
    }

    public static void Register(NotificationChannel channel) => channels[channel.Id] = channel;

    /// <summary>Gives an identifier that no other notification has had, in this run or an earlier one.</summary>
    public static int Schedule(Notification notification)
    {
        if (!channels.ContainsKey(notification.Channel))
            throw new ArgumentException($"Channel \"{notification.Channel}\": expected a registered one.", nameof(notification));
        plan.Pending[++plan.LastId] = notification;
        isPlanChanged = true;
        nextLook = DateTime.MinValue;
        return plan.LastId;
    }

    public static NotificationStatus StatusOf(int id) =>
        plan.Pending.ContainsKey(id) ? NotificationStatus.Scheduled
        : delivered.Contains(id) ? NotificationStatus.Delivered
        : NotificationStatus.Unknown;

    public static void Cancel(int id) => isPlanChanged |= plan.Pending.Remove(id);

    /// <summary>What is on the desktop already stays there until it expires.</summary>
    public static void ForgetDelivered() => delivered.Clear();

    public static void CancelAll()
    {
        isPlanChanged |= plan.Pending.Count > 0;
        plan.Pending.Clear();
        ForgetDelivered();
    }

    /// <summary>Each frame, and by the host while the game is paused.</summary>
    public static void Step()
    {
        if (plan.Pending.Count > 0 && Clock.MachineUtc >= nextLook) TakeDue(areShown: App.IsPaused);
        Store();
    }

    internal static void Store()
    {
        if (isPlanChanged) Preferences.SetString(PlanKey, ProfileJson.Write(plan));
        isPlanChanged = false;
    }

    internal static void Reset(Action<Notification>? desktop)
    {
        show = desktop;
        channels.Clear();
        delivered.Clear();
        AsksForPermission = isPlanChanged = false;
        Permission = NotificationPermission.Allowed;
        plan = StoredPlan();
        TakeDue(areShown: false);
    }

    static Plan StoredPlan()
    {
        try
        {
            if (Preferences.Has(PlanKey) && ProfileJson.Read<Plan>(Preferences.GetString(PlanKey)) is { } stored
                && stored.Pending.Values.All(notification => notification is not null))
                return stored;
        }
        catch (JsonException error)
        {
            Log.Warning($"The planned notifications could not be read and were dropped: {error.Message}");
        }
        return new Plan();
    }

    static void TakeDue(bool areShown)
    {
        var now = Clock.MachineUtc;
        var allDue = plan.Pending.Where(entry => entry.Value.FireUtc <= now).OrderBy(entry => entry.Value.FireUtc).ToList();
        foreach (var (id, due) in allDue)
        {
            isPlanChanged = true;
            if (due.Repeat is { Ticks: > 0 } period)
                plan.Pending[id] = due with { FireUtc = now.AddTicks(period.Ticks - (now - due.FireUtc).Ticks % period.Ticks) };
            else plan.Pending.Remove(id);

            if (areShown) delivered.Add(id);
        }

        // After the machine has slept there are many, and a burst of them would say no more than the last.
        if (areShown && show is not null && allDue is [.., var (_, last)]) Guard.Run(show, last);
        nextLook = plan.Pending.Values.Select(waiting => waiting.FireUtc).DefaultIfEmpty().Min();
    }

    sealed class Plan
    {
        public int LastId;
        public Dictionary<int, Notification> Pending = [];
    }
}
