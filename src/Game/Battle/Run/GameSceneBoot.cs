namespace Game;

/// <summary>Starts the managers of a battle and then enters its level.</summary>
public sealed class GameSceneBoot : SceneBoot
{
    /// <summary>None for a scene in which nothing is fought.</summary>
    public LevelEntryPoint? LevelEntryPoint;

    public override int GetTasksCount() => 2;

    public override async Task Initialize(Action? completeTaskCallback = null)
    {
        if (ServiceLocator.TryGetManager(out MinimalisticTutorialManager? tutorial)) ManagersContainer = tutorial.GameManagersContainer;
        await base.Initialize();
        if (LevelEntryPoint is not null)
        {
            await LevelEntryPoint.Enter();
            LevelEntryPoint.PostEnter();
        }
        completeTaskCallback?.Invoke();
    }
}
