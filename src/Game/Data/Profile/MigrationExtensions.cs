/*
 * Moves single values out of CustomPlayerPrefs. Each typed getter reads the stored value before
 * Take deletes its key, and the result tells whether the key was there. MigrateRobotData uses them
 * to carry up to three values into one robot's record.
 */
namespace Game;

/// <summary>Takes what earlier versions kept in the preferences. A key is deleted as it is read, so it is found only once.</summary>
public static class MigrationExtensions
{
    public static bool GetBoolFromCustomPrefsAndDeleteKey(string key, out bool value) =>
        Take(key, CustomPlayerPrefs.GetBool(key), out value);

    public static bool GetIntFromCustomPrefsAndDeleteKey(string key, out int value) => Take(key, CustomPlayerPrefs.GetInt(key), out value);

    public static bool GetFloatFromCustomPrefsAndDeleteKey(string key, out float value) =>
        Take(key, CustomPlayerPrefs.GetFloat(key), out value);

    public static bool GetStringFromCustomPrefsAndDeleteKey(string key, out string value) =>
        Take(key, CustomPlayerPrefs.GetString(key), out value);

    public static bool GetDateFromCustomPrefsAndDeleteKey(string key, out DateTime value) =>
        Take(key, CustomPlayerPrefs.GetDateTime(key), out value);

    /// <summary>
    /// Found values replace the record's own: stored cards of 5 make CardsAmount 5, and a stored
    /// false clears IsUnlocked.
    /// </summary>
    public static void MigrateRobotData(
        this RobotsModelController robots, RobotNameType robotType, string cardsPrefsKey, string levelPrefsKey, string activePrefsKey)
    {
        if (GetIntFromCustomPrefsAndDeleteKey(cardsPrefsKey, out int cards)) Record().CardsAmount = cards;
        if (GetIntFromCustomPrefsAndDeleteKey(levelPrefsKey, out int level)) Record().Level = level;
        if (GetBoolFromCustomPrefsAndDeleteKey(activePrefsKey, out bool active)) Record().IsUnlocked = active;

        // Runs only once a key was found, so a robot without old keys leaves the model unmarked.
        RobotData Record()
        {
            robots.MarkAsDirty();
            return robots.GetRobotsData(robotType);
        }
    }

    static bool Take<T>(string key, T stored, out T value)
    {
        // Assigned even when the key is missing, so callers must go by the result.
        value = stored;
        if (!CustomPlayerPrefs.HasKey(key)) return false;
        CustomPlayerPrefs.DeleteKey(key);
        return true;
    }
}
