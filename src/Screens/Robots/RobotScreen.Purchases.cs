namespace Screens;

// What can be bought here: a level for coins, a star for cards, Alfa for gems.
public sealed partial class RobotScreen
{
    /// <summary>Seconds beyond its end to which a presentation is skipped when the next one begins.</summary>
    const float SkipMargin = 0.1f;

    /// <summary>As a level is paid for, as its numbers change, and for a new star.</summary>
    public FeedbackPlayer? UpgradeFeedback, UpdateFeedback, AbilityUpgradeFeedback;

    /// <summary>Shown while a level is being presented.</summary>
    public SceneObject SkipButton = null!;

    /// <summary>Asleep but for a newcomer, whom it keeps at the upgrade until that has been presented.</summary>
    public SingleSpotTouchBlocker TouchBlocker = null!;

    SequenceStageQueue levelStages = new();
    Sequence? levelPresentation, starPresentation;

    /// <summary>A level has been paid for, and is about to be presented.</summary>
    public event Action? OnUpgradeStarted;

    /// <summary>The screen shows the new level.</summary>
    public event Action? OnUpgraded;

    /// <summary>Also makes the robot the one that fights, even when the coins don't suffice.</summary>
    public void OnUpgradeButtonPressed()
    {
        var standing = new RobotStanding(Robot);
        if (!IsOpen || !standing.OffersLevel) return;
        CurrentRun.Controller.SetRobot(Robot);
        if (!Till.CanPay(Price.Coins(standing.LevelPrice))) GUIManager.ShowPopupOnce(PopupType.CoinsPopup);
        else if (Vehicles.TryUpgradeCurrentRobot()) UpdateProgressValues();
    }

    public void OnSkipButtonClicked()
    {
        if (levelPresentation is { IsActive: true } playing) levelStages.Complete(playing.Elapsed, playing);
    }

    public void OnAbilityUpgradeButtonPressed()
    {
        var (robot, standing) = (Robot, new RobotStanding(Robot));
        if (!IsOpen || !standing.OffersStar) return;
        if (!standing.HasCardsForStar)
        {
            ShowRobotsPopup();
            return;
        }

        starPresentation?.Complete();
        starPresentation = Tweens.Sequence().BindTo(this);
        if (!Vehicles.TryUpgradeAbility(robot)) return;

        StatsLists.Open(StatsLists.Secondary);
        StatsView.UpdateStats(robot);
        AbilityUpgradeFeedback?.Play();
        Stage.ShowRobotStarUpgrade();
        starPresentation.Append(LevelView.GetLevelUpgradeSequence(new RobotStanding(robot).AbilityProgressIndex))
            .Append(Abilities.GetAbilitiesUpgradeSequence(robot));
    }

    public void OnAlfaButtonPressed()
    {
        var price = Price.Gems(RobotLockPanel.AlfaPrice);
        if (!RobotLockPanel.IsForSale(Robot) || !Till.TryPay(price, ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup))) return;
        robots.UnlockRobot(RobotNameType.Alfa);
        AbilityUpgradeFeedback?.Play();
        Stage.ShowRobotStarUpgrade();
        UpdateScreen();
    }

    public void OnChainButtonPressed()
    {
        SpecialOfferPopup.Open(Robot);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    static void ShowRobotsPopup()
    {
        var robot = Robot;
        var standing = new RobotStanding(robot);
        GUIManager.ShowPopupOnce<RobotsPopup>(PopupType.RobotPopup,
            view => view.InitializeScreen(robot, Math.Max(0, standing.StarPrice - standing.Cards)));
    }

    void UpdateProgressValues()
    {
        if (levelPresentation is { IsActive: true } previous)
        {
            levelStages.Complete(previous.Duration + SkipMargin, previous);
            previous.Complete();
        }
        StatsLists.Open(StatsLists.Primary);
        OnUpgradeStarted?.Invoke();
        SkipButton.Active = true;
        TouchBlocker.SetButton(UpgradeButton.Require<Button>());
        TouchBlocker.StartFollowing();
        UpgradeFeedback?.Play();

        levelPresentation = Tweens.Sequence().BindTo(this).OnComplete(UpdateScreenAfterUpgrade);
        levelStages = new();
        levelStages.AddStage(new CallbackSequenceStage(PresentLevel));
        levelStages.AddToSequence(levelPresentation);
    }

    void PresentLevel()
    {
        StatsView.UpdateStats(Robot);
        UpdateFeedback?.Play();
        Stage.ShowRobotUpgrade();
        UpdateOffers();
    }

    void UpdateScreenAfterUpgrade()
    {
        SkipButton.Active = false;
        OnUpgraded?.Invoke();
    }
}
