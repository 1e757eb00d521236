/*
 * Turns each reward of a bundle into a change of the player's currencies, chest openings or robot
 * cards, then runs the callback. Each reward and the callback run in their own Try, which logs an
 * exception and lets the next step go on, so the callback also comes after a reward that failed.
 */
namespace Game;

/// <summary>Gives the rewards of a bundle. One that fails does not keep the others from the player.</summary>
public static class BiomeGrant
{
    const string From = "[AutoModeCollectRewardPopup]";

    /// <param name="onGiven">Is not called for an empty bundle.</param>
    public static void Give(List<BiomeReward> rewards, Action? onGiven)
    {
        if (rewards.Count == 0) return;
        // Both managers are needed before anything is handed out: if either is missing, no reward
        // is given, not even coins, and onGiven is not called.
        if (!ServiceLocator.TryGetManager(out VehicleManager? vehicles) || !ServiceLocator.TryGetManager(out ProgressManager? progress))
        {
            Log.Warning($"{From} Менеджеры недоступны при сборе наград биома");
            return;
        }
        foreach (var reward in rewards.Where(reward => reward.RewardAmount > 0))
            Try(() => Give(reward, vehicles, progress), $"Ошибка при выдаче награды {reward.RewardType}");
        Try(onGiven, "Ошибка в callback");
    }

    static void Give(BiomeReward reward, VehicleManager vehicles, ProgressManager progress)
    {
        var (wallet, amount) = (PlayerProfile.GetModelController<CurrenciesModelController>(), reward.RewardAmount);
        switch (reward.RewardType)
        {
            case BiomeRewardType.Chest: progress.AddChestFreeOpening(reward.ChestType, amount); break;
            // A card reward that names no robot matches no case, so it adds nothing and logs
            // nothing.
            case BiomeRewardType.RobotCard when reward.RobotName != RobotNameType.None: vehicles.AddCards(reward.RobotName, amount); break;
            case BiomeRewardType.Coins: wallet.AddCoins(amount); break;
            case BiomeRewardType.Gems: wallet.AddGems(amount); break;
        }
    }

    static void Try(Action? step, string failure)
    {
        try
        {
            step?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"{From} {failure}: {error.Message}");
        }
    }
}
