namespace Game;

/// <summary>Which advertisement is tried, and whether the other kind may stand in for it.</summary>
public enum AdOrder { RewardedOnly, RewardedFirst, InterstitialFirst }

/// <summary>Why an advertisement paid nothing. With <see cref="Busy"/>, another was under way, and still is.</summary>
public enum AdRefusal { Busy, NoNetwork, Unavailable, Skipped }

/// <summary>The one way to show an advertisement. One runs at a time, and each request ends exactly once.</summary>
/// <param name="Placement">Where the advertisement is reported to have been shown.</param>
public sealed record AdErrand(string Placement, string RewardName, AdOrder Order = AdOrder.RewardedOnly)
{
    /// <summary>Real seconds from the press to the advertisement, and from its end to the reward, which it would hide.</summary>
    public const float StartDelay = 0.1f, RewardDelay = 0.3f;

    /// <summary>Off: without a network it is tried all the same.</summary>
    public bool NeedsNetwork { get; init; } = true;

    /// <summary>On for a reward that means nothing once its owner is gone, such as a revive. All others are paid regardless.</summary>
    public bool NeedsOwner { get; init; }

    public static AdModelController Ads => PlayerProfile.GetModelController<AdModelController>();

    /// <summary>From a press until its reward is paid or refused.</summary>
    public static bool IsRunning => Manager.IsOnErrand;

    static AdsManager Manager => ServiceLocator.GetManager<AdsManager>();

    /// <summary>Shows an advertisement for a reward. A player who owns no-ads is paid at once.</summary>
    /// <param name="pay">Also runs when the owner has gone or the game quits, so it gives first and shows afterwards.</param>
    /// <param name="onRefused">Comes once the player has read why, and only to an owner that is still there.</param>
    public void Run(Script owner, Action pay, Action<AdRefusal>? onRefused = null)
    {
        if (IsRunning) onRefused?.Invoke(AdRefusal.Busy);
        else if (!Ads.HasAds())
        {
            pay();
            Manager.TriggerAdViewed(AdType.Rewarded);
        }
        else if (NeedsNetwork && !App.NetworkReachable) Refuse(AdRefusal.NoNetwork);
        else Show(owner, Order, ignoresCooldown: true, Watched, Refuse).Forget();

        void Watched()
        {
            var ads = Manager;
            if (owner.IsDestroyed) Pay();
            else owner.CallAfter(RewardDelay, unscaled: true, new PendingGrant(owner, Pay).Give);

            void Pay()
            {
                ads.IsOnErrand = false;
                if (!NeedsOwner || owner.IsRunning) pay();
            }
        }

        void Refuse(AdRefusal why)
        {
            Manager.IsOnErrand = false;
            if (owner.IsDestroyed) return;
            if (why == AdRefusal.NoNetwork) BattleNotices.Open(owner, PopupType.ErrorNetworkPopup, onClosed: Tell);
            else if (why == AdRefusal.Unavailable) BattleNotices.Open(owner, PopupType.NoAdvertisingPopup, onClosed: Tell);
            else Tell();

            void Tell() => onRefused?.Invoke(why);
        }
    }

    /// <summary>A break without a reward, if one is due. The owner goes on however it ends.</summary>
    public void Interrupt(Script owner, Action then)
    {
        if (IsRunning || !Ads.HasInterAds() || !App.NetworkReachable) then();
        else Show(owner, AdOrder.InterstitialFirst, ignoresCooldown: false, GoOn, _ => GoOn()).Forget();

        void GoOn()
        {
            Manager.IsOnErrand = false;
            if (!owner.IsDestroyed) then();
        }
    }

    async Task Show(Script owner, AdOrder order, bool ignoresCooldown, Action onWatched, Action<AdRefusal> onRefused)
    {
        var ads = Manager;
        bool hasEnded = false;
        ads.IsOnErrand = true;
        await Tasks.RealDelay(StartDelay, ads.LifeToken);

        var reward = new AdsManager.RewardInfo(RewardName, 1);
        if (owner.IsDestroyed) Skipped();
        else if (order == AdOrder.RewardedOnly) ads.ShowRewardedAd(Placement, reward, null, Watched, Failed, Skipped);
        else if (order == AdOrder.RewardedFirst)
            ads.ShowAdWithFallback(Placement, reward, null, Watched, Failed, Skipped, Watched, Failed, ignoresCooldown);
        else ads.ShowInterstitialWithFallback(Placement, reward, null, Watched, Failed, Skipped, Watched, Failed, ignoresCooldown);

        void Watched() => End(onWatched);
        void Failed() => End(() => onRefused(AdRefusal.Unavailable));
        void Skipped() => End(() => onRefused(AdRefusal.Skipped));

        // A rewarded advertisement reports its reward, and then that it was closed.
        void End(Action end)
        {
            if (hasEnded) return;
            hasEnded = true;
            end();
        }
    }
}
