/*
 * Checks lookups, random draws and refills of the shop's tables. Items is a shared list with known
 * gaps, and the other tests build their own config. What cannot be found shows up as null or an
 * empty list, not as an exception.
 */
namespace Game.Tests;

public class OfferTablesTests : EngineTest
{
    static readonly EquipmentItem[] Items =
    [
        new BodyEquipment { Id = "a", Rarity = RarityType.Rare }, new MotionEquipment { Id = "b", Rarity = RarityType.Rare },
        new BodyEquipment { Id = "c", Rarity = RarityType.Rare }, new BodyEquipment { Id = "d", Rarity = RarityType.Epic },
        new BodyEquipment { Id = "e", Rarity = RarityType.Rare },
    ];

    [Fact]
    public void An_unknown_item_leaves_a_gap_unless_a_slot_is_asked_for()
    {
        // The null keeps the place of the unknown "A", as ids are matched by case. With a slot
        // given, unknown and unfitting items are left out instead.
        Assert.Equal([Items[1], null, Items[0]], Items.GetItemsByIds(["b", "A", "a"]));
        Assert.Equal([Items[0]], Items.GetItemsByIdsAndType(["b", "x", "a"], EquipmentType.Body));
    }

    [Fact]
    public void A_draw_reaches_every_fitting_item_that_is_not_excluded_and_gives_none_when_none_is_left()
    {
        // With an even draw, fifty tries miss one of the two items about once in 2^49 runs.
        var drawn = Enumerable.Range(0, 50).Select(_ => Items.GetRandomItemId(EquipmentType.Body, RarityType.Rare, ["c"]));
        Assert.Equal(["a", "e"], drawn.Distinct().Order());

        Assert.Null(Items.GetRandomItemId(EquipmentType.Motion, RarityType.Epic));
        // The one epic body item is the excluded one.
        Assert.Null(Items.GetRandomItemId(EquipmentType.Body, RarityType.Epic, ["d"]));
    }

    [Fact]
    public void Plain_rarities_get_the_rare_packs_and_a_missing_pack_is_none()
    {
        var config = new RobotCardsPurchaseConfig { RareRobotPurchases = new(RarityType.Rare, [new(10, "small")]) };

        // Common has no pack of its own and reads the rare one, whose sole index is 0.
        Assert.Equal([null, 10, null], new[] { -1, 0, 1 }.Select(i => config.GetPurchaseElement(RarityType.Common, i)?.CardsCount));
        Assert.Empty(config.GetPurchaseElements(RarityType.Epic));
    }

    [Fact]
    public void The_mega_chest_can_be_refilled_from_its_own_rewards()
    {
        var config = new MegaChestConfig { Rewards = [new(OfferedReward.Coins, 1), new(OfferedReward.Gems, 2)] };
        // Skip is lazy and reads the very list being refilled, so Replace has to read it through
        // before clearing it.
        config.Replace(config.Rewards.Skip(1));
        Assert.Equal([new(OfferedReward.Gems, 2)], config.Rewards);
    }
}
