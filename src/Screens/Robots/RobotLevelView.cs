namespace Screens;

/// <summary>The number of the next star, the levels that it opens, and how many of its cards the robot has.</summary>
public sealed class RobotLevelView : Script
{
    /// <summary>What stands on the bar of a star that can be lit.</summary>
    public const string ReadyTerm = "robot.star.ready";

    /// <summary>How far the number swells when it changes.</summary>
    const float EndScale = 2.7f;

    /// <summary>Seconds there, and again back.</summary>
    const float ScaleDuration = 0.3f;

    const float Height = 72, BarHeight = 52;

    /// <summary>Behind the number, in one colour while the bar is full and in another until then.</summary>
    internal static readonly Colour FullLevelColor = Theme.Green.Shade, DefaultLevelColor = Theme.Slate.Top;

    internal Image LevelBackground = null!;
    internal Label LevelText = null!, ProgressBarText = null!, Gain = null!;
    internal Slider ProgressBar = null!;

    /// <summary>Active while the bar is full.</summary>
    internal TwoStateImage FullLook = null!;

    public static SceneObject Build()
    {
        var view = new RobotLevelView();
        var bar = Ui.Bar(Theme.Blue, height: BarHeight).Flexible().Wide(0).As(out view.ProgressBar)
            .Having(out Image fill, "Fill")
            .Holding(
                Ui.Label(size: Theme.BodyText).Stretched(BarHeight + Theme.Gap / 2, Theme.Gap / 2, 0, 0).As(out view.ProgressBarText),
                Ui.Icon("icons/card", BarHeight - Theme.Lift).Anchored(Alignment.Left, x: Theme.Gap / 2));
        view.FullLook = bar.Add(new TwoStateSpriteImage
        {
            Image = fill, InactiveSprite = fill.Sprite, ActiveSprite = Plates.Liquid(Theme.Green, BarHeight / 2 - Theme.Border),
        });
        return Ui.Row(gap: Theme.Gap / 2,
                Ui.Image(Plates.Rounded(Height / 2)).Sized(Height).As(out view.LevelBackground).Holding(
                    Ui.Icon("icons/star", 64), Ui.Label(size: Theme.SmallText).Pinned(Alignment.Centre, y: -2).As(out view.LevelText)),
                Ui.Label(size: Theme.BodyText).Tinted(Theme.Sky).As(out view.Gain),
                bar)
            .Named("Cards").High(Height).Filling().With(view);
    }

    public void SetUnlock(bool unlocked) => Object.Active = unlocked;

    public void SetupLevel(int level) => LevelText.SetNumber(level);

    /// <param name="levels">How many the star opens.</param>
    public void ShowGain(int levels) =>
        Gain.Text = levels > 0 ? Texts.Format("robot.star.levels", levels) : Texts.Translate("robot.cards");

    /// <param name="showMax">A full bar says that it is ready, in place of its numbers.</param>
    public void SetupProgressBarWithMaxText(int max, int current, bool showMax)
    {
        (ProgressBar.Max, ProgressBar.Value) = (max, current);
        UpdateState(isFull: current >= max);
        ProgressBarText.Text = current >= max && showMax ? Texts.Translate(ReadyTerm) : $"{current}/{max}";
    }

    public Sequence GetLevelUpgradeSequence(int nextLevel) => Tweens.Sequence()
        .Append(LevelText.Transform.TweenScale(EndScale, ScaleDuration).Eased(Ease.OutBack))
        .Call(() =>
        {
            Haptics.Play(HapticPreset.Success);
            SetupLevel(nextLevel);
        })
        .Append(LevelText.Transform.TweenScale(1, ScaleDuration).Eased(Ease.OutElastic));

    void UpdateState(bool isFull)
    {
        FullLook.SetState(isFull);
        LevelBackground.Colour = isFull ? FullLevelColor : DefaultLevelColor;
    }
}
