using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// All that opens by itself over the garage, in its order. Each is looked at once in a visit, when its moment comes, and some again when
/// there is news of them. What is due then waits until nothing else is open and those before it have had their turn. Of the pages of gifts
/// one greets a return from a battle or the start of the game, and the next return brings the next.
/// </summary>
sealed class LobbyGreetings(LobbyScreen lobby) : Script
{
    /// <summary>No offer opens by itself before so many lands are completed.</summary>
    internal const int LandsBeforeOffers = 3;

    /// <summary>Seconds after the lobby appears.</summary>
    const float GiftDelay = 0.1f, LevelDelay = 0.5f, OfferDelay = 1;

    readonly Greeting[] inOrder =
    [
        new(PopupType.ContinueGamePopup, delay: 0)
        {
            IsDue = InterruptedRun.CanContinue, Open = AskAboutInterruptedRun, IsGift = false,
        },

        new(PopupType.GiftPopup, GiftDelay) { IsDue = static () => UnseenPrizes.Any, Open = ShowUnseenPrizes },

        // No button leads to these gifts, so they come before all that has one.
        new(PopupType.SevenDaysDailyPopup, GiftDelay)
        {
            IsDue = static () => GetBool(SHOULD_SHOW_SEVENDAYS_DAILY_REWARD) && Week.ShouldShowSevenDaysDailyPopup,
            Seen = static () => SetBool(SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, false),
        },
        new(PopupType.RewardMonthPopup, GiftDelay)
        {
            IsDue = static () => GetBool(SHOULD_SHOW_DAILY_REWARD),
            Seen = static () => SetBool(SHOULD_SHOW_DAILY_REWARD, false),
            Open = OpenCalendar,
        },
        new(PopupType.ProfileIncreasePopup, LevelDelay)
        {
            IsDue = static () => GetManager<TrophyManager>().GetWaitingSteps().Count > 0, IsGift = false,
        },
        new(PopupType.GiftPopup, OfferDelay) { IsDue = static () => LevelCompensation.IsDue, Open = Compensate },

        // Either the beginner's pack, or the two after it.
        new(PopupType.FullscreenSpecialOfferPopup, OfferDelay)
        {
            IsDue = static () => AreOffersDue && BeginnerPack is not null,
            Seen = static () => Session.MarkOffersShown(),
            Open = static () => GUIManager.ShowPopupOnce<FullscreenSpecialOfferPopup>(
                PopupType.FullscreenSpecialOfferPopup, popup => popup.Initialize(BeginnerPack!)),
        },
        new(PopupType.NoAdsOfferPopup, OfferDelay)
        {
            IsDue = static () => AreOffersDue && AdErrand.Ads.HasAds() && AdErrand.Ads.ShouldShowNoAdsPopup(FarthestLand),
            Seen = static () => AdErrand.Ads.SetLastShownIslandIndex(FarthestLand),
            Clicks = true,
        },
        new(PopupType.ChainOfferPopup, OfferDelay)
        {
            IsDue = static () => AreOffersDue,
            Seen = static () => Session.MarkOffersShown(),
            Open = lobby.ShowChainSummary,
            Clicks = true,
        },

        // Whenever the player leaves a chain.
        new(PopupType.TreasureGemsOfferPopup, OfferDelay)
        {
            IsDue = static () => Offers.CanShowTreasurePopup && !Session.HasShownTreasureGemsPopupThisSession()
                && CompletedLands >= LandsBeforeOffers && LobbyScreen.HasWaitingTreasure,
            Seen = static () => Offers.CanShowTreasurePopup = false,
            Open = lobby.ShowTreasureGemsOffer,
            Clicks = true,
        },
    ];

    float seconds;

    /// <summary>How many have had their moment.</summary>
    int looked;

    static OffersManager Offers => GetManager<OffersManager>();
    static SevenDaysManager Week => GetManager<SevenDaysManager>();
    static ApplicationStateManager Session => GetManager<ApplicationStateManager>();
    static int CompletedLands => LandsManager.Model.CompletedCount;
    static int FarthestLand => LandsManager.Model.Progress.FindLastIndex(land => land.Completed);

    /// <summary>Who starts the game again on the same day has read them, and a gift of the seven days comes instead.</summary>
    static bool AreOffersDue => Session.IsFirstStartToday && Session.AreOffersDue && CompletedLands >= LandsBeforeOffers
        && !Week.ShouldShowSevenDaysDailyPopup;

    /// <summary>None once it is taken.</summary>
    static ShopOfferData? BeginnerPack
    {
        get
        {
            var pack = Offers.GetShopOffers().FirstOrDefault(offer => offer.ProductType == ProductType.BeginnerPack);
            return pack is null || OffersManager.Shop.IsOfferPurchased(pack.Id) ? null : pack;
        }
    }

    protected override void OnActivated()
    {
        var road = TrophyManager.Road;
        Listen(road.OnTrophyCountChanged, (int _) => LookAgain(PopupType.ProfileIncreasePopup));
        Listen(SevenDaysManager.OnSevenDaysTasksUpdated, () => LookAgain(PopupType.SevenDaysDailyPopup));
        Listen(OffersManager.OnCanShowTreasurePopup, () => LookAgain(PopupType.TreasureGemsOfferPopup));
        Listen(UnseenPrizes.Added, () => LookAgain(PopupType.GiftPopup));

        // A gift of the seven days greets again while it waits.
        SetBool(SHOULD_SHOW_SEVENDAYS_DAILY_REWARD, true);

        // The next battle would take the place of one that was left, so that question comes before anything can be pressed.
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        // Whoever leaves sooner has not been offered anything today.
        if (seconds < OfferDelay && seconds + dt >= OfferDelay) Session.NoteLobbyVisit();
        seconds += dt;
        for (; looked < inOrder.Length && inOrder[looked].Delay <= seconds; looked++) inOrder[looked].Waits = inOrder[looked].IsDue();
        GreetNext();
    }

    void LookAgain(PopupType popup)
    {
        int place = Array.FindIndex(inOrder, greeting => greeting.Popup == popup);
        if (place < looked) inOrder[place].Waits = true;
    }

    /// <summary>Nothing opens over a guide or what the player has opened or is just pressing, nor once he has left for elsewhere.</summary>
    void GreetNext()
    {
        if (GUIPopupManager.Instance is not { HasAnyPopup: false } popups
            || Navigation.State != GameState.Lobby || PlayerProgress.IsTutorial)
            return;

        if (ChooseNext() is not { } next || Objects.First<SpotTouchBlocker>() is not null) return;
        if (lobby.AllInChildren<Button>().Exists(button => button.IsPressed)) return;
        next.Waits = false;

        // It may have been taken meanwhile.
        if (!next.IsDue()) return;
        next.Seen();

        // With its template at hand it stands within this frame, and no press can come between.
        if (popups.PopupsContainer.TryGetReference(next.Popup, out var template)) AssetLoaderService.GetSceneObjectAsset(template);
        next.Open();
        if (!popups.HasAnyPopup) return;
        if (next.IsGift) Session.NoteGreeting(next.Popup);
        if (next.Clicks) UIEffectManager.PlayClickDefaultButtonEffects();
    }

    /// <summary>A page that greeted the last return, and was left with its gifts, comes again only when no other is due.</summary>
    Greeting? ChooseNext()
    {
        return Array.Find(inOrder, greeting => MayCome(greeting) && greeting.Popup != Session.LastGreeting)
            ?? (looked == inOrder.Length ? Array.Find(inOrder, MayCome) : null);

        static bool MayCome(Greeting greeting) => greeting.Waits && !(greeting.IsGift && Session.IsGreeted);
    }

    static void AskAboutInterruptedRun() => GUIManager.ShowPopupOnce<ContinueGamePopup>(PopupType.ContinueGamePopup,
        popup => popup.Initialize(CurrentRun.Record, ContinueRun, InterruptedRun.Leave));

    static void ContinueRun()
    {
        if (TryGetManager(out AnalyticsManager? analytics)) analytics.TrackEvent("GameContinued");
        InterruptedRun.Continue().Forget();
    }

    /// <summary>Only with a gift to take; who took it before the first turn of this launch is not greeted by the next day's.</summary>
    static void OpenCalendar()
    {
        if (MonthRewardManager.Calendar.HasGiftToday)
            GUIManager.ShowPopupOnce<RewardMonthPopup>(PopupType.RewardMonthPopup, popup => popup.IsGreeting = true);
    }

    static void ShowUnseenPrizes() => Show(UnseenPrizes.Take(), Theme.Gold, "reward.unclaimed");
    static void Compensate() => Show(LevelCompensation.Grant(), Theme.Sky, LevelCompensation.TitleTerm);

    static void Show(List<Prize> given, Colour light, string title)
    {
        if (given.Count > 0)
            GUIManager.ShowPopupOnce<GiftPopup>(PopupType.GiftPopup, popup => popup.Present(given, light: light, title: title));
    }

    sealed class Greeting(PopupType popup, float delay)
    {
        public PopupType Popup => popup;
        public float Delay => delay;
        public bool Waits { get; set; }
        public required Func<bool> IsDue { get; init; }

        /// <summary>Keeps it from coming again.</summary>
        public Action Seen { get; init; } = static () => { };

        public Action Open { get; init; } = () => GUIManager.ShowPopupOnce(popup);

        /// <summary>False for what comes at any return, whatever else does.</summary>
        public bool IsGift { get; init; } = true;

        /// <summary>It sounds as if the player had opened it.</summary>
        public bool Clicks { get; init; }
    }
}
