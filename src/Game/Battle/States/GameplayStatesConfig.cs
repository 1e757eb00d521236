namespace Game;

/// <summary>The states of a battle and the ways between them. A battle starts in the first.</summary>
[Shared]
public sealed class GameplayStatesConfig
{
    public List<GameplayStateData> DataList = [];

    public GameplayStatesType GetInitialState() => DataList[0].StatesType;
    public bool StateExists(GameplayStatesType state) => Find(state) is not null;

    public GameplayStateData GetConcreteStateData(GameplayStatesType state) =>
        Find(state) ?? throw new ContentException($"No state data found for type {state}");

    GameplayStateData? Find(GameplayStatesType state)
    {
        foreach (var data in DataList)
            if (data.StatesType == state) return data;
        return null;
    }
}

/// <summary>One state, and when it is left.</summary>
/// <param name="Conditions">The first that is met decides.</param>
public sealed record GameplayStateData(GameplayStatesType StatesType, float TimeScale, params IStateTransitionCondition[] Conditions);

/// <summary>Where a battle goes next: to a named state, or back to the one it came from.</summary>
public readonly record struct TransitionStateData(GameplayStatesType ConcreteStateType, bool UsePreviousState = false)
{
    public static TransitionStateData Back => new(default, UsePreviousState: true);
}
