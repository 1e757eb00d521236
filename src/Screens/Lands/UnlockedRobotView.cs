using static Game.ServiceLocator;

namespace Screens;

/// <summary>The portrait and the name of the robot that winning a land brings.</summary>
public sealed class UnlockedRobotView : Component
{
    internal Image RobotImage = null!;
    internal Label NameText = null!;

    public void UpdateRobot(LandsData land, CancellationToken token)
    {
        GetManager<VehicleManager>().GetRobotSpriteReference(land.UnlockedRobot).SetLoadedSprite(RobotImage, token);
        NameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(land.UnlockedRobot);
    }
}
