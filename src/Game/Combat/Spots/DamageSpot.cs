using ActionKit;

namespace Game;

/// <summary>A pooled place that hurts. Its behaviour says when and whom; the spot adds the waits round each hit, and the show.</summary>
public sealed class DamageSpot : UpdatedScript
{
    /// <summary>Seconds from the decision to hit until the hit.</summary>
    public float ActivationDelay;

    /// <summary>Seconds after a hit in which no other is decided.</summary>
    public float DelayedDeactivation;

    /// <summary>Makes it a trap, which hits once: when that is tripped, or else when its time is up.</summary>
    public Tripwire? Tripwire;

    public VisualResizablesContainer? VisualContainer;

    /// <summary>As its life begins, and as it ends; it stays until the latter has played.</summary>
    public FeedbackPlayer? EnableFeedback, DisableFeedback;

    /// <summary>Right before each hit.</summary>
    public FeedbackPlayer? OnStartFeedback;

    /// <summary>When the wait after a hit is over.</summary>
    public FeedbackPlayer? OnEndFeedback;

    /// <summary>For each target of any spot that shares its behaviour.</summary>
    [Dormant] public FeedbackPlayer? OnDamageFeedback;

    readonly Action onDamage;
    IDamageSpotBehaviour? behaviour;
    Stage stage;
    bool isEnding;
    float age, waitEnds;
    int waitsSinceFrame;

    public DamageSpot() => onDamage = () => OnDamageFeedback.Live()?.Play();

    enum Stage { Idle, WindingUp, Resting, Leaving }

    /// <summary>It has finished and asked to be deactivated.</summary>
    public bool ActionCompleted { get; private set; }

    /// <summary>Tells one life of a pooled spot from the next.</summary>
    public int Life { get; private set; }

    /// <summary>Raised after each hit, with its targets in their order. The list is only lent.</summary>
    public Signal<IReadOnlyList<Health>> Struck { get; } = new();

    /// <summary>Once it is placed and active.</summary>
    public void Initialize(float damage, IDamageSpotBehaviour? damageSpotBehaviour)
    {
        Forget();
        (behaviour, ActionCompleted) = (damageSpotBehaviour, false);
        behaviour?.Initialize(damage);
        behaviour?.OnDamaged.Add(onDamage);
        if (behaviour is IVisualsResizer resizer) VisualContainer.Live()?.Resize(resizer);
        EnableFeedback.Live()?.Play();
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (isEnding) return;

        // One without a behaviour would never find its way back to the pool.
        isEnding = behaviour is null || age >= behaviour.Duration;
        if (Tripwire is not null && behaviour is not null && (isEnding || Tripwire.IsTripped(Transform.Position, age)))
        {
            isEnding = true;
            WaitIn(Stage.WindingUp, ActivationDelay);
        }
        if (isEnding) return;

        age += deltaTime;
        if (Tripwire is null && stage == Stage.Idle && behaviour!.CanDamage()) WaitIn(Stage.WindingUp, ActivationDelay);
    }

    // Hits land here and never in the frame of their decision: the first would use up the beat that a whole volley shares.
    protected override void OnFrame(float dt)
    {
        bool waited = dt > 0 && Clock.Frame > waitsSinceFrame && Clock.Now >= waitEnds;
        if (stage == Stage.WindingUp && waited) Hit();
        else if (stage == Stage.Resting && waited) EndHit();

        if (stage == Stage.Idle && isEnding) Leave();
        if (stage == Stage.Leaving && DisableFeedback.Live()?.IsPlaying != true) Complete();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        Forget();
    }

    void WaitIn(Stage next, float seconds) => (stage, waitEnds, waitsSinceFrame) = (next, Clock.Now + seconds, Clock.Frame);

    void Hit()
    {
        WaitIn(Stage.Resting, DelayedDeactivation);
        OnStartFeedback.Live()?.Play();
        if (behaviour is not null) Struck.Raise(behaviour.Damage(Transform));
    }

    void EndHit()
    {
        stage = Stage.Idle;
        OnEndFeedback.Live()?.Play();
    }

    void Leave()
    {
        stage = Stage.Leaving;
        DisableFeedback.Live()?.Play();
    }

    void Complete()
    {
        ActionCompleted = true;
        UpdateService.ScheduleDeactivation(Object);
    }

    void Forget()
    {
        behaviour?.OnDamaged.Remove(onDamage);
        behaviour = null;
        stage = Stage.Idle;
        isEnding = false;
        age = 0;
        Life++;
    }
}
