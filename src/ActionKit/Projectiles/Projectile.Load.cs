namespace ActionKit;

// What a spawner gives it for one life, and how it is rid of that before the next.
public partial class Projectile
{
    Original? original;
    Vector3? ownScale;
    float pierceDrop;

    /// <summary>Gets the credit for its hits, and is never hit.</summary>
    public SceneObject? Owner
    {
        get;
        set
        {
            field = value;
            if (Object is null) return;
            foreach (var zone in Zones) zone.Owner = value;
        }
    }

    /// <summary>Its owner has died.</summary>
    public bool IsOrphan => Owner.Live()?.Get<Health>() is { IsDead: true };

    /// <summary>Multiplies the size it was made with, its areas included.</summary>
    public float Scale
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Transform.LocalScale = (ownScale ??= Transform.LocalScale) * value;
        }
    } = 1;

    /// <summary>Targets that it will still pass through.</summary>
    public int PiercesLeft { get; private set; }

    TouchDamage[] Zones => field ??= [.. AllInChildren<TouchDamage>(inactiveToo: true)];

    /// <summary>Sets the damage of its first area; with a <see cref="DamageZoneConnector"/>, of each zone times its factor.</summary>
    public void SetDamage(float damage)
    {
        if (Touch is null) return;
        Touch.SetDamage(damage);
        Get<DamageZoneConnector>()?.SetDamage(damage, Touch.HitMultipliers);
    }

    /// <summary>Its areas read that very list at each hit.</summary>
    public void SetHitMultipliers(List<IHitMultiplier> multipliers)
    {
        foreach (var zone in Zones) zone.HitMultipliers = multipliers;
    }

    /// <param name="drop">The share of its damage that it loses in each target.</param>
    public void SetPiercing(bool piercing, int count, float drop) => (PiercesLeft, pierceDrop) = (piercing ? count : 0, drop);

    public void SetKnockback(Vector3 force)
    {
        foreach (var zone in Zones) (zone.Knockback, zone.KnockbackForce) = (KnockbackStyle.AddForce, force);
    }

    // Not at deactivation: a spawn listener may switch it off and on again, and death listeners still read its damage.
    public virtual void OnTaken()
    {
        var life = Get<PooledObject>();
        original ??= new(Speed, SpeedMultiplier, Direction, life?.Lifetime ?? 0, Array.ConvertAll(Zones, OriginalZone.Of));

        Speed = original.Speed;
        SpeedMultiplier = original.SpeedMultiplier;
        Direction = original.Direction;
        Weapon = null;
        Owner = null;
        Scale = 1;
        PiercesLeft = 0;
        life?.Lifetime = original.Lifetime;
        for (int i = 0; i < Zones.Length; i++) original.Zones[i].Restore(Zones[i]);
    }

    sealed record Original(float Speed, float SpeedMultiplier, Vector3 Direction, float Lifetime, OriginalZone[] Zones);

    readonly record struct OriginalZone(float Min, float Max, List<IHitMultiplier> Multipliers, KnockbackStyle Knockback, Vector3 Force)
    {
        public static OriginalZone Of(TouchDamage zone) =>
            new(zone.MinDamage, zone.MaxDamage, zone.HitMultipliers, zone.Knockback, zone.KnockbackForce);

        public void Restore(TouchDamage zone) =>
            (zone.MinDamage, zone.MaxDamage, zone.HitMultipliers, zone.Knockback, zone.KnockbackForce) = this;
    }
}
