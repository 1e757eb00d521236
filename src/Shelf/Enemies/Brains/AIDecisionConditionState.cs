using ActionKit;

namespace Game;

/// <summary>Is the character in that condition?</summary>
public sealed class AIDecisionConditionState : BrainDecision
{
    public CharacterCondition State;

    /// <summary>Off, it asks whether it is not.</summary>
    public bool IsEqual = true;

    public override bool Decide() => (Brain.Character?.Condition.Current == State) == IsEqual;
}
