namespace Game;

/// <summary>What the machine is called. A desktop has no advertising identifier.</summary>
public static class PlatformUtils
{
    const string EditorIdKey = "plexa_editor_user_id";
    const int EditorIdLimit = 99_999;

    public static string GetName() => App.Platform.ToString().ToLowerInvariant();
    public static string GetOSVersion() => Environment.OSVersion.Version.ToString();
    public static string GetDeviceId() => App.DeviceId;
    public static string GetAdsId() => "notset";
    public static string GetSystemAdsId() => "";

    /// <summary>Drawn once and kept in the preferences.</summary>
    public static string GetEditorUniqueID()
    {
        if (!Preferences.Has(EditorIdKey)) Preferences.SetInt(EditorIdKey, Rand.Range(1, EditorIdLimit));
        return Preferences.GetInt(EditorIdKey).ToString();
    }
}
