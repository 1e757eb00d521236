using static Game.CustomPlayerPrefs;

namespace Game;

// What waits until the player has looked at it.
public sealed partial class OffersManager
{
    const string ShopAlarmPref = "SHOP_ALARM_KEY";

    /// <summary>With its new value, at every write.</summary>
    public static Signal<bool> ShopAlarmChanged { get; } = new();

    /// <summary>Raised whenever <see cref="CanShowTreasurePopup"/> is set, for a land may have been won since it was refused.</summary>
    public static Signal OnCanShowTreasurePopup { get; } = new();

    /// <summary>Chests can be opened that the player has not seen in the shop.</summary>
    public static bool ShopAlarm
    {
        get => GetBool(ShopAlarmPref, true);
        set
        {
            SetBool(ShopAlarmPref, value);
            ShopAlarmChanged.Raise(value);
        }
    }

    public static bool MegaChestAlarm
    {
        get => GetBool(GamePrefs.MEGACHEST_ALARM_KEY, true);
        set => SetBool(GamePrefs.MEGACHEST_ALARM_KEY, value);
    }

    /// <summary>The player has left a robot's chain. Not stored.</summary>
    public bool CanShowTreasurePopup
    {
        get;
        set
        {
            field = value;
            if (value) OnCanShowTreasurePopup.Raise();
        }
    }
}
