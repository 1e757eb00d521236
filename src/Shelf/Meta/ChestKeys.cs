/*
 * Adds free chest openings to the progress manager's duties: clearing them, and granting silver
 * ones during a timed no-ads period. The grant depends on a stored date, which is read before the
 * keys are added and moved to the present after.
 */
namespace Game;

/// <summary>Keys for a timed no-ads period, which no feature hands out, and ways to take all free openings away.</summary>
public static class ChestKeys
{
    /// <summary>Silver keys for each 24 hours.</summary>
    const int TimedNoAdsKeys = 4;

    extension(ProgressManager progress)
    {
        public void ResetChestFreeOpenings(ChestType chestType) => progress.SetChestFreeOpenings(chestType, 0);

        public void ResetAllBiomeChestFreeOpenings()
        {
            // Goes through the whole enum, so silver openings drop to 0 as well.
            foreach (var chestType in Enum.GetValues<ChestType>()) progress.ResetChestFreeOpenings(chestType);
        }

        public DateTime GetLast24HNoAdsSilverChestKeyDate() =>
            CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE);

        public void SetLast24HNoAdsSilverChestKeyDate(DateTime date) =>
            CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE, date, isSaveImmediately: true);

        public void CheckAndGiveDailySilverChestKeysFor24H()
        {
            var ads = AdErrand.Ads.GetAdData();
            var now = Clock.Utc;
            if (ads.HasUnlimitedNoAds || ads.ExpiredTime <= now) return;
            // 23 hours after the last grant gives nothing. After three days away there is still
            // one grant of 4, because the date moves to now and not on by a day.
            if ((now - progress.GetLast24HNoAdsSilverChestKeyDate()).TotalDays < 1) return;

            progress.AddChestFreeOpening(ChestType.Silver, TimedNoAdsKeys);
            progress.SetLast24HNoAdsSilverChestKeyDate(now);
        }

        public void TimerUpdate()
        {
            // The silver keys are not checked here; that takes its own call.
            progress.UpdateRobotTimers();
            progress.CheckAndUpdateEnergy();
        }
    }
}
