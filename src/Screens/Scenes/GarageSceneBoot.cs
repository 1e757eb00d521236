namespace Screens;

/// <summary>Starts the managers of the lobby and then its garage.</summary>
public sealed class GarageSceneBoot(Garage garage) : SceneBoot
{
    public override async Task Initialize(Action? completeTaskCallback = null)
    {
        // Or the pools of the last battle would keep all of it in memory.
        PoolRegistry.RemoveDestroyed();
        ServiceLocator.GetManager<ApplicationStateManager>().NoteReturn();
        await base.Initialize(completeTaskCallback);
        garage.Initialize();
    }
}
