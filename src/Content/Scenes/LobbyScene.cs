using Game;

namespace Content;

/// <summary>Rocky on his stage, to be turned and cheered on.</summary>
static class ShowroomScene
{
    public static void Build()
    {
        GaragePlace.Build();
        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("View").At(0, 3.9f, -12).Turned(12.5f, 0, 0).With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.15f });

        Ui.Canvas("Showroom").Holding(
            Ui.Box("Grip").Stretched().With(new DragArea()).As(out DragArea grip),
            Ui.Label("CORVALT", 140).Tinted(Theme.Gold).Anchored(Alignment.Top, y: -290),
            Ui.Column(gap: 36,
                Ui.Button("ui.showroom.powerUp", Theme.Yellow, textSize: 72).Sized(640, 172).As(out Button powerUp),
                Ui.Paragraph("ui.showroom.hint")).Anchored(Alignment.Bottom, y: 120));

        var rocky = RockyModel.Build().Scaled(1.15f).As(out Animator moves);
        Objects.New("Turntable").Turned(0, 204, 0).Holding(rocky).With(new Turntable { Grip = grip });
        var landing = StageEffects.Landing().Require<ParticleEffect>();

        powerUp.Clicked.AddFixed(() =>
        {
            moves.SetTrigger("Salute");
            Audio.Play("sounds/power-up");
        });
        moves.On("Land", () =>
        {
            landing.Play();
            Audio.Play("sounds/footstep");
        });
        Audio.Play("music/lobby", new VoiceOptions { Loop = true });
    }
}
