/*
 * Builds the offers tab and keeps it in step with advertisements and biomes. OffersTab creates the
 * holders, so it must run before the other methods fill them. On activation the shop calls
 * ListenToOffers, CreateOffers and ShowNoAdsButton, and later events call the update methods
 * again. The biome offers are rebuilt from nothing each time, while the card against
 * advertisements is kept until they are switched off.
 */
using static Game.ServiceLocator;

namespace Screens;

// The tab of offers: bundles, the cards of standing offers, and the biomes that are earned and not taken.
public sealed partial class ShopPopup
{
    SceneObject offerCards = null!, biomesTitle = null!;

    /// <summary>Holds the biomes' offers and nothing else: it is emptied whenever they change.</summary>
    SceneObject offersContent = null!;

    /// <summary>
    /// Null while there is no card, which is how ShowNoAdsButton knows whether to create or remove
    /// one.
    /// </summary>
    SceneObject? noAdsButton;

    internal void ForceUpdateBiomesUI() => CreateOffers();

    /// <summary>Something on the tab is free now.</summary>
    static bool HasFreeOffer => !GetManager<OffersManager>().GetShopOffers().All(SpecialOffer.IsTaken) || RobotPackOffer.HasGift;

    SceneObject OffersTab()
    {
        offerCards = OfferCard.Grid("OfferCards");
        biomesTitle = ShopSection.PricedHeading("shop.biomes", "shop.price.gems").Inactive();
        offersContent = Ui.Column().Named("OffersContent");
        offersContent.Require<Column>().Stretch = true;
        // The two robot offers are built into the offerCards grid through blockRoot; the standing
        // objects become rows of the list.
        return ShopSection.Build(
            [FragmentsOfRobotOfferButton.Build, RobotOfferShop.Build],
            [ShopOffersController.Build(), ShopSection.Heading("shop.offers.standing"), offerCards, biomesTitle, offersContent],
            blockRoot: offerCards);
    }

    void ListenToOffers()
    {
        var ads = AdErrand.Ads;
        Listen(ads.OnNoAdsStateChanged, UpdateNoAdsUI);
        Listen(SpecialOfferPopup.OnClosePopup, CloseButton_OnClick);
        Listen(SpecialOfferButtonElement.HidePopup, CloseButton_OnClick);
        Listen(RobotsPopup.HidePopup, CloseButton_OnClick);
        Listen(RobotsPopup.IncreaseLight, RobotsPopupIncreaseLight);
        Listen(NotEnoughGemsPopup.IncreaseLight, RobotsPopupIncreaseLight);
        Listen(BiomeRoot.OnBiomesEmpty, ForceUpdateBiomesUI);
        Listen(BiomeUIElementOffer.BlockScroll, AcceptInput);
    }

    void UpdateNoAdsUI()
    {
        ShowNoAdsButton();
        // Only a change of state leads here. Activation calls ShowNoAdsButton directly, so opening
        // the shop without advertisements does not move the player to this tab.
        if (!AdErrand.Ads.HasAds()) OnNavigationButtonPressed((int)ShopTab.Offers);
    }

    void ShowNoAdsButton()
    {
        bool hasAds = AdErrand.Ads.HasAds();
        // Repeated calls, one at each activation, keep the existing card instead of adding
        // another.
        if (hasAds) noAdsButton ??= Objects.Create(new Template(NoAdsOfferButton.BuildCard), offerCards);
        if (hasAds || noAdsButton is null) return;
        Objects.Destroy(noAdsButton);
        // Forgetting the destroyed card lets a new one be made if advertisements return.
        noAdsButton = null;
    }

    void CreateOffers()
    {
        int completed = LandsManager.Model.CompletedCount;
        // The manager may be missing. Both tests below then come out false, the old offers are
        // cleared and the title is hidden.
        TryGetManager(out BiomesManager? biomes);
        bool hasEarned = biomes?.GetAvailableBiomesForProgress(completed).Count > 0;
        bool hasBonuses = biomes?.GetAvailableBiomes().Any(biome => !biome.IsCompleted) == true;
        // Both are needed: a biome available at the current progress, and an available one that is
        // not completed.
        bool hasOffers = hasEarned && hasBonuses;

        // The children are copied first, so that destroying them cannot disturb the loop over
        // them.
        foreach (var old in offersContent.Children.ToArray()) Objects.Destroy(old);
        if (hasOffers) Objects.Create<BiomeRoot>(new Template(BiomeRoot.Build), offersContent).InitializeBiomes();
        biomesTitle.Active = hasOffers;
    }
}
