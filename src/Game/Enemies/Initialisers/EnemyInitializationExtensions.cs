using ActionKit;

namespace Game;

/// <summary>Writes an enemy's numbers into the parts that fight with them.</summary>
public static class EnemyInitializationExtensions
{
    public static void RotateToPlayer(this Character enemy, Vector3 targetPosition) =>
        enemy.Ability<OrientationAbility>()?.Face(targetPosition - enemy.Transform.Position);

    /// <summary>A melee weapon gets its damage from an ability instead.</summary>
    public static void InitializeDamage(this Character enemy, EnemyDamageType damageType, EnemyStats stats)
    {
        if (damageType == EnemyDamageType.DamageOnTouch) InitializeDamageOnTouch(enemy, stats);
        if (damageType == EnemyDamageType.ProjectileWeapon) InitializeProjectileWeapon(enemy, stats);
    }

    static void InitializeDamageOnTouch(Character enemy, EnemyStats stats)
    {
        foreach (var touch in enemy.AllInChildren<TouchDamage>())
        {
            touch.SetDamage(stats.Damage);
            touch.InvincibilityDuration = stats.FireRate;
        }
    }

    static void InitializeProjectileWeapon(Character enemy, EnemyStats stats)
    {
        foreach (var handler in enemy.AbilitiesOf<WeaponHandler>())
        {
            if (handler.CurrentWeapon is not ProjectileWeapon gun) continue;

            // Through the weapon: its projectiles are shared with enemies of other tiers, and forget what was written into them.
            (gun.TimeBetweenUses, gun.Damage) = (stats.FireRate, stats.Damage);
            if (gun.Pool.Template?.Get<Projectile>() is { Speed: > 0 } shot) gun.SpeedMultiplier = stats.ProjectileSpeed / shot.Speed;
        }
    }
}

public static class ProjectileWeaponExtension
{
    /// <summary>All that are in its pool, flying or waiting.</summary>
    public static List<Projectile> GetProjectiles(this ProjectileWeapon weapon) =>
        [.. weapon.Pool.Objects.Select(shot => shot.Get<Projectile>()).OfType<Projectile>()];
}
