/*
 * Adds keys to GamePrefs and typed access to CustomPlayerPrefs. Doubles and enums are stored as
 * text through its string methods, while floats go straight to Preferences. The setters save at
 * once only when asked to.
 */
namespace Game;

/// <summary>Preferences of kinds that no feature keeps, and keys that none reads.</summary>
public static class StoredValues
{
    extension(GamePrefs)
    {
        // These texts are the storage keys themselves: changing one cuts off whatever was stored
        // under it.
        public static string PLAYER_SELECTED_ABILITY_ID => "player_selected_ability_id";
        public static string PROGRESSBAR_INDEX => "progressbar_index";
        public static string LAST_MATCH_LEVEL => "last_match_level";
        public static string FREE_SPIN_AVAILABILITY_DATE_TIME => "free_spin_availability_date_time";
        public static string TALENTS_BOOSTER_LAST_UPDATE => "talents_booster_last_update";
        public static string TALENTS_BOOSTER_CURRENT_TALENTS => "talents_booster_current_talents";
        public static string LAST_24H_NO_ADS_SILVER_CHEST_KEY_DATE => "last_24h_no_ads_silver_chest_key_date";
    }

    extension(CustomPlayerPrefs)
    {
        // Missing or unreadable text gives the default instead of an exception.
        public static double GetDouble(string key, double defaultValue = 0) =>
            double.TryParse(CustomPlayerPrefs.GetString(key), out double value) ? value : defaultValue;

        /// <exception cref="ArgumentException">The stored text names no member.</exception>
        public static T GetEnumValue<T>(string key, T defaultValue = default) where T : struct, Enum =>
            CustomPlayerPrefs.GetString(key) is { Length: > 0 } name ? Enum.Parse<T>(name) : defaultValue;

        public static void SetFloat(string key, float value, bool isSaveImmediately = false)
        {
            Preferences.SetFloat(key, value);
            if (isSaveImmediately) CustomPlayerPrefs.Save();
        }

        // G17 writes enough digits for the same double to be read back: 0.1 becomes
        // 0.10000000000000001.
        public static void SetDouble(string key, double value, bool isSaveImmediately = false) =>
            CustomPlayerPrefs.SetString(key, value.ToString("G17"), isSaveImmediately);

        // Stored by name, so members may be reordered, but renaming one makes GetEnumValue throw
        // on text stored earlier.
        public static void SetEnumValue<T>(string key, T value, bool isSaveImmediately = false) where T : struct, Enum =>
            CustomPlayerPrefs.SetString(key, value.ToString(), isSaveImmediately);

        // Clears the preferences of every feature, and saves without being asked.
        public static void DeleteAll()
        {
            Preferences.DeleteAll();
            CustomPlayerPrefs.Save();
        }
    }
}
