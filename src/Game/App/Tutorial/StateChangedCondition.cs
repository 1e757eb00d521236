namespace Game;

/// <summary>Is met when the game's state changes.</summary>
public sealed class StateChangedCondition : ITutorialCondition
{
    public GameState GameState;

    /// <summary>True: met by a change to that state. False: by a change to any other.</summary>
    [Dormant] public bool IsEqual = true;

    Action? callback;

    public void Initialize(Action callback)
    {
        this.callback = callback;
        ApplicationManager.OnGameStateChanged.Add(Check);
    }

    public void Destroy()
    {
        ApplicationManager.OnGameStateChanged.Remove(Check);
        callback = null;
    }

    void Check(GameState old, GameState state)
    {
        if (state != old && (state == GameState) == IsEqual) callback?.Invoke();
    }
}
