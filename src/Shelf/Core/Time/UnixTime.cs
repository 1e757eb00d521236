/*
 * Converts dates to and from counts since 1970, and cuts dates down to a coarser unit. Both stamps
 * go through SinceEpoch, which first brings a date that is not UTC to UTC; the way back gives UTC
 * dates.
 */
namespace OrvennaGames.PlexaCore;

/// <summary>Time stamps since 1970, and dates cut to a coarser unit. A date that is not UTC is read in the player's zone.</summary>
public static class TimeExtensions
{
    public static DateTime Epoch => DateTime.UnixEpoch;

    /// <summary>
    /// Whole-number division cuts towards zero, so half a second before 1970 gives 0.
    /// </summary>
    public static long ToUnixTimestamp(this DateTime date) => SinceEpoch(date).Ticks / TimeSpan.TicksPerSecond;
    public static long ToUnixMilliseconds(this DateTime date) => SinceEpoch(date).Ticks / TimeSpan.TicksPerMillisecond;
    public static DateTime SecondsToDateTime(this long seconds) => Epoch + TimeSpan.FromSeconds(seconds);
    public static DateTime MillisecondsToDateTime(this long milliseconds) => Epoch + TimeSpan.FromMilliseconds(milliseconds);

    public static DateTime Truncate(this DateTime date, long resolutionTicks) => date.AddTicks(-(date.Ticks % resolutionTicks));
    public static DateTime TruncateMilliseconds(this DateTime date) => date.Truncate(TimeSpan.TicksPerSecond);
    public static DateTime StartOfDay(this DateTime date) => date.Date;
    /// <summary>
    /// Day 17 goes back 16 days.
    /// </summary>
    public static DateTime FirstDayOfMonth(this DateTime date) => date.Date.AddDays(1 - date.Day);

    /// <summary>
    /// Without the Unspecified kind, GetUtcOffset would first convert a local date from the
    /// machine's zone.
    /// </summary>
    static TimeSpan SinceEpoch(DateTime date) => date.Kind == DateTimeKind.Utc
        ? date - Epoch
        : date - Epoch - Clock.Zone.GetUtcOffset(DateTime.SpecifyKind(date, DateTimeKind.Unspecified));
}
