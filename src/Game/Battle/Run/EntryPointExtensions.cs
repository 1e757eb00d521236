using ActionKit;

namespace Game;

/// <summary>The steps that the entry points of all game modes share.</summary>
public static class EntryPointExtensions
{
    public static void TrackGameStart(LevelSaveData run) => ServiceLocator.GetManager<AnalyticsManager>()
        .TrackGameLevelStart(run.LocationId, CurrentRun.RobotName, run.RobotLevel, CurrentRun.Totals.WinCount);

    /// <summary>Ends when the robot has spawned.</summary>
    public static async Task InitializeLevelManger(LevelManager levelManager, LevelSaveData run)
    {
        var robot = ServiceLocator.GetManager<VehicleManager>().RobotConfig.GetRobotData((RobotNameType)run.RobotTypeIndex);
        if (!robot.PrefabReference.IsValid) return;
        levelManager.PlayerTemplates = [await AssetLoaderService.GetSceneObjectAssetAsync(robot.PrefabReference)];
        await Tasks.FromRoutine(levelManager, levelManager.Initialise());
    }
}
