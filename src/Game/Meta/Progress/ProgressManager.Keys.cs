/*
 * Counts free chest openings in the profile and grants a daily silver one to owners of unlimited
 * no-ads. Additions go through AddChestFreeOpening to SetChestFreeOpenings, which announces a
 * changed count. TimerUpdateRoutine runs the daily check every second, and the date kept in the
 * preferences holds it to one grant a day.
 */
namespace Game;

// Free chest openings, and the daily ones that come with no-ads.
public sealed partial class ProgressManager
{
    /// <summary>Silver keys for each day of unlimited no-ads.</summary>
    const int UnlimitedNoAdsKeys = 1;

    public static Signal<ChestType> OnBiomeChestFreeOpeningsChanged { get; } = new();

    static PlayerStorageModelController Storage => PlayerProfile.GetModelController<PlayerStorageModelController>();

    public int GetChestFreeOpenings(ChestType chestType) => Storage.GetFreeChestOpeningCount(chestType);

    public void SetChestFreeOpenings(ChestType chestType, int count)
    {
        // Read before the write, which would otherwise hide whether the count changed.
        int before = GetChestFreeOpenings(chestType);
        Storage.SetFreeChestOpeningCount(chestType, count);
        if (count != before) OnBiomeChestFreeOpeningsChanged.Raise(chestType);
    }

    /// <summary>A negative count takes openings away, if there are that many.</summary>
    public void AddChestFreeOpening(ChestType chestType, int count = 1)
    {
        // With 2 openings, -2 leaves 0 and is stored, while -3 would leave -1 and changes nothing.
        // The caller is not told of the refusal.
        if (GetChestFreeOpenings(chestType) + count is not (>= 0 and var left)) return;
        SetChestFreeOpenings(chestType, left);
        if (count > 0) ShopAlarmKey = true;
    }

    public DateTime GetLastUnlimitedNoAdsWoodChestKeyDate() =>
        CustomPlayerPrefs.GetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE);

    public void SetLastUnlimitedNoAdsWoodChestKeyDate(DateTime date) =>
        CustomPlayerPrefs.SetDateTime(GamePrefs.LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE, date, isSaveImmediately: true);

    public void CheckAndGiveDailySilverChestKeyForUnlimitedNoAds()
    {
        var today = Clock.Local.Date;
        // Days missed are not made up, and a local clock set back gives nothing until it passes
        // the stored date.
        if (!Ads.GetAdData().HasUnlimitedNoAds || GetLastUnlimitedNoAdsWoodChestKeyDate().Date >= today) return;
        AddChestFreeOpening(ChestType.Silver, UnlimitedNoAdsKeys);
        SetLastUnlimitedNoAdsWoodChestKeyDate(today);
        CustomDebug.Log("ProgressManager.CheckAndGiveDailySilverChestKeyForUnlimitedNoAds: "
            + "Выдан ежедневный ключ для серебряного сундука за постоянный оффер");
    }
}
