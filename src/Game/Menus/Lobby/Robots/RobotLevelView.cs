namespace Game;

/// <summary>The number of the next star, and how many of its cards the robot has.</summary>
public sealed class RobotLevelView : Script
{
    /// <summary>What stands on the bar of a star that can be lit.</summary>
    public const string ReadyTerm = "robot.star.ready";

    /// <summary>How far the number swells when it changes, and the seconds there and again back.</summary>
    const float EndScale = 2.7f, ScaleDuration = 0.3f;

    /// <summary>Shown only for a robot that the player has.</summary>
    public SceneObject UnlockRoot = null!;

    public Label LevelText = null!, ProgressBarText = null!;
    public Slider ProgressBar = null!;

    /// <summary>Active while the bar is full.</summary>
    public TwoStateImage FullLook = null!;

    /// <summary>Behind the number, in one colour while the bar is full and in another until then.</summary>
    public Image LevelBackground = null!;

    public Colour FullLevelColor = new(0.35686275f, 1, 0), DefaultLevelColor = Colour.White;

    public void SetUnlock(bool unlocked) => UnlockRoot.Active = unlocked;

    public void SetupLevel(int level) => LevelText.SetNumber(level);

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
