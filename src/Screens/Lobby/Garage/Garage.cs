namespace Screens;

/// <summary>The stage behind the lobby's screens: one robot at a time, its camera, its sparks and its music.</summary>
public sealed class Garage : Script, IGarageView
{
    const string SaluteTrigger = "Salute";

    public GarageVehicle[] GarageVehicles = [];

    /// <summary>One of them plays, drawn by chance.</summary>
    public AssetRef<AudioClip>[] GarageThemes = [];

    public ParticleEffect? RobotGlowParticle, StarUpgradeParticles;

    /// <summary>Holds the robots.</summary>
    public Transform? RobotRoot;

    /// <summary>Degrees that they turn for each canvas unit dragged.</summary>
    public float RotationSpeed = 1;

    /// <summary>All that gives way to the chest stage.</summary>
    public SceneObject GarageRoot = null!;

    public AssetRef<Template> ChestRootReference;
    public VirtualCamera? Camera;

    GameState state;
    Vector3 cameraHome;
    bool isHeld;
    SceneObject? chestRoot;

    public int ActiveVehicleIndex { get; private set; }
    public GarageVehicle? CurrentActiveVehicle => GarageVehicles.ElementAtOrDefault(ActiveVehicleIndex);

    bool CanBeTurned => state is GameState.Lobby or GameState.SelectVehicle;

    public void Initialize()
    {
        ServiceLocator.GetManager<GarageManager>().SetGarage(this);
        UpdateGameState(state, ServiceLocator.GetManager<ApplicationManager>().CurrentGameState);
    }

    public void UpdateGarageVehicle(RobotNameType type) =>
        EnableVehicle(Array.FindIndex(GarageVehicles, vehicle => vehicle.CachedVehicleType == type));

    public void PlayRobotGlowParticle() => Celebrate(RobotGlowParticle);
    public void PlayStarUpgradeParticles() => Celebrate(StarUpgradeParticles);

    public void SetCameraScreen(float screenX, float screenY, Vector3 offset)
    {
        if (Camera is null) return;
        Camera.ForcePosition(cameraHome + offset);
        if (Camera.Get<Composer>() is { } composer) (composer.ScreenX, composer.ScreenY) = (screenX, screenY);
    }

    public void UpdateGameState(GameState previous, GameState state)
    {
        this.state = state;
        if (CanBeTurned) PlayTheme();
        ShowChestStage(state == GameState.Chest);

        // Which robot is the current one matters to the rules also while none is seen.
        ActiveVehicleIndex = Math.Max(0, Array.FindIndex(GarageVehicles, robot => robot.CachedVehicleType == GarageManager.EquippedRobot));
        Reveal(CanBeTurned || state == GameState.Equipment ? CurrentActiveVehicle : null);
    }

    protected override void OnCreated() => cameraHome = Camera?.Transform.Position ?? default;

    protected override void OnActivated()
    {
        VehicleButton.OnVehicleButtonClicked += Hold;
        VehicleButton.OnVehicleButtonDrag += Turn;
    }

    protected override void OnDeactivated()
    {
        VehicleButton.OnVehicleButtonClicked -= Hold;
        VehicleButton.OnVehicleButtonDrag -= Turn;
    }

    void Hold(bool held) => isHeld = held;

    void Turn(Vector2 step)
    {
        if (CanBeTurned && isHeld) RobotRoot?.Rotate(new(0, -step.X * RotationSpeed, 0));
    }

    void EnableVehicle(int index)
    {
        ActiveVehicleIndex = Math.Max(0, Math.Min(index, GarageVehicles.Length - 1));
        Reveal(CurrentActiveVehicle);
    }

    void Reveal(GarageVehicle? shown)
    {
        foreach (var vehicle in GarageVehicles) vehicle.IsActive = vehicle == shown;
    }

    void Celebrate(ParticleEffect? sparks)
    {
        sparks?.Play();
        CurrentActiveVehicle?.InChildren<Animator>()?.SetTrigger(SaluteTrigger);
    }

    // Its own voice is asked, not the track, on which the battle's music may still be fading.
    void PlayTheme()
    {
        var manager = ServiceLocator.GetManager<GarageManager>();
        if (manager.Theme.IsPlaying || GarageThemes.Length == 0 || SoundManager.Instance is not { } sound) return;
        manager.Theme = sound.Play(Rand.Pick(GarageThemes), new() { Track = SoundTrack.Music, Loop = true, KeepAcrossScenes = true });
    }

    void ShowChestStage(bool shown)
    {
        GarageRoot.Active = !shown;
        if (shown && ChestRootReference.IsValid) chestRoot ??= Objects.Create(Assets.Load(ChestRootReference), Object);
        chestRoot?.Active = shown;

        // A popup that was left open waits unseen; it would cover the stage, and could not be closed.
        if (GUIPopupManager.InstanceIfExist?.PopupRoot?.GetOrAdd<UiGroup>() is not { } popups) return;
        popups.Interactable = popups.TakesTouches = !shown;
        popups.Alpha = shown ? 0 : 1;
    }
}
