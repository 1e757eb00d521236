namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The player's record of all time.</summary>
public sealed class PlayerProgressionModel : Model
{
    public PlayerProgressionData ProgressionData = new();
}
