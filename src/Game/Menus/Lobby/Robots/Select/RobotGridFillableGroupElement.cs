/*
 * Draws one cell of the robot grid. RobotSelectPopup calls Initialize once per cell to bind a
 * robot and its pictures, then UpdateState after each browse or equip to move the marks.
 */
namespace Game;

/// <summary>One robot of the collection; a locked one is a black shape.</summary>
public sealed class RobotGridFillableGroupElement : GridFillableGroupElement
{
    const float FocusDuration = 0.1f;

    public Image Icon = null!, Background = null!, FocusImage = null!;
    public Label NameText = null!, LevelText = null!;
    public NewItemsIndicator NewIndicator = null!;
    public SceneObject EquippedMark = null!, LockMark = null!;

    public RobotNameType RobotType { get; private set; }

    public void Initialize(RobotNameType robot)
    {
        RobotType = robot;
        // The level and the lock are written only here, so a later change needs another Initialize
        // to be seen.
        var (vehicles, standing) = (ServiceLocator.GetManager<VehicleManager>(), new RobotStanding(robot));
        NameText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        LevelText.Text = $"{Texts.Translate("level_text")}: {standing.Level}";
        (LevelText.Object.Active, LockMark.Active) = (standing.IsUnlocked, !standing.IsUnlocked);
        Icon.Colour = standing.IsUnlocked ? Colour.White : Colour.Black;
        NewIndicator.SetText(vehicles.ShouldShowIndicator(robot));
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(Icon, LifeToken);
        ServiceLocator.GetManager<SpriteManager>().SetRobotRarityBackground(vehicles.GetRarity(robot), Background, LifeToken);
    }

    public void UpdateState(bool isEquipped, bool isSelected)
    {
        EquippedMark.Active = isEquipped;
        // A fade still running from a quick earlier tap is stopped first, or two tweens would pull
        // the alpha towards different ends.
        Tweens.KillOf(FocusImage);
        FocusImage.TweenAlpha(isSelected ? 1 : 0, FocusDuration);
    }
}
