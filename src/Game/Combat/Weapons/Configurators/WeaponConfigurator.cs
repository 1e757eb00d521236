/*
 * Takes a weapon through one sequence: check both types, write the shared values, fill the
 * magazine, then hand over to ConfigureOwn. The shared values come from the record and the current
 * run, not from the weapon, so configuring again does not stack them.
 */
using ActionKit;

namespace Game;

/// <summary>Writes what all weapons have; the subclass writes the rest.</summary>
public abstract class WeaponConfigurator<TWeapon, TData> : IWeaponConfigurator where TWeapon : Weapon where TData : GeneralWeaponData
{
    private protected static RobotNameType Robot => CurrentRun.Record.Robot;

    public void Configure(Weapon? weapon, GeneralWeaponData? data)
    {
        if (weapon.Live() is not TWeapon target || data is not TData record) return;

        target.Damage = record.IsRobotWeapon ? record.Damage * RobotStatsContext.GetStat(StatType.Damage).GetValue(Robot) : record.Damage;
        target.TimeBetweenUses = record.TimeBetweenUses;
        target.BurstMode = record.IsBurst;
        target.BurstLength = record.BurstLength;
        target.BurstInterval = record.BurstInterval;
        SetMagazine(target, record);
        // Last, so that a subclass can replace a shared value, as the one for guns does with the
        // time between uses.
        ConfigureOwn(target, record);
    }

    protected abstract void ConfigureOwn(TWeapon weapon, TData data);

    static void SetMagazine(Weapon weapon, GeneralWeaponData data)
    {
        // Level 1 passes 0 here. What comes back is added to the record's own numbers: 20 rounds
        // and 5 give 25.
        var robots = data.UseCurrentRobotMagazine
            ? ServiceLocator.GetManager<VehicleManager>().GetStats(Robot, CurrentRun.Record.RobotLevel - 1)
            : default;
        weapon.ReloadTime = robots.ReloadTime + data.ReloadTime;
        weapon.SetMagazine(robots.MagazineSize + data.MagazineSize, refill: true);
    }
}
