using ActionKit;

namespace Game;

/// <summary>A module that reacts to each projectile, through the weapon's one handler of that class.</summary>
public abstract class OnProjectileSpawnHandlerModule<THandler> : IProjectileWeaponAdditionalModule
    where THandler : IProjectileSpawnedHandler, new()
{
    /// <summary>One for each class of module, so that the next level's reaction replaces this one instead of doubling it.</summary>
    protected string SourceName => GetType().FullName!;

    public void Apply(ProjectileWeapon weapon) =>
        InitializeProjectileSpawnedHandler(weapon.GetOrAdd<OnProjectileSpawnedPerformer>().AddHandler(new THandler()), weapon);

    protected abstract void InitializeProjectileSpawnedHandler(THandler handler, ProjectileWeapon weapon);
}
