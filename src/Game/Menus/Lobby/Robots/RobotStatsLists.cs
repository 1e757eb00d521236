namespace Game;

/// <summary>
/// The two side panels of the robot screen. Each opens and closes by itself; the one that was opened first owns the camera,
/// and hands it to the other when it closes.
/// </summary>
public sealed class RobotStatsLists : Script
{
    public SidePanel Primary = null!, Secondary = null!;

    /// <summary>In a tall window, where the panels share one place beneath the robot.</summary>
    public CameraPresets Tall;

    /// <summary>In a wide window, where they stand on either side of it.</summary>
    public CameraPresets Wide;

    /// <summary>The ratio of width to height from which a window is wide.</summary>
    public float WideFrom;

    bool wasWide;

    /// <inheritdoc cref="IGarageView.SetCameraScreen"/>
    public readonly record struct CameraPreset(Vector3 Offset, float ScreenX, float ScreenY);

    public readonly record struct CameraPresets(CameraPreset Default, CameraPreset Primary, CameraPreset Secondary);

    /// <summary>The panel whose preset the camera has; none for the default one.</summary>
    public SidePanel? CameraOwner { get; private set; }

    bool IsWide => Camera.Aspect >= WideFrom;

    public void TogglePrimaryStatsList() => Set(Primary, !Primary.IsOpen);
    public void ToggleSecondaryStatsList() => Set(Secondary, !Secondary.IsOpen);

    public void Open(SidePanel list) => Set(list, open: true);

    public void ResetAnimatedRootPosition()
    {
        wasWide = IsWide;
        Primary.SetOpen(true, atOnce: true);
        Secondary.SetOpen(IsWide, atOnce: true);
    }

    protected override void OnStarted() => ResetForWindow();

    protected override void OnFrame(float dt)
    {
        if (IsWide != wasWide) ResetForWindow();
    }

    // The chest stage has framed the camera before this screen has faded; every other screen comes after it.
    protected override void OnDeactivated()
    {
        if (ServiceLocator.TryGetManager(out ApplicationManager? game) && game.CurrentGameState != GameState.Chest) HandCameraTo(null);
    }

    // Beneath the robot, a panel needs the camera from the start: it would cover the robot's feet.
    void ResetForWindow()
    {
        ResetAnimatedRootPosition();
        HandCameraTo(IsWide ? null : Primary);
    }

    internal void Set(SidePanel list, bool open, bool atOnce = false)
    {
        var other = list == Primary ? Secondary : Primary;
        list.SetOpen(open, atOnce);
        if (open && CameraOwner is null) HandCameraTo(list);
        else if (!open && !other.IsOpen) HandCameraTo(null);
        else if (!open && CameraOwner == list) HandCameraTo(other);

        bool coversOther = open && other.IsOpen && !IsWide;
        if (coversOther) Set(other, open: false, atOnce);
    }

    void HandCameraTo(SidePanel? owner)
    {
        CameraOwner = owner;
        var presets = IsWide ? Wide : Tall;
        var preset = owner is null ? presets.Default : owner == Primary ? presets.Primary : presets.Secondary;
        if (ServiceLocator.TryGetManager(out GarageManager? garage)) garage.SetCameraScreen(preset.ScreenX, preset.ScreenY, preset.Offset);
    }
}
