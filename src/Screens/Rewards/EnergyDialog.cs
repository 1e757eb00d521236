/*
 * Builds the energy popup, where the player can get more for an advert or for gems. Build creates
 * the script and hands it the buttons and amount labels as they are made, and the presses go back
 * to its handlers. NextUnit adds the waiting time with a timer script of its own, and Offer lays
 * out both cards alike.
 */
namespace Screens;

/// <summary>The player's energy, and the two ways to more of it.</summary>
static class EnergyDialog
{
    const float OfferWidth = 408, PictureHeight = 250;

    public static SceneObject Build()
    {
        var script = new EnergyPopup();
        var watch = Ui.PriceButton().Named("Watch").As(out script.AdButton)
            .Calls<EnergyPopup>(popup => popup.OnWatchAdEnergyButtonClicked());
        var buy = Ui.PriceButton().Named("Buy").As(out script.GemsButton)
            .Calls<EnergyPopup>(popup => popup.OnButtonForGemsPressed());
        // The cost of a departure is read while the popup is built, so the text shows the value of
        // that moment.
        var content = Ui.Column(
            Ui.Wallet(Currency.Energy, Currency.Gems),
            NextUnit(),
            Ui.Row(
                Offer("energy.forAd", isHeap: false, watch, out script.CountEnergyForAds),
                Offer("energy.forGems", isHeap: true, buy, out script.CountOfEnergyForGems)),
            Ui.Row(gap: Theme.Gap / 2, Ui.Text("energy.cost"), Ui.Amount("icons/energy", $"{Departure.EnergyCost}")),
            Ui.Paragraph("energy.about").Filling());
        return Ui.Popup(PopupType.EnergyPopup, "energy.title", content, script).Focusing(script.AdButton.Button, isOpenChoice: true);
    }

    /// <summary>
    /// The waiting line and the note for full energy share one box of fixed height, so the rows
    /// below keep their place whichever is shown. The timer gets both, and the label for the time.
    /// </summary>
    static SceneObject NextUnit()
    {
        var timer = new EnergyTimer();
        var wait = Ui.Row(gap: Theme.Gap / 2,
            Ui.Paragraph("energy.next"),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out timer.Text));
        timer.FullMark = Ui.Paragraph("energy.full");
        return Ui.Box().High(56).Filling().Holding(timer.FullMark, wait.As(out timer.Root)).With(timer);
    }

    /// <summary>
    /// The plus sign is a label of its own, so the text put into amount is only the number.
    /// </summary>
    static SceneObject Offer(string term, bool isHeap, SceneObject button, out Label amount)
    {
        var picture = Ui.Box().High(PictureHeight).Filling().Holding(Ui.Image(Lights.Glow).Tinted(Theme.Cyan.Bottom).Sized(380));
        // Two smaller bolts make the larger offer look like a heap. At 150 wide and 92 off centre
        // they reach 167 to each side, 57 beyond the main icon of 220.
        if (isHeap) picture.Holding(SmallBolt(x: -92), SmallBolt(x: 92));
        return Ui.Column(gap: Theme.Gap / 2,
                Ui.Text(term, Theme.BodyText).Filling(),
                picture.Holding(Ui.Icon("icons/energy", 220)),
                Ui.Row(gap: 0, Ui.Label("+", Theme.TitleText), Ui.Label(size: Theme.TitleText).As(out amount)),
                button)
            .Wide(OfferWidth).Padded(Theme.Gap).Backed(Plates.Well());

        static SceneObject SmallBolt(float x) => Ui.Icon("icons/energy", 150).Pinned(Alignment.Centre, x);
    }
}
