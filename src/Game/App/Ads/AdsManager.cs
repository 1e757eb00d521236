namespace Game;

/// <summary>
/// Shows advertisements for features and tells them how it ended. This part chooses the format; the others follow the mediation's events
/// and move old preferences. The <see cref="IAdMediation"/> stands on the same object.
/// </summary>
public sealed partial class AdsManager : Script, IAsyncInitializable, ISaveMigratable, IAfterTutorialInitializable, INonReinitializable
{
    /// <summary>Nothing is loaded until the tutorial is passed.</summary>
    [Dormant] public bool BlockLoadOnInitialize = true;

    // What the features of the latest requests wait for. Each is called at most once, and a new request replaces those of its format.
    Action? onReward, onRewardFailed, onRewardHidden, onInterHidden, onInterFailed;

    bool isFakeRewardedAd, mediationInitialized, loadAdAllowed, isLoading;

    /// <summary>What a feature gives for an advertisement.</summary>
    public sealed record RewardInfo(string Type, int Amount);

    public bool IsSDKInitialized { get; private set; }

    /// <summary>Kept by <see cref="AdErrand"/>, through which every feature asks.</summary>
    internal bool IsOnErrand { get; set; }

    /// <summary>Of the last rewarded request.</summary>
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

    public void ShowRewardedAd(string placement, RewardInfo rewardInfo,
        Action? onShow = null, Action? onReward = null, Action? onRewardFailed = null, Action? onRewardHidden = null)
    {
        RewardInfoP = rewardInfo;
        this.onReward = onReward;
        this.onRewardFailed = onRewardFailed;
        this.onRewardHidden = onRewardHidden;
        onShow?.Invoke();
        Mediation.Show(AdType.Rewarded, placement);
    }

    /// <param name="isFakeRewarded">It is counted as a rewarded one.</param>
    public void ShowInterstitialAdWithoutConditions(
        string placement, [Dormant] bool isFakeRewarded = false, Action? onInterHidden = null, Action? onInterFailed = null)
    {
        isFakeRewardedAd = isFakeRewarded;
        this.onInterHidden = onInterHidden;
        this.onInterFailed = onInterFailed;
        if (IsInterstitialAdReady()) Mediation.Show(AdType.Interstitial, placement);
        else onInterFailed?.Invoke();
    }

    /// <summary>A rewarded advertisement, or else an interstitial. With neither, the reward fails.</summary>
    public void ShowAdWithFallback(string placement, RewardInfo rewardInfo,
        [Dormant] Action? onShow = null, Action? onReward = null, Action? onRewardFailed = null, Action? onRewardHidden = null,
        Action? onInterHidden = null, Action? onInterFailed = null, bool ignoreInterCooldown = false)
    {
        if (IsRewardedAdReady()) ShowRewardedAd(placement, rewardInfo, onShow, onReward, onRewardFailed, onRewardHidden);
        else if (!IsInterstitialAdReady()) onRewardFailed?.Invoke();
        else if (MayInterrupt(ignoreInterCooldown)) ShowInterstitialAdWithoutConditions(placement, false, onInterHidden, onInterFailed);
        else (onRewardFailed ?? onInterFailed)?.Invoke();
    }

    /// <summary>An interstitial, or else a rewarded advertisement. With neither, the caller goes on as if one had been closed.</summary>
    public void ShowInterstitialWithFallback(string placement, RewardInfo rewardInfo,
        [Dormant] Action? onShow = null, Action? onReward = null, Action? onRewardFailed = null, Action? onRewardHidden = null,
        Action? onInterHidden = null, Action? onInterFailed = null, bool ignoreInterCooldown = false)
    {
        if (IsInterstitialAdReady())
        {
            if (MayInterrupt(ignoreInterCooldown)) ShowInterstitialAdWithoutConditions(placement, false, onInterHidden, onInterFailed);
            else onInterFailed?.Invoke();
        }
        else if (IsRewardedAdReady()) ShowRewardedAd(placement, rewardInfo, onShow, onReward, onRewardFailed, onRewardHidden);
        else onInterHidden?.Invoke();
    }

    bool MayInterrupt(bool ignoreCooldown) => ignoreCooldown || HasInterstitialCooldownPassed(out _);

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
