/*
 * Adds purchases to the daily offers and lookups to the general offers manager. A purchase finds
 * the offer by its index, pays, and only then marks it; the robot purchase also hands over its
 * cards in between. The lookups pass straight through to the configs.
 */
namespace Game;

public static class OfferExtensions
{
    extension(DailyOffersManager offers)
    {
        /// <summary>Pays and marks; it gives no item, and does not ask whether the offer is taken.</summary>
        public void PurchaseEquipmentOffer(int offerIndex)
        {
            if (offers.GetCurrentOffers().equipmentOffers.ElementAtOrDefault(offerIndex) is not { } offer) return;
            // An advertisement offer skips the payment, as the right side is not evaluated. A
            // failed payment leaves the offer unmarked, so it can be tried again.
            if (offer.isAdOffer || PaySilently(offer.priceInCoins)) offers.MarkOfferAsPurchased(offerIndex, isEquipment: true);
        }

        /// <summary>Only marks it; the caller shows the advertisement.</summary>
        public void ShowAdForEquipmentOffer(int offerIndex) => offers.MarkOfferAsPurchased(offerIndex, isEquipment: true);

        /// <summary>Pays, gives and marks; it does not ask whether the offer is taken.</summary>
        public void PurchaseRobotOffer(int offerIndex)
        {
            if (offers.GetCurrentOffers().robotOffers.ElementAtOrDefault(offerIndex) is not { } offer) return;
            // Must come before the gift: a player short of coins leaves here with no cards and the
            // offer still open.
            if (!PaySilently(offer.priceInCoins)) return;
            Prizes.Give(new Prize.Cards(offer.robotType, offer.cardsCount));
            offers.MarkOfferAsPurchased(offerIndex, isEquipment: false);
        }

        public int GetEquipmentPrice(RarityType rarity) => offers.EquipmentConfig.GetPriceForRarity(rarity);
        // The rarities are listed by hand, so a new one is not drawn until it is added here.
        public RarityType GetRandomRarity() => Rand.Pick([RarityType.Common, RarityType.Rare, RarityType.Epic, RarityType.Legendary]);
        // Only asks whether the manager can be found; the manager itself is discarded.
        public bool IsEquipmentManagerReady() => ServiceLocator.TryGetManager(out EquipmentManager? _);
    }

    extension(OffersManager offers)
    {
        public int GetRobotOffersCount(RarityType rarity) => offers.RobotOffersConfig.GetOffersCount(rarity);

        public TreasureGemsData? GetTreasureGemsDataByLocation(int locationNumber) =>
            offers.TreasureGemsConfig.GetDataByLocationNumber(locationNumber);

        public RobotCardsPurchaseData? GetRobotCardsPurchaseData(RarityType rarity) =>
            offers.RobotCardsPurchaseConfig.GetPurchaseData(rarity);

        public RobotCardsPurchaseElement? GetRobotCardsPurchaseElement(RarityType rarity, int index) =>
            offers.RobotCardsPurchaseConfig.GetPurchaseElement(rarity, index);

        public AutoModeConfig.AutoModeData GetAutoModeData() => offers.AutoModeConfig.GetAutoModeData();
    }

    /// <summary>
    /// The empty handler means that a shortage brings no reaction from here; callers learn of it
    /// only from the result.
    /// </summary>
    static bool PaySilently(int coins) => Till.TryPay(Price.Coins(coins), ifShort: () => { });
}
