namespace Screens;

/// <summary>One link of the wave tracker: the cups of two waves and the bar between them.</summary>
public sealed class SwardProgressUIElement : Component
{
    /// <summary>Seconds before the finished wave's cup turns, and in which the bar then fills.</summary>
    const float TurnDelay = 1.2f, FillSeconds = 0.3f;

    public Slider? Slider;
    public CupUIElement FirstCup = null!, SecondCup = null!;

    Tween? fill;

    public void Initialize(Sprite firstSprite, Sprite secondSprite)
    {
        FirstCup.SetIcon(firstSprite);
        SecondCup.SetIcon(secondSprite);
    }

    public void SetActiveCups(bool firstCupActive, bool secondCupActive) =>
        (FirstCup.Object.Active, SecondCup.Object.Active) = (firstCupActive, secondCupActive);

    public void SetWave(CupState firstCupState, CupState secondCupState, bool instant)
    {
        SetCupState(FirstCup, firstCupState, instant);
        SetCupState(SecondCup, secondCupState, instant);
    }

    /// <param name="duration">Real seconds; at 0 the bar is set at once, and there is no tween.</param>
    public Tween? SetProgress(float value, float duration)
    {
        fill?.Kill();
        if (duration > 0) return fill = Slider?.TweenValue(value, duration).Unscaled().BindTo(this);
        Slider?.Value = value;
        return null;
    }

    /// <summary>The first cup is passed, and the bar runs on to the second.</summary>
    public Sequence AnimateWaveTransition() => Tweens.Sequence().Unscaled().Wait(TurnDelay)
        .Call(() => FirstCup.SetUnlocked(instant: false)).Append(Slider?.TweenValue(1, FillSeconds).Eased(Ease.OutQuad));

    protected override void OnDeactivated() => fill?.Kill();

    static void SetCupState(CupUIElement cup, CupState cupState, bool instant)
    {
        if (!cup.Object.Active) return;
        if (cupState == CupState.Locked) cup.SetLocked(instant);
        else if (cupState == CupState.Unlocked) cup.SetUnlocked(instant);
        else cup.SetActive(instant);
    }
}
