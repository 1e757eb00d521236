using ActionKit;

namespace Game;

/// <summary>Gives the flickering projectiles of its weapon their beat.</summary>
public sealed class ProjectileWeaponFlickering : ProjectileWeaponListener
{
    /// <summary>Seconds between two pulses of damage.</summary>
    public float ProjectileDamageCooldown = 1;

    public void ApplyCooldown(float cooldown) => ProjectileDamageCooldown = cooldown;

    protected override void OnProjectileSpawned(Projectile projectile) =>
        projectile.Get<FlickeringDamageOnTouch>()?.ApplyCooldown(ProjectileDamageCooldown);
}
