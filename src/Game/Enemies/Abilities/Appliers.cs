using ActionKit;

namespace Game;

/// <summary>An applier of one kind of record, and of the kinds derived from it, to one part. Without the part it does nothing.</summary>
public abstract class AbilityApplier<TData, TPart> : AbilityApplier where TData : AbilityData, new() where TPart : Component
{
    public TPart? Target;

    public sealed override void Apply(AbilityData data)
    {
        if (data is TData values && Target is { } part) Write(values, part);
    }

    public sealed override AbilityData GetAbilityData()
    {
        var data = new TData { Name = Name };
        if (Target is { } part) Read(part, data);
        return data;
    }

    protected abstract void Write(TData data, TPart part);

    /// <summary>What it does not fill keeps the record's default.</summary>
    protected virtual void Read(TPart part, TData data) { }
}

public sealed class DamageOnTouchApplier : AbilityApplier<DamageOnTouchData, TouchDamage>
{
    protected override void Write(DamageOnTouchData data, TouchDamage part) => data.WriteTo(part);

    protected override void Read(TouchDamage part, DamageOnTouchData data) =>
        data.SetKnockback(part.Knockback, part.KnockbackDirection, part.KnockbackForce);
}

public sealed class MovementDataApplier : AbilityApplier<MovementData, MovementAbility>
{
    protected override void Write(MovementData data, MovementAbility part)
    {
        (part.WalkSpeed, part.IdleThreshold) = (data.Speed, data.IdleThreshold);
        (part.Acceleration, part.Deceleration) = (data.Acceleration, data.Decceleration);
    }

    protected override void Read(MovementAbility part, MovementData data)
    {
        (data.Speed, data.IdleThreshold) = (part.WalkSpeed, part.IdleThreshold);
        (data.Acceleration, data.Decceleration) = (part.Acceleration, part.Deceleration);
    }
}

public sealed class DamageDashApplier : AbilityApplier<DamageDashData, DashDamageAction>
{
    protected override void Write(DamageDashData data, DashDamageAction part) =>
        (part.MaxDistance, part.Duration, part.ToDirection) = (data.DashMaxDistance, data.DashDuration, data.DashToDirection);
}

public sealed class DashContextApplier : AbilityApplier<DashVariantsData, DashContext>
{
    protected override void Write(DashVariantsData data, DashContext part) => part.DashVariants = data.DashVariants;
    protected override void Read(DashContext part, DashVariantsData data) => data.DashVariants = part.DashVariants;
}

public sealed class ThrowObjectApplier : AbilityApplier<ThrowObjectData, ThrowObjectAction>
{
    protected override void Write(ThrowObjectData data, ThrowObjectAction part)
    {
        var hit = data.DamageData;
        part.MinDamage = hit.Damage;
        part.MaxDamage = hit.Damage;
        part.ChargeTime = data.ChargeTime;
        part.FlightTime = data.FlightTime;
        part.Knockback = hit.KnockbackType;
        part.KnockbackDirection = hit.KnockbackDirections;
        part.KnockbackForce = hit.KnockBackForce;
    }

    protected override void Read(ThrowObjectAction part, ThrowObjectData data)
    {
        (data.ChargeTime, data.FlightTime) = (part.ChargeTime, part.FlightTime);
        data.DamageData = new() { Name = "ObjectDamage", Damage = part.MinDamage };
        data.DamageData.SetKnockback(part.Knockback, part.KnockbackDirection, part.KnockbackForce);
    }
}

public sealed class TimeInStateApplier : AbilityApplier<TimeInStateData, TimeInStateDecision>
{
    protected override void Write(TimeInStateData data, TimeInStateDecision part) =>
        (part.MinTime, part.MaxTime) = (data.MinTime, data.MaxTime);
}

public sealed class ConsumableObjectApplier : AbilityApplier<ConsumableObjectData, RatEngineerConsumableHandler>
{
    /// <summary>The kind that is read back; a record that is written names its own.</summary>
    public ConsumableType ConsumableType;

    protected override void Write(ConsumableObjectData data, RatEngineerConsumableHandler part)
    {
        var kind = part.ConsumableData[(int)data.ConsumableType];
        (kind.Health, kind.Damage) = (data.Health, data.Damage);
    }

    protected override void Read(RatEngineerConsumableHandler part, ConsumableObjectData data)
    {
        var kind = part.ConsumableData[(int)ConsumableType];
        data.ConsumableType = ConsumableType;
        data.Health = kind.Health;
        data.Damage = kind.Damage;
    }
}
