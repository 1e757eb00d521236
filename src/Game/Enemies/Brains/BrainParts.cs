using ActionKit;

namespace Game;

/// <summary>Raises one event on entry and another at a steady beat, but at most once for each update of the brain.</summary>
public sealed class AIActionDoEveryNSeconds : BrainAction
{
    /// <summary>Seconds until the first beat, and between beats.</summary>
    public float StartDelay, Delay = 0.1f;

    float remaining;

    public Signal EnterAction { get; } = new();
    public Signal Action { get; } = new();

    public override void OnEnterState()
    {
        EnterAction.Raise();
        remaining = StartDelay;
    }

    public override void Perform()
    {
        if ((remaining -= Brain.TimeStep) > 0) return;
        remaining += Delay;
        Action.Raise();
    }
}

/// <summary>Is the character in that condition?</summary>
public sealed class AIDecisionConditionState : BrainDecision
{
    public CharacterCondition State;
    /// <summary>Off, it asks whether it is not.</summary>
    public bool IsEqual = true;

    public override bool Decide() => Brain.Character?.Condition.Current == State == IsEqual;
}

/// <summary>Has the location a navigation mesh?</summary>
public sealed class AIDecisionHasNavMeshSurface : BrainDecision
{
    public override bool Decide() => ServiceLocator.TryGetManager(out ProjectileRedirectManager? ways) && ways.HasNavMesh;
}

/// <summary>Says yes and no in turn, beginning anew in each life.</summary>
public sealed class AIDecisionSwitchableValue : BrainDecision
{
    public bool StartValue, StartValueIsRandom;

    bool next;

    public override bool Decide()
    {
        next = !next;
        return !next;
    }

    protected override void OnActivated() => next = StartValueIsRandom ? Rand.Range(0, 2) == 0 : StartValue;
}
