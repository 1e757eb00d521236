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

    DateTime latest;

    /// <summary>The machine's time up to which it has been followed. Equal to the latest date unless it was set back.</summary>
    DateTime followed;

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

    /// <summary>Each frame. While the machine's time tells nothing, that of the frames counts.</summary>
    public void Advance(float realSeconds)
    {
        var time = MachineUtc;
        Follow(time);
        if (time != followed) latest += TimeSpan.FromSeconds(realSeconds);
    }

    /// <summary>Goes on from that date if it has not come so far.</summary>
    public void RunOnFrom(DateTime utc)
    {
        IsNew = false;
        if (utc > Utc) (latest, followed) = (utc, MachineUtc);
    }

    public void Restore()
    {
        if (Preferences.GetString(Key).Split(' ') is not [var date, var time]) return;
        if (Read(date) is not { } wasDate || Read(time) is not { } wasTime) return;
        (latest, followed, IsNew) = (wasDate, wasTime < wasDate ? wasTime : wasDate, false);
    }

    public void Store()
    {
        if (!IsNew) Preferences.SetString(Key, $"{Utc:O} {followed:O}");
    }

    static DateTime? Read(string text) =>
        DateTime.TryParseExact(text, "O", null, DateTimeStyles.RoundtripKind, out var date) && date.Kind == DateTimeKind.Utc
            ? date < End ? date : End
            : null;

    // A machine's time that was followed once is not followed again. One that lies nearer to where the clock was set back from than to
    // where it went on is that clock set forth again, and no time has passed.
    void Follow(DateTime time)
    {
        bool isSetBackJustNow = followed == latest;
        if (time >= latest) latest = followed = time;
        else if (isSetBackJustNow) followed = time;
        else if (time > followed && time - followed <= latest - time) (latest, followed) = (latest + (time - followed), time);
    }
}
