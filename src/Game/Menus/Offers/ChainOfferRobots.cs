namespace Game;

/// <summary>Whose chain of offers the lobby presents.</summary>
public static class ChainOfferRobots
{
    public const string LastShownKey = "LastShownChainOfferRobot";

    /// <summary>The player's robots whose chain has a step left.</summary>
    public static List<RobotNameType> GetActiveChainRobots()
    {
        var (vehicles, offers) = (ServiceLocator.GetManager<VehicleManager>(), ServiceLocator.GetManager<OffersManager>());
        var records = PlayerProfile.GetModelController<RobotOffersModelController>();
        return [.. Enum.GetValues<RobotNameType>().Where(robot => vehicles.IsRobotUnlocked(robot)
            && records.GetRobotOffer(robot).ReceivedRewardsCount < offers.GetRobotOffersCount(vehicles.GetRarity(robot)))];
    }

    /// <summary>The one shown last while its chain lasts, else the first that has one; none when all are done.</summary>
    public static RobotNameType GetRobotForActiveChainOnLobby()
    {
        var active = GetActiveChainRobots();
        return Enum.TryParse(CustomPlayerPrefs.GetString(LastShownKey), out RobotNameType last) && active.Contains(last)
            ? last
            : active.FirstOrDefault();
    }
}
