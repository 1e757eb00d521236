namespace ActionKit;

/// <summary>Walks where the player or the brain steers: most of the speed comes at once, the rest follows and gives it weight.</summary>
public sealed class MovementAbility : CharacterAbility
{
    /// <summary>Units a second below which a character that is not steered stands.</summary>
    const float Standstill = 0.15f;

    /// <summary>How sharply it takes up a new course: two thirds are done after 1 / this many seconds. 0 is at once.</summary>
    public float Acceleration = 14;

    /// <summary>The same for stopping.</summary>
    public float Deceleration = 18;

    /// <summary>Weaker steering counts as none.</summary>
    public float IdleThreshold = 0.05f;

    /// <summary>Units a second as of now. A revival sets it back to <see cref="WalkSpeed"/>.</summary>
    public float MoveSpeed = 5;

    [Authored] float walkSpeed = 5;
    Vector3 velocity;

    /// <summary>Its own speed in units a second. Writing it also sets <see cref="MoveSpeed"/>.</summary>
    public float WalkSpeed { get => walkSpeed; set => MoveSpeed = walkSpeed = value; }

    /// <summary>Where it is steered, with a length of 1 for full speed. A player's comes from the <see cref="InputManager"/>.</summary>
    public Vector3 Direction { get; set => field = value.Flat.Limited(1); }

    /// <summary>What a slowdown leaves of the speed.</summary>
    public float SpeedFactor { get; internal set; } = 1;

    public override void OnDeath() => Halt();

    public override void OnRevive()
    {
        Halt();
        MoveSpeed = WalkSpeed;
    }

    protected override void OnDeactivated() => Halt();

    protected override void Process(float dt)
    {
        if (!Character.CanMove)
        {
            velocity = Vector3.Zero;
            Report(MovementState.Idle);
            return;
        }

        if (Character.Kind == CharacterKind.Player && InputManager.Instance is { } input) Direction = input.Movement.OnGround;

        bool steered = Direction.LengthSquared() > IdleThreshold * IdleThreshold;
        var wanted = steered ? Direction * MathF.Max(0, MoveSpeed * SpeedFactor) : Vector3.Zero;
        float sharpness = steered ? Acceleration : Deceleration;
        velocity = sharpness > 0 ? Vector3.Lerp(velocity, wanted, Maths.Damp(sharpness, dt)) : wanted;
        if (wanted == Vector3.Zero && velocity.Length() < Standstill) velocity = Vector3.Zero;

        Character.Controller?.Velocity = velocity;
        if (Character.Controller is { IsGrounded: false }) Report(MovementState.Falling);
        else Report(wanted == Vector3.Zero ? MovementState.Idle : MovementState.Walking);
    }

    // The later states belong to whoever entered them.
    void Report(MovementState state)
    {
        if (Character.MovementState.Current <= MovementState.Walking) Character.MovementState.Change(state);
    }

    void Halt()
    {
        Direction = velocity = Vector3.Zero;
        Character.Controller?.Velocity = Vector3.Zero;
    }
}
