namespace Screens;

/// <summary>One link of the wave tracker: the cups of two waves and the bar between them.</summary>
public sealed class WaveProgressUIElement : Component
{
    /// <summary>Seconds before the finished wave's cup turns.</summary>
    const float TurnDelay = 1.2f;

    /// <summary>In which the bar then fills.</summary>
    const float FillSeconds = 0.3f;

    const float Width = 210;

    internal Slider Bar = null!;
    CupUIElement firstCup = null!, secondCup = null!;

    public static SceneObject Build()
    {
        var link = new WaveProgressUIElement();
        return Ui.Box("Link").Sized(Width, CupUIElement.Size).Holding(
            Ui.Bar(Theme.Green, 0, height: 36).Wide(Width - CupUIElement.Size + Theme.Margin).As(out link.Bar),
            CupUIElement.Build().Pinned(Alignment.Left).As(out link.firstCup),
            CupUIElement.Build().Pinned(Alignment.Right).As(out link.secondCup)).With(link);
    }

    public void Initialize(Sprite firstSprite, Sprite secondSprite)
    {
        firstCup.SetIcon(firstSprite);
        secondCup.SetIcon(secondSprite);
    }

    public void SetActiveCups(bool firstCupActive, bool secondCupActive) =>
        (firstCup.Object.Active, secondCup.Object.Active) = (firstCupActive, secondCupActive);

    public void SetWave(CupState firstCupState, CupState secondCupState, bool instant)
    {
        SetCupState(firstCup, firstCupState, instant);
        SetCupState(secondCup, secondCupState, instant);
    }

    public void SetProgress(float value) => Bar.Value = value;

    /// <summary>The first cup is passed, and the bar runs on to the second.</summary>
    public Sequence AnimateWaveTransition() => Tweens.Sequence().Unscaled().Wait(TurnDelay)
        .Call(() => firstCup.SetUnlocked(instant: false)).Append(Bar.TweenValue(1, FillSeconds).Eased(Ease.OutQuad));

    static void SetCupState(CupUIElement cup, CupState cupState, bool instant)
    {
        if (!cup.Object.Active) return;
        if (cupState == CupState.Locked) cup.SetLocked(instant);
        else if (cupState == CupState.Unlocked) cup.SetUnlocked(instant);
        else cup.SetActive(instant);
    }
}
