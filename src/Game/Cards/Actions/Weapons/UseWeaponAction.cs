/*
 * Supplies the weapon data of the current level's scaled clone to the base class, which sets the
 * weapon up with it on Apply and on each upgrade, so Perform has only to fire.
 */
using ActionKit;

namespace Game;

/// <summary>Fires its weapon once.</summary>
public class UseWeaponAction : CardWeaponAction<UseWeaponModification>
{
    protected override GeneralWeaponData WeaponData => CurrentModification.WeaponData;

    public override void Perform() => Weapon.FireOnce();
    protected override UseWeaponModification Clone(UseWeaponModification record) => record.Clone();
    protected override void Scale(UseWeaponModification clone, BaseStatsData stats) => clone.WeaponData.ApplyBaseStats(stats);
}

/// <summary>One level of <see cref="UseWeaponAction"/>.</summary>
public sealed class UseWeaponModification
{
    public GeneralWeaponData WeaponData = new();

    /// <summary>
    /// Clones the nested data too, or scaling would write into the authored record.
    /// </summary>
    public UseWeaponModification Clone() => new() { WeaponData = WeaponData.Clone() };
}
