namespace ActionKit;

/// <summary>Have the dashes, leaps and throws of the state ended?</summary>
public sealed class DoneDecision : BrainDecision
{
    public override bool Decide()
    {
        foreach (var action in Brain.State!.Actions)
            if (action is ManoeuvreAction { IsDone: false }) return false;
        return true;
    }
}
