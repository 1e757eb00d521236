namespace Game;

/// <summary>An ability that hurts through something else: a blade, a shot, a thrown thing.</summary>
public abstract class AttackData : AbilityData
{
    public DamageOnTouchData DamageData = new();

    protected override void Multiply(Multipliers by) => DamageData = (DamageOnTouchData)DamageData.CloneWithMultipliers(by);
}

/// <summary>How an enemy throws.</summary>
public class ThrowObjectData : AttackData
{
    public float ChargeTime, FlightTime;
}

/// <summary>How a melee weapon strikes.</summary>
public class WeaponHandleMeleeData : AttackData
{
    public float TimeBetweenUses;
    public float DelayBeforeUse;
}

/// <summary>How a gun fires.</summary>
public class WeaponHandleProjectileData : AttackData
{
    public float ProjectileSpeed, TimeBetweenUses;
    public int ProjectilesPerShot;
    public Vector3 Spread;
    [Dormant] public bool UseBurstMode;
    public int BurstLength;
}

/// <summary>A gun whose hits come again.</summary>
public class WeaponHandleLastingProjectileData : WeaponHandleProjectileData
{
    public bool ApplyDamageOverTime;
    public int Repeats;
    public float DurationBetweenRepeats;
}
