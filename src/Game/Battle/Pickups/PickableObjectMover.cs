using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Makes a pickup fly to whoever calls it.</summary>
public sealed class PickableObjectMover : Script
{
    public FollowTarget? FollowComponent;
    /// <summary>It first starts back, as if taking a run-up.</summary>
    public bool AnimateWhenStart;
    /// <summary>Of that opening jump: units to the side, up and away, by seconds.</summary>
    public Curve Curve = new();

    Routine? jump;

    public bool IsFollowing { get; private set; }

    /// <summary>An item on its way keeps to its first target.</summary>
    public void SetTarget(Transform? target, bool startFollow = true)
    {
        if (FollowComponent is not { } follow || startFollow && follow.Target.IsLive()) return;

        (IsFollowing, follow.Target) = (startFollow, target);
        Stop(jump);
        if (!startFollow) follow.StopFollowing();
        else if (AnimateWhenStart && target is not null) jump = Run(JumpThenFollow(follow, target));
        else follow.StartFollowing();
    }

    protected override void OnActivated() => SetTarget(null, startFollow: false);
    protected override void OnDeactivated() => IsFollowing = false;

    IEnumerator JumpThenFollow(FollowTarget follow, Transform target)
    {
        var start = Transform.Position;
        var away = Quaternion.LookRotation((start - target.Position).Normalized);
        for (float t = Curve.FirstTime; t < Curve.LastTime; t += Clock.Delta)
        {
            follow.Position = start + away * new Vector3(Curve.Evaluate(t));
            yield return Wait.EndOfFrame;
        }
        follow.StartFollowing();
    }
}
