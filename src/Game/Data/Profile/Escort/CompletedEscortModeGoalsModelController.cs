namespace Game;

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
