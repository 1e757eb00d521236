namespace Screens;

/// <summary>The rays that turn behind whatever is handed over.</summary>
static class TurningRays
{
    const float Size = 1100;

    public static SceneObject Build(Colour colour) =>
        Ui.Image(Lights.Rays).Tinted(colour.WithAlpha(0.7f)).Sized(Size).With(new Spin());

    /// <summary>Turns slowly in the plane of the screen.</summary>
    sealed class Spin : Script
    {
        const float DegreesPerSecond = -12;

        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 0, DegreesPerSecond * Clock.RealDelta));
    }
}
