namespace Game;

/// <summary>Opens the screen of a state.</summary>
public sealed class SwitchApplicationStateAction : ITutorialAction
{
    public GameState GameState;

    public void Execute() => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = GameState;
}
