/*
 * Builds and runs the popup that refills energy for gems or for an advertisement. Build stores the
 * buttons and amount labels in the script, and OnActivated then fills them from the
 * BalanceManager. A gem purchase pays through the Till, gives the prize and plays its flight. An
 * advertisement runs through an AdErrand and ends in PayForAd. ShowViews switches the
 * advertisement button between an offer and a countdown, according to the AdAllowance.
 */
namespace Screens;

/// <summary>Shows the player's energy. It sells more for gems, and gives some for a few advertisements in every twelve hours.</summary>
public sealed class EnergyPopup : GUIPopup
{
    const float OfferWidth = 408, PictureHeight = 250;

    static readonly AdErrand Advertisement = new(nameof(EnergyPopup), "EnergyForAds");

    internal PriceButton AdButton = null!;
    PriceButton gemsButton = null!;
    Label countForGems = null!, countForAds = null!;

    /// <summary>Some is free, and there is room for it.</summary>
    internal static bool HasGift => Views.IsReady && !Energy.IsEnergyFull();

    static EnergyModelController Energy => Till.Energy;
    /// <summary>
    /// This and its neighbours are looked up at each use and not kept here, so the price shown in
    /// OnActivated is asked for again when the button is pressed.
    /// </summary>
    static AdAllowance Views => AdAllowance.OfEnergy(Energy);
    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();
    static Price Cost => Price.Gems(Balance.PriceInGemsEnergy);

    public static SceneObject Build()
    {
        var popup = new EnergyPopup();
        var watch = Ui.PriceButton().Named("Watch").As(out popup.AdButton)
            .Calls<EnergyPopup>(it => it.OnWatchAdEnergyButtonClicked());
        var buy = Ui.PriceButton().Named("Buy").As(out popup.gemsButton)
            .Calls<EnergyPopup>(it => it.OnButtonForGemsPressed());
        var content = Ui.Column(
            Ui.Wallet(Currency.Energy, Currency.Gems),
            NextUnit(),
            Ui.Row(
                Offer(Ui.AdTitle(), isHeap: false, watch, out popup.countForAds),
                Offer(Ui.Text("energy.forGems", Theme.BodyText), isHeap: true, buy, out popup.countForGems)),
            Ui.Row(gap: Theme.Gap / 2, Ui.Text("energy.cost"), Ui.Amount("icons/energy", $"{Departure.EnergyCost}")),
            Ui.Paragraph("energy.about").Filling());
        return Ui.Popup(PopupType.EnergyPopup, "energy.title", content, popup).Focusing(popup.AdButton.Button, isOpenChoice: true);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        countForGems.Text = $"{Balance.EnergyRewardForGems}";
        countForAds.Text = $"{Balance.EnergyRewardForAds}";
        gemsButton.ShowPrice(Cost);
        ShowViews();
    }

    internal void OnWatchAdEnergyButtonClicked()
    {
        if (!IsHidden && Views.Left > 0) Advertisement.Run(this, PayForAd);
    }

    // Buttons stay live while a popup leaves, so each handler tests its own condition.
    void OnButtonForGemsPressed()
    {
        // The order matters: a press on a leaving popup must return before TryPay, which takes the
        // gems. When TryPay returns false, no prize is given.
        if (IsHidden || !Till.TryPay(Cost)) return;
        var prize = new Prize.Energy(Balance.EnergyRewardForGems);
        Prizes.Give(prize);
        PrizeFlight.Play(prize, from: countForGems);
    }

    // It also runs when the popup has gone: give first, then show.
    void PayForAd()
    {
        // The model adds the energy itself. The prize below only feeds the flight; handing it to
        // Prizes.Give as well, as the gem purchase does, would pay twice.
        Energy.RestoreEnergyFromAd();
        // Without a running popup there is no label to fly from and no button to update, but the
        // energy has already been given.
        if (!IsRunning) return;
        PrizeFlight.Play(new Prize.Energy(Balance.EnergyRewardForAds), from: countForAds);
        ShowViews();
    }

    void ShowViews()
    {
        // The allowance is renewed before Left is read, so that the choice below rests on the
        // current count. With no views left, the button counts down and calls this method again at
        // the end, which brings the offer back without reopening the popup.
        Views.Renew();
        if (Views.Left > 0) AdButton.ShowAd(Views.Text);
        else AdButton.ShowWait(() => Views.TimeLeft, then: ShowViews);
    }

    static SceneObject NextUnit()
    {
        // The full mark and the waiting row share one box of fixed height, so the rows below keep
        // their place whichever is shown. EnergyTimer receives both, and the label for the time.
        var timer = new EnergyTimer();
        var wait = Ui.Row(gap: Theme.Gap / 2,
            Ui.Paragraph("energy.next"),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out timer.Text));
        timer.FullMark = Ui.Paragraph("energy.full");
        return Ui.Box().High(56).Filling().Holding(timer.FullMark, wait.As(out timer.Root)).With(timer);
    }

    static SceneObject Offer(SceneObject title, bool isHeap, SceneObject button, out Label amount)
    {
        var picture = Ui.Box().High(PictureHeight).Filling().Holding(Ui.Image(Lights.Glow).Tinted(Theme.Cyan.Bottom).Sized(380));
        // A heap shows three bolts, two of 150 and the one of 220 added below; otherwise the large
        // one stands alone.
        if (isHeap) picture.Holding(SmallBolt(x: -92), SmallBolt(x: 92));
        return Ui.Column(gap: Theme.Gap / 2,
                title.Filling(),
                picture.Holding(Ui.Icon("icons/energy", 220)),
                Ui.Row(gap: 0, Ui.Label("+", Theme.TitleText), Ui.Label(size: Theme.TitleText).As(out amount)),
                button)
            .Wide(OfferWidth).Padded(Theme.Gap).Backed(Plates.Well());

        static SceneObject SmallBolt(float x) => Ui.Icon("icons/energy", 150).Pinned(Alignment.Centre, x);
    }
}
