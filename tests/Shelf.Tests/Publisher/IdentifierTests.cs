/*
 * Checks time-ordered identifiers and the reading of device details. Uuid7 and DeviceInfo both
 * keep static state: the first counts identifiers made for the same time, the second holds the
 * fields of the last reply. The order of calls inside a test is therefore part of what it checks.
 */
using OrvennaGames.PlexaCore;
using PlexaDevices;

namespace Shelf.Tests;

public sealed class IdentifierTests : LibraryTest
{
    [Fact]
    public void A_million_made_in_a_row_sort_as_they_were_made()
    {
        // The tests' own wall clock moves only when it is advanced; this test needs time that
        // really passes.
        Restart(options => options with { WallClock = TimeProvider.System });
        string last = "", lastShort = "";
        for (int i = 0; i < 1_000_000; i++)
        {
            string text = Uuid7.String();
            var id = Guid.Parse(text);
            if (string.CompareOrdinal(last, text) >= 0 || id.Version != 7) Assert.Fail($"{text} came after {last}.");
            last = text;
            if (i % 100 != 0) continue;
            // Arguments are evaluated from left to right, so the first is still the previous short
            // form when the second assigns the new one.
            Assert.True(string.CompareOrdinal(lastShort, lastShort = Uuid7.Id25(id)) < 0);
        }
    }

    [Fact]
    public void Identifiers_of_one_given_time_count_up_to_the_limit_whatever_is_made_between()
    {
        // Times are given in nanoseconds; one second shows as the 1 in the ninth hex digit.
        const long OneSecond = 1_000_000_000;
        Uuid7.Guid(5);
        Assert.StartsWith("00000000-1000-7000-8000-", Uuid7.String(OneSecond));
        Uuid7.Guid();
        Assert.Equal(new string('0', 25), Uuid7.Id25(0));
        // The counter has gone from 8000 to 8001, although identifiers for other times were made
        // in between.
        Assert.StartsWith("00000000-1000-7000-8001-", Uuid7.String(OneSecond));
        // The counter runs from 8000 to bfff, which is 16,384 values. 17,000 more calls exceed
        // that, and it stays at bfff instead of wrapping round.
        for (int i = 0; i < 17_000; i++) Uuid7.Guid(OneSecond);
        Assert.StartsWith("00000000-1000-7000-bfff-", Uuid7.String(OneSecond));
        Assert.Equal("Not v7 UUID", Assert.Throws<ArgumentException>(() => Uuid7.Id25(Guid.NewGuid())).Message);
    }

    [Fact]
    public void The_device_answers_at_the_next_tick_and_its_identifier_is_not_logged()
    {
        DeviceInfo.Init();
        Tick();
        Assert.Equal((App.DeviceId, "notset", null), (DeviceInfo.andi, DeviceInfo.aifa, DeviceInfo.asid));
        Assert.Equal(("corvalt", "desktop", "US"), (DeviceInfo.packageName, DeviceInfo.deviceType, DeviceInfo.country));
        Assert.DoesNotContain(App.DeviceId, Assert.Single(Lines).Text);
    }

    [Fact]
    public void A_reply_is_read_field_by_field_and_a_short_one_changes_nothing()
    {
        // Makes 29 fields in which a number equals its position, so "10" and "25" below prove
        // which field was read.
        string[] fields = ["null", "", "3", "4", "true", "TRUE", .. Enumerable.Range(7, 19).Select(n => $"{n}"), "soon", "27", "null", "29"];
        DeviceInfo.WhenInfo(string.Join(":$:$:@@", fields));
        // Throws before any field is assigned; the values checked below are still those of the
        // full reply.
        Assert.Throws<FormatException>(() => DeviceInfo.WhenInfo("short"));

        Assert.Equal((null, "", "10", "25"), (DeviceInfo.andi, DeviceInfo.aifa, DeviceInfo.abi, DeviceInfo.fbAttributionId));
        // Only lower-case "true" counts as true.
        Assert.Equal((true, false), (DeviceInfo.isGooglePlayServicesAvailable, DeviceInfo.isLimitedTrackingEnabled));
        // "soon" is no number and becomes 0. The user agent keeps the text "null", whereas the
        // first field turned it into a real null.
        Assert.Equal((0L, 27L, "null"), (DeviceInfo.firstInstallTime, DeviceInfo.lastUpdateTime, DeviceInfo.deviceUserAgent));
    }
}
