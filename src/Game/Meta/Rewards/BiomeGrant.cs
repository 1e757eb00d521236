namespace Game;

/// <summary>Gives the rewards of a bundle. One that fails does not keep the others from the player.</summary>
public static class BiomeGrant
{
    const string From = "[AutoModeCollectRewardPopup]";

    /// <param name="onGiven">Is not called for an empty bundle.</param>
    public static void Give(List<BiomeReward> rewards, Action? onGiven)
    {
        if (rewards.Count == 0) return;
        if (!ServiceLocator.TryGetManager(out VehicleManager? _) || !ServiceLocator.TryGetManager(out ProgressManager? _))
        {
            Log.Warning($"{From} Менеджеры недоступны при сборе наград биома");
            return;
        }
        foreach (var reward in rewards.Where(reward => reward.RewardAmount > 0))
            Try(() => Prizes.Give(Prizes.Of(reward)), $"Ошибка при выдаче награды {reward.RewardType}");
        Try(onGiven, "Ошибка в callback");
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
