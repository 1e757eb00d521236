namespace Game;

/// <summary>Where the player is; to set it is to go there.</summary>
public static class Navigation
{
    public static GameState State
    {
        get => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState;
        set => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = value;
    }
}
