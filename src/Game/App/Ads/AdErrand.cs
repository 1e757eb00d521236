namespace Game;

/// <summary>Which advertisement is tried, and whether the other kind may stand in for it.</summary>
public enum AdOrder { RewardedOnly, RewardedFirst, InterstitialFirst }

/// <summary>How a request for an advertisement ended. With <see cref="Busy"/>, another was under way, and still is.</summary>
public enum AdOutcome { Watched, Skipped, Unavailable, NoNetwork, Busy }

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
    public void Run(Script owner, Action pay, Action<AdOutcome>? onRefused = null)
    {
        if (IsRunning) onRefused?.Invoke(AdOutcome.Busy);
        else if (!Ads.HasAds())
        {
            pay();
            Manager.TriggerAdViewed(AdType.Rewarded);
        }
        else if (NeedsNetwork && !App.NetworkReachable) Refuse(AdOutcome.NoNetwork);
        else Earn().Forget();

        async Task Earn()
        {
            var outcome = await Show(owner, Order, ignoresCooldown: true);
            if (outcome != AdOutcome.Watched) Refuse(outcome);
            else if (owner.IsDestroyed) Pay();
            else owner.CallAfter(RewardDelay, unscaled: true, new PendingGrant(owner, Pay).Give);
        }

        void Pay()
        {
            Manager.IsOnErrand = false;
            if (!NeedsOwner || owner.IsRunning) pay();
        }

        void Refuse(AdOutcome why)
        {
            Manager.IsOnErrand = false;
            if (owner.IsDestroyed) return;
            if (why == AdOutcome.NoNetwork) BattleNotices.Open(owner, PopupType.ErrorNetworkPopup, onClosed: Tell);
            else if (why == AdOutcome.Unavailable) BattleNotices.Open(owner, PopupType.NoAdvertisingPopup, onClosed: Tell);
            else Tell();

            void Tell() => onRefused?.Invoke(why);
        }
    }

    /// <summary>A break without a reward, if one is due. The owner goes on however it ends.</summary>
    public void Interrupt(Script owner, Action then)
    {
        if (IsRunning || !Ads.HasInterAds() || !App.NetworkReachable) then();
        else Break().Forget();

        async Task Break()
        {
            await Show(owner, AdOrder.InterstitialFirst, ignoresCooldown: false);
            Manager.IsOnErrand = false;
            if (!owner.IsDestroyed) then();
        }
    }

    async Task<AdOutcome> Show(Script owner, AdOrder order, bool ignoresCooldown)
    {
        var ads = Manager;
        ads.IsOnErrand = true;
        await Tasks.RealDelay(StartDelay, ads.LifeToken);
        if (owner.IsDestroyed) return AdOutcome.Skipped;

        var reward = new AdsManager.RewardInfo(RewardName, 1);
        return await (order switch
        {
            AdOrder.RewardedOnly => ads.ShowRewardedAd(Placement, reward),
            AdOrder.RewardedFirst => ads.ShowAdWithFallback(Placement, reward, ignoresCooldown),
            _ => ads.ShowInterstitialWithFallback(Placement, reward, ignoresCooldown),
        });
    }
}
