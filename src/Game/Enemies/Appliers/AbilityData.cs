using ActionKit;

namespace Game;

/// <summary>The values of one ability of an enemy, for the appliers of the same name.</summary>
public class AbilityData
{
    public string Name = "";
}

/// <summary>What a touch does.</summary>
public class DamageOnTouchData : AbilityData
{
    public float Damage;
    public KnockbackStyle KnockbackType;
    public KnockbackDirection KnockbackDirections;
    public Vector3 KnockBackForce;
}

/// <summary>How a gun fires.</summary>
public class WeaponHandleProjectileData : AbilityData
{
    public DamageOnTouchData DamageData = new();
    public float ProjectileSpeed, TimeBetweenUses;
    public int ProjectilesPerShot;
    public Vector3 Spread;
    public bool UseBurstMode;
    public int BurstLength;
}

/// <summary>A gun whose hits come again.</summary>
public class WeaponHandleLastingProjectileData : WeaponHandleProjectileData
{
    public bool ApplyDamageOverTime;
    public int Repeats;
    public float DurationBetweenRepeats;
}
