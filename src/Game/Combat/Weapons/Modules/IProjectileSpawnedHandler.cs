using ActionKit;

namespace Game;

/// <summary>Decides when the reactions of modules to a projectile run.</summary>
public interface IProjectileSpawnedHandler
{
    void HandleProjectileSpawned(Projectile projectile);
}

/// <summary>Reacts when a projectile dies; one that merely expires sets nothing off.</summary>
public sealed class ProjectileDeathHandler : IProjectileSpawnedHandler
{
    readonly Reactions<Health> reactions = new(), hits = new();

    Action<Health> React => field ??= reactions.Run;
    Action<Health> ReactToHit => field ??= hits.Run;

    public void AddProjectileDeadDelegate(string sourceName, Action<Health> reaction) => reactions.Set(sourceName, reaction);

    /// <summary>For what happens at each target that the projectile passes through, as at the one that ends it.</summary>
    public void AddProjectileHitDelegate(string sourceName, Action<Health> reaction)
    {
        AddProjectileDeadDelegate(sourceName, reaction);
        hits.Set(sourceName, reaction);
    }

    public void HandleProjectileSpawned(Projectile projectile)
    {
        if (projectile.Health is null) return;
        var life = projectile.GetOrAdd<ProjectileLife>();
        life.AtDeath(React);
        life.AtPiercing(ReactToHit);
    }
}

/// <summary>Reacts when a projectile that can die sets out, and when it dies.</summary>
[Dormant]
public sealed class ProjectileActiveAndAliveHandler : IProjectileSpawnedHandler
{
    readonly Reactions<Projectile> reactions = new();
    readonly ProjectileDeathHandler death = new();

    public void AddProjectileSpawnDelegate(string sourceName, Action<Projectile> reaction) => reactions.Set(sourceName, reaction);
    public void AddProjectileDeadDelegate(string sourceName, Action<Health> reaction) =>
        death.AddProjectileDeadDelegate(sourceName, reaction);

    public void HandleProjectileSpawned(Projectile projectile)
    {
        if (projectile.Health is null) return;
        death.HandleProjectileSpawned(projectile);
        reactions.Run(projectile);
    }
}

/// <summary>One callback for each source; a replaced one keeps its place in the order.</summary>
sealed class Reactions<T>
{
    readonly OrderedDictionary<string, Action<T>> bySource = [];

    public void Set(string sourceName, Action<T> reaction) => bySource[sourceName] = reaction;

    public void Run(T subject)
    {
        for (int i = 0; i < bySource.Count; i++) bySource.GetAt(i).Value(subject);
    }
}
