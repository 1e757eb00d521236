/*
 * Runs a fresh configurator over each of the robot's weapons with the current modification's data,
 * then raises MagazineChanged on the weapon that each handler holds.
 */
using ActionKit;

namespace Game;

/// <summary>Sets up the robot's own weapons anew.</summary>
public sealed class ModifyCharacterWeaponsAction : DamagingAction<ModifyCharacterWeaponsModification>
{
    public override void Perform()
    {
        var configurator = new WeaponConfiguratorWrapper();
        foreach (var weapon in RobotWeapons()) configurator.Configure(weapon, CurrentModification.WeaponData);

        // Displays of its magazine look again.
        foreach (var handler in Robot.AbilitiesOf<WeaponHandler>()) handler.CurrentWeapon?.MagazineChanged.Raise();
    }

    protected override ModifyCharacterWeaponsModification Clone(ModifyCharacterWeaponsModification record) => record.Clone();
    protected override void Scale(ModifyCharacterWeaponsModification clone, BaseStatsData stats) => clone.WeaponData.ApplyBaseStats(stats);
}

public sealed class ModifyCharacterWeaponsModification
{
    public GeneralWeaponData WeaponData = new();

    /// <summary>
    /// WeaponData is cloned too, because Scale changes it in place; a shared one would carry the
    /// scaling back into the source record.
    /// </summary>
    public ModifyCharacterWeaponsModification Clone() => new() { WeaponData = WeaponData.Clone() };
}
