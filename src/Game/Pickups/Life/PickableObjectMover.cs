using ActionKit;

namespace Game;

/// <summary>Makes a pickup fly to whoever calls it.</summary>
public sealed class PickableObjectMover : Script
{
    public FollowTarget? FollowComponent;

    /// <summary>It first starts back, as if taking a run-up.</summary>
    public bool AnimateWhenStart;

    /// <summary>The path of that opening jump: units to the side, up and away, by seconds.</summary>
    public Curve Curve = new();

    // No routine, since that would be garbage for each of a battle's thousands of crystals.
    (Vector3 Start, Quaternion Away, float Time)? jump;

    public bool IsFollowing { get; private set; }

    /// <summary>It sets out to whoever called it.</summary>
    public Signal Called { get; } = new();

    /// <summary>An item on its way keeps to its first target.</summary>
    public void SetTarget(Transform? target, bool startFollow = true)
    {
        if (FollowComponent is not { } follow || startFollow && follow.Target.IsLive()) return;

        (IsFollowing, follow.Target) = (startFollow, target);
        jump = null;
        if (!startFollow)
        {
            follow.StopFollowing();
            return;
        }
        Called.Raise();
        if (AnimateWhenStart && target is not null) BeginJump(target);
        else follow.StartFollowing();
    }

    protected override void OnActivated() => SetTarget(null, startFollow: false);
    protected override void OnDeactivated() => IsFollowing = false;

    protected override void OnLateFrame(float dt)
    {
        if (jump is var (start, away, time)) Jump(start, away, time + dt);
    }

    void BeginJump(Transform target) =>
        Jump(Transform.Position, Quaternion.LookRotation((Transform.Position - target.Position).Normalized), Curve.FirstTime);

    void Jump(Vector3 start, Quaternion away, float time)
    {
        jump = time < Curve.LastTime ? (start, away, time) : null;
        if (jump is null) FollowComponent?.StartFollowing();
        else FollowComponent?.Position = start + away * new Vector3(Curve.Evaluate(time));
    }
}
