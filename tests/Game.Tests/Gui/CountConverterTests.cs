namespace Game.Tests;

public sealed class CountConverterTests
{
    [Theory]
    [InlineData(0, "", "0")]
    [InlineData(9999, "", "9999")]
    [InlineData(10_000, "", "10.00k")]
    [InlineData(19_999, "", "19.99k")]
    [InlineData(999_999, "", "999.9k")]
    [InlineData(1_004_567, "", "1.004m")]
    [InlineData(1_500_000_000, "", "1.500b")]
    [InlineData(-20_000, "X", "X-20.00k")]
    [InlineData(long.MaxValue, "", "9223.3q")]
    [InlineData(long.MinValue, "", "-9223.3q")]
    public void Large_counts_are_cut_and_never_rounded(long value, string prefix, string expected) =>
        Assert.Equal(expected, CountConverter.GetConvertedValue(value, prefix).ToString());
}
