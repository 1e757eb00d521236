namespace ActionKit;

// Barrels stand beside and above the line from shooter to target; a shot must arrive all the same.
public partial class ProjectileWeapon
{
    /// <summary>Without a target, shots from muzzles off the centre line cross it this far ahead.</summary>
    const float CrossingDistance = 8;

    /// <summary>How far and how wide the centre line is searched for a target that an offset muzzle would miss.</summary>
    const float SightDistance = 20, SightRadius = 0.25f;

    /// <summary>A shot has come down to its flight height after this distance, or at a target that is nearer.</summary>
    const float SettlingDistance = 2.5f;

    /// <summary>Where shots leave if there are no <see cref="Muzzles"/>; unset, at the weapon itself.</summary>
    public Transform? SpawnTransform;

    /// <summary>Used in turn, one for each shot.</summary>
    public List<Muzzle> Muzzles = [];

    /// <summary>Level aimed shots fly this high above the shooter's feet, to meet the smallest; unset, as high as the muzzle.</summary>
    public float? FlightHeight = 0.5f;

    readonly Dictionary<string, Transform> muzzlePoints = [];
    int muzzleTurn;

    Vector3 NextMuzzle()
    {
        if (Muzzles.Count == 0) return (SpawnTransform.Live() ?? Transform).Position;

        muzzleTurn %= Muzzles.Count;
        var muzzle = Muzzles[muzzleTurn++];
        Animate(muzzle.Trigger);
        if (muzzlePoints.GetValueOrDefault(muzzle.Name).Live() is { } known) return known.Position;

        var point = Object.Find(muzzle.Name) ?? Carrier.Find(muzzle.Name)
            ?? throw new ContentException($"Weapon \"{Object}\", Muzzles: expected an object \"{muzzle.Name}\" on it or its holder.");
        return (muzzlePoints[muzzle.Name] = point.Transform).Position;
    }

    /// <summary>What a level shot along the centre line would hit, for a muzzle that stands off that line.</summary>
    Collider? InLineOfSight(Vector3 muzzle)
    {
        var (eye, along) = (Transform.Position, Aim.From(Transform.Position));
        if (Elevation != 0 || Vector3.Cross(along, (muzzle - eye).Flat).Length() <= SightRadius) return null;
        if (Pool.Objects is not [var sample, ..] || sample.Get<Projectile>()?.Touch is not { } touch) return null;

        eye.Y = Carrier.Transform.Position.Y + FlightHeight ?? muzzle.Y;
        return Targets.FirstAlong(eye, along * SightDistance, SightRadius, touch.TargetLayers);
    }

    /// <summary>A target at arm's length may be behind the muzzle; the shot then starts no further out than halfway to it.</summary>
    Vector3 StartOfShot(Vector3 muzzle)
    {
        if (Aim.TargetBounds is not { } target) return muzzle;
        var reach = (muzzle - Transform.Position).Flat;
        return muzzle - reach + reach.Limited((target.Centre - Transform.Position).Flat.Length() / 2);
    }

    Quaternion HeadingFrom(Vector3 start)
    {
        if (!Aim.IsSet) return Elevation == 0 ? Transform.Rotation : Quaternion.FromEuler(-Elevation, Transform.Forward.Yaw, 0);
        var goal = Aim.TargetBounds?.Centre ?? Transform.Position + Aim.From(Transform.Position) * CrossingDistance;
        var way = (goal - start).Flat.Normalized;
        return way == Vector3.Zero ? Transform.Rotation : Quaternion.FromEuler(-Elevation, way.Yaw, 0);
    }

    void Send(Projectile projectile, Vector3 start, Vector3 direction)
    {
        projectile.SetDirection(direction, Quaternion.LookRotation(direction));

        // A listener that has put it elsewhere has plans of its own.
        if (!Maths.Approx(1 + Vector3.DistanceSquared(projectile.Transform.Position, start), 1)) return;
        projectile.HeadStart = ShotLateness;
        if (!Aim.IsSet || !Maths.Approx(1 + direction.Y, 1) || FlightHeight is not { } aboveFeet) return;

        var (height, distance) = (Carrier.Transform.Position.Y + aboveFeet, SettlingDistance);
        if (Aim.TargetBounds is { } target)
        {
            float middleHalf = target.Size.Y / 4;
            height = Maths.Clamp(height, target.Centre.Y - middleHalf, target.Centre.Y + middleHalf);
            distance = MathF.Min(distance, (target.Centre - start).Flat.Length());
        }
        projectile.Settle(height, distance);
        projectile.Breech = Transform.Position with { Y = height };
    }

    /// <summary>Gives it the force that lands it there, instead of its own.</summary>
    void ThrowOntoTarget(BallisticProjectile projectile)
    {
        if (Aim.TargetBounds is not { } target) return;
        var start = projectile.Transform.Position;
        projectile.Reach(target.Centre with { Y = target.Min.Y } - start, HeadingFrom(start) * DefaultDirection);
    }
}
