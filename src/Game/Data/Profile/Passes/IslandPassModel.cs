namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The pass whose rewards come with the lands, on a free, a golden and an epic track.</summary>
public sealed class IslandPassModel : Model
{
    public bool HasGoldenPass;
    public bool HasEpicPass;
    public List<IslandPassSaveData> PassProgress = [];
}
