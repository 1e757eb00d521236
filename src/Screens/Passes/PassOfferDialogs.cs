/*
 * Lays out the popups that sell the tracks of the passes. Island puts a golden and an epic card
 * side by side, Escort has a single golden one, and both use Content for the text around them.
 * Card connects its grid and button to a PassOfferPanel, which the popup script keeps.
 */
namespace Screens;

/// <summary>The offers of the passes: a card for each track, with all that it pays.</summary>
static class PassOfferDialogs
{
    const float CardWidth = 408, LineSize = 170;

    public static SceneObject Island()
    {
        var script = new IslandPassOfferPopup();
        var cards = Ui.Row(Card(PassLane.Golden).As(out script.Golden), Card(PassLane.Epic).As(out script.Epic));
        return Ui.Popup(PopupType.IslandPassOfferPopup, "pass.unlock", Content(cards, out script.OwnedNote), script, Theme.Orange);
    }

    public static SceneObject Escort()
    {
        var script = new EscortPassOfferPopup();
        // The only card gets half as much width again, 612 instead of 408.
        var card = Card(PassLane.Golden).Wide(1.5f * CardWidth).As(out script.Panel);
        return Ui.Popup(PopupType.EscortPassOfferPopup, "pass.unlock", Content(card, out script.OwnedNote), script, Theme.Orange);
    }

    /// <summary>
    /// The note is built inactive and handed out, so that the script can show it.
    /// </summary>
    static SceneObject Content(SceneObject cards, out SceneObject ownedNote) =>
        Ui.Column(Ui.Paragraph("pass.offer.about", Theme.BodyText + 4).Tinted(Colour.White).Filling(), cards, Ui.Title("pass.owned").Inactive().As(out ownedNote));

    static SceneObject Card(PassLane lane)
    {
        // Line is passed as a method, not as a finished tile, so lines can be made when they are
        // needed.
        var view = new PassOfferPanel { ProfitTemplate = new(Line) };
        return Ui.Column(gap: Theme.Gap / 2,
                Ui.Text(lane.Term, Theme.ButtonText).High(64).Filling(),
                Ui.Box().Sized(170).Holding(Ui.Image(Lights.Rays).Sized(340), PosterPage.Emblem(lane.Emblem, 170)),
                Ui.Grid(2, new(LineSize), Theme.Gap / 2).As(out view.ProfitRoot),
                Ui.OfferButton().Named($"{lane.Term}.take").As(out view.Offer))
            .Wide(CardWidth).Padded(Theme.Gap).Backed(Plates.Panel(new(lane.Swatch.Bottom, lane.Swatch.Shade))).With(view);
    }

    /// <summary>
    /// Two columns of 170 take 340 of a 408 wide card, which leaves 68 for padding and the gap.
    /// </summary>
    static SceneObject Line() =>
        Ui.RewardTile(Theme.Night, LineSize, out var image, out var amount).With(new PassProfitItem { Image = image, AmountText = amount });
}
