namespace Game;

/// <summary>What a finished escort battle leaves for the result screen.</summary>
public sealed class CompletedEscortModeGoalsModel : Model
{
    public bool HasValue;
    public CompletedEscortModeGoalsSaveData Data = new();
}

/// <summary>The goals that one battle reached for the first time.</summary>
public sealed class CompletedEscortModeGoalsSaveData
{
    public int MissionIndex;

    /// <summary>Their indices.</summary>
    public List<int> CompletedGoals = [];
}

/// <summary>Carries the goals of an escort battle to the result screen.</summary>
public sealed class CompletedEscortModeGoalsModelController : ModelController<CompletedEscortModeGoalsModel>
{
    public bool HasValue => Model.HasValue;

    public CompletedEscortModeGoalsSaveData GetCompletedGoalsData() => Model.Data;

    public void SetCompletedGoalsData(CompletedEscortModeGoalsSaveData goals)
    {
        (Model.HasValue, Model.Data) = (true, goals);
        MarkAsDirty();
    }

    public void Clear()
    {
        Model = CreateModel();
        MarkAsDirty();
    }
}
