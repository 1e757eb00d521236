namespace Game;

/// <summary>Dresses the robot: the four slots around it, the grid of owned items, and the ways to the merge and the forge.</summary>
public sealed partial class EquipmentScreen : GUIScreen
{
    const EquipmentType DefaultEquipmentType = EquipmentType.None;

    /// <summary>How much a slot swells when its item changes.</summary>
    const float SlotPunch = 0.25f, SlotPunchSeconds = 0.5f;

    static readonly Colour SetLost = new(1, 0, 0, 1), SetGained = new(0, 1, 0, 1);

    /// <summary>One for each slot.</summary>
    public List<EquippedEquipmentElement> EquippedElements = [];

    /// <summary>One for each slot, and one for all.</summary>
    public List<EquipmentTypeFilterButton> EquipmentFilterButtons = [];

    public MergeHandler MergeHandler = null!;
    public ForgeHandler ForgeHandler = null!;
    public Label RobotName = null!, RobotRarityText = null!;
    public Image RobotRarityBackground = null!;

    /// <summary>The slots and the buttons around the robot, which give way to an open panel.</summary>
    public SceneObject DressingRoot = null!;

    /// <summary>The camera frames the robot at the middle of this, from its usual place plus the offset.</summary>
    public UiRect RobotPlace = null!;
    public Vector3 CameraOffset;

    public AssetRef<AudioClip> EquipSound;

    EquipmentType currentEquipmentType = DefaultEquipmentType;
    EquipmentSetData? equippedSet;
    (Vector2 Point, Vector3 Offset)? framing;

    /// <summary>Once a visit, after the set-up, unless the grid is empty.</summary>
    public event Action<EquipmentGridFillableGroup>? OnInventoryInitialized;

    /// <summary>With each operation's button that an item's description shows.</summary>
    public event Action<EquipmentOperationButton>? ProvideEquipButton;

    public MergeHandler ActiveHandler => ForgeHandler.IsActiveView ? ForgeHandler : MergeHandler;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();
    static GarageManager Stage => ServiceLocator.GetManager<GarageManager>();

    public override void AndroidBackButtonPressed()
    {
        if (ActiveHandler.IsActiveView) ActiveHandler.Hide();
        else OnBackButtonClicked();
    }

    public static void OnBackButtonClicked() => Navigation.GoTo(GameState.Lobby);
    public static void OnEnergyButtonPressed() => Navigation.Open(PopupType.EnergyPopup);
    public void OnMergeViewButtonPressed() => OpenPanel(MergeHandler);
    public void OnForgeViewButtonPressed() => OpenPanel(ForgeHandler);

    public void ChangeBlockFilterTypeButtons(bool blocked) => EquipmentFilterButtons.ForEach(button => button.SetIsBlocked(blocked));

    /// <summary>The merge or the forge panel has opened or closed.</summary>
    public void OnPanelSwitched()
    {
        DressingRoot.Active = !ActiveHandler.IsActiveView;
        ShowGridFromTop();
    }

    public void OnElementsMerged(string newItemId)
    {
        UpdateEquippedElements();
        UpdateEquipmentElementsGrid();
        ChangeBlockFilterTypeButtons(false);

        // The forge may have taken a worn item, and with it the set.
        UpdateCurrentEquipmentSet();
    }

    protected override void OnActivated() => Listen<Action>(ShowTexts,
        handler => LocalizationItemManager.OnLanguageChanged += handler, handler => LocalizationItemManager.OnLanguageChanged -= handler);

    // All that it listens to here lies within the screen, and ends with it.
    protected override void OnStarted()
    {
        foreach (var handler in new[] { MergeHandler, ForgeHandler })
        {
            handler.Initialize(this, EquipmentGrid);
            handler.OnMerged += OnElementsMerged;
        }
        EquipmentGrid.OnAnyElementClicked += OnAnyEquipmentElementClicked;
        foreach (var button in EquipmentFilterButtons) button.OnClicked += OnFilterButtonClicked;
        foreach (var slot in EquippedElements) slot.OnClicked += OnSlotClicked;

        equippedSet = Equipment.GetEquipmentSetDataByEquipped();
        UpdateFilterButtonsActiveState();
        ShowTexts();
        UpdateEquippedElements();
        FrameRobot();
        if (EquipmentGrid.Elements.Count > 0) OnInventoryInitialized?.Invoke(EquipmentGrid);
    }

    protected override void OnFrame(float dt)
    {
        // What a merge has consumed stays listed until its result is shown.
        if (!ActiveHandler.MergeView.IsMerging && EquipmentGrid.FollowScroll()) DrawCells();
        FrameRobot();
    }

    protected override void OnDestroyed() => StopLoading();

    void ShowTexts()
    {
        var (vehicles, names) = (ServiceLocator.GetManager<VehicleManager>(), ServiceLocator.GetManager<LocalizationItemManager>());
        var robot = vehicles.GetSelectedRobot();
        RobotName.Text = names.VehicleRobotNameTitle(robot);
        RobotRarityText.Text = names.VehicleRarityType(robot);
        ServiceLocator.GetManager<SpriteManager>().SetRobotRarityBackground(vehicles.GetRarity(robot), RobotRarityBackground, LifeToken);
        foreach (var button in EquipmentFilterButtons) button.InitializeView(LifeToken);
    }

    /// <summary>The robot's place moves with the shape of the window.</summary>
    void FrameRobot()
    {
        (Vector2 Point, Vector3 Offset) wanted = (RobotPlace.ScreenCentre / Screen.Size, CameraOffset);
        if (framing == wanted || Navigation.State != GameState.Equipment) return;
        framing = wanted;
        Stage.SetCameraScreen(wanted.Point.X, 1 - wanted.Point.Y, wanted.Offset);
    }

    // Never both panels: one would use up items whose indices the other still holds.
    void OpenPanel(MergeHandler handler)
    {
        if (ActiveHandler.IsActiveView) return;
        handler.ShowView();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    void OnFilterButtonClicked(EquipmentTypeFilterButton button)
    {
        currentEquipmentType = button.SelectedType;
        UpdateFilterButtonsActiveState();
    }

    void UpdateFilterButtonsActiveState()
    {
        foreach (var button in EquipmentFilterButtons) button.SetSelectionState(button.SelectedType == currentEquipmentType);
        ShowGridFromTop();
    }

    void UpdateEquippedElements()
    {
        foreach (var slot in EquippedElements)
        {
            var worn = WornIn(slot.ElementType);
            slot.Initialize(worn?.Item, LifeToken);
            slot.SetIndex(worn?.Index ?? -1);
            slot.Button?.Interactable = slot.HasEquipment;
        }
    }

    static (IEquipment Item, int Index)? WornIn(EquipmentType slot)
    {
        foreach (var entry in Equipment.GetEquipment().EquipedItems)
            if (Equipment.TryGetEquipmentById(entry.Id, out var item) && item.Type == slot) return (item, entry.Index);
        return null;
    }

    static bool IsWorn(IEquipment item, int index) => WornIn(item.Type) is { } worn && worn.Item.Id == item.Id && worn.Index == index;

    void OnSlotClicked(EquippedEquipmentElement slot)
    {
        if (slot.Id is { } id) OpenEquipmentInfo(Equipment.GetEquipmentById(id), slot.Index);
    }

    void OnAnyEquipmentElementClicked(ExtendedEquipmentGridFillableGroupElement cell)
    {
        var handler = ActiveHandler;
        if (handler.MergeView.IsMerging) return;

        var item = Equipment.GetEquipmentById(cell.Id);
        if (Equipment.ReviewEquipment(item.Type, cell.Index)) cell.UpdateIsReviewed(true);

        if (!handler.IsActiveView) OpenEquipmentInfo(item, cell.Index);
        else if (handler.CanMerge(cell.Id, cell.Index, CountOf(cell.Id))) handler.AddToMerge(cell.Id, cell.Index);
        else handler.Remove(cell.Id, cell.Index);
    }

    void OpenEquipmentInfo(EquipmentItem item, int index)
    {
        var operation = IsWorn(item, index) ? EquipmentOperationType.Unequip : EquipmentOperationType.Equip;
        UIEffectManager.PlayClickDefaultButtonEffects();
        GUIManager.ShowPopupOnce<InfoOfFramentPopup>(PopupType.FragmentDescriptionPopup, popup =>
        {
            popup.OnOperationPerformed += OnEquipmentOperationPerformed;
            popup.Initialize(item.Id, index, [operation], button => ProvideEquipButton?.Invoke(button));
        });
    }

    void OnEquipmentOperationPerformed(EquipmentOperationType operationType, string id, int index)
    {
        var type = Equipment.GetEquipmentById(id).Type;
        if (operationType == EquipmentOperationType.Equip) Equipment.EquipItem(type, id, index);
        else if (operationType == EquipmentOperationType.Unequip) Equipment.UnequipItem(type, id);
        else throw new ArgumentOutOfRangeException(nameof(operationType), operationType, null);
        if (!this.IsLive()) return;

        // The cells keep their order, so that nothing moves under the pointer.
        UpdateEquippedElements();
        DrawCells();
        UpdateCurrentEquipmentSet();

        var slot = EquippedElements.First(element => element.ElementType == type).Transform;
        Tweens.KillOf(slot, complete: true);
        slot.PunchScale(SlotPunch, SlotPunchSeconds);
        Audio.Play(EquipSound);
    }

    void UpdateCurrentEquipmentSet()
    {
        var (lost, gained) = (equippedSet, Equipment.GetEquipmentSetDataByEquipped());
        if (lost?.Id == gained?.Id) return;
        equippedSet = gained;
        if (lost is not null) GUIManager.ShowInfoMessage($"-{Texts.Translate(lost.NameKey)}", SetLost);
        if (gained is null) return;
        GUIManager.ShowInfoMessage($"+{Texts.Translate(gained.NameKey)}", SetGained);
        Stage.ShowRobotUpgrade();
    }
}
