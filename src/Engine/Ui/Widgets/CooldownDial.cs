namespace Engine;

/// <summary>Shows how long something is still to wait: a shade that sweeps away, and the seconds left.</summary>
public sealed class CooldownDial : Component
{
    public Image? Shade;
    public Label? Seconds;

    /// <summary>Makes no garbage; with nothing left the dial is clear.</summary>
    public void Show(float secondsLeft, float ofSeconds)
    {
        Shade?.Fill = Maths.InverseLerp(0, ofSeconds, secondsLeft);
        if (secondsLeft > 0) Seconds?.SetNumber(Maths.CeilToInt(secondsLeft));
        else Seconds?.Text = "";
    }
}
