/*
 * Covers two ways of dropping things on death. A CharacterDropPickableOnDeath has to keep one
 * entry per type through replacement and copying, and an EnemyPickupsManager has to scatter pooled
 * objects around whoever died on a layer in its mask.
 */
using ActionKit;

namespace Game.Tests;

public class DropTableTests : ProfileTest
{
    [Fact]
    public void A_drop_table_keeps_the_first_entry_of_each_type_also_when_replaced_or_copied()
    {
        var table = Objects.New("Chest").Add<CharacterDropPickableOnDeath>();
        table.SetPossibleDrop([new(PickableItemType.Gem, 1)]);
        // Replaces the Gem list whole. The second Gold, with 80, loses to the first, which leaves
        // 50 and 30.
        table.SetPossibleDrop([new(PickableItemType.Gold, 50), new(PickableItemType.XP, 30), new(PickableItemType.Gold, 80)]);
        var copy = Objects.Copy(table.Object).Require<CharacterDropPickableOnDeath>();
        Assert.Equal([50, 30], copy.PossibleDrop.Select(drop => drop.DropChance));
    }

    [Fact]
    public void A_plain_drop_scatters_its_handful_evenly_and_only_for_its_layers()
    {
        var pool = Objects.New("Pool").Add(new SimplePool { Builder = new(() => Objects.New("Coin")), Size = 0 });
        Curve flat = Curve.Linear((0, 0), (0.5f, 0)), away = Curve.Constant(2);
        Objects.New("Drops")
            .Add(new EnemyPickupsManager { TargetLayerMask = Cast.Enemies, Pickups = [new("Coin", pool, 2, flat, flat, away)] });
        // The player is not in the mask, so this death must add no coins to the two counted below.
        Cast.Spawn(() => Cast.Player(), x: -9).Health!.Kill();
        Cast.Spawn(() => Cast.Enemy(), x: 5).Health!.Kill();
        Play(1);

        var places = pool.Objects.Select(coin => coin.Transform.Position).ToList();
        Assert.Equal(2, places.Count);
        // Both coins land 2 from the enemy on opposite sides, so they lie 4 apart with their
        // middle at its x of 5.
        Assert.Equal(4, Vector3.Distance(places[0], places[1]), 0.2f);
        Assert.Equal(5, (places[0].X + places[1].X) / 2, 0.01f);
    }
}
