// The action kit has a SceneLoader too.
namespace Game.Services;

/// <summary>
/// Loads scenes with progress and time-outs and remembers them, so that a preloaded one can be activated by its
/// reference and all can be unloaded at once. The game's own switches go through <see cref="ApplicationManager"/>.
/// </summary>
static class SceneLoader
{
    /// <summary>The part of a switch's progress that stands for its loading scene.</summary>
    const float LoadingSceneShare = 0.1f;

    static readonly OrderedDictionary<string, SceneLoad> loaded = [];

    public static bool IsLoading { get; set; }

    public static string Id(AssetRef<SceneDefinition> sceneRef) => sceneRef.Address;

    /// <summary>A single load first unloads every tracked scene.</summary>
    /// <param name="timeout">In game time.</param>
    public static async Task<Scene> LoadAsync(
        AssetRef<SceneDefinition> sceneRef, LoadSceneMode mode, bool activateOnLoad = true, IProgress<float>? progress = null,
        TimeSpan? timeout = null, CancellationToken token = default)
    {
        Require(sceneRef);
        if (mode == LoadSceneMode.Single) await UnloadAllTrackedAsync(progress, token);
        return (await Track(sceneRef, mode, activateOnLoad, progress, timeout, token)).Scene!;
    }

    public static async Task<SceneLoad> PreloadAsync(
        AssetRef<SceneDefinition> sceneRef, LoadSceneMode mode, IProgress<float>? progress = null,
        TimeSpan? timeout = null, CancellationToken token = default)
    {
        Require(sceneRef);
        return await Track(sceneRef, mode, activate: false, progress, timeout, token);
    }

    public static async Task ActivateAsync(
        AssetRef<SceneDefinition> sceneRef, IProgress<float>? progress = null, CancellationToken token = default)
    {
        if (!loaded.TryGetValue(Id(sceneRef), out var handle))
            throw new InvalidOperationException($"Scene '{Id(sceneRef)}' is not preloaded.");
        await ActivateAsync(handle, progress, token);
    }

    public static async Task ActivateAsync(SceneLoad handle, IProgress<float>? progress = null, CancellationToken token = default)
    {
        if (!handle.IsValid) throw new ArgumentException("Invalid handle");
        var activation = (await handle).ActivateAsync();
        while (!activation.IsCompleted)
        {
            token.ThrowIfCancellationRequested();
            progress?.Report(0);
            await Tasks.NextFrame(CancellationToken.None);
        }
        await activation;
        progress?.Report(1);
    }

    /// <summary>Whatever happens, the loading scene does not stay.</summary>
    public static async Task SwitchAsync(
        AssetRef<SceneDefinition> targetScene, AssetRef<SceneDefinition> loadingScene = default,
        IProgress<float>? progress = null, CancellationToken token = default)
    {
        try
        {
            if (loadingScene.IsValid) await LoadAsync(loadingScene, LoadSceneMode.Additive, true, progress, null, token);
            await LoadAsync(targetScene, LoadSceneMode.Single, true, new TargetProgress(progress), null, token);
        }
        finally
        {
            // Only if it is still there: by now the active scene is the target.
            await UnloadAsync(loadingScene, releaseIfMissing: false);
        }
    }

    /// <summary>True when a scene was unloaded.</summary>
    /// <param name="releaseIfMissing">Unloads the active scene instead of one that is not tracked.</param>
    public static async Task<bool> UnloadAsync(AssetRef<SceneDefinition> sceneRef, bool releaseIfMissing = false)
    {
        if (loaded.GetValueOrDefault(Id(sceneRef)) is { IsValid: true, Scene: { } scene })
        {
            await Scenes.UnloadAsync(scene);
            loaded.Remove(Id(sceneRef));
            return true;
        }

        // The scene without an address only stands in while none is loaded.
        if (!releaseIfMissing || Scenes.Active.Address.Length == 0) return false;
        await Scenes.UnloadAsync(Scenes.Active);
        return true;
    }

    public static async Task UnloadAllTrackedAsync(IProgress<float>? progress = null, CancellationToken token = default)
    {
        string[] ids = [.. loaded.Keys];
        if (ids.Length == 0) return;
        foreach (var (index, id) in ids.Index())
        {
            token.ThrowIfCancellationRequested();
            await UnloadAsync(id);
            loaded.Remove(id);
            progress?.Report((index + 1f) / ids.Length);
            await Tasks.NextFrame(CancellationToken.None);
        }
        progress?.Report(1);
    }

    /// <summary>-1 for a scene that is not tracked, or gone.</summary>
    public static float GetProgress(AssetRef<SceneDefinition> sceneRef) =>
        loaded.GetValueOrDefault(Id(sceneRef)) is { IsValid: true } handle ? handle.Progress : -1;

    public static float PercentComplete(SceneLoad? handle) => handle is { IsValid: true } ? handle.Progress : 0;

    public static void SafeRelease(SceneLoad? handle)
    {
        if (handle is { IsValid: true }) Guard.Run(static valid => valid.Release(), handle);
    }

    static void Require(AssetRef<SceneDefinition> sceneRef)
    {
        if (!sceneRef.IsValid) throw new ArgumentException("Invalid AssetReference", nameof(sceneRef));
    }

    static async Task<SceneLoad> Track(
        AssetRef<SceneDefinition> sceneRef, LoadSceneMode mode, bool activate, IProgress<float>? progress,
        TimeSpan? timeout, CancellationToken token)
    {
        IsLoading = true;
        var handle = Scenes.LoadAsync(sceneRef, activate, mode);
        try
        {
            double? deadline = Clock.Now + timeout?.TotalSeconds;
            while (!handle.IsDone)
            {
                token.ThrowIfCancellationRequested();
                if (Clock.Now >= deadline) throw new TimeoutException($"Scene '{Id(sceneRef)}' was not loaded within {timeout}.");
                progress?.Report(handle.Progress);
                await Tasks.NextFrame(CancellationToken.None);
            }
            await handle;
            progress?.Report(1);

            // A handle whose scene was replaced behind this class's back must not shadow the new one.
            if (loaded.GetValueOrDefault(Id(sceneRef)) is not { IsValid: true }) loaded[Id(sceneRef)] = handle;
            return handle;
        }
        catch
        {
            SafeRelease(handle);
            throw;
        }
        finally
        {
            IsLoading = false;
        }
    }

    sealed class TargetProgress(IProgress<float>? whole) : IProgress<float>
    {
        public void Report(float value) => whole?.Report(Math.Clamp(LoadingSceneShare + (1 - LoadingSceneShare) * value, 0, 1));
    }
}
