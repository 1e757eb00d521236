/*
 * Turns each event of the mediation into its consequences. OnAdEvent settles the waiting request
 * through Answer, books views and revenue, restarts the cooldown and asks for the next load.
 * Failed loads are counted per format in failedLoads, which sets how long RetryLoad waits.
 */
using static Game.AdEventKind;

namespace Game;

// What follows from each event of the mediation.
public sealed partial class AdsManager
{
    const string RewardedUnit = "9e8f7a6b5c4d3e2f", InterstitialUnit = "8a7b6c5d4e3f2a1b";

    /// <summary>The wait after a failed load doubles from 2 seconds, this many times at most.</summary>
    const int MostDoublings = 6;

    readonly Dictionary<AdType, int> failedLoads = [];

    void OnAdEvent(AdEvent ad)
    {
        switch (ad.Kind)
        {
            case Loaded: failedLoads.Remove(ad.Format); break;
            case LoadFailed: RetryLoad(ad.Format).Forget(); break;
            case DisplayFailed: Fail(ad); break;
            case RevenuePaid: BookRevenue(ad); break;
            case RewardReceived: Reward(); break;
            // A rewarded one that has paid is answered already.
            case Hidden: Answer(ad.Format, ad.Format == AdType.Rewarded ? AdOutcome.Skipped : AdOutcome.Watched); break;
        }
        if (ad.Kind is Displayed or Clicked or Hidden) Ads.RestartCooldown();
        // Comes after the switch, so a waiter answered there has already continued when the next
        // load is requested.
        if (ad.Kind is Displayed or DisplayFailed or Hidden) Mediation.Load(ad.Format);
    }

    async Task RetryLoad(AdType format)
    {
        // The first failure waits 1 << 1 = 2 seconds, the second 4, the sixth and later ones 64. A
        // successful load removes the entry, so the next failure starts at 2 again.
        int failures = failedLoads[format] = failedLoads.GetValueOrDefault(format) + 1;
        await Tasks.Delay(1 << Math.Min(MostDoublings, failures), LifeToken);
        Mediation.Load(format);
    }

    void Reward()
    {
        // Restarted before the answer, because the waiter continues inside Answer and may look at
        // the cooldown.
        Ads.RestartCooldown();
        Answer(AdType.Rewarded, AdOutcome.Watched);
        Ads.ViewAd(AdType.Rewarded);
    }

    void Fail(AdEvent ad)
    {
        Answer(ad.Format, AdOutcome.Unavailable);
        if (ad.Format == AdType.Rewarded) CustomDebug.Log($"Error showing Ad Unit {RewardedUnit}: {ad.Error}");
    }

    void BookRevenue(AdEvent ad)
    {
        bool isRewarded = ad.Format == AdType.Rewarded;
        // Reward counts the view of a rewarded one, so counting it here as well would double it.
        if (!isRewarded) Ads.ViewAd(isFakeRewardedAd ? AdType.Rewarded : AdType.Interstitial);
        string unit = isRewarded ? RewardedUnit : InterstitialUnit;
        Analytics.TrackAdRevenue(ad.Revenue, ad.Network, ad.Placement, $"{ad.Format}", ad.Format, unit);
        Analytics.TrackEvent(isRewarded ? "rewarded_shown" : "inter_shown");
        Analytics.TrackMMPEvent(isRewarded ? "af_ad_view_reward" : "af_ad_view_level");
    }
}
