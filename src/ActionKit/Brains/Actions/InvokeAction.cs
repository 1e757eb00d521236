namespace ActionKit;

/// <summary>Runs code, which must reach everything through the brain it is given: whatever it captures is not the copy's.</summary>
public sealed class InvokeAction : BrainAction
{
    /// <summary>Runs at every update instead of once on entry.</summary>
    [Dormant] public bool Repeats;

    [Authored] readonly Callback<Brain>? callback;

    public InvokeAction() { }

    public InvokeAction(Action<Brain> run) => callback = new(run);

    public override void OnEnterState()
    {
        if (!Repeats) callback?.Run(Brain);
    }

    public override void Perform()
    {
        if (Repeats) callback?.Run(Brain);
    }
}
