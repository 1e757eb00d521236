using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A scene on its way: await it, yield it, or watch it from a loading bar.</summary>
public sealed class SceneLoad
{
    readonly Task<Scene> loading;

    internal SceneLoad(Task<Scene> loading) => this.loading = loading;

    public bool IsDone => loading.IsCompleted;

    /// <summary>Scenes are code, so there is nothing between not yet and done.</summary>
    public float Progress => IsDone ? 1 : 0;

    /// <summary>None until the load has succeeded.</summary>
    public Scene? Scene => loading.IsCompletedSuccessfully ? loading.Result : null;

    internal Task Task => loading;

    public TaskAwaiter<Scene> GetAwaiter() => loading.GetAwaiter();
}
