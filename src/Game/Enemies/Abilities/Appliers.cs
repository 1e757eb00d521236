/*
 * Copies the values of an enemy's ability records into the components that act on them.
 * AbilityStatsApplierManager calls Apply on each applier whose name equals the record's; the
 * generic base checks the record's kind and the target, then passes both, typed, to the Write of
 * the subclass. Applying another record later replaces the values of the earlier one.
 */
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

    /// <summary>
    /// Runs only after Apply has matched the kind and found the part, so neither argument is null.
    /// </summary>
    protected abstract void Write(TData data, TPart part);
}

public sealed class DamageOnTouchApplier : AbilityApplier<DamageOnTouchData, TouchDamage>
{
    protected override void Write(DamageOnTouchData data, TouchDamage part) => data.WriteTo(part);
}

public sealed class MovementDataApplier : AbilityApplier<MovementData, MovementAbility>
{
    protected override void Write(MovementData data, MovementAbility part)
    {
        (part.WalkSpeed, part.IdleThreshold) = (data.Speed, data.IdleThreshold);
        (part.Acceleration, part.Deceleration) = (data.Acceleration, data.Deceleration);
    }
}

public sealed class DamageDashApplier : AbilityApplier<DamageDashData, DashDamageAction>
{
    protected override void Write(DamageDashData data, DashDamageAction part) =>
        (part.MaxDistance, part.Duration, part.ToDirection) = (data.DashMaxDistance, data.DashDuration, data.DashToDirection);
}

public sealed class DashContextApplier : AbilityApplier<DashVariantsData, DashContext>
{
    /// <summary>
    /// Passes on the record's own list, which the whole tier shares, so changing it through one
    /// enemy would reach the others.
    /// </summary>
    protected override void Write(DashVariantsData data, DashContext part) => part.DashVariants = data.DashVariants;
}

public sealed class ThrowObjectApplier : AbilityApplier<ThrowObjectData, ThrowObjectAction>
{
    protected override void Write(ThrowObjectData data, ThrowObjectAction part)
    {
        var hit = data.DamageData;
        // Equal bounds leave no spread: a record with Damage 12 sets both to 12.
        part.MinDamage = hit.Damage;
        part.MaxDamage = hit.Damage;
        part.ChargeTime = data.ChargeTime;
        part.FlightTime = data.FlightTime;
        part.Knockback = hit.KnockbackType;
        part.KnockbackDirection = hit.KnockbackDirections;
        part.KnockbackForce = hit.KnockBackForce;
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
    [Dormant] public ConsumableType ConsumableType;

    protected override void Write(ConsumableObjectData data, RatEngineerConsumableHandler part)
    {
        // The record's kind picks the entry by its enum number, so a MagnetMine record writes to
        // entry 2; renumbering the enum would send values to the wrong entry.
        var kind = part.ConsumableData[(int)data.ConsumableType];
        (kind.Health, kind.Damage) = (data.Health, data.Damage);
    }
}
