namespace Screens;

/// <summary>Lists in the shop the bundles that are not taken yet.</summary>
public sealed class ShopOffersController : Script
{
    public SceneObject SpecialOffersTextObject = null!, SpecialOffersSpawnRoot = null!;

    readonly List<SpecialOffer> instantiatedOffers = [];

    protected override void OnCreated()
    {
        foreach (var offer in ServiceLocator.GetManager<OffersManager>().GetShopOffers().Where(offer => !SpecialOffer.IsTaken(offer)))
        {
            var card = Objects.Create(Assets.Load(offer.OfferElementPrefab), SpecialOffersSpawnRoot).Require<SpecialOffer>();
            card.Initialize(offer);
            card.OnOfferBuyButtonClicked += pressed => pressed.Take(UpdateOffers);
            instantiatedOffers.Add(card);
        }
        UpdateOffers();
    }

    void UpdateOffers()
    {
        if (IsDestroyed) return;
        foreach (var card in instantiatedOffers.FindAll(card => SpecialOffer.IsTaken(card.OfferData)))
        {
            instantiatedOffers.Remove(card);
            Objects.Destroy(card.Object);
        }
        SpecialOffersTextObject.Active = SpecialOffersSpawnRoot.Active = instantiatedOffers.Count > 0;
    }
}
