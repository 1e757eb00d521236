namespace Game;

/// <summary>Levels off once it has come down to the location's flight height.</summary>
public sealed class GroundAlignedProjectile : ProjectileBehaviour
{
    bool isLevel;

    protected override void OnActivated() => isLevel = false;

    protected override void OnFrame(float dt)
    {
        if (!isLevel && ServiceLocator.TryGetManager(out ProjectileRedirectManager? redirect))
            isLevel = redirect.TryChangeProjectileDirection(Projectile);
    }
}
