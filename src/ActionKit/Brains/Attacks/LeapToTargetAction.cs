namespace ActionKit;

/// <summary>Jumps over the crowd and over obstacles to where the target stood. Only the model leaves the ground.</summary>
public sealed class LeapToTargetAction : ManoeuvreAction
{
    /// <summary>Seconds.</summary>
    public float Duration = 0.8f;

    public float Height = 3;
    public float MaxDistance = 12;

    Vector3 way;
    float lift;
    bool keptApart;

    /// <summary>With the point where it will land.</summary>
    public Signal<Vector3> LeapStarted { get; } = new();

    /// <summary>Not for a leap that was broken off.</summary>
    public Signal Landed { get; } = new();

    protected override float Seconds => Duration;

    protected override void Begin()
    {
        var start = Character.Transform.Position;
        way = Terrain.NearestOpen(start + Brain.ToTarget.Limited(MaxDistance), Character.Controller?.Radius ?? 0) - start;
        keptApart = Character.Controller?.KeepsApart == true;
        Character.Controller?.KeepsApart = false;
        Character.Controller?.IsAirborne = true;
        TakeControl(MovementState.Jumping, way);
        LeapStarted.Raise(start + way);
    }

    protected override void Advance(float before, float after, float dt)
    {
        Character.Controller?.Velocity = way * ((after - before) / dt);
        Lift(Height * Arc.HeightAt(after));
    }

    protected override void Conclude(bool completed)
    {
        Lift(0);
        Character.Controller?.KeepsApart = keptApart;
        Character.Controller?.IsAirborne = false;
        ReturnControl();
        if (completed) Landed.Raise();
    }

    void Lift(float height)
    {
        Character.Model?.Transform.Position += Vector3.Up * (height - lift);
        lift = height;
    }
}
