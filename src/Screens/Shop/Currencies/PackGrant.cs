namespace Screens;

/// <summary>Gives a pack of coins or gems at once, and then shows it.</summary>
static class PackGrant
{
    public static void Give(RewardType currency, int amount, string source)
    {
        Prizes.Give(Prizes.Of(currency, amount), source, AccrualType.Bought);
        AutoModeCollectRewardPopup.Show([new() { rewardType = currency, count = amount }]);
    }
}
