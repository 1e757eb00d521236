using static Game.ServiceLocator;

namespace Screens;

/// <summary>Each robot's chain of gifts: the steps of its rarity, which are taken in order.</summary>
public static class RobotChains
{
    public static RobotOffersModelController Records => OffersManager.RobotChains;

    static VehicleManager Vehicles => GetManager<VehicleManager>();

    public static List<SpecialOfferElementStruct> StepsOf(RobotNameType robot) =>
        GetManager<OffersManager>().GetOffersByRarity(Vehicles.GetRarity(robot));

    /// <summary>Also the index of the step that comes next.</summary>
    public static int TakenCount(RobotNameType robot) => Records.GetRobotOffer(robot).ReceivedRewardsCount;

    public static bool HasActiveChain(RobotNameType robot) =>
        Vehicles.IsRobotUnlocked(robot) && TakenCount(robot) < StepsOf(robot).Count;

    /// <summary>The player's robots whose chain has a step left.</summary>
    public static List<RobotNameType> GetActiveRobots() => [.. Enum.GetValues<RobotNameType>().Where(HasActiveChain)];

    /// <summary>
    /// True once a day for each key, under which it keeps the day. The offers' timer can't tell: it is started again before any
    /// screen asks.
    /// </summary>
    public static bool TryBeginDay(string key)
    {
        int today = Records.Today.DayNumber;
        if (CustomPlayerPrefs.GetInt(key) == today) return false;
        CustomPlayerPrefs.SetInt(key, today);
        return true;
    }

    /// <summary>The tables count coins in units of the player's land.</summary>
    public static int AmountOf(OfferedReward type, int count) =>
        type == OfferedReward.Coins ? count * GetManager<CoinUnitManager>().GetCurrentCoinUnit() : count;

    public static string NameOf(RobotNameType robot) => GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
}
