namespace ActionKit;

/// <summary>Flies along its direction and meets all that lies on the way, in order, however fast it is.</summary>
public partial class Projectile : Script, IReusable
{
    /// <summary>A <see cref="Speed"/> of this much is one unit a second.</summary>
    public const float SpeedUnit = 10;

    /// <summary>Its size for obstacles: small, so that a broad shot gets past the corners it seems to clear.</summary>
    const float ObstacleRadius = 0.1f;

    /// <summary>Tenths of a unit a second, for a direction of length 1.</summary>
    public float Speed = 150;

    public float SpeedMultiplier = 1;

    /// <summary>Never normalised: a longer one flies faster.</summary>
    public Vector3 Direction = Vector3.Forward;

    /// <summary>Off when something else moves it; it still hits what it is moved through.</summary>
    public bool OwnMovement = true;

    /// <summary>Solids on these layers end it.</summary>
    public LayerSet ObstacleLayers;

    /// <summary>Played where it hits a target or an obstacle.</summary>
    public FeedbackPlayer? ImpactFeedback;

    int bornInFrame;
    Vector3? lastSeen;
    (float Slope, float Distance) settling;

    public Weapon? Weapon { get; set; }

    /// <summary>Without one only its lifetime ends it.</summary>
    public Health? Health => field ??= Get<Health>();

    /// <summary>Raised where it passes through a target, with what it still has of its damage.</summary>
    public Signal Pierced { get; } = new();

    /// <summary>Units a second.</summary>
    public virtual Vector3 Velocity => Direction * Pace;

    /// <summary>The same for a direction of length 1.</summary>
    public float Pace => Speed * SpeedMultiplier / SpeedUnit;

    /// <summary>Seconds of flight that it makes up for in its first step.</summary>
    internal float HeadStart { get; set; }

    /// <summary>Where its way really began: what stands between shooter and muzzle is hit too.</summary>
    internal Vector3? Breech { get; set; }

    protected override int Order => FrameOrder.Projectiles;

    protected bool IsFlying => IsRunning && Health is not { IsDead: true };

    /// <param name="facingRight">False sends it the opposite way.</param>
    public virtual void SetDirection(Vector3 direction, Quaternion rotation, bool facingRight = true)
    {
        Direction = facingRight ? direction : -direction;
        Transform.Rotation = rotation;
    }

    protected override void OnActivated()
    {
        bornInFrame = Clock.Frame;
        lastSeen = null;
        settling = default;
        HeadStart = 0;
        Breech = null;
        Touch?.FindsContacts = false;
    }

    protected sealed override void OnFrame(float dt)
    {
        // It is seen at its muzzle once, whether or not the frame would still have reached it.
        if (dt <= 0 || bornInFrame == Clock.Frame || !IsFlying) return;

        var here = Transform.Position;
        bool carried = !OwnMovement || Velocity == Vector3.Zero;
        if ((Breech ?? (carried ? lastSeen : null)) is { } from) Travel(from, here);
        if (OwnMovement && IsFlying) Fly(dt + HeadStart);
        else if (IsFlying && lastSeen is null) Travel(here, here);
        lastSeen = Transform.Position;
        HeadStart = 0;
        Breech = null;
    }

    /// <summary>Moves it on, through <see cref="Move"/>.</summary>
    protected virtual void Fly(float seconds)
    {
        var step = Velocity * seconds;
        if (settling.Distance > 0)
        {
            var sloped = step.Limited(settling.Distance);
            settling.Distance -= sloped.Length();
            Move(sloped + Vector3.Up * (settling.Slope * sloped.Length()));
            step -= sloped;
        }
        Move(step);
    }

    protected void Move(Vector3 step)
    {
        if (IsFlying) Travel(Transform.Position, Transform.Position + step);
    }

    /// <summary>Comes to that height within that distance, without a change of its direction.</summary>
    internal void Settle(float height, float distance)
    {
        if (distance > 0) settling = ((height - Transform.Position.Y) / distance, distance);
    }
}
