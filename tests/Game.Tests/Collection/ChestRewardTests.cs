/*
 * Generates chests by the thousand through ChestRewardManager and measures the results against the
 * popup's description and the configured weights. GenerateRewardsForChest returns pairs of type
 * and count, while the robots and items behind them stay in the manager, to be read through
 * LastGenerated, by index or one after another. They belong to the latest call, so they are
 * collected before the next chest is generated. CheckOdds then judges all cards of one reward type
 * together.
 */
namespace Game.Tests;

public class ChestRewardTests : GameTest
{
    const int ManyChests = 5000;

    static ChestRewardManager Rewards => Manager<ChestRewardManager>();

    [Fact]
    public void Thousands_of_chests_hold_only_what_their_description_shows_at_the_authored_odds()
    {
        ChestDescriptionPopup.ShowContents(ChestType.Wood);
        Play(0.5f);
        var popup = Objects.First<ChestDescriptionPopup>()!;
        foreach (var chest in Enum.GetValues<ChestType>().Except([ChestType.None]))
        {
            popup.InitializeRoots(0, (int)chest, canBuy: false, null, isFromLands: false, freeOpen: true);
            // An amount is either a range or a single number: "5–10" becomes [5, 10] and "1"
            // becomes [1]. Taking the first and last element later covers both forms.
            var shown = Assert.Single(popup.AllInChildren<ChestDescription>()).RewardUnits
                .ToDictionary(unit => unit.RewardType, unit => Array.ConvertAll(unit.Amount.Split('–'), int.Parse));
            List<RewardCard> cards = [];
            for (int i = 0; i < ManyChests; i++)
            {
                // Compares the order of the reward types as well as their presence, for every
                // single chest.
                Assert.Equal(shown.Keys, Rewards.GenerateRewardsForChest(chest, 1).Select(reward => reward.Type));
                cards.AddRange(Rewards.LastGenerated);
                Lines.Clear();
            }
            foreach (var kind in cards.GroupBy(card => card.Type)) CheckOdds([.. kind], shown[kind.Key][0], shown[kind.Key][^1]);
        }
    }

    [Fact]
    public void Ten_chests_group_robots_and_items_and_every_detail_stays_with_its_entry()
    {
        var list = Rewards.GenerateRewardsForChest(ChestType.Wood, 10);
        Assert.Equal(10, list.Count(reward => reward.Type == OfferedReward.Coins));
        // Coins stay as one entry per chest, but equal robots or items share an entry, so it is
        // the counts that add up to ten.
        Assert.Equal(10, list.Where(reward => reward.Type == OfferedReward.RareCards).Sum(reward => reward.Count));
        Assert.Equal(10, list.Where(reward => reward.Type == OfferedReward.CommonEquipment).Sum(reward => reward.Count));
        foreach (var (index, (type, _)) in list.Index())
        {
            // The index is the place in the returned list; entries of another type give null
            // instead of a neighbour's robot.
            Assert.Equal(type == OfferedReward.RareCards, Rewards.GetGeneratedRobotAtIndex(index) is not null);
            Assert.Equal(type == OfferedReward.CommonEquipment, Rewards.GetGeneratedEquipmentAtIndex(index) is not null);
        }
        // The loop empties the manager's queue until it returns null. As many distinct robots as
        // entries means that no robot has two entries.
        List<RobotNameType> robots = [];
        while (Rewards.GetNextGeneratedRobot() is { } robot) robots.Add(robot);
        Assert.Equal(list.Count(reward => reward.Type == OfferedReward.RareCards), robots.Distinct().Count());
        Assert.Null(Rewards.GetGeneratedRobotDataAtIndex(-1));
        Assert.Empty(Rewards.GenerateRewardsForChest(ChestType.None, 10));
    }

    [Fact]
    public void Each_deck_is_dealt_round_and_round_from_a_place_of_its_own()
    {
        var decks = Rewards.CardsDatabase;
        var wood = decks.GetCardsForChest(ChestType.Wood)!.Cards;
        // Draws from another deck first, to show that this does not move the place in the wood
        // deck.
        decks.GetNextCardFromChest(ChestType.Gold);
        // One draw more than the deck has cards, so the last one must be its first card again.
        Assert.Equal([.. wood, wood[0]], Enumerable.Range(0, wood.Count + 1).Select(_ => decks.GetNextCardFromChest(ChestType.Wood)));
        Assert.Null(decks.GetNextCardFromChest(ChestType.None));
    }

    [Fact]
    public void An_item_is_shown_with_a_robot_of_the_player_s_or_now_and_then_with_none()
    {
        var robots = Enumerable.Range(0, ManyChests).Select(_ => ChestRewardManager.GetRandomRobotNameWithWeight()).ToList();
        Assert.Equal([RobotNameType.None, RobotNameType.Rocky], robots.Distinct().Order());
        // One in eight, about 625 of 5000; the tolerance accepts 475 to 775.
        Assert.Equal(0.125, (double)robots.Count(robot => robot == RobotNameType.None) / ManyChests, 0.03);
    }

    static void CheckOdds(List<RewardCard> cards, int least, int most)
    {
        Assert.All(cards, card => Assert.InRange(card.Count, least, most));
        // The middle of the range, give or take 3 percent of its width: 5 to 10 expects 7.5 ±
        // 0.15. For a fixed amount the tolerance is zero.
        Assert.Equal((least + most) / 2.0, cards.Average(card => card.Count), 0.03 * (most - least));
        // Rewards without a rarity, such as coins, have no further odds to check.
        if (ChestRewardManager.RarityOf(cards[0].Type) is not { } rarity) return;

        if (cards[0].Equipment is not null)
        {
            var items = cards.ConvertAll(card => Manager<EquipmentManager>().GetEquipmentById(card.Equipment!.Value.Id!));
            Assert.All(items, item => Assert.Equal(rarity, item.Rarity));
            // Four slots with equal chances. Dividing by ManyChests relies on one card of this
            // type per chest.
            Assert.All(items.CountBy(item => item.Type), slot => Assert.Equal(0.25, (double)slot.Value / ManyChests, 0.03));
            return;
        }
        var vehicles = Manager<VehicleManager>();
        var pool = vehicles.GetRobotsByRarity(rarity);
        int locked = pool.Count(robot => !vehicles.IsRobotUnlocked(robot));
        double favour = Rewards.Config.LockRobotWeight / (Rewards.Config.LockRobotWeight + Rewards.Config.UnlockRobotWeight);
        Assert.All(cards, card => Assert.Contains(card.Robot!.Value, pool));
        foreach (var robot in pool)
        {
            // A draw goes to the locked robots alone with the chance favour, and otherwise to the
            // whole pool. With four robots, two of them locked, and favour 0.6, an unlocked one
            // gets 0.4 / 4 = 0.1 and a locked one 0.1 + 0.6 / 2 = 0.4, which adds up to 1. With
            // none locked, the division by zero is not reached.
            double expected = (1 - favour) / pool.Count + (vehicles.IsRobotUnlocked(robot) ? 0 : favour / locked);
            Assert.Equal(expected, (double)cards.Count(card => card.Robot == robot) / ManyChests, 0.03);
        }
    }
}
