/*
 * Decides which offers open by themselves in the lobby, and when their buttons and marks show.
 * ShowOfferPopup tries the shop's pack, then the ad offer and the chain greeting;
 * CheckAndShowTreasureGemsPopup handles the treasure. The greeting and the treasure wait until
 * nothing is open. The Update methods work out the buttons afresh from the models, and
 * UpdateChainOfferButton also picks the robot that the greeting and the chain button use, so it
 * has to run before them.
 */
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

// The offers: those that open once per launch, and the buttons that come and go with them.
public sealed partial class LobbyScreen
{
    /// <summary>No offer opens by itself before so many lands are completed. The treasure's button comes one land later.</summary>
    const int LandsBeforeOffers = 3;

    public SceneObject AdsButton = null!, MegaChest = null!, TreasureGemsOfferButton = null!, CheinButton = null!;
    public NewItemsIndicator TreasureGemsAlarm = null!;
    public Image CheinButtonRobotImage = null!;

    RobotNameType chainRobotToShow;
    /// <summary>
    /// Lasts only as long as this screen. The stored key is written only on a press of the button,
    /// so a treasure popup that opened by itself counts as seen just here.
    /// </summary>
    bool hasSeenTreasure;

    static TreasureGemsModelController Treasure => GetModelController<TreasureGemsModelController>();

    /// <summary>
    /// With 4 lands completed, an uncollected treasure of location 4 waits, and one of location 5
    /// does not yet.
    /// </summary>
    static bool HasWaitingTreasure => GetManager<OffersManager>().GetTreasureGemsData()
        .Any(treasure => treasure.LocationNumber <= CompletedIslandsCount && !Treasure.IsLocationCollected(treasure.LocationNumber));

    public void AdsOfferButton() =>
        GUIManager.ShowPopupOnce<NoAdsOfferPopup>(PopupType.NoAdsOfferPopup, view => view.InitializeFromGame());

    public void OnChainOfferButtonPressed()
    {
        // The copy keeps the popup and LastShown on the same robot, even if an update changes the
        // field in between.
        var robot = chainRobotToShow;
        if (robot == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<SpecialOfferPopup>(PopupType.SpecialOfferPopup, view =>
        {
            view.InitializeOffer(robot, forceRequestedRobot: true);
            view.OnBeforeDelayedHide += _ => UpdateChainOfferButton();
        });
        DailyChainRobots.LastShown = robot;
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    public void OnTreasureGemsOfferButtonPressed()
    {
        CustomPlayerPrefs.SetBool(ApplicationStateManager.TreasureGemsAlarmShownKey, true, isSaveImmediately: true);
        ShowTreasureGemsOffer();
    }

    void ShowOfferPopup()
    {
        if (Progress.ShouldShowSevenDaysDailyPopup || CompletedIslandsCount < LandsBeforeOffers) return;
        // The order matters, since TryShowShopSpecialOffer opens its popup as it answers. It is
        // asked only when the session allows a chain offer, and its success ends the round.
        if (!Session.ShouldShowChainOfferPopup() || TryShowShopSpecialOffer()) return;

        CheckAndShowNoAdsPopup();
        // Waiting keeps the greeting from covering the ad offer that the line above may have
        // opened.
        if (!CurrentRun.IsTutorial) WhenNothingIsOpen(GreetWithChain);
    }

    void GreetWithChain()
    {
        // Checked when the greeting's turn comes, as the chain may have ended during the wait.
        if (chainRobotToShow == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<CheinOfferPopup>(PopupType.CheinOfferPopup, view => view.InitializeWithRobot(chainRobotToShow));
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    static bool TryShowShopSpecialOffer()
    {
        var pack = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(offer => offer.ProductType == ProductType.BeginnerPack);
        if (pack is null || GetModelController<ShopModelController>().IsOfferPurchased(pack.Id)) return false;
        GUIManager.ShowPopupOnce<FullscreenSpecialOfferPopup>(PopupType.FullscreenSpecialOfferPopup, view => view.Initialize(pack));
        return true;
    }

    static void CheckAndShowNoAdsPopup()
    {
        var ads = GetModelController<AdModelController>();
        // The index of the last completed land, even if there are gaps before it: lands 0, 1 and 3
        // give 3, and none gives -1.
        int farthest = GetModelController<LandsModelController>().GetLandsData().Lands.FindLastIndex(land => land.Completed);
        if (!ads.ShouldShowNoAdsPopup(farthest)) return;
        ads.SetLastShownIslandIndex(farthest);
        Navigation.Open(PopupType.NoAdsOfferPopup);
    }

    void CheckAndShowTreasureGemsPopup() => WhenNothingIsOpen(ShowTreasureIfDue);

    /// <summary>
    /// The conditions are tested once nothing is open, not when the popup was asked for.
    /// CanShowTreasurePopup is used up here, so the popup does not come again until it is set anew.
    /// </summary>
    void ShowTreasureIfDue()
    {
        if (!Progress.CanShowTreasurePopup || Session.HasShownTreasureGemsPopupThisSession()) return;
        if (CompletedIslandsCount < LandsBeforeOffers || !HasWaitingTreasure) return;
        Progress.CanShowTreasurePopup = false;
        ShowTreasureGemsOffer();
    }

    void ShowTreasureGemsOffer()
    {
        // Set before the update below, which reads it to quiet the mark.
        hasSeenTreasure = true;
        UpdateTreasureGemsOfferButton();
        GUIManager.ShowPopupOnce<GUIPopup>(PopupType.TreasureGemsOfferPopup, popup =>
        {
            Session.MarkTreasureGemsPopupShown();
            popup.OnBeforeDelayedHide += _ => UpdateTreasureGemsOfferButton();
        });
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    void UpdateTreasureGemsOfferButton()
    {
        // Popups call this as they close, which may be after the screen is gone.
        if (IsDestroyed) return;
        bool isSeen = hasSeenTreasure || CustomPlayerPrefs.GetBool(ApplicationStateManager.TreasureGemsAlarmShownKey);
        TreasureGemsOfferButton.Active = CompletedIslandsCount > LandsBeforeOffers && GetManager<OffersManager>().GetTreasureGemsData().Count > 0;
        // A waiting treasure keeps the mark on even after it was seen. Without one, the mark shows
        // only while the offer is neither purchased nor seen.
        TreasureGemsAlarm.SetText(HasWaitingTreasure || (!Treasure.IsOfferPurchased() && !isSeen));
    }

    void ListenToChains()
    {
        // Each Listen gets the way to subscribe and the way to unsubscribe. The events are static,
        // so a handler left behind would keep this screen alive.
        Listen<Action<RobotNameType>>(_ => UpdateChainOfferButton(),
            h => ProgressManager.OnRobotTimerExpired += h, h => ProgressManager.OnRobotTimerExpired -= h);
        Listen<Action>(UpdateChainOfferButton, h => SpecialOfferPopup.OnClosePopup += h, h => SpecialOfferPopup.OnClosePopup -= h);

        // A chain may also be finished on a page that the greeting opened.
        Listen<Action<int>>(_ => UpdateChainOfferButton(),
            h => UISpecialOfferElement.RewarReceived += h, h => UISpecialOfferElement.RewarReceived -= h);
    }

    void UpdateChainOfferButton()
    {
        if (IsDestroyed) return;
        // The robot shown so far is passed in, and the answer replaces it; None hides the button.
        chainRobotToShow = ChainOfferRobots.GetRobotForActiveChainOnLobby(chainRobotToShow);
        CheinButton.Active = chainRobotToShow != RobotNameType.None;
        if (CheinButton.Active)
            GetManager<VehicleManager>().GetRobotSpriteReference(chainRobotToShow).SetLoadedSprite(CheinButtonRobotImage, LifeToken);
    }

    void UpdateNoAdsUI()
    {
        // During the tutorial both buttons stay hidden, whatever the ad model says.
        bool hasAds = GetModelController<AdModelController>().HasAds() && !CurrentRun.IsTutorial;
        AdsButton.Active = hasAds;
        MegaChest.Active = hasAds;
    }
}
