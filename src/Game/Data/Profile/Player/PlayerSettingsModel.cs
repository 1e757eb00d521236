namespace ZElvoGames.PlayerProfile.Models;

/// <summary>What the player chose in the settings.</summary>
public sealed class PlayerSettingsModel : Model
{
    public PlayerSettingsData SettingsData = new();
}
