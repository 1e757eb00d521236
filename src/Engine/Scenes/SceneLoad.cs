using System.Runtime.CompilerServices;

namespace Engine;

public enum LoadSceneMode
{
    /// <summary>Takes the place of all loaded scenes.</summary>
    Single,

    /// <summary>Stands beside them.</summary>
    Additive,
}

/// <summary>A scene on its way: await it, yield it, or watch it from a loading bar.</summary>
public sealed class SceneLoad
{
    readonly Task<Scene> loading;
    Scene? loaded;
    bool isReleased;

    internal SceneLoad(AssetRef<SceneDefinition> reference, bool activate, LoadSceneMode mode) =>
        loading = Load(reference, activate, mode);

    public bool IsDone => loading.IsCompleted;

    /// <summary>False once it was released or its scene has been unloaded.</summary>
    public bool IsValid => !isReleased && loaded is not { IsUnloaded: true };

    /// <summary>Scenes are code, so there is nothing between not yet and done.</summary>
    public float Progress => IsDone ? 1 : 0;

    /// <summary>None until the load has succeeded.</summary>
    public Scene? Scene => loading.IsCompletedSuccessfully ? loading.Result : null;

    internal Task Task => loading;

    public TaskAwaiter<Scene> GetAwaiter() => loading.GetAwaiter();

    /// <summary>Cancels the load, or unloads its scene at once.</summary>
    public void Release()
    {
        isReleased = true;
        if (loaded is not null) Scenes.Unload(loaded);
    }

    async Task<Scene> Load(AssetRef<SceneDefinition> reference, bool activate, LoadSceneMode mode)
    {
        var definition = await Assets.LoadAsync(reference);
        if (isReleased) throw new OperationCanceledException();
        loaded = new Scene(reference.Address, definition, mode);
        if (activate) await loaded.ActivateAsync();
        return loaded;
    }
}
