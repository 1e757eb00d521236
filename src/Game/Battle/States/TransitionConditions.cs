namespace Game;

/// <summary>Is asked every frame whether the battle is to leave its state, and for which.</summary>
public interface IStateTransitionCondition
{
    bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition);
}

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

/// <summary>Met after so many real seconds in the state.</summary>
public sealed class TimeInStateCondition(float time, TransitionStateData stateTransition) : IStateTransitionCondition
{
    public bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition)
    {
        transition = stateTransition;
        return time <= states.TimeInState;
    }
}
