/*
 * Counts free chest openings in the player's profile and hands out daily silver keys to players
 * without advertisements. Every change goes through SetChestFreeOpenings, which stores the count
 * and then tells listeners. The two daily checks exclude each other through HasUnlimitedNoAds, and
 * each remembers its last grant in a preference of its own, so calling them often is harmless.
 */
namespace Game;

// Free chest openings, and the daily ones that come with no-ads.
public sealed partial class ProgressManager
{
    /// <summary>Silver keys for each day of unlimited no-ads, and for each 24 hours of a timed one.</summary>
    const int UnlimitedNoAdsKeys = 1, TimedNoAdsKeys = 4;

    /// <summary>
    /// Static, so a handler stays attached until it is removed. It gets the chest type only and has
    /// to read the new count itself.
    /// </summary>
    public static event Action<ChestType>? OnBiomeChestFreeOpeningsChanged;

    static PlayerStorageModelController Storage => PlayerProfile.GetModelController<PlayerStorageModelController>();

    public int GetChestFreeOpenings(ChestType chestType) => Storage.GetFreeChestOpeningCount(chestType);

    /// <summary>
    /// Compares with the count from before and raises the event after storing, so that listeners
    /// read the new value and setting the same count stays silent.
    /// </summary>
    public void SetChestFreeOpenings(ChestType chestType, int count)
    {
        int before = GetChestFreeOpenings(chestType);
        Storage.SetFreeChestOpeningCount(chestType, count);
        if (count != before) OnBiomeChestFreeOpeningsChanged?.Invoke(chestType);
    }

    /// <summary>A negative count takes openings away, if there are that many.</summary>
    public void AddChestFreeOpening(ChestType chestType, int count = 1)
    {
        // With 3 openings left, -3 stores 0, while -4 would give -1 and changes nothing. The
        // caller is not told of a refusal.
        if (GetChestFreeOpenings(chestType) + count is >= 0 and var left) SetChestFreeOpenings(chestType, left);
    }

    public void ResetChestFreeOpenings(ChestType chestType) => SetChestFreeOpenings(chestType, 0);

    public void ResetAllBiomeChestFreeOpenings()
    {
        foreach (var chestType in Enum.GetValues<ChestType>()) ResetChestFreeOpenings(chestType);
        CustomDebug.Log("ProgressManager.ResetAllBiomeChestFreeOpenings: Все счетчики бесплатных открытий сундуков сброшены");
    }

    public DateTime GetLastUnlimitedNoAdsWoodChestKeyDate() =>
        CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE);

    public void SetLastUnlimitedNoAdsWoodChestKeyDate(DateTime date) =>
        CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE, date, isSaveImmediately: true);

    public DateTime GetLast24HNoAdsSilverChestKeyDate() => CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE);

    public void SetLast24HNoAdsSilverChestKeyDate(DateTime date) =>
        CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE, date, isSaveImmediately: true);

    /// <summary>
    /// Goes by the local calendar day: a key given at 23:50 can be followed by the next at 00:10.
    /// Days without a call are not made up for, and a stored date ahead of today blocks the gift
    /// until that day has passed.
    /// </summary>
    public void CheckAndGiveDailySilverChestKeyForUnlimitedNoAds()
    {
        var today = Clock.Local.Date;
        if (!Ads.GetAdData().HasUnlimitedNoAds || GetLastUnlimitedNoAdsWoodChestKeyDate().Date >= today) return;
        AddChestFreeOpening(ChestType.Silver, UnlimitedNoAdsKeys);
        SetLastUnlimitedNoAdsWoodChestKeyDate(today);
        CustomDebug.Log("ProgressManager.CheckAndGiveDailySilverChestKeyForUnlimitedNoAds: "
            + "Выдан ежедневный ключ для серебряного сундука за постоянный оффер");
    }

    /// <summary>
    /// Goes by elapsed UTC time, not by calendar day. After a grant at 10:00, a call at 09:59 the
    /// next day is refused and one at 10:00 succeeds.
    /// </summary>
    public void CheckAndGiveDailySilverChestKeysFor24H()
    {
        const string From = "ProgressManager.CheckAndGiveDailySilverChestKeysFor24H: ";
        DateTime now = Clock.Utc, last = GetLast24HNoAdsSilverChestKeyDate();
        if (Ads.GetAdData().HasUnlimitedNoAds || Ads.GetAdData().ExpiredTime <= now) return;
        if ((now - last).TotalDays < 1)
        {
            CustomDebug.Log(
                $"{From}Ключи уже выданы недавно. Последняя выдача: {last}, текущее время: {now}, прошло часов: {(now - last).TotalHours}");
            return;
        }
        AddChestFreeOpening(ChestType.Silver, TimedNoAdsKeys);
        // The next 24 hours count from this call, not from when the keys became available, so a
        // late visit moves the rhythm.
        SetLast24HNoAdsSilverChestKeyDate(now);
        CustomDebug.Log($"{From}Выдано 4 ключа для серебряного сундука за 24-часовое отключение рекламы (раз в 24 часа)");
    }
}
