using ActionKit;

namespace Game;

/// <summary>Sets a component of each projectile; one that lacks it is lent one for that flight.</summary>
public abstract class ProjectileHasComponentHandlerModule<T> : OnProjectileSpawnHandlerModule<ProjectileHasComponentHandler<T>>
    where T : Component, new()
{
    protected abstract void HandleInitialization(T component);

    protected sealed override void InitializeProjectileSpawnedHandler(ProjectileHasComponentHandler<T> handler, ProjectileWeapon weapon) =>
        handler.AddInitializeDelegate(SourceName, HandleInitialization);
}

/// <summary>Chooses which of its models a projectile shows.</summary>
public sealed class ProjectileMultipleModelStatsModule : ProjectileHasComponentHandlerModule<MultipleModelStatesProjectile>
{
    public int StateIndex;

    protected override void HandleInitialization(MultipleModelStatesProjectile component) => component.SetState(StateIndex);
}

/// <summary>Projectiles come back like a boomerang.</summary>
public sealed class ReverseDirectionProjectileModule : ProjectileHasComponentHandlerModule<ReverseDirectionProjectile>
{
    public required float DistanceToReverse;

    protected override void HandleInitialization(ReverseDirectionProjectile component) => component.Initialize(DistanceToReverse);
}

/// <summary>Projectiles bounce off the edges of the screen.</summary>
public sealed class ScreenBounceProjectileModule : ProjectileHasComponentHandlerModule<ScreenBorderBouncingProjectile>
{
    /// <summary>How far inside the edge.</summary>
    public float Offset = 1;

    protected override void HandleInitialization(ScreenBorderBouncingProjectile component) => component.Offset = Offset;
}

/// <summary>Holds the components that a pooled projectile has for one flight only.</summary>
public sealed class LentComponents : Script, IReusable
{
    readonly List<Component> lent = [];

    /// <summary>The projectile's own component, else one that is switched off again after this flight.</summary>
    public T Borrow<T>() where T : Component, new()
    {
        if (Get<T>() is not { } component) lent.Add(component = Object.Add(new T()));
        else if (lent.Contains(component)) component.Enabled = true;
        return component;
    }

    public void OnTaken()
    {
        foreach (var component in lent) component.Enabled = false;
    }
}

/// <summary>Hands over a component of each projectile, to be set up.</summary>
public sealed class ProjectileHasComponentHandler<T> : IProjectileSpawnedHandler where T : Component, new()
{
    readonly Reactions<T> reactions = new();

    public void AddInitializeDelegate(string sourceName, Action<T> reaction) => reactions.Set(sourceName, reaction);

    public void HandleProjectileSpawned(Projectile projectile)
    {
        if (projectile.IsLive()) reactions.Run(projectile.GetOrAdd<LentComponents>().Borrow<T>());
    }
}
