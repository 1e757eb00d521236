namespace Game;

/// <summary>The switches, and the volumes from 0 to 1.</summary>
public sealed class PlayerSettingsData
{
    public bool IsVibrationEnabled;
    public bool IsPushNotificationEnabled;
    [Within(0, 1)] public float MusicVolume = 0.5f;
    [Within(0, 1)] public float SfxVolume = 0.5f;
}
