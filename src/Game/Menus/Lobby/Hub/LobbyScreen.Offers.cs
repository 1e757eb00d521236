/*
 * Decides which offers open by themselves and which offer buttons are visible. The Update methods
 * read the profile and the managers and set the buttons, and they run again when an offer's popup
 * hides, since its state may have changed. UpdateChainOfferButton also chooses the robot that the
 * chain button and the automatic chain popup use, so it has to run before either. Most paths ask
 * HasPopup first, so that an offer without a popup is neither shown nor recorded as shown.
 */
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

// The offers: those that open once per launch, and the buttons that come and go with them.
public sealed partial class LobbyScreen
{
    /// <summary>No offer opens by itself before so many lands are completed. The treasure's button comes one land later.</summary>
    const int LandsBeforeOffers = 3;

    public SceneObject AdsButton = null!, MegaChest = null!, TreasureGemsOfferButton = null!, CheinButton = null!;
    public NewItemsIndicator TreasureGemsAlarm = null!;
    public Image CheinButtonRobotImage = null!;

    /// <summary>
    /// Written only by UpdateChainOfferButton; None means that no chain is on offer.
    /// </summary>
    RobotNameType chainRobotToShow;
    /// <summary>
    /// Lasts as long as this screen object, whereas the saved key, set only by pressing the button,
    /// outlives it.
    /// </summary>
    bool hasSeenTreasure;

    static TreasureGemsModelController Treasure => GetModelController<TreasureGemsModelController>();

    /// <summary>
    /// A treasure waits once its land number is reached and it is not collected: with 4 lands
    /// completed, numbers up to 4 count and 5 does not.
    /// </summary>
    static bool HasWaitingTreasure => GetManager<OffersManager>().GetTreasureGemsData()
        .Any(treasure => treasure.LocationNumber <= CompletedIslandsCount && !Treasure.IsLocationCollected(treasure.LocationNumber));

    public void AdsOfferButton() =>
        GUIManager.ShowPopupOnce<INoAdsOfferView>(PopupType.NoAdsOfferPopup, view => view.InitializeFromGame());

    public void OnChainOfferButtonPressed()
    {
        // Taken once, so that the popup and the saved key name the same robot even if the field
        // changes in between.
        var robot = chainRobotToShow;
        if (robot == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<ISpecialOfferView>(PopupType.SpecialOfferPopup, view =>
        {
            var left = GetModelController<RobotOffersModelController>().GetGlobalRemainingTime();
            view.InitializeOffer(GetManager<VehicleManager>().GetRarity(robot), robot, left, force: true);
            view.OnBeforeDelayedHide += _ => UpdateChainOfferButton();
        });
        CustomPlayerPrefs.SetString(ChainOfferRobots.LastShownKey, $"{robot}", isSaveImmediately: true);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    public void OnTreasureGemsOfferButtonPressed()
    {
        CustomPlayerPrefs.SetBool(ApplicationStateManager.TreasureGemsAlarmShownKey, true, isSaveImmediately: true);
        ShowTreasureGemsOffer();
    }

    /// <summary>
    /// The session's check holds back every offer here, not just the chain. A shop pack that opens
    /// ends the call; the no-ads popup does not, so a chain popup can follow it in the same call.
    /// The tutorial stops only the chain.
    /// </summary>
    void ShowOfferPopup()
    {
        if (Progress.ShouldShowSevenDaysDailyPopup || CompletedIslandsCount < LandsBeforeOffers) return;
        if (!Session.ShouldShowChainOfferPopup() || TryShowShopSpecialOffer()) return;

        CheckAndShowNoAdsPopup();
        if (CurrentRun.IsTutorial || chainRobotToShow == RobotNameType.None || !GUIManager.HasPopup(PopupType.CheinOfferPopup)) return;
        GUIManager.ShowPopupOnce<IChainOfferView>(PopupType.CheinOfferPopup, view => view.InitializeWithRobot(chainRobotToShow));
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    /// <summary>
    /// True only when the popup was requested. A pack that is missing or already bought, or a
    /// missing popup, gives false and lets the caller go on to the next offers.
    /// </summary>
    static bool TryShowShopSpecialOffer()
    {
        var pack = GetManager<OffersManager>().GetShopOffers().FirstOrDefault(offer => offer.ProductType == ProductType.BeginnerPack);
        if (pack is null || GetModelController<ShopModelController>().IsOfferPurchased(pack.Id)) return false;
        if (!GUIManager.HasPopup(PopupType.FullscreenSpecialOfferPopup)) return false;
        GUIManager.ShowPopupOnce<IShopOfferView>(PopupType.FullscreenSpecialOfferPopup, view => view.Initialize(pack));
        return true;
    }

    static void CheckAndShowNoAdsPopup()
    {
        var ads = GetModelController<AdModelController>();
        // A position in the list, not a count: with lands 0, 1 and 3 completed it is 3, and with
        // none it is -1.
        int farthest = GetModelController<LandsModelController>().GetLandsData().Lands.FindLastIndex(land => land.Completed);
        if (!GUIManager.HasPopup(PopupType.NoAdsOfferPopup) || !ads.ShouldShowNoAdsPopup(farthest)) return;
        ads.SetLastShownIslandIndex(farthest);
        Navigation.Open(PopupType.NoAdsOfferPopup);
    }

    void CheckAndShowTreasureGemsPopup()
    {
        if (!Progress.CanShowTreasurePopup || Session.HasShownTreasureGemsPopupThisSession()) return;
        if (CompletedIslandsCount < LandsBeforeOffers || !HasWaitingTreasure) return;
        if (!GUIManager.HasPopup(PopupType.TreasureGemsOfferPopup)) return;
        // Cleared only after all the checks have passed, so a refused call leaves the chance for a
        // later one.
        Progress.CanShowTreasurePopup = false;
        ShowTreasureGemsOffer();
    }

    void ShowTreasureGemsOffer()
    {
        // Set before the button is updated, because the alarm reads it; the other way round the
        // mark would stay lit until the next update.
        hasSeenTreasure = true;
        UpdateTreasureGemsOfferButton();
        GUIManager.ShowPopupOnce<GUIPopup>(PopupType.TreasureGemsOfferPopup, popup =>
        {
            // Marked from the popup's own callback, and for a press of the button too, so the
            // automatic popup then stays away for the session.
            Session.MarkTreasureGemsPopupShown();
            popup.OnBeforeDelayedHide += _ => UpdateTreasureGemsOfferButton();
        });
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    void UpdateTreasureGemsOfferButton()
    {
        // The popup's hide callback can arrive after the screen is gone, when its objects must not
        // be touched.
        if (IsDestroyed) return;
        bool isSeen = hasSeenTreasure || CustomPlayerPrefs.GetBool(ApplicationStateManager.TreasureGemsAlarmShownKey);
        // Strictly more than the limit: hidden at 3 completed lands, possible from 4.
        TreasureGemsOfferButton.Active = GUIManager.HasPopup(PopupType.TreasureGemsOfferPopup)
            && CompletedIslandsCount > LandsBeforeOffers && GetManager<OffersManager>().GetTreasureGemsData().Count > 0;
        // A treasure waiting to be collected lights the alarm even after the offer was seen.
        // Otherwise it is lit only while the offer is both unbought and unseen.
        TreasureGemsAlarm.SetText(HasWaitingTreasure || (!Treasure.IsOfferPurchased() && !isSeen));
    }

    void UpdateChainOfferButton()
    {
        if (IsDestroyed) return;
        chainRobotToShow = ChainOfferRobots.GetRobotForActiveChainOnLobby();
        // Tests the popup that the button opens, which is a different one from the chain popup
        // that ShowOfferPopup opens by itself.
        CheinButton.Active = chainRobotToShow != RobotNameType.None && GUIManager.HasPopup(PopupType.SpecialOfferPopup);
        if (CheinButton.Active)
            GetManager<VehicleManager>().GetRobotSpriteReference(chainRobotToShow).SetLoadedSprite(CheinButtonRobotImage, LifeToken);
    }

    /// <summary>
    /// Both buttons go when ads are off or a tutorial runs; beyond that, each depends on its own
    /// popup.
    /// </summary>
    void UpdateNoAdsUI()
    {
        bool hasAds = GetModelController<AdModelController>().HasAds() && !CurrentRun.IsTutorial;
        AdsButton.Active = hasAds && GUIManager.HasPopup(PopupType.NoAdsOfferPopup);
        MegaChest.Active = hasAds && GUIManager.HasPopup(PopupType.AdsCheinForChestPopup);
    }
}
