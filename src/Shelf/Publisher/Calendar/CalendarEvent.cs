namespace OrvennaGames.PlexaCalendar;

/// <summary>Something that runs whenever one of its ranges does, within its period if it has one.</summary>
public sealed class CalendarEvent
{
    public string? id, type, subtype;
    public CalendarEventPeriod? period;
    public List<CalendarRange> ranges = [];

    /// <summary>The window of the first range that is active.</summary>
    public CalendarActiveRange? GetActiveRange(DateTime now)
    {
        if (period is not null && (now < period.start.value || now > period.end.value)) return null;
        foreach (var range in ranges)
        {
            if (range.IsActive(now, out var start, out int index))
                return new() { id = id, startTime = start, duration = range.duration.WholeSeconds, index = index };
        }
        return null;
    }
}

/// <summary>Both ends count as inside.</summary>
public sealed class CalendarEventPeriod
{
    public CalendarTime start = new(), end = new();
}

/// <summary>One running window of an event.</summary>
public sealed class CalendarActiveRange
{
    /// <summary>Names the event.</summary>
    public string? id;

    public DateTime startTime;

    /// <summary>Seconds.</summary>
    public int duration;

    /// <summary>The number of the window.</summary>
    public int index;

    /// <summary>Also when the clock was set back before its start.</summary>
    public bool IsEnded => Calendar.GetTime() is var now && (now < startTime || now > GetEndTime());

    public bool IsActive => !IsEnded;

    public DateTime GetEndTime() => startTime.AddSeconds(duration);
    public CalendarEvent? GetEvent() => Calendar.GetEvent(id);
}
