namespace Game;

/// <summary>What a <see cref="RobotStanding"/> tells, under the names by which its records and tables were asked.</summary>
public static class RobotStandingNames
{
    extension(RobotsModelController robots)
    {
        /// <summary>One more than its stars. Makes no record.</summary>
        public int GetMaxLevelForRobot(RobotNameType type) =>
            1 + (robots.Model.Robots.Find(robot => robot.Type == type)?.AbilityStarsUnlocked ?? 0);

        /// <inheritdoc cref="OwnedRobot.Level"/>
        public int GetRobotLevel(RobotNameType type) => new RobotStanding(type).Rank;

        public int GetLocalRobotLevel(RobotNameType type) => new RobotStanding(type).Level;
        public int GetRobotCardsAmount(RobotNameType type) => new RobotStanding(type).Cards;
        public int GetUnlockedAbilityStars(RobotNameType type) => new RobotStanding(type).Stars;
    }

    extension(VehicleManager robots)
    {
        public int GetRobotCurrentLevel(RobotNameType type) => new RobotStanding(type).Level;
        public int GetCurrentRobotLevel() => robots.GetRobotCurrentLevel(robots.GetSelectedRobot());

        /// <summary>One more than its stars. Despite the name, it is not the highest level at which the robot fights.</summary>
        public int GetRobotMaxLevelByStars(RobotNameType type) => new RobotStanding(type).Stars + 1;

        /// <summary>The shared level has caught up with the robot's stars, and is not the highest yet.</summary>
        public bool IsMaxLevelReached(RobotNameType type) =>
            VehicleManager.Robots.GetGlobalLevel() is var level
            && level >= robots.GetRobotMaxLevelByStars(type) && level < robots.GetMaxLevelFromAbilitiesConfig();

        public int GetRobotCardsAmount(RobotNameType type) => new RobotStanding(type).Cards;
        public int GetUnlockedAbilityStars(RobotNameType type) => new RobotStanding(type).Stars;
        public int GetNextAbilityCardsRequirement(RobotNameType type) => new RobotStanding(type).StarPrice;
    }
}
