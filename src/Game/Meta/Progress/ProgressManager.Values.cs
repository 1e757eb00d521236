/*
 * Keeps each value in CustomPlayerPrefs under a key from GamePrefs and holds no copy, so a read
 * goes to the store and a write raises no event here. Code that uses the same key directly
 * therefore shares the value.
 */
using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;

namespace Game;

// Flags, counters and dates that nobody listens to.
public sealed partial class ProgressManager
{
    /// <summary>
    /// ProgressManager.CountStart raises the same key directly, without going through this
    /// property.
    /// </summary>
    public int TotalSessionsCount { get => GetInt(TOTAL_SESSIONS_COUNT); set => SetInt(TOTAL_SESSIONS_COUNT, value); }

    [Dormant]
    public int MultiplierForChestOpening
    {
        get => GetInt(MULTIPLIER_FOR_CHEST_OPENING);
        set => SetInt(MULTIPLIER_FOR_CHEST_OPENING, value);
    }

    /// <summary>
    /// ChestVisit.Open writes the number of a ChestType here before it enters the chest screen.
    /// </summary>
    [Dormant] public int ChestIndexSelected { get => GetInt(CHEST_INDEX); set => SetInt(CHEST_INDEX, value); }
    [Dormant] public int OfferSilverChestSateCount { get => GetInt(OFFER_CHEST_COUNT); set => SetInt(OFFER_CHEST_COUNT, value); }
    public int NotificationPermissionStatus { get => GetInt(NOTIFICATION_STATUS); set => SetInt(NOTIFICATION_STATUS, value); }
    public bool WasPlayerRate { get => GetBool(WAS_PLAYER_RATE_US); set => SetBool(WAS_PLAYER_RATE_US, value); }

    public bool IsRateUsButtonWasClicked { get => GetBool(IS_RATE_US_WAS_CLICKED); set => SetBool(IS_RATE_US_WAS_CLICKED, value); }

    public bool CameFromLink { get => GetBool(CAME_FROM_LINK); set => SetBool(CAME_FROM_LINK, value); }
    /// <summary>
    /// Asks for an immediate save, as LastBoosterUpdate does; the other setters here leave that to
    /// the default of SetInt and SetBool.
    /// </summary>
    public int BoostersClaimed { get => GetInt(BOOSTERS_CLAIMED); set => SetInt(BOOSTERS_CLAIMED, value, isSaveImmediately: true); }

    public bool IsNewLandOpen
    {
        get => GetBool(IS_NEW_LAND_OPEN);
        set => SetBool(IS_NEW_LAND_OPEN, value);
    }

    public DateTime LastBoosterUpdate
    {
        get => GetDateTime(LAST_BOOSTER_UPDATED);
        set => SetDateTime(LAST_BOOSTER_UPDATED, value, isSaveImmediately: true);
    }
}
