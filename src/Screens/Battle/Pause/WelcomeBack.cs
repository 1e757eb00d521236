namespace Screens;

/// <summary>
/// A continued battle begins with its pause, so that nothing happens before the player has looked about. Where a revival is awaited, the
/// death splash comes instead.
/// </summary>
public sealed class WelcomeBack : Script, IBattleParticipant, IBusListener<LevelEvent>
{
    public required EnemySpawnContext SpawnContext;
    public required BoosterController Boosters;

    bool isContinued, isDue;

    public void JoinBattle(BattleStart start) => isContinued = start is { Saved: not null, Run.Revivals: not { IsAwaited: true } };

    public void OnBusEvent(LevelEvent e) => isDue |= isContinued && e.Kind == LevelEventKind.PlayerInitialized;

    protected override void OnActivated() => this.ListenToBus();

    // Late, when the timeline knows whether it goes on with the break between two waves, which waits by itself, as the offer of boosters
    // does.
    protected override void OnLateFrame(float dt)
    {
        if (!isDue) return;
        isDue = false;
        if (SpawnContext.WaveOnHold is null && Boosters.Offered is null) GameManager.Instance?.RequestPause();
    }
}
