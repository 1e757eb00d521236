namespace Screens;

/// <summary>The portrait of the robot that winning a land brings.</summary>
public sealed class UnlockedRobotView : Component
{
    internal Image RobotImage = null!;

    public void UpdateRobot(LandsData land, CancellationToken token) =>
        ServiceLocator.GetManager<VehicleManager>().GetRobotSpriteReference(land.UnlockedRobot).SetLoadedSprite(RobotImage, token);
}
