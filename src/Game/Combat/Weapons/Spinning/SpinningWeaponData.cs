namespace Game;

/// <summary>A ring of objects that circle their owner and hurt what they touch.</summary>
public sealed class SpinningWeaponData
{
    /// <summary>Per touch.</summary>
    public float Damage;

    /// <summary>Degrees a second.</summary>
    public float SpinningSpeed;

    /// <summary>The radius of the orbit; for a breathing one, the inner radius.</summary>
    public float Radius;

    /// <summary>Seconds for which the objects stay; 0 is for ever.</summary>
    public float LifeTime;

    /// <summary>A fraction is one more object, with a narrower gap behind it.</summary>
    public float Count;

    /// <summary>The objects swing out to <see cref="MaxRadius"/> and back.</summary>
    public bool ApplyBreathing;

    public float MaxRadius;

    /// <summary>Units a second.</summary>
    public float BreathingSpeed;

    /// <inheritdoc cref="GeneralWeaponData.ApplyBaseStats"/>
    public void ApplyBaseStats(BaseStatsData stats) => Damage *= stats.AbilityDamageFactor;
}
