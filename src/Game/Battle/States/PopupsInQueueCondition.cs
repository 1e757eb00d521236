namespace Game;

/// <summary>Met when the length of a popup chain passes one of its tests; the first that does decides.</summary>
public sealed class PopupsInQueueCondition(params PopupsInQueueConditionData[] conditions) : IStateTransitionCondition
{
    public bool IsConditionMet(GameplayStatesManager states, out TransitionStateData transition)
    {
        foreach (var condition in conditions)
        {
            if (!condition.Holds(states.GetPopupsCountByType(condition.TargetType))) continue;
            transition = condition.StateTransition;
            return true;
        }
        transition = default;
        return false;
    }
}

/// <summary>Compares the length of one state's chain with a number.</summary>
public sealed record PopupsInQueueConditionData(
    GameplayStatesType TargetType, EqualMode EqualMode, int PopupsCount, TransitionStateData StateTransition)
{
    public bool Holds(int length) => EqualMode switch
    {
        EqualMode.Less => length < PopupsCount,
        EqualMode.LessOrEqual => length <= PopupsCount,
        EqualMode.Equal => length == PopupsCount,
        EqualMode.GreaterOrEqual => length >= PopupsCount,
        EqualMode.Greater => length > PopupsCount,
        _ => throw new InvalidOperationException($"Unknown comparison {EqualMode}."),
    };
}

public enum EqualMode
{
    Less = 0, LessOrEqual = 1, Greater = 4,

    // Dormant.
    Equal = 2, GreaterOrEqual = 3,
}
