/*
 * Fills a shelf of the shop with a card for each bundle not taken yet. OnCreated makes the cards
 * from the manager's offers, and a press runs SpecialOffer.Take, which calls UpdateOffers back so
 * that the taken card goes.
 */
namespace Screens;

/// <summary>Lists in the shop the bundles that are not taken yet.</summary>
public sealed class ShopOffersController : Script
{
    internal SceneObject SpecialOffersTextObject = null!;
    SceneObject cards = null!;
    readonly List<SpecialOffer> instantiatedOffers = [];

    /// <summary>A block of the shop, under its heading.</summary>
    public static SceneObject Build()
    {
        var shelf = new ShopOffersController
        {
            SpecialOffersTextObject = ShopSection.PricedHeading("bundles.heading", "shop.price.once"),
            cards = OfferCard.Grid("Bundles"),
        };
        return Ui.Column(shelf.SpecialOffersTextObject, shelf.cards).Named("BundleShelf").With(shelf);
    }

    protected override void OnCreated()
    {
        foreach (var offer in ServiceLocator.GetManager<OffersManager>().GetShopOffers().Where(offer => !SpecialOffer.IsTaken(offer)))
        {
            var card = Objects.Create(Assets.Load(offer.OfferElementPrefab), cards).Require<SpecialOffer>();
            card.Initialize(offer);
            card.OnOfferBuyButtonClicked.Add(pressed => pressed.Take(UpdateOffers));
            instantiatedOffers.Add(card);
        }
        UpdateOffers();
    }

    void UpdateOffers()
    {
        // The callback from Take may come when the shelf is already gone.
        if (IsDestroyed) return;
        // FindAll returns a list of its own, so cards can be removed from instantiatedOffers
        // inside the loop.
        foreach (var card in instantiatedOffers.FindAll(card => SpecialOffer.IsTaken(card.OfferData)))
        {
            instantiatedOffers.Remove(card);
            Objects.Destroy(card.Object);
        }
        // With no cards left, or none from the start, the heading is hidden along with the grid.
        SpecialOffersTextObject.Active = cards.Active = instantiatedOffers.Count > 0;
    }
}
