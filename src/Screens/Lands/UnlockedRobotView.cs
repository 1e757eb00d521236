using static Game.ServiceLocator;

namespace Screens;

/// <summary>The portrait and the name of the robot that winning a land brings.</summary>
public sealed class UnlockedRobotView : Component
{
    internal Image RobotImage = null!;
    internal Label NameText = null!;

    public void UpdateRobot(Land land)
    {
        GetManager<VehicleManager>().GetRobotSpriteReference(land.UnlockedRobot).SetLoadedSprite(RobotImage, Object.LifeToken);
        NameText.Object.GetOrAdd<TranslatedText>().Term = GetManager<LocalizationItemManager>().GetNameLocalizationKey(land.UnlockedRobot);
    }
}
