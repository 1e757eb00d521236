using ActionKit;

namespace Game;

/// <summary>Picks the configurator by the weapon's exact class: subclasses belong to enemies and are left as they are.</summary>
public sealed class WeaponConfiguratorWrapper : IWeaponConfigurator
{
    readonly Dictionary<Type, IWeaponConfigurator> configurators = new()
    {
        [typeof(ProjectileWeapon)] = new ProjectileWeaponConfigurator(),
        [typeof(MeleeWeapon)] = new MeleeWeaponConfigurator(),
    };

    public void Configure(Weapon? weapon, GeneralWeaponData? data)
    {
        if (weapon is not null) configurators.GetValueOrDefault(weapon.GetType())?.Configure(weapon, data);
    }
}
