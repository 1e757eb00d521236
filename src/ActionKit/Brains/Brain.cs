namespace ActionKit;

/// <summary>Decides for a character a few times a second: performs the actions of its state, then looks for a way out of it.</summary>
public sealed class Brain : Script, ILifeListener
{
    /// <summary>Seconds between updates of brains that find their own pace.</summary>
    const float QuickestPace = 0.1f, SlowestPace = 0.2f;

    /// <summary>Frame steps that add up to an interval may miss it by a rounding error.</summary>
    const float Tolerance = 1e-4f;

    /// <summary>It starts in the first.</summary>
    public List<BrainState> States = [];

    /// <summary>Seconds between updates. Unset, each life draws its own, so that a wave does not think in the same frame.</summary>
    public float? UpdateInterval;

    BrainPart[][]? partsOfStates;
    BrainPart[] entered = [];
    BodyRadius? body;
    float pace, sinceUpdate;
    int entries;
    bool startIsDue;

    public Transform? Target
    {
        get => field.Live();
        set => (field, body) = (value, value?.Get<BodyRadius>());
    }

    /// <summary>None while it is stopped.</summary>
    public BrainState? State { get; private set; }

    /// <summary>Seconds between this update and the one before it, or the entry.</summary>
    public float TimeStep { get; private set; }

    public float TimeInState { get; private set; }

    /// <summary>None for a brain that moves nothing.</summary>
    public Character? Character => field ??= InParents<Character>();

    /// <summary>Level, and to the rim of what has a <see cref="BodyRadius"/>; zero without a target.</summary>
    public Vector3 ToTarget
    {
        get
        {
            if (Target is not { } target) return Vector3.Zero;
            var way = (target.Position - Transform.Position).Flat;
            return body is null ? way : way.Limited(MathF.Max(0, way.Length() - body.Radius));
        }
    }

    protected override int Order => FrameOrder.Brains;

    public void OnDeath() => Stop();
    public void OnRevive() => Restart();

    /// <summary>Forgets its target and begins at the first state.</summary>
    public void Restart()
    {
        Stop();
        Target = null;
        if (States.Count > 0) ResetToState(0);
    }

    public void ResetToState(int index)
    {
        if (index < 0 || index >= States.Count)
            throw new ContentException($"Brain of \"{Object}\": no state {index}; expected 0 to {States.Count - 1}.");
        if (!Enabled || !Object.ActiveInScene || Character is { IsDead: true }) return;

        partsOfStates ??= Initialise();
        Stop();
        if (pace == 0) pace = Rand.Range(QuickestPace, SlowestPace);
        State = States[index];
        entered = partsOfStates[index];
        TimeInState = 0;
        sinceUpdate = 0;
        int entry = entries;
        foreach (var part in entered)
            if (entry == entries) part.OnEnterState();
    }

    /// <summary>Leaves its state and decides nothing until it is restarted.</summary>
    public void Stop()
    {
        var left = entered;
        State = null;
        entered = [];
        startIsDue = false;
        entries++;
        foreach (var part in left) Guard.Run(static p => p.OnExitState(), part, context: part);
    }

    internal static void Check(IReadOnlyList<BrainState> states, SceneObject owner)
    {
        // Every enemy is checked in mid-fight, so a sound brain must make no garbage here.
        for (int i = 0; i < states.Count; i++)
        {
            var state = states[i];
            if (IndexOf(states, state.Name) != i) throw Fault(state, "expected only one of that name");
            foreach (var way in state.Transitions)
            {
                CheckGoal(state, way.IfTrue);
                CheckGoal(state, way.IfFalse);
            }
        }

        void CheckGoal(BrainState state, string goal)
        {
            if (goal == "" || IndexOf(states, goal) >= 0) return;
            throw Fault(state, $"leads to \"{goal}\"; expected one of {string.Join(", ", states.Select(other => other.Name))}");
        }

        ContentException Fault(BrainState state, string what) => new($"Brain of \"{owner}\", state \"{state.Name}\": {what}.");
    }

    // The first state waits for the frame: the rest of the character may not have woken yet, and its spawner is still writing values.
    protected override void OnActivated() => startIsDue = State is null;

    protected override void OnDeactivated()
    {
        Stop();
        (Target, pace) = (null, 0);
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        if (startIsDue && States.Count > 0)
        {
            startIsDue = false;
            ResetToState(0);
        }
        if (State is not { } state) return;

        TimeInState += dt;
        sinceUpdate += dt;
        if (sinceUpdate + Tolerance < (UpdateInterval ?? pace)) return;
        (TimeStep, sinceUpdate) = (sinceUpdate, 0);
        Update(state);
    }

    void Update(BrainState state)
    {
        // Any part may kill its own character or reset this brain.
        int entry = entries;
        foreach (var action in state.Actions)
            if (entry == entries && action.Enabled) action.Perform();

        foreach (var way in state.Transitions)
        {
            if (entry != entries) return;
            string goal = way.Decision.Decide() ? way.IfTrue : way.IfFalse;
            if (goal != "" && entry == entries) ResetToState(IndexOf(States, goal));
        }
    }

    static int IndexOf(IReadOnlyList<BrainState> states, string name)
    {
        for (int i = 0; i < states.Count; i++)
            if (states[i].Name == name) return i;
        return -1;
    }

    BrainPart[][] Initialise()
    {
        Check(States, Object);
        var parts = new BrainPart[States.Count][];
        for (int i = 0; i < parts.Length; i++) parts[i] = States[i].ListParts();
        for (int i = 0; i < parts.Length; i++)
            foreach (var part in parts[i])
                if (!IsAmong(parts.AsSpan(0, i), part)) Adopt(part);
        return parts;
    }

    static bool IsAmong(ReadOnlySpan<BrainPart[]> states, BrainPart part)
    {
        foreach (var parts in states)
            if (Array.IndexOf(parts, part) >= 0) return true;
        return false;
    }

    void Adopt(BrainPart part)
    {
        if (part.Object is null) throw new ContentException($"Brain of \"{Object}\": expected its {part.GetType().Name} on an object.");
        part.Brain = this;
        part.Initialise();
    }
}
