namespace Game;

/// <summary>The lessons of the training ground, in their order.</summary>
[Shared]
public sealed class OnBoardingStatesConfig
{
    public List<OnBoardingState> OnBoardingStates = [];

    public OnBoardingState GetInitialState() => OnBoardingStates[0];
    public IEnumerable<string> GetStateNames() => OnBoardingStates.Select(state => state.Name);

    /// <summary>0 without a name, -1 for an unknown one.</summary>
    public int GetStateIndex(string? name) =>
        string.IsNullOrEmpty(name) ? 0 : OnBoardingStates.FindIndex(state => state.Name == name);

    public OnBoardingState? GetNextOnBoardingState(string? name) =>
        GetStateIndex(name) is >= 0 and var index ? OnBoardingStates.ElementAtOrDefault(index + 1) : null;
}

/// <param name="TutorialAction">The step of the tutorial that is reached with it.</param>
[Shared]
public sealed record OnBoardingState(string Name, string TutorialAction = "");
