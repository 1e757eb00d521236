namespace Game;

/// <summary>What the lobby asks about a robot, that it is to fight, and what it fights with.</summary>
public static class VehicleManagerExtensions
{
    /// <summary>Whether the robot gets a badge: it is the player's, and has the cards for a star that opens an ability.</summary>
    public static bool ShouldShowIndicator(this VehicleManager vehicles, RobotNameType type) =>
        new RobotStanding(type) is { IsUnlocked: true } standing
        && standing.Stars + 1 < vehicles.GetRobotAbilities(type).Length
        && standing.Cards >= standing.StarPrice;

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
