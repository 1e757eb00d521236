using ActionKit;

namespace Game;

/// <summary>Writes a record of stats into the enemies of a dungeon's wave.</summary>
public class EnemyStatsInitializer
{
    public EnemyStats Stats = new();

    EnemyConfig? config;
    ObjectPool? pool;

    public void Initialize(EnemyConfig configuration, ObjectPool enemies) => (config, pool) = (configuration, enemies);

    /// <summary>Does nothing before <see cref="Initialize"/>.</summary>
    public void InitializeEnemy(Character enemy)
    {
        if (pool is null) return;

        enemy.Health?.SetFull(Stats.Health);
        enemy.Ability<MovementAbility>()?.WalkSpeed = Stats.MovementSpeed;
        if (config?.DamageType == EnemyDamageType.DamageOnTouch) InitializeDamageOnTouch(enemy);
        if (config?.DamageType == EnemyDamageType.ProjectileWeapon) InitializeProjectileWeapons(enemy);
    }

    void InitializeDamageOnTouch(Character enemy)
    {
        foreach (var touch in enemy.AllInChildren<TouchDamage>())
        {
            touch.SetDamage(Stats.Damage);
            touch.InvincibilityDuration = Stats.FireRate;
        }
    }

    void InitializeProjectileWeapons(Character enemy)
    {
        // Through the weapon: a pooled projectile forgets at each use what was written into it.
        foreach (var gun in enemy.AbilitiesOf<WeaponHandler>().Select(handler => handler.CurrentWeapon).OfType<ProjectileWeapon>())
        {
            (gun.TimeBetweenUses, gun.Damage) = (Stats.FireRate, Stats.Damage);
            if (gun.Pool.Template?.Get<Projectile>() is { Speed: > 0 } shot) gun.SpeedMultiplier = Stats.ProjectileSpeed / shot.Speed;
        }
    }
}

/// <summary>The same for the enemies of a tutorial's waves.</summary>
public sealed class TutorialEnemyStatsInitializer : EnemyStatsInitializer;
