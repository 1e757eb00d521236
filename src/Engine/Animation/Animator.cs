namespace Engine;

/// <summary>
/// Moves the children of its object by the clips of a graph. Disabling it holds motion and events where they are;
/// an object that was deactivated begins again with its idle clips.
/// </summary>
public sealed partial class Animator : Component, IMover
{
    /// <summary>Not to be exchanged once the animator has been used.</summary>
    public AnimationGraph Graph = Motionless;

    /// <summary>Multiplies the pace of all clips.</summary>
    public float Speed = 1;

    /// <summary>Runs in real time, also while the game stands still.</summary>
    public bool Unscaled;

    static readonly AnimationGraph Motionless = new();
    static readonly Movers<Animator> running = new();
    static readonly List<int> usedTriggers = [];

    readonly List<(string Event, Action<object?> Handler)> handlers = [];

    // Copied, because a copy that is made in mid-stride could not tell the rest pose from its own.
    [Authored] Bone[]? bones;
    LayerPlayer[]? layers;
    int deactivations;

    /// <summary>The name of the clip that the first layer plays.</summary>
    public string State => Layers[0].State.Clip.Name;

    bool IMover.IsListed { get; set; }
    bool IMover.IsBusy => IsRunning && bones is not null;

    LayerPlayer[] Layers
    {
        get
        {
            CatchUp();
            return layers ??= NewLayers();
        }
    }

    /// <summary>Starts the clip of that name from its beginning, whatever the parameters say.</summary>
    public void Play(string state, float? blendSeconds = null)
    {
        foreach (var layer in Layers)
            if (layer.TryPlay(state, blendSeconds)) return;
        throw new ContentException($"{this}: expected a clip named \"{state}\" in its graph.");
    }

    /// <summary>As it was built: idle, in its rest pose, and with the first values of its parameters.</summary>
    public void Rebind()
    {
        values = null;
        Restart();
    }

    /// <summary>Handles the clips' events of that name. In a template, call it inside <see cref="SceneObject.Wire"/>.</summary>
    public void On(string name, Action handler) => handlers.Add((name, _ => handler()));

    public void On(string name, Action<int> handler) => handlers.Add((name, argument => handler(Convert.ToInt32(argument))));
    public void On(string name, Action<float> handler) => handlers.Add((name, argument => handler(Convert.ToSingle(argument))));
    public void On(string name, Action<bool> handler) => handlers.Add((name, argument => handler(Convert.ToBoolean(argument))));
    public void On(string name, Action<string> handler) => handlers.Add((name, argument => handler(argument?.ToString() ?? "")));

    internal static void StepAll() => running.Step();
    internal static void Reset() => running.Clear();

    internal void Raise(string name, object? argument)
    {
        for (int i = 0; i < handlers.Count && IsRunning; i++)
            if (handlers[i].Event == name) Guard.Run(handlers[i].Handler, argument, context: this);
    }

    protected override void OnCreated() => bones ??= [.. Graph.Bones.Select(bone => Bind(bone.Name, bone.Channels))];

    protected override void OnActivated()
    {
        CatchUp();
        running.Join(this);
    }

    void IMover.Step()
    {
        float dt = (Unscaled ? Clock.RealDelta : Clock.Delta) * Speed;
        if (dt <= 0) return;

        var playing = Layers;
        var current = Values;
        foreach (var layer in playing) layer.Choose(current, usedTriggers);
        foreach (int trigger in usedTriggers) current[trigger] = 0;
        usedTriggers.Clear();

        bool moved = false;
        foreach (var layer in playing) moved |= layer.Advance(dt, current);
        if (moved) Pose(playing);
    }

    void Pose(ReadOnlySpan<LayerPlayer> playing)
    {
        for (int i = 0; i < bones?.Length; i++)
        {
            ref readonly var bone = ref bones[i];
            var pose = bone.Rest;
            foreach (var layer in playing)
                if (!layer.IsEmpty) pose = pose.With(layer.Poses[i]);
            if (!bone.Transform.IsDestroyed) pose.WriteTo(bone.Transform, bone.Channels);
        }
    }

    // A disabled animator gets no callback when its object goes back to the pool, so it looks for itself.
    void CatchUp()
    {
        if (Object is null || deactivations == Object.Deactivations) return;
        deactivations = Object.Deactivations;
        if (values is not null)
            foreach (int trigger in Graph.Triggers) values[trigger] = 0;
        Restart();
    }

    void Restart()
    {
        foreach (var layer in layers ?? []) layer.Restart();
        Pose([]);
    }

    LayerPlayer[] NewLayers() => [.. Graph.Layers.Select(states => new LayerPlayer(this, states, Graph.Bones.Count))];

    Bone Bind(string name, BoneChannels channels)
    {
        var found = Object.Find(name) ?? (Object.Name == name ? Object : null)
            ?? throw new ContentException($"{this}: expected a child named \"{name}\" for its clips to move.");
        return new Bone(found.Transform, BonePose.Of(found.Transform), channels);
    }

    readonly record struct Bone(Transform Transform, BonePose Rest, BoneChannels Channels);
}
