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

    void Grant()
    {
        CustomDebug.Log("[TalentSupplyPopup] Покупка талантов успешна!");
        var saved = PlayerProfile.GetModelController<TalentsModelController>();
        saved.AddFreeSpins(Spins);
        CustomDebug.Log($"[TalentSupplyPopup] Добавлено {Spins} бесплатных спинов талантов. Всего: {saved.FreeSpinsCount}");
        Hide();
    }
}
