/*
 * Checks that configuring an ally from a cloned record passes on size, health, speed, weapon
 * damage and scan radius, while the record and the weapon template keep their own values.
 */
using ActionKit;

namespace Game.Tests;

public class CharacterConfiguratorTests : EffectsTest
{
    [Fact]
    public void An_ally_is_shaped_by_a_clone_of_its_record_and_templates_stay_as_they_are()
    {
        Template gun = new(Gun);
        var record = new CharacterData
        {
            CharacterSizeScale = 1.5f, Health = 40, MovementSpeed = 3, WeaponData = new ProjectileWeaponData { Damage = 2 },
            AdditionalModules = [new SphereTargetScanModule { Radius = 7 }, new TargetAttractorModule()],
        };
        var data = record.Clone();
        data.SetBaseStats(new(Damage: 10));
        // The ally is spawned inactive, so it is configured before it first runs.
        var ally = Cast.Spawn(() => Cast.Player()
            .With(new WeaponHandler { InitialTemplate = gun }).With(new TargetInRadiusDecision()).Inactive());
        new SimpleCharacterConfigurator().Configure(ally, data);
        ally.Object.Active = true;
        Step();

        Assert.Equal((1.5f, 40, 3), (ally.Transform.LocalScale.Y, ally.Health!.Current, ally.Require<MovementAbility>().MoveSpeed));
        // Damage is the record's 2 times the base 10, and the radius comes from the scan module.
        Assert.Equal((20, 7), (Held(ally).Damage, ally.Require<TargetInRadiusDecision>().Radius));
        Assert.Equal((2, 0), (record.WeaponData.Damage, gun.Peek<Weapon>()!.Damage));
    }
}
