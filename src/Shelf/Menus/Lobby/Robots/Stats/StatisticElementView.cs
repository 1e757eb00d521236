using ActionKit;

namespace Game;

/// <summary>One stat as a number over a double bar, with what equipment adds in yellow, or what a level will add in green.</summary>
public sealed class StatisticElementView : Component
{
    const string EquipmentColor = "yellow", UpgradeColor = "green";

    /// <summary>Seconds in which the number is counted up and swells, in which it shrinks again, and of the pause after.</summary>
    const float CountSeconds = 0.5f, SettleSeconds = 0.3f, PauseSeconds = 0.2f;

    const float Swollen = 1.2f;

    /// <summary>A change under half of one such part is not animated.</summary>
    const float PartsOfOne = 1000;

    public Label Text = null!;
    public DoubleSlider Slider = null!;

    /// <summary>From the value of the rules to the number that the player reads.</summary>
    public float TextMultiplier = 1;

    string currentColor = EquipmentColor;

    public void SetRange(float min, float max) => Slider.SetRange(min, max);

    public void SetYellowSlider()
    {
        currentColor = EquipmentColor;
        Slider.SetYellow();
    }

    public void SetGreenSlider()
    {
        currentColor = UpgradeColor;
        Slider.SetGreen();
    }

    public void UpdateText(float from, float add = 0)
    {
        Text.Text = Rounded(add) > 0 ? $"{Rounded(from)} <color={currentColor}>+{Rounded(add)}</color>" : $"{Rounded(from)}";
        Slider.SetValues(back: from + MathF.Max(0, add), front: from);
    }

    public void AppendTextAnimateToSequence(Sequence sequence, float start, float end, FeedbackPlayer? feedback)
    {
        foreach (var stage in GetSequenceStages(start, end, feedback)) stage.AddToSequence(sequence);
    }

    public List<ISequenceStage> GetSequenceStages(float start, float end, FeedbackPlayer? feedback)
    {
        if (Maths.RoundToInt((end - start) * PartsOfOne) == 0) return [];
        return
        [
            new CallbackSequenceStage(() => feedback?.Play()),
            new MultiSequenceStage(
                Tweens.Number(start, end, CountSeconds, value => UpdateText(value, end - value)).Eased(Ease.OutQuad),
                Text.Transform.TweenScale(Swollen, CountSeconds).Eased(Ease.OutBounce)),
            new MultiSequenceStage(Text.Transform.TweenScale(1, SettleSeconds).Eased(Ease.InBack)),
            new IntervalSequenceStage(PauseSeconds),
        ];
    }

    int Rounded(float value) => Maths.RoundToInt(value * TextMultiplier);
}
