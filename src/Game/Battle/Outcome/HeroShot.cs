using System.Collections;
using ActionKit;

namespace Game;

/// <summary>The picture of a victory: the camera comes to the robot, which stops, turns to the player and poses.</summary>
public sealed class HeroShot : Script
{
    /// <summary>From one pose to the next.</summary>
    const float PoseSeconds = 2.2f;

    /// <summary>It wakes when it is given the robot to follow.</summary>
    public VirtualCamera Camera = null!;

    /// <summary>The trigger of the robot's animator.</summary>
    public string Pose = "";

    public void Take()
    {
        if (LevelManager.Player is not { } robot) return;
        robot.Get<HealthBarMarker>()?.SetVisible(false);
        robot.InChildren<AimIndicatorWrapper>()?.Object.Active = false;
        robot.Ability<MovementAbility>()?.Enabled = false;
        if (robot.Ability<OrientationAbility>() is { } orientation)
            (orientation.ForcedRotation, orientation.ForcedDirection) = (true, -Vector3.Forward);

        // Whole again, or all that warns of its death would go on round its trophy.
        robot.Health?.Current = robot.Health.Maximum;

        (Camera.FollowTarget, Camera.Priority) = (robot.Transform, int.MaxValue);
        Run(KeepPosing(robot));
    }

    IEnumerator KeepPosing(Character robot)
    {
        while (robot.IsLive())
        {
            robot.SetAnimatorTrigger(StableHash.Of(Pose));
            yield return Wait.Seconds(PoseSeconds);
        }
    }
}
