/*
 * Keeps the shop and chest alarms, the event unlock and the path to fame numbers in the
 * preferences, and tells listeners of writes. The properties hold no copy, so each read goes to
 * the store. Alarms pass through SetAlarm and bar limits through SetBar, which the season pass
 * uses as well.
 */
using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;

namespace Game;

// The values that screens follow: alarms are announced at every write, bars only when they change.
public sealed partial class ProgressManager
{
    const string ShopAlarmPref = "SHOP_ALARM_KEY";

    public static Signal<bool> ShopAlarmKeyUpdate { get; } = new();
    [Dormant] public static Signal<bool> MegachestAlarmKeyUpdate { get; } = new();
    [Dormant] public static Signal<int> PathToFameMinValueUpdate { get; } = new();
    [Dormant] public static Signal<int> PathToFameMaxValueUpdate { get; } = new();

    /// <summary>Raised before every write of <see cref="IsEventSelectionUnlocked"/>, whatever its value.</summary>
    public Signal OnEventSelectionUnlocked { get; } = new();

    public bool IsEventSelectionUnlocked
    {
        get => GetBool(EVENT_UNLOCKED);
        set
        {
            // A listener that reads the property during this signal still gets the old value.
            OnEventSelectionUnlocked.Raise();
            SetBool(EVENT_UNLOCKED, value);
        }
    }

    public bool MegachestAlarmKey
    {
        // Without a stored value the alarm is on.
        get => GetBool(MEGACHEST_ALARM_KEY, true);
        set => SetAlarm(MEGACHEST_ALARM_KEY, value, MegachestAlarmKeyUpdate);
    }

    public bool ShopAlarmKey { get => GetBool(ShopAlarmPref, true); set => SetAlarm(ShopAlarmPref, value, ShopAlarmKeyUpdate); }

    public int LevelNumberOfPathToFame
    {
        get => GetInt(LEVEL_NUMBER_OF_PATH_TO_FAME, 1);
        // Raises no signal, unlike the bar limits below.
        set => SetInt(LEVEL_NUMBER_OF_PATH_TO_FAME, value);
    }

    public int MinNumberOfProgressbarPathToFame
    {
        get => GetInt(MIN_NUMBER_PROGRESSBAR_PATH_TO_FAME);
        set => SetBar(MIN_NUMBER_PROGRESSBAR_PATH_TO_FAME, value, PathToFameMinValueUpdate);
    }

    public int MaxNumberOfProgressbarPathToFame
    {
        get => GetInt(MAX_NUMBER_PROGRESSBAR_PATH_TO_FAME);
        // Minimum and maximum are written separately. Going from 0–100 to 100–250 with the minimum
        // first, its listeners still read 100 as the maximum.
        set => SetBar(MAX_NUMBER_PROGRESSBAR_PATH_TO_FAME, value, PathToFameMaxValueUpdate);
    }

    static void SetAlarm(string key, bool value, Signal<bool> announce)
    {
        SetBool(key, value);
        announce.Raise(value);
    }

    static void SetBar(string key, int value, Signal<int> announce)
    {
        // Also holds for a key never stored: setting it to what the missing key reads as neither
        // writes nor announces.
        if (GetInt(key) == value) return;
        SetInt(key, value);
        announce.Raise(value);
    }
}
