using System.Globalization;

namespace Game;

/// <summary>
/// The game's way to <see cref="Preferences"/>. A value reaches the disk with the profile's next save, which begins within a frame
/// when asked for. So a mark and what it stands for are saved together if they change in the same frame, in whichever order.
/// </summary>
public static class CustomPlayerPrefs
{
    public static bool HasKey(string key) => Preferences.Has(key);

    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);
    public static bool GetBool(string key, bool defaultValue = false) => GetInt(key, defaultValue ? 1 : 0) == 1;
    public static float GetFloat(string key, float defaultValue = 0) => Preferences.GetFloat(key, defaultValue);
    public static string GetString(string key, string defaultValue = "") => Preferences.GetString(key, defaultValue);

    public static DateTime GetDateTime(string key, DateTime defaultValue = default) =>
        GetString(key).Split(' ') is [var clock, var kindName]
        && DateTime.TryParseExact(clock, "O", null, DateTimeStyles.None, out var value)
        && Enum.TryParse(kindName, out DateTimeKind kind) && Enum.IsDefined(kind)
        && SaneValues.IsSane(value) && !SaneValues.IsAheadOfTime(value)
            ? DateTime.SpecifyKind(value, kind)
            : defaultValue;

    public static void SetInt(string key, int value, bool isSaveImmediately = false) =>
        Set(Preferences.SetInt, key, value, isSaveImmediately);

    public static void SetBool(string key, bool value, bool isSaveImmediately = false) => SetInt(key, value ? 1 : 0, isSaveImmediately);

    public static void SetString(string key, string? value, bool isSaveImmediately = false) =>
        Set(Preferences.SetString, key, value, isSaveImmediately);

    /// <summary>The kind is stored apart from the reading of the clock, so that no time zone shifts it on its way back.</summary>
    public static void SetDateTime(string key, DateTime value, bool isSaveImmediately = false) =>
        SetString(key, $"{new DateTime(value.Ticks):O} {value.Kind}", isSaveImmediately);

    public static void DeleteKey(string key)
    {
        Preferences.Delete(key);
        Save();
    }

    public static void Save() => Preferences.Save();

    static void Set<T>(Action<string, T> store, string key, T value, bool isSaveImmediately)
    {
        store(key, value);
        if (isSaveImmediately) Save();
    }
}
