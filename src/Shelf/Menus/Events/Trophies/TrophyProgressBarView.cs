namespace Game;

/// <summary>The way from one level of the player to the next, which can fill with a gain of trophies.</summary>
public sealed class TrophyProgressBarView : Component
{
    const float PauseSeconds = 1, FillSeconds = 2;

    public Slider Slider = null!;
    public Label SliderText = null!, LevelText = null!;

    int level;

    public void SetupProgressBar(int currentValue, int maxValue, int minValue) =>
        (Slider.Min, Slider.Max, Slider.Value) = (minValue, maxValue, currentValue);

    /// <param name="valueToAdd">Counted from zero; the bar moves once the count has passed its lower end.</param>
    /// <param name="onIncreaseLevel">Takes the new level, at every step that finds the bar full.</param>
    public void AnimateProgressBar(Sequence sequence, int valueToAdd, Action<int>? onIncreaseLevel) =>
        sequence.Wait(PauseSeconds).Append(Tweens.Number(0, valueToAdd, FillSeconds, count =>
        {
            Slider.Value = count;
            if (Slider.Value >= Slider.Max) onIncreaseLevel?.Invoke(level + 1);
            UpdateText(Slider.Value, Slider.Max);
        }).Eased(Ease.OutCubic));

    public void UpdateText(float value, float maxValue) => SliderText.Text = $"{(int)(value - Slider.Min)}/{(int)(maxValue - Slider.Min)}";

    /// <param name="levelNumber">As <see cref="TrophyStanding.LevelNumber"/> counts.</param>
    public void UpdateLevel(int levelNumber)
    {
        level = levelNumber;
        LevelText.Text = level >= 2 ? $"{level - 1}" : "";
    }

    /// <summary>The bar goes on from where it ended.</summary>
    public void UpdateMaxValue(int maxValue) => (Slider.Min, Slider.Max) = (Slider.Max, maxValue);
}
