namespace Screens;

/// <summary>A stat as a bar from 0 to 1.</summary>
public sealed class StatisticElement : Script
{
    public Slider Slider = null!;

    public void SetProgressBarValue01(float value) => Slider.Value = Maths.Clamp01(value);

    protected override void OnCreated() => (Slider.Min, Slider.Max) = (0, 1);
}
