using ActionKit;

namespace Game;

/// <summary>Makes an enemy's weapon fire projectiles with these values.</summary>
public sealed class ProjectileWeaponInitializer : Script
{
    public float Damage, ProjectileSpeed;
    public KnockbackStyle KnockbackType;
    public KnockbackDirection KnockbackDirections;
    public Vector3 KnockBackForce;
    public bool ApplyDamageOverTime;
    public int Repeats;
    public float DurationBetweenRepeats;
    public SimplePool? Pooler;

    /// <summary>Gives the pool a changed copy of its template.</summary>
    public void Initialize()
    {
        if (Pooler?.Template is not { } old) return;

        var projectile = Objects.Build(() => Objects.Copy(old).Inactive(), Object).Require<Projectile>();
        projectile.Speed = ProjectileSpeed;
        if (projectile.InChildren<TouchDamage>(inactiveToo: true) is { } touch)
        {
            touch.SetDamage(Damage);
            touch.SetKnockback(KnockbackType, KnockbackDirections, KnockBackForce);
            touch.Repeats = ApplyDamageOverTime;
            touch.RepeatCount = Repeats;
            touch.RepeatInterval = DurationBetweenRepeats;
        }

        // Templates that only this pool knew would pile up, one for each life of the enemy.
        if (old.Parent == Object || Pooler.Builder is not null) Objects.Destroy(old);
        (Pooler.Template, Pooler.Size) = (projectile.Object, 0);
    }
}
