using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>Announces the levels that the player has reached, and gives all their rewards with one button.</summary>
public sealed class ProfileIncresePopup : GUIPopup
{
    public SceneObject RewardRoot = null!;

    /// <summary>Carries a <see cref="UITrophyElementIncrease"/>.</summary>
    public Template RewardTemplate = null!;

    public Label? LevelText;
    public TranslatedText TitleText = null!, AboutText = null!, OnwardText = null!;

    List<int> displayedSteps = [];
    bool leadsToUpgrade;

    static TrophyManger Trophies => GetManager<TrophyManger>();

    public void RefreshRewards()
    {
        displayedSteps = Trophies.GetWaitingSteps();
        var cells = RewardRoot.KeepChildren<UITrophyElementIncrease>(displayedSteps.Count, RewardTemplate);
        foreach (var (step, cell) in displayedSteps.Zip(cells)) cell.Initialize(Trophies.GetSquadData()[step], step, LifeToken);
        LevelText?.Object.Active = displayedSteps.Count > 0;
        if (displayedSteps is [.., int highest]) LevelText?.Text = $"{highest + 1}";

        // The first level takes no trophies: it greets the player rather than praising them.
        if (displayedSteps is [0]) (TitleText.Term, AboutText.Term) = ("levelUp.welcome", "levelUp.welcome.about");

        // After a battle that opened no land, a stronger robot comes before another try.
        leadsToUpgrade = !NextStep.HasNewLand && NextStep.AdvisesUpgrade;
        if (leadsToUpgrade) OnwardText.Term = "levelUp.upgrade";
    }

    public void CollectAllDisplayedRewards()
    {
        // While it enters it cannot hide, and would stay open with nothing to give.
        if (IsHidden) return;
        if (displayedSteps.Count == 0) Log.Warning("No rewards to collect.");

        var road = GetModelController<PathToFameModelController>();
        List<(RobotNameType Robot, int Cards)> robots = [];
        foreach (int step in displayedSteps.Where(step => !road.IsPathToFameElementCollected(step)))
        {
            Grant(Trophies.GetSquadData()[step], robots);
            road.CollectPathToFameElement(step);
            Trophies.CollectReward();
        }
        Trophies.UpdateReceivedRewardCount();
        Hide();
        Welcome(robots);
    }

    /// <summary>Stands in for the lobby's next step, so that a new level costs no click on the way to the next battle.</summary>
    public void CollectAndGoOn()
    {
        if (IsHidden) return;
        CollectAllDisplayedRewards();
        if (Navigation.State != GameState.Lobby) return;
        if (leadsToUpgrade) Navigation.State = GameState.SelectVehicle;
        else GUIManager.ShowPopupOnce(PopupType.LandsPopup);
    }

    /// <summary>The rewards wait for the next time.</summary>
    public void ClosePopup() => Hide();

    protected override void OnStarted() => RefreshRewards();

    static void Grant(TrophyElement reward, List<(RobotNameType Robot, int Cards)> robots)
    {
        var (wallet, progress) = (GetModelController<CurrenciesModelController>(), GetManager<ProgressManager>());
        int count = reward.RewardCount;
        switch (reward.RewardType)
        {
            case TypeRewardTrophy.Coins: wallet.AddCoinsWithAnalyticsAccrualEvent(count, nameof(ProfileIncresePopup)); break;
            case TypeRewardTrophy.Gems: wallet.AddGemsWithAnalyticsAccrualEvent(count, nameof(ProfileIncresePopup)); break;
            case TypeRewardTrophy.BronzeChest: progress.AddChestFreeOpening(ChestType.Bronze, count); break;
            case TypeRewardTrophy.SilverChest: progress.AddChestFreeOpening(ChestType.Silver, count); break;
            case TypeRewardTrophy.GoldChest: progress.AddChestFreeOpening(ChestType.Gold, count); break;
            case TypeRewardTrophy.EpicChest: progress.AddChestFreeOpening(ChestType.Legendary, count); break;
            case TypeRewardTrophy.DailyChallenges: GUIManager.OfferPopup(PopupType.QuestPopup); break;
            case TypeRewardTrophy.None or TypeRewardTrophy.Roboto: break;
            default: robots.Add((TrophyManger.GetRobotNameFromRewardType(reward.RewardType), count)); break;
        }
    }

    // The chest screen presents one robot and adds its cards. All other cards are added here.
    static void Welcome(List<(RobotNameType Robot, int Cards)> robots)
    {
        bool presents = robots.Count > 0 && GUIManager.HasScreen(ScreenType.Chest);
        foreach (var (robot, _) in robots) GetModelController<RobotsModelController>().UnlockRobot(robot);
        foreach (var (robot, cards) in robots.SkipLast(presents ? 1 : 0)) GetManager<VehicleManager>().AddCards(robot, cards);
        if (!presents) return;

        (ProgressManager.TrophyRobotType, ProgressManager.RobotCardsCountInTrophy) = robots[^1];
        var origin = GetManager<DebugManager>();
        origin.IsRobotInTrophyRecieved = origin.IsSquadPopup = true;
        Navigation.State = GameState.Chest;
    }
}
