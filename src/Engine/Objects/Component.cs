namespace Engine;

/// <summary>One ability of a scene object. Game code derives from <see cref="Script"/>.</summary>
public abstract partial class Component : ILive
{
    static long made;

    [Authored] bool enabled = true;
    bool created, ended;

    /// <summary>Unset only while an object initialiser runs, before the component is added.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>Rises in the order of creation.</summary>
    public long Serial { get; } = ++made;

    /// <summary>The component's own switch, apart from <see cref="SceneObject.Active"/>.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || Object?.RefusesWrites() == true) return;
            enabled = value;
            if (Object is not null) Follow();
        }
    }

    /// <summary>Between <see cref="OnActivated"/> and <see cref="OnDeactivated"/>.</summary>
    public bool IsRunning { get; private set; }

    public bool IsDestroyed { get; internal set; }

    /// <summary>It or its object will be destroyed at the end of this frame.</summary>
    public bool IsDying => !IsDestroyed && (Doomed || Object.IsDying);

    public CancellationToken LifeToken => Object.LifeToken;

    internal bool Doomed { get; set; }
    internal bool Ending { get; set; }

    bool ShouldRun => enabled && !Ending && Object.ActiveInScene;

    /// <summary>Once, at the object's first activation, also when the component is disabled.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Each time the object is active and the component enabled.</summary>
    protected virtual void OnActivated() { }

    /// <summary>Each time that ends; always before <see cref="OnDestroyed"/>.</summary>
    protected virtual void OnDeactivated() { }

    /// <summary>Once, and only if <see cref="OnCreated"/> ran.</summary>
    protected virtual void OnDestroyed() { }

    public override string ToString() => $"{GetType().Name} on {Object}";

    internal void Create()
    {
        if (created || Ending || !Object.ActiveInScene) return;
        created = true;
        Call(static c => c.OnCreated());
    }

    /// <summary>Runs the callback that the flags ask for, if any. Callbacks may change flags again, so it trusts no earlier look.</summary>
    internal void Follow()
    {
        if (ShouldRun) Create();
        if (IsRunning == ShouldRun) return;

        IsRunning = !IsRunning;
        if (!IsRunning)
        {
            Call(static c => c.OnDeactivated());
            (this as Script)?.StopListening();
            return;
        }
        (this as Script)?.Enlist();
        Call(static c => c.OnActivated());
    }

    internal void End()
    {
        if (!created || ended) return;
        ended = true;
        Call(static c => c.OnDestroyed());
    }

    void Call(Action<Component> callback) => Guard.Run(callback, this, context: this);
}
