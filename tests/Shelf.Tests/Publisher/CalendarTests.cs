/*
 * Checks the calendar's text formats, its recurring ranges and the signals of its events. Calendar
 * is static, so the constructor initialises it with three empty lists before each test. Spans,
 * moments and patterns are tested directly on their own types, while the event test replaces the
 * time provider and calls CheckEvents for each moment it wants to look at.
 */
using OrvennaGames.PlexaCalendar;
using OrvennaGames.PlexaCore;
using OrvennaGames.PlexaJson;

namespace Shelf.Tests;

public sealed class CalendarTests : LibraryTest
{
    public CalendarTests() => Calendar.Init([], [], []);

    /// <summary>
    /// A number without a known unit counts as nothing. A minus sign anywhere turns the whole span
    /// negative: "1h-30m" is 3600 + 1800 seconds, negated to -5400, and not half an hour.
    /// </summary>
    [Theory]
    [InlineData("1d2h30m", 95400, "1d2h30m")]
    [InlineData("90m", 5400, "1h30m")]
    [InlineData("1 d", 86400, "1d")]
    [InlineData("1h-30m", -5400, "-1h30m")]
    [InlineData("3605s", 3605, "1h5s")]
    [InlineData("5", 0, "0s")]
    [InlineData("2x", 0, "0s")]
    [InlineData("", 0, "0s")]
    public void Spans_are_read_leniently_and_written_short(string text, int seconds, string written)
    {
        var span = CalendarSpan.FromString(text);
        Assert.Equal((seconds, written), (span.value.TotalSeconds, span.ToString()));
    }

    [Theory]
    [InlineData("@launch+2d+1h", "2024-03-03 10:00")]
    [InlineData("@unknown+2d", "0001-01-03")]
    [InlineData("@unknown+-2d", "0001-01-01")]
    [InlineData("01/02/2024 10:00", "2024-02-01 10:00")]
    [InlineData("1/2/2024 10:00", "0001-01-01")]
    public void Moments_are_fixed_or_counted_from_a_name(string formula, string moment)
    {
        Calendar.AddNamedDate("launch", At("2024-03-01 10:00"));
        Assert.Equal(At(moment), CalendarTime.FromString(formula).value);
    }

    [Theory]
    [InlineData("10:00", 60, "10:00", "HH:mm")]
    [InlineData("23:30", 90, "23:30", "HH:mm")]
    [InlineData("*:15", 10, "15", "mm")]
    [InlineData("mon 18:00", 2000, "Mon 18:00", "ddd HH:mm")]
    [InlineData("0 00:00", 1440, "Sun 00:00", "ddd HH:mm")]
    [InlineData("28/* * * 12:00", 5000, "28 12:00", "dd HH:mm")]
    [InlineData("31/dec * * 22:00", 300, "31.12 22:00", "dd.MM HH:mm")]
    [InlineData("29/feb * 2024 06:00", 3000, "29.02.2024 06:00", "dd.MM.yyyy HH:mm")]
    public void Patterns_agree_with_a_count_of_the_minutes_of_a_leap_year(string pattern, int minutes, string begins, string format)
    {
        var range = new TimeRange(pattern, minutes * 60);
        // Minutes left in the current window, counted without the range's own arithmetic so that
        // the two can be compared.
        int left = 0;
        // Starts a month early because a window may reach into the tested year: the one from 31
        // December 22:00 with 300 minutes lasts until 03:00 on 1 January.
        for (var minute = At("2023-12-01"); minute.Year < 2025; minute = minute.AddMinutes(1))
        {
            // A minute that prints like the beginning of the pattern opens a full window; any
            // other uses one minute up. With 60 minutes from 10:00, 10:59 has 1 left and 11:00 has
            // 0.
            left = minute.ToString(format) == begins ? minutes : Math.Max(0, left - 1);
            if (minute.Year < 2024) continue;
            // Asking in the middle of the minute keeps clear of the borders: at 10:00:30 a window
            // of 60 minutes has 60 * 60 - 30 = 3570 seconds left.
            var now = minute.AddSeconds(30);
            long counted = Math.Max(0, left * 60 - 30), told = range.IsActive(now) ? range.GetSecondsLeft(now) : 0;
            if (counted != told) Assert.Fail($"{now}: {told} seconds left instead of {counted}.");
        }
    }

    [Fact]
    public void What_cannot_be_answered_is_an_error_that_names_it()
    {
        var april = At("2024-04-10");
        Assert.Contains("\"1 2 3 4\"", Assert.Throws<FormatException>(() => new TimeRange("1 2 3 4", 1)).Message);
        // April has no 31st, and asking for the start throws instead of going back to 31 March.
        Assert.Throws<InvalidOperationException>(() => new TimeRange("31/* * * 10:00", 1).GetStartTime(april));
        var never = new CalendarRange { start = CalendarTime.FromString("01/01/2024 00:00"), every = new() };
        Assert.Throws<InvalidOperationException>(() => never.IsActive(april, out _, out _));
    }

    [Fact]
    public void An_event_out_of_json_ends_one_window_before_it_starts_the_next_and_stops_with_its_period()
    {
        // The period runs from 1 to 24 January. Windows of one day begin each week from 1 January,
        // so index 2 begins on the 15th, index 3 on the 22nd and index 4 on the 29th, after the
        // period has ended.
        const string Json = """
            {"id":"cup","type":"race","subtype":null,"period":{"start":"@launch","end":"@launch+23d"},"ranges":[
            {"repeat":null,"start":"01/01/2024 00:00","every":"7d","duration":"1d","startIndex":0}]}
            """;
        var cup = JsonUtils.FromJsonString<CalendarEvent>(Json)!;
        Assert.Equal(Json.ReplaceLineEndings(""), JsonUtils.GetJsonString(cup));
        Calendar.AddEvent(cup);
        // Named only after the event was added, so the event must look the name up later than
        // AddEvent.
        Calendar.AddNamedDate("launch", At("2024-01-01"));
        Calendar.onStarted.Add(range => Heard.Add($"+{range.index}@{range.startTime.Day}"));
        Calendar.onEnded.Add(range => Heard.Add($"-{range.index}"));

        // Midnight on the 16th already counts as outside the window of the 15th: the end is
        // exclusive.
        foreach (string now in new[] { "2024-01-15 12:00", "2024-01-16 00:00", "2024-01-22 01:00" }) Check(now);
        // The event is already running, so starting it again is refused and no second "+3" is
        // heard.
        Assert.False(Calendar.StartEvent(Calendar.GetActiveByType("race")));
        Check("2024-01-29 01:00");
        AssertHeard("+2@15 -2 +3@22 -3");

        static void Check(string now)
        {
            Calendar.SetTimeProvider(() => At(now));
            Calendar.CheckEvents();
        }
    }

    static DateTime At(string text) => DateTime.Parse(text);
}
