namespace Screens;

/// <summary>
/// Asks for the pause splash when the battle is paused, and for the death splash a moment after the robot or its cargo has fallen.
/// </summary>
public sealed class PlayerStateController : Script, IBattleParticipant, IBusListener<LevelEvent>
{
    /// <summary>Seconds in which the player sees what happened.</summary>
    const float DeathSplashAppearTime = 2;

    public GameplayStatesManager? StatesManager;
    public ExistingPopup PausePopup = null!;

    /// <summary>None where a fallen robot comes back by itself.</summary>
    public ExistingPopup? DeathPopup;

    /// <summary>None where nothing is escorted.</summary>
    public CargoHolder? CargoHolder;

    /// <summary>None where no boss decides the battle.</summary>
    public BattleOutcome? Outcome;

    Tween? mourning;

    /// <summary>The player saw them fall, before he closed the battle.</summary>
    bool hasSeenFallen;

    public void JoinBattle(BattleStart start) => hasSeenFallen = start is { Saved: not null, Run.Revivals.IsAwaited: true };

    public void SendPauseSplashEvent()
    {
        // It also comes by itself, as when a battle is continued.
        PausePopup.Get<FocusScope>()?.IsAskedFor = Intent.IsAnswering;
        Request(PausePopup);
    }

    public void SendDeathSplashEvent()
    {
        mourning?.Kill();
        if (DeathPopup is not { } splash) return;
        mourning = Tweens.After(hasSeenFallen ? 0 : DeathSplashAppearTime, () => Mourn(splash)).BindTo(this);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.Pause) SendPauseSplashEvent();
        else if (e.Kind == LevelEventKind.PlayerDeath) SendDeathSplashEvent();
        else if (e.Kind is LevelEventKind.LevelEnd or LevelEventKind.RespawnStarted) mourning?.Kill();
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        if (CargoHolder is { } cargo) Listen(cargo.OnCargoDead, SendDeathSplashEvent);
    }

    void Mourn(ExistingPopup splash)
    {
        hasSeenFallen = false;
        if (Outcome?.TryRaiseWinner() != true) Request(splash);
    }

    void Request(ExistingPopup popup) =>
        StatesManager?.RequestShowExistedPopup(() => popup.Object.Active = true, popup, GameplayStatesType.GamePaused);
}
