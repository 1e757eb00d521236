/*
 * Holds the tables of the shop and its offers to their rules: coin units, energy, chests, robot
 * offers, card packs, gift codes. Most tests walk a single table with Each and Must. Where a price
 * depends on another table, that one is read through Assets.Load as plain data, and breaches are
 * noted only against the table that is wrapped in a Place. Prices are compared in gems, with coins
 * first turned into coin units of their land.
 */
using Game;
using static Game.OfferedReward;

namespace Content.Tests;

public sealed class OfferRules : Rules
{
    static readonly RarityType[] Rarities = [RarityType.Rare, RarityType.Epic, RarityType.Legendary];

    /// <summary>
    /// Comparing with a sorted copy lets equal neighbours pass, which Rises would refuse: 6, 6, 8
    /// is fine and 6, 8, 7 is not.
    /// </summary>
    public void Each_land_has_a_coin_unit_no_smaller_than_the_one_before() => Table<CoinUnitConfig>(GameTables.CoinUnits)
        .At(t => t.CoinUnitsByLocations).Must(units => units.Count == Assets.Load<LandsConfig>(GameTables.Lands).Lands.Count)
        .Must(units => units[0] >= 6 && units.SequenceEqual(units.Order()));

    public void On_every_land_energy_costs_more_than_the_coins_that_it_finds_and_coins_are_neither_dear_nor_a_gift()
    {
        // The smallest unit allowed by the test above is also 6, so the rounded unit /
        // FindsInAUnit below is at least 1.
        const int PatrolEnergy = 5, PatrolFinds = 12, FindsInAUnit = 6, DearestVictory = 200, MostVictories = 3;
        var shop = Assets.Load<BalanceConfig>(GameTables.Balance);
        var units = Assets.Load<CoinUnitConfig>(GameTables.CoinUnits).CoinUnitsByLocations;
        // Gems for one coin unit in each pack, sorted, so [0] is the cheapest rate and [^1] the
        // dearest.
        var gemsPerUnit = shop.CoinPacks.Select(pack => (float)pack.Price / pack.CoinUnits).Order().ToList();
        // The cast comes first so that the fraction survives: with 20 energy for 100 gems, 5 / 20
        // * 100 gives 25 gems.
        float energyOfPatrol = (float)PatrolEnergy / shop.EnergyForGems * shop.EnergyPrice;
        // Zip stops at the shorter list, so a land without a unit would go unchecked here; the
        // test above demands equal counts.
        foreach (var (land, unit) in Table<LandsConfig>(GameTables.Lands).Each(t => t.Lands).Zip(units))
        {
            // Rounding makes the share differ from land to land. A unit of 6 gives 12 * 1 / 6 = 2
            // units for a patrol, a unit of 8 gives 12 * 1 / 8 = 1.5.
            float coinsOfPatrol = PatrolFinds * MathF.Round((float)unit / FindsInAUnit) / unit * gemsPerUnit[^1];
            float unitsOfVictory = (float)land.Value.PayOf(EarnedReward.Coins) / unit;
            // Each limit uses the rate that makes it hardest to keep: coins are valued at the
            // dearest rate where they must not be worth too much, and at the cheapest where they
            // set the ceiling for gems.
            land.Must(_ => energyOfPatrol >= coinsOfPatrol).Must(_ => unitsOfVictory * gemsPerUnit[^1] <= DearestVictory)
                .Must(it => it.PayOf(EarnedReward.Gems) <= MostVictories * unitsOfVictory * gemsPerUnit[0]);
        }
    }

    public void The_mega_chest_has_four_steps_that_can_be_granted() => Table<MegaChestConfig>(GameTables.MegaChest)
        .Must(t => t.Rewards.Count == 4)
        .Each(t => t.Rewards).Must(step => step.RewardType is Coins or Gems or SilverChest or BronzeChest or SilverKey or BronzeKey);

    public void Robot_offers_begin_free_and_keep_to_their_rarity()
    {
        // The list pattern needs at least one step, so an empty chain is a breach as well.
        var chains = Table<RobotOffersConfig>(GameTables.RobotOffers).Must(t => Exactly(t.Offers.Keys, Rarities)).Each(t => t.Offers)
            .Must(chain => chain.Value is [{ TypeOfPurchase: TypeOfPurchase.free }, ..]);
        // The interpolated text ties cards to the chain: in the Rare chain only "RareCards" fits,
        // while equipment of the three rarities fits in any chain.
        foreach (var chain in chains)
            chain.Each(c => c.Value).Must(step => step.RewardType is Coins or Gems or RareEquipment or EpicEquipment or LegendaryEquipment
                || $"{step.RewardType}" == $"{chain.Value.Key}Cards");
    }

    public void Card_packs_have_their_own_keys()
    {
        // If GetPurchaseData finds nothing, the comparison with null fails and is noted as a
        // breach. Keys are compared within one rarity at a time.
        foreach (var rarity in Rarities)
            Table<RobotCardsPurchaseConfig>(GameTables.CardPacks).Must(t => t.GetPurchaseData(rarity)?.RarityType == rarity)
                .Must(t => Unique(t.GetPurchaseElements(rarity).Select(pack => pack.PurchaseKey)));
    }

    /// <summary>
    /// Enum.GetValues sorts by value, so [1..] leaves out the lowest one. PriceKey is a number
    /// here, not the key of a text.
    /// </summary>
    public void Every_robot_and_every_rarity_has_a_price_in_gems() => Table<RobotOfferConfig>(GameTables.CardPrices)
        .Must(t => Exactly(t.RobotsCardOfferByRarity.Select(offer => offer.RobotRarity), Rarities))
        .Must(t => Exactly(t.RobotCardOffers.Select(offer => offer.RobotType), Enum.GetValues<RobotNameType>()[1..]))
        .Must(t => t.RobotsCardOfferByRarity.All(offer => offer.PriceKey > 0))
        .Each(t => t.RobotCardOffers).Must(offer => offer.CardsCount > 0 && offer.PriceKey > 0);

    public void The_shops_card_asks_what_its_popup_takes()
    {
        var robots = Assets.Load<RobotLooksConfig>(GameTables.RobotLooks);
        var perCard = Assets.Load<RobotOfferConfig>(GameTables.CardPrices).RobotsCardOfferByRarity;
        // A robot's offer costs its cards times the price of one card of its rarity: 10 cards at
        // 30 have to cost 300. The rarity comes from the table of looks, so changing it there
        // changes the price expected here.
        Table<RobotOfferConfig>(GameTables.CardPrices).Each(t => t.RobotCardOffers).Must(offer => offer.PriceKey
            == offer.CardsCount * perCard.Find(row => row.RobotRarity == robots.GetLook(offer.RobotType).RobotRarityType).PriceKey);
    }

    /// <summary>
    /// Only lower-case letters are refused, so digits and other signs may stand in a code.
    /// </summary>
    public void Gift_codes_can_be_typed_and_give_coins_or_gems() => Table<GiftCodeCollectionConfig>(GameTables.GiftCodes)
        .Must(t => Unique(t.Codes.Select(code => code.Id))).Each(t => t.Codes)
        .Must(code => code.Id.Length > 0 && !code.Id.Any(char.IsLower))
        .Must(code => code.Rewards.All(reward => reward.Type == Coins || reward.Type == Gems));

    public void Shop_offers_differ_and_one_is_for_beginners() => Table<ShopOffersConfig>(GameTables.ShopOffers).At(t => t.ShopOffers)
        .Must(offers => Unique(offers.Select(offer => offer.Id)) && Unique(offers.Select(offer => offer.ProductType)))
        .Must(offers => offers.Any(offer => offer.ProductType == ProductType.BeginnerPack));
}
