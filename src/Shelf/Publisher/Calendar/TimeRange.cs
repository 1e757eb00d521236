namespace OrvennaGames.PlexaCore;

/// <summary>
/// A window that recurs: "10:00", "*:30", "mon 18:00", or "day/month * year hours:minutes", whose third part is not
/// read. A part that is "*" or unreadable means any.
/// </summary>
public sealed class TimeRange
{
    const int Any = -1;

    public static readonly IReadOnlyList<string> Months =
        ["jan", "feb", "mar", "apr", "may", "jun", "jul", "aug", "sep", "oct", "nov", "dec"];

    public static readonly IReadOnlyList<string> DaysOfWeek = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"];

    public int year = Any, month = Any, day = Any, hours = Any, minutes = Any, dayOfWeek = Any;

    /// <summary>Seconds.</summary>
    public int duration;

    readonly string pattern;

    /// <exception cref="FormatException">The pattern has one, four or five parts.</exception>
    public TimeRange(string start, int duration)
    {
        pattern = start;
        this.duration = duration;
        string[] parts = start.Split(':', ' ', '/');
        int hoursAt = parts.Length switch
        {
            2 => 0,
            3 => 1,
            >= 6 => 4,
            _ => throw new FormatException($"Pattern \"{start}\": expected 2, 3 or 6 parts, found {parts.Length}."),
        };
        hours = Parse(parts[hoursAt]);
        minutes = Parse(parts[hoursAt + 1]);
        if (parts.Length == 3) dayOfWeek = ParseDayOfWeek(parts[0]);
        if (parts.Length < 6) return;
        day = Parse(parts[0]);
        month = ParseMonth(parts[1]);
        year = Parse(parts[3]);
    }

    public static int Parse(string text) => int.TryParse(text, out int number) ? number : Any;
    public static int ParseMonth(string text) => ParseName(text, Months, first: 1);
    public static int ParseDayOfWeek(string text) => ParseName(text, DaysOfWeek, first: 0);

    /// <summary>When the last window began. With a fixed year it may still be to come.</summary>
    /// <exception cref="InvalidOperationException">The pattern names a date that does not exist, as 31 in April.</exception>
    public DateTime GetStartTime(DateTime now)
    {
        var start = FilledInFrom(now);
        if (dayOfWeek != Any)
        {
            start = start.AddDays(-(((int)start.DayOfWeek - dayOfWeek + 7) % 7));
            return start < now ? start : start.AddDays(-7);
        }
        return year != Any || start <= now ? start
            : month != Any ? start.AddYears(-1)
            : day != Any ? start.AddMonths(-1)
            : hours == Any ? start.AddHours(-1)
            : start.AddDays(-1);
    }

    public DateTime GetFinishTime(DateTime now) => GetStartTime(now).AddSeconds(duration);
    public long GetSecondsLeft(DateTime now) => (long)(GetFinishTime(now) - now).TotalSeconds;
    public bool IsActive(DateTime now) => GetStartTime(now) <= now && GetSecondsLeft(now) > 0;

    static int ParseName(string text, IReadOnlyList<string> names, int first) =>
        names.ToList().IndexOf(text) is >= 0 and var index ? first + index : Parse(text);

    static int Or(int part, int ofNow) => part == Any ? ofNow : part;

    DateTime FilledInFrom(DateTime now)
    {
        if (dayOfWeek is < Any or > (int)DayOfWeek.Saturday)
            throw new InvalidOperationException($"Pattern \"{pattern}\": expected a weekday from 0 to 6.");
        try
        {
            return new DateTime(
                Or(year, now.Year), Or(month, now.Month), Or(day, now.Day),
                Or(hours, now.Hour), Or(minutes, now.Minute), 0, now.Kind);
        }
        catch (ArgumentOutOfRangeException error)
        {
            throw new InvalidOperationException($"Pattern \"{pattern}\" names no existing time on {now:yyyy-MM-dd}.", error);
        }
    }
}
