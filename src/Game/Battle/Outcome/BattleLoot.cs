namespace Game;

/// <summary>Pays what a battle earned into the profile, however it ended.</summary>
static class BattleLoot
{
    /// <summary>False when there was nothing to pay, or it is of a kind that no battle pays.</summary>
    public static bool Grant(Loot loot, string source)
    {
        if (loot.LootType is TypeReward.Coins or TypeReward.Gems or TypeReward.Trophy) return Prizes.Give(Prizes.Of(loot), source);
        if (loot.Count > 0) Log.Warning($"[{source}] does not define the receiving of a [{loot.LootType}] reward");
        return false;
    }

    /// <summary>Only a battle that earned coins or gems is reported.</summary>
    /// <param name="merged">One item of each type.</param>
    public static void Report(List<Loot> merged, string? locationId, bool isWon, float seconds)
    {
        var earned = merged.Where(loot => loot is { LootType: TypeReward.Coins or TypeReward.Gems, Count: > 0 })
            .ToDictionary(loot => loot.LootType.ToString(), loot => (long)loot.Count);
        if (earned.Count > 0) ServiceLocator.GetManager<AnalyticsManager>().TrackFinishProgressionEvent(locationId, isWon, seconds, earned);
    }
}
