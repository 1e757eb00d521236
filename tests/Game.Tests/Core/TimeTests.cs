/*
 * Checks the turning points of the day, week and month periods and the formats of countdowns. The
 * period tests set WallClock and then ask the period for its start and end, which follow the
 * current time. An end is also the start of the next period and belongs to that one.
 */
using System.Globalization;

namespace Game.Tests;

public sealed class TimeTests : EngineTest
{
    /// <summary>
    /// Rows stand on both sides of a turn. 2026-03-09 is a Monday, yet at 10:59:59 the week of the
    /// 2nd still runs.
    /// </summary>
    [Theory]
    [InlineData(UpdateMissionType.Day, "2026-03-04 10:59:59", "2026-03-03", "2026-03-04")]
    [InlineData(UpdateMissionType.Day, "2026-03-04 11:00", "2026-03-04", "2026-03-05")]
    [InlineData(UpdateMissionType.Day, "2026-03-04 23:59:59", "2026-03-04", "2026-03-05")]
    [InlineData(UpdateMissionType.Day, "2026-03-05 00:00", "2026-03-04", "2026-03-05")]
    [InlineData(UpdateMissionType.Week, "2026-03-08 23:59:59", "2026-03-02", "2026-03-09")]
    [InlineData(UpdateMissionType.Week, "2026-03-09 10:59:59", "2026-03-02", "2026-03-09")]
    [InlineData(UpdateMissionType.Week, "2026-03-09 11:00", "2026-03-09", "2026-03-16")]
    [InlineData(UpdateMissionType.Month, "2026-01-01 00:00", "2025-12-01", "2026-01-01")]
    [InlineData(UpdateMissionType.Month, "2028-03-01 10:59:59", "2028-02-01", "2028-03-01")]
    [InlineData(UpdateMissionType.Month, "2028-03-01 11:00", "2028-03-01", "2028-04-01")]
    public void Periods_turn_at_eleven_UTC_and_not_at_midnight(UpdateMissionType period, string now, string firstDay, string lastDay)
    {
        // Thirteen hours ahead, 11:00 UTC on the 4th is already the 5th, so a start taken from the
        // local date would be a day off.
        WallClock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(13), null, null));
        WallClock.AdjustTime(Utc(now));

        Assert.Equal((Utc(firstDay + " 11:00"), Utc(lastDay + " 11:00")), (period.GetStartTime(), period.GetEndTime()));
        Assert.Equal(DateTimeKind.Utc, period.GetStartTime().Kind);
    }

    [Theory]
    [InlineData(UpdateMissionType.Day)]
    [InlineData(UpdateMissionType.Week)]
    [InlineData(UpdateMissionType.Month)]
    public void Periods_follow_each_other_without_gap_or_overlap(UpdateMissionType period)
    {
        var earlier = period.GetStartTime();
        // 2000 steps of 5 hours cover about 416 days, and a step is shorter than any period, so
        // none is jumped over.
        for (int i = 0; i < 2000; i++)
        {
            WallClock.AdjustTime(Clock.Utc.AddHours(5));
            Assert.InRange(Clock.Utc, period.GetStartTime(), period.GetEndTime().AddTicks(-1));
            Assert.True(period.GetStartTime() == earlier || period.GetStartTime() == earlier.GetEndTime(period));
            earlier = period.GetStartTime();
        }
    }

    [Fact]
    public void Countdowns_read_as_their_format_says()
    {
        var span = new TimeSpan(1, 2, 3, 4);
        // ToTimerString turns hours into minutes but drops the day: 2 * 60 + 3 = 123.
        // ToShortTimeString turns the day into hours: 24 + 2 = 26.
        Assert.Equal(
            ["01:02:03:04", "02:03:04", "02:03", "03:04", "123:04", "26:03:04"],
            [span.ToDDHHMMSS(), span.ToHHMMSS(), span.ToHHMM(), span.ToMMSS(), span.ToTimerString(), span.ToShortTimeString()]);
        Assert.Equal(["00:00:00:00", "00:00", "00:00"], [(-span).ToDDHHMMSS(), (-span).ToHHMM(), (-span).ToMMSS()]);
    }

    /// <summary>
    /// Without AdjustToUniversal, Parse would hand back local time.
    /// </summary>
    static DateTime Utc(string text) => DateTime.Parse(text, null, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
}
