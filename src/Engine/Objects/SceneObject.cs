namespace Engine;

/// <summary>A named place in the tree of a scene, carrying components. Made by <see cref="Objects"/>.</summary>
public sealed partial class SceneObject : ILive
{
    internal readonly List<SceneObject> ChildList = [];
    internal readonly List<Component> ComponentList = [];

    bool active = true, warned;
    CancellationTokenSource? life;

    internal SceneObject(string name, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Object = this;
        ComponentList.Add(transform);
    }

    public string Name { get; set => field = RefusesWrites() ? field : value; }
    public Transform Transform { get; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => ChildList;
    public IReadOnlyList<Component> Components => ComponentList;
    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>None for a specimen and for an object that is still being built.</summary>
    public Scene? Scene => Root.Home;

    /// <summary>0 to 31; see <see cref="LayerSet"/>.</summary>
    public int Layer
    {
        get;
        set
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)value, (uint)LayerTable.Count, nameof(Layer));
            if (field == value || RefusesWrites()) return;
            field = value;
            Broadphase.OnLayerChanged(this);
        }
    }

    /// <summary>The object's own flag. Changing it runs the callbacks of the whole tree before it returns.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || RefusesWrites()) return;
            active = value;
            Parent?.Transform.OnChildrenChanged();
            Activation.Refresh(this);
        }
    }

    /// <summary>Active together with all its parents, and fully built.</summary>
    public bool ActiveInScene { get; internal set; }

    public bool IsDestroyed { get; internal set; }

    /// <summary>It or a parent will be destroyed at the end of this frame.</summary>
    public bool IsDying => !IsDestroyed && (Doomed || Ending || Parent is { IsDying: true });

    /// <summary>Cancelled at the object's destruction, before any <c>OnDestroyed</c>; never by deactivation.</summary>
    public CancellationToken LifeToken => LifeIsOver ? new CancellationToken(canceled: true) : (life ??= new()).Token;

    /// <summary>Its place among its siblings; past the end means last.</summary>
    public int ChildIndex
    {
        get => Math.Max(0, Siblings?.IndexOf(this) ?? 0);
        set
        {
            if (RefusesWrites() || Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent?.Transform.OnChildrenChanged();
        }
    }

    internal Scene? Home { get; private set; }
    internal bool Held { get; set; }
    internal bool Doomed { get; set; }
    internal bool Ending { get; set; }

    /// <summary>Counts deactivations, so that a routine can tell that it missed one.</summary>
    internal int Deactivations { get; set; }

    bool LifeIsOver { get; set; }
    List<SceneObject>? Siblings => Parent?.ChildList ?? Home?.RootList;

    /// <summary>Makes it the last child of <paramref name="parent"/>, or a root of its scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (parent == Parent || RefusesWrites() || Ending || (parent?.RefusesWrites() ?? false)) return;
        if (parent is not null && parent.IsWithin(this)) throw new InvalidOperationException($"{this} cannot become a child of {parent}.");

        var (position, rotation, scale) = keepWorld ? (Transform.Position, Transform.Rotation, Transform.WorldScale) : default;
        var scene = Scene ?? (Held ? null : Scenes.Active);
        Detach();
        if (parent is null) MoveTo(scene);
        else
        {
            Parent = parent;
            parent.ChildList.Add(this);
            parent.Transform.OnChildrenChanged();
        }
        Transform.OnParentChanged();
        if (keepWorld) Transform.SetWorld(position, rotation, scale);
        Activation.Refresh(this);
    }

    /// <summary>Is <paramref name="other"/> or lies below it.</summary>
    public bool IsWithin(SceneObject other) => this == other || (Parent?.IsWithin(other) ?? false);

    /// <summary>Keeps a root object with all its children when the scene changes. A child follows its root.</summary>
    public void SurviveLoads()
    {
        if (Parent is not null || RefusesWrites()) return;
        Detach();
        MoveTo(Scenes.Lasting);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    internal void MoveTo(Scene? scene)
    {
        Home = scene;
        scene?.RootList.Add(this);
    }

    /// <summary>A destroyed object still knows its parent, so that it can tell where in the world it stood.</summary>
    internal void LeaveSiblings()
    {
        Siblings?.Remove(this);
        Parent?.Transform.OnChildrenChanged();
    }

    internal void Detach()
    {
        LeaveSiblings();
        Parent = null;
        Home = null;
    }

    internal void EndLife()
    {
        LifeIsOver = true;
        if (life is not null) Guard.Run(static source => source.Cancel(), life, context: this);
    }

    /// <summary>Late code at a scene change may write to what is gone: that does nothing.</summary>
    internal bool RefusesWrites()
    {
        if (!IsDestroyed) return false;
        if (App.IsDevelopment && !warned) Log.Warning("A destroyed object was written to.", this);
        warned = true;
        return true;
    }
}
