using static Game.SaneValues;

namespace Game;

/// <summary>The battle that the player left in the middle, as the lobby sees it.</summary>
public static class InterruptedRun
{
    /// <summary>Whether there is one to go on with. One that cannot be read is dropped, and the player is told.</summary>
    public static bool CanContinue()
    {
        if (!CurrentRun.Controller.HasLoadedLevelData) return false;
        if (FaultOf(CurrentRun.Record) is not { } fault) return true;

        Log.Warning($"The saved battle is dropped: {fault}");
        CurrentRun.Controller.ClearLevelData();
        LoadingNotices.TellOfLostRun();
        return false;
    }

    /// <summary>A battle that fails to come back is dropped: it would fail again at every start.</summary>
    public static async Task Continue()
    {
        var application = ServiceLocator.GetManager<ApplicationManager>();
        if (!application.CanSwitchToLocation(CurrentRun.Record.LocationId)) return;

        var arrival = application.SwitchToLocation(CurrentRun.Record.LocationId, needResetLevelData: false);
        application.CurrentGameState = GameState.Game;
        if (!await arrival) CurrentRun.Controller.ClearLevelData();
    }

    // The texts inside the save are read by their owners much later, when the battle can no longer be called off.
    static string? FaultOf(LevelSaveData run)
    {
        if (ServiceLocator.GetManager<LocationManager>().GetLocation(run.LocationId, isMadness: false) is not { } location)
            return $"there is no location \"{run.LocationId}\".";
        if (BattleOf(location.GameModeType, run.LevelDataJson) is not { } battle || battle is { ElapsedTime: <= 0, ElementNumber: > 0 })
            return "expected a place on the timeline.";
        if (battle is EscortLevelSaveData and not { CurrentCargoHealth: > 0 })
            return "expected a whole cargo.";
        if (ReadOrNone<RobotStateRestorer.SaveData>(run.RobotSaveDataJson) is not { CurrentHealth: > 0, MaxHealth: > 0 })
            return "expected a living robot.";
        if (battle.EnemiesSaveData.Exists(enemy => ReadOrNone<EnemyStateRestorer.SaveData>(enemy.DataJson) is not { CurrentHealth: > 0 }))
            return "expected living enemies.";
        if (battle.EnemiesSaveData.SelectMany(enemy => ReadOrNone<MultiBossStateRestorer.SaveData>(enemy.DataJson)?.ElementsData ?? [])
            .Any(element => ReadOrNone<CrumblingMultiBossElementStateRestorer.SaveData>(element) is not { CurrentHealth: > 0 }))
            return "expected living elements of a boss.";
        if (battle.PickablesSaveData.Exists(pickup => ReadOrNone<PickableStateRestorer.SaveData>(pickup.Data) is null))
            return "expected a place for each pickup.";
        if (!string.IsNullOrEmpty(battle.BoosterSaveData) && ReadOrNone<BoosterSaveData>(battle.BoosterSaveData) is not { AppliedBoosters: not null })
            return "expected a list of boosters.";
        bool hasCamera = !string.IsNullOrEmpty(battle.CameraSaveData);
        return hasCamera && ReadOrNone<CameraStateRestorer.SaveData>(battle.CameraSaveData) is not { Fov: > 0 and < 180 }
            ? "expected a field of view."
            : null;
    }

    static BattleSaveData? BattleOf(GameModeType mode, string? json) => mode switch
    {
        GameModeType.InfinityMap => ReadOrNone<InfinityMapLevelSaveData>(json),
        GameModeType.Escort => ReadOrNone<EscortLevelSaveData>(json),
        _ => ReadOrNone<MadnessLevelSaveData>(json),
    };
}
