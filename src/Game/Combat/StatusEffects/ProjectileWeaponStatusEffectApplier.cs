using ActionKit;

namespace Game;

/// <summary>Gives every projectile of a weapon the weapon's status effects, for that one flight.</summary>
public sealed class ProjectileWeaponStatusEffectApplier : WeaponStatusEffectsApplier
{
    ProjectileWeapon? weapon;

    protected override void OnActivated() => (weapon = Get<ProjectileWeapon>())?.ProjectileSpawned.Add(OnSpawned);
    protected override void OnDeactivated() => weapon?.ProjectileSpawned.Remove(OnSpawned);

    void OnSpawned(Projectile projectile)
    {
        if (StatusEffects.Count == 0) return;

        if (projectile.Get<DamageZoneConnector>() is { } connector)
        {
            foreach (var zone in connector.Zones) Lend(projectile, zone.TouchDamage);
        }
        else if (projectile.Touch is { } area)
        {
            Lend(projectile, area);
        }
    }

    void Lend(Projectile projectile, TouchDamage area)
    {
        projectile.GetOrAdd<LentEffects>().Note(area.GetOrAdd<DamageOnTouchEffectsApplier>());
        Arm(area, StatusEffects);
    }

    /// <summary>Gives a projectile its own effects back before its next flight, which may be for another weapon.</summary>
    sealed class LentEffects : Component, IReusable
    {
        readonly Dictionary<DamageOnTouchEffectsApplier, List<StatusEffectData>> own = [];

        public void Note(DamageOnTouchEffectsApplier applier) => own.TryAdd(applier, applier.StatusEffects);

        public void OnTaken()
        {
            foreach (var (applier, effects) in own) applier.AssignEffects(effects);
        }
    }
}
