using ActionKit;

namespace Game;

/// <summary>
/// Offers a few boosters at the start of a battle on a later land. The robot gets the one that is picked, for an advertisement;
/// that of a resumed battle gets back those that it had, or the offer if that was still open.
/// </summary>
public sealed class BoosterController : Script, IBattleParticipant, IBusListener<LevelEvent>
{
    /// <summary>Real seconds from the robot's arrival to the offer.</summary>
    const float OfferDelay = 1.5f;

    /// <summary>Counted from 0.</summary>
    const int FirstLandWithBoosters = 2;

    /// <summary>Cards in an offer.</summary>
    const int BoosterCount = 3;

    public GameplayStatesManager GameplayStatesManager = null!;
    public LevelSaver LevelSaver = null!;
    public BoostersConfig BoosterConfig = new();

    /// <summary>In a day.</summary>
    public int TotalAvailableBoosters = 3;

    /// <summary>Never offered.</summary>
    public List<string> ExcludeBoosterIds = [];

    Character? character;
    IBoosterChoice? view;
    bool isResumed;

    /// <summary>The ids of the boosters of this battle, in their order.</summary>
    public List<string> AppliedBoosters { get; private set; } = [];

    /// <summary>The ids of those on offer, until the player has picked or declined; empty while they are not drawn yet.</summary>
    public List<string>? Offered { get; set; }

    /// <summary>Today.</summary>
    public static int BoostersClaimed
    {
        get => CustomPlayerPrefs.GetInt(GamePrefs.BOOSTERS_CLAIMED);
        private set => CustomPlayerPrefs.SetInt(GamePrefs.BOOSTERS_CLAIMED, value, isSaveImmediately: true);
    }

    static DateTime LastBoosterUpdate
    {
        get => CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_BOOSTER_UPDATED);
        set => CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_BOOSTER_UPDATED, value, isSaveImmediately: true);
    }

    static int LandIndex => ServiceLocator.GetManager<LandsManager>().GetLastLoadedLandIndex();

    static bool PrefersRewarded =>
        ServiceLocator.GetManager<AnalyticsManager>().GetRemoteConfig(AnalyticsManager.USE_REWARDED_ON_SELECT_BOOSTER).BooleanValue;

    public void JoinBattle(BattleStart start) => isResumed = start.Saved is not null;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.PlayerInitialized || e.Character is not { } robot) return;
        Initialize(robot);
        RefillBoosters();
        if (!isResumed || Offered is not null) DelayedBoosterShow();
    }

    public void Initialize(Character robot) => character = robot;

    /// <summary>Begins a new day's allowance, if the last one is over.</summary>
    public void RefillBoosters()
    {
        if (LastBoosterUpdate >= UpdateMissionType.Day.GetStartTime()) return;
        LastBoosterUpdate = Clock.Utc;
        BoostersClaimed = 0;
    }

    public bool BoostersAvailable() => LandIndex >= FirstLandWithBoosters && BoostersClaimed < TotalAvailableBoosters;

    /// <summary>The battle waits while the player sees where it will be fought; then comes the offer, if there is one.</summary>
    public void DelayedBoosterShow()
    {
        Offered = BoostersAvailable() ? Offered ?? [] : null;
        if (Offered is not null) GameplayStatesManager.RequestShowGUIPopup(ShowChoice, GameplayStatesType.PopupPause);
    }

    /// <summary>For a saved battle, before its robot is there.</summary>
    public void RestoreAppliedAbilitiesList(List<string> ids) => AppliedBoosters = [.. ids];

    /// <summary>Applies them to the new robot. One that is no longer in the table is left out.</summary>
    public void Restore()
    {
        foreach (var card in AppliedBoosters.Select(BoosterConfig.GetCard))
            if (card is { Restorable: true } && LevelManager.Player is { } robot) card.BoosterData.ApplyBoost(robot);
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDeactivated()
    {
        // The mute would outlive a battle that ends with the choice open.
        if (view is not null) SetSound(isOn: true);
    }

    static void SetSound(bool isOn)
    {
        foreach (var track in new[] { SoundTrack.Effects, SoundTrack.Music })
        {
            if (isOn) SoundManager.Instance?.Unmute(track);
            else SoundManager.Instance?.Mute(track);
        }
    }

    List<BoosterCard> CardsToSelect()
    {
        if (Offered is [_, ..]) return [.. Offered.Select(BoosterConfig.GetCard).OfType<BoosterCard>()];
        var cards = BoosterConfig.Cards.FindAll(card => !ExcludeBoosterIds.Contains(card.Id));
        cards.Shuffle();
        cards = [.. cards.Take(BoosterCount)];
        Offered = cards.ConvertAll(card => card.Id);
        return cards;
    }

    async Task<GUIPopup?> ShowChoice()
    {
        await Tasks.RealDelay(OfferDelay, LifeToken);
        if (GUIPopupManager.Instance is not { } popups || character is not { IsDead: false }) return null;
        var popup = await popups.ShowPopup(PopupType.BoosterChoicePopup, isNeedUnscaledDeltaTime: true);
        if (popup?.ToFill<IBoosterChoice>() is not { } choice) return popup;

        view = choice;
        popup.OnHide.Add(OnChoiceHidden);
        choice.OnBoosterSelected.Add(OnBoosterSelected);
        // An interstitial shows nothing, so the cards must promise no video then.
        bool showsVideo = PrefersRewarded && AdErrand.Ads.HasAds();
        choice.Initialize(new(CardsToSelect(), TotalAvailableBoosters - BoostersClaimed, IsAdOfferActive: !showsVideo));
        SetSound(isOn: false);
        return popup;
    }

    void OnBoosterSelected(string id)
    {
        if (view is not { } choice || BoosterConfig.GetCard(id) is not { } card) return;

        // A second press must not pay for a second booster.
        choice.OnBoosterSelected.Remove(OnBoosterSelected);
        var order = PrefersRewarded ? AdOrder.RewardedFirst : AdOrder.InterstitialFirst;
        new AdErrand("SelectBooster", "BoosterForAd", order) { NeedsOwner = true }.Run(this, pay: () => Grant(card), onRefused: _ =>
        {
            if (view == choice) choice.OnBoosterSelected.Add(OnBoosterSelected);
        });
    }

    void Grant(BoosterCard card)
    {
        AppliedBoosters.Add(card.Id);
        Offered = null;
        if (character is not null) card.BoosterData.ApplyBoost(character);

        // The day's count reaches the disk at once, and the battle that has the booster must go with it.
        BoostersClaimed++;
        LevelSaver.Save();
        view?.AnimateSelectedCard();
    }

    void OnChoiceHidden(GUIPopup popup)
    {
        view?.OnBoosterSelected.Remove(OnBoosterSelected);
        view = null;
        Offered = null;
        SetSound(isOn: true);
    }
}

/// <summary>The popup that offers boosters, as the <see cref="BoosterController"/> uses it.</summary>
public interface IBoosterChoice : IFilledByOpener
{
    /// <summary>With the id of the card that was pressed.</summary>
    Signal<string> OnBoosterSelected { get; }

    void Initialize(BoosterViewContext context);

    /// <summary>For the booster that was granted: its card flies to the robot, and the popup closes.</summary>
    void AnimateSelectedCard();
}

/// <param name="BoostersLeft">Today, with this one.</param>
/// <param name="IsAdOfferActive">No video will come, above all for a player who owns no-ads.</param>
public sealed record BoosterViewContext(List<BoosterCard> BoostersToSelect, int BoostersLeft, bool IsAdOfferActive);
