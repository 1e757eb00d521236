/*
 * Checks how owned and worn equipment stay in step through merges, forges and restarts, and what
 * bonuses the worn items give. EquipmentManager changes two lists in EquipmentData: the stock, and
 * the worn entries that point into it by id, slot and index. That index counts only items of the
 * same slot, so each removal can shift it. Give fills the stock, while Wear only adds worn
 * entries, which is enough for tests of sets and bonuses.
 */
using static Game.EquipmentType;

namespace Game.Tests;

public class EquipmentTests : GameTest
{
    /// <summary>
    /// A plus sign appended to an id stands for one merge upwards.
    /// </summary>
    const string Gun = "flamethrower", Hull = "furnace-core";
    const EquipmentType Torso = EquipmentType.Body;

    static EquipmentManager Items => Manager<EquipmentManager>();
    static EquipmentData Data => Items.GetEquipment();
    static IEnumerable<string> Owned => Data.AllEquipmentItems.Select(item => item.Id);

    /// <summary>
    /// The guns have indices 0 to 2, as the hull between them is in another slot, and number 2 is
    /// worn. Merging 0 and 1 leaves it as the only plain gun, now at index 0. Merging 1 and 2 uses
    /// it up, so the new item is worn instead, at index 1 behind the remaining gun.
    /// </summary>
    [Theory]
    [InlineData(0, 1, new[] { Hull, Gun, Gun + "+" }, Gun, 0)]
    [InlineData(1, 2, new[] { Gun, Hull, Gun + "+" }, Gun + "+", 1)]
    public void A_merge_keeps_the_worn_item_on_or_puts_its_successor_on(int first, int second, string[] owned, string worn, int index)
    {
        Give(Gun, Hull, Gun, Gun);
        Items.EquipItem(LeftHandWeapon, Gun, 2);
        Assert.Equal(Gun + "+", Items.MergeItems(Gun, LeftHandWeapon, [first, second]));

        // Reads the result back from the saved profile, not from the objects just changed.
        RestartGame();
        Assert.Equal(owned, Owned);
        Assert.Equal([(worn, index)], Data.EquipedItems.Select(item => (item.Id, item.Index)));
    }

    [Fact]
    public void A_merge_or_a_forge_that_cannot_be_takes_nothing()
    {
        string[] owned = [Gun + "+++", Gun + "+++", Gun];
        Give(owned);
        Assert.Null(Items.MergeItems(Gun + "+++", LeftHandWeapon, [0, 1]));
        // Index 1 holds a gun of a higher step, so the two ids differ.
        Assert.Null(Items.MergeItems(Gun, LeftHandWeapon, [1, 2]));
        // The same item named twice must not count as two.
        Assert.Null(Items.MergeItems(Gun, LeftHandWeapon, [2, 2]));
        Assert.Null(Items.MergeItems(Gun, LeftHandWeapon, []));
        Assert.Null(Items.ForgeItems(RarityType.Uncommon, [new(Gun, LeftHandWeapon, 2)]));
        // The slot has three items, so index 3 lies past its end.
        Assert.Null(Items.ForgeItems(RarityType.Common, [new(Gun, LeftHandWeapon, 3)]));
        Assert.Equal(owned, Owned);
    }

    [Theory]
    [InlineData(true, "wheel")]
    [InlineData(false, "hull")]
    public void The_forge_finds_the_only_other_item_and_else_gives_the_same(bool hasAnother, string expected)
    {
        // A catalogue of one or two items makes the random result certain: the forge avoids what
        // was put in, unless nothing else exists.
        Items.Config =
            new() { AllBodyEquipments = [new() { Id = "hull" }], AllMotionEquipments = hasAnother ? [new() { Id = "wheel" }] : [] };
        for (int round = 0; round < 20; round++)
        {
            // Empties the stock, so the two new hulls are at the indices 0 and 1 used below.
            Data.AllEquipmentItems.Clear();
            Items.AddItemTo("hull", 2);
            Assert.Equal(expected, Items.ForgeItems(RarityType.Common, [new("hull", Torso, 0), new("hull", Torso, 1)]));
            Assert.Equal([expected], Owned);
        }
    }

    [Fact]
    public void Whatever_a_player_merges_and_forges_every_worn_entry_points_at_its_item()
    {
        for (int step = 0; step < 2000; step++)
        {
            Give(Items.GetRandomItemId(Rand.Pick(EquipmentConfig.Slots), RarityType.Common)!);
            // Rebuilds each item's index within its slot; GroupBy keeps the order of the list,
            // which those indices depend on.
            var all = Data.AllEquipmentItems.GroupBy(item => item.EquipmentType)
                .SelectMany(slot => slot.Select((item, index) => new ForgeIndex(item.Id, slot.Key, index))).ToList();
            var chosen = Rand.Pick(all);
            if (step % 3 == 0) Items.EquipItem(chosen.Type, chosen.Id, chosen.Index);

            bool merge = step % 2 == 0;
            var taken = all.Where(item => !merge || item.Id == chosen.Id).OrderBy(_ => Rand.Value).Take(3).ToList();
            // Forging waits for a stock of 40, so that enough equal items gather for merges in
            // between.
            if (taken.Count < 3 || (!merge && all.Count < 40)) continue;
            string? made = merge
                ? Items.MergeItems(chosen.Id, chosen.Type, taken.Select(item => item.Index))
                : Items.ForgeItems(RarityType.Common, taken);

            // Three items go and one comes, so the stock shrinks by two; a refused attempt must
            // leave it unchanged.
            Assert.Equal(all.Count - (made is null ? 0 : 2), Owned.Count());
            Assert.All(Data.EquipedItems, worn =>
                Assert.Equal(worn.Id, Data.AllEquipmentItems.FindAll(item => item.EquipmentType == worn.EquipmentType)[worn.Index].Id));
        }
    }

    [Fact]
    public void Four_items_of_one_set_bring_its_bonus_whatever_their_rarities()
    {
        // Three items of the set at different rarities, one short of the bonus.
        Wear(Gun, "ember-rocket+", Hull + "++");
        Assert.Null(Items.GetEquipmentSetDataByEquipped());
        // Fills the last slot from another set, so four worn items alone do not suffice.
        Wear("iron-treads");
        Assert.Null(Items.GetEquipmentBonusDataByEquipped());

        Wear("jet-boots+++");
        var explosion = Assert.IsType<EnemyExplodeOnDeathData>(Items.GetEquipmentBonusDataByEquipped());
        Assert.Equal(StatusEffectType.Fire, explosion.StatusEffect.EffectType);
        Assert.Equal(StatusEffectType.Fire, Assert.Single(Data.GetStatusEffects()).EffectType);
    }

    [Fact]
    public void Bonuses_are_shares_of_the_first_level_and_a_wrong_or_unknown_entry_does_no_harm()
    {
        Wear(Gun, "stinger");
        // Both entries bypass EquipItem: one has an id that does not exist, the other puts the
        // hull into the wrong slot.
        Data.EquipedItems.Add(new() { Id = "gone", EquipmentType = Torso });
        Data.EquipedItems.Add(new() { Id = Hull, EquipmentType = Motion });
        // The bonuses below are still computed from the stats of level 0, so raising the robot
        // must not increase them.
        Controller<RobotsModelController>().IncreaseRobotLevel();

        var first = Manager<VehicleManager>().GetStats(RobotNameType.Rocky, 0);
        float hands = Items.GetEquipmentById(Gun).Bonus + Items.GetEquipmentById("stinger").Bonus;
        Assert.Equal(first.DamagePerShot * hands, Data.GetAdditionalDamage(RobotNameType.Rocky), 1e-4);
        Assert.Equal(first.Health * Items.GetEquipmentById(Hull).Bonus, Data.GetAdditionalHealth(RobotNameType.Rocky), 1e-4);
        Assert.Equal(Data.GetAdditionalHealth(RobotNameType.Rocky), Items.GetAdditionalDamageByType(Hull, Torso));
        Assert.Equal([Gun, "stinger", Hull, ""], Data.GetEquippedIdArray());
        // The misplaced hull now carries the slot of its item, which is why its health bonus
        // counts above.
        Assert.Equal(Torso, Data.EquipedItems[^1].EquipmentType);
    }

    [Fact]
    public void An_item_is_new_until_it_is_first_looked_at()
    {
        Give(Hull, Gun, Hull);
        int told = 0;
        Items.OnAnyEquipmentReviewed.Add(() => told++);
        // Index 1 is the second hull, the third entry of the stock.
        Assert.True(Items.ReviewEquipment(Torso, 1));
        // A second look returns false, and so does index 2, since there are just two hulls.
        Assert.False(Items.ReviewEquipment(Torso, 1) || Items.ReviewEquipment(Torso, 2));
        Assert.Equal([false, false, true], Data.AllEquipmentItems.Select(item => item.IsReviewed));
        Assert.Equal(1, told);
    }

    /// <summary>
    /// A gun one step higher gives -1. The stinger is three steps up but belongs to the other hand,
    /// so it gives 0.
    /// </summary>
    [Theory]
    [InlineData(Gun + "+", -1)]
    [InlineData("arc-coil", 0)]
    [InlineData("stinger+++", 0)]
    public void Items_compare_only_within_their_slot(string other, int expected) =>
        Assert.Equal(expected, Items.GetEquipmentById(Gun).GetDifference(Items.GetEquipmentById(other)));

    static void Give(params string[] ids) => Array.ForEach(ids, id => Items.AddItemTo(id));
    /// <summary>
    /// Uses index 0 without adding the item to the stock, and takes the slot from the item's own
    /// definition.
    /// </summary>
    static void Wear(params string[] ids) => Array.ForEach(ids, id => Items.EquipItem(Items.GetEquipmentById(id).Type, id, 0));
}
