/*
 * Keeps the offered robots in the player prefs as a comma-separated list of enum names, beside one
 * boolean mark for each pack that was taken. Renew clears the old set's marks, draws the next set
 * and stores it, and LoadShownRobots reads it back. Packs are looked up by rarity, so the packs of
 * a robot follow from the rarity it has now. Whether a new set is due is not checked here: the
 * caller decides when to call Renew.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The stored set of robots whose card packs are on offer, and the marks of the packs that were taken.</summary>
static class FragmentsRobots
{
    public const string ShownRobotsKey = "FragmentsOfHeroes_ShownRobots";
    public const int MostShown = 3;

    const string From = "[FragmentsOfHeroesOfferPopup]";

    static readonly RarityType[] PackRarities = [RarityType.Rare, RarityType.Epic, RarityType.Legendary];

    public static List<RobotNameType> Unlocked => [.. Vehicles.UnlockedRobots];

    static VehicleManager Vehicles => GetManager<VehicleManager>();

    /// <summary>
    /// The same text is built wherever a mark is set, read or deleted. If its form changes, marks
    /// that are already stored are no longer found.
    /// </summary>
    public static string MarkOf(RobotNameType robot, string purchaseKey) => $"RobotCardsPurchase_{robot}_{purchaseKey}";

    public static IReadOnlyList<RobotCardsPurchaseElement> PacksOf(RobotNameType robot) => PacksOf(Vehicles.GetRarity(robot));

    public static bool HasPackToTake(RobotNameType robot) =>
        PacksOf(robot).Any(pack => !CustomPlayerPrefs.GetBool(MarkOf(robot, pack.PurchaseKey)));

    /// <summary>
    /// The count is tested first because TrueForAll is true for an empty list.
    /// </summary>
    public static bool AreRobotsValid(List<RobotNameType> robots) => robots.Count > 0 && robots.TrueForAll(Vehicles.IsRobotUnlocked);

    /// <summary>
    /// Goes by the selected robot, not by any count of plays. If that one is locked, the first
    /// unlocked robot replaces it, provided there is one, and None becomes Jackie.
    /// </summary>
    public static RobotNameType GetMostPlayedRobot()
    {
        var robot = Vehicles.GetSelectedRobot();
        if (!Vehicles.IsRobotUnlocked(robot) && Unlocked is [var first, ..]) robot = first;
        return robot == RobotNameType.None ? RobotNameType.Jackie : robot;
    }

    /// <summary>Draws and stores the next set. The packs of the one before can be taken again.</summary>
    public static List<RobotNameType> Renew()
    {
        // Clearing and drawing both read the stored set, so the new one is saved only after them.
        // Saved earlier, it would hide the old robots whose marks have to go.
        ClearPurchaseFlags(LoadShownRobots());
        var robots = GenerateNewRobotsForOffer();
        SaveShownRobots(robots);
        return robots;
    }

    public static List<RobotNameType> LoadShownRobots()
    {
        string stored = CustomPlayerPrefs.GetString(ShownRobotsKey);
        CustomDebug.Log($"{From} Загрузка сохраненных роботов. Ключ: {ShownRobotsKey}, Значение: '{stored}'");
        List<RobotNameType> robots = [];
        if (stored == "")
        {
            CustomDebug.Log($"{From} Список сохраненных роботов пуст");
            return robots;
        }
        foreach (string name in stored.Split(','))
        {
            if (Parse(name) is { } robot)
            {
                robots.Add(robot);
                CustomDebug.Log($"{From} Загружен робот: {robot}");
            }
            else CustomDebug.LogWarning($"{From} Не удалось распарсить имя робота: {name}");
        }
        CustomDebug.Log($"{From} Всего загружено {robots.Count} роботов: {Listed(robots)}");
        return robots;
    }

    /// <summary>
    /// TryParse also accepts a number as text, such as "9999", even if no member has that value.
    /// IsDefined turns those away.
    /// </summary>
    public static RobotNameType? Parse(string name) => Enum.TryParse(name, out RobotNameType robot) && Enum.IsDefined(robot) ? robot : null;

    static void SaveShownRobots(List<RobotNameType> robots) =>
        CustomPlayerPrefs.SetString(ShownRobotsKey, string.Join(',', robots), isSaveImmediately: true);

    static List<RobotNameType> GenerateNewRobotsForOffer()
    {
        var unlocked = Unlocked;
        if (unlocked.Count == 0) return unlocked;
        List<RobotNameType> candidates = [.. unlocked.Except(LoadShownRobots())];
        // Robots of the last set are left out only while enough others remain. With 6 unlocked and
        // 3 shown, the other 3 are drawn; with 5, the 2 left cannot fill three places, so all 5
        // take part. With 2 unlocked and 1 shown, the set is just the other one.
        if (candidates.Count == 0 || (candidates.Count < MostShown && unlocked.Count >= MostShown)) candidates = unlocked;

        // A generator of its own: seeding the shared one with the date would make chests and roulettes repeat themselves.
        var today = Clock.Utc;
        // The seed stays the same through a UTC day, so the same candidates in the same order give
        // the same draw.
        var dice = new Random(today.Year + today.Month + today.Day);
        // OrderBy asks for each key once, so random keys make a consistent shuffle.
        List<RobotNameType> robots = [.. candidates.OrderBy(_ => dice.NextDouble()).Take(MostShown)];
        CustomDebug.Log($"{From} Сгенерированы новые роботы для оффера: {Listed(robots)}");
        return robots;
    }

    static void ClearPurchaseFlags(List<RobotNameType> robots)
    {
        if (robots.Count == 0)
        {
            CustomDebug.LogWarning($"{From} Список роботов для очистки пуст!");
            return;
        }
        CustomDebug.Log($"{From} Начало очистки для роботов: {Listed(robots)}");
        // The packs of the present rarity go first, then those of the listed rarities. A mark that
        // the first pass deleted is no longer found by the second, so it is not counted twice.
        int removed = robots.Where(robot => robot != RobotNameType.None)
            .Sum(robot => PacksOf(robot).Count(pack => TryDelete(MarkOf(robot, pack.PurchaseKey))) + ClearAllPurchaseKeysForRobot(robot));
        CustomPlayerPrefs.Save();
        CustomDebug.Log($"{From} Очистка завершена для роботов: {Listed(robots)}, удалено ключей: {removed}");
    }

    /// <summary>For marks that were set while the robot had another rarity.</summary>
    static int ClearAllPurchaseKeysForRobot(RobotNameType robot)
    {
        int removed = 0;
        foreach (var rarity in PackRarities)
        {
            foreach (var pack in PacksOf(rarity).Where(pack => pack.PurchaseKey != ""))
            {
                string mark = MarkOf(robot, pack.PurchaseKey);
                if (!TryDelete(mark)) continue;
                removed++;
                CustomDebug.Log($"{From} Резервная очистка для {robot}: удален ключ {mark} (редкость: {rarity})");
            }
        }
        if (removed > 0) CustomDebug.Log($"{From} Резервная очистка для {robot}: удалено {removed} ключей");
        return removed;
    }

    static bool TryDelete(string mark)
    {
        // DeleteKey is reached only for a key that exists, so that the sums above count real
        // removals.
        if (!CustomPlayerPrefs.HasKey(mark)) return false;
        CustomPlayerPrefs.DeleteKey(mark);
        return true;
    }

    static IReadOnlyList<RobotCardsPurchaseElement> PacksOf(RarityType rarity) =>
        GetManager<OffersManager>().GetRobotCardsPurchaseElements(rarity);

    static string Listed(List<RobotNameType> robots) => string.Join(", ", robots);
}
