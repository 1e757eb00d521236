namespace ActionKit;

/// <summary>Holds a ring round the target.</summary>
public sealed class KeepDistanceAction : SteeringAction
{
    public float MinDistance = 5, MaxDistance = 8;

    /// <summary>Within the ring it walks along it, left or right as drawn at entry, instead of standing.</summary>
    public bool Circles;

    int sense;

    public override void OnEnterState()
    {
        sense = Circles && Rand.Value < 0.5f ? -1 : 1;
        base.OnEnterState();
    }

    protected override Vector3 Course()
    {
        var way = Brain.ToTarget;
        if (way.Length() > MaxDistance) return way;
        if (way.Length() < MinDistance) return -way.Normalized;
        return Circles ? Vector3.Cross(way.Normalized, Vector3.Up) * sense : Vector3.Zero;
    }
}
