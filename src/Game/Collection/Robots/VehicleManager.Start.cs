namespace Game;

// Brings the records of earlier versions up to date.
public sealed partial class VehicleManager : ISaveMigratable, IPostInitializable
{
    /// <summary>Where each robot was kept in the preferences, misspellings and all.</summary>
    static readonly (RobotNameType Robot, string Cards, string Level, string Active)[] LegacyKeys =
    [
        (RobotNameType.Rocky, GamePrefs.ROCKY_COUNT_OF_CARDS, GamePrefs.ROCKY_CURRENT_LEVEL, GamePrefs.ROCKY_ACTIVE),
        (RobotNameType.Jackie, GamePrefs.JACKY_COUNT_OF_CARDS, GamePrefs.JACKY_CURRENT_LEVEL, GamePrefs.JACKY_ACTIVE),
        (RobotNameType.Spectre, GamePrefs.SPECTRE_COUNT_OF_CARDS, GamePrefs.SPECTRE_CURRENT_LEVEL, GamePrefs.SPECTRE_ACTIVE),
        (RobotNameType.Spider, GamePrefs.SPIDER_COUNT_OF_CARDS, GamePrefs.SPIDER_CURRENT_LEVEL, GamePrefs.SPIDER_ACTIVE),
        (RobotNameType.Dred, GamePrefs.DRED_COUNT_OF_CARDS, GamePrefs.DRED_CURRENT_LEVEL, GamePrefs.DRED_ACTIVE),
        (RobotNameType.Miner, GamePrefs.MINER_COUNT_OF_CARDS, GamePrefs.MINER_CURRENT_LEVEL, GamePrefs.MINER_ACTIVE),
        (RobotNameType.Alfa, GamePrefs.ALFA_COUNT_OF_CARDS, GamePrefs.ALFA_CURRENT_LEVEL, GamePrefs.ALFA_ACTIVE),
    ];

    RobotsModelController? watched;

    public Task MigrateAsync(CancellationToken token)
    {
        foreach (var (robot, cards, level, active) in LegacyKeys) Robots.MigrateRobotData(robot, cards, level, active);

        // Nothing else ever gives Rocky, and a player whose file has lost him could not fight.
        Robots.UnlockRobot(RobotNameType.Rocky);
        return Task.CompletedTask;
    }

    public Task PostInitializeAsync()
    {
        watched = Robots;
        watched.OnRobotUnlocked.Add(ReportUnlock);
        return Task.CompletedTask;
    }

    protected override void OnDestroyed() => watched?.OnRobotUnlocked.Remove(ReportUnlock);

    static void ReportUnlock(RobotNameType robot) => Analytics?.TrackRobotUnlocked(robot.ToString());
}
