namespace Engine;

/// <summary>Makes, finds and destroys scene objects.</summary>
public static class Objects
{
    static readonly List<SceneObject> all = [];

    /// <summary>An empty active object, the last child of its parent or a root of the active scene.</summary>
    public static SceneObject New(string name, SceneObject? parent = null) => New(name, new Transform(), parent);

    /// <summary>The same with another kind of transform, such as a UI rectangle.</summary>
    public static SceneObject New<TTransform>(string name, SceneObject? parent = null) where TTransform : Transform, new() =>
        New(name, new TTransform(), parent);

    /// <summary>Puts together all that <paramref name="build"/> makes and only then wakes it.</summary>
    public static SceneObject Build(
        Func<SceneObject> build, SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null) =>
        Construction.Run(() =>
        {
            var root = build();
            root.SetParent(parent, keepWorld: false);
            if (position is { } at) root.Transform.Position = at;
            if (rotation is { } turn) root.Transform.Rotation = turn;
            return root;
        });

    /// <summary>A fresh object from a template; position and rotation are in world space.</summary>
    public static SceneObject Create(
        Template template, SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null) =>
        Build(template.Build, parent, position, rotation);

    public static T Create<T>(Template template, SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null)
        where T : class => Create(template, parent, position, rotation).Require<T>();

    /// <summary>A copy of the tree with its authored fields, and with handlers of its own.</summary>
    public static SceneObject Copy(SceneObject live, SceneObject? parent = null) => Build(() => TreeCopy.Of(live), parent);

    /// <summary>In the order of creation.</summary>
    public static List<T> All<T>(bool inactiveToo = false) where T : class
    {
        List<T> found = [];
        foreach (var candidate in Living(inactiveToo))
            foreach (var component in candidate.ComponentList)
                if (component is T wanted) found.Add(wanted);
        return found;
    }

    public static T? First<T>(bool inactiveToo = false) where T : class
    {
        foreach (var candidate in all)
            if (Counts(candidate, inactiveToo) && candidate.Get<T>() is { } found) return found;
        return null;
    }

    public static SceneObject? Named(string name) => Living(inactiveToo: false).FirstOrDefault(o => o.Name == name);

    /// <summary>At the end of the frame, or of the one in which that many scaled seconds have passed.</summary>
    public static void Destroy(SceneObject? target, float seconds = 0) => Destruction.Schedule(target, seconds);

    /// <inheritdoc cref="Destroy(SceneObject, float)"/>
    public static void Destroy(Component? target, float seconds = 0) => Destruction.Schedule(target, seconds);

    /// <summary>Inside the call. Prefer <c>Destroy</c>: whoever is running may still need the object.</summary>
    public static void DestroyNow(SceneObject? target) => Destruction.Now(target);

    /// <inheritdoc cref="DestroyNow(SceneObject)"/>
    public static void DestroyNow(Component? target) => Destruction.Now(target);

    internal static SceneObject New(string name, Transform transform, SceneObject? parent)
    {
        var made = new SceneObject(name, transform) { Held = true };
        made.SetParent(parent, keepWorld: false);
        if (Construction.Takes(made)) return made;

        Admit(made);
        Activation.Refresh(made);
        return made;
    }

    /// <summary>Lets a finished object into the world; it has not woken yet.</summary>
    internal static void Admit(SceneObject made)
    {
        made.Held = false;
        all.Add(made);
        if (made.Parent is null && made.Home is null) made.MoveTo(Scenes.Active);
    }

    internal static void ForgetDestroyed() => all.RemoveAll(static o => o.IsDestroyed);

    static IEnumerable<SceneObject> Living(bool inactiveToo) => all.Where(o => Counts(o, inactiveToo));

    static bool Counts(SceneObject candidate, bool inactiveToo) => inactiveToo ? !candidate.IsDestroyed : candidate.ActiveInScene;
}
