namespace ActionKit;

/// <summary>Walks from one random point to the next, near where it entered the state.</summary>
public sealed class WanderAction : SteeringAction
{
    /// <summary>Units from a point at which it has arrived.</summary>
    const float Arrived = 0.6f;

    /// <summary>Seconds after which it gives up a point that it has not reached.</summary>
    const float Patience = 3;

    public float Radius = 4;

    Vector3 home, goal;
    float givesUpAt;

    public override void OnEnterState()
    {
        home = goal = Transform.Position;
        base.OnEnterState();
    }

    protected override Vector3 Course()
    {
        if ((goal - Transform.Position).Flat.Length() < Arrived || Brain.TimeInState >= givesUpAt)
            (goal, givesUpAt) = (Terrain.NearestOpen(home + Rand.InCircle.OnGround * Radius), Brain.TimeInState + Patience);
        return goal - Transform.Position;
    }
}
