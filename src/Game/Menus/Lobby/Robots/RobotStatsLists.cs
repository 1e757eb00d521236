namespace Game;

/// <summary>
/// Keeps the robot clear of the two side panels.
/// In a tall window they take turns in one place beneath the robot, in a wide one both stand beside it.
/// </summary>
public sealed class RobotStatsLists : Script
{
    public SidePanel Primary = null!, Secondary = null!;
    public CameraPreset DefaultPreset, PrimaryPreset, SecondaryPreset;

    /// <summary>From this ratio of width to height the panels stand beside the robot, which then needs no room made.</summary>
    public float WideFrom;

    CameraPreset? applied;
    bool? wasWide;

    /// <inheritdoc cref="IGarageView.SetCameraScreen"/>
    public readonly record struct CameraPreset(Vector3 Offset, float ScreenX, float ScreenY);

    bool IsWide => Camera.Aspect >= WideFrom;

    public void TogglePrimaryStatsList() => Toggle(Primary);
    public void ToggleSecondaryStatsList() => Toggle(Secondary);

    public void Open(SidePanel list)
    {
        list.SetOpen(true);
        if (!IsWide) (list == Primary ? Secondary : Primary).SetOpen(false);
    }

    protected override void OnStarted() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        if (IsWide != wasWide)
        {
            wasWide = IsWide;
            Primary.SetOpen(true, atOnce: true);
            Secondary.SetOpen(IsWide, atOnce: true);
        }
        Apply(WantedPreset());
    }

    protected override void OnDeactivated() => Apply(DefaultPreset);

    void Toggle(SidePanel list)
    {
        if (list.IsOpen) list.SetOpen(false);
        else Open(list);
    }

    CameraPreset WantedPreset()
    {
        if (IsWide) return DefaultPreset;
        if (Primary.IsOpen) return PrimaryPreset;
        return Secondary.IsOpen ? SecondaryPreset : DefaultPreset;
    }

    void Apply(CameraPreset preset)
    {
        if (preset == applied || !ServiceLocator.TryGetManager(out GarageManager? garage)) return;
        applied = preset;
        garage.SetCameraScreen(preset.ScreenX, preset.ScreenY, preset.Offset);
    }
}
