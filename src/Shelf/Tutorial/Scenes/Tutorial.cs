namespace Game;

/// <summary>
/// Runs a scene's own list of stages, one at each call. Unlike the <see cref="TutorialManager"/> it neither ends the player's tutorial
/// nor tells of its own end.
/// </summary>
public sealed class Tutorial : Script
{
    public List<TutorialStage> Stages = [];

    int currentStageIndex;

    static TutorialModelController Progress => TutorialManager.Progress;

    /// <summary>Goes on at the saved stage; at the first one when that is none of these.</summary>
    public void Initialize() =>
        currentStageIndex = Math.Max(0, Stages.FindIndex(stage => stage.Name == Progress.GetTutorialData().StageName));

    public void ExecuteStage() => Stages[currentStageIndex].Execute();

    public void SetNextStage()
    {
        if (TryCompleteTutorial()) return;
        ServiceLocator.GetManager<AnalyticsManager>().TrackTutorialState(currentStageIndex, Stages[currentStageIndex].Name);
        currentStageIndex++;
        if (!TryCompleteTutorial()) SaveTutorialProgress(Stages[currentStageIndex].Name, actionIndex: 0);
    }

    /// <summary>The last stage is over.</summary>
    public bool TryCompleteTutorial() => currentStageIndex >= Stages.Count;

    /// <param name="actionIndex">Is not stored: a stage begins anew.</param>
    public void SaveTutorialProgress(string stageName, int actionIndex)
    {
        Progress.GetTutorialData().StageName = stageName;
        Progress.MarkAsDirty();
    }
}
