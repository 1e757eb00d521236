using System.Collections;

namespace Game;

// What the passing of days brings: the next robots' chains, the keys of a mega chest that is about to go, the one that comes with no-ads,
// and the end of a discount.
public sealed partial class OffersManager
{
    /// <summary>In real time, for a stopped battle can last past midnight.</summary>
    static readonly Wait tick = Wait.RealSeconds(1);

    /// <summary>Raised for each robot's offer when their common timer has run out.</summary>
    public static Signal<RobotNameType> OnRobotTimerExpired { get; } = new();

    /// <summary>Raised every second for each robot's offer, with the time that is left.</summary>
    public static Signal<RobotNameType, TimeSpan> OnRobotTimerUpdated { get; } = new();

    public Task PostInitializeAsync()
    {
        Run(FollowTime());
        return Task.CompletedTask;
    }

    /// <summary>One silver key for each day of unlimited no-ads.</summary>
    internal static void GiveKeyOfTheDay()
    {
        var today = Clock.Local.Date;
        if (!AdErrand.Ads.GetAdData().HasUnlimitedNoAds) return;
        if (CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE).Date >= today) return;
        Prizes.Give(new Prize.Keys(ChestType.Silver));
        CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE, today);
    }

    static IEnumerator FollowTime()
    {
        while (true)
        {
            UpdateRobotTimers();
            PayMegaChestThatGoes();
            GiveKeyOfTheDay();
            EndDiscount();
            yield return tick;
        }
    }

    static void UpdateRobotTimers()
    {
        var chains = RobotChains;
        if (!chains.IsGlobalTimerInitialized()) chains.StartGlobalTimer();

        // Listeners may add offers.
        var records = chains.GetRobotOffers();
        var remaining = chains.GetGlobalRemainingTime();
        for (int i = 0, count = records.Count; i < count; i++)
        {
            if (remaining > TimeSpan.Zero) OnRobotTimerUpdated.Raise(records[i].RobotType, remaining);
            else OnRobotTimerExpired.Raise(records[i].RobotType);
        }
        if (remaining <= TimeSpan.Zero) chains.StartGlobalTimer();
    }

    static void EndDiscount()
    {
        var ads = AdErrand.Ads;
        var data = ads.GetAdData();
        if (data.NoAdsPopupCloseCount > 0 && data.DiscountExpiryTime != DateTime.MinValue && !ads.IsDiscountActive())
            ads.ResetDiscountCounter();
    }
}
