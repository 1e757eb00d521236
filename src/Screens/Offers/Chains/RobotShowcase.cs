namespace Screens;

/// <summary>A robot's picture and name on the colours of its rarity.</summary>
public sealed class RobotShowcase : Component
{
    public Image RobotImage = null!, BackgroundImage = null!;
    public Label NameText = null!;
    public IReadOnlyDictionary<RarityType, Sprite> Backgrounds = null!;

    public void Show(RobotNameType robot)
    {
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        NameText.Text = RobotChains.NameOf(robot);
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(RobotImage, Object.LifeToken);
        BackgroundImage.Sprite = Backgrounds.GetValueOrDefault(vehicles.GetRarity(robot));
    }
}
