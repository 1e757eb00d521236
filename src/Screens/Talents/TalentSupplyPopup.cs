/*
 * Builds the dialog of the offer and carries out its purchase. On activation the offer is bound to
 * the button, whose press leads to Take, from there to the till, and by the till's callback to
 * Grant, which adds the spins to the saved talents.
 */
namespace Screens;

/// <summary>Offers free spins of the talent roulette, once a week.</summary>
public sealed class TalentSupplyPopup : GUIPopup
{
    const int Spins = 10;

    static readonly StoreOffer Offer = StoreOffer.Weekly("talent_supply");

    internal GemsOfferGUIElement OfferGUIElements = null!;

    /// <summary>
    /// The offer can be taken once no waiting time is left. The talents page marks its button by
    /// this.
    /// </summary>
    public static bool CanTake => Till.TimeLeft(Offer) == TimeSpan.Zero;

    public static SceneObject Build()
    {
        var popup = new TalentSupplyPopup();
        var count = Ui.Label($"{CountConverter.XPrefix}{Spins}", Theme.HeadlineText).Tinted(Theme.Gold).Pinned(Alignment.Centre, 200, -130);
        var content = Ui.Column(
            Ui.Box().High(480).Filling().Holding(TalentsPopup.Emblem(360), count),
            Ui.Paragraph("talents.supply.about").Filling(),
            TakeButton().As(out popup.OfferGUIElements));
        return Ui.Popup(PopupType.TalentSupplyPopup, "talents.supply.title", content, popup)
            .Focusing(popup.OfferGUIElements.Button.Button);
    }

    /// <summary>The button of the talents page's two weekly offers.</summary>
    public static SceneObject TakeButton() => Ui.OfferButton(width: 520, height: 144).Sounding("sounds/reward");

    /// <summary>
    /// Initialize comes before any press can reach Take, which buys the offer held by the element.
    /// </summary>
    protected override void OnActivated()
    {
        base.OnActivated();
        OfferGUIElements.Initialize(Offer);
        Listen(OfferGUIElements.OnOfferPress, Take);
    }

    /// <summary>
    /// A press that arrives while the popup is hidden buys nothing.
    /// </summary>
    void Take(string offerId)
    {
        if (!IsHidden) Till.Purchase(OfferGUIElements.Offer, Grant).Forget();
    }

    void Grant()
    {
        var saved = TalentsManager.Model;
        saved.AddFreeSpins(Spins);
        Hide();
    }
}
