namespace Screens;

/// <summary>The rays that turn behind whatever is handed over.</summary>
static class RewardDialogs
{
    const float LightSize = 1100;

    public static SceneObject Light(Colour colour) =>
        Ui.Image(Lights.Rays).Tinted(colour.WithAlpha(0.7f)).Sized(LightSize).With(new Spin());

    /// <summary>Turns slowly in the plane of the screen.</summary>
    sealed class Spin : Script
    {
        const float DegreesPerSecond = -12;

        protected override void OnFrame(float dt) => Transform.Rotate(new(0, 0, DegreesPerSecond * Clock.RealDelta));
    }
}
