using ActionKit;

namespace Game;

/// <summary>What the strategies have in common: a weapon, a reach, and an ear for the weapon's projectiles.</summary>
public abstract class ShotStrategy : IShotStrategy
{
    IMaxDistanceStrategy? maxDistance;

    protected ProjectileWeapon Weapon { get; private set; } = null!;
    protected float Reach => maxDistance!.GetDistance();

    /// <summary>What the weapon hangs on.</summary>
    protected Transform Bearer => Weapon.Transform.Parent ?? Weapon.Transform;

    public void Initialize(IMaxDistanceStrategy maxDistance, ProjectileWeapon weapon)
    {
        Destroy();
        (this.maxDistance, Weapon) = (maxDistance, weapon);
        weapon.ProjectileSpawned.Add(OnProjectileSpawned);
    }

    public void Destroy() => Weapon?.ProjectileSpawned.Remove(OnProjectileSpawned);
    public virtual void Apply(List<IAbilityPerformerModule> modules) { }
    public abstract void Perform(Vector3 shootPoint);
    public abstract Vector3 QuickPerform();

    /// <summary>Comes in the weapon's later updates, never within the perform.</summary>
    protected virtual void OnProjectileSpawned(Projectile projectile) { }
}
