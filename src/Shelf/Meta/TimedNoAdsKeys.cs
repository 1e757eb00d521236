using static Game.CustomPlayerPrefs;

namespace Game;

/// <summary>Silver keys for a timed no-ads period, which no feature hands out.</summary>
public static class TimedNoAdsKeys
{
    /// <summary>For each 24 hours.</summary>
    const int Amount = 4;

    public static void GiveIfDue()
    {
        var ads = AdErrand.Ads.GetAdData();
        var now = Clock.Utc;
        if (ads.HasUnlimitedNoAds || ads.ExpiredTime <= now) return;
        if ((now - GetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE)).TotalDays < 1) return;

        Prizes.Give(new Prize.Keys(ChestType.Silver, Amount));
        SetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE, now);
    }
}
