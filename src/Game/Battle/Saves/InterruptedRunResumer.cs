namespace Game;

/// <summary>Stands in the lobby and, when the game has just started, goes straight back into the battle that was left.</summary>
public sealed class InterruptedRunResumer : Script
{
    protected override void OnActivated() => ApplicationManager.OnGameLoaded += OnGameLoaded;
    protected override void OnDeactivated() => ApplicationManager.OnGameLoaded -= OnGameLoaded;

    void OnGameLoaded() => Resume().Forget();

    async Task Resume()
    {
        // By then the start has chosen its state; a battle with a result to show is over.
        await Tasks.EndOfFrame(LifeToken);
        bool isInLobby = ServiceLocator.GetManager<ApplicationManager>().CurrentGameState == GameState.Lobby;
        if (isInLobby && InterruptedRun.CanContinue()) await InterruptedRun.Continue();
    }
}
