/*
 * Shows the progress to the next level and plays the change of level on two badges. SetupLevel and
 * SetupProgressBar load the numbers, and Show picks the full or the unfilled look by comparing
 * value with maximum. The drain and the badge animation start nothing themselves: they add to a
 * sequence or queue that the caller owns, in the order in which the caller asks for them.
 * OnShowScreen gives the badges the pose from which their animation starts.
 */
using ActionKit;

namespace Game;

/// <summary>The way to the next level: a bar with its numbers, and a badge that turns into the next level's when the bar is full.</summary>
public sealed class ProgressBarView : Script
{
    const float StepSeconds = 0.3f, ShortSeconds = 0.1f;

    /// <summary>The scales of the badge: as it stirs, at its largest, and as it falls back. The next level's is a little larger.</summary>
    const float StirScale = 1.2f, PeakScale = 2.5f, DipScale = 0.8f, NextScale = 2.6f;

    const float RestingNextAlpha = 43 / 255f, StirAlpha = 56 / 255f, NextAlpha = 190 / 255f;

    public SceneObject UnlockRoot = null!;
    public FeedbackPlayer? LevelAnimationFeedback;
    public Slider ProgressBar = null!;
    public Image Fill = null!;
    public Sprite? FullSlider, NotFullSlider;
    public SceneObject? FullRoot, NotFullRoot;

    public Label ProgressText = null!;
    public Colour DefaultProgressTextColor = Colour.White, MaxProgressTextColor = Colour.White;

    public Transform CurrentLevelRoot = null!, NextLevelRoot = null!;
    public Label CurrentLevelText = null!, NotFullCurrentLevelText = null!, NextLevelText = null!;

    /// <summary>Lights that lie over the two badges.</summary>
    public Image LevelAlpha = null!, NextLevelAlpha = null!;

    /// <summary>The badge's plate, which changes colour while the bar is full.</summary>
    public Image? FullCurrentLevelRoot;

    public Colour FullLevelColor = new(91 / 255f, 1, 0, 1), DefaultLevelColor = Colour.White;

    /// <summary>
    /// Read when the badge callback runs, not when the stages are built. Only SetupLevel moves it
    /// on.
    /// </summary>
    int nextLevel;
    /// <summary>
    /// Kept so that the next Show or a deactivation can stop a colour change still under way. It is
    /// null when there is no plate.
    /// </summary>
    Tween? plateColouring;

    bool IsFull => ProgressBar.Value >= ProgressBar.Max;

    /// <summary>
    /// A finished level animation leaves the next level's text and light at an alpha of 190/255,
    /// about 0.75, so this has to run before the animation can start from the same look again.
    /// </summary>
    public void OnShowScreen()
    {
        CurrentLevelRoot.LocalScale = Vector3.One;
        NextLevelRoot.LocalScale = Vector3.Zero;
        NextLevelText.Colour = Colour.White.WithAlpha(RestingNextAlpha);
        LevelAlpha.Colour = NextLevelAlpha.Colour = Colour.White.WithAlpha(0);
    }

    public void SetUnlock(bool unlocked) => UnlockRoot.Active = unlocked;

    /// <summary>
    /// For level 4 the badges read 4 and 5, and the level animation later writes 5 on the current
    /// one.
    /// </summary>
    public void SetupLevel(int level)
    {
        nextLevel = level + 1;
        CurrentLevelText.Text = NotFullCurrentLevelText.Text = $"{level}";
        NextLevelText.Text = $"{nextLevel}";
    }

    /// <summary>
    /// Does not go through Show, so the fill sprite, the two roots and the plate keep their state.
    /// A later Show or drain replaces the word with numbers.
    /// </summary>
    public void SetMax()
    {
        ProgressText.Colour = MaxProgressTextColor;
        UpdateText("MAX");
        ProgressBar.Value = ProgressBar.Max;
    }

    public void SetDefault() => ProgressText.Colour = DefaultProgressTextColor;

    /// <summary>
    /// A value of 30 with a maximum of 50 reads "30/50" in the unfilled look; 50 or more takes the
    /// full look.
    /// </summary>
    public void SetupProgressBar(int maxValue, int currentValue)
    {
        (ProgressBar.Max, ProgressBar.Value) = (maxValue, currentValue);
        Show(currentValue, maxValue);
    }

    public void UpdateText(float value, float maxValue) => UpdateText($"{Maths.FloorToInt(value)}/{Maths.FloorToInt(maxValue)}");
    public void UpdateText(string text) => ProgressText.Text = text;

    /// <summary>Brings the text and the look up to the bar, at once.</summary>
    public void IncreaseProgressBar() => Show(ProgressBar.Value, ProgressBar.Max);

    /// <summary>Drains the bar, if it is full.</summary>
    public void AnimateProgressBar(Sequence sequence)
    {
        // Fullness is tested while the sequence is being built, not when it plays. A bar that is
        // not full adds neither the drain nor the pause.
        if (IsFull) sequence.Append(Drain()).Wait(ShortSeconds);
    }

    /// <inheritdoc cref="AnimateProgressBar"/>
    public void AddProgressBarStagesToQueue(SequenceStageQueue queue)
    {
        if (IsFull) queue.AddStage(new MultiSequenceStage(Drain()));
    }

    public void AnimateLevels(Sequence sequence) => LevelStages().ForEach(stage => stage.AddToSequence(sequence));
    public void AddLevelsStagesToQueue(SequenceStageQueue queue) => LevelStages().ForEach(queue.AddStage);

    protected override void OnDeactivated() => plateColouring?.Kill();

    void Show(float value, float maxValue)
    {
        bool full = value >= maxValue;
        Fill.Sprite = full ? FullSlider : NotFullSlider;
        FullRoot?.Active = full;
        NotFullRoot?.Active = !full;
        ProgressText.Colour = full ? MaxProgressTextColor : DefaultProgressTextColor;
        UpdateText(value, maxValue);
        // Stopped first, so that two tweens do not pull the plate towards different colours.
        plateColouring?.Kill();
        plateColouring = FullCurrentLevelRoot?.TweenColour(full ? FullLevelColor : DefaultLevelColor, StepSeconds).Eased(Ease.InOutQuad);
    }

    Tween Drain()
    {
        // Taken once, so the text counts from "50/50" to "0/50" even if the bar's maximum changes
        // meanwhile. Only the text and the value move here; the full look stays until Show runs
        // again.
        float maxValue = ProgressBar.Max;
        return Tweens.Of(this, () => ProgressBar.Value, value => UpdateText(ProgressBar.Value = value, maxValue), 0, StepSeconds)
            .Eased(Ease.InCubic);
    }

    /// <summary>
    /// The order matters: both badges grow, the number changes while the next badge is at its
    /// largest, and only then does that badge shrink to nothing, leaving the current one with the
    /// new number to dip to 0.8 and settle at 1. Without a plate its colour stage is simply empty.
    /// </summary>
    List<ISequenceStage> LevelStages() =>
    [
        new CallbackSequenceStage(() => LevelAnimationFeedback?.Play()),
        new SequenceChunkStage(
            new MultiSequenceStage(
                CurrentLevelRoot.TweenScale(StirScale, StepSeconds).Eased(Ease.OutBack),
                CurrentLevelText.Transform.TweenScale(StirScale, StepSeconds).Eased(Ease.OutBack),
                LevelAlpha.TweenAlpha(StirAlpha, StepSeconds).Eased(Ease.OutCirc)),
            Smoothly(
                CurrentLevelRoot.TweenScale(PeakScale, StepSeconds),
                NextLevelRoot.TweenScale(new Vector3(NextScale, PeakScale, NextScale), StepSeconds),
                NextLevelAlpha.TweenAlpha(NextAlpha, StepSeconds)),
            Smoothly(NextLevelRoot.TweenScale(NextScale, StepSeconds), NextLevelText.TweenAlpha(NextAlpha, StepSeconds))),
        new CallbackSequenceStage(() =>
        {
            Haptics.Play(HapticPreset.Success);
            CurrentLevelText.Text = $"{nextLevel}";
        }),
        new SequenceChunkStage(
            Smoothly(FullCurrentLevelRoot is { } plate ? [plate.TweenColour(Colour.White, ShortSeconds)] : []),
            Smoothly(NextLevelRoot.TweenScale(0, StepSeconds)),
            new MultiSequenceStage(
                CurrentLevelRoot.TweenScale(DipScale, StepSeconds).Eased(Ease.OutBack),
                LevelAlpha.TweenAlpha(0, StepSeconds).Eased(Ease.InBack))),
        new MultiSequenceStage(CurrentLevelRoot.TweenScale(1, StepSeconds).Eased(Ease.OutBack)),
    ];

    static MultiSequenceStage Smoothly(params Tween[] tweens) => new([.. tweens.Select(tween => tween.Eased(Ease.InOutQuad))]);
}
