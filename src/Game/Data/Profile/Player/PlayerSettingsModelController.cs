namespace Game;

/// <summary>Hands out the settings.</summary>
public sealed class PlayerSettingsModelController : ModelController<PlayerSettingsModel>
{
    public PlayerSettingsData GetPlayerSettingsData() => Model.SettingsData;

    public void SetPlayerSettingsData(PlayerSettingsData settings)
    {
        Model.SettingsData = settings;
        MarkAsDirty();
    }
}
