using ActionKit;

namespace Game;

/// <summary>A pooled marker that shows where a projectile will land, for as long as that is in the air.</summary>
public sealed class ProjectileOnGroundTarget : Script
{
    [Dormant] public SceneObject? TargetVisual;

    /// <summary>Stays for <see cref="HideDelay"/> seconds after the landing.</summary>
    [Dormant] public bool DelayedHide;

    [Dormant] public float HideDelay = 0.1f;

    Flight flight;
    float landedFor;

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

    public void SetProjectile(Projectile projectile)
    {
        (flight, landedFor) = (Flight.Of(projectile.Object), 0);
        TargetVisual?.Active = true;
    }

    protected override void OnFrame(float dt)
    {
        if (!flight.IsOver || DelayedHide && (landedFor += dt) < HideDelay) return;
        TargetVisual?.Active = false;
        Object.Active = false;
    }

    protected override void OnDeactivated() => flight = default;
}
