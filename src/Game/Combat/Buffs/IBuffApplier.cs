namespace Game;

/// <summary>One application of a buff: keep it to cancel the buff.</summary>
public interface IBuffApplier
{
    /// <summary>Only a context of this class takes it.</summary>
    Type ContextType { get; }

    /// <summary>What it adds, as a share of the base value: buffs add up and never compound.</summary>
    float Share { get; }
}
