namespace Game;

/// <summary>What the lobby asks about missions.</summary>
public static class MissionManagerExtensions
{
    /// <summary>The prizes that the period's points have reached and the player has not taken.</summary>
    public static List<(int Index, DailyMissionsProgressValue Reward)> GetUnclaimedProgressRewards(
        this MissionManager manager, UpdateMissionType type)
    {
        int points = manager.GetProgressValue(type);
        return [.. manager.GetProgressValues(type).TakeWhile(prize => prize.MaxValue <= points).Index()
            .Where(prize => !manager.IsProgressRewardCollected(prize.Index, type))];
    }

    /// <summary>The table counts coins in units, which grow with the player's land.</summary>
    public static Prize? GetPrize(this DailyMissionsProgressValue value)
    {
        int unit = value.RewardType == EarnedReward.Coins ? ServiceLocator.GetManager<CoinUnitManager>().GetCurrentCoinUnit() : 1;
        return Prizes.Of(value.RewardType, value.RewardAmount * unit);
    }
}
