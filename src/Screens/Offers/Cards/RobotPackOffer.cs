using static Game.ServiceLocator;

namespace Screens;

/// <summary>The stored set of robots whose card packs are on offer, and the marks of the packs that were taken.</summary>
static class RobotPackOffer
{
    internal const string ShownRobotsKey = "FragmentsOfHeroes_ShownRobots";
    public const int MostShown = 3;

    static readonly RarityType[] PackRarities = [RarityType.Rare, RarityType.Epic, RarityType.Legendary];

    public static List<RobotNameType> Unlocked => [.. Vehicles.UnlockedRobots];

    static VehicleManager Vehicles => GetManager<VehicleManager>();

    public static string MarkOf(RobotNameType robot, string purchaseKey) => $"RobotCardsPurchase_{robot}_{purchaseKey}";

    public static IReadOnlyList<RobotCardsPurchaseElement> PacksOf(RobotNameType robot) => PacksOf(Vehicles.GetRarity(robot));

    /// <summary>A pack is left, and the robot can use its cards.</summary>
    public static bool HasPackToTake(RobotNameType robot) =>
        CanUseCards(robot) && PacksOf(robot).Any(pack => !CustomPlayerPrefs.GetBool(MarkOf(robot, pack.PurchaseKey)));

    /// <summary>Whoever looks at the packs now finds one to take and to use. All those of a new set can be taken.</summary>
    public static bool HasGift => IsNewSetDue ? Unlocked.Exists(CanUseCards) : LoadShownRobots().Exists(HasPackToTake);

    /// <summary>The 24 hours are over, or the player lacks one of the robots.</summary>
    static bool IsNewSetDue => FragmentsOfHeroesTimer.ShouldUpdateOffers() || !AreRobotsValid(LoadShownRobots());

    /// <summary>Those on offer now, for whoever is about to show them: a new set that is due is drawn first.</summary>
    public static List<RobotNameType> GetRobots() => IsNewSetDue ? Renew() : LoadShownRobots();

    public static RobotNameType GetMostPlayedRobot()
    {
        var robot = Vehicles.GetSelectedRobot();
        if (!Vehicles.IsRobotUnlocked(robot) && Unlocked is [var first, ..]) robot = first;
        return robot == RobotNameType.None ? RobotNameType.Jackie : robot;
    }

    /// <summary>Draws and stores the next set. Its packs can be taken, and again those of the one before.</summary>
    public static List<RobotNameType> Renew()
    {
        FragmentsOfHeroesTimer.SaveLastUpdateTime();
        var robots = GenerateNewRobotsForOffer();
        ClearPurchaseFlags([.. LoadShownRobots().Union(robots)]);
        SaveShownRobots(robots);
        return robots;
    }

    static List<RobotNameType> LoadShownRobots() =>
        [.. CustomPlayerPrefs.GetString(ShownRobotsKey).Split(',').Select(Parse).OfType<RobotNameType>().Distinct().Take(MostShown)];

    static bool AreRobotsValid(List<RobotNameType> robots) => robots.Count > 0 && robots.TrueForAll(Vehicles.IsRobotUnlocked);

    static RobotNameType? Parse(string name) => Enum.TryParse(name, out RobotNameType robot) && Enum.IsDefined(robot) ? robot : null;

    static void SaveShownRobots(List<RobotNameType> robots) =>
        CustomPlayerPrefs.SetString(ShownRobotsKey, string.Join(',', robots), isSaveImmediately: true);

    /// <summary>Robots that can use no more cards only fill the places that are left.</summary>
    static List<RobotNameType> GenerateNewRobotsForOffer()
    {
        var needy = Unlocked.FindAll(CanUseCards);
        List<RobotNameType> full = [.. Unlocked.Except(needy)];
        return needy.Count >= MostShown || full.Count == 0 ? Draw(needy) : [.. needy.Concat(Draw(full)).Take(MostShown)];
    }

    static bool CanUseCards(RobotNameType robot) => new RobotStanding(robot).UsableCards > 0;

    static List<RobotNameType> Draw(List<RobotNameType> unlocked)
    {
        List<RobotNameType> candidates = [.. unlocked.Except(LoadShownRobots())];
        if (candidates.Count == 0 || (candidates.Count < MostShown && unlocked.Count >= MostShown)) candidates = unlocked;

        // A generator of its own: seeding the shared one with the date would make chests and roulettes repeat themselves.
        var today = Clock.Utc;
        var dice = new Random(today.Year + today.Month + today.Day);
        return [.. candidates.OrderBy(_ => dice.NextDouble()).Take(MostShown)];
    }

    static void ClearPurchaseFlags(List<RobotNameType> robots)
    {
        foreach (var robot in robots.Where(robot => robot != RobotNameType.None))
        {
            // The marks of every rarity: the robot may have had another when they were set.
            foreach (var pack in PackRarities.Append(Vehicles.GetRarity(robot)).SelectMany(PacksOf))
                CustomPlayerPrefs.DeleteKey(MarkOf(robot, pack.PurchaseKey));
        }
        CustomPlayerPrefs.Save();
    }

    static IReadOnlyList<RobotCardsPurchaseElement> PacksOf(RarityType rarity) =>
        GetManager<OffersManager>().GetRobotCardsPurchaseElements(rarity);
}
