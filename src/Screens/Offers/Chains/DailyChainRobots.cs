namespace Screens;

/// <summary>The up to three robots whose chains are presented today. The lobby and both chain popups share the stored list.</summary>
public static class DailyChainRobots
{
    public const int MostRobots = 3;

    public const string DailyKey = "DailyChainOfferRobots", LastShownKey = "LastShownChainOfferRobot";

    /// <summary>Lists the robots that have been in a daily set of the lobby.</summary>
    public const string ShownInLobbyKey = "ShownChainOfferRobots";

    /// <summary>Lists the robots that the chain's page has begun a day with.</summary>
    const string ShownFirstKey = "ShownSpecialOfferRobots";

    public static RobotNameType LastShown
    {
        get => Parse(CustomPlayerPrefs.GetString(LastShownKey));
        set => CustomPlayerPrefs.SetString(LastShownKey, $"{value}", isSaveImmediately: true);
    }

    /// <summary>Entries that name no robot are skipped.</summary>
    public static List<RobotNameType> Read(string key) =>
        [.. CustomPlayerPrefs.GetString(key).Split(',').Select(Parse).Where(robot => robot != RobotNameType.None).Distinct()];

    public static void Write(string key, IEnumerable<RobotNameType> robots) =>
        CustomPlayerPrefs.SetString(key, string.Join(',', robots), isSaveImmediately: true);

    public static List<RobotNameType> LoadStoredDailyRobots() => [.. Read(DailyKey).Where(RobotChains.HasActiveChain).Take(MostRobots)];

    /// <summary>The stored robots, or else newly drawn ones; empty when no chain has a step left.</summary>
    /// <param name="required">Joins them if its chain is active, in place of the last when they are three.</param>
    public static List<RobotNameType> LoadOrDraw(RobotNameType required = RobotNameType.None)
    {
        var stored = LoadStoredDailyRobots();
        var daily = stored.Count > 0 ? stored : [.. ShuffleList(RobotChains.GetActiveRobots(), NewGenerator()).Take(MostRobots)];
        if (RobotChains.HasActiveChain(required) && !daily.Contains(required)) daily = [.. daily.Take(MostRobots - 1), required];
        if (!daily.SequenceEqual(stored)) Write(DailyKey, daily);
        return daily;
    }

    /// <summary>The first of them that no day has begun with; when all have had their turn, the turns start again.</summary>
    public static RobotNameType SelectRobotNotShownYet(List<RobotNameType> robots)
    {
        if (robots.Count == 0) return RobotNameType.None;
        var shown = Read(ShownFirstKey);
        if (robots.Count > 1 && robots.All(shown.Contains)) shown.Clear();
        var chosen = robots.Except(shown).FirstOrDefault(robots[0]);
        Write(ShownFirstKey, shown.Union([chosen]));
        return chosen;
    }

    /// <summary>The one after that robot, round and round; the first when it is not among them.</summary>
    public static RobotNameType After(RobotNameType robot, List<RobotNameType> daily) => daily[(daily.IndexOf(robot) + 1) % daily.Count];

    /// <summary>Apart from the game's shared generator, whose draws these must not shift.</summary>
    internal static Random NewGenerator() => new((int)(Clock.Local.Ticks % int.MaxValue));

    internal static RobotNameType[] ShuffleList(IEnumerable<RobotNameType> robots, Random generator)
    {
        RobotNameType[] copy = [.. robots];
        generator.Shuffle(copy);
        return copy;
    }

    static RobotNameType Parse(string name) => Enum.GetValues<RobotNameType>().FirstOrDefault(robot => $"{robot}" == name);
}
