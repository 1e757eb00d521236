using ActionKit;

namespace Game;

/// <summary>A pooled marker that shows where a projectile will land, for as long as that is in the air.</summary>
public class ProjectileOnGroundTarget : Script
{
    Flight flight;

    protected bool HasLanded => flight.IsOver;

    /// <summary>Shows nothing for a projectile that is not thrown, cannot die, or has no ground below it.</summary>
    public static void Mark(Projectile projectile, ObjectPool markers, float projectileRadius)
    {
        if (projectile is not BallisticProjectile { Health: not null } thrown) return;
        if (ProjectileHelper.GetPhysicsProjectileEndPoint(thrown, thrown.Direction, projectileRadius) is not { } landing) return;
        if (markers.Take()?.Get<ProjectileOnGroundTarget>() is not { } marker) return;

        marker.Transform.Position = landing;
        marker.SetProjectile(projectile);
        marker.Object.Active = true;
    }

    public virtual void SetProjectile(Projectile projectile) => flight = Flight.Of(projectile.Object);

    protected override void OnFrame(float dt)
    {
        if (HasLanded) Object.Active = false;
    }

    protected override void OnDeactivated() => flight = default;
}
