namespace ActionKit;

/// <summary>Rushes at the target in a straight line, fastest at the start, and hurts on the way.</summary>
public sealed class DashDamageAction : ManoeuvreAction
{
    public float MaxDistance = 8;

    /// <summary>Seconds.</summary>
    public float Duration = 0.5f;

    /// <summary>Always goes the full distance instead of ending at the target.</summary>
    public bool ToDirection = true;

    /// <summary>Goes where the model looks, as a mark on the ground has announced, instead of where the target is by now.</summary>
    public bool AlongFacing;

    /// <summary>Enabled only during the dash.</summary>
    public TouchDamage? DamageZone;

    Vector3 way;

    /// <summary>Raised after each dash, also one that was broken off.</summary>
    public Signal DashEnded { get; } = new();

    protected override float Seconds => Duration;

    public override void Initialise()
    {
        base.Initialise();
        DamageZone?.Enabled = false;
    }

    protected override void Begin()
    {
        var direction = AlongFacing || Brain.ToTarget == Vector3.Zero ? Orientation?.Forward ?? Transform.Forward : Brain.ToTarget;
        way = direction.Flat.Normalized * (ToDirection ? MaxDistance : MathF.Min(MaxDistance, Brain.ToTarget.Length()));
        DamageZone?.Enabled = true;
        TakeControl(MovementState.Dashing, way);
    }

    protected override void Advance(float before, float after, float dt) =>
        Character.Controller?.Velocity = way * ((Ease.OutSine.At(after) - Ease.OutSine.At(before)) / dt);

    protected override void Conclude(bool completed)
    {
        DamageZone?.Enabled = false;
        ReturnControl();
        DashEnded.Raise();
    }
}
