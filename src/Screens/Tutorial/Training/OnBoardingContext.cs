namespace Screens;

/// <summary>Leads from one lesson to the next. What stands on the training ground shows each, and says when it is learnt.</summary>
/// <param name="controls">Those that can be taught.</param>
public sealed class OnBoardingContext(params PlayerControls[] controls) : Script
{
    readonly Dictionary<string, List<IOnBoardingElement>> elementsByState = [];
    OnBoardingStatesConfig config = new();
    OnBoardingState? currentState;

    public IReadOnlyList<PlayerControls> PlayerControlsTypes => controls;

    public Signal LastStateEnded { get; } = new();
    public Signal<OnBoardingState> OnBoardingStateChanged { get; } = new();

    public void Initialize(OnBoardingStatesConfig states, IReadOnlyList<IOnBoardingElement> elements)
    {
        config = states;
        foreach (string name in states.GetStateNames())
            elementsByState[name] = [.. elements.Where(element => element.OnBoardingStatesTargets.Contains(name))];
        currentState = states.GetInitialState();
    }

    public void StartOnBoarding() => EnterCurrentState();

    /// <summary>The current lesson is learnt. After the last there is none, and this does nothing.</summary>
    public void TriggerNextState()
    {
        if (currentState is not { } passed) return;
        foreach (var element in elementsByState[passed.Name]) element.ExitState(passed);
        currentState = config.GetNextOnBoardingState(passed.Name);
        if (currentState is null) LastStateEnded.Raise();
        else EnterCurrentState();
    }

    void EnterCurrentState()
    {
        if (currentState is not { } state) return;
        foreach (var element in elementsByState[state.Name]) element.EnterState(state);
        OnBoardingStateChanged.Raise(state);
    }
}
