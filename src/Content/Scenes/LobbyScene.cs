using Game;

namespace Content;

/// <summary>The garage with the robot on its turntable. The screens in front of it come with the scene's managers.</summary>
static class LobbyScene
{
    public static void Build()
    {
        GaragePlace.Build();
        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("View").At(0, 3.9f, -12).Turned(12.5f, 0, 0).With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.15f });

        // Behind every screen, so that it gets the drags which no control wants.
        Ui.Canvas("Backstage", order: -1, navigable: false).Holding(Ui.Box("Grip").Stretched().With(new DragArea()).As(out DragArea grip));

        var turntable = Objects.New("Turntable").Turned(0, 204, 0).Holding(Robot()).With(new Turntable { Grip = grip });
        Objects.New("Boot").With(new Garage { RobotRoot = turntable }).As(out Garage garage)
            .With(new GarageSceneBoot { ManagersContainer = GameManagers.Lobby.Container, Garage = garage })
            .With(new InterruptedRunResumer());
        Audio.Play("music/lobby", new VoiceOptions { Loop = true });
    }

    static SceneObject Robot()
    {
        var rocky = RockyModel.Build().Scaled(1.15f).As(out Animator moves);
        var landing = StageEffects.Landing().Require<ParticleEffect>();
        moves.On("Land", () =>
        {
            landing.Play();
            Audio.Play("sounds/footstep");
        });
        return rocky;
    }
}
