using ActionKit;

namespace Game;

/// <summary>Changes how the projectile on its object, or above it, flies.</summary>
public abstract class ProjectileBehaviour : Script
{
    public Projectile Projectile => field ??= InParents<Projectile>() ?? throw new ContentException($"{this}: expected a projectile.");

    // Just before the projectile moves and looks for hits.
    protected override int Order => FrameOrder.Projectiles - 1;

    protected void HeadAlong(Vector3 direction) => Projectile.SetDirection(direction, Quaternion.LookRotation(direction));
}
