using static Game.ServiceLocator;

namespace Game;

/// <summary>Names the robot and the land that is next.</summary>
public sealed class NextStep : Badges
{
    public Label RobotName = null!, RobotLevel = null!, LandNameText = null!;
    public Image LandImage = null!;

    /// <summary>Shows from the moment that a land opens until the player has seen it on the map.</summary>
    public SceneObject NewLandMark = null!;

    public override void Refresh()
    {
        var robot = GetManager<VehicleManager>().GetSelectedRobot();
        RobotName.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        RobotLevel.Text = $"{Texts.Translate("Level")} {new RobotStanding(robot).Level}";

        var lands = GetManager<LandsManager>();
        var land = (lands.GetLandsData().FindLast(lands.IsLandOpen) ?? lands.GetLandsData()[0]).LandVisual;
        LandNameText.Text = Texts.Translate(land.NameOfLandText);
        LandImage.Sprite = AssetLoaderService.GetSpriteAsset(land.LandImageReference);
        NewLandMark.Active = GetManager<ProgressManager>().IsHelicopterSupposedToFly;
    }
}
