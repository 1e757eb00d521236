/*
 * Holds the chests to the shop's prices and to the pictures they are shown with. The rules read
 * the rewards table afresh and compare it with the balance, the picture table or the card
 * pictures; RangeOf and MostOf turn a reward entry into the numbers that are compared.
 */
using Game;
using static Game.OfferedReward;

namespace Content.Tests;

public sealed class ChestRules : Rules
{
    static readonly ChestType[] Chests = [.. Enum.GetValues<ChestType>().Except([ChestType.None])];

    static BalanceConfig Shop => Assets.Load<BalanceConfig>(GameTables.Balance);

    /// <summary>
    /// Each range must be exactly two numbers, the first above zero and not greater than the
    /// second.
    /// </summary>
    public void Every_chest_lists_each_kind_once_and_only_what_can_be_given() => Table<ChestRewardsConfig>(GameTables.Chests)
        .Must(t => Exactly(t.ChestRewards.Select(table => table.ChestType), Chests))
        .Each(t => t.ChestRewards).Must(table => Unique(table.Rewards!.Select(entry => entry.RewardType)))
        .Must(table => table.Rewards!.All(entry =>
            entry.RewardType is Coins or Gems || ChestRewardManager.RarityOf(entry.RewardType) is not null))
        .Must(table => table.Rewards!.All(entry => RangeOf(entry) is [> 0 and var least, var most] && least <= most));

    public void A_chest_returns_a_fifth_of_its_gems_at_most_and_no_more_coins_than_they_buy()
    {
        // The worst rate of all coin packs, so the limit holds whichever pack a player would buy.
        // If packs give 100 and 120 units per gem, a chest for 50 gems may hold at most 5000
        // units, and at most 10 gems.
        float unitsPerGem = Shop.CoinPacks.Min(pack => (float)pack.CoinUnits / pack.Price);
        Table<ChestRewardsConfig>(GameTables.Chests).Each(t => t.ChestRewards)
            .Must(table => MostOf(table, Gems) <= Shop.ChestPrices[table.ChestType] / 5f)
            .Must(table => MostOf(table, Coins) <= Shop.ChestPrices[table.ChestType] * unitsPerGem);
    }

    /// <summary>
    /// Here the order counts too: the bands must follow the enumeration, without None.
    /// </summary>
    public void Robot_bands_stand_in_the_order_of_the_chests_and_fill_a_hundred_percent() => Table<ChestRewardsConfig>(GameTables.Chests)
        .Must(t => t.UnlockRobotWeight > 0 && t.LockRobotWeight > 0)
        .Must(t => t.RewardStructForRobots.Select(bands => bands.ChestType).SequenceEqual(Chests))
        .Each(t => t.RewardStructForRobots).Must(bands => bands.Protection.Length == 3 && bands.Protection.Sum() == 100)
        .Must(bands => bands.RewardCount is [> 0, > 0, > 0]);

    public void Every_chest_has_its_pictures_and_a_card_for_each_kind_in_it()
    {
        Table<ChestDBConfig>(GameTables.ChestPictures).Must(t => t.ChestConfig.Length == Chests.Length);
        var decks = Assets.Load<ChestCardPictures>(GameTables.ChestCards);
        Table<ChestRewardsConfig>(GameTables.Chests).Each(t => t.ChestRewards).Must(table => table.Rewards!.All(entry =>
            decks.GetCardsForChest(table.ChestType)?.Cards.Exists(card => card.TypeOfCard == entry.RewardType) == true));
    }

    static float[] RangeOf(RewardDataCards entry) => entry.UseFloatMultipliers ? entry.RewardMultipliers : [.. entry.RewardAmount];

    /// <summary>
    /// Adds up the upper ends of the ranges of one kind. A chest without that kind gives 0 and
    /// passes.
    /// </summary>
    static float MostOf(ChestRewardStruct table, OfferedReward type) =>
        table.Rewards!.Where(entry => entry.RewardType == type).Sum(entry => RangeOf(entry)[^1]);
}
