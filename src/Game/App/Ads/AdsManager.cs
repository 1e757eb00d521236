namespace Game;

/// <summary>
/// Shows advertisements and answers how each ended. This part chooses the format; the others follow the mediation's events and move old
/// preferences. The <see cref="IAdMediation"/> stands on the same object.
/// </summary>
public sealed partial class AdsManager : Script, IAsyncInitializable, ISaveMigratable, IAfterTutorialInitializable, INonReinitializable
{
    /// <summary>Nothing is loaded until the tutorial is passed.</summary>
    [Dormant] public bool BlockLoadOnInitialize = true;

    /// <summary>The latest request of each format, until it is answered.</summary>
    readonly Dictionary<AdType, TaskCompletionSource<AdOutcome>> requests = [];

    bool isFakeRewardedAd, mediationInitialized, loadAdAllowed, isLoading, hadAds = true;

    /// <summary>What a feature gives for an advertisement.</summary>
    public sealed record RewardInfo(string Type, int Amount);

    public bool IsSDKInitialized { get; private set; }

    /// <summary>Kept by <see cref="AdErrand"/>, through which every feature asks.</summary>
    internal bool IsOnErrand { get; set; }

    /// <summary>What the last rewarded request was for.</summary>
    [Dormant] public RewardInfo RewardInfoP { get; private set; } = new("unknown", 1);

    static AdModelController Ads => AdErrand.Ads;
    static AnalyticsManager Analytics => ServiceLocator.GetManager<AnalyticsManager>();

    IAdMediation Mediation => Require<IAdMediation>();

    public bool HasInstance() => ServiceLocator.TryGetManager(out AdsManager? _);

    public Task InitializeAsync()
    {
        if (!IsSDKInitialized) StartMediation().Forget();
        return Task.CompletedTask;
    }

    public void Initialize()
    {
        loadAdAllowed = true;
        LoadOnceAllowed();
    }

    /// <summary>Loads both full-screen formats, also before the tutorial is passed.</summary>
    public void LoadAd()
    {
        Mediation.Load(AdType.Interstitial);
        Mediation.Load(AdType.Rewarded);
    }

    public bool IsRewardedAdReady() => mediationInitialized && Mediation.IsReady(AdType.Rewarded);
    public bool IsInterstitialAdReady() => mediationInitialized && Mediation.IsReady(AdType.Interstitial);

    /// <summary>The cooldown runs from the last advertisement of any format.</summary>
    public bool HasInterstitialCooldownPassed(out double secondsRemaining)
    {
        double cooldown = Analytics.GetRemoteConfig(AnalyticsManager.SECONDS_BETWEEN_INTERSTITIALS).DoubleValue;
        secondsRemaining = cooldown - (Clock.Utc - Ads.GetAdData().LastAdsCloseTime).TotalSeconds;
        return secondsRemaining <= 0;
    }

    /// <summary>Counts a view without showing anything, for the reward of a player who owns no-ads.</summary>
    public void TriggerAdViewed(AdType adType) => Ads.ViewAd(adType);

    /// <summary>Answers as soon as the reward is earned, though the advertisement may still be closing.</summary>
    public Task<AdOutcome> ShowRewardedAd(string placement, RewardInfo rewardInfo)
    {
        RewardInfoP = rewardInfo;
        return Show(AdType.Rewarded, placement);
    }

    /// <param name="isFakeRewarded">It is counted as a rewarded one.</param>
    public Task<AdOutcome> ShowInterstitialAdWithoutConditions(string placement, [Dormant] bool isFakeRewarded = false)
    {
        isFakeRewardedAd = isFakeRewarded;
        return IsInterstitialAdReady() ? Show(AdType.Interstitial, placement) : Task.FromResult(AdOutcome.Unavailable);
    }

    /// <summary>A rewarded advertisement, or else an interstitial.</summary>
    public Task<AdOutcome> ShowAdWithFallback(string placement, RewardInfo rewardInfo, bool ignoreInterCooldown = false)
    {
        if (IsRewardedAdReady()) return ShowRewardedAd(placement, rewardInfo);
        return IsInterstitialAdReady() ? Interrupt(placement, ignoreInterCooldown) : Task.FromResult(AdOutcome.Unavailable);
    }

    /// <summary>An interstitial, or else a rewarded advertisement. With neither, the caller goes on as if one had been watched.</summary>
    public Task<AdOutcome> ShowInterstitialWithFallback(string placement, RewardInfo rewardInfo, bool ignoreInterCooldown = false)
    {
        if (IsInterstitialAdReady()) return Interrupt(placement, ignoreInterCooldown);
        return IsRewardedAdReady() ? ShowRewardedAd(placement, rewardInfo) : Task.FromResult(AdOutcome.Watched);
    }

    /// <summary>Hours without advertisements end beneath whatever page is open.</summary>
    protected override void OnFrame(float dt)
    {
        bool hasAds = Ads.HasAds(), hasEnded = hasAds && !hadAds;
        hadAds = hasAds;
        if (hasEnded) Ads.OnNoAdsStateChanged.Raise();
    }

    Task<AdOutcome> Interrupt(string placement, bool ignoreCooldown) => ignoreCooldown || HasInterstitialCooldownPassed(out _)
        ? ShowInterstitialAdWithoutConditions(placement)
        : Task.FromResult(AdOutcome.Unavailable);

    Task<AdOutcome> Show(AdType format, string placement)
    {
        Answer(format, AdOutcome.Skipped);
        var request = requests[format] = new();
        Mediation.Show(format, placement);
        return request.Task;
    }

    // It is forgotten first, for whoever waits continues within this call, and may ask for the next advertisement.
    void Answer(AdType format, AdOutcome outcome)
    {
        if (requests.Remove(format, out var request)) request.SetResult(outcome);
    }

    async Task StartMediation()
    {
        IsSDKInitialized = true;
        Mediation.Happened.Add(OnAdEvent);
        mediationInitialized = await Mediation.Start();
        if (mediationInitialized) LoadOnceAllowed();
        else Log.Warning("[AdsManager] The mediation did not start: there will be no advertisements.");
    }

    void LoadOnceAllowed()
    {
        if (isLoading || !mediationInitialized || (BlockLoadOnInitialize && !loadAdAllowed)) return;
        isLoading = true;
        LoadAd();
    }
}
