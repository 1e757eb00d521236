/*
 * Builds the energy popup: counters for energy and gems, a timer line, and two offers side by
 * side, one for watching a video and one for gems. Three scripts share the work, with EnergyPopup
 * behind the buttons and offers, WalletView behind the counters and EnergyTimer behind the line on
 * the next energy. They are made first, filled by the As and Having calls during the layout, and
 * attached afterwards. Energy bought or earned flies from an offer's picture to the energy
 * counter.
 */
using Game;

namespace Content;

/// <summary>The player's energy, and the two ways to more of it.</summary>
static class EnergyDialog
{
    const float OfferWidth = 408, ButtonWidth = 352, ButtonHeight = 124;

    public static SceneObject Build()
    {
        var (script, wallet, timer) = (new EnergyPopup(), new WalletView(), new EnergyTimer());
        var held = Ui.Row(gap: 56, Ui.Counter("icons/energy").As(out wallet.Energy), Ui.Counter("icons/gem").As(out wallet.Gems));
        // Both offers aim their flying bolts at this counter, so it can be read only after the row
        // above has set wallet.Energy.
        var target = wallet.Energy.Object;

        var watch = Ui.Button(Theme.Blue, Theme.Radius, Ui.Row(gap: Theme.Gap / 2,
                Ui.Icon("icons/video").As(out script.WatchAdEnergyButton), Ui.Icon("icons/gift").As(out script.FreeWatchAdEnergyButton),
                Ui.Label(size: Theme.ButtonText).As(out script.CountADForEnergyText)))
            .Named("Watch").Stretched().Calls<EnergyPopup>(popup => popup.OnWatchAdEnergyButtonClicked())
            .As(out script.ActiveWatchAdButton);
        var wait = Ui.Amount("icons/clock").Having(out script.TimerTextOfEnergyAds).As(out script.TimerRoot);
        // The button and the countdown share one box, and the script holds a reference to each, so
        // that one can take the other's place without moving the layout.
        var watchOrWait = Ui.Box().Holding(watch, wait);
        var buy = Ui.Button(Theme.Green, Theme.Radius, Ui.Amount("icons/gem", size: Theme.ButtonText).Having(out script.PriceInGems))
            .Named("Buy").Calls<EnergyPopup>(popup => popup.OnButtonForGemsPressed());

        var content = Ui.Column(
            held.With(wallet),
            Ui.Box().High(56).Filling().Holding(Ui.Paragraph("energy.full").As(out var full), Ui.Row(gap: Theme.Gap / 2,
                Ui.Paragraph("energy.next"), Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out timer.Text)).As(out timer.Root)),
            Ui.Row(
                Offer("energy.forAd", bolts: 1, watchOrWait, target, out script.CountEnergyForAds, out script.AdParticles),
                Offer("energy.forGems", bolts: 3, buy, target, out script.CountOfEnergyForGems, out script.GemParticles)),
            Ui.Row(gap: Theme.Gap / 2, Ui.Text("energy.cost"), Ui.Amount("icons/energy", $"{Departure.EnergyCost}")),
            Ui.Paragraph("energy.about").Filling());
        // The notice of full energy and the countdown, timer.Root, lie in one box of fixed height,
        // so the rows below stay put whichever is shown.
        timer.FullMark = full;
        return Ui.Popup(PopupType.EnergyPopup, "energy.title", content.With(timer), script)
            .ClosedBy<EnergyPopup>(popup => popup.OnBackButtonClicked()).WithSilentCross()
            .Focusing(watch.Require<Button>(), isOpenChoice: true);
    }

    /// <summary>
    /// Makes one column of picture, amount and button. The amount label and the flight go back to
    /// the caller through out parameters, because each offer stores them in different fields of the
    /// script.
    /// </summary>
    static SceneObject Offer(string term, int bolts, SceneObject button, SceneObject counter, out Label amount, out UiParticles flight)
    {
        var picture = Ui.Box().Sized(ButtonWidth, 250).Holding(Ui.Image(Lights.Glow).Tinted(Theme.Cyan.Bottom).Sized(380));
        // Counts only the bolts beside the central one: with bolts 1, Take(0) adds none, and with
        // 3 it adds two, at -92 and 92. A value of 2 would add just the left one, and more than 3
        // changes nothing.
        foreach (int side in new[] { -1, 1 }.Take(bolts - 1))
            picture.Holding(Ui.Icon("icons/energy", 150).Pinned(Alignment.Centre, side * 92));
        // The tick is tied to OneArrived, so it sounds per arriving bolt and not once for the
        // whole flight.
        picture.Holding(Ui.Icon("icons/energy", 220), Ui.Flight("icons/energy", counter).As(out flight)
            .Wire(self => self.Require<UiParticles>().OneArrived.AddFixed(() => Audio.Play("sounds/tick"))));
        return Ui.Column(gap: Theme.Gap / 2,
                Ui.Text(term, Theme.BodyText).Filling(),
                picture,
                Ui.Row(gap: 0, Ui.Label("+", Theme.TitleText), Ui.Label(size: Theme.TitleText).As(out amount)),
                button.Sized(ButtonWidth, ButtonHeight))
            .Wide(OfferWidth).Padded(Theme.Gap).Backed(Plates.Well());
    }
}
