namespace Game;

/// <summary>Fetches a reward for an advertisement over a stopped battle. Each request ends in exactly one of its two callbacks.</summary>
/// <param name="Placement">Where the advertisement is reported to have been shown.</param>
/// <param name="PrefersInterstitial">An interstitial is tried before a rewarded one.</param>
public sealed record AdErrand(string Placement, string RewardName, bool PrefersInterstitial = false)
{
    /// <summary>Real seconds from the press to the advertisement, and from its end to what the player sees of the reward.</summary>
    public const float StartDelay = 0.1f, RewardDelay = 0.3f;

    public static AdModelController Ads => PlayerProfile.GetModelController<AdModelController>();

    /// <param name="onRewarded">Told the seconds to wait, so that its effect is not hidden behind the advertisement.</param>
    /// <param name="onFailed">Comes once the player has read why.</param>
    public void Run(Script owner, Action<float> onRewarded, Action onFailed)
    {
        var ads = ServiceLocator.GetManager<AdsManager>();
        bool isSettled = false;
        if (!Ads.HasAds())
        {
            onRewarded(0);
            ads.TriggerAdViewed(AdType.Rewarded);
        }
        else if (!App.NetworkReachable) BattleNotices.Open(owner, PopupType.NoNetwork, AdTerms.NoNetwork, onFailed);
        else owner.CallAfter(StartDelay, unscaled: true, Show);

        void Show()
        {
            var reward = new AdsManager.RewardInfo(RewardName, 1);
            if (PrefersInterstitial)
                ads.ShowInterstitialWithFallback(
                    Placement, reward, null, Watched, Failed, Skipped, Watched, Failed, ignoreInterCooldown: true);
            else ads.ShowAdWithFallback(Placement, reward, null, Watched, Failed, Skipped, Watched, Failed, ignoreInterCooldown: true);
        }

        void Watched() => Settle(() => onRewarded(RewardDelay));
        void Failed() => Settle(() => BattleNotices.Open(owner, PopupType.NoAdvertisingPopup, AdTerms.NoAd, onFailed));
        void Skipped() => Settle(onFailed);

        void Settle(Action end)
        {
            if (isSettled || owner.IsDestroyed) return;
            isSettled = true;
            end();
        }
    }
}
