/*
 * Checks conversions of numbers, names, colours and dates against values written out by hand.
 */
using OrvennaGames.PlexaCore;

namespace Shelf.Tests;

public sealed class ConversionTests : EngineTest
{
    /// <summary>
    /// Digits are cut off, not rounded: 12399 gives 12.3k. The decimal is dropped when it is zero
    /// (1050 gives 1k) and from a hundred units up (123456 gives 123k). Millions are the largest
    /// unit here, hence 1234M.
    /// </summary>
    [Theory]
    [InlineData("999", "999")]
    [InlineData("1050", "1k")]
    [InlineData("12399", "12.3k")]
    [InlineData("123456", "123k")]
    [InlineData("1234567", "1.2M")]
    [InlineData("1234567890", "1234M")]
    [InlineData("Get 25000 of 1500", "Get 25k of 1.5k")]
    public void Long_numbers_are_cut_short(string text, string shortened) => Assert.Equal(shortened, text.GetShortNumberForm());

    [Fact]
    public void Names_and_numbers_change_their_spelling()
    {
        // Each capital opens a new word, so "XP" splits into "x_p". On the way back, doubled and
        // trailing underscores vanish.
        Assert.Equal("level_up_x_p", "LevelUpXP".PascalToSnakeCase());
        Assert.Equal("playerName", "PLAYER__name_".FromSnakeToCamel());
        Assert.Equal("PlayerName", "player__name_".FromSnakeToTitle());
        Assert.Equal("-1 234 567", StringUtils.ToDelimiterString(-1234567));
    }

    /// <summary>
    /// Lightness is the mean of the largest and smallest channel. For 0x9999FF these are 1 and 0.6,
    /// which gives 0.8, and the saturation is 0.4 / (2 - 1.6) = 1.
    /// </summary>
    [Theory]
    [InlineData(0x00FF00u, 120, 1, 0.5)]
    [InlineData(0x9999FFu, 240, 1, 0.8)]
    [InlineData(0x663366u, 300, 0.333, 0.3)]
    [InlineData(0xFFFFFFu, 0, 0, 1)]
    public void A_colour_has_hue_saturation_and_lightness(uint rgb, double hue, double saturation, double lightness)
    {
        var colour = ColorUtils.NumberToRGB(rgb);

        Assert.Equal(hue, colour.GetHue(), tolerance: 0.01);
        Assert.Equal(saturation, colour.GetSaturation(), tolerance: 0.01);
        Assert.Equal(lightness, colour.GetBrightness(), tolerance: 0.01);
    }

    [Fact]
    public void Packed_colours_begin_with_alpha_and_written_ones_end_with_it()
    {
        var colour = ColorUtils.NumberToRGBA(0x40FA0080);

        Assert.Equal(0x40FA0080u, colour.ToUInt());
        // Shift adds 10 to each colour channel and leaves alpha at 40: FA would pass the limit and
        // stops at FF, 00 becomes 0A and 80 becomes 8A.
        Assert.Equal("#FF0A8A40", colour.Shift(10).ToHex());
    }

    [Fact]
    public void A_local_date_is_stamped_in_the_zone_of_the_player()
    {
        WallClock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(3), null, null));

        // The stamp must take off the three hours of the zone and drop the 999 milliseconds to
        // come back to the same UTC second.
        Assert.Equal(Clock.Utc, Clock.Local.AddMilliseconds(999).ToUnixTimestamp().SecondsToDateTime());
    }
}
