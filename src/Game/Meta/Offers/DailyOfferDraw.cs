/*
 * Makes the equipment and robot card offers that DailyOffersManager stores for a day; nothing is
 * stored here. Equipment draws a rarity and then an item, and draws again when an earlier slot has
 * the same. RobotCards starts from the player's unlocked robots and limits each offer to the cards
 * that the robot can still use. Prices, rarity weights and card ranges come from the two configs.
 */
using static Game.DailyOffersData;
using static Game.ServiceLocator;

namespace Game;

/// <summary>Draws the offers of a day.</summary>
static class DailyOfferDraw
{
    /// <summary>Draws for one slot, after which it may repeat the item of another.</summary>
    const int MostDraws = 15;

    /// <summary>The number of the weakest robots that are always on offer.</summary>
    const int WeakestRobots = 2;

    static readonly RarityType[] AdRarities = [RarityType.Common, RarityType.Rare];

    // Dormant: every slot has items of the rarity that is wanted.
    static readonly RarityType[] FallbackRarities =
        [RarityType.Common, RarityType.Uncommon, RarityType.Rare, RarityType.Epic, RarityType.Legendary];

    public static List<DailyEquipmentOffer> Equipment(DailyEquipmentOfferConfig config)
    {
        List<DailyEquipmentOffer> offers = [];
        for (int slot = 0; slot < SlotsPerKind; slot++)
        {
            var offer = Item(config, isAdOffer: slot == 0);
            // The first draw counts, so at most 14 more follow. The same item at another rarity is
            // no repeat.
            for (int draws = 1; draws < MostDraws && IsRepeat(offer); draws++) offer = Item(config, offer.isAdOffer);
            // A repeated item is kept once the draws run out, but a second offer without an item
            // at the same rarity is dropped, which leaves the list shorter.
            if (offer.itemId != "" || !IsRepeat(offer)) offers.Add(offer);
        }
        return offers;

        bool IsRepeat(DailyEquipmentOffer offer) =>
            offers.Exists(other => other.itemId == offer.itemId && other.rarityType == offer.rarityType);
    }

    public static List<DailyRobotOffer> RobotCards(DailyRobotOfferConfig config)
    {
        var vehicles = GetManager<VehicleManager>();
        // Lowest level first, with ties in random order. The list fixes that order for all slots.
        var owned = vehicles.UnlockedRobots.OrderBy(robot => new RobotStanding(robot).Level).ThenBy(_ => Rand.Value).ToList();
        List<DailyRobotOffer> offers = [];
        while (offers.Count < SlotsPerKind && owned.Count > 0)
        {
            // Every slot needs an offer, also when no robot needs more cards; the shop then does not show it.
            var growing = owned.FindAll(robot => CardsLeftFor(robot) > 0) is [_, ..] some ? some : owned;
            var others = growing.FindAll(robot => !offers.Exists(offer => offer.robotType == robot));
            // With levels 1, 3, 5 and 8, the first two slots take 1 and 3, and the third picks
            // from 5 and 8. Robots repeat only when each one in growing has an offer.
            var robot = others.Count == 0 ? Rand.Pick(growing) : offers.Count < WeakestRobots ? others[0] : Rand.Pick(others);
            // A draw of 80 for a robot with 20 cards left gives 20; with none left it gives 1.
            int cards = Math.Max(1, Math.Min(config.GetRandomCardsForSlot(offers.Count), CardsLeftFor(robot)));
            int price = config.CalculateTotalPrice(vehicles.GetRarity(robot), cards);
            offers.Add(new() { robotType = robot, cardsCount = cards, priceInCoins = price });
        }
        return offers;

        int CardsLeftFor(RobotNameType robot) =>
            new RobotStanding(robot).UsableCards - offers.Where(offer => offer.robotType == robot).Sum(offer => offer.cardsCount);
    }

    static DailyEquipmentOffer Item(DailyEquipmentOfferConfig config, bool isAdOffer)
    {
        var rarity = isAdOffer ? Rand.Pick(AdRarities) : config.GetRandomRarityForLevel();
        return new()
        {
            rarityType = rarity,
            priceInCoins = config.GetPriceForRarity(rarity),
            isAdOffer = isAdOffer,
            equipmentCount = 1,
            itemId = GetRandomEquipmentId(rarity),
        };
    }

    static string GetRandomEquipmentId(RarityType wanted)
    {
        var equipment = GetManager<EquipmentManager>();
        // Tries the wanted rarity and then the others within one slot before it turns to the next
        // slot. The query is lazy, so it stops at the first id found.
        var ids =
            from slot in EquipmentConfig.Slots.OrderBy(_ => Rand.Value)
            from rarity in FallbackRarities.Prepend(wanted).Distinct()
            select equipment.GetRandomItemId(slot, rarity);
        return ids.FirstOrDefault(id => !string.IsNullOrEmpty(id)) ?? "";
    }
}
