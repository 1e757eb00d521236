namespace ActionKit;

/// <summary>A projectile that is thrown: it flies a parabola and ends on the ground, at height 0 whatever its obstacle layers.</summary>
public sealed class BallisticProjectile : Projectile
{
    /// <summary>Units a second at the start.</summary>
    public float LaunchForce = 10;

    Vector3? flight;
    float? ownForce;

    /// <summary>Added to its way for each fixed step's worth of time: a drift on top of the flight.</summary>
    public Vector3 StepOffset { get; set; }

    public override Vector3 Velocity => flight ?? Direction.Normalized * LaunchForce;

    /// <summary>Throws it anew from where it is.</summary>
    public override void SetDirection(Vector3 direction, Quaternion rotation, bool facingRight = true)
    {
        base.SetDirection(direction, rotation, facingRight);
        flight = null;
    }

    public override void OnTaken()
    {
        base.OnTaken();
        LaunchForce = ownForce ??= LaunchForce;
        StepOffset = Vector3.Zero;
    }

    /// <summary>Sets the force with which a throw in that direction covers that way, if any does.</summary>
    public void Reach(Vector3 way, Vector3 direction)
    {
        var unit = direction.Normalized;
        float level = unit.Flat.Length(), distance = way.Flat.Length();
        float fall = level > 0 ? distance * unit.Y / level - way.Y : 0;
        if (fall > 0) LaunchForce = distance / level / MathF.Sqrt(2 * fall / -Physics.Gravity.Y);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        flight = null;
    }

    protected override void Fly(float seconds)
    {
        var pull = Physics.Gravity * seconds;
        var step = (Velocity + pull / 2 + StepOffset / Clock.FixedStep) * seconds;
        flight = Velocity + pull;

        float above = MathF.Max(0, Transform.Position.Y);
        bool lands = step.Y < -above;
        if (!lands || above > 0) Transform.Forward = Velocity;
        Move(lands ? step * (above / -step.Y) : step);
        if (lands && IsFlying) Crash(Transform.Position, Vector3.Up);
    }
}
