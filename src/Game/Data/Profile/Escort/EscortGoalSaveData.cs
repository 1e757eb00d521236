namespace Game;

/// <summary>Which goals of one mission were ever reached.</summary>
public sealed class EscortGoalSaveData
{
    public List<bool> CompletedGoals = [];

    public bool IsCompletedGoal(int goalIndex) => CompletedGoals.IsSet(goalIndex);

    /// <summary>True when it had been reached before.</summary>
    public bool CompleteGoal(int goalIndex)
    {
        bool before = IsCompletedGoal(goalIndex);
        CompletedGoals.Raise(goalIndex);
        return before;
    }
}
