namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The timed chests of the lands.</summary>
public sealed class LandChestsModel : Model
{
    public List<LandChestSaveData> LandChests = [];
}
