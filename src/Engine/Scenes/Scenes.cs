namespace Engine;

/// <summary>One scene is active at a time; beside it stands what survives loads.</summary>
public static class Scenes
{
    static readonly List<Array> scratches = [];

    public static Scene Active { get; private set; } = new("");

    internal static Scene Lasting { get; } = new("lasting");

    /// <summary>Without <paramref name="activate"/> nothing visible changes. An unknown address fails the load.</summary>
    public static SceneLoad LoadAsync(AssetRef<SceneDefinition> scene, bool activate = true) => new(Load(scene, activate));

    /// <summary>
    /// An array for the answers of queries, to be kept in a static field. It is emptied when a scene ends:
    /// each collider left in it would keep a whole battle in memory.
    /// </summary>
    public static T[] Scratch<T>(int length)
    {
        var scratch = new T[length];
        scratches.Add(scratch);
        return scratch;
    }

    internal static void Replace(Scene next)
    {
        Scene.DestroyAll(Active);
        Audio.LeaveScene();
        scratches.ForEach(Array.Clear);
        Active = next;
    }

    internal static void Reset()
    {
        Scene.DestroyAll(Active, Lasting);
        Active = new Scene("");
    }

    static async Task<Scene> Load(AssetRef<SceneDefinition> reference, bool activate)
    {
        var scene = new Scene(reference.Address, await Assets.LoadAsync(reference));
        if (activate) await scene.ActivateAsync();
        return scene;
    }
}
