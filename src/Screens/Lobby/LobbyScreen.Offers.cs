/*
 * Keeps the lobby's offer buttons in step with what is on offer, and opens the popups behind them.
 * OfferButtons builds the group at the top right and fills the button fields, so it must run
 * before the Update methods, which switch those buttons on and off. They run when the lobby is
 * activated, after events it listens to and as some of the popups close. The chain offer turns on
 * chainRobotToShow, which UpdateChainOfferButton chooses and the presses read.
 */
using static Game.ServiceLocator;

namespace Screens;

// The offers, whose buttons come and go with them.
public sealed partial class LobbyScreen
{
    internal SceneObject ChainButton = null!;

    SceneObject adsButton = null!, megaChest = null!, treasureGemsOfferButton = null!;
    NewItemsIndicator treasureGemsAlarm = null!;
    Image chainButtonRobotImage = null!;
    /// <summary>
    /// None stands for no chain to offer, and then its button is hidden.
    /// </summary>
    RobotNameType chainRobotToShow;
    /// <summary>
    /// Lasts as long as this screen object, and is not set back to false.
    /// </summary>
    bool hasSeenTreasure;

    static TreasureGemsModelController Treasure => OffersManager.Treasure;

    static bool IsMegaChestFull => OffersManager.MegaChest.IsFull;

    /// <summary>
    /// With three islands completed, uncollected treasures numbered up to 3 count, and number 4
    /// does not yet.
    /// </summary>
    internal static bool HasWaitingTreasure => GetManager<OffersManager>().GetTreasureGemsData()
        .Any(treasure => treasure.LocationNumber <= CompletedIslandsCount && !Treasure.IsLocationCollected(treasure.LocationNumber));

    internal void ShowChainSummary()
    {
        if (chainRobotToShow == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<ChainOfferPopup>(PopupType.ChainOfferPopup, view => view.InitializeWithRobot(chainRobotToShow));
    }

    internal void ShowTreasureGemsOffer()
    {
        // Set before the update, which reads it to put out the alarm. A treasure that waits to be
        // collected keeps the alarm lit all the same.
        hasSeenTreasure = true;
        UpdateTreasureGemsOfferButton();
        GUIManager.ShowPopupOnce<GUIPopup>(PopupType.TreasureGemsOfferPopup, popup =>
        {
            GetManager<ApplicationStateManager>().MarkTreasureGemsPopupShown();
            // What was bought or collected in the popup can change the alarm, so it is worked out
            // again on closing.
            popup.OnBeforeDelayedHide.Add(_ => UpdateTreasureGemsOfferButton());
        });
    }

    /// <summary>What there is to take.</summary>
    SceneObject OfferButtons() => SideButtons(Alignment.TopRight, -Theme.Margin, OffersRoom,
        SideButton("calendar", "calendar", Gifts, it => it.OnRewardsButtonPressed()).Marked(ShowCalendar),
        SideButton("piggy", "piggy", Gifts, it => it.OnPiggyBankButtonPressed()).Marked(mark => mark.SetText(PiggyBank.ReadyCount)),
        SideButton("megaChest", "chest", Gifts, it => it.OnAdsChainClicked())
            .Marked(mark => Show(mark, OffersManager.MegaChestAlarm || IsMegaChestFull, IsMegaChestFull)).As(out megaChest),
        SideButton("ads", "no-ads", Gifts, it => it.AdsOfferButton()).As(out adsButton),
        SideButton("treasure", "gem-crate", Gifts, it => it.OnTreasureGemsOfferButtonPressed())
            .As(out treasureGemsOfferButton).Having(out treasureGemsAlarm),

        // It is only there while something waits.
        SideButton("offer", "robot", Gifts, it => it.OnChainOfferButtonPressed()).Marked(mark => mark.SetText(true))
            .As(out ChainButton).Having(out chainButtonRobotImage, "Icon"));

    /// <summary>Once today's gift is taken, the caption says when to come back for the next.</summary>
    static void ShowCalendar(NewItemsIndicator mark)
    {
        bool hasGift = MonthRewardManager.Calendar.HasGiftToday;
        mark.SetText(hasGift && !PlayerProgress.IsTutorial);
        // Rounded to whole hours but never below 1: with 20 minutes left the caption says 1, not
        // 0.
        int hours = Math.Max(1, Maths.RoundToInt((float)(UpdateMissionType.Day.GetEndTime() - Clock.Utc).TotalHours));
        var caption = mark.InParents<Button>()!.InChildren<Label>()!;
        caption.Text = hasGift ? Texts.Translate("lobby.calendar") : Texts.Format("lobby.nextGift", hours);
        // Comes after SetText, because the badge's Lighting also writes this colour when it goes
        // on or off.
        caption.Colour = hasGift ? Colour.White : Theme.Sky;
    }

    void AdsOfferButton() =>
        GUIManager.ShowPopupOnce<NoAdsOfferPopup>(PopupType.NoAdsOfferPopup, view => view.InitializeFromGame());

    void OnChainOfferButtonPressed()
    {
        // A copy, so that the popup and LastShown get the same robot even if an update changes the
        // field in between.
        var robot = chainRobotToShow;
        if (robot == RobotNameType.None) return;
        GUIManager.ShowPopupOnce<SpecialOfferPopup>(PopupType.SpecialOfferPopup, view =>
        {
            view.InitializeOffer(robot, forceRequestedRobot: true);
            view.OnBeforeDelayedHide.Add(_ => UpdateChainOfferButton());
        });
        DailyChainRobots.LastShown = robot;
    }

    void OnTreasureGemsOfferButtonPressed()
    {
        // Kept in the preferences, so the offer still counts as seen when a new lobby starts with
        // hasSeenTreasure false.
        CustomPlayerPrefs.SetBool(ApplicationStateManager.TreasureGemsAlarmShownKey, true, isSaveImmediately: true);
        ShowTreasureGemsOffer();
    }

    void UpdateTreasureGemsOfferButton()
    {
        // A popup may close after the lobby is gone, and its buttons with it.
        if (IsDestroyed) return;
        bool isSeen = hasSeenTreasure || CustomPlayerPrefs.GetBool(ApplicationStateManager.TreasureGemsAlarmShownKey);
        // Exactly LandsBeforeOffers completed islands are not enough; it takes one more.
        treasureGemsOfferButton.Active = CompletedIslandsCount > LobbyGreetings.LandsBeforeOffers
            && GetManager<OffersManager>().GetTreasureGemsData().Count > 0;
        // Lit by a treasure to collect, seen or not; otherwise only while the offer is neither
        // purchased nor seen.
        treasureGemsAlarm.SetText(HasWaitingTreasure || (!Treasure.IsOfferPurchased() && !isSeen));
    }

    void ListenToChains()
    {
        // Whichever robot's time ran out, the choice is made afresh, so the argument is not
        // needed.
        Listen(OffersManager.OnRobotTimerExpired, (RobotNameType _) => UpdateChainOfferButton());
        Listen(SpecialOfferPopup.OnClosePopup, UpdateChainOfferButton);

        // A chain may also be finished on a page that the greeting opened.
        Listen(UISpecialOfferElement.RewardReceived, _ => UpdateChainOfferButton());
    }

    void UpdateChainOfferButton()
    {
        if (IsDestroyed) return;
        // The present robot goes in and the answer replaces it, so the picture below must be
        // loaded after this.
        chainRobotToShow = ChainOfferRobots.GetRobotForActiveChainOnLobby(chainRobotToShow);
        ChainButton.Active = chainRobotToShow != RobotNameType.None;
        if (ChainButton.Active)
            GetManager<VehicleManager>().GetRobotSpriteReference(chainRobotToShow).SetLoadedSprite(chainButtonRobotImage, LifeToken);
    }

    void UpdateNoAdsUI()
    {
        // The chest is opened through ads, so it goes together with the offer to remove them.
        bool hasAds = AdErrand.Ads.HasAds() && !PlayerProgress.IsTutorial;
        adsButton.Active = hasAds;
        megaChest.Active = hasAds;
    }
}
