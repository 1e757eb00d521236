namespace Game;

/// <summary>The battle that the player left in the middle, as the lobby sees it.</summary>
public static class InterruptedRun
{
    /// <summary>Whether there is one to go on with. One that cannot be read is dropped, and the player is told.</summary>
    public static bool CanContinue()
    {
        if (!CurrentRun.Controller.HasLoadedLevelData) return false;
        if (SavedBattle.FindFault(CurrentRun.Record) is not { } fault) return true;

        Log.Warning($"The saved battle is dropped: {fault}");
        CurrentRun.Controller.ClearLevelData();

        // A newcomer's is looked at before there is anything to tell it on.
        if (GUIManager.HasFoundInstance) LoadingNotices.TellOfLostRun();
        else ApplicationManager.OnGameLoaded.Add(LoadingNotices.TellOfLostRun);
        return false;
    }

    /// <summary>A battle that fails to come back is dropped: it would fail again at every start.</summary>
    public static async Task Continue()
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (!application.CanSwitchToLocation(CurrentRun.Record.LocationId)) return;

        var arrival = application.SwitchToLocation(CurrentRun.Record.LocationId, needResetLevelData: false);
        Navigation.State = GameState.Game;
        if (!await arrival) CurrentRun.Controller.ClearLevelData();
    }

    /// <summary>What leaving it pays: as much as its own pause would.</summary>
    public static List<Loot> GetLoot() => SavedBattle.Read(CurrentRun.Record) switch
    {
        null => [],
        EscortLevelSaveData escort => EscortModeRewards.ForLoss(escort.LootSaveData.Select(item => new Loot(item.LootType, item.Count))),
        var battle => WaveModeRewards.ForWaves(battle.StageIndex),
    };

    /// <summary>Ends it as its own pause would. If it has earned anything, the result screen pays that.</summary>
    public static void Leave()
    {
        var (run, loot) = (CurrentRun.Record, GetLoot());
        if (loot.Count > 0 && SavedBattle.Read(run) is { } battle)
        {
            int xpLevel = SaneValues.ReadOrNone<RobotStateRestorer.SaveData>(run.RobotSaveDataJson)?.Level ?? 1;
            var detail = new ArcadeResultData { SpentTime = battle.ElapsedTime, WaveCompleted = Math.Max(0, battle.StageIndex) };
            ResultSaver.Save(run.LocationId, GameExitType.LeaveLocation, CompactJson.Write(detail), xpLevel, loot);
        }
        ProgressManager.FinishBattle(isWin: false, xpLevel: -1);
        CurrentRun.Controller.ClearLevelData();
        if (loot.Count > 0) Navigation.State = GameState.Result;
    }
}
