/*
 * Lets the player browse the robots, equip an unlocked one, or leave for the lobby. Build lays out
 * the controls and stores them in the popup's fields; OnStarted then fills the grid and picks the
 * robot to browse first. After that SelectedRobotType and GarageManager.EquippedRobot decide what
 * is shown, and Refresh redraws all of it from these two. A handler that changes either one must
 * therefore call Refresh. The single pair of buttons is moved into the browsed cell instead of
 * being built for each.
 */
namespace Screens;

/// <summary>All robots, the player's first. One is browsed, to be looked at; one is equipped, to fight.</summary>
public sealed class RobotSelectPopup : GUIPopup
{
    /// <summary>A wide window shows them all in one row.</summary>
    const int TallColumns = 3, WideColumns = 7;

    /// <summary>The size of the picture, which stands as high as the button across from it.</summary>
    const float EquippedSize = 104;

    /// <summary>The height of one line.</summary>
    const float HintHeight = 56;

    /// <summary>Room for a long way to a robot in two lines.</summary>
    const float TallFootHeight = 96;

    /// <summary>
    /// Exists from construction, so that Build can hand it to the grid; its elements come only with
    /// FillElements in OnStarted.
    /// </summary>
    internal readonly GridFillableGroup<RobotGridFillableGroupElement> Robots = new();
    internal Button EquipButton = null!, DetailsButton = null!;

    /// <summary>Holds the two buttons, and lies at the foot of the browsed cell.</summary>
    internal UiRect ButtonsRoot = null!;

    /// <summary>
    /// Build sets these controls through out arguments, hence the null! until it has run.
    /// </summary>
    Image equippedImage = null!;
    Label equippedName = null!, unlockRobotsText = null!, robotNameText = null!, wayText = null!, equipButtonText = null!;

    /// <summary>Before the name at the foot.</summary>
    SceneObject lockMark = null!;

    NewItemsIndicator detailsIndicator = null!;

    /// <summary>The robot browsed last.</summary>
    public RobotNameType SelectedRobotType { get; private set; }

    /// <summary>
    /// Looked up anew at each use, so no reference to the manager is kept here.
    /// </summary>
    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public static SceneObject Build()
    {
        var popup = new RobotSelectPopup();
        // Kept in a variable because the tutorial controller at the end needs its Button as well.
        var exit = Ui.IconButton("icons/garage", Theme.Slate, captionTerm: "robot.collection.leave").Named("Exit")
            .Calls<RobotSelectPopup>(it => it.OnExitButtonClicked());
        // The hint shows only in a wide window. The foot line is 56 high there and 96 in a tall
        // one, where the way to a robot may wrap.
        var content = Ui.Column(
            Ui.Row(
                exit,
                Ui.Column(gap: 0,
                    Ui.Text("robot.collection.hint").High(HintHeight).Filling().ByShape((it, wide) => it.Active = wide),
                    Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).Filling().As(out popup.unlockRobotsText))
                    .Flexible().Padded(new Padding(Theme.Margin + Theme.Gap, 0, 0, 0)),
                popup.Equipped())
                .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, 0, Theme.Gap)),
            Ui.Cells(popup.Robots, TallColumns, RobotGridFillableGroupElement.TallSize, RobotGridFillableGroupElement.Build)
                .InColumns((TallColumns, RobotGridFillableGroupElement.TallSize), (WideColumns, RobotGridFillableGroupElement.WideSize)),
            Ui.Row(gap: Theme.Gap / 2,
                Ui.Spacer(),
                Ui.Icon("icons/lock", HintHeight).As(out popup.lockMark),
                Ui.Label(size: Theme.LabelText).As(out popup.robotNameText).Holding(popup.Buttons()),
                Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).Aligned(Alignment.Left).Filling().Flexible(1e-6f).As(out popup.wayText),
                Ui.Spacer()).Filling().ByShape((it, wide) => it.High(wide ? HintHeight : TallFootHeight)));

        // Nothing keeps room beside a last row that stands in the middle.
        popup.Robots.EmptyTemplate = new(() => Ui.Box("Empty").Pinned(Alignment.Centre).With(new EmptyGridGroupElement()));
        // The order of this chain matters: GuidedBy declares guide through its out argument, and
        // the tutorial controller takes it afterwards. DetailsButton is already set, since
        // popup.Buttons() ran while content was built.
        return Ui.Popup(PopupType.RobotSelectPopup, "robot.collection", content, popup)
            .Widening(WideColumns * (RobotGridFillableGroupElement.WideSize.X + Theme.Gap) + 2 * Theme.Margin)
            .Focusing(popup.DetailsButton)
            .GuidedBy(Ui.Spotlight().As(out SingleSpotTouchBlocker guide))
            .With(new RobotSelectScreenTutorialController(guide, popup.DetailsButton, exit.Require<Button>()));
    }

    protected override void OnStarted()
    {
        // True sorts before false, so unlocked robots lead. The sort is stable, so within each
        // half the robots keep the order in which the config yields them.
        var robots = Vehicles.LooksConfig.Robots.Keys.OrderByDescending(Vehicles.IsRobotUnlocked).ToList();
        Robots.FillElements(robots.Count);
        // Pairs cells and robots by position. This has to come before Refresh, which finds cells
        // by their RobotType.
        foreach (var (cell, robot) in Robots.Elements.Zip(robots)) cell.Initialize(robot);
        Robots.OnAnyElementClicked.Add(OnAnyRobotClicked);
        // With 3 of 7 robots unlocked, the text is given 3 and 7.
        unlockRobotsText.Text = Texts.Format("robotsUnlocked", robots.Count(Vehicles.IsRobotUnlocked), robots.Count);
        SelectedRobotType = Vehicles.GetSelectedRobot();
        Refresh();
    }

    /// <summary>
    /// Safe to repeat after any change, as each value is set outright and not adjusted; the name,
    /// too, is written afresh before a colon is added.
    /// </summary>
    void Refresh()
    {
        var (browsed, equipped) = (SelectedRobotType, GarageManager.EquippedRobot);
        foreach (var cell in Robots.Elements)
            cell.UpdateState(isEquipped: cell.RobotType == equipped, isSelected: cell.RobotType == browsed);
        Vehicles.GetRobotSpriteReference(equipped).SetLoadedSprite(equippedImage, LifeToken);
        var names = ServiceLocator.GetManager<LocalizationItemManager>();
        (equippedName.Text, robotNameText.Text) = (names.VehicleRobotNameTitle(equipped), names.VehicleRobotNameTitle(browsed));
        bool isUnlocked = Vehicles.IsRobotUnlocked(browsed);
        lockMark.Active = !isUnlocked;
        if (!isUnlocked) robotNameText.Text += ":";
        // Three cases: a locked robot tells how to get it, the equipped one describes its first
        // skill, and any other unlocked one shows a fixed text. The middle case needs at least one
        // skill in the list.
        wayText.Text = !isUnlocked ? RobotLockPanel.WayTo(browsed)
            : browsed == equipped ? SkillView.Describe(Vehicles.GetSkills(browsed)[0])
            : Texts.Translate("robot.stays");
        detailsIndicator.SetText(Vehicles.ShouldShowIndicator(browsed));
        // A locked robot has no equip button at all. The equipped one keeps it, but disabled,
        // without its plate and with the caption "equiped".
        EquipButton.Object.Active = isUnlocked;
        EquipButton.Interactable = browsed != equipped;
        EquipButton.Object.ShowPlate(browsed != equipped);
        equipButtonText.Text = Texts.Translate(browsed == equipped ? "equiped" : "equip");

        // Without a matching cell the buttons stay under their present parent.
        if (Robots.Elements.FirstOrDefault(cell => cell.RobotType == browsed) is not { } host) return;
        // The box is stretched, so zero offsets make it fill its new cell. They are set after the
        // move because they are relative to the parent.
        ButtonsRoot.Object.SetParent(host.Object, keepWorld: false);
        ButtonsRoot.SetOffsets(Vector2.Zero, Vector2.Zero);
    }

    /// <summary>
    /// The first click browses and the second closes. The robot chosen in OnStarted counts as
    /// browsed already, so one click on its cell closes the popup.
    /// </summary>
    void OnAnyRobotClicked(RobotGridFillableGroupElement cell)
    {
        // Pressed a second time, it is the one to look at.
        if (cell.RobotType == SelectedRobotType)
        {
            Hide();
            return;
        }
        SelectedRobotType = cell.RobotType;
        Refresh();
        // Follows Refresh, which has just switched the equip button for the new robot. If that one
        // is locked or already equipped, focus goes to the details button.
        Focus.PassTo(EquipButton.Reacts ? EquipButton : DetailsButton);
    }

    /// <summary>
    /// Closing is enough: SelectedRobotType keeps the browsed robot and can be read from outside.
    /// </summary>
    void OnDetailsButtonClicked() => Hide();

    /// <summary>
    /// Ignores clicks once the popup is hidden and refuses locked robots. The popup stays open
    /// after equipping, and Refresh reads the equipped robot again.
    /// </summary>
    void OnEquipButtonClicked()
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

    /// <summary>
    /// The guard keeps a late click on a hidden popup from switching the game to the lobby.
    /// </summary>
    void OnExitButtonClicked()
    {
        if (IsHidden) return;
        Hide();
        Navigation.State = GameState.Lobby;
    }

    /// <summary>The robot of the next battle, in a pill that stands for itself and not for the card beneath.</summary>
    SceneObject Equipped() => Ui.Row(gap: Theme.Gap / 2,
            Ui.Icon(size: EquippedSize - 16).As(out equippedImage),
            Ui.Column(gap: 0,
                Ui.Text("robot.fights", Theme.SmallText).Tinted(Theme.Good),
                Ui.Label(size: Theme.LabelText).As(out equippedName)).Aligned(Alignment.Left))
        .Named("Equipped").High(EquippedSize).Padded(new Padding(Theme.Gap, Theme.Margin, 0, 0)).Backed(Plates.Well(EquippedSize / 2));

    /// <summary>
    /// Held at first by the name label in the foot line, until the first Refresh moves it into a
    /// cell.
    /// </summary>
    SceneObject Buttons() => Ui.Box("Buttons").Stretched().As(out ButtonsRoot).Holding(
        CellButton(Theme.Yellow, row: 1, Ui.Label(size: Theme.BodyText).As(out equipButtonText))
            .Named("Equip").As(out EquipButton).Calls<RobotSelectPopup>(it => it.OnEquipButtonClicked()),
        CellButton(Theme.Blue, row: 0, Ui.Text("robot.details", Theme.BodyText))
            .Named("robot.details").As(out DetailsButton)
            .Holding(Ui.Indicator().Pinned(Alignment.TopRight).Scaled(0.75f).As(out detailsIndicator))
            .Calls<RobotSelectPopup>(it => it.OnDetailsButtonClicked()));

    /// <param name="row">From the foot of the cell.</param>
    static SceneObject CellButton(Swatch swatch, int row, SceneObject caption)
    {
        // Row 0 starts at the gap less 2, and row 1 at the gap plus Height, which leaves 2 between
        // the buttons.
        const float Height = RobotGridFillableGroupElement.ButtonHeight;
        return Ui.Button(swatch, Theme.SmallRadius, caption.Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift))
            .Across(Alignment.Bottom, Height, y: Theme.Gap - 2 + row * (Height + 2), margin: RobotGridFillableGroupElement.Indent);
    }
}
