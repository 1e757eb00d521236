namespace Game;

/// <summary>Pays what a battle earned into the profile, however it ended.</summary>
static class BattleLoot
{
    /// <summary>False when there was nothing to pay, or it is of a kind that no battle pays.</summary>
    public static bool Grant(Loot loot, string source)
    {
        var wallet = PlayerProfile.GetModelController<CurrenciesModelController>();
        if (loot.Count <= 0) return false;
        switch (loot.LootType)
        {
            case TypeReward.Coins:
                wallet.AddCoinsWithAnalyticsAccrualEvent(loot.Count, source);
                return true;
            case TypeReward.Gems:
                wallet.AddGemsWithAnalyticsAccrualEvent(loot.Count, source);
                return true;
            case TypeReward.Trophy:
                PlayerProfile.GetModelController<PathToFameModelController>().AddTrophies(loot.Count);
                return true;
            default:
                Log.Warning($"[{source}] does not define the receiving of a [{loot.LootType}] reward");
                return false;
        }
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
