namespace Game;

/// <summary>What the lobby asks about a robot, that it is to fight, and what it fights with.</summary>
public static class VehicleManagerExtensions
{
    /// <summary>Whether the robot gets a badge: its next star can be had.</summary>
    public static bool ShouldShowIndicator([Dormant] this VehicleManager vehicles, RobotNameType type) =>
        new RobotStanding(type).CanPayStar;

    /// <summary>Chooses the robot of the next battle, at its level of this moment.</summary>
    public static void SetRobot(this LoadedLevelModelController run, RobotNameType robot)
    {
        var record = run.GetLevelData();
        (record.Robot, record.RobotLevel) = (robot, new RobotStanding(robot).Level);
        run.MarkAsDirty();
    }

    extension(LevelSaveData run)
    {
        /// <summary>The card that the robot brings along as its skill.</summary>
        public string SkillId => ServiceLocator.GetManager<VehicleManager>().GetSkills(run.Robot)[0].AbilityId;
    }
}
