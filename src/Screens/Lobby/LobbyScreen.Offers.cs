using static Game.ServiceLocator;

namespace Screens;

// The offers: those that open once per launch, and the buttons that come and go with them.
public sealed partial class LobbyScreen
{
    /// <summary>No offer opens by itself before so many lands are completed. The treasure's button comes one land later.</summary>
    const int LandsBeforeOffers = 3;

    /// <summary>Lands after which a player is no beginner: the beginner's pack then waits in the shop.</summary>
    const int LandsOfBeginner = 4;

    internal SceneObject CheinButton = null!;

    SceneObject adsButton = null!, megaChest = null!, treasureGemsOfferButton = null!;
    NewItemsIndicator treasureGemsAlarm = null!;
    Image cheinButtonRobotImage = null!;
    RobotNameType chainRobotToShow;
    bool hasSeenTreasure;

    static TreasureGemsModelController Treasure => OffersManager.Treasure;

    static bool HasWaitingTreasure => GetManager<OffersManager>().GetTreasureGemsData()
        .Any(treasure => treasure.LocationNumber <= CompletedIslandsCount && !Treasure.IsLocationCollected(treasure.LocationNumber));

    SceneObject OfferButtons() => SideButtons(Alignment.TopRight, -Theme.Margin, OffersRoom,
        AlwaysLit(SideButton("offer", "robot", Theme.Purple, it => it.OnChainOfferButtonPressed(), out _))
            .As(out CheinButton).Having(out cheinButtonRobotImage, "Icon"),
        SideButton("megaChest", "chest", Theme.Purple, it => it.OnAdsCheinClicked(), out Badges.MegachestAlarm).As(out megaChest),
        SideButton("piggy", "piggy", Theme.Red, it => it.OnPiggyBankButtonPressed(), out Badges.PiggyBankAlarm),
        SideButton("treasure", "gem-crate", Theme.Cyan, it => it.OnTreasureGemsOfferButtonPressed(), out treasureGemsAlarm)
            .As(out treasureGemsOfferButton),
        SideButton("lottery", "target", Theme.Red, it => it.OnLotteryButtonPressed(), out _),
        SideButton("ads", "no-ads", Theme.Purple, it => it.AdsOfferButton(), out _).As(out adsButton));

    void AdsOfferButton() =>
        GUIManager.ShowPopupOnce<NoAdsOfferPopup>(PopupType.NoAdsOfferPopup, view => view.InitializeFromGame());

    void OnChainOfferButtonPressed()
    {
        var robot = chainRobotToShow;
        if (robot == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<SpecialOfferPopup>(PopupType.SpecialOfferPopup, view =>
        {
            view.InitializeOffer(robot, forceRequestedRobot: true);
            view.OnBeforeDelayedHide += _ => UpdateChainOfferButton();
        });
        DailyChainRobots.LastShown = robot;
    }

    void OnTreasureGemsOfferButtonPressed()
    {
        CustomPlayerPrefs.SetBool(ApplicationStateManager.TreasureGemsAlarmShownKey, true, isSaveImmediately: true);
        ShowTreasureGemsOffer();
    }

    void ShowOfferPopup()
    {
        // Who starts the game again on the same day has read them.
        if (CurrentRun.IsTutorial || !Session.IsFirstStartToday) return;
        if (Progress.ShouldShowSevenDaysDailyPopup || CompletedIslandsCount < LandsBeforeOffers) return;
        if (!Session.ShouldShowChainOfferPopup() || TryShowShopSpecialOffer()) return;

        CheckAndShowNoAdsPopup();
        WhenNothingIsOpen(GreetWithChain);
    }

    void GreetWithChain()
    {
        if (chainRobotToShow == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<CheinOfferPopup>(PopupType.CheinOfferPopup, view => view.InitializeWithRobot(chainRobotToShow));
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    static bool TryShowShopSpecialOffer()
    {
        if (CompletedIslandsCount > LandsOfBeginner) return false;
        var pack = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(offer => offer.ProductType == ProductType.BeginnerPack);
        if (pack is null || OffersManager.Shop.IsOfferPurchased(pack.Id)) return false;
        GUIManager.ShowPopupOnce<FullscreenSpecialOfferPopup>(PopupType.FullscreenSpecialOfferPopup, view => view.Initialize(pack));
        return true;
    }

    static void CheckAndShowNoAdsPopup()
    {
        var ads = AdErrand.Ads;
        int farthest = LandsManager.Model.GetLandsData().Lands.FindLastIndex(land => land.Completed);
        if (!ads.ShouldShowNoAdsPopup(farthest)) return;
        ads.SetLastShownIslandIndex(farthest);
        GUIManager.ShowPopupOnce(PopupType.NoAdsOfferPopup);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    void CheckAndShowTreasureGemsPopup() => WhenNothingIsOpen(ShowTreasureIfDue);

    void ShowTreasureIfDue()
    {
        if (!Progress.CanShowTreasurePopup || Session.HasShownTreasureGemsPopupThisSession()) return;
        if (CompletedIslandsCount < LandsBeforeOffers || !HasWaitingTreasure) return;
        Progress.CanShowTreasurePopup = false;
        ShowTreasureGemsOffer();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    void ShowTreasureGemsOffer()
    {
        hasSeenTreasure = true;
        UpdateTreasureGemsOfferButton();
        GUIManager.ShowPopupOnce<GUIPopup>(PopupType.TreasureGemsOfferPopup, popup =>
        {
            Session.MarkTreasureGemsPopupShown();
            popup.OnBeforeDelayedHide += _ => UpdateTreasureGemsOfferButton();
        });
    }

    void UpdateTreasureGemsOfferButton()
    {
        if (IsDestroyed) return;
        bool isSeen = hasSeenTreasure || CustomPlayerPrefs.GetBool(ApplicationStateManager.TreasureGemsAlarmShownKey);
        treasureGemsOfferButton.Active = CompletedIslandsCount > LandsBeforeOffers
            && GetManager<OffersManager>().GetTreasureGemsData().Count > 0;
        treasureGemsAlarm.SetText(HasWaitingTreasure || (!Treasure.IsOfferPurchased() && !isSeen));
    }

    void ListenToChains()
    {
        Listen((RobotNameType _) => UpdateChainOfferButton(),
            h => ProgressManager.OnRobotTimerExpired += h, h => ProgressManager.OnRobotTimerExpired -= h);
        Listen(SpecialOfferPopup.OnClosePopup, UpdateChainOfferButton);

        // A chain may also be finished on a page that the greeting opened.
        Listen(UISpecialOfferElement.RewarReceived, _ => UpdateChainOfferButton());
    }

    void UpdateChainOfferButton()
    {
        if (IsDestroyed) return;
        chainRobotToShow = ChainOfferRobots.GetRobotForActiveChainOnLobby(chainRobotToShow);
        CheinButton.Active = chainRobotToShow != RobotNameType.None;
        if (CheinButton.Active)
            GetManager<VehicleManager>().GetRobotSpriteReference(chainRobotToShow).SetLoadedSprite(cheinButtonRobotImage, LifeToken);
    }

    void UpdateNoAdsUI()
    {
        bool hasAds = AdErrand.Ads.HasAds() && !CurrentRun.IsTutorial;
        adsButton.Active = hasAds;
        megaChest.Active = hasAds;
    }
}
