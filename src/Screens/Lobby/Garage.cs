namespace Screens;

/// <summary>
/// The stage behind the lobby's screens: the hall, the robots on their turntable, of which one is seen at a time, its camera and its music.
/// </summary>
public sealed class Garage : Script, IGarageView
{
    const string SaluteTrigger = "Salute";

    /// <summary>The robots' best side.</summary>
    const float Yaw = 204;

    /// <summary>How much larger than in a battle they stand here.</summary>
    const float RobotScale = 1.15f;

    /// <summary>Degrees that they turn for each canvas unit dragged.</summary>
    const float RotationSpeed = 0.4f;

    /// <summary>The height on a robot at which the camera looks.</summary>
    const float Chest = 1.25f;

    /// <summary>The garage's own song, and that of the result page, which covers it.</summary>
    static readonly AssetRef<AudioClip> Theme = "music/garage", ResultTheme = "music/result";

    internal GarageVehicle[] GarageVehicles = [];

    ParticleEffect levelSparks = null!, starSparks = null!;

    /// <summary>Holds the robots.</summary>
    Transform turntable = null!;

    /// <summary>All that gives way to the chest stage.</summary>
    SceneObject hall = null!;

    VirtualCamera camera = null!;

    GameState state;
    Vector3 cameraHome;
    bool isHeld;
    SceneObject? chestRoot;

    public int ActiveVehicleIndex { get; private set; }
    public GarageVehicle? CurrentActiveVehicle => GarageVehicles.ElementAtOrDefault(ActiveVehicleIndex);

    bool CanBeTurned => state is GameState.Lobby or GameState.SelectVehicle;

    public static Garage Build()
    {
        var garage = new Garage();
        var hall = GaragePlace.Build().As(out garage.hall).Holding(
            StageEffects.Motes(),
            StageEffects.LevelUp().As(out garage.levelSparks),
            StageEffects.StarUp().As(out garage.starSparks),
            StageEffects.Landing().As(out ParticleEffect landing));

        var robots = Assets.Load<RobotLooksConfig>(GameTables.RobotLooks).Robots.Keys.Select(robot => Vehicle(robot, landing)).ToList();
        garage.GarageVehicles = [.. robots.Select(robot => robot.Require<GarageVehicle>())];
        hall.Holding(Objects.New("Turntable").Turned(0, Yaw, 0).Holding(robots).As(out garage.turntable));

        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("View").At(0, 3.9f, -12).With(new Composer { Offset = new(0, Chest, 0) })
            .With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.4f, FollowTarget = hall.Transform }).As(out garage.camera);

        // Behind every screen, so that it gets the drags which no control wants.
        Ui.Canvas("Backstage", order: -1, navigable: false)
            .Holding(Ui.Box("Grip").Stretched().With(new DragArea()).With(new VehicleButton()));

        return Objects.New("Stage").Holding(hall).Add(garage);
    }

    public void Initialize()
    {
        ServiceLocator.GetManager<GarageManager>().SetGarage(this);
        UpdateGameState(state, Navigation.State);
    }

    public void UpdateGarageVehicle(RobotNameType type) =>
        EnableVehicle(Array.FindIndex(GarageVehicles, vehicle => vehicle.CachedVehicleType == type));

    public void PlayRobotGlowParticle() => Celebrate(levelSparks);
    public void PlayStarUpgradeParticles() => Celebrate(starSparks);

    public void SetCameraScreen(float screenX, float screenY, Vector3 offset)
    {
        camera.ForcePosition(cameraHome + offset);
        var composer = camera.Require<Composer>();
        (composer.ScreenX, composer.ScreenY) = (screenX, screenY);
    }

    public void UpdateGameState(GameState previous, GameState state)
    {
        this.state = state;
        if (CanBeTurned) ChangeTo(Theme);
        else if (state == GameState.Result) ChangeTo(ResultTheme);
        ShowChestStage(state == GameState.Chest);

        // Which robot is the current one matters to the rules also while none is seen.
        ActiveVehicleIndex = Math.Max(0, Array.FindIndex(GarageVehicles, robot => robot.CachedVehicleType == GarageManager.EquippedRobot));
        Reveal(CanBeTurned || state == GameState.Equipment ? CurrentActiveVehicle : null);
    }

    protected override void OnCreated() => cameraHome = camera.Transform.Position;

    protected override void OnActivated()
    {
        Listen(VehicleButton.OnVehicleButtonClicked, Hold);
        Listen(VehicleButton.OnVehicleButtonDrag, Turn);
    }

    void Hold(bool held) => isHeld = held;

    void Turn(Vector2 step)
    {
        if (CanBeTurned && isHeld) turntable.Rotate(new(0, -step.X * RotationSpeed, 0));
    }

    void EnableVehicle(int index)
    {
        ActiveVehicleIndex = Math.Max(0, Math.Min(index, GarageVehicles.Length - 1));
        Reveal(CurrentActiveVehicle);
    }

    void Reveal(GarageVehicle? shown)
    {
        // Turned by hand, it would show the next page its back.
        turntable.TweenLocalEuler(new(0, Yaw, 0), seconds: 0.3f);
        foreach (var vehicle in GarageVehicles) vehicle.IsActive = vehicle == shown;
    }

    void Celebrate(ParticleEffect sparks)
    {
        sparks.Play();
        CurrentActiveVehicle?.InChildren<Animator>()?.SetTrigger(SaluteTrigger);
    }

    // Its own voice is asked, not the track, on which the battle's music may still be fading.
    static void ChangeTo(AssetRef<AudioClip> theme)
    {
        var manager = ServiceLocator.GetManager<GarageManager>();
        bool isPlaying = manager.Theme.IsPlaying && manager.Theme.Clip?.Address == theme.Address;
        if (isPlaying || SoundManager.Instance is not { } sound) return;
        manager.Theme.Stop();
        manager.Theme = sound.Play(theme, new() { Track = SoundTrack.Music, Loop = true, KeepAcrossScenes = true });
    }

    void ShowChestStage(bool shown)
    {
        hall.Active = !shown;
        if (shown) chestRoot ??= Objects.Create(Assets.Load<Template>(ChestStage.Address), Object);
        chestRoot?.Active = shown;

        // A popup that was left open waits unseen; it would cover the stage, and could not be closed.
        GUIPopupManager.InstanceIfExist?.AreHidden = shown;
    }

    static SceneObject Vehicle(RobotNameType robot, ParticleEffect landing)
    {
        var model = Objects.New("Model").Holding(RobotModels.Of(robot).Scaled(RobotScale).As(out Animator moves)).Inactive();
        moves.On("Land", () =>
        {
            landing.Play();
            Audio.Play("sounds/footstep");
        });
        var entrance = new FeedbackPlayer(
            new ScaleFeedback { Target = model.Transform, From = new(0.6f), To = Vector3.One, Seconds = 0.35f, Ease = Ease.OutBack },
            new SoundFeedback("sounds/servo"));
        return Objects.New($"{robot}").Holding(model).With(entrance).With(new GarageVehicle(robot, model, entrance));
    }
}
