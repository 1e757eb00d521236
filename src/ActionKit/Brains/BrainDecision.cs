namespace ActionKit;

/// <summary>A question that leads a brain from one state to another.</summary>
public abstract class BrainDecision : BrainPart
{
    public virtual bool Decide() => false;
}
