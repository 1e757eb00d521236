/*
 * Shows each poster of the advertising break alone, in tall and wide windows and in two languages,
 * keeps a picture of it and checks that it reaches the corners.
 */
namespace Screens.Tests;

public sealed class RobotTelevisionTests() : EngineTest(GameContent.Catalogue())
{
    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 960, "Russian")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "English")]
    public void Every_poster_covers_the_window_and_counts_down(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        var view = Objects.Build(RobotTelevision.Build).Require<AdBreakView>();
        view.Play(3, turn: 0);
        // After 1.1 of 3 seconds 1.9 are left, which the counter shows rounded up as 2.
        Play(1.1f);
        Assert.Equal("2", view.SecondsLeft.Text);

        foreach (var spot in view.Spots)
        {
            foreach (var other in view.Spots) other.Active = other == spot;
            Step(14, 0.05f);
            using var picture = Picture();
            picture.Keep($"ad-{width}x{height}-{language}-{spot.Name}");
            // Full alpha in two opposite corners shows that the poster leaves no gap there.
            Assert.All([picture[0, 0], picture[width - 1, height - 1]], corner => Assert.Equal(255, corner.Alpha));
        }
    }
}
