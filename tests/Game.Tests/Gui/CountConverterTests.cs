/*
 * Checks how numbers become short texts in the player's language: large counts with a suffix, and
 * decimals with the right separator. Switching the language through Texts must change the very
 * next conversion.
 */
namespace Game.Tests;

public sealed class CountConverterTests : GameTest
{
    /// <summary>
    /// Shortening starts at 10,000 and cuts toward zero: 12,399 gives 12.3k and 999,999 gives 999k.
    /// A zero decimal is dropped, as in 1M, and the smallest long is included because its negation
    /// does not fit a long.
    /// </summary>
    [Fact]
    public void Large_counts_are_cut_and_never_rounded()
    {
        (long Value, string English, string Russian)[] cases =
        [
            (0, "0", "0"),
            (9999, "9999", "9999"),
            (10_000, "10k", "10К"),
            (12_399, "12.3k", "12,3К"),
            (999_999, "999k", "999К"),
            (1_004_567, "1M", "1М"),
            (1_250_000, "1.2M", "1,2М"),
            (-20_500, "-20.5k", "-20,5К"),
            (long.MaxValue, "9223Q", "9223 квдрлн"),
            (long.MinValue, "-9223Q", "-9223 квдрлн"),
        ];
        Assert.Equal(cases.Select(one => one.English), cases.Select(one => CountConverter.ToText(one.Value)));
        Texts.SetLanguage("Russian");
        // The converter puts a non-breaking space before a Russian word, while the table is
        // written with ordinary ones.
        Assert.Equal(cases.Select(one => one.Russian.Replace(' ', '\u00A0')), cases.Select(one => CountConverter.ToText(one.Value)));
        Assert.Equal("×12,3К", CountConverter.GetConvertedValue(12_345, CountConverter.XPrefix).ToString());
    }

    [Theory, InlineData("English", "0.5", "1.25"), InlineData("Russian", "0,5", "1,25")]
    public void A_decimal_has_the_point_of_the_player_s_language(string language, string half, string more)
    {
        Texts.SetLanguage(language);
        // The format multiplies by 100 first, so 0.005 is shown as 0.5 percent.
        Assert.Equal($"+{half}%", new ViewFormat(100, "+{0:0.#}%").GetFormattedValue(0.005f));
        Assert.Equal($"×{more}", CountConverter.Times(1.25f));

        RestartGame();
        // The chosen language must outlast a restart, so it is not set again here.
        Assert.Equal($"×{half}", CountConverter.Times(0.5f));
    }
}
