using ActionKit;

namespace Game;

/// <summary>Passes a share of a projectile's damage on to its shards.</summary>
public sealed class RecursiveProjectileDamageApplier : Component
{
    /// <summary>The parent's.</summary>
    public required TouchDamage DamageOnTouch;

    public float DamageMultiplier = 1;

    public void ApplyRecursiveDamage(SceneObject childProjectile)
    {
        if (childProjectile.InChildren<TouchDamage>(inactiveToo: true) is not { } shard) return;
        shard.MinDamage = DamageOnTouch.MinDamage * DamageMultiplier;
        shard.MaxDamage = DamageOnTouch.MaxDamage * DamageMultiplier;
    }
}
