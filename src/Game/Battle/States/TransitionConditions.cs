namespace Game;

/// <summary>Is asked every frame whether the battle is to leave its state, and for which.</summary>
public interface IStateTransitionCondition
{
    bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition);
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
