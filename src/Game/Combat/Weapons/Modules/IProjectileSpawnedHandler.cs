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
    readonly Reactions<Health> reactions = new();

    Action<Health> React => field ??= reactions.Run;

    public void AddProjectileDeadDelegate(string sourceName, Action<Health> reaction) => reactions.Set(sourceName, reaction);

    public void HandleProjectileSpawned(Projectile projectile)
    {
        if (projectile.Health is not null) projectile.GetOrAdd<ProjectileLife>().AtDeath(React);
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
