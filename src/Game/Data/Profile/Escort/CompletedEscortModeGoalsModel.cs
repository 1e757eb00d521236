namespace ZElvoGames.PlayerProfile.Models;

/// <summary>What a finished escort battle leaves for the result screen.</summary>
public sealed class CompletedEscortModeGoalsModel : Model
{
    public bool HasValue;
    public CompletedEscortModeGoalsSaveData Data = new();
}
