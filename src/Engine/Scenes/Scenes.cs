namespace Engine;

/// <summary>One scene is active and takes the new objects; beside it stand additive ones, and what survives loads.</summary>
public static class Scenes
{
    static readonly List<Array> scratches = [];

    /// <summary>The scenes that stand beside the active one, oldest first.</summary>
    static readonly List<Scene> others = [];

    public static Scene Active { get; private set; } = new("");

    internal static Scene Lasting { get; } = new("lasting");

    /// <summary>Without <paramref name="activate"/> nothing visible changes. An unknown address fails the load.</summary>
    public static SceneLoad LoadAsync(AssetRef<SceneDefinition> scene, bool activate = true, LoadSceneMode mode = LoadSceneMode.Single) =>
        new(scene, activate, mode);

    public static bool IsLoaded(string address) => Active.Address == address || others.Exists(scene => scene.Address == address);

    /// <summary>Makes another standing scene the one that takes new objects.</summary>
    public static void SetActive(Scene scene)
    {
        if (scene == Active) return;
        if (!others.Remove(scene)) throw new ArgumentException($"Scene \"{scene.Address}\": expected an activated one.", nameof(scene));
        others.Insert(0, Active);
        Active = scene;
    }

    /// <summary>In the next frame. If it is the active one, the oldest other takes its place.</summary>
    public static async Task UnloadAsync(Scene scene)
    {
        await Tasks.NextFrame();
        Unload(scene);
    }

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
        UnloadAll();
        Audio.LeaveScene();
        Physics.LeaveScene();
        scratches.ForEach(Array.Clear);
        Active = next;
    }

    internal static void Reset()
    {
        UnloadAll(Lasting);
        Active = new Scene("");
    }

    /// <summary>While it is built, new objects go into it.</summary>
    internal static void Add(Scene scene, Action build)
    {
        var active = Active;
        others.Add(scene);
        SetActive(scene);
        try
        {
            build();
        }
        finally
        {
            SetActive(active);
        }
    }

    internal static void Unload(Scene scene)
    {
        if (scene == Active && others.Count == 0)
        {
            Replace(new Scene(""));
            return;
        }
        if (scene == Active) SetActive(others[0]);
        others.Remove(scene);
        scene.IsUnloaded = true;
        Scene.DestroyAll(scene);
    }

    static void UnloadAll(params Scene[] andEmpty)
    {
        Scene[] leaving = [Active, .. others];
        others.Clear();
        foreach (var scene in leaving) scene.IsUnloaded = true;
        Scene.DestroyAll([.. leaving, .. andEmpty]);
    }
}
