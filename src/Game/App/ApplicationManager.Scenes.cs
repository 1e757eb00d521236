namespace Game;

// From one scene to the next, behind the loading screen.
public sealed partial class ApplicationManager
{
    const int SwitchTasks = 4;

    /// <summary>Real seconds for which the full bar is shown.</summary>
    const float SwitchLinger = 0.25f;

    /// <summary>Seconds that a scene without a boot gets to settle.</summary>
    const float BootlessWait = 0.1f;

    SceneBoot? lastBoot;

    /// <summary>The loading screen is up, and no switch is taken.</summary>
    public bool IsLoading { get; private set; }

    /// <summary>A scene without an application is always in sight.</summary>
    public static bool HidesScene => ServiceLocator.TryGetManager(out ApplicationManager? application) && application.IsLoading;

    LoadingScreenSlider Bar => LoadScreen.Slider;

    /// <summary>Ask before anything is spent on a battle. A refusal is logged.</summary>
    public bool CanSwitchToLocation(string? locationID)
    {
        if (RefusesSwitch()) return false;
        try
        {
            SceneOf(locationID);
            return true;
        }
        catch (ContentException error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    /// <summary>False when it was refused, or failed and led back to the lobby. The caller sets <see cref="GameState.Game"/>.</summary>
    /// <param name="needResetLevelData">False to continue the saved battle.</param>
    public async Task<bool> SwitchToLocation(string? locationID, bool needResetLevelData)
    {
        if (!CanSwitchToLocation(locationID)) return false;
        ServiceLocator.TryGetManager(out LandsManager? lands);
        LoadScreen.HeadFor(lands?.GetChosenLand(locationID));
        return await SwitchOrRetreat(() => LoadLocation(locationID, needResetLevelData));
    }

    /// <summary>The state's screen opens once the loading screen has gone. False when the switch was refused or failed.</summary>
    public async Task<bool> SwitchToLobby(GameState state)
    {
        if (RefusesSwitch()) return false;
        LoadScreen.HeadFor(state);
        if (!await SwitchOrRetreat(LoadLobby)) return false;
        if (state == GameState.Result) LoadScreen.Linger().Forget();
        EnterLobby(state);
        return true;
    }

    /// <summary>Without a screen the player could press nothing: back to the lobby, or, if that is the one, an explanation.</summary>
    internal void RetreatFrom(ScreenType screen, Exception error)
    {
        if (IsLoading) return;
        if (screen == ScreenType.Lobby)
        {
            LoadScreen.ShowError(error);
            return;
        }
        EnterLobby(GameState.Lobby);
        LoadingNotices.TellOfFailedSwitch();
    }

    internal bool RefusesSwitch()
    {
        if (IsLoading) Log.Warning("A scene switch was refused: another scene is still loading.");
        return IsLoading;
    }

    internal async Task<bool> SwitchOrRetreat(Func<SceneLoad> load)
    {
        if (await TrySwitch(load) is null) return true;

        if (await TrySwitch(LoadLobby) is { } error)
        {
            LoadScreen.ShowError(error);
            return false;
        }

        // The next battle would drop a result that is still to be paid.
        EnterLobby(GetState());
        LoadingNotices.TellOfFailedSwitch();
        return false;
    }

    async Task<Exception?> TrySwitch(Func<SceneLoad> load)
    {
        try
        {
            await SwitchScene(load);
            return null;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return error;
        }
    }

    async Task SwitchScene(Func<SceneLoad> load)
    {
        IsLoading = true;
        LoadScreen.Show(SwitchTasks);
        AssetLoaderService.ReleaseAllAssets();
        Time.SetTimeScale(0);
        lastBoot.Live()?.ReleaseManagers();
        lastBoot = null;
        if (ManagersNeedRebuilding) await ReinitializeManagers();

        var scene = await load();
        PlanReminders();
        await CompleteStep();
        await scene.ActivateAsync();
        Time.SetTimeScale(DEFAULT_TIMESCALE);
        await CompleteStep();
        await InitializeSceneBoot(scene);
        await CompleteStep();

        await Bar.FillMax();
        await Tasks.NextFrame();
        await Tasks.RealDelay(SwitchLinger);
        EndLoading();
    }

    Task CompleteStep()
    {
        Bar.CompleteTask();
        return Tasks.NextFrame();
    }

    async Task InitializeSceneBoot(Scene scene)
    {
        lastBoot = scene.Roots.Select(root => root.Get<SceneBoot>()).FirstOrDefault(boot => boot is not null);
        if (lastBoot is null)
        {
            await Tasks.RealDelay(BootlessWait);
            return;
        }
        Bar.AddRemainingTasks(lastBoot.GetTasksCount());
        await lastBoot.Initialize().OrGiveUp(StartPhases.Patience * 2, $"The scene \"{scene.Address}\"");
    }

    void EndLoading()
    {
        LoadScreen.Hide();
        IsLoading = false;
        LoadingNotices.TellOfDamagedSaves(onRead: TellOfFailingSaves);
        TellOfFailingSaves();
    }

    void EnterLobby(GameState state)
    {
        if (CurrentGameState != state) CurrentGameState = state;
        else OnGameStateChanged.Raise(state, state);
    }

    SceneLoad LoadLobby() => Scenes.LoadAsync(GuiSceneReference, activate: false);

    SceneLoad LoadLocation(string? locationID, bool needResetLevelData)
    {
        var scene = SceneOf(locationID);
        var level = CurrentRun.Controller;
        if (needResetLevelData)
        {
            ResultSaver.Kills.ClearLastMatchKills();
            level.ClearLevelData();
        }
        level.GetLevelData().LocationId = locationID;
        level.MarkAsDirty();
        return Scenes.LoadAsync(scene, activate: false);
    }

    AssetRef<SceneDefinition> SceneOf(string? locationID)
    {
        var location = ServiceLocator.GetManager<LocationManager>().GetLocation(locationID, isMadness: false)
            ?? throw new ContentException($"Location \"{locationID}\" not found");
        return ScenesContainer.TryGetSceneReference(location.GameModeType, out var scene)
            ? scene
            : throw new ContentException($"Scene \"{locationID}\" reference with game mode\"{location.GameModeType}\" not found");
    }
}
