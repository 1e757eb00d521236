namespace ActionKit;

/// <summary>
/// Runs code on entry, which must reach everything through the brain it is given: whatever it captures is not the copy's.
/// </summary>
public sealed class InvokeAction : BrainAction
{
    [Authored] readonly Callback<Brain>? callback;

    public InvokeAction() { }

    public InvokeAction(Action<Brain> run) => callback = new(run);

    public override void OnEnterState() => callback?.Run(Brain);
}
