namespace Screens;

/// <summary>One robot of the collection; a locked one stands in the dark.</summary>
public sealed class RobotGridFillableGroupElement : GridFillableGroupElement
{
    const float FocusDuration = 0.1f;

    public Image Icon = null!, RarityPlate = null!, FocusImage = null!;

    /// <summary>Active for the robot that fights.</summary>
    public TwoStateSpriteImage Background = null!;

    public Label NameText = null!, LevelText = null!;

    /// <summary>Tells how a locked robot is won.</summary>
    public Label WayText = null!;

    public NewItemsIndicator NewIndicator = null!;
    public SceneObject LockMark = null!;

    public RobotNameType RobotType { get; private set; }

    public void Initialize(RobotNameType robot)
    {
        RobotType = robot;
        var (vehicles, standing) = (ServiceLocator.GetManager<VehicleManager>(), new RobotStanding(robot));
        NameText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
        LevelText.Text = $"{Texts.Translate("level_text")}: {standing.Level}";
        (LevelText.Object.Active, LockMark.Active) = (standing.IsUnlocked, !standing.IsUnlocked);
        WayText.Text = standing.IsUnlocked ? "" : RobotLockPanel.WayTo(robot);
        Icon.Colour = standing.IsUnlocked ? Colour.White : Shadow;
        Background.Image?.Colour = standing.IsUnlocked ? Colour.White : Colour.Black;
        NewIndicator.SetText(vehicles.ShouldShowIndicator(robot));
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(Icon, LifeToken);
        ServiceLocator.GetManager<SpriteManager>().SetRobotRarityBackground(vehicles.GetRarity(robot), RarityPlate, LifeToken);
    }

    public void UpdateState(bool isEquipped, bool isSelected)
    {
        Background.SetState(isEquipped);

        // The keys cannot go from a control to one inside it, so the browsed cell leaves them to its two buttons.
        BackgroundButton.Focusable = !isSelected;
        Tweens.KillOf(FocusImage);
        FocusImage.TweenAlpha(isSelected ? 1 : 0, FocusDuration);
    }
}
