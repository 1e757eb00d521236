namespace Game;

/// <summary>Is drawn towards whomever the shooter's brain had chosen at the shot; it gathers speed as it falls towards them.</summary>
public sealed class ProjectileDirectionChangeToTarget : ProjectileBehaviour
{
    /// <summary>Length added to the direction each second.</summary>
    public float ChangeDirectionSpeed;

    Transform? target;

    protected override void OnActivated() => target = Projectile.Weapon.Live()?.Owner.Live()?.Brain?.Target;

    protected override void OnDeactivated() => target = null;

    protected override void OnFrame(float dt)
    {
        if (target.IsLive()) Projectile.Direction += (target.Position - Transform.Position).Flat.Normalized * (ChangeDirectionSpeed * dt);
    }
}
