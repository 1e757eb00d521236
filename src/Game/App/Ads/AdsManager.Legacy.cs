/*
 * Moves old advertisement preferences into the ad model, each step only when its helper reports
 * that the key gave something.
 */
using static Game.MigrationExtensions;

namespace Game;

// What earlier versions kept in the preferences.
public sealed partial class AdsManager
{
    public Task MigrateAsync(CancellationToken token)
    {
        if (GetDateFromCustomPrefsAndDeleteKey(GamePrefs.LAST_ADS_CLOSE_DATE_TIME, out var lastClose))
        {
            // This writes straight into the data, so the model is marked dirty separately.
            Ads.GetAdData().LastAdsCloseTime = lastClose;
            Ads.MarkAsDirty();
        }
        if (GetDateFromCustomPrefsAndDeleteKey(GamePrefs.OFFER_NO_ADS_3H_EXPIRY_TIME, out var expiry)) Ads.SetExpiredTime(expiry);
        // Only the helper's return value decides; the value read is discarded.
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.IS_OFFER_NO_ADS_ACTIVE_3H, out _)) Ads.SetNoAds3H();
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.IS_OFFER_NO_ADS_ACTIVE, out _)) Ads.SetNoAds();
        return Task.CompletedTask;
    }
}
