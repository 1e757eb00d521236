namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The player's way across the map.</summary>
public sealed class LandsModel : Model
{
    public LandsSaveData LandsData = new();
}
