namespace Game;

/// <summary>What the lobby asks about robots.</summary>
public static class VehicleManagerExtensions
{
    /// <summary>Whether the robot gets a badge: it is the player's, and has the cards for a star that opens an ability.</summary>
    public static bool ShouldShowIndicator(this VehicleManager vehicles, RobotNameType type) =>
        vehicles.IsRobotUnlocked(type)
        && vehicles.GetRobotMaxLevelByStars(type) < vehicles.GetRobotAbilities(type).Length
        && vehicles.GetRobotCardsAmount(type) >= vehicles.GetNextAbilityCardsRequirement(type);
}
