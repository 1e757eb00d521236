using System.Collections;
using ZElvoGames.Services.Updates;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The screen over the garage, from which everything else is reached. This part shows it and follows the profile;
/// the others hold its buttons, the popups that greet the player, and its offers.
/// </summary>
public sealed partial class LobbyScreen : GUIScreen
{
    /// <summary>Seconds after it appears: until a new level is announced, and until the other popups come.</summary>
    const float LevelUpDelay = 0.5f, EntryDelay = 1;

    /// <summary>Where the camera puts the robot, from the top left of the window.</summary>
    public float ScreenX = 0.5f, ScreenY = 0.65f;

    public LobbyBadges Badges = null!;

    static ProgressManager Progress => GetManager<ProgressManager>();
    static ApplicationStateManager Session => GetManager<ApplicationStateManager>();
    static int CompletedIslandsCount => GetModelController<LandsModelController>().CompletedCount;

    protected override void OnActivated()
    {
        if (TryGetManager(out ApplicationVersionUpdateManager? updates)) updates.RequestUpdate();
        Subscribe();
        GetModelController<RobotsModelController>().UnlockRobot(RobotNameType.Rocky);
        UpdateChainOfferButton();
        UpdateTreasureGemsOfferButton();
        UpdateNoAdsUI();
        Session.MarkSevenDaysPopupShown(isShown: false);
        UpdateSevenDaysButton();

        if (InterruptedRun.CanContinue()) AskAboutInterruptedRun().Forget();
        else After(Wait.Seconds(EntryDelay), StartShowPopups);
        After(Wait.Seconds(LevelUpDelay), CheckAndShowTrophyRewardsPopup);
        After(Wait.EndOfFrame, OnSevenDaysTasksUpdated);
        GetModelController<MonthRewardsModelController>().UpdateRewardStatus();
        GetManager<TrophyManger>().UpdateReceivedRewardCount();
        GetManager<IslandPassManager>().UpdateReceivedRewardCount();
    }

    protected override void OnStarted() => GetManager<GarageManager>().SetCameraScreen(ScreenX, ScreenY, Vector3.Zero);

    protected override void OnDeactivated() => StopAll();

    void Subscribe()
    {
        var (road, ads) = (GetModelController<PathToFameModelController>(), GetModelController<AdModelController>());
        var (calendar, pass, progress) = (GetModelController<MonthRewardsModelController>(), GetManager<IslandPassManager>(), Progress);
        Listen<Action<int>>(_ => CheckAndShowTrophyRewardsPopup(),
            h => road.OnTrophyCountChanged += h, h => road.OnTrophyCountChanged -= h);
        Listen<Action>(UpdateNoAdsUI, h => ads.OnNoAdsStateChanged += h, h => ads.OnNoAdsStateChanged -= h);
        Listen<Action<bool>>(UpdateMonthReward, h => calendar.OnRewardStatusUpdated += h, h => calendar.OnRewardStatusUpdated -= h);
        Listen<Action<int>>(count => Badges.IslandPassIndicator.SetText(count > 0),
            h => pass.OnRemainingRewardAmountChanged += h, h => pass.OnRemainingRewardAmountChanged -= h);
        Listen<Action<bool>>(UpdateSevenDaysDailyPopup,
            h => progress.OnSevenDaysDailyPopupStatusUpdated += h, h => progress.OnSevenDaysDailyPopupStatusUpdated -= h);
        Listen<Action>(OnSevenDaysTasksUpdated,
            h => SevenDaysManager.OnSevenDaysTasksUpdated += h, h => SevenDaysManager.OnSevenDaysTasksUpdated -= h);
        Listen<Action>(UpdateSevenDaysButton,
            h => SevenDaysManager.OnAllDaysCompleted += h, h => SevenDaysManager.OnAllDaysCompleted -= h);
        Listen<Action>(CheckAndShowTreasureGemsPopup,
            h => ProgressManager.OnCanShowTreasurePopup += h, h => ProgressManager.OnCanShowTreasurePopup -= h);
        ListenToChains();
    }

    // The screen outlasts its state while it fades and while a battle loads; nothing may open over what comes next.
    void After(Wait wait, Action step)
    {
        Run(Steps());

        IEnumerator Steps()
        {
            yield return wait;
            if (Navigation.State == GameState.Lobby) step();
        }
    }
}
