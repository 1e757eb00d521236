using ActionKit;
using Game;

namespace Content;

/// <summary>Has each returning shot of the weapon beside it turn at the end of its lane, however fast it flies.</summary>
sealed class ShotRecall : ProjectileWeaponListener
{
    /// <summary>A returning shot flies this many times the distance that it is told.</summary>
    const float Overshoot = 1.25f;

    public float Reach;

    protected override void OnProjectileSpawned(Projectile projectile) =>
        projectile.Require<ReverseDirectionProjectile>().Initialize(Reach / Overshoot / projectile.SpeedMultiplier);
}
