using ActionKit;

namespace Game;

// What can be bought here: a level for coins, a star for cards, Alfa for gems.
public sealed partial class RobotScreen
{
    /// <summary>Longer than a usual message, since this one has a number to read.</summary>
    const float LackMessageSeconds = 2;

    public FeedbackPlayer? UpgradeFeedback, AbilityUpgradeFeedback;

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
        Equip();
        if (!Till.CanPay(Price.Coins(standing.LevelPrice)))
        {
            GUIManager.ShowPopupOnce(PopupType.CoinsPopup);
            return;
        }
        if (!Vehicles.TryUpgradeCurrentRobot()) return;

        StatsLists.Open(StatsLists.Primary);
        OnUpgradeStarted?.Invoke();
        UpgradeFeedback?.Play();
        levelPresentation?.Complete();
        levelPresentation = Tweens.Sequence().BindTo(this).OnComplete(() => OnUpgraded?.Invoke());
        var stages = new SequenceStageQueue();
        stages.AddStage(new CallbackSequenceStage(PresentLevel));
        stages.AddToSequence(levelPresentation);
    }

    public void OnAbilityUpgradeButtonPressed()
    {
        var (robot, standing) = (Robot, new RobotStanding(Robot));
        if (!IsOpen || !standing.OffersStar || Lacks(standing.StarPrice - standing.Cards, "robot.lack.cards")) return;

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

    void PresentLevel()
    {
        StatsView.UpdateStats(Robot);
        Stage.ShowRobotUpgrade();
        UpdateOffers();
    }

    /// <summary>If anything is missing, tells the player how much.</summary>
    static bool Lacks(long missing, string term)
    {
        if (missing <= 0) return false;
        GUIManager.ShowRefusal(Texts.Format(term, missing), LackMessageSeconds);
        return true;
    }
}
