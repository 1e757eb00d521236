namespace Engine;

/// <summary>Makes the root objects of a scene, in a fixed order.</summary>
public sealed class SceneDefinition(Action build) : Asset
{
    internal void Build() => build();
}

/// <summary>A loaded scene. It has no objects until it is activated.</summary>
[Shared]
public sealed class Scene
{
    internal readonly List<SceneObject> RootList = [];

    readonly SceneDefinition? definition;
    readonly LoadSceneMode mode;
    Task? activation;

    internal Scene(string address, SceneDefinition? definition = null, LoadSceneMode mode = LoadSceneMode.Single)
    {
        Address = address;
        this.definition = definition;
        this.mode = mode;
    }

    public string Address { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;
    public bool IsUnloaded { get; internal set; }

    /// <summary>In the next frame: destroys the other scenes unless it is additive, builds this one, wakes it.</summary>
    public Task ActivateAsync() => activation ??= ActivateNextFrame();

    internal static void DestroyAll(params Scene[] scenes)
    {
        // A callback of the dying may leave a new object behind; a chain of those must not hang the game.
        const int MostRounds = 8;
        for (int round = 0; round < MostRounds; round++) Destruction.Now([.. scenes.SelectMany(scene => scene.RootList)]);
    }

    async Task ActivateNextFrame()
    {
        await Tasks.NextFrame();
        if (IsUnloaded) throw new OperationCanceledException($"The scene \"{Address}\" was unloaded before its activation.");
        if (mode == LoadSceneMode.Additive)
        {
            Scenes.Add(this, Build);
            return;
        }
        Scenes.Replace(this);
        Build();
    }

    void Build() => Construction.Run(() =>
    {
        definition?.Build();
        return this;
    });
}
