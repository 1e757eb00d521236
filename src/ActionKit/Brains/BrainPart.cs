namespace ActionKit;

/// <summary>What actions and decisions have in common. One may sit on a child object and serve several states.</summary>
public abstract class BrainPart : Script
{
    /// <summary>Set before <see cref="Initialise"/>.</summary>
    public Brain Brain { get; internal set; } = null!;

    /// <summary>Once, before its brain enters the first state.</summary>
    public virtual void Initialise() { }

    public virtual void OnEnterState() { }

    /// <summary>Follows every entry, also at death and deactivation.</summary>
    public virtual void OnExitState() { }
}
