/*
 * Checks how PickableItemsManager picks what falls: an amount of gold is split into item types,
 * and a CharacterDropPickableOnDeath is rolled into a list. Both tests call the manager directly,
 * with no battle around it.
 */
using static Game.PickableItemType;

namespace Game.Tests;

public class DropChoiceTests : EngineTest
{
    /// <summary>
    /// 12 with sizes 10 and 4 becomes three fours, because taking the 10 first would leave 2 that
    /// nothing fits. What no size covers is dropped: 7 with a smallest size of 5 gives one item.
    /// </summary>
    [Theory]
    [InlineData(27, 5, 1, new[] { BigGold, BigGold, Gold, SmallGold, SmallGold })]
    [InlineData(12, 4, 99, new[] { Gold, Gold, Gold })]
    [InlineData(7, 5, 99, new[] { Gold })]
    [InlineData(3, 5, 99, new PickableItemType[0])]
    [InlineData(-2, 5, 1, new PickableItemType[0])]
    public void An_amount_becomes_the_fewest_items(int amount, int middle, int small, PickableItemType[] expected)
    {
        PickableConfig config = new() { PickableTypes = [new(small, Gold, SmallGold), new(10, Gold, BigGold), new(middle, Gold, Gold)] };
        Assert.Equal(expected, new PickableItemsManager { Config = config }.ConvertItemDataToTypes([new(amount, Gold)]));
    }

    [Theory]
    [InlineData(100, null, false, new[] { XP, Heal, Bomb })]
    [InlineData(100, 2, false, new[] { XP, Heal })]
    [InlineData(100, 0, false, new[] { XP })]
    [InlineData(-1, null, false, new PickableItemType[0])]
    [InlineData(-1, null, true, new[] { Heal })]
    public void A_table_keeps_its_limit_and_guarantees_its_rarest(float chance, int? limit, bool guaranteed, PickableItemType[] expected)
    {
        // XP gets half a point more, so it is not the rarest; of the tied Heal and Bomb the
        // guarantee picks the first.
        var table = new CharacterDropPickableOnDeath
        {
            PossibleDrop = [new(XP, chance + 0.5f), new(Heal, chance), new(Bomb, chance)],
            IsDropLimited = limit is not null, DropLimit = limit ?? 0, GuaranteedDrop = guaranteed,
        };
        Assert.Equal(expected, new PickableItemsManager().GetPossibleDrop(table));
    }
}
