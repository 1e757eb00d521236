namespace Screens;

/// <summary>The hall, the seven robots on their turntable, and the camera that keeps one of them in the picture.</summary>
static class GarageStage
{
    /// <summary>The robots' best side, and how much larger than in a battle they stand here.</summary>
    const float Yaw = 204, RobotScale = 1.15f;

    /// <summary>The height on a robot at which the camera looks.</summary>
    const float Chest = 1.25f;

    public static Garage Build()
    {
        var garage = new Garage
        {
            GarageThemes = ["music/lobby", "music/workshop"], ChestRootReference = ChestStage.Address, RotationSpeed = 0.4f,
        };
        var hall = GaragePlace.Build().As(out garage.GarageRoot).Holding(
            StageEffects.Motes(),
            StageEffects.LevelUp().As(out garage.RobotGlowParticle),
            StageEffects.StarUp().As(out garage.StarUpgradeParticles),
            StageEffects.Landing().As(out ParticleEffect landing));

        var robots = Assets.Load<RobotDataConfig>(GameTables.RobotLooks).Robots.Keys.Select(robot => Vehicle(robot, landing)).ToList();
        garage.GarageVehicles = [.. robots.Select(robot => robot.Require<GarageVehicle>())];
        hall.Holding(Objects.New("Turntable").Turned(0, Yaw, 0).Holding(robots).As(out garage.RobotRoot));

        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("View").At(0, 3.9f, -12).With(new Composer { Offset = new(0, Chest, 0) })
            .With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.4f, FollowTarget = hall.Transform }).As(out garage.Camera);

        // Behind every screen, so that it gets the drags which no control wants.
        Ui.Canvas("Backstage", order: -1, navigable: false)
            .Holding(Ui.Box("Grip").Stretched().With(new DragArea()).With(new VehicleButton()));

        return Objects.New("Stage").Holding(hall).Add(garage);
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
        return Objects.New($"{robot}").Holding(model).With(entrance)
            .With(new GarageVehicle { CachedVehicleType = robot, Model = model, EnableFeedback = entrance });
    }
}
