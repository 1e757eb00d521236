using ActionKit;

namespace Game;

/// <summary>Turns a projectile's knockback towards the shooter.</summary>
public sealed class ProjectilePullTarget : ProjectileBehaviour
{
    /// <summary>With a knockback whose direction is set by script.</summary>
    public required TouchDamage DamageOnTouch;

    protected override void OnCreated() => DamageOnTouch.HitDamageable.Add(Pull);

    protected override void OnActivated() => DamageOnTouch.ScriptDirection = Vector3.Zero;

    void Pull(Health victim)
    {
        if (IsRunning && Projectile.Weapon.Live()?.Owner.Live() is { } shooter)
            DamageOnTouch.ScriptDirection = (shooter.Transform.Position - victim.Transform.Position).Normalized;
    }
}
