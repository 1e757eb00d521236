/*
 * Checks how CommandLine.Read turns words into PlayOptions, or into a HostException whose message
 * names the wrong option. The good cases compare the result, the bad ones look for a part of the
 * message. No game is started; the only shared state touched is the thread's culture, which one
 * test changes and puts back.
 */
using System.Globalization;

namespace Corvalt.Tests;

public class CommandLineTests
{
    [Fact]
    public void Every_option_is_read_and_paths_are_the_callers()
    {
        var options = CommandLine.Read(
            ["--quality", "cheap", "--data", "my saves", "--size", "1600x900", "--shot", "a.png", "--seconds", "5"]);

        // Relative paths are resolved against the current folder of whoever started the program,
        // so "a.png" must come back as a full path.
        var expected = new PlayOptions
        {
            DataFolder = Path.Combine(Environment.CurrentDirectory, "my saves"),
            Shot = Path.Combine(Environment.CurrentDirectory, "a.png"),
            Size = (1600, 900),
            Seconds = 5,
            Quality = Quality.Cheap,
        };
        Assert.Equal(expected, options);
    }

    [Fact]
    public void A_decimal_point_means_the_same_in_every_country()
    {
        var outer = CultureInfo.CurrentCulture;
        // Here a point separates groups, so a reading that followed this culture would take "1.5"
        // for 15.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };
        try
        {
            Assert.Equal(1.5, CommandLine.Read(["--seconds", "1.5"]).Seconds);
        }
        finally
        {
            CultureInfo.CurrentCulture = outer;
        }
    }

    /// <summary>
    /// Each line is split at its spaces, so no value here can hold one. "1e999" overflows to
    /// infinity and NaN is not above 0, hence both are refused although they parse as doubles.
    /// </summary>
    [Theory]
    [InlineData("--fast", "\"--fast\": expected --data, ")]
    [InlineData("--seconds 1 2", "\"2\": expected --data, ")]
    [InlineData("--data", "--data: expected a folder, found nothing")]
    [InlineData("--data --seconds 1", "--data: expected a folder, found nothing")]
    [InlineData("--seconds soon", "--seconds: expected a number above 0, found \"soon\"")]
    [InlineData("--seconds 0", "found \"0\"")]
    [InlineData("--seconds NaN", "found \"NaN\"")]
    [InlineData("--seconds 1e999", "found \"1e999\"")]
    [InlineData("--size 540", "--size: expected a size from 270x320 to 8192x8192, found \"540\"")]
    [InlineData("--size 10x960", "found \"10x960\"")]
    [InlineData("--size 540x99999", "found \"540x99999\"")]
    [InlineData("--quality 7", "--quality: expected automatic or cheap or full, found \"7\"")]
    [InlineData("--quality cheap,full", "found \"cheap,full\"")]
    public void A_wrong_option_is_named_with_what_was_expected(string line, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<HostException>(() => CommandLine.Read(line.Split(' '))).Message);
}
