namespace Game;

/// <summary>A timer that a cooldown indicator can follow.</summary>
public interface ICooldownTarget
{
    /// <summary>With the seconds that have passed and the seconds that are needed.</summary>
    Signal<float, float> OnTimerUpdate { get; }
}

public interface ICanHaveCooldownTarget
{
    /// <summary>None for an ability that keeps no interval.</summary>
    ICooldownTarget? GetCooldownTarget();
}
