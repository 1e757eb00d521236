namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The trophy road.</summary>
public sealed class PathToFameModel : Model
{
    public int TrophyCount;

    /// <summary>By step; it reaches only as far as the highest one collected.</summary>
    public List<PathToFameElementData> PathToFameElementsData = [];
}
