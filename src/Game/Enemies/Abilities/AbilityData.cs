using ActionKit;

namespace Game;

/// <summary>The values of one ability of an enemy, for the appliers of the same name. A whole tier shares it: only read it.</summary>
public class AbilityData
{
    public string Name = "";

    public AbilityData CloneWithMultipliers(Multipliers multipliers)
    {
        var clone = (AbilityData)MemberwiseClone();
        clone.Multiply(multipliers);
        return clone;
    }

    /// <summary>Called on a fresh copy, which still shares its records and lists with the original.</summary>
    protected virtual void Multiply(Multipliers by) { }
}

/// <summary>What a touch does.</summary>
public class DamageOnTouchData : AbilityData
{
    public float Damage;
    public KnockbackStyle KnockbackType;
    public KnockbackDirection KnockbackDirections;
    public Vector3 KnockBackForce;

    public void WriteTo(TouchDamage touch)
    {
        touch.SetDamage(Damage);
        touch.SetKnockback(KnockbackType, KnockbackDirections, KnockBackForce);
    }

    protected override void Multiply(Multipliers by) => Damage *= by.DamageMultiplier;
}

/// <summary>How an enemy walks.</summary>
public class MovementData : AbilityData
{
    public float Speed;
    public float Acceleration = 10, Deceleration = 10, IdleThreshold = 0.05f;
}

/// <summary>How far and how fast a plain dash goes.</summary>
public class DamageDashData : AbilityData
{
    public float DashDuration = 1, DashMaxDistance = 40;
    public bool DashToDirection = true;
}

/// <summary>The dashes among which a brain chooses.</summary>
public class DashVariantsData : AbilityData
{
    public List<DashData> DashVariants = [];

    protected override void Multiply(Multipliers by) => DashVariants = DashVariants.ConvertAll(variant => variant.Clone(by));
}

/// <summary>Seconds for which a brain stays in a state.</summary>
public class TimeInStateData : AbilityData
{
    public float MinTime = 1, MaxTime = 1;
}

/// <summary>How strong the things of one kind are that an enemy deploys.</summary>
public class ConsumableObjectData : AbilityData
{
    public ConsumableType ConsumableType;
    public float Damage, Health;

    protected override void Multiply(Multipliers by) => (Damage, Health) = (Damage * by.DamageMultiplier, Health * by.HealthMultiplier);
}

public enum ConsumableType { Turret = 0, Mine = 1, MagnetMine = 2 }

/// <summary>The minions into which a champion falls apart.</summary>
public class CrumblingEnemyData : AbilityData
{
    public float HealthMultiplier, SpeedMultiplier, Damage;

    protected override void Multiply(Multipliers by) =>
        (HealthMultiplier, Damage) = (HealthMultiplier * by.HealthMultiplier, Damage * by.DamageMultiplier);
}
