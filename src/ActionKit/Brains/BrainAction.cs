namespace ActionKit;

/// <summary>Something a character does while its brain is in a state.</summary>
public abstract class BrainAction : BrainPart
{
    /// <summary>At each update of the brain, which is <see cref="Brain.TimeStep"/> after the last.</summary>
    public virtual void Perform() { }
}
