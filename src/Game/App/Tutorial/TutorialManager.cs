/*
 * Keeps two tracks in the saved TutorialData: the current stage, which waits for its condition,
 * and the index of the last step reported to analytics. TryStartTutorial enters the saved stage,
 * whose OnConditionSatisfied then calls SetNextStage to move on. Running out of stages, reaching
 * the last step or skipping all lead to FinishTutorial. MigrateLegacyKeys has to run before the
 * start, which reads the values it carries over.
 */
using static Game.MigrationExtensions;

namespace Game;

/// <summary>Leads a new player through the stages of the tutorial and reports each step on the way.</summary>
public sealed class TutorialManager : Script, ISaveMigratable
{
    /// <summary>The tutorial opens the second at most.</summary>
    const int FirstLandBeyond = 3;

    public TutorialConfig Config = new();

    public TutorialStage? CurrentStage { get; private set; }

    public static TutorialModelController Progress => PlayerProfile.GetModelController<TutorialModelController>();
    static TutorialData Data => Progress.GetTutorialData();
    static ApplicationManager Application => ServiceLocator.GetManager<ApplicationManager>();
    static AnalyticsManager Analytics => ServiceLocator.GetManager<AnalyticsManager>();

    public Task MigrateAsync(CancellationToken token)
    {
        MigrateLegacyKeys();
        return Task.CompletedTask;
    }

    /// <summary>Also called before there are managers, since it decides which of them the player gets.</summary>
    internal static void MigrateLegacyKeys()
    {
        // Each old key is deleted as it is read, so a repeated call does not put old values over
        // newer progress.
        if (GetBoolFromCustomPrefsAndDeleteKey(GamePrefs.PASSED_TUTORIAL, out bool passed)) Changed().Passed = passed;
        if (GetIntFromCustomPrefsAndDeleteKey(GamePrefs.TUTORIAL_STAGE_ACTION_INDEX, out int step)) Changed().StageIndex = step;
        if (GetStringFromCustomPrefsAndDeleteKey(GamePrefs.TUTORIAL_STAGE, out string stage)) Changed().StageName = stage;

        // The file that says so may be lost.
        if (!Data.Passed && PlayerProfile.GetModelController<LandsModelController>().LandsCount >= FirstLandBeyond) Changed().Passed = true;
    }

    /// <summary>True when a stage is current now. Loading its scene is left to the caller.</summary>
    public bool TryStartTutorial(bool enable)
    {
        Progress.IsTutorialEnable = enable;
        if (!enable) return false;

        if (!Data.Passed) StartTutorial();
        else Analytics.UpdateTutorialKey("TutorialEnd");
        // Without any stages StartTutorial finishes at once and leaves no current stage, so this
        // is false even though the tutorial was enabled.
        return CurrentStage is not null;
    }

    public void SkipTutorial()
    {
        if (!Progress.IsTutorialEnable || Data.Passed) return;
        Analytics.TrackTutorialSkip();
        FinishTutorial();
    }

    /// <summary>Steps only move forward; an unknown one is ignored.</summary>
    public void TriggerActionCompleted(string? stepName)
    {
        int step = Config.TutorialActions.IndexOf(stepName ?? "");
        if (Data.Passed || step < 0 || step <= Data.StageIndex) return;
        ReportStepsUpTo(step);
        if (step == Config.TutorialActions.Count - 1) FinishTutorial();
    }

    /// <summary>
    /// The first battle takes entry 0. A count of 0, or one past the list, gives null, which
    /// TriggerActionCompleted ignores.
    /// </summary>
    public void TriggerLevelCompleted(int battlesFinished) =>
        TriggerActionCompleted(Config.GamePlayedActions.ElementAtOrDefault(battlesFinished - 1));

    /// <summary>
    /// Detaches the stage's condition, which may listen to a static signal that outlives this
    /// object.
    /// </summary>
    protected override void OnDestroyed() => Enter(null);

    void StartTutorial()
    {
        var stage = Config.GetStageByName(Data.StageName);
        // An empty name marks the very first start, so a resumed tutorial is not tracked as
        // started again.
        if (string.IsNullOrEmpty(Data.StageName))
        {
            Changed().StageName = stage?.Name ?? "";
            Analytics.TrackTutorialStart();
        }
        if (stage is null) FinishTutorial();
        else Enter(stage);
    }

    void SetNextStage()
    {
        if (!IsRunning || CurrentStage is null) return;
        if (Config.GetNextStage(CurrentStage.Name) is not { } next)
        {
            FinishTutorial();
            return;
        }
        Enter(next);
        Changed().StageName = next.Name;
        PlayerProfile.SaveSoon();
        if (next.ExecuteOnChange) RunStage(next).Forget();
    }

    async Task RunStage(TutorialStage stage)
    {
        var arrival = stage.IsLocation ? Application.SwitchToLocation(stage.LocationID, true) : Application.SwitchToLobby(GameState.Lobby);
        // The stage may have changed or ended while the scene loaded, so the one current now is
        // executed, if any.
        if (await arrival) CurrentStage?.Execute();
    }

    void FinishTutorial()
    {
        // Set first, so that a step completed during the rest of this method returns early instead
        // of finishing a second time.
        Changed().Passed = true;
        ReportStepsUpTo(Config.TutorialActions.Count - 1);
        Enter(null);
        Analytics.TrackTutorialEnd();
        Application.InitializeManagersOnTutorialPassed();
    }

    /// <summary>
    /// Steps that were jumped over are reported too: with StageIndex 1 and last 4, steps 2, 3 and 4
    /// go out in order.
    /// </summary>
    void ReportStepsUpTo(int last)
    {
        for (int step = Math.Max(0, Data.StageIndex + 1); step <= last; step++)
        {
            Analytics.TrackTutorialState(step, Config.TutorialActions[step]);
            Changed().StageIndex = step;
        }
    }

    /// <summary>
    /// Null only leaves the old stage. That one loses its listener before its condition is
    /// destroyed, so it can no longer advance the tutorial.
    /// </summary>
    void Enter(TutorialStage? stage)
    {
        CurrentStage?.OnConditionSatisfied.Remove(SetNextStage);
        CurrentStage?.Exit();
        CurrentStage = stage;
        stage?.Initialize();
        stage?.OnConditionSatisfied.Add(SetNextStage);
    }

    /// <summary>
    /// Writes go through here and reads through Data; a value set through Data alone would not be
    /// marked for saving.
    /// </summary>
    static TutorialData Changed()
    {
        Progress.MarkAsDirty();
        return Data;
    }
}
