namespace Game;

// From the first frame to the first scene.
public sealed partial class ApplicationManager
{
    /// <summary>What the log says once the player can play.</summary>
    public const string ReadyLine = "The game is loaded.";

    const int BootTasks = 5;

    /// <summary>Real seconds for which the full bar is shown.</summary>
    const float BootLinger = 0.5f;

    async Task Boot()
    {
        IsLoading = true;
        LoadScreen.Show(BootTasks);
        try
        {
            // The loading screen is drawn before the first slow step.
            await Tasks.NextFrame();
            await profile.InitializeAsync();
            notificationService = new NotificationService(Assets.Load(NotificationsConfig));
            await ManagersInitialization();
            Bar.CompleteTask();
            Time.SetTimeScale(DEFAULT_TIMESCALE);

            var scene = await LoadFirstScene();
            Bar.CompleteTask();
            await scene.ActivateAsync();
            Bar.CompleteTask();
            await InitializeSceneBoot(scene);
            Bar.CompleteTask();
            await Bar.FillMax();
            await Tasks.RealDelay(BootLinger);
        }
        catch (Exception error)
        {
            Log.Exception(error);

            // A battle that fails to come back would fail again at every start.
            if (lastBoot is GameSceneBoot) CurrentRun.Controller.ClearLevelData();
            LoadScreen.ShowError(error);
            return;
        }

        EndLoading();
        startSessionTime = Clock.Utc;
        OnGameLoaded.Raise();
        CurrentGameState = GetState();
        Log.Info(ReadyLine);
    }

    SceneLoad LoadFirstScene()
    {
        var tutorial = ServiceLocator.GetManager<TutorialManager>();
        if (tutorial.TryStartTutorial(true) && tutorial.CurrentStage is { } stage)
        {
            // A battle that was closed after its victory is not fought again: its result waits in the lobby, and ends the stage.
            if (!stage.IsLocation || GetState() == GameState.Result) return LoadLobby();

            // One that was left goes on at once: a newcomer's lobby does not ask about it.
            bool goesOn = CurrentRun.Record.LocationId == stage.LocationID && InterruptedRun.CanContinue();
            return LoadLocation(stage.LocationID, needResetLevelData: !goesOn);
        }

        // A tutorial without stages has ended just now, and has told the managers itself.
        if (!toldOfPassedTutorial) InitializeManagersOnTutorialPassed();
        return LoadLobby();
    }

    static GameState GetState() =>
        ResultSaver.Results.GetResultData() is { GameExitType: GameExitType.Win or GameExitType.LeaveLocation }
            ? GameState.Result
            : GameState.Lobby;
}
