namespace Game;

/// <summary>The goals that one battle reached for the first time.</summary>
public sealed class CompletedEscortModeGoalsSaveData
{
    public int MissionIndex;

    /// <summary>Their indices.</summary>
    public List<int> CompletedGoals = [];
}
