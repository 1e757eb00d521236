/*
 * Shows three popups in turn in three window sizes and keeps a picture of each. A control passes
 * if it can be reached, takes no touches or is the popup's own blocker.
 */
using Game;

namespace Content.Tests;

public class PopupLookTests : GameTest
{
    [Theory]
    [InlineData(540, 960, "English")]
    [InlineData(540, 1200, "Russian")]
    [InlineData(1600, 900, "Russian")]
    public void The_common_popups_fit_the_window(int width, int height, string language)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        Controller<PathToFameModelController>().SetTrophies(37);
        foreach (var type in new[] { PopupType.SettingsPopup, PopupType.SettingsInGamePopup, PopupType.ConfirmPopup })
        {
            var popup = Finish(GUIManager.ShowPopup(type))!;
            (popup as ConfirmPopup)?.Initialize("ConfirmPurchase", Texts.Translate("ui.loading.advice"), null, null);
            Play(0.5f);
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"{type}-{width}x{height}");
            Assert.All(popup.AllInChildren<Control>(), control => Assert.True(control == popup.TouchBlocker || control.IsReachable
                || !control.TakesTouches, $"{control} is out of reach."));
            // Left standing, this popup could cover the controls of the next one and make them
            // look out of reach.
            Objects.DestroyNow(popup.Object);
        }
    }
}
