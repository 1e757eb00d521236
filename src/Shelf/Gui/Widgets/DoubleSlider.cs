namespace Game;

/// <summary>Two bars over each other: the front one is a value, and what shows of the back one is the gain on top of it.</summary>
public sealed class DoubleSlider : Component
{
    public Slider BackSlider = null!, FrontSlider = null!;
    public Image BackgroundFillImage = null!;
    public Sprite? YellowSprite, GreenSprite;

    public void SetValues(float back, float front) => (BackSlider.Value, FrontSlider.Value) = (back, front);

    public void SetRange(float min, float max)
    {
        (BackSlider.Min, BackSlider.Max) = (min, max);
        (FrontSlider.Min, FrontSlider.Max) = (min, max);
    }

    public void SetYellow() => BackgroundFillImage.Sprite = YellowSprite;
    public void SetGreen() => BackgroundFillImage.Sprite = GreenSprite;
}
