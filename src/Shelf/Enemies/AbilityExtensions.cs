/*
 * Turns the ability appliers of an enemy back into data records. GetAbilities asks each applier,
 * and GetAbilityData picks the reading by the applier's type. Most kinds go through Read, which
 * makes the record, names it and copies values from the target component. Projectile weapons go
 * through Describe, which needs a weapon and a projectile and throws when either is missing. Both
 * paths only read the enemy and write to new records.
 */
using ActionKit;

namespace Game;

/// <summary>Reads the ability data of an enemy back from its parts, for an author to start a tier from.</summary>
public static class AbilityExtensions
{
    extension(AbilityStatsApplierManager manager)
    {
        // One projectile applier without a usable weapon throws, and then no list comes back at
        // all.
        public List<AbilityData> GetAbilities() => manager.Appliers.ConvertAll(applier => applier.GetAbilityData());
    }

    extension(AbilityApplier applier)
    {
        /// <summary>What it cannot read keeps the record's default.</summary>
        public AbilityData GetAbilityData() => applier switch
        {
            DamageOnTouchApplier touch => Read(touch, (part, data) =>
                data.SetKnockback(part.Knockback, part.KnockbackDirection, part.KnockbackForce)),
            MovementDataApplier movement => Read(movement, (part, data) =>
            {
                (data.Speed, data.IdleThreshold) = (part.WalkSpeed, part.IdleThreshold);
                (data.Acceleration, data.Deceleration) = (part.Acceleration, part.Deceleration);
            }),
            DamageDashApplier dash => Read(dash),
            DashContextApplier dashes => Read(dashes, (part, data) => data.DashVariants = part.DashVariants),
            ThrowObjectApplier lob => Read(lob, (part, data) =>
            {
                (data.ChargeTime, data.FlightTime) = (part.ChargeTime, part.FlightTime);
                // The nested record must exist before SetKnockback writes into it.
                data.DamageData = new() { Name = "ObjectDamage", Damage = part.MinDamage };
                data.DamageData.SetKnockback(part.Knockback, part.KnockbackDirection, part.KnockbackForce);
            }),
            TimeInStateApplier time => Read(time),
            ConsumableObjectApplier consumable => Read(consumable, (part, data) =>
            {
                // The enum's number serves as the index, so ConsumableData must be in the order of
                // the enum's values.
                var kind = part.ConsumableData[(int)consumable.ConsumableType];
                (data.ConsumableType, data.Health, data.Damage) = (consumable.ConsumableType, kind.Health, kind.Damage);
            }),
            CrumblingEnemyApplier minions => Read(minions, (_, data) => data.HealthMultiplier = data.SpeedMultiplier = 1),
            MeleeApplier melee => Read(melee, (part, data) =>
            {
                // With another kind of weapon, or none, the record keeps its name and otherwise
                // its defaults.
                if (part.InitialWeapon is not MeleeWeapon weapon) return;
                (data.DelayBeforeUse, data.TimeBetweenUses) = (weapon.DelayBeforeUse, weapon.TimeBetweenUses);
                data.DamageData = new() { Name = melee.WeaponName, Damage = weapon.MinDamage };
                data.DamageData.SetKnockback(weapon.Knockback, weapon.KnockbackDirection, weapon.KnockbackForce);
            }),
            WeaponHandleLastingProjectileApplier lasting => ReadLasting(lasting),
            WeaponHandleProjectileApplier gun => Describe(gun, new WeaponHandleProjectileData(), out _),
            _ => new(),
        };
    }

    extension(DamageOnTouchData data)
    {
        // Serves both a touch ability's own record and the DamageData nested in others.
        void SetKnockback(KnockbackStyle style, KnockbackDirection direction, Vector3 force) =>
            (data.KnockbackType, data.KnockbackDirections, data.KnockBackForce) = (style, direction, force);
    }

    static TData Read<TData, TPart>(AbilityApplier<TData, TPart> applier, Action<TPart, TData>? read = null)
        where TData : AbilityData, new() where TPart : Component
    {
        var data = new TData { Name = applier.Name };
        // Without a target component, or without a read step as for dashes and time in state, only
        // the name is filled in.
        if (applier.Target is { } part) read?.Invoke(part, data);
        return data;
    }

    /// <summary>
    /// A lasting applier is also a WeaponHandleProjectileApplier, so its case in GetAbilityData
    /// must stand before the general one.
    /// </summary>
    static WeaponHandleLastingProjectileData ReadLasting(WeaponHandleLastingProjectileApplier applier)
    {
        // Describe fills the shared fields and hands out the damage area, from which the repeats
        // are then read.
        var data = Describe(applier, new WeaponHandleLastingProjectileData(), out var touch);
        data.ApplyDamageOverTime = touch.Repeats;
        data.Repeats = touch.RepeatCount;
        data.DurationBetweenRepeats = touch.RepeatInterval;
        return data;
    }

    /// <summary>Fills the record, but for the projectile's speed, and finds the projectile's damage area.</summary>
    static T Describe<T>(WeaponHandleProjectileApplier applier, T data, out TouchDamage touch) where T : WeaponHandleProjectileData
    {
        // A multiboss applier supplies its own example weapon; for the others the handled weapon
        // must be a ProjectileWeapon, or the cast gives null and the next step throws.
        var example = applier is WeaponHandleMultibossProjectileApplier boss
            ? boss.ProjectileWeaponExample
            : applier.HandleWeapon?.InitialWeapon as ProjectileWeapon;
        var gun = example ?? throw new ContentException($"{applier}, {nameof(applier.HandleWeapon)}: expected a projectile weapon.");
        // The pool's builder is asked first, and its template only when that yields no projectile.
        // Inactive children are searched too, so a damage area that is switched off is still
        // found.
        touch = (gun.Pool.Builder?.Peek<Projectile>() ?? gun.Pool.Template?.Get<Projectile>())?.InChildren<TouchDamage>(inactiveToo: true)
            ?? throw new ContentException($"{gun}, {nameof(gun.Pool)}: expected a projectile with a {nameof(TouchDamage)}.");

        data.Name = applier.Name;
        data.TimeBetweenUses = gun.TimeBetweenUses;
        data.ProjectilesPerShot = gun.ProjectilesPerShot;
        data.Spread = gun.Spread;
        data.UseBurstMode = gun.BurstMode;
        data.BurstLength = gun.BurstLength;
        // Damage and knockback come from the projectile's damage area, while the timing and spread
        // above come from the weapon.
        data.DamageData = new()
        {
            Name = applier.WeaponName, Damage = touch.MinDamage,
            KnockbackType = touch.Knockback, KnockbackDirections = touch.KnockbackDirection, KnockBackForce = touch.KnockbackForce,
        };
        return data;
    }
}
