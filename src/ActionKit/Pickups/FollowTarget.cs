namespace ActionKit;

/// <summary>Flies to a target and stays with it. It gets ever faster on the way, so nothing outruns it.</summary>
public sealed class FollowTarget : Script
{
    /// <summary>Units a second gained each second.</summary>
    const float Acceleration = 30;

    /// <summary>Makes it faster the farther away it is: units a second for each unit still to go.</summary>
    const float Easing = 1;

    public Transform? Target;

    /// <summary>From the target, along the world's axes.</summary>
    public Vector3 Offset;

    /// <summary>Units a second at the start.</summary>
    public float Speed = 4;

    float gained;

    public bool IsFollowing { get; private set; }

    public Vector3 Position { get => Transform.Position; set => Transform.Position = value; }

    public void StartFollowing() => IsFollowing = true;
    public void StopFollowing() => (IsFollowing, gained) = (false, 0);

    protected override void OnDeactivated() => StopFollowing();

    protected override void OnFrame(float dt)
    {
        if (!IsFollowing || dt <= 0) return;
        if (!Target.IsLive() || !Target.Object.ActiveInScene)
        {
            Target = null;
            StopFollowing();
            return;
        }
        var (from, goal) = (Position, Target.Position + Offset);
        gained += Acceleration * dt;
        Position = Vector3.MoveTowards(from, goal, (Speed + gained + Easing * Vector3.Distance(from, goal)) * dt);
    }
}
