namespace Game;

/// <summary>Pauses the battle when the player turns away from the window, unless a lesson or a choice holds it still already.</summary>
public sealed class AutoPauseEnabler : Script
{
    public GameplayStatesManager StatesManager = null!;
    public ExistingPopup PausePopup = null!;

    protected override void OnAppPause(bool paused)
    {
        if (!paused || Clock.Scale == 0 || StatesManager.GetPopupsCountByType(GameplayStatesType.GamePaused) > 0) return;
        StatesManager.RequestShowExistedPopup(() => PausePopup.Object.Active = true, PausePopup, GameplayStatesType.GamePaused);
    }
}
