/*
 * Presses one button of the rating popup per case, then compares the saved marks, the
 * advertisement time and the number of pages opened.
 */
namespace Screens.Tests;

public class RateUsTests : GameTest
{
    const string StorePage = "https://store.example/corvalt";

    /// <summary>
    /// Rate and Store both count as an answer, but only Rate as a rating. Without a store page,
    /// Store still marks the answer and opens nothing.
    /// </summary>
    [Theory]
    [InlineData("Rate", StorePage, true, true, 1)]
    [InlineData("Store", StorePage, true, false, 1)]
    [InlineData("Store", "", true, false, 0)]
    [InlineData("Close", StorePage, false, false, 0)]
    public void Each_button_leaves_its_own_marks(string button, string storePage, bool isAnswered, bool isRated, int pages)
    {
        Application.ReviewController.StorePage = storePage;
        Play(1.5f);
        // Puts the start well over a minute back, so that a fresh advertisement time at the end
        // comes from the button.
        WallClock.Advance(TimeSpan.FromMinutes(5));
        GUIManager.ShowPopupOnce(PopupType.RateUsPopup);
        Play(0.6f);
        var popup = Objects.First<RateUsPopup>()!;
        Assert.False(popup.RateButton.Active);
        Press("Star5");
        // The later choice wins, even when it is lower: two stars stay lit, not five.
        Press("Star2");
        Assert.Equal([true, true, false, false, false], popup.StarsTextures.Select(star => star.Sprite == popup.EnabledStarTexture));

        Press(button);
        // A late second click, while the popup is closing, must add no mark and open no second
        // page.
        popup.OnRateButtonClick();
        Play(0.6f);
        Assert.Equal((isAnswered, isRated, isRated), (CustomPlayerPrefs.GetBool(GamePrefs.IS_RATE_US_WAS_CLICKED),
            CustomPlayerPrefs.GetBool(GamePrefs.WAS_PLAYER_RATE_US), ReviewController.CameFromLink));
        Assert.Equal(isAnswered, Clock.Utc - AdErrand.Ads.GetAdData().LastAdsCloseTime < TimeSpan.FromMinutes(1));
        Assert.Equal(pages, OpenedPages.Count);
        Assert.True(popup.IsDestroyed);
    }
}
