/*
 * Each buff here carries only a share, and its context names the one number of a weapon that the
 * share changes. BuffContext adds up base value and shares, and WeaponBuffContext picks the
 * weapons to read and write.
 */
using ActionKit;

namespace Game;

/// <summary>Faster fire.</summary>
public sealed class CharacterProjectileWeaponBuff : Buff<ProjectileWeaponBuffContext>
{
    public float FireRateMultiplier;

    protected override float Share => FireRateMultiplier;
}

public sealed class ProjectileWeaponBuffContext : WeaponBuffContext
{
    protected override float Read(Weapon weapon) => weapon.FireRateMultiplier;
    protected override void Write(Weapon weapon, float value) => weapon.FireRateMultiplier = value;
}

/// <summary>A larger magazine, by whole rounds; it is not refilled.</summary>
public sealed class MagazineSizeBuff : Buff<MagazineSizeBuffContext>
{
    public float MagazineSizeBonus;

    protected override float Share => MagazineSizeBonus;
}

public sealed class MagazineSizeBuffContext : WeaponBuffContext
{
    protected override float Read(Weapon weapon) => weapon.MagazineSize;
    /// <summary>
    /// Sum has already cut each bonus to whole rounds, so the cast takes nothing more from a whole
    /// base.
    /// </summary>
    protected override void Write(Weapon weapon, float value) => weapon.SetMagazine((int)value, refill: false);
    /// <summary>
    /// Cuts each buff by itself, towards zero: on 10 rounds two shares of 0.25 add 2 each and give
    /// 14, not 15.
    /// </summary>
    protected override float Rounded(float bonus) => MathF.Truncate(bonus);
}

/// <summary>Changes how long a reload takes: a bonus below 0 shortens it.</summary>
public sealed class ReloadSpeedBuff : Buff<ReloadSpeedBuffContext>
{
    /// <summary>
    /// On a base of 2 seconds, -0.25 gives 1.5.
    /// </summary>
    public float ReloadSpeedBonus;

    protected override float Share => ReloadSpeedBonus;
}

public sealed class ReloadSpeedBuffContext : WeaponBuffContext
{
    protected override float Read(Weapon weapon) => weapon.ReloadTime;
    protected override void Write(Weapon weapon, float value) => weapon.ReloadTime = value;
}
