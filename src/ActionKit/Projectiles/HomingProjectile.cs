namespace ActionKit;

/// <summary>
/// A projectile that steers to its target, and looks for one itself while it has none. Where a player points the weapon, it has that
/// target or none.
/// </summary>
public sealed class HomingProjectile : Projectile
{
    const float TimeBetweenScans = 0.1f;

    /// <summary>Its turning circle is at most this share of the distance left; with half or more it could orbit for ever.</summary>
    const float WidestTurn = 0.35f;

    /// <summary>Degrees a second; close to the target it turns as sharply as it must.</summary>
    public float TurnSpeed = 240;

    /// <summary>Seconds of straight flight before it steers.</summary>
    public float HomingDelay = 0.15f;

    /// <summary>How far it looks for a target, on the layers it can hurt.</summary>
    public float ScanRadius = 20;

    Collider? target;
    int targetLife;
    bool targetIsMarker;
    float age, nextScan;

    /// <summary>None once it is dead or has been back in its pool.</summary>
    public Collider? Target =>
        target is { IsRunning: true } && target.Activations == targetLife && (targetIsMarker || Targets.Still(target, Hurts) is not null)
            ? target
            : null;

    LayerSet Hurts => Touch?.TargetLayers ?? LayerSet.None;

    /// <summary>One without a health marks a place: the projectile ends there.</summary>
    public void SetTarget(Collider? collider) =>
        (target, targetLife, targetIsMarker) = (collider, collider?.Activations ?? 0, collider?.InParents<Health>() is null);

    public override void OnTaken()
    {
        base.OnTaken();
        SetTarget(null);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        age = nextScan = 0;
        if (Weapon?.Aim is not { IsPointed: true } aim) return;
        SetTarget(aim.Target);
        nextScan = float.PositiveInfinity;
    }

    protected override void Fly(float seconds)
    {
        age += seconds;
        if (age >= nextScan && Target is null)
        {
            SetTarget(Targets.Nearest(Transform.Position, ScanRadius, Hurts));
            nextScan = age + TimeBetweenScans;
        }
        if (age < HomingDelay || Target is not { } goal)
        {
            Move(Velocity * seconds);
            return;
        }

        var way = goal.Bounds.Centre - Transform.Position;
        float speed = Velocity.Length();
        if (way.Length() > speed * seconds)
        {
            Steer(way, MathF.Max(TurnSpeed, speed / (way.Length() * WidestTurn) * Maths.ToDegrees) * seconds);
            Move(Velocity * seconds);
            return;
        }

        // It has arrived, and is not to circle what it has pierced or cannot hurt.
        Move(way);
        if (IsFlying && targetIsMarker) Crash(Transform.Position, Vector3.Up);
        (target, nextScan) = (null, float.PositiveInfinity);
    }

    void Steer(Vector3 way, float mostDegrees)
    {
        Direction = Quaternion.RotateTowards(Quaternion.Identity, Quaternion.FromTo(Direction, way), mostDegrees) * Direction;
        Transform.Forward = Direction;
    }
}
