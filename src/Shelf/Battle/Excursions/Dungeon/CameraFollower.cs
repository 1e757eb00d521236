using ActionKit;

namespace Game;

/// <summary>Points a camera of its own at something for as long as a timer runs.</summary>
public sealed class CameraFollower : Component
{
    /// <summary>Its priorities, below and above that of the robot's camera.</summary>
    const int DefaultPriority = -1, CameraPriority = 20;

    public VirtualCamera GameCamera = null!;

    Cooldown? activeTimer;

    /// <summary>Starts the timer; its owner lets it run.</summary>
    public void Follow(Transform target, Cooldown timer)
    {
        activeTimer?.Stop();
        (GameCamera.FollowTarget, GameCamera.Priority) = (target, CameraPriority);
        GameCamera.Snap();
        activeTimer = timer;
        timer.StateChanged.Add(LeaveWhenStopped);
        timer.Start();
    }

    protected override void OnDeactivated() => activeTimer?.Stop();

    void LeaveWhenStopped(CooldownState state)
    {
        if (state != CooldownState.Stopped) return;
        activeTimer!.StateChanged.Remove(LeaveWhenStopped);
        activeTimer = null;
        if (GameCamera.IsLive()) (GameCamera.FollowTarget, GameCamera.Priority) = (null, DefaultPriority);
    }
}
