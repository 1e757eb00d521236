/*
 * Builds and runs a popup that sells the faster battle pace. Build fills the popup's label and
 * offer button while it puts the tree together, and OnActivated then writes the pace and presents
 * the offer. Taking the offer sets HasGameSpeedup on the shop model, and the close button raises
 * UnPause.
 */
namespace Screens;

/// <summary>Offers the faster pace of battles, once and for good. It opens over a battle, which goes on when it closes.</summary>
public sealed class GameplaySpeedupPopup : UpgradeOfferPopup
{
    const float PictureHeight = 400;

    GemsOfferGUIElement offer = null!;
    Label pace = null!;

    public static SceneObject Build()
    {
        var popup = new GameplaySpeedupPopup();
        var picture = Ui.Box().High(PictureHeight).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(700),
            Ui.Icon("icons/speed", 300).Pinned(Alignment.Centre, y: 30),
            Ui.Label(size: 150).Tinted(Theme.Gold).Pinned(Alignment.Centre, y: -104).With(new Beckon()).As(out popup.pace));
        var content = Ui.Column(picture, Ui.Paragraph("pace.about", 42).Filling(), Ui.OfferButton(420).As(out popup.offer));
        return Ui.Popup(PopupType.GameplaySpeedupPopup, "pace.title", content, popup, Theme.Orange);
    }

    public override void CloseButton_OnClick()
    {
        base.CloseButton_OnClick();
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // Build leaves this label without text, so it must be filled here, from the same value
        // that GameSpeedupButton holds.
        pace.Text = CountConverter.Times(GameSpeedupButton.Fast);
        Present(offer, () => Take(static () => OffersManager.Shop.HasGameSpeedup = true));
    }
}
