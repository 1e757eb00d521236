namespace Screens;

/// <summary>
/// The two side panels of the robot screen. Each opens and closes by itself; the one that was opened first owns the camera,
/// and hands it to the other when it closes.
/// </summary>
public sealed class RobotStatsLists : Script
{
    static readonly CameraPreset Centred = new(Vector3.Zero, 0.5f, 0.51f);

    /// <summary>In a tall window, where the panels share one place beneath the robot.</summary>
    static readonly CameraPresets Tall =
        new(Centred, new(new(0.2f, 0.7f, -3.8f), 0.5f, 0.4f), new(new(-0.2f, 0.7f, -3.8f), 0.5f, 0.4f));

    /// <summary>In a wide window, where they stand on either side of it.</summary>
    static readonly CameraPresets Wide =
        new(Centred, Centred with { Offset = new(0.2f, 0, 0) }, Centred with { Offset = new(-0.2f, 0, 0) });

    internal SidePanel Primary = null!, Secondary = null!;

    bool wasWide;

    /// <inheritdoc cref="IGarageView.SetCameraScreen"/>
    readonly record struct CameraPreset(Vector3 Offset, float ScreenX, float ScreenY);

    readonly record struct CameraPresets(CameraPreset Default, CameraPreset Primary, CameraPreset Secondary);

    /// <summary>The panel whose preset the camera has; none for the default one.</summary>
    internal SidePanel? CameraOwner { get; private set; }

    static bool IsWide => Camera.Aspect >= WindowShape.WideFrom;

    /// <param name="primary">What levels give.</param>
    /// <param name="secondary">What stars give.</param>
    public static SceneObject Build(SceneObject primary, SceneObject secondary)
    {
        var lists = new RobotStatsLists();
        return Ui.Box("Panels").Stretched().With(lists).Holding(
            SidePanel.Build("Stats", side: -1, primary).Having(out lists.Primary),
            SidePanel.Build("Abilities", side: 1, secondary).Having(out lists.Secondary),
            Ui.Box("Tabs").Stretched().Holding(
                lists.Primary.Tab("robot.numbers", side: -1, it => it.TogglePrimaryStatsList()),
                lists.Secondary.Tab("robot.abilities", side: 1, it => it.ToggleSecondaryStatsList())));
    }

    public void Open(SidePanel list) => Set(list, open: true);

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

    void TogglePrimaryStatsList() => Set(Primary, !Primary.IsOpen);
    void ToggleSecondaryStatsList() => Set(Secondary, !Secondary.IsOpen);

    // Beneath the robot, a panel needs the camera from the start: it would cover the robot's feet.
    void ResetForWindow()
    {
        wasWide = IsWide;
        Primary.SetOpen(true, atOnce: true);
        Secondary.SetOpen(IsWide, atOnce: true);
        HandCameraTo(IsWide ? null : Primary);
    }

    void HandCameraTo(SidePanel? owner)
    {
        CameraOwner = owner;
        var presets = IsWide ? Wide : Tall;
        var preset = owner is null ? presets.Default : owner == Primary ? presets.Primary : presets.Secondary;
        if (ServiceLocator.TryGetManager(out GarageManager? garage)) garage.SetCameraScreen(preset.ScreenX, preset.ScreenY, preset.Offset);
    }
}
