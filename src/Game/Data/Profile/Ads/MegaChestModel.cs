namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The chest that fills with watched advertisements.</summary>
public sealed class MegaChestModel : Model
{
    public MegaChestData Data = new() { EndTime = Clock.Utc };
}
