/*
 * Adds what only guns have, once the base has written damage, timing and magazine. Plain values go
 * in first because a robot's bonuses build on them; modules and status effects follow.
 */
using ActionKit;

namespace Game;

/// <summary>Sets up a weapon that shoots: its values, then its modules, then its status effects.</summary>
public sealed class ProjectileWeaponConfigurator : WeaponConfigurator<ProjectileWeapon, ProjectileWeaponData>
{
    protected override void ConfigureOwn(ProjectileWeapon weapon, ProjectileWeaponData data)
    {
        if (data.AddSpread) (weapon.RandomSpread, weapon.Spread) = (data.UseRandomSpread, data.Spread);
        weapon.ProjectilesPerShot = data.ProjectilesPerShot;
        weapon.ProjectileScale = data.ProjectileSize;
        weapon.OverrideKnockback = data.OverrideKnockback;
        weapon.KnockbackForce = data.KnockbackForce;
        weapon.Piercing = data.PiercingEnabled;
        weapon.PierceCount = data.PiercingTargetCount;
        weapon.PierceDrop = data.PiercingDamageDrop;
        // Needs the values above, since stars add to them: one shot plus two from stars makes
        // three, and a gun with neither spread nor side-by-side shots then gets 5 * (3 - 1) = 10
        // degrees.
        if (data.IsRobotWeapon) AddRobotBonuses(weapon, data);

        foreach (var module in data.AdditionalModules) module.Apply(weapon);
        if (data.StatusEffects.Count > 0) weapon.GetOrAdd<ProjectileWeaponStatusEffectApplier>().Apply(data.StatusEffects);
    }

    static void AddRobotBonuses(ProjectileWeapon weapon, ProjectileWeaponData data)
    {
        var rateOfFire = (RateOfFireStat)RobotStatsContext.GetStat(StatType.RateOfFire);
        // Replaces the time that the base wrote, starting from the record so that configuring
        // again does not compound it.
        weapon.TimeBetweenUses = rateOfFire.GetOverriddenBaseValue(Robot, data.TimeBetweenUses);
        GunStars.AddTo(weapon, Robot);
    }
}
