/*
 * Lists the configured robots in a grid and keeps two choices apart: the browsed robot, held in
 * SelectedRobotType, and the equipped one, read from GarageManager. OnStarted builds the cells and
 * begins with the selected robot. Each later tap or equip changes one choice and calls Refresh,
 * which redraws cells, texts and button from both.
 */
namespace Game;

/// <summary>All robots, the player's first. One is browsed, to be looked at; one is equipped, to fight.</summary>
public sealed class RobotSelectPopup : GUIPopup
{
    public GridFillableGroup<RobotGridFillableGroupElement> Robots = null!;
    public Image EquippedImage = null!;
    public Label UnlockRobotsText = null!, RobotNameText = null!, EquipButtonText = null!;
    public Button EquipButton = null!;
    public NewItemsIndicator DetailsIndicator = null!;

    /// <summary>The robot browsed last.</summary>
    public RobotNameType SelectedRobotType { get; private set; }

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public void OnDetailsButtonClicked() => Hide();

    public void OnEquipButtonClicked()
    {
        // A locked robot can be browsed but not equipped, and presses while the popup is hidden
        // are dropped.
        if (IsHidden || !Vehicles.IsRobotUnlocked(SelectedRobotType)) return;
        CurrentRun.Controller.SetRobot(SelectedRobotType);
        Refresh();
    }

    public void OnExitButtonClicked()
    {
        if (IsHidden) return;
        Hide();
        Navigation.GoTo(GameState.Lobby);
    }

    protected override void OnStarted()
    {
        // Descending order puts true before false, so unlocked robots lead.
        var robots = Vehicles.RobotDataConfig.Robots.Keys
            .OrderByDescending(Vehicles.IsRobotUnlocked).ThenBy(Vehicles.CanUpgradeRobot).ToList();
        Robots.FillElements(robots.Count);
        foreach (var (cell, robot) in Robots.Elements.Zip(robots)) cell.Initialize(robot);
        Robots.OnAnyElementClicked += OnAnyRobotClicked;
        UnlockRobotsText.Text = Texts.Format("robotsUnlocked", robots.Count(Vehicles.IsRobotUnlocked), robots.Count);
        SelectedRobotType = Vehicles.GetSelectedRobot();
        Refresh();
    }

    void OnAnyRobotClicked(RobotGridFillableGroupElement cell)
    {
        // Compared before the assignment below, so only a second tap on the browsed robot closes
        // the popup; after it, every tap would match.
        if (cell.RobotType == SelectedRobotType) Hide();
        SelectedRobotType = cell.RobotType;
        Refresh();
    }

    /// <summary>
    /// For a locked robot the equip button is hidden; for the equipped one it stays visible but
    /// can't be pressed.
    /// </summary>
    void Refresh()
    {
        var (browsed, equipped) = (SelectedRobotType, GarageManager.EquippedRobot);
        foreach (var cell in Robots.Elements)
            cell.UpdateState(isEquipped: cell.RobotType == equipped, isSelected: cell.RobotType == browsed);
        // With nothing equipped the load is skipped, and the picture stays as it was.
        if (equipped != RobotNameType.None) Vehicles.GetRobotSpriteReference(equipped).SetLoadedSprite(EquippedImage, LifeToken);
        RobotNameText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(browsed);
        DetailsIndicator.SetText(Vehicles.ShouldShowIndicator(browsed));
        (EquipButton.Object.Active, EquipButton.Interactable) = (Vehicles.IsRobotUnlocked(browsed), browsed != equipped);
        EquipButtonText.Text = Texts.Translate(browsed == equipped ? "equiped" : "equip");
    }
}
