namespace ActionKit;

/// <summary>Winds up, then lobs a pooled object to where the target stands.</summary>
public sealed class ThrowObjectAction : ManoeuvreAction
{
    /// <summary>Its objects get a <see cref="ThrownObject"/> if they have none.</summary>
    public ObjectPool? Pool;

    /// <summary>Where the object starts; unset, the top of the character.</summary>
    public Transform? Hand;

    /// <summary>Seconds of winding up, and of flying.</summary>
    public float ChargeTime = 0.5f, FlightTime = 1;

    /// <summary>How far the arc rises above the straight way.</summary>
    public float Height = 4;

    /// <summary>These and the knockback are written into the object's first <see cref="TouchDamage"/>.</summary>
    public float MinDamage = 10, MaxDamage = 10;

    public KnockbackStyle Knockback;
    public KnockbackDirection KnockbackDirection;
    public Vector3 KnockbackForce;

    /// <summary>With the point where it will land and the seconds until then, for a mark on the ground.</summary>
    public Signal<Vector3, float> Thrown { get; } = new();

    protected override float Seconds => ChargeTime;

    protected override void Begin() => Character.MovementState.Change(MovementState.Attacking);

    protected override void Conclude(bool completed)
    {
        Character.MovementState.Change(MovementState.Idle);
        if (!completed || Brain.Target is not { } target || Pool?.Take() is not { } missile) return;
        var point = target.Position;

        var zone = missile.InChildren<TouchDamage>(inactiveToo: true);
        if (zone is not null) Arm(zone);
        missile.Transform.Position = Hand?.Position ?? Character.Controller?.ColliderTop ?? Transform.Position;
        missile.GetOrAdd<ThrownObject>().Launch(point, FlightTime, Height, zone);
        missile.Active = true;
        missile.Get<PooledObject>()?.NotifySpawnComplete();
        Thrown.Raise(point, FlightTime);
    }

    /// <summary>Writes its damage, its knockback and whose it is into the area of a thrown object.</summary>
    public void Arm(TouchDamage zone)
    {
        zone.MinDamage = MinDamage;
        zone.MaxDamage = MaxDamage;
        zone.Thrower = Object;
        zone.SetKnockback(Knockback, KnockbackDirection, KnockbackForce);
    }
}
