using ActionKit;

namespace Game;

/// <summary>A marker that may outlast the landing, and whose look is an object of its own.</summary>
public sealed class LingeringGroundTarget : ProjectileOnGroundTarget
{
    public SceneObject? TargetVisual;

    /// <summary>Stays for <see cref="HideDelay"/> seconds after the landing.</summary>
    public bool DelayedHide;

    public float HideDelay = 0.1f;

    float landedFor;

    public override void SetProjectile(Projectile projectile)
    {
        base.SetProjectile(projectile);
        landedFor = 0;
        TargetVisual?.Active = true;
    }

    protected override void OnFrame(float dt)
    {
        if (!HasLanded || (DelayedHide && (landedFor += dt) < HideDelay)) return;
        TargetVisual?.Active = false;
        base.OnFrame(dt);
    }
}
