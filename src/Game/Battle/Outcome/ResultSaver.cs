/*
 * Turns the end of a battle into one result record in the player profile. The public overload
 * picks the loot by exit type, where anything but a win or a leave pays nothing, and the internal
 * one stores it and asks for a save.
 */
namespace Game;

/// <summary>Puts a battle's result into the profile, where the result screen finds it and pays it out.</summary>
public static class ResultSaver
{
    public static MatchResultModelController Results => PlayerProfile.GetModelController<MatchResultModelController>();

    /// <summary>The enemies that fell in it.</summary>
    public static LastMatchKillModelController Kills => PlayerProfile.GetModelController<LastMatchKillModelController>();

    public static void Save(string? locationId, GameExitType exitType, string data, int xpLevel, IGameModeRewards modeRewards)
    {
        Save(locationId, exitType, data, xpLevel, loot: exitType switch
        {
            GameExitType.Win => modeRewards.GetWinRewards(),
            GameExitType.LeaveLocation => modeRewards.GetLoseRewards(),
            _ => [],
        });
        // Comes after the loot was worked out, because a land's first victory pays its extra only
        // until it is booked.
        if (exitType == GameExitType.Win) modeRewards.BookVictory();
    }

    internal static void Save(string? locationId, GameExitType exitType, string data, int xpLevel, List<Loot> loot)
    {
        Results.SetResultData(new ResultData
        {
            LocationID = locationId,
            GameExitType = exitType,
            Data = data,
            XpLevel = xpLevel,
            Loot = loot.ConvertAll(item => new LootSaveData(item.LootType, item.Count)),
        });
        PlayerProfile.SaveSoon();
    }
}
