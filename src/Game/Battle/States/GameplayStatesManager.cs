using ActionKit;

namespace Game;

/// <summary>
/// Decides whether the battle runs or waits. Whoever interrupts it asks for a popup under a state; the battle enters that state,
/// shows its popups one by one, and returns when the last has closed.
/// </summary>
public sealed class GameplayStatesManager : UpdatedScript, IBusListener<BossArrived>, IBusListener<BossFell>
{
    public GameplayStatesConfig Config = new();

    readonly Stack<GameplayStatesType> stackedStates = [];
    PopupChainsContainer? popups;

    public GameplayStatesType CurrentGameplayState { get; private set; }
    [Dormant] public GameplayStatesType PreviousGameplayState { get; private set; }

    /// <summary>Real seconds since the last switch.</summary>
    public float TimeInState { get; private set; }

    public SceneObject? CurrentLivingBoss { get; private set; }
    public int StackSize => stackedStates.Count;

    public void Initialize(PopupChainsContainer popupsContainer)
    {
        popups = popupsContainer;
        CurrentGameplayState = PreviousGameplayState = Config.GetInitialState();
    }

    /// <summary>For a popup that stands in the scene. Dropped before <see cref="Initialize"/>.</summary>
    public void RequestShowExistedPopup(Action? show, ExistingPopup popup, GameplayStatesType state)
    {
        CustomDebug.Log($"[GameState] Popup existing:{state}");
        popups?.AddExistingPopup(show, popup, state);
    }

    /// <summary>For a popup that the popup manager opens. Dropped before <see cref="Initialize"/>.</summary>
    public void RequestShowGUIPopup(Func<Task<GUIPopup?>>? show, GameplayStatesType state)
    {
        CustomDebug.Log($"[GameState] Popup GUI:{state}");
        popups?.AddGUIPopup(show, state);
    }

    /// <inheritdoc cref="PopupChainsContainer.GetPopupChainLength"/>
    public int GetPopupsCountByType(GameplayStatesType state) => popups?.GetPopupChainLength(state) ?? -1;

    public float GetStateTimeScale(GameplayStatesType state) => Config.GetConcreteStateData(state).TimeScale;

    public void OnBusEvent(BossArrived e) => CurrentLivingBoss = e.Boss;
    public void OnBusEvent(BossFell e) => CurrentLivingBoss = null;

    public override void CustomUpdate(float deltaTime)
    {
        if (popups is null) return;
        foreach (var condition in Config.GetConcreteStateData(CurrentGameplayState).Conditions)
        {
            if (!condition.IsConditionMet(this, out var transition)) continue;
            if (!IsHeld(transition)) Switch(transition);
            break;
        }
        TimeInState += Clock.RealDelta;
        popups.ShowChain(CurrentGameplayState);

        // A popup that sets the normal speed as it closes must not start the battle behind the next one.
        if (GetStateTimeScale(CurrentGameplayState) == 0) TimeManager.Instance?.SetTimeScale(0);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        this.ListenToBus();
    }

    /// <summary>A popup that stops time or was opened from a splash may outlast the state, and the battle must not run behind it.</summary>
    bool IsHeld(TransitionStateData transition) => transition.UsePreviousState
        && (Clock.Scale == 0 || GetStateTimeScale(CurrentGameplayState) == 0)
        && GUIPopupManager.InstanceIfExist is { HasOpenedPopups: true };

    void Switch(TransitionStateData transition)
    {
        var target = transition.ConcreteStateType;
        if (transition.UsePreviousState && !stackedStates.TryPeek(out target)) return;
        if (!Config.StateExists(target)) return;

        if (transition.UsePreviousState) stackedStates.Pop();
        else stackedStates.Push(CurrentGameplayState);
        PreviousGameplayState = CurrentGameplayState;
        CurrentGameplayState = target;
        TimeInState = 0;
        LevelBus.Raise(new GameplayStateChanged(target));
        CustomDebug.Log($"[GameState] Current Game state {target} : popups : {GetPopupsCountByType(target)}");

        if (TimeManager.Instance is not { } time) return;
        float pace = target == GameplayStatesType.Gameplay && time.NormalTimeScale != 0 ? time.NormalTimeScale : 1;
        time.SetTimeScale(GetStateTimeScale(target) * pace);
    }
}
