using ActionKit;

namespace Game;

/// <summary>Hands each projectile of its weapon to the handlers that modules have hung on it, in the order they came.</summary>
public sealed class OnProjectileSpawnedPerformer : ProjectileWeaponListener
{
    readonly List<IProjectileSpawnedHandler> handlers = [];

    /// <summary>Gives the handler to use: the weapon's own of that class, if it has one already.</summary>
    public T AddHandler<T>(T handler) where T : IProjectileSpawnedHandler
    {
        if (handlers.Find(known => known.GetType() == handler.GetType()) is T existing) return existing;
        handlers.Add(handler);
        return handler;
    }

    protected override void OnProjectileSpawned(Projectile projectile)
    {
        for (int i = 0, count = handlers.Count; i < count; i++) handlers[i].HandleProjectileSpawned(projectile);
    }
}
