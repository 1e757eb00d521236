namespace Game;

/// <summary>Hands out the settings.</summary>
public sealed class PlayerSettingsModelController : ModelController<PlayerSettingsModel>
{
    public PlayerSettingsData GetPlayerSettingsData() => Model.SettingsData;
}
