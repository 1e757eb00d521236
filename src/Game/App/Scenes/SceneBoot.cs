namespace Game;

/// <summary>Stands on a root of a scene and starts the scene's own managers, as its children, behind the loading screen.</summary>
public class SceneBoot : Script
{
    public ManagersContainer ManagersContainer = new();

    /// <summary>Inactive until the managers stand, for what looks them up as it wakes.</summary>
    public SceneObject? WakesLast;

    readonly List<SceneObject> loadedManagers = [];

    public IReadOnlyList<SceneObject> LoadedManagers => loadedManagers;

    /// <summary>Its share of the loading bar.</summary>
    public virtual int GetTasksCount() => 1;

    /// <param name="completeTaskCallback">Called when the scene is ready.</param>
    public virtual async Task Initialize(Action? completeTaskCallback = null)
    {
        foreach (var template in await ManagersContainer.LoadTemplates())
        {
            var manager = Objects.Create(template, Object);
            loadedManagers.Add(manager);
            ServiceLocator.AddManager(manager, overwrite: true);
        }
        await StartPhases.Run(loadedManagers);
        WakesLast?.Active = true;
        completeTaskCallback?.Invoke();
    }

    /// <summary>Takes the managers out of the registry, and destroys them with this object.</summary>
    internal void ReleaseManagers()
    {
        foreach (var manager in LoadedManagers.Where(manager => manager.IsLive())) manager.GetAll<Script>().ForEach(ServiceLocator.Remove);
        Objects.Destroy(Object);
    }
}
