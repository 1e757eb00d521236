using static Game.ServiceLocator;

namespace Screens;

// The popups that open by themselves when the lobby appears.
public sealed partial class LobbyScreen
{
    internal SceneObject SevenDaysButton = null!;

    static bool HasUncollectedTrophyRewards => GetManager<TrophyManger>().GetWaitingSteps().Count > 0;

    void CheckAndShowTrophyRewardsPopup()
    {
        if (!HasUncollectedTrophyRewards || CurrentRun.IsTutorial || Navigation.State != GameState.Lobby) return;

        // It may have been taken on the trophy road meanwhile.
        if (GUIPopupManager.Instance is { HasAnyPopup: true }) WhenNothingIsOpen(CheckAndShowTrophyRewardsPopup);
        else GUIManager.ShowPopupOnce(PopupType.ProfileIncreasePopup);
    }

    /// <summary>
    /// What opens by itself waits its turn, and does not cover what the player is doing. It may wait in vain, when that leads out of the
    /// lobby; so whatever must not be lost stays due until it opens.
    /// </summary>
    void WhenNothingIsOpen(Action open) => After(Wait.Until(static () => GUIPopupManager.Instance is { HasAnyPopup: false }), open);

    void StartShowPopups()
    {
        if (LevelCompensation.GrantIfDue() is [_, ..] rewards)
            GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(PopupType.AutoModeRewardPopup, popup =>
            {
                popup.Present(rewards, light: Theme.Sky, title: LevelCompensation.TitleTerm);
                popup.OnBeforeDelayedHide += _ => ShowOfferPopup();
            }, otherwise: ShowOfferPopup);
        else ShowOfferPopup();
    }

    /// <summary>Nothing else can be pressed before: the next battle would take the place of the one that was left.</summary>
    async Task AskAboutInterruptedRun()
    {
        var buttons = Object.GetOrAdd<UiGroup>();
        buttons.Interactable = false;
        try
        {
            if (await GUIManager.ShowPopup(PopupType.ContinueGamePopup) is ContinueGamePopup popup)
                popup.Initialize(CurrentRun.Record, ContinueRun, AbandonRun);
            else if (!IsDestroyed) Log.Error("[LobbyScreen] Failed to create ContinueGamePopup! Popup is null.");
        }
        finally
        {
            buttons.Interactable = true;
        }
    }

    static void ContinueRun()
    {
        if (TryGetManager(out AnalyticsManager? analytics)) analytics.TrackEvent("GameContinued");
        InterruptedRun.Continue().Forget();
    }

    void AbandonRun()
    {
        ProgressManager.FinishBattle(isWin: false, xpLevel: -1);
        CurrentRun.Controller.ClearLevelData();
        if (IsRunning) StartShowPopups();
    }

    void UpdateMonthReward(bool canCollect)
    {
        if (CurrentRun.IsTutorial) return;
        Badges.MonthRewardIndicator.SetText(canCollect);
        if (!canCollect) CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD, false);
        else if (CustomPlayerPrefs.GetBool(GamePrefs.SHOULD_SHOW_DAILY_REWARD))
            WhenNothingIsOpen(() => ShowIfDue<RewardMonthPopup>(
                GamePrefs.SHOULD_SHOW_DAILY_REWARD, PopupType.RewardMonthPopup, calendar => calendar.IsGreeting = true));
    }

    /// <summary>Once, however often it was reported.</summary>
    static bool ShowIfDue<T>(string preference, PopupType popup, Action<T>? prepare = null) where T : GUIPopup
    {
        if (!CustomPlayerPrefs.GetBool(preference)) return false;
        CustomPlayerPrefs.SetBool(preference, false);
        GUIManager.ShowPopupOnce<T>(popup, shown => prepare?.Invoke(shown));
        return true;
    }

    void OnSevenDaysTasksUpdated()
    {
        UpdateSevenDaysButton();
        Progress.UpdateSevenDaysDailyPopupStatus();
    }

    void UpdateSevenDaysButton()
    {
        bool isAvailable = SevenDaysManager.Model.IsAvailable();
        SevenDaysButton.Active = isAvailable;
        if (isAvailable && !Session.HasShownSevenDaysPopupThisSession())
            CustomPlayerPrefs.SetBool(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, true);
    }

    void UpdateSevenDaysDailyPopup(bool shouldShow)
    {
        bool isWanted = CustomPlayerPrefs.GetBool(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD);
        if (CurrentRun.IsTutorial || !isWanted || !shouldShow || Session.HasShownSevenDaysPopupThisSession()) return;
        WhenNothingIsOpen(() =>
        {
            if (ShowIfDue<SevenDaysDailyPopup>(GamePrefs.SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, PopupType.SevenDaysDailyPopup))
                Session.MarkSevenDaysPopupShown();
        });
    }
}
