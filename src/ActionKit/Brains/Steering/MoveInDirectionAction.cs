namespace ActionKit;

/// <summary>Walks straight on, as a flock that sweeps over the field.</summary>
public sealed class MoveInDirectionAction : SteeringAction
{
    /// <summary>In the world. Zero takes the way to the target, or without one to the player, as it is at the first update.</summary>
    public Vector3 Direction;

    Vector3 taken;

    public override void OnEnterState()
    {
        taken = Vector3.Zero;
        base.OnEnterState();
    }

    public override void Perform()
    {
        if (taken == Vector3.Zero && (Brain.Target ?? LevelManager.Player?.Transform) is { } goal)
            taken = (goal.Position - Transform.Position).Flat.Normalized;
        base.Perform();
    }

    protected override Vector3 Course() => Direction == Vector3.Zero ? taken : Direction.Normalized;
}
