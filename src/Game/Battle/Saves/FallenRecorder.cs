using ActionKit;

namespace Game;

/// <summary>
/// A fallen robot or cargo is saved as if it had just been revived. This notes the fall in the run, and when the battle is continued it
/// brings the fallen down again: closing the window revives nobody.
/// </summary>
public sealed class FallenRecorder : Script, IBattleParticipant, IBusListener<LevelEvent>
{
    public EnemySpawnContext SpawnContext = null!;
    public LevelSaver LevelSaver = null!;

    /// <summary>None where nothing is escorted.</summary>
    public CargoHolder? CargoHolder;

    /// <summary>Until the fallen lie there again: no break between two waves may begin before.</summary>
    TimelineHold? hold;

    bool isDue;

    static RevivalSaveData Revivals => CurrentRun.Revivals;

    public void JoinBattle(BattleStart start)
    {
        if (start is { Saved: not null, Run.Revivals.IsAwaited: true }) hold = new(SpawnContext);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerInitialized) isDue = hold is not null;
        else if (e.Kind == LevelEventKind.PlayerDeath) Note(isRobotDown: true, Revivals.IsCargoDown);
        else if (e.Kind == LevelEventKind.RespawnStarted) Note(isRobotDown: false, isCargoDown: false);
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        if (CargoHolder is { } cargo) Listen(cargo.OnCargoDead, NoteCargo);
    }

    // Not at once: others have yet to hear that the robot has come.
    protected override void OnFrame(float dt)
    {
        if (!isDue) return;
        isDue = false;
        if (Revivals.IsCargoDown) CargoHolder?.Cargo.Health.Kill();
        if (Revivals.IsRobotDown) LevelManager.Player?.Health?.Kill();
        hold?.Dispose();
    }

    void Note(bool isRobotDown, bool isCargoDown)
    {
        (Revivals.IsRobotDown, Revivals.IsCargoDown) = (isRobotDown, isCargoDown);
        CurrentRun.Controller.MarkAsDirty();
        LevelSaver.SaveSoon();
    }

    void NoteCargo() => Note(Revivals.IsRobotDown, isCargoDown: true);
}
