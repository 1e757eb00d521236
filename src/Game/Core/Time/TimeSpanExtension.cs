namespace Game;

/// <summary>Countdowns as the player reads them. A format without a place for days or hours drops them.</summary>
public static class TimeSpanExtension
{
    public static string ToDDHHMMSS(this TimeSpan span) => $"{Left(span).Days:D2}:{span.ToHHMMSS()}";
    public static string ToHHMMSS(this TimeSpan span) => Left(span).ToString(@"hh\:mm\:ss");
    public static string ToHHMM(this TimeSpan span) => Left(span).ToString(@"hh\:mm");
    public static string ToMMSS(this TimeSpan span) => Left(span).ToString(@"mm\:ss");

    /// <summary>Minutes and seconds, with the hours counted into the minutes: 123:04.</summary>
    public static string ToTimerString(this TimeSpan span) => $"{span.Hours * TimeSpan.MinutesPerHour + span.Minutes:D2}:{span.Seconds:D2}";

    /// <summary>With the days counted into the hours: 26:03:04.</summary>
    public static string ToShortTimeString(this TimeSpan span) => $"{(int)span.TotalHours}:{span.Minutes:D2}:{span.Seconds:D2}";

    static TimeSpan Left(TimeSpan span) => span > TimeSpan.Zero ? span : TimeSpan.Zero;
}
