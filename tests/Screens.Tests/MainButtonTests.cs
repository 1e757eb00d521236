/*
 * Opens prepared sample pages and taps the space bar once, comparing the buttons that fire with
 * those expected. A page that asks for a choice must fire none, while among equal cards the one
 * under the pointer is taken.
 */
using static Harness.SampleVisit;

namespace Screens.Tests;

public class MainButtonTests
{
    [Theory]
    [InlineData("lobby-veteran", "Play")]
    [InlineData("map-far", "Fight")]
    [InlineData("continue", "yes")]
    [InlineData("new-level", "Claim")]
    [InlineData("collected", "Claim")]
    [InlineData("chest-card-item", "Claim")]
    [InlineData("chest-opened-ten", "Done")]
    [InlineData("chest-contents", "Close")]
    [InlineData("mega-full", "OpenChest")]
    [InlineData("pass-island-twentieth", "TakeAll")]
    [InlineData("result", "Skip")]
    [InlineData("cards-for-gems")]
    [InlineData("confirm")]
    public void The_space_bar_presses_a_pages_main_button_and_makes_no_choice(string sample, params string[] pressed)
    {
        using var game = new SampleVisit();
        game.Open(SampleArea.AllSamples.Single(one => one.Name == sample), Wide, English);
        List<string> heard = [];
        // Listening to all buttons, not just the expected one, also catches a second button fired
        // by the same tap. Rows without a button name give an empty array, so there any click
        // fails the test.
        foreach (var button in Objects.All<Button>()) button.Clicked.Add(() => heard.Add(button.Object.Name));

        game.Hands.Tap(Key.Space);

        Assert.Equal(pressed, heard);
    }

    [Fact]
    public void Among_equal_cards_the_space_bar_takes_the_one_that_the_player_has_pointed_at()
    {
        using var game = new SampleVisit();
        var cards = ((CardChoiceView)game.Open(SampleArea.AllSamples.Single(one => one.Name == "cards"), Wide, English)).Elements;
        bool isTaken = false;
        cards[2].Button.Clicked.Add(() => isTaken = true);
        // The pointer only rests on the third card; the tap that follows is the sole press.
        game.PointAt(cards[2].Button.TouchPoint);
        EngineTest.Play(0.5f);
        game.Hands.Tap(Key.Space);
        Assert.True(isTaken);
    }
}
