using OrvennaGames.PlexaCore;

namespace OrvennaGames.PlexaCalendar;

/// <summary>When an event runs: by a pattern, from a start (once or periodically), or, with neither, always.</summary>
public sealed class CalendarRange
{
    /// <summary>A pattern of <see cref="TimeRange"/>. It is read once; later changes have no effect.</summary>
    public string? repeat;

    public CalendarTime? start;
    public CalendarSpan? every;

    /// <summary>The length of each window.</summary>
    public CalendarSpan duration = new();

    /// <summary>The number of the first window.</summary>
    public int startIndex;

    TimeRange? timeRange;

    /// <exception cref="InvalidOperationException"><see cref="every"/> is not above zero.</exception>
    public bool IsActive(DateTime now, out DateTime startTime, out int index)
    {
        startTime = DateTime.MinValue;
        index = startIndex;
        if (!string.IsNullOrEmpty(repeat))
        {
            timeRange ??= new TimeRange(repeat, duration.WholeSeconds);
            startTime = timeRange.GetStartTime(now);
            return startTime <= now && now - startTime < duration.value;
        }

        if (start?.value is not { } first) return true;
        if (first > now) return false;
        startTime = first;
        if (every?.value.Ticks is { } period)
        {
            if (period <= 0) throw new InvalidOperationException($"Range from {start}: expected \"every\" above 0, found {every}.");
            long passed = (now - first).Ticks / period;
            index += (int)passed;
            startTime = first.AddTicks(passed * period);
        }
        return now - startTime < duration.value;
    }
}
