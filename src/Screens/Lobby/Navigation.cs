namespace Screens;

/// <summary>Which screen of the garage is open; to set it is to go there.</summary>
static class Navigation
{
    public static GameState State
    {
        get => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState;
        set => ServiceLocator.GetManager<ApplicationManager>().CurrentGameState = value;
    }
}
