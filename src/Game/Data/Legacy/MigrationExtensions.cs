using System.Diagnostics.CodeAnalysis;
using System.Runtime.Serialization;

namespace Game;

/// <summary>
/// Takes what earlier versions kept in the preferences and in binary files. Each is found only once, but leaves the disk only with
/// the save that holds its value: so put the value into its model at once.
/// </summary>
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

    /// <summary>A file that is damaged or holds something else is set aside unchanged, and counts as missing.</summary>
    public static bool GetFromFileAndDelete<T>(string filePath, [NotNullWhen(true)] out T? result) where T : class
    {
        result = null;
        if (!Files.Exists(filePath) || PlayerProfile.AwaitsDeletion(filePath)) return false;
        try
        {
            result = LegacyReader.Read<T>(Files.ReadAllBytes(filePath));
            PlayerProfile.DeleteWithNextSave(filePath);
            return true;
        }
        catch (Exception error) when (error is SerializationException || Files.IsFailure(error))
        {
            Log.Warning($"The old file {filePath} cannot be read and is set aside: {error.Message}");
            PlayerProfile.AddIncidents(new LoadIncident(filePath, LoadOutcome.Lost, SetAside(filePath, Files.AsideExtension)));
            return false;
        }
    }

    /// <summary>Where the file lies now; none if it is missing or cannot be moved.</summary>
    internal static string? SetAside(string filePath, string extension)
    {
        string aside = Path.Combine(Files.Folder, filePath + extension);
        return Files.Exists(filePath) && Files.Attempt(() => Files.Move(filePath, aside)) ? aside : null;
    }

    public static void MigrateRobotData(
        this RobotsModelController robots, RobotNameType robotType, string cardsPrefsKey, string levelPrefsKey, string activePrefsKey)
    {
        if (GetIntFromCustomPrefsAndDeleteKey(cardsPrefsKey, out int cards)) Record().CardsAmount = cards;
        if (GetIntFromCustomPrefsAndDeleteKey(levelPrefsKey, out int level))
        {
            robots.KeepLevel(level);

            // Which leaves no lost level to compensate for.
            CustomPlayerPrefs.SetBool(GamePrefs.GLOBAL_LEVEL_COMPENSATION_RECEIVED, true);
        }
        if (GetBoolFromCustomPrefsAndDeleteKey(activePrefsKey, out bool active)) Record().IsUnlocked = active;

        OwnedRobot Record()
        {
            robots.MarkAsDirty();
            return robots.GetRobot(robotType);
        }
    }

    static bool Take<T>(string key, T stored, out T value)
    {
        value = stored;
        if (!CustomPlayerPrefs.HasKey(key)) return false;
        CustomPlayerPrefs.DeleteKey(key);
        return true;
    }
}
