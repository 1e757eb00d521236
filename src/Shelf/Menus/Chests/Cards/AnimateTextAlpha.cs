namespace Game;

/// <summary>Fades a white label in and out, every two seconds.</summary>
public sealed class AnimateTextAlpha : Script
{
    public Label Text = null!;

    protected override void OnLateFrame(float dt) =>
        Text.Colour = Colour.White.WithAlpha(Maths.SmoothStep(0, 1, Maths.PingPong(Clock.Now, 1)));
}
