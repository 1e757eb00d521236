namespace ActionKit;

/// <summary>Knows whether the battle is paused. Stopping time and ending the pause are left to those who hear of it.</summary>
public sealed class GameManager : KitSingleton<GameManager>, IBusListener<LevelEvent>
{
    Character? player;

    public bool Paused { get; private set; }

    /// <summary>Ignored while paused, before the player has spawned and while the player is dead.</summary>
    public void RequestPause()
    {
        if (Paused || !player.IsLive() || player.IsDead) return;
        Paused = true;
        LevelBus.Raise(new LevelEvent(LevelEventKind.Pause));
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.SpawnComplete) player = e.Character;
        else if (e.Kind is LevelEventKind.Pause or LevelEventKind.UnPause) Paused = e.Kind == LevelEventKind.Pause;
    }

    protected override void OnActivated() => this.ListenToBus();
}
