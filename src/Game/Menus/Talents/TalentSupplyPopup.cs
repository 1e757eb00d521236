/*
 * Sells free talent spins as a weekly offer: a press starts the purchase, and the spins are added
 * only when the till grants it.
 */
namespace Game;

/// <summary>Offers free spins of the talent roulette, once a week.</summary>
public sealed class TalentSupplyPopup : GUIPopup
{
    public const int Spins = 10;

    public GemsOfferGUIElement OfferGUIElements = null!;

    protected override void OnActivated()
    {
        base.OnActivated();
        OfferGUIElements.Initialize(StoreOffer.Weekly("talent_supply"));
        Listen<Action<string>>(Take, it => OfferGUIElements.OnOfferPress += it, it => OfferGUIElements.OnOfferPress -= it);
    }

    void Take(string offerId)
    {
        if (!IsHidden) Till.Purchase(OfferGUIElements.Offer, Grant).Forget();
    }

    /// <summary>
    /// Needs no save of its own, since the till saves once this returns.
    /// </summary>
    void Grant()
    {
        var saved = PlayerProfile.GetModelController<TalentsModelController>();
        saved.AddFreeSpins(Spins);
        Hide();
    }
}
