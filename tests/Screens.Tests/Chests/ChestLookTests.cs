/*
 * Opens chests in a wide and a tall window and keeps a picture at regular steps, so that the whole
 * animation can be looked through. At the end it checks that the cards have turned and fit the
 * width.
 */
namespace Screens.Tests;

/// <summary>An opening as a strip of pictures in time.</summary>
public class ChestLookTests : GameTest
{
    [Theory]
    [InlineData(ChestType.Gold, 1, 1280, 720)]
    [InlineData(ChestType.Legendary, 10, 540, 960)]
    public void Every_card_ends_face_up_in_the_window_within_seconds(ChestType chest, int count, int width, int height)
    {
        Screen.Resize(width, height);
        ChestLootPopup.Open(chest, count, ChestPayment.Free);
        Play(0.6f);
        var popup = Objects.First<ChestLootPopup>()!;
        Press("Start");
        // 24 pictures at 0.3 seconds each give the opening 7.2 seconds to finish.
        for (int shot = 0; shot < 24; shot++)
        {
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"chest-{chest}-{shot:00}");
            Play(0.3f);
        }
        Assert.True(popup.MoreButtons.IsRunning);
        Assert.All(popup.Dealer.AllInChildren<CardTurn>(), card =>
        {
            // A card whose back no longer runs lies face up.
            Assert.False(card.Back.IsRunning);
            Assert.InRange(card.UiRect.ToScreen(card.UiRect.Area.Min).X, 0, width);
            Assert.InRange(card.UiRect.ToScreen(card.UiRect.Area.Max).X, 0, width);
        });
    }
}
