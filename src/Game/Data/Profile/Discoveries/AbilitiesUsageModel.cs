namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The collection of ability cards.</summary>
public sealed class AbilitiesUsageModel : Model
{
    public AbilitiesUsagesData AbilitiesUsagesData = new();
}
