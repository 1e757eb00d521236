namespace Game;

/// <summary>For a state that is never left.</summary>
public sealed class AlwaysFalseCondition : IStateTransitionCondition
{
    public bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition)
    {
        transition = default;
        return false;
    }
}

/// <summary>Met while a boss lives, or while none does.</summary>
public sealed class BossAliveCondition(bool isAlive, TransitionStateData stateData) : IStateTransitionCondition
{
    public bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition)
    {
        transition = stateData;
        return states.CurrentLivingBoss.IsLive() == isAlive;
    }
}
