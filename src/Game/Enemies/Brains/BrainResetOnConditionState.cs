using ActionKit;

namespace Game;

/// <summary>Sends a character's brain back to one state whenever the character falls into some condition.</summary>
public sealed class BrainResetOnConditionState : Script
{
    public Character? Character;
    public CharacterCondition TriggerState;
    public int StartStateIndex;

    protected override void OnCreated() => Character?.Condition.Changed.Add(OnConditionChanged);
    protected override void OnDestroyed() => Character?.Condition.Changed.Remove(OnConditionChanged);

    void OnConditionChanged()
    {
        if (Character?.Condition.Current == TriggerState) Character.Brain?.ResetToState(StartStateIndex);
    }
}
