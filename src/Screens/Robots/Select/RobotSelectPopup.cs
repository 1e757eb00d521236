/*
 * Lets the player browse the robots in a grid and equip an unlocked one. OnStarted fills the grid
 * once; after that a click on a cell or on the equip button changes the state and calls Refresh,
 * which redraws everything from two values: SelectedRobotType, kept here, and the equipped robot,
 * read from GarageManager. The two may differ until the browsed robot is equipped.
 */
namespace Screens;

/// <summary>All robots, the player's first. One is browsed, to be looked at; one is equipped, to fight.</summary>
public sealed class RobotSelectPopup : GUIPopup
{
    public GridFillableGroup<RobotGridFillableGroupElement> Robots = null!;
    public Image EquippedImage = null!;
    public Label UnlockRobotsText = null!, RobotNameText = null!, EquipButtonText = null!;
    public Button EquipButton = null!, DetailsButton = null!;
    public NewItemsIndicator DetailsIndicator = null!;

    /// <summary>Holds the two buttons, and lies at the foot of the browsed cell.</summary>
    public UiRect ButtonsRoot = null!;

    /// <summary>The robot browsed last.</summary>
    public RobotNameType SelectedRobotType { get; private set; }

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    /// <summary>
    /// Only closes the popup; the exit button also goes to the lobby.
    /// </summary>
    public void OnDetailsButtonClicked() => Hide();

    public void OnEquipButtonClicked()
    {
        if (IsHidden) return;
        if (!Vehicles.IsRobotUnlocked(SelectedRobotType))
        {
            CustomDebug.Log($"{SelectedRobotType} robot is can't be equipped");
            return;
        }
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
        // True sorts above false in descending order, so unlocked robots lead.
        var robots = Vehicles.RobotDataConfig.Robots.Keys
            .OrderByDescending(Vehicles.IsRobotUnlocked).ThenBy(Vehicles.CanUpgradeRobot).ToList();
        Robots.FillElements(robots.Count);
        // Pairs cells and robots by position, so the cells must have been filled to the same
        // count.
        foreach (var (cell, robot) in Robots.Elements.Zip(robots)) cell.Initialize(robot);
        Robots.OnAnyElementClicked += OnAnyRobotClicked;
        UnlockRobotsText.Text = Texts.Format("robotsUnlocked", robots.Count(Vehicles.IsRobotUnlocked), robots.Count);
        SelectedRobotType = Vehicles.GetSelectedRobot();
        Refresh();
    }

    void OnAnyRobotClicked(RobotGridFillableGroupElement cell)
    {
        // Compared before the assignment below, which would make it true for any cell: a second
        // click on the browsed robot closes the popup.
        if (cell.RobotType == SelectedRobotType) Hide();
        SelectedRobotType = cell.RobotType;
        Refresh();
        // Comes after Refresh, which has just set whether the equip button is active and
        // interactable, and has made the browsed cell unfocusable.
        Focus.PassTo(EquipButton.Reacts ? EquipButton : DetailsButton);
    }

    void Refresh()
    {
        var (browsed, equipped) = (SelectedRobotType, GarageManager.EquippedRobot);
        foreach (var cell in Robots.Elements)
            cell.UpdateState(isEquipped: cell.RobotType == equipped, isSelected: cell.RobotType == browsed);
        if (equipped != RobotNameType.None) Vehicles.GetRobotSpriteReference(equipped).SetLoadedSprite(EquippedImage, LifeToken);
        RobotNameText.Text = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(browsed);
        DetailsIndicator.SetText(Vehicles.ShouldShowIndicator(browsed));
        EquipButton.Object.Active = Vehicles.IsRobotUnlocked(browsed);
        EquipButton.Interactable = browsed != equipped;
        EquipButtonText.Text = Texts.Translate(browsed == equipped ? "equiped" : "equip");

        // With no cell for the browsed robot, the buttons stay where they were.
        if (Robots.Elements.FirstOrDefault(cell => cell.RobotType == browsed) is not { } host) return;
        // The one pair of buttons moves from cell to cell; zeroed offsets fit it to its new
        // parent.
        ButtonsRoot.Object.SetParent(host.Object, keepWorld: false);
        ButtonsRoot.SetOffsets(Vector2.Zero, Vector2.Zero);
    }
}
