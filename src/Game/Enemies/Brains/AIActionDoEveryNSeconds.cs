using ActionKit;

namespace Game;

/// <summary>Raises one event on entry and another at a steady beat, but at most once for each update of the brain.</summary>
public sealed class AIActionDoEveryNSeconds : BrainAction
{
    /// <summary>Seconds until the first beat, and between beats.</summary>
    public float StartDelay, Delay = 0.1f;

    float remaining;

    [Dormant] public Signal EnterAction { get; } = new();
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
