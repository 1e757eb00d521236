/*
 * Tests how ability data gets into the parts of an enemy. The manager hands each piece of data to
 * the applier that fits it, and the applier writes it to its Target; GetAbilities goes the other
 * way and reads the data back out. Weapon appliers also have to deal with the weapon in the hand,
 * which may be replaced.
 */
using ActionKit;

namespace Game.Tests;

public class ApplierTests : ProfileTest
{
    [Fact]
    public void A_melee_enemy_holds_one_weapon_with_the_damage_of_its_latest_life()
    {
        var hand = new WeaponHandler { InitialTemplate = new(() => Objects.New("Club").With(new MeleeWeapon())) };
        var enemy = Cast.Spawn(() => Cast.Enemy().With(hand));
        var appliers = new AbilityStatsApplierManager { Appliers = [new WeaponHandleMeleeApplier { Name = "Club", Target = hand }] };
        foreach (float damage in new[] { 4, 9 })
        {
            // Only the first entry may take effect: the second differs in the case of its name,
            // the third in its type. If names were matched loosely, 99 would win.
            appliers.Apply([Club("Club", damage), Club("club", 99), new MovementData { Name = "Club" }]);
            Step(2);
            // Inactive weapons are counted too, so one left over from the first round would be
            // found.
            Assert.Equal(damage, Assert.Single(enemy.AllInChildren<MeleeWeapon>(inactiveToo: true)).MaxDamage);
        }

        static WeaponHandleMeleeData Club(string name, float damage) => new() { Name = name, DamageData = { Damage = damage } };
    }

    [Fact]
    public void An_enemy_that_changes_weapons_strikes_for_its_tier_with_the_next_one()
    {
        var hand = new WeaponHandler { InitialTemplate = new(() => Objects.New("Club").With(new MeleeWeapon())) };
        var applier = new WeaponHandleMultibossMeleeApplier { Target = hand };
        Cast.Spawn(() => Cast.Enemy().With(hand).With(applier));
        Step();
        // This applier keeps the data for later and leaves the weapon now in hand as it is.
        applier.Apply(new WeaponHandleMeleeData { DamageData = { Damage = 77 } });
        Assert.NotEqual(77, ((MeleeWeapon)hand.CurrentWeapon!).MaxDamage);

        // Raising the event by hand is enough: the same club now gets the 77.
        hand.WeaponChanged.Raise();
        Assert.Equal(77, ((MeleeWeapon)hand.CurrentWeapon!).MaxDamage);
    }

    [Fact]
    public void What_is_read_from_one_enemy_can_be_applied_to_another()
    {
        var (first, second) = (Cast.Spawn(() => Cast.Enemy()), Cast.Spawn(() => Cast.Enemy(), x: 5));
        var (source, target) = (new ThrowObjectAction { MinDamage = 8, FlightTime = 3 }, new ThrowObjectAction());
        first.Require<MovementAbility>().WalkSpeed = 11;

        AppliersOf(second, target).Apply(AppliersOf(first, source).GetAbilities());
        // The source's MinDamage of 8 arrives as the target's MaxDamage, so the data carries a
        // single damage value for both.
        Assert.Equal((11, 8, 3), (second.Require<MovementAbility>().MoveSpeed, target.MaxDamage, target.FlightTime));

        static AbilityStatsApplierManager AppliersOf(Character enemy, ThrowObjectAction lob) => new()
        {
            Appliers =
            [
                new MovementDataApplier { Name = "Walk", Target = enemy.Require<MovementAbility>() },
                new ThrowObjectApplier { Name = "Lob", Target = lob },
            ],
        };
    }
}
