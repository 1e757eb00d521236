using static Game.ServiceLocator;

namespace Screens;

/// <summary>The portrait and the name of the robot that winning a land brings.</summary>
public sealed class UnlockedRobotView : Script
{
    internal Image RobotImage = null!;
    internal Label NameText = null!;

    RobotNameType robot;

    public void UpdateRobot(LandsData land, CancellationToken token)
    {
        robot = land.UnlockedRobot;
        GetManager<VehicleManager>().GetRobotSpriteReference(robot).SetLoadedSprite(RobotImage, token);
        ShowName();
    }

    protected override void OnActivated() => Listen(ShowName,
        h => LocalizationItemManager.OnLanguageChanged += h, h => LocalizationItemManager.OnLanguageChanged -= h);

    void ShowName()
    {
        if (robot != RobotNameType.None) NameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
    }
}
