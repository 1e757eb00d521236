namespace Game;

/// <summary>What the player chose in the settings.</summary>
public sealed class PlayerSettingsModel : Model
{
    public PlayerSettingsData SettingsData = new();
}

/// <summary>The switches, and the volumes from 0 to 1.</summary>
public sealed class PlayerSettingsData
{
    public bool IsVibrationEnabled;
    public bool IsPushNotificationEnabled;
    [Within(0, 1)] public float MusicVolume = 0.5f;
    [Within(0, 1)] public float SfxVolume = 0.5f;
}

/// <summary>Hands out the settings.</summary>
public sealed class PlayerSettingsModelController : ModelController<PlayerSettingsModel>
{
    public PlayerSettingsData GetPlayerSettingsData() => Model.SettingsData;
}
