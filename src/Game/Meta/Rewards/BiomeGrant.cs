/*
 * Checks that the managers are there, drops rewards without a positive amount, then turns each one
 * left into a prize and gives it.
 */
namespace Game;

/// <summary>Gives the rewards of a bundle. One that fails does not keep the others from the player.</summary>
public static class BiomeGrant
{
    const string From = "[AutoModeCollectRewardPopup]";

    public static void Give(IReadOnlyList<BiomeReward> rewards)
    {
        if (rewards.Count == 0) return;
        // Only their presence matters here; if either is missing, nothing of the bundle is given.
        if (!ServiceLocator.TryGetManager(out VehicleManager? _) || !ServiceLocator.TryGetManager(out ProgressManager? _))
        {
            Log.Warning($"{From} Менеджеры недоступны при сборе наград биома");
            return;
        }
        foreach (var reward in rewards.Where(reward => reward.RewardAmount > 0))
            Give(reward);
    }

    static void Give(BiomeReward reward)
    {
        // Caught for each reward, so that the loop goes on to the next.
        try
        {
            Prizes.Give(Prizes.Of(reward));
        }
        catch (Exception error)
        {
            Log.Error($"{From} Ошибка при выдаче награды {reward.RewardType}: {error.Message}", error);
        }
    }
}
