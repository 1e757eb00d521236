using static Game.ServiceLocator;

namespace Screens;

/// <summary>The portrait and the name of the robot that winning a land brings.</summary>
public sealed class UnlockedRobotView : Component
{
    internal Image RobotImage = null!;
    internal Label NameText = null!;

    public void UpdateRobot(LandsData land)
    {
        GetManager<VehicleManager>().GetRobotSpriteReference(land.UnlockedRobot).SetLoadedSprite(RobotImage, Object.LifeToken);
        string name = GetManager<LocalizationItemManager>().GetNameLocalizationKey(land.UnlockedRobot);
        if (NameText.Object.Get<TranslatedText>() is { } text) text.Term = name;
        else NameText.Object.Add(new TranslatedText { Term = name });
    }
}
