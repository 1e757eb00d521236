/*
 * Exposes simple pieces of player state as properties over preferences. Nothing is cached: each
 * read and write goes straight to the preference whose key comes from GamePrefs, and no event is
 * raised, so code that shows a value has to read it again. Some setters also ask for an immediate
 * save.
 */
using static Game.CustomPlayerPrefs;
using static Game.GamePrefs;

namespace Game;

// Flags, counters and dates that nobody listens to.
public sealed partial class ProgressManager
{
    public int TotalSessionsCount { get => GetInt(TOTAL_SESSIONS_COUNT); set => SetInt(TOTAL_SESSIONS_COUNT, value); }

    public int MultiplierForChestOpening
    {
        get => GetInt(MULTIPLIER_FOR_CHEST_OPENING);
        set => SetInt(MULTIPLIER_FOR_CHEST_OPENING, value);
    }

    public int ChestIndexSelected { get => GetInt(CHEST_INDEX); set => SetInt(CHEST_INDEX, value); }
    public int OfferSilverChestSateCount { get => GetInt(OFFER_CHEST_COUNT); set => SetInt(OFFER_CHEST_COUNT, value); }
    public int NotificationPermissionStatus { get => GetInt(NOTIFICATION_STATUS); set => SetInt(NOTIFICATION_STATUS, value); }
    public bool WasPlayerRate { get => GetBool(WAS_PLAYER_RATE_US); set => SetBool(WAS_PLAYER_RATE_US, value); }
    public bool IsRateUsButtonWasClicked { get => GetBool(IS_RATE_US_WAS_CLICKED); set => SetBool(IS_RATE_US_WAS_CLICKED, value); }
    public bool CameFromLink { get => GetBool(CAME_FROM_LINK); set => SetBool(CAME_FROM_LINK, value); }
    public int BoostersClaimed { get => GetInt(BOOSTERS_CLAIMED); set => SetInt(BOOSTERS_CLAIMED, value, isSaveImmediately: true); }

    public bool IsHelicopterSupposedToFly
    {
        get => GetBool(IS_HELICOPTER_SUPPOSED_TO_FLY);
        set => SetBool(IS_HELICOPTER_SUPPOSED_TO_FLY, value);
    }

    /// <summary>
    /// Reads as true until something is stored, so a player without this preference counts as still
    /// needing the transfer.
    /// </summary>
    public bool NeedToTransferLevel
    {
        get => GetBool(NEED_TO_TRANSFER_ROBOT_LEVEL, true);
        set => SetBool(NEED_TO_TRANSFER_ROBOT_LEVEL, value, isSaveImmediately: true);
    }

    public DateTime NextFreeSpinAvailability
    {
        // Local time. Until a value is stored it reads as one day before the moment of reading,
        // which is always in the past.
        get => GetDateTime(FREE_SPIN_AVAILABILITY_DATE_TIME, Clock.Local.AddDays(-1));
        set => SetDateTime(FREE_SPIN_AVAILABILITY_DATE_TIME, value);
    }

    public DateTime LastBoosterUpdate
    {
        get => GetDateTime(LAST_BOOSTER_UPDATED);
        set => SetDateTime(LAST_BOOSTER_UPDATED, value, isSaveImmediately: true);
    }

    public DateTime TalentsBoosterLastUpdate
    {
        get => GetDateTime(TALENTS_BOOSTER_LAST_UPDATE);
        set => SetDateTime(TALENTS_BOOSTER_LAST_UPDATE, value, isSaveImmediately: true);
    }

    /// <summary>A new list each time, without the stored pieces that name no talent.</summary>
    public List<TalentType> TalentsBoosterCurrentTalents
    {
        // Changing the returned list stores nothing; the changed list has to be assigned back.
        get => [.. GetString(TALENTS_BOOSTER_CURRENT_TALENTS).Split(',').Select(ParseTalent).OfType<TalentType>()];
        // Talents are stored by number, such as "2,5", so renumbering TalentType would change what
        // saved lists mean. Order and duplicates survive. An empty list is stored too, but without
        // asking for an immediate save.
        set => SetString(TALENTS_BOOSTER_CURRENT_TALENTS, string.Join(',', value.Select(t => (int)t)), isSaveImmediately: value.Count > 0);
    }

    /// <summary>
    /// Null for text that is no whole number and for numbers without a TalentType member; the
    /// reader's OfType then drops it. This is also how a stored empty list comes back empty, since
    /// Split yields one blank piece.
    /// </summary>
    static TalentType? ParseTalent(string text) =>
        int.TryParse(text, out int number) && Enum.IsDefined((TalentType)number) ? (TalentType)number : null;
}
