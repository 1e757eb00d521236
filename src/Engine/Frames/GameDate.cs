using System.Globalization;

namespace Engine;

/// <summary>
/// The date that all of the game goes by. It follows the machine's clock but never goes back: where that is set back, it runs on from the
/// latest date that it has seen. So a turned clock locks nothing, and turning it to and fro gains nothing.
/// </summary>
sealed class GameDate(TimeProvider machine)
{
    const string Key = "game_date";

    /// <summary>Whatever a machine says, the game must be able to reckon some years beyond it.</summary>
    static readonly DateTime End = new(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Behind the latest date, an absence counts for no more than this. Every wait of the game ends within it, and a clock that is set
    /// forth and back once more uses up no more of the time to come.
    /// </summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(7);

    DateTime latest;

    /// <summary>What the machine's clock said last.</summary>
    DateTime seen;

    /// <summary>The machine's times that have counted since it was set back behind the latest date. None counts twice.</summary>
    readonly List<(DateTime From, DateTime To)> counted = [];

    /// <summary>The player's files had none yet. Until <see cref="RunOnFrom"/> has been told what they hold, none is stored.</summary>
    public bool IsNew { get; private set; } = true;

    public DateTime Utc
    {
        get
        {
            Follow(MachineUtc);
            return latest;
        }
    }

    public TimeZoneInfo Zone => machine.LocalTimeZone;

#pragma warning disable RS0030 // This is the one place that asks the machine.
    public DateTime MachineUtc => machine.GetUtcNow().UtcDateTime is var utc && utc < End ? utc : End;
#pragma warning restore RS0030

    /// <summary>Each frame. While the machine's time has counted before, that of the frames counts.</summary>
    public void Advance(float realSeconds)
    {
        Follow(MachineUtc);
        foreach (var (from, to) in counted)
        {
            if (from <= seen && seen < to)
            {
                latest += TimeSpan.FromSeconds(realSeconds);
                break;
            }
        }
    }

    /// <summary>Goes on from that date if it has not come so far.</summary>
    public void RunOnFrom(DateTime utc)
    {
        IsNew = false;
        if (utc > Utc) latest = utc;
    }

    public void Restore()
    {
        if (Preferences.GetString(Key).Split(' ') is not [var date, var time, .. var spans]) return;
        if (Read(date) is not { } wasDate || Read(time) is not { } wasTime) return;
        (latest, seen, IsNew) = (wasDate, wasTime < wasDate ? wasTime : wasDate, false);
        foreach (string[] span in spans.Chunk(2))
        {
            if (span is [var start, var end] && Read(start) is { } from && Read(end) is { } to && from < to) counted.Add((from, to));
        }
    }

    public void Store()
    {
        if (IsNew) return;
        IEnumerable<DateTime> times = [Utc, seen, .. counted.SelectMany(span => new[] { span.From, span.To })];
        Preferences.SetString(Key, string.Join(' ', times.Select(time => time.ToString("O", CultureInfo.InvariantCulture))));
    }

    static DateTime? Read(string text) =>
        DateTime.TryParseExact(text, "O", null, DateTimeStyles.RoundtripKind, out var date) && date.Kind == DateTimeKind.Utc
            ? date < End ? date : End
            : null;

    void Follow(DateTime time)
    {
        if (time >= latest)
        {
            latest = time;
            counted.Clear();
        }
        else if (time > seen)
        {
            latest += Count(time - seen > LongestAbsence ? time - LongestAbsence : seen, time);
        }
        seen = time;
    }

    /// <summary>How much of that span had not counted yet.</summary>
    TimeSpan Count(DateTime from, DateTime to)
    {
        var (start, end, isNew) = (from, to, to - from);
        for (int i = counted.Count - 1; i >= 0; i--)
        {
            var span = counted[i];
            if (span.From > to || span.To < from) continue;
            isNew -= Earlier(span.To, to) - Later(span.From, from);
            (start, end) = (Earlier(span.From, start), Later(span.To, end));
            counted.RemoveAt(i);
        }
        counted.Add((start, end));
        return isNew;
    }

    static DateTime Earlier(DateTime a, DateTime b) => a < b ? a : b;
    static DateTime Later(DateTime a, DateTime b) => a > b ? a : b;
}
