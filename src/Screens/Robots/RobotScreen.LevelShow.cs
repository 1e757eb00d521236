namespace Screens;

// The show of a bought level. It is a single call today, and over as soon as it begins: the numbers count up by themselves.
// The queue and the button to skip are there for stages that last.
public sealed partial class RobotScreen
{
    /// <summary>Seconds beyond its end to which a show is skipped when the next one begins.</summary>
    const float SkipMargin = 0.1f;

    /// <summary>As a level is paid for.</summary>
    readonly FeedbackPlayer upgradeFeedback = new(new SoundFeedback("sounds/power-up"));

    /// <summary>As the numbers of a new level appear.</summary>
    FeedbackPlayer updateFeedback = null!;

    /// <summary>Stands on the page while a show runs.</summary>
    SceneObject skipButton = null!;

    /// <summary>Asleep but for a newcomer, whom it keeps at the upgrade until that has been shown.</summary>
    SingleSpotTouchBlocker touchBlocker = null!;

    SequenceStageQueue levelStages = new();
    Sequence? levelPresentation;

    /// <summary>A level has been paid for, and is about to be shown.</summary>
    public event Action? OnUpgradeStarted;

    /// <summary>The screen shows the new level.</summary>
    public event Action? OnUpgraded;

    /// <summary>Begins the show. One that still runs is brought to its end first.</summary>
    void UpdateProgressValues()
    {
        if (levelPresentation is { IsActive: true } previous)
        {
            levelStages.Complete(previous.Duration + SkipMargin, previous);
            previous.Complete();
        }
        StatsLists.Open(StatsLists.Primary);
        OnUpgradeStarted?.Invoke();
        skipButton.Active = true;
        touchBlocker.SetButton(UpgradeButton.Require<Button>());
        touchBlocker.StartFollowing();
        upgradeFeedback.Play();

        levelPresentation = Tweens.Sequence().BindTo(this).OnComplete(UpdateScreenAfterUpgrade);
        levelStages = new();
        levelStages.AddStage(new CallbackSequenceStage(PresentLevel));
        levelStages.AddToSequence(levelPresentation);
    }

    void PresentLevel()
    {
        StatsView.UpdateStats(Robot);
        updateFeedback.Play();
        Garage.ShowRobotUpgrade();
        UpdateOffers();
    }

    /// <summary>Ends the show; the page has been up to date since <see cref="PresentLevel"/>.</summary>
    void UpdateScreenAfterUpgrade()
    {
        skipButton.Active = false;
        OnUpgraded?.Invoke();
    }

    void OnSkipButtonClicked()
    {
        if (levelPresentation is { IsActive: true } playing) levelStages.Complete(playing.Elapsed, playing);
    }

    static SceneObject Skip() => Ui.Button("robot.skip", Theme.Slate, textSize: Theme.BodyText).Sized(300, 96).Inactive()
        .Calls<RobotScreen>(it => it.OnSkipButtonClicked());
}
