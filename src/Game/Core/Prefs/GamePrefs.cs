/*
 * Gives shared names to preference entries, so that code which writes a value and code which reads
 * it use the same key. A constant can be renamed freely, but a changed text finds nothing under
 * the new key, and a getter of CustomPlayerPrefs then returns its default. The key says nothing of
 * the value's type.
 */
namespace Game;

/// <summary>The keys of the preferences that features share. They are on players' disks, misspellings and all.</summary>
public static partial class GamePrefs
{
    public const string TOTAL_SESSIONS_COUNT = "total_sessions_count";
    public const string USER_NICKNAME = "user_nickname";
    public const string SHOULD_SHOW_DAILY_REWARD = "should_show_daily_reward";
    public const string WAS_PLAYER_RATE_US = "was_player_rate_us";
    public const string EVENT_UNLOCKED = "event_unlocked";
    public const string REWARD_RECEIVED = "reward_recieved";
    /// <summary>
    /// This text and the next two end in "frame" where the constants say FAME, so a search for one
    /// spelling misses the other.
    /// </summary>
    public const string LEVEL_NUMBER_OF_PATH_TO_FAME = "level_number_of_path_to_frame";
    public const string MAX_NUMBER_PROGRESSBAR_PATH_TO_FAME = "max_number_progressbar_path_to_frame";
    public const string MIN_NUMBER_PROGRESSBAR_PATH_TO_FAME = "min_number_progressbar_path_to_frame";
    public const string IS_RATE_US_WAS_CLICKED = "is_rate_us_was_clicked";
    /// <summary>
    /// Not in the snake case of its neighbours: "is_game_restarted" would be a different key.
    /// </summary>
    public const string IS_GAME_RESTARTED_KEY = "IsGameRestarted";
    public const string MEGACHEST_ALARM_KEY = "MEGACHEST_ALARM_KEY";
    /// <summary>
    /// The text shares no word with the constant, yet it alone identifies the stored entry.
    /// </summary>
    public const string IS_NEW_LAND_OPEN = "is_helicopter_supposed_to_fly";
    public const string BOOSTERS_CLAIMED = "boosters_claimed";
    public const string LAST_BOOSTER_UPDATED = "last_booster_updated";
    public const string GLOBAL_LEVEL_COMPENSATION_RECEIVED = "GlobalLevelCompensationReceived";
    public const string NOTIFICATION_STATUS = "notification_status";
    public const string LAST_UNLIMITED_NO_ADS_WOOD_CHEST_KEY_DATE = "last_unlimeted_no_ads_wood_chest_key_date";
    public const string CAME_FROM_LINK = "came_from_link";
    public const string SELECTED_ESCORT_MISSION_INDEX = "selected_escort_mission_index";
    /// <summary>
    /// Separate from SHOULD_SHOW_DAILY_REWARD: setting or deleting one leaves the other as it was.
    /// </summary>
    public const string SHOULD_SHOW_SEVENDAYS_DAILY_REWARD = "should_show_sevendays_daily_reward";
    public const string INTERS_ENABLED = "inters_enabled";

    /// <summary>Read, but never written: they keep their usual value.</summary>
    [Dormant]
    public const string IS_RANDOM_LOCATION = "is_random_location", PLAYER_SELECTED_ABILITY_ID = "player_selected_ability_id",
        PLAYER_TYPE_MAP = "player_type_map", PLAYER_LEVEL_MAP = "player_level_map";
}
