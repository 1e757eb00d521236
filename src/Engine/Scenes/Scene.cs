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
    Task? activation;

    internal Scene(string address, SceneDefinition? definition = null)
    {
        Address = address;
        this.definition = definition;
    }

    public string Address { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>In the next frame: destroys the active scene, builds this one, wakes it.</summary>
    public Task ActivateAsync() => activation ??= ActivateNextFrame();

    async Task ActivateNextFrame()
    {
        await Tasks.NextFrame();
        Scenes.Replace(this);
        Construction.Run(() =>
        {
            definition?.Build();
            return this;
        });
    }

    internal static void DestroyAll(params Scene[] scenes)
    {
        // A callback of the dying may leave a new object behind; a chain of those must not hang the game.
        const int MostRounds = 8;
        for (int round = 0; round < MostRounds; round++) Destruction.Now([.. scenes.SelectMany(scene => scene.RootList)]);
    }
}
