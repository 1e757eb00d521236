using static Game.DailyChainRobots;

namespace Game;

/// <summary>Whose chain of offers the lobby presents: one of the daily robots, and another each day.</summary>
public static class ChainOfferRobots
{
    /// <summary>Nothing writes it any more; old profiles may hold it.</summary>
    const string DailySpecialKey = "DailySpecialOfferRobots";

    /// <summary>The day for which the robots were chosen.</summary>
    const string DayKey = "ChainOfferDay";

    /// <summary>None when no chain has a step left.</summary>
    /// <param name="current">The robot that the lobby presents now.</param>
    public static RobotNameType GetRobotForActiveChainOnLobby(RobotNameType current = default)
    {
        var active = GetActiveChainRobots();
        if (active.Count == 0) return RobotNameType.None;
        bool isNewDay = RobotChains.TryBeginDay(DayKey);
        if (isNewDay) ForgetLastDay(current);
        var daily = SelectDailyActiveChains(active);
        return daily is [var only] ? only : SelectRobotWithDailyRotation(daily, current, keep: !isNewDay);
    }

    /// <summary>Forgets the robots of the day that has ended, but for the one that the rotation moves on from.</summary>
    static void ForgetLastDay(RobotNameType current)
    {
        foreach (string key in new[] { DailyKey, ShownInLobbyKey, DailySpecialKey }) CustomPlayerPrefs.DeleteKey(key);
        if (current != RobotNameType.None) LastShown = current;
    }

    static List<RobotNameType> GetActiveChainRobots() =>
        [.. ServiceLocator.GetManager<VehicleManager>().UnlockedRobots.Where(RobotChains.HasActiveChain)];

    static List<RobotNameType> SelectDailyActiveChains(List<RobotNameType> active)
    {
        var stored = LoadStoredDailyRobots();
        if (stored.Count == MostRobots) return stored;

        var daily = stored.Count > 0 ? FillDailyRobotsList(stored, active) : CreateNewDailyRobotsSet(active);
        if (!daily.SequenceEqual(Read(DailyKey))) Write(DailyKey, daily);
        if (stored.Count == 0) Write(ShownInLobbyKey, Read(ShownInLobbyKey).Union(daily));
        return daily;
    }

    /// <summary>Robots that were never shown come first, in their order; then the others by chance.</summary>
    static List<RobotNameType> FillDailyRobotsList(List<RobotNameType> daily, List<RobotNameType> active) =>
        [.. daily.Union(active.Except(Read(ShownInLobbyKey))).Union(ShuffleList(active, NewGenerator())).Take(MostRobots)];

    static List<RobotNameType> CreateNewDailyRobotsSet(List<RobotNameType> active)
    {
        var generator = NewGenerator();
        var fresh = ShuffleList(active.Except(Read(ShownInLobbyKey)), generator);
        if (fresh.Length == 0) CustomPlayerPrefs.DeleteKey(ShownInLobbyKey);
        return [.. fresh.Union(ShuffleList(active, generator)).Take(MostRobots)];
    }

    static RobotNameType SelectRobotWithDailyRotation(List<RobotNameType> daily, RobotNameType current, bool keep)
    {
        var last = LastShown is not RobotNameType.None and var stored ? stored : current;
        if (keep && daily.Contains(last)) return last;
        return LastShown = After(last, daily);
    }
}
