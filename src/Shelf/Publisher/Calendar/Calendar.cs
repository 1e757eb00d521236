namespace OrvennaGames.PlexaCalendar;

// Inside the namespace, so that Signal is the library's and not the engine's.
using OrvennaGames.PlexaCore;

/// <summary>Knows the timed events and which of them run. Its owner calls <see cref="CheckEvents"/> as often as it cares.</summary>
public static class Calendar
{
    public static readonly Signal<CalendarActiveRange> onStarted = new(), onEnded = new();

    static List<CalendarEvent> events = [];

    /// <summary>In the order of their starting; one for each event at most.</summary>
    static List<CalendarActiveRange> activeRanges = [];

    static Dictionary<string, DateTime> namedDates = [];
    static Func<DateTime>? timeProvider;

    /// <summary>The collections are used as they are, so that their owner can save them.</summary>
    public static void Init(
        List<CalendarEvent> events, List<CalendarActiveRange> activeRanges, Dictionary<string, DateTime> namedDates)
    {
        Calendar.events = events;
        Calendar.activeRanges = activeRanges;
        Calendar.namedDates = namedDates;
    }

    public static void AddEvent(CalendarEvent added) => events.Add(added);

    /// <exception cref="ArgumentException">The name is taken.</exception>
    public static void AddNamedDate(string name, DateTime date) => namedDates.Add(name, date);

    public static void SetTimeProvider(Func<DateTime>? provider) => timeProvider = provider;
    public static DateTime GetTime() => timeProvider?.Invoke() ?? Clock.Utc;

    public static CalendarEvent? GetEvent(string? id) => events.Find(known => known.id == id);
    public static List<CalendarActiveRange> GetActiveRanges() => activeRanges;
    public static DateTime GetNamedDate(string name) => namedDates.GetValueOrDefault(name, DateTime.MinValue);

    public static CalendarActiveRange? GetActiveByType(string type) =>
        activeRanges.Find(range => range.GetEvent()?.type == type);

    /// <summary>Ends the windows that are over, and then starts those that are due.</summary>
    public static void CheckEvents()
    {
        var ended = activeRanges.FindAll(range => range.IsEnded);
        activeRanges.RemoveAll(ended.Contains);
        ended.ForEach(onEnded.Fire);

        // By index: a listener may add events.
        var now = GetTime();
        for (int i = 0; i < events.Count; i++)
            if (Running(events[i].id) is null) StartEvent(events[i].GetActiveRange(now));
    }

    /// <summary>False when its event runs already.</summary>
    public static bool StartEvent(CalendarActiveRange? range)
    {
        if (range is null || Running(range.id) is not null) return false;
        activeRanges.Add(range);
        onStarted.Fire(range);
        return true;
    }

    public static void StopEvent(string id)
    {
        if (Running(id) is not { } range) return;
        activeRanges.Remove(range);
        onEnded.Fire(range);
    }

    static CalendarActiveRange? Running(string? id) => activeRanges.Find(range => range.id == id);
}
