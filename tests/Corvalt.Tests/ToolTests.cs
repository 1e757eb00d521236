namespace Corvalt.Tests;

/// <summary>What every tool for developers answers by the same few lines.</summary>
public class ToolTests
{
    /// <summary>A chapter of the manual that was given another name would leave its tool without an answer.</summary>
    [Theory]
    [InlineData("Measuring")]
    [InlineData("Photographs")]
    [InlineData("The sandbox")]
    public void Help_is_a_chapter_of_the_manual(string chapter) =>
        Assert.Equal(0, Tool.Run(chapter, ["fields", "--help"], () => throw new InvalidOperationException("It went to work.")));

    [Fact]
    public void A_wrong_word_is_answered_with_those_that_are_known()
    {
        string[] lands = ["forest", "city"];
        Assert.Equal(["city"], new[] { "city" }.Choose(lands));
        Assert.Equal(lands, Array.Empty<string>().Choose(lands));
        Assert.Contains("forest, city", Assert.Throws<ToolException>(() => new[] { "city", "forst" }.Choose(lands)).Message);
        Assert.Equal(2, Tool.Run("Measuring", [], () => new[] { "forst" }.Choose(lands).Length));
    }
}
