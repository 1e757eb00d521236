/*
 * Builds the popup that offers the faster pace: a picture, a paragraph and an offer button,
 * stacked in a column and registered under the popup's type.
 */
namespace Screens;

/// <summary>The offer of the faster pace of battles.</summary>
static class PaceDialog
{
    const float PictureHeight = 380;

    public static SceneObject Build()
    {
        var script = new GamePlaySpeedupPopup();
        var picture = Ui.Box().High(PictureHeight).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(700),
            Ui.Icon("icons/speed", 300).Pinned(Alignment.Centre, y: 20),
            Ui.Label("×1.5", 150).Tinted(Theme.Gold).Pinned(Alignment.Centre, y: -120).With(new Beckon()));
        // The button is stored in the script here, before Ui.Popup receives both the content and
        // the script.
        var content = Ui.Column(picture, Ui.Paragraph("pace.about", 42).Filling(), Ui.OfferButton(420).As(out script.Offer));
        return Ui.Popup(PopupType.GameplaySpeedupPopup, "pace.title", content, script, Theme.Orange);
    }
}
