namespace Game;

/// <summary>Keeps the robot clear of the two side panels. The camera follows the one that has been open longer.</summary>
public sealed class RobotStatsLists : Script
{
    public SidePanel Primary = null!, Secondary = null!;
    public CameraPreset DefaultPreset, PrimaryPreset, SecondaryPreset;

    /// <summary>From this ratio of width to height the panels stand beside the robot, which then needs no room made.</summary>
    public float WideFrom;

    SidePanel? owner;
    CameraPreset? applied;

    /// <inheritdoc cref="IGarageView.SetCameraScreen"/>
    public readonly record struct CameraPreset(Vector3 Offset, float ScreenX, float ScreenY);

    protected override void OnFrame(float dt)
    {
        if (owner is not { IsOpen: true }) owner = Primary.IsOpen ? Primary : Secondary.IsOpen ? Secondary : null;
        Apply(owner is null || Camera.Aspect >= WideFrom ? DefaultPreset : owner == Primary ? PrimaryPreset : SecondaryPreset);
    }

    protected override void OnDeactivated() => Apply(DefaultPreset);

    void Apply(CameraPreset preset)
    {
        if (preset == applied || !ServiceLocator.TryGetManager(out GarageManager? garage)) return;
        applied = preset;
        garage.SetCameraScreen(preset.ScreenX, preset.ScreenY, preset.Offset);
    }
}
