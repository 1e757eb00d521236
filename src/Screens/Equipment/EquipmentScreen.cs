namespace Screens;

/// <summary>
/// Dresses the robot: it stands between its four slots, and beside or beneath that bench are the owned items.
/// The merge and the forge take the robot's place while they are open.
/// </summary>
public sealed partial class EquipmentScreen : GUIScreen
{
    /// <summary>The bench is laid out for a tall window, and enlarged in a wide one.</summary>
    const float BenchWidth = 1032, BenchHeight = 780, WideBenchScale = 1.34f;

    /// <summary>From the bottom of the window to above the raised tab.</summary>
    const float AboveTabs = LobbyBars.BottomHeight + 48;

    static readonly Vector3 TallCamera = new(0, 1.4f, -6.5f), WideCamera = new(0, 0.2f, -1.2f);

    internal readonly MergeHandler MergeHandler = new();
    internal readonly ForgeHandler ForgeHandler = new();

    /// <summary>The slots and the buttons around the robot, which give way to an open panel.</summary>
    SceneObject dressingRoot = null!;

    /// <summary>The camera frames the robot at the middle of this, from its usual place plus the offset.</summary>
    UiRect robotPlace = null!;

    Vector3 cameraOffset;
    (Vector2 Point, Vector3 Offset)? framing;

    Label robotName = null!, robotRarityText = null!;
    Image robotRarityPlate = null!;

    /// <summary>The face of the way to the forge, which stays quiet while there is nothing to put in.</summary>
    TwoStateSpriteImage forgeFace = null!;

    MergeHandler ActiveHandler => ForgeHandler.IsActiveView ? ForgeHandler : MergeHandler;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();
    static GarageManager Garage => ServiceLocator.GetManager<GarageManager>();

    public static SceneObject Build()
    {
        var screen = new EquipmentScreen();
        var bench = Ui.Box("Bench").Sized(BenchWidth, BenchHeight).ByShape((it, wide) => it.Scaled(wide ? WideBenchScale : 1)).Holding(
            Ui.Box("RobotPlace").Pinned(Alignment.Centre, y: -40).As(out screen.robotPlace),
            screen.Dressing().As(out screen.dressingRoot),
            screen.MergeHandler.Build(),
            screen.ForgeHandler.Build());
        var benchRoom = Ui.Box().Holding(bench).ByShape(
            tall => tall.Across(Alignment.Top, BenchHeight, y: -LobbyBars.TopHeight - Theme.Gap),
            wide => wide.Stretched(0, InventoryWidth + 2 * Theme.Gap, 112, AboveTabs));

        var status = StatusBar.Build();
        status.Find("energy")!.With(new Button { Focusable = false }).Calls<EquipmentScreen>(_ => OnEnergyButtonPressed());

        var page = Ui.Box("Page").Stretched()
            .Holding(benchRoom, screen.Inventory(), status, BottomBar.Build(ScreenType.EquipmentSelectScreen));
        screen.Guide(page);
        return Ui.Screen(ScreenType.EquipmentSelectScreen, page, screen).Widescreen()
            .ByShape((it, wide) => it.Require<EquipmentScreen>().cameraOffset = wide ? WideCamera : TallCamera)
            .Focusing(screen.EquipmentFilterButtons[0].Button);
    }

    public override void AndroidBackButtonPressed()
    {
        UIEffectManager.PlayClickDefaultButtonEffects();
        if (ActiveHandler.IsActiveView) ActiveHandler.Hide();
        else OnBackButtonClicked();
    }

    /// <summary>The merge or the forge panel has opened or closed.</summary>
    public void OnPanelSwitched()
    {
        dressingRoot.Active = !ActiveHandler.IsActiveView;
        ShowGridFromTop();
        if (ActiveHandler.IsActiveView) FocusFirstItem();
    }

    protected override void OnActivated() => Listen(LocalizationItemManager.OnLanguageChanged, ShowTexts);

    protected override void OnDeactivated()
    {
        if (ServiceLocator.TryGetManager(out EquipmentManager? _)) ReviewWorseItems();
    }

    // All that it listens to here lies within the screen, and ends with it.
    protected override void OnStarted()
    {
        foreach (var handler in new[] { MergeHandler, ForgeHandler })
        {
            handler.Initialize(this, EquipmentGrid);
            handler.OnMerged.Add(OnElementsMerged);
        }
        EquipmentGrid.OnAnyElementClicked.Add(OnAnyEquipmentElementClicked);
        foreach (var button in EquipmentFilterButtons) button.OnClicked.Add(OnFilterButtonClicked);
        foreach (var slot in EquippedElements) slot.OnClicked.Add(OnSlotClicked);

        equippedSet = Equipment.GetEquipmentSetDataByEquipped();
        UpdateFilterButtonsActiveState();
        if (HasGain) ScrollToGain();
        ShowTexts();
        UpdateEquippedElements();
        FrameRobot();
        if (EquipmentGrid.Elements.Count > 0) OnInventoryInitialized.Raise(EquipmentGrid);
    }

    protected override void OnFrame(float dt)
    {
        // What a merge has consumed stays listed until its result is shown.
        if (!ActiveHandler.MergeView.IsMerging && EquipmentGrid.FollowScroll()) DrawCells();
        FrameRobot();
    }

    protected override void OnDestroyed() => StopLoading();
    internal void OnForgeViewButtonPressed() => OpenPanel(ForgeHandler);

    void FocusFirstItem()
    {
        if (EquipmentGrid.Elements is [var cell, ..]) Focus.PassTo(cell.BackgroundButton);
    }

    void ShowTexts()
    {
        var (vehicles, names) = (ServiceLocator.GetManager<VehicleManager>(), ServiceLocator.GetManager<LocalizationItemManager>());
        var robot = vehicles.GetSelectedRobot();
        robotName.Text = names.VehicleRobotNameTitle(robot);
        robotRarityText.Text = names.VehicleRarityType(robot);
        robotRarityPlate.Colour = CardUI.SwatchOf(vehicles.GetRarity(robot)).Bottom;
        foreach (var button in EquipmentFilterButtons) button.InitializeView(LifeToken);
    }

    /// <summary>The robot's place moves with the shape of the window.</summary>
    void FrameRobot()
    {
        (Vector2 Point, Vector3 Offset) wanted = (robotPlace.ScreenCentre / Screen.Size, cameraOffset);
        if (framing == wanted || Navigation.State != GameState.Equipment) return;
        framing = wanted;
        Garage.SetCameraScreen(wanted.Point.X, 1 - wanted.Point.Y, wanted.Offset);
    }

    static void OnBackButtonClicked() => Navigation.State = GameState.Lobby;
    static void OnEnergyButtonPressed() => GUIManager.ShowPopupOnce(PopupType.EnergyPopup);
    void OnMergeViewButtonPressed() => OpenPanel(MergeHandler);

    // Never both panels: one would use up items whose indices the other still holds.
    void OpenPanel(MergeHandler handler)
    {
        if (ActiveHandler.IsActiveView) return;
        handler.ShowView();
    }

    void OnElementsMerged(string newItemId)
    {
        UpdateEquippedElements();
        UpdateEquipmentElementsGrid();
        ChangeBlockFilterTypeButtons(false);
        FocusFirstItem();

        // The forge may have taken a worn item, and with it the set.
        UpdateCurrentEquipmentSet();
    }

    SceneObject Dressing()
    {
        var rarity = Ui.Plaque(54, Ui.Label(size: Theme.SmallText).As(out robotRarityText), out robotRarityPlate).Wide(230);
        return Ui.Box("Dressing").Stretched()
            .Holding(
                Ui.Column(gap: 0, Ui.Label(size: Theme.TitleText).As(out robotName), rarity).Anchored(Alignment.Top, y: Theme.Gap),
                Ui.IconButton("icons/back", Theme.Slate, 88).Anchored(Alignment.TopLeft, x: Theme.Gap)
                    .Calls<EquipmentScreen>(_ => OnBackButtonClicked()),
                Ui.InfoButton(InfoType.Equipment, "icons/gear", 88).Anchored(Alignment.TopRight, x: -Theme.Gap))
            .Holding(Slots())
            .Holding(Ui.Row(
                    Entry("merge", Theme.Purple, "gear/merge").Calls<EquipmentScreen>(it => it.OnMergeViewButtonPressed())
                        .LockedUntil(FeatureTutorialType.Merge, new(0, 88), scale: 0.85f),
                    Entry("ui.equipment.reforge.title", Theme.Orange, "gear/forge")
                        .Quieting(out forgeFace).Calls<EquipmentScreen>(it => it.OnForgeViewButtonPressed()))
                .Anchored(Alignment.Bottom));

        static SceneObject Entry(string term, Swatch swatch, AssetRef<Sprite> icon) =>
            Ui.Button(term, swatch, Ui.Icon(icon, 76), Theme.LabelText).Sized(400, 112);
    }

    void Guide(SceneObject page)
    {
        dressingRoot.Having(out Button panel, "merge");
        page.Holding(Ui.Spotlight().As(out SingleSpotTouchBlocker wearing), Ui.Spotlight().As(out SingleSpotTouchBlocker merging))
            .With(new EquipmentFeatureController(wearing, this))
            .With(new MergeFeatureController(merging, this, panel, MergeHandler.MergeView.MergeButton));
    }
}
