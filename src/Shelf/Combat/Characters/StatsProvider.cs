using ActionKit;

namespace Game;

/// <summary>Reads and writes the named values of one part of a character.</summary>
public abstract class StatsProvider
{
    /// <summary>None for a part that has no named values.</summary>
    public static StatsProvider? Of(Component? part) => part switch
    {
        Health health => new HealthProvider(health),
        MovementAbility movement => new MovementProvider(movement),
        WeaponHandler handler => new WeaponProvider(handler),
        _ => null,
    };

    public abstract (StatsName Name, float Value)[] GetStats();

    /// <summary>Ignores a name that is not its own.</summary>
    public abstract void TrySetValue(StatsName name, float value);
}

sealed class HealthProvider(Health health) : StatsProvider
{
    public override (StatsName, float)[] GetStats() => [(StatsName.Health, health.Maximum)];

    public override void TrySetValue(StatsName name, float value)
    {
        if (name == StatsName.Health) health.Rescale(value);
    }
}

sealed class MovementProvider(MovementAbility movement) : StatsProvider
{
    public override (StatsName, float)[] GetStats() => [(StatsName.MovementSpeed, movement.WalkSpeed)];

    public override void TrySetValue(StatsName name, float value)
    {
        if (name == StatsName.MovementSpeed) movement.WalkSpeed = value;
    }
}

sealed class WeaponProvider(WeaponHandler handler) : StatsProvider
{
    public override (StatsName, float)[] GetStats() =>
        handler.InitialWeapon is { } weapon ? [(StatsName.FireRate, weapon.TimeBetweenUses)] : [];

    public override void TrySetValue(StatsName name, float value)
    {
        if (name == StatsName.FireRate) handler.CurrentWeapon?.TimeBetweenUses = value;
        // A weapon hands its damage to each projectile or blow; what was written into pooled ones would not outlast their next use.
        if (name == StatsName.Damage) handler.CurrentWeapon?.Damage = value;
    }
}
