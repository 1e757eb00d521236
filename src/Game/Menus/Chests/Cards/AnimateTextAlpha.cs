namespace Game;

/// <summary>Fades a white label in and out, every two seconds.</summary>
public sealed class AnimateTextAlpha : Script
{
    public Label Text = null!;

    protected override void OnLateFrame(float dt)
    {
        float share = 1 - MathF.Abs(Clock.Now % 2 - 1);
        Text.Colour = Colour.White.WithAlpha(share * share * (3 - 2 * share));
    }
}
