/*
 * Sends analytics while a battle runs, driven by the spawn context's signals. Stage changes and
 * the end of spawning report waves, while timer ticks report progress. Frames and shoot-button
 * changes gather two flags, which each timed report sends and then clears.
 */
using ActionKit;

namespace Game;

/// <summary>Reports each completed wave and, at a fixed step, how far the battle has come and whether the player takes part.</summary>
public sealed class LevelTimeTracker : Script
{
    /// <summary>Seconds of battle time between two reports.</summary>
    const float TrackStep = 30;

    public EnemySpawnContext SpawnContext = null!;
    public InputManager InputManager = null!;

    float? nextReport;
    bool hasMoved, hasAimed;

    static AnalyticsManager Analytics => ServiceLocator.GetManager<AnalyticsManager>();

    protected override void OnActivated()
    {
        Listen(SpawnContext.OnTimerTicked, Tick);
        Listen(SpawnContext.OnStageChanged, ReportStage);
        Listen(SpawnContext.OnSpawnEnded, ReportLastStage);
        Listen(InputManager.ShootButton.Changed, NoteShot);
    }

    protected override void OnFrame(float dt) => hasMoved |= LevelManager.Player?.MovementState.Current >= MovementState.Walking;

    static void ReportWave(int wave) => Analytics.TrackWaveCompleted(CurrentRun.Record.LocationId, wave, LeveledCharacter.XpLevel ?? 0);

    /// <summary>
    /// Counts when the button changes to Off, so a held shot is noted on its release.
    /// </summary>
    void NoteShot() => hasAimed |= InputManager.ShootButton.State == ButtonState.Off;

    void ReportStage()
    {
        // The index starts at 0, so after a change it equals the number of the wave just finished.
        if (SpawnContext.CurrentStageIndex > 0) ReportWave(SpawnContext.CurrentStageIndex);
    }

    void ReportLastStage() => ReportWave(SpawnContext.CurrentStageIndex + 1);

    void Tick(float elapsed, float end)
    {
        // The first tick picks the step: a battle starting at 0 reports first at 30, one resumed
        // at 45 at 60.
        nextReport ??= MathF.Max(1, MathF.Ceiling(elapsed / TrackStep)) * TrackStep;
        if (elapsed < nextReport) return;

        var (run, seconds) = (CurrentRun.Record, (int)nextReport);
        Analytics.TrackLevelProgressionBySeconds(run.LocationId, CurrentRun.RobotName, run.RobotLevel, seconds);
        Analytics.TrackLevelProgressionByInputs(seconds, hasMoved, hasAimed);
        hasMoved = hasAimed = false;
        nextReport += TrackStep;
    }
}
