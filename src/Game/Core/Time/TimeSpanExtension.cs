namespace Game;

/// <summary>Countdowns as the player reads them. A format without a place for days or hours drops them.</summary>
public static class TimeSpanExtension
{
    public static string ToHHMMSS(this TimeSpan span) => Left(span).ToString(@"hh\:mm\:ss");
    public static string ToMMSS(this TimeSpan span) => Left(span).ToString(@"mm\:ss");

    static TimeSpan Left(TimeSpan span) => span > TimeSpan.Zero ? span : TimeSpan.Zero;
}
